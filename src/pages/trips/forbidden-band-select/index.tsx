/*
 * Guides a traveller through the bag declaration and files it with the back end. The declarant
 * comes from the previous screen as a route parameter, and without one the page offers a new
 * start. The answers, the confirmation and the way of opening the bag are state of the
 * declaration, which its child components show and change. The finish button checks them in order,
 * and filing starts only once no check objects. A successful filing replaces this page with the
 * pass.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { SubmitButton } from '@/components/form/submit';
import { ScrollView } from '@/components/layout/scroll-view';
import { Fact, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Radio } from '@/kit/radio/radio';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getXljxdImport } from '@/services/restricted-items';
import type { Declarant, FiledNotice } from '@/services/types/restricted-items';
import { errorModal } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { ARTICLES } from './articles';
import { BagOpening, warnOfWaiting } from './bag-opening';
import { Confirmation } from './confirmation';

/**
 * The spelling of passongerInfo is part of the route's interface, so renaming it means changing
 * the screen that opens this one too.
 */
export const params = { passongerInfo: needed(handedOver<Declarant>()) };

/** Asks a traveller about the contents of the checked bag, and files the answers. */
export default function ForbiddenBandSelect() {
  const { formatMessage } = useIntl();
  const { passongerInfo } = useRouteParams(params);
  // trackTitle is a fixed string, so unlike the title it doesn't vary with the language.
  return (
    <PageContainer
      title={formatMessage({ id: 'trips.bag.title', defaultMessage: 'Korvana托运行李禁限带物品电子告知书' })}
      trackTitle="Korvana托运行李禁限带物品电子告知书"
      titleStyle={styles.header}
    >
      {passongerInfo ? <Declaration declarant={passongerInfo} /> : <StartOver to="ForbiddenBand" />}
    </PageContainer>
  );
}

/**
 * Separate from the page so that its state and its submit function can rely on a declarant being
 * there.
 */
function Declaration({ declarant }: { declarant: Declarant }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  /** Whether the bag contains items of each category. Undefined until answered. */
  const [answers, setAnswers] = useState<(boolean | undefined)[]>(ARTICLES.map(() => undefined));
  const [isConfirmed, setIsConfirmed] = useState(false);
  // Starts as false, so a traveller who leaves the choice alone never sees the warning about
  // waiting.
  const [isOpenedTogether, setIsOpenedTogether] = useState(false);

  // The request and the notice take the same isOpenedTogether, so the pass shows the choice that
  // was filed.
  const [file, isFiling] = useSubmit(async () => {
    // An answer without a time means that nothing was filed.
    const createdAtStr = text(await getXljxdImport({ ...declarant, openLuggageType: isOpenedTogether }));
    // Stays on the page with all answers kept, so the traveller can press the button again.
    if (!createdAtStr) return;
    const selectedInfo: FiledNotice = {
      name: declarant.name,
      openLuggageType: isOpenedTogether,
      createdAtStr,
    };
    // Replaces this page instead of pushing the pass on top of it, so going back from the pass
    // doesn't return to a declaration that is already filed.
    leave(() => NavigationService.replace('ForbiddenBandResult', { selectedInfo }));
  });

  // The first check that applies ends the attempt, so each press shows one message at most. A
  // traveller who has answered yes to a category but not confirmed is asked for the confirmation
  // first, and hears about the forbidden item on the next press. With the bag opened in the
  // traveller's presence, filing waits for the dialog. Choosing the other option there only
  // changes the checkbox, and the button must be pressed again.
  function finish() {
    const tip = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });
    if (!isConfirmed) {
      errorModal(
        tip,
        formatMessage({
          id: 'trips.bag.unconfirmed',
          defaultMessage: '请确认托运行李内无上述禁限带物品且所有设备电源已关闭',
        }),
      );
    } else if (answers.every(answer => answer === undefined)) {
      Toast.info(
        formatMessage({ id: 'trips.bag.unanswered', defaultMessage: '请完成选择是否带有以上禁限带物品' }),
      );
    } else if (answers.includes(true)) {
      errorModal(
        tip,
        formatMessage({
          id: 'trips.bag.carried',
          defaultMessage: '您携带有禁限物品，请联系工作人员进行处理!',
        }),
      );
    } else if (isOpenedTogether) warnOfWaiting({ onChange: () => setIsOpenedTogether(false), onGoOn: file });
    else file();
  }

  // An answer is stored at the position of its category. A yes to the second of six gives
  // [undefined, true, undefined, undefined, undefined, undefined]. While a position is undefined,
  // neither radio is checked, as it equals neither true nor false. The array is copied and not
  // changed in place, because React would not notice a change within the same array.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={styles.warning}>
        {formatMessage({
          id: 'trips.bag.warning',
          defaultMessage: '托运行李内如含有以下任一物品，安检时将开包取出，',
        })}
        <FormattedMessage
          id="trips.bag.warning.late"
          defaultMessage="行李可能无法与您同机到达。"
          style={styles.red}
        />
      </Text>
      {ARTICLES.map(({ title, rules, question }, index) => (
        <Section key={title.id}>
          <FormattedMessage {...title} role="heading" style={styles.title} />
          {rules.map(rule => (
            <Text key={rule.id} style={styles.rule}>
              -{formatMessage(rule)}
            </Text>
          ))}
          <View role="radiogroup" aria-label={formatMessage(question)} style={styles.question}>
            <FormattedMessage {...question} style={styles.questionText} />
            {[true, false].map(answer => (
              <Radio
                key={String(answer)}
                position="left"
                checked={answers[index] === answer}
                onChange={() => setAnswers(answers.map((old, place) => (place === index ? answer : old)))}
              >
                {answer
                  ? formatMessage({ id: 'trips.bag.yes', defaultMessage: '是' })
                  : formatMessage({ id: 'trips.bag.no', defaultMessage: '否' })}
              </Radio>
            ))}
          </View>
        </Section>
      ))}
      <Confirmation isConfirmed={isConfirmed} onChange={setIsConfirmed} />
      <BagOpening isOpenedTogether={isOpenedTogether} onChange={setIsOpenedTogether} />
      <Section>
        <Fact label={formatMessage({ id: 'trips.bag.signature', defaultMessage: '签字：' })}>
          {declarant.name}
        </Fact>
      </Section>
      <SubmitButton onPress={finish} style={styles.button}>
        {formatMessage({ id: 'trips.bag.finish', defaultMessage: '完 成' })}
      </SubmitButton>
      <Loading toast visible={isFiling} allowGoBack={false} />
    </ScrollView>
  );
}

/**
 * The negative margin of the rules takes back half of a gap of 12, should the section use that
 * spacing, and draws them closer to their heading.
 */
const styles = createStyle({
  // Small, so that the whole title fits.
  header: { size: 'small' },
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  warning: { text: 'body', lineHeight: 22 },
  red: { color: '$red' },
  title: { text: 'heading', color: '$red' },
  rule: { text: 'quiet', marginTop: -6 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  questionText: { text: 'body', flex: 1, color: '$red' },
  button: { marginTop: 12 },
});
