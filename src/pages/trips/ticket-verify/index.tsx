import { View } from 'react-native';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { NavigationService, useLeave } from '@/platform/navigation';
import { verifyTicket } from '@/services/flight/flight';
import { canRetry } from '@/services/request-error';
import type { TicketCheck } from '@/services/types/flight/verification';
import { createStyle, themes } from '@/utils/theme';

/** Checks whether an electronic ticket is genuine. */
export default function TicketVerify() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const form = useForm<TicketCheck>();

  const warn = () =>
    Modal.alert({
      title: formatMessage({
        id: 'trips.verify.mismatch',
        defaultMessage: '输入的信息不匹配，可能为假票，请检查输入内容',
      }),
      remark: '',
      maskClosable: true,
      actions: [
        {
          text: formatMessage({ id: 'common.helper.cancel', defaultMessage: '取消' }),
          cancel: true,
          onPress: close => close(),
        },
        {
          text: formatMessage({ id: 'trips.verify.check', defaultMessage: '去检查' }),
          confirm: true,
          onPress: close => close(),
        },
      ],
    });

  return (
    <FormPage title={formatMessage({ id: 'trips.verify.title', defaultMessage: '客票验真' })}>
      <form.Card>
        <form.Text
          keepsSpaces
          name="ticketNo"
          placeholder={{ id: 'trips.verify.number', defaultMessage: '请输入乘机人电子客票号' }}
          fieldProps={{ autoCorrect: false }}
        />
        <form.Text
          keepsSpaces
          name="passengerName"
          placeholder={{ id: 'trips.verify.name', defaultMessage: '请输入乘机人姓名' }}
          fieldProps={{ autoCorrect: false }}
        />
      </form.Card>
      <form.Submit
        onSubmit={async ({ ticketNo, passengerName }) => {
          const reply = await verifyTicket({
            ticketNo: ticketNo || undefined,
            passengerName: passengerName || undefined,
          }).catch(error => {
            // Only a refusal tells something about the ticket.
            if (canRetry(error)) throw error;
          });
          const ticket = reply?.resultData;
          leave(() => {
            if (!ticket?.ticketNo) return warn();
            NavigationService.navigate('TicketVerifyResult', { ticket });
          });
        }}
      >
        {formatMessage({ id: 'trips.verify.submit', defaultMessage: '验真' })}
      </form.Submit>
      <View style={styles.tip}>
        <Icon type="icon-tixingshixin" size={16} color={themes.$statusBasic} />
        <FormattedMessage id="trips.verify.tip" defaultMessage="温馨提示" style={styles.tipText} />
      </View>
    </FormPage>
  );
}

const styles = createStyle({
  tip: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 24 },
  tipText: { text: 'title' },
});
