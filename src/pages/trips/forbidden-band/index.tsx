/*
 * Collects the details of one traveller and hands them on to the screen where the declaration
 * continues. On mount, a lookup fetches the user's open ID and, with it, a notice filed earlier;
 * if there is one, the result screen opens instead of the form being filled in. Otherwise a submit
 * turns the chosen document into the code for the flight search, asks for the flight number and
 * navigates with everything in one route param. The open ID is what links the two paths: the
 * lookup stores it, and the submit adds it to the declaration.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Picker } from '@/kit/picker/picker';
import { PlainInput } from '@/kit/text-input/plain-input';
import { _getLoginCode } from '@/platform/host-login';
import { NavigationService, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { getJourneyToNext, getOpenId, getWxloginInfo } from '@/services/restricted-items';
import type { Declarant } from '@/services/types/restricted-items';
import { createStyle } from '@/utils/theme';
import { getIdTypes, type IdType } from './id-types';

/**
 * Values as the form holds them. `idType` is the picker's own value, such as 'PP1', and becomes
 * the code for the search only on submit.
 */
interface Traveller {
  name: string;
  idType?: IdType;
  idNumber: string;
  phone: string;
}

/**
 * Each of these texts serves both as the placeholder and as the message for a missing value, so a
 * change shows up in both places.
 */
const NAME = { id: 'trips.bag.name.placeholder', defaultMessage: '请填写订票预留的姓名' } as const;
const NUMBER = { id: 'trips.bag.number.placeholder', defaultMessage: '请填写订票预留的证件号码' } as const;
const PHONE = { id: 'trips.bag.phone.placeholder', defaultMessage: '请填写订票预留的手机号码' } as const;

/** Asks which traveller declares that a checked bag contains nothing dangerous. */
export default function ForbiddenBand() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const { openId, isLooking } = useFiledNotice();
  const form = useForm<Traveller>();
  // One list feeds the picker, the label shown for the chosen type and the lookup on submit, so
  // the three can't disagree. It is built during render, so the labels are translated then and not
  // when the module loads.
  const idTypes = getIdTypes();
  return (
    <FormPage
      title={formatMessage({ id: 'trips.bag.title', defaultMessage: 'Korvana托运行李禁限带物品电子告知书' })}
      trackTitle="Korvana托运行李禁限带物品电子告知书"
      titleStyle={styles.header}
    >
      <FormattedMessage
        id="trips.bag.traveller"
        defaultMessage="旅客信息填写"
        role="heading"
        style={styles.heading}
      />
      <form.Card labelWidth={92}>
        <form.Text
          keepsSpaces
          name="name"
          label={{ id: 'trips.bag.name', defaultMessage: '您的姓名' }}
          placeholder={NAME}
          required={NAME}
          fieldProps={{ autoCorrect: false }}
        />
        <form.Choice
          name="idType"
          label={{ id: 'trips.bag.idType', defaultMessage: '证件类型' }}
          placeholder={{ id: 'trips.bag.idType.placeholder', defaultMessage: '请选择订票预留的证件类型' }}
          show={type => idTypes.find(({ value }) => value === type)?.label ?? ''}
        >
          {(row, { value, onChange }) => (
            <Picker<IdType>
              data={idTypes}
              labelKey="label"
              valueKey="value"
              title={formatMessage({ id: 'trips.bag.idType', defaultMessage: '证件类型' })}
              value={value && [value]}
              onConfirm={([type]) => type && onChange(type)}
            >
              {row}
            </Picker>
          )}
        </form.Choice>
        <form.Text
          keepsSpaces
          name="idNumber"
          label={{ id: 'trips.bag.number', defaultMessage: '证件号码' }}
          placeholder={NUMBER}
          required={NUMBER}
          fieldProps={{ autoCorrect: false, autoCapitalize: 'characters' }}
        />
        <form.Control
          name="phone"
          label={{ id: 'trips.bag.phone', defaultMessage: '您的联系电话' }}
          required={PHONE}
        >
          {({ value = '', onChange }) => (
            <>
              <Text style={styles.prefix}>(+86)</Text>
              <PlainInput
                aria-label={formatMessage({ id: 'trips.bag.phone', defaultMessage: '您的联系电话' })}
                value={value}
                onChangeText={onChange}
                placeholder={formatMessage(PHONE)}
                keyboardType="phone-pad"
                style={styles.phone}
              />
            </>
          )}
        </form.Control>
      </form.Card>
      <Section style={styles.law}>
        <FormattedMessage
          id="trips.bag.law"
          defaultMessage="根据《中华人民共和国民用航空法》以及民航旅客禁止、限制随身携带和托运物品目录，旅客不得携带或托运禁止类物品，限制类物品须符合规定的条件方可携带或托运。机场将据此执行托运行李开包检查。"
          style={styles.lawText}
        />
      </Section>
      <form.Submit
        onSubmit={async ({ name, idType = '', idNumber, phone }) => {
          // Several picker values share one code: 'PP2' is found in the list and yields 'PP'. A
          // type that was never chosen becomes '', matches no entry and yields '' as well.
          const { sent = '' } = idTypes.find(({ value }) => value === idType) ?? {};
          const holder = { idType: sent, idNumber };
          // The search needs the code and the number only. Without a flight number the submit ends
          // here, and the user stays on the form with the values kept.
          const flightnumber = await getJourneyToNext(holder);
          if (!flightnumber) return;
          // Spreading `holder` passes on the code and not the picker's value, so the next screen
          // can't tell 'PP1' from 'PP3'. `openId` is '' if the lookup hasn't supplied one.
          const passongerInfo: Declarant = { ...holder, flightnumber, openId, name, phone };
          leave(() => NavigationService.navigate('ForbiddenBandSelect', { passongerInfo }));
        }}
      >
        {formatMessage({ id: 'trips.check.next', defaultMessage: '下一步' })}
      </form.Submit>
      <Loading toast visible={isLooking} />
    </FormPage>
  );
}

/** Opens the notice that the user has already filed from a mini program. Elsewhere the user is unknown. */
function useFiledNotice() {
  const leave = useLeave();
  const [openId, setOpenId] = useState('');
  // Starts as true so that the loading toast is there from the first render, before the effect has
  // run.
  const [isLooking, setIsLooking] = useState(true);
  const findNotice = usePersistFn(async () => {
    // The login code is exchanged for the open ID. This local `openId` hides the state of the same
    // name, which still has its old value during this call.
    const { openId } = await getOpenId({ code: await _getLoginCode() });
    if (!openId) return;
    // Stored before the second request, so the form can still send the open ID when the search for
    // a notice fails or finds nothing.
    setOpenId(openId);
    const selectedInfo = await getWxloginInfo({ openId });
    // A reply without a creation time counts as no notice, and the form stays.
    if (selectedInfo?.createdAt)
      leave(() => NavigationService.navigate('ForbiddenBandResult', { selectedInfo }));
  });
  // Runs once per mount. The loading state ends on every outcome: a missing open ID, a failure or
  // a notice that was found.
  useEffect(() => {
    findNotice()
      // Without an earlier notice, the user fills in the form.
      .catch(() => {})
      .finally(() => setIsLooking(false));
  }, []);
  return { openId, isLooking };
}

const styles = createStyle({
  // Small, so that the whole title fits.
  header: { size: 'small' },
  heading: { text: 'heading', marginBottom: 12, lineHeight: 22 },
  prefix: { text: 'body', marginRight: 4 },
  phone: { text: 'body', flex: 1, minHeight: 28 },
  law: { marginTop: 16 },
  lawText: { text: 'note' },
});
