/*
 * Lets the traveller choose whether to be present when a checked bag is opened, and supplies the
 * dialog that questions this choice. The choice is a single boolean owned by the declaration page:
 * the checkboxes show it and report a new value through onChange. The dialog is opened by that
 * page on submission, and its two buttons lead back to the page's callbacks, one to change the
 * choice and one to go on.
 */
import { Text, View } from 'react-native';
import { Section } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor, translate, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { Modal } from '@/kit/modal/modal';
import { createStyle } from '@/utils/theme';

/**
 * Shared by the checkbox and the dialog, so that both call the option by the same words.
 */
const TOGETHER = { id: 'trips.bag.together', defaultMessage: '见面开包' } as const;
const ALONE = { id: 'trips.bag.alone', defaultMessage: '不见面开包' } as const;

/**
 * Explains the option without the traveller, and is therefore drawn directly below that checkbox.
 * The label ids serve as React keys and must differ.
 */
const EXPLANATION: [label: MessageDescriptor, text: MessageDescriptor][] = [
  [
    { id: 'trips.bag.alone.way', defaultMessage: '检查方式:' },
    {
      id: 'trips.bag.alone.way.text',
      defaultMessage: '旅客无需前往开包间，由安检人员自行开包检查并处置违禁品。',
    },
  ],
  [
    { id: 'trips.bag.alone.articles', defaultMessage: '违禁品处置方式:' },
    {
      id: 'trips.bag.alone.articles.text',
      defaultMessage:
        '时间允许时，航空公司将电话通知旅客到开包间处理；否则按行李内留存的告知单，在旅客到达后以快递到付方式寄送。',
    },
  ],
  [
    { id: 'trips.bag.alone.risk', defaultMessage: '风险:' },
    { id: 'trips.bag.alone.risk.text', defaultMessage: '含有违禁品的行李可能无法与旅客同机到达。' },
  ],
];

interface BagOpeningProps {
  isOpenedTogether: boolean;
  /**
   * Receives the option that was pressed, not a toggle.
   */
  onChange: (isOpenedTogether: boolean) => void;
}

/** Whether the traveller wants to be present when the bag is opened. */
export function BagOpening({ isOpenedTogether, onChange }: BagOpeningProps) {
  // The two checkboxes behave like radios. Both derive from the one boolean, so exactly one is
  // checked, and each reports a fixed value, so pressing the checked one again changes nothing.
  return (
    <Section isFull>
      <FormattedMessage
        id="trips.bag.opening"
        defaultMessage="请您选择开包方式"
        role="heading"
        style={styles.banner}
      />
      <View style={styles.choices}>
        <Checkbox type="square" checked={!isOpenedTogether} onChange={() => onChange(false)}>
          <FormattedMessage {...ALONE} style={styles.alone} />
        </Checkbox>
        {EXPLANATION.map(([label, text]) => (
          <Text key={label.id} style={styles.text}>
            <FormattedMessage {...label} style={styles.label} /> <FormattedMessage {...text} />
          </Text>
        ))}
        <Checkbox type="square" checked={isOpenedTogether} onChange={() => onChange(true)}>
          <FormattedMessage {...TOGETHER} style={styles.together} />
        </Checkbox>
      </View>
    </Section>
  );
}

/** Warns that being present takes longer, and offers the other option. */
export function warnOfWaiting({ onChange, onGoOn }: { onChange: () => void; onGoOn: () => void }) {
  // Wraps an action as a press handler that receives the dialog's close function. The dialog is
  // closed first, because going on files the notice and may leave the page.
  const answer = (action: () => void) => (close: () => void) => {
    close();
    action();
  };
  // This is a plain function called from an event, where hooks are not allowed, so it uses
  // translate. The content is a component and can use useIntl.
  Modal.alert({
    title: translate('common.modal.tipTitle', '提示'),
    remark: '',
    children: <Waiting />,
    direction: 'column',
    actions: [
      {
        text: translate('trips.bag.chooseAlone', '选择不见面开包'),
        confirm: true,
        onPress: answer(onChange),
      },
      { text: translate('trips.bag.goOn', '已知晓，继续选择见面开包'), onPress: answer(onGoOn) },
    ],
  });
}

/**
 * The emphasized words are passed in as values, which lets them be large and red within a sentence
 * that is translated as a whole.
 */
function Waiting() {
  const { formatMessage } = useIntl();
  const together = formatMessage(TOGETHER);
  return (
    <View style={styles.waiting}>
      <FormattedMessage
        id="trips.bag.chosen"
        defaultMessage="当前您选择的是{choice}！"
        values={{ choice: <Text style={styles.red}>{together}</Text> }}
        style={styles.line}
      />
      <FormattedMessage
        id="trips.bag.waiting"
        defaultMessage="见面开包{wait}，请托运时咨询工作人员具体开包流程或选择不见面开包"
        values={{
          wait: <FormattedMessage id="trips.bag.longWait" defaultMessage="等待时间较长" style={styles.red} />,
        }}
        style={styles.line}
      />
    </View>
  );
}

const styles = createStyle({
  banner: {
    text: 'heading',
    paddingHorizontal: 12,
    paddingVertical: 8,
    color: '$white',
    backgroundColor: '$red',
  },
  choices: { gap: 8, padding: 12 },
  alone: { text: 'heading', color: '$red' },
  together: { text: 'quiet', color: '$colorTextNote' },
  text: { text: 'quiet', paddingLeft: 28 },
  label: { color: '$colorText', fontWeight: '600' },
  waiting: { gap: 8, marginTop: 12 },
  line: { text: 'quiet', lineHeight: 22, textAlign: 'center' },
  red: { text: 'large', color: '$red' },
});
