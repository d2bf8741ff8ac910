import { PageContainer } from '@/app/shell/page-container';
import { useRouteParams } from '@/app/shell/route-params';
import { SubmitButton } from '@/components/account-form/submit-button';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { useForm } from '@/kit/form-builder/field-form';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import { postApiBasicInvoiceSave } from '@/services/basic';
import type { InvoiceTitle } from '@/services/types/basic';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { InvoiceElectronic } from './invoice-electronic';

/** The title to edit, as JSON. */
function readInvoice(value: unknown): InvoiceTitle | undefined {
  try {
    return JSON.parse(String(value)) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Keeps a new invoice title, or changes one. */
export default function InvoiceCreate() {
  const { formatMessage } = useIntl();
  const { invoiceBO: invoice } = useRouteParams({ invoiceBO: readInvoice });
  const id = invoice?.id;
  const [form] = useForm<InvoiceTitle>();
  const leave = useLeave();

  const [save, isSaving] = useSubmit(async () => {
    const { values } = await form.submitFields();
    if (!values) return;
    await postApiBasicInvoiceSave({ ...values, ...(id ? { id } : { isDefault: false }) });
    Toast.success(
      id
        ? formatMessage({ id: 'order.create.successfullyEdit', defaultMessage: '编辑成功' })
        : formatMessage({ id: 'order.create.successfullyCreate', defaultMessage: '创建成功' }),
    );
    leave();
  });

  return (
    <PageContainer
      title={
        id
          ? formatMessage({ id: 'order.create.editInvoice', defaultMessage: '编辑发票抬头' })
          : formatMessage({ id: 'order.create.createNewInvoice', defaultMessage: '新建发票抬头' })
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <InvoiceElectronic form={form} invoice={invoice} />
        <SubmitButton onPress={save}>
          {formatMessage({ id: 'order.create.saveInvoiceTitle', defaultMessage: '保存发票抬头' })}
        </SubmitButton>
      </ScrollView>
      <Loading toast visible={isSaving} />
    </PageContainer>
  );
}

const styles = createStyle({
  page: { padding: 12 },
});
