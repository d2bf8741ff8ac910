import { useState } from 'react';
import { SubmitButton } from '@/components/form/submit';
import type { Form } from '@/components/form/use-form';
import { ScrollView } from '@/components/layout/scroll-view';
import { OptionSheet } from '@/components/travellers/option-sheet';
import { useIntl } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { getPersonType } from '@/services/flight/documents';
import { errorModal } from '@/utils/dialogs';
import { useCountDown } from '@/utils/hooks/use-count-down';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { NoticeDialog } from './notice-dialog';

/** A ticket, and the identity document of its passenger. */
export interface TicketQuery {
  ticketNo?: string;
  personId?: string;
  personType?: string;
}

/** In milliseconds. */
const READING_TIME = 4000;

/** Finds the ticket to issue a document for. The terms must be read first. */
export function IssueTab({ form }: { form: Form<TicketQuery> }) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const [readUntil, setReadUntil] = useState<number>();
  const { leftTime } = useCountDown({ until: readUntil });
  const types = usePersonTypes();

  function agree() {
    const { ticketNo, personId, personType } = form.values;
    const refuse = (missing: string) =>
      errorModal(formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }), missing);
    if (!ticketNo) {
      return refuse(formatMessage({ id: 'trips.receipt.noTicket', defaultMessage: '票号不能为空' }));
    }
    if (!personId) {
      return refuse(formatMessage({ id: 'trips.receipt.noDocument', defaultMessage: '身份证号不能为空' }));
    }
    if (!personType) {
      return refuse(formatMessage({ id: 'trips.receipt.noType', defaultMessage: '身份证类型不能为空' }));
    }
    setIsOpen(false);
    NavigationService.navigate('WriteMsgDetail', { ticketNo, personId, personType });
  }

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <form.Card labelWidth={88}>
        <form.Text
          keepsSpaces
          name="personId"
          label={{ id: 'trips.receipt.documentLabel', defaultMessage: '证件号：' }}
          placeholder={{ id: 'trips.receipt.document.placeholder', defaultMessage: '请输入证件号' }}
          fieldProps={{ autoCorrect: false, autoCapitalize: 'characters' }}
        />
        <form.Choice
          name="personType"
          label={{ id: 'trips.receipt.typeLabel', defaultMessage: '证件类型：' }}
          show={type => types.find(each => each.type === type)?.text ?? ''}
        >
          {(row, { value, onChange }) => (
            <OptionSheet
              closeable
              title={formatMessage({ id: 'trips.receipt.chooseType', defaultMessage: '选择证件类型' })}
              options={types}
              value={value}
              onChange={onChange}
            >
              {row}
            </OptionSheet>
          )}
        </form.Choice>
        <form.Text
          keepsSpaces
          name="ticketNo"
          label={{ id: 'trips.receipt.ticketLabel', defaultMessage: '票号：' }}
          placeholder={{ id: 'trips.receipt.ticket.placeholder', defaultMessage: '请输入票号' }}
          fieldProps={{ autoCorrect: false }}
        />
      </form.Card>
      <SubmitButton
        onPress={() => {
          setIsOpen(true);
          if (!leftTime) setReadUntil(now() + READING_TIME);
        }}
        style={styles.button}
      >
        {formatMessage({ id: 'trips.receipt.search', defaultMessage: '查询' })}
      </SubmitButton>
      <NoticeDialog
        visible={isOpen}
        secondsLeft={Math.ceil(leftTime / 1000)}
        onAgree={agree}
        onClose={() => setIsOpen(false)}
      />
    </ScrollView>
  );
}

function usePersonTypes() {
  const { formatMessage } = useIntl();
  const { answer } = useRecord(() => getPersonType(), {}, { hasToast: true });
  if (!answer)
    return [{ type: 'NI', text: formatMessage({ id: 'trips.bag.id.card', defaultMessage: '身份证' }) }];
  return (answer.resultData ?? []).map(({ dictValue, dictLabel }) => ({ type: dictValue, text: dictLabel }));
}

const styles = createStyle({
  content: { padding: 12, paddingBottom: 32 },
  button: { marginTop: 24 },
});
