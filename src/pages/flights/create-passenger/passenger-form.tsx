/*
 * Shows the form for a passenger and saves it in two steps. The confirm button validates the
 * fields and keeps the valid values in `validValues`, which opens a notice; only the button in
 * that notice hands them to `save`. `save` converts them with `toRecord`, sends them and shows a
 * toast that is given `leave`. The type chosen in the form is passed down to the groups of rows,
 * which decide by it which fields they show and how they check them.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FormBody } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { useLeave } from '@/platform/navigation';
import { addPassenger, modifyPassenger } from '@/services/travellers';
import type { MemberPassenger } from '@/services/types/traveller';
import { showSavedToast } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { imageCdn } from '@/utils/image-cdn';
import { createStyle, themes } from '@/utils/theme';
import { DocumentRows, NameRows, OtherRows } from './passenger-rows';
import { IDENTITY_CARD, PASSPORT, type PassengerValues, toRecord, toValues } from './passenger-values';

/** The fields in the order in which their errors are shown. */
const VALIDATION_ORDER = [
  'certificateType',
  'lastName',
  'firstName',
  'certificateNo',
  'certificateValidDate',
  'mobile',
  'country',
  'nationality',
  'birthday',
  'gender',
] as const;

interface PassengerFormProps {
  /** The passenger to edit. Without one the form creates a passenger. */
  passenger?: MemberPassenger;
  /**
   * If set, a new passenger starts with a passport instead of an identity card, and only
   * international documents are offered. An edited passenger starts with the saved type either
   * way.
   */
  isInter?: boolean;
}

export function PassengerForm({ passenger, isInter = false }: PassengerFormProps) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // For a new passenger only the type is preset, because the rows below depend on it.
  const form = useForm<PassengerValues>(
    passenger ? toValues(passenger) : { certificateType: isInter ? PASSPORT : IDENTITY_CARD },
  );
  /** Valid values, kept while the user reads the notice. */
  const [validValues, setValidValues] = useState<PassengerValues>();

  const [save, isSaving] = useSubmit(async (values: PassengerValues) => {
    // Closes the notice before the request starts. The fields keep their values, so the user can
    // confirm again after a failed request.
    setValidValues(undefined);
    const record = toRecord(values);
    // An id selects the update; without one the record is added. A rejected request skips the
    // toast, and with it `leave`.
    await (passenger?.id ? modifyPassenger({ ...record, id: passenger.id }) : addPassenger(record));
    showSavedToast(
      passenger
        ? formatMessage({ id: 'flights.saved.changed', defaultMessage: '编辑成功' })
        : formatMessage({ id: 'flights.passenger.created', defaultMessage: '新增成功' }),
      1.5,
      leave,
    );
  });

  // The modal has no flag of its own: it is visible while `validValues` is set. Closing it clears
  // these values and saves nothing, and the next confirmation takes the values the form has by
  // then.
  return (
    <FormBody
      foot={
        <form.Submit names={VALIDATION_ORDER} onSubmit={async values => setValidValues(values)}>
          {formatMessage({ id: 'common.action.confirm', defaultMessage: '确定' })}
        </form.Submit>
      }
    >
      <form.Values>
        {({ certificateType = '' }) => (
          <>
            <NameRows form={form} type={certificateType} />
            <DocumentRows form={form} type={certificateType} isInter={isInter} />
            <OtherRows form={form} type={certificateType} />
          </>
        )}
      </form.Values>
      <View style={styles.consent}>
        <Icon type="information" size={14} color={themes.$colorTextNote} style={styles.consentIcon} />
        <Text style={styles.consentText}>
          <FormattedMessage
            id="flights.passenger.consent"
            defaultMessage="点击确定表示您已阅读并同意以下内容/承运人。"
          />
          {'\n'}
          <FormattedMessage
            id="flights.passenger.privacy"
            defaultMessage="根据实名制要求，购买机票需提交乘客的身份证件信息，并需在乘机时出具对应身份证件用于验证，请确保录入信息真实有效。我们将通过加密等方式保护您录入的身份证件信息，目前仅在具体订票过程中提供给与您进行交易的商户/承运人。"
          />
        </Text>
      </View>
      <CommonModal
        visible={!!validValues}
        title={formatMessage({ id: 'flights.passenger.notice', defaultMessage: '注意事项' })}
        onClose={() => setValidValues(undefined)}
        footerProps={{
          capsule: true,
          btnText: formatMessage({ id: 'flights.passenger.noticeRead', defaultMessage: '我已知晓' }),
          // `validValues` is undefined while the modal is hidden, so the check keeps a press from
          // calling `save` without values.
          onPress: () => validValues && save(validValues),
        }}
      >
        <HtmlContentView
          source={{
            html: `<img src="${imageCdn}/images/notice/add-passenger-notice.png" alt="${formatMessage({
              id: 'flights.passenger.noticePicture',
              defaultMessage:
                '姓名与证件完全一致；证件在乘机当日有效；乘机时出示同一证件原件；手机号填写乘机人本人的',
            })}">`,
          }}
          style={styles.notice}
        />
      </CommonModal>
      <Loading toast visible={isSaving} />
    </FormBody>
  );
}

const styles = createStyle({
  consent: { flexDirection: 'row', gap: 6 },
  consentIcon: { marginTop: 2 },
  consentText: { text: 'hint', flex: 1 },
  notice: { marginHorizontal: 16 },
});
