import { handedOver, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import { postApiBasicInvoiceSave } from '@/services/basic';
import type { InvoiceTitle } from '@/services/types/basic';
import { INVOICE_KIND, INVOICE_TYPE } from '@/utils/constants/invoices';
import { InvoiceElectronic } from './invoice-electronic';

export const params = { invoiceBO: handedOver<InvoiceTitle>() };

/** Keeps a new invoice title, or changes one. */
export default function InvoiceCreate() {
  const { formatMessage } = useIntl();
  // A link can't bring invoice details: people would save somebody else's company as theirs.
  const { invoiceBO: invoice } = useRouteParams(params);
  useLoginOnly();
  const id = invoice?.id;
  const form = useForm<InvoiceTitle>({
    titleType: INVOICE_TYPE.person,
    ...invoice,
    invoiceType: INVOICE_KIND.electronic,
  });
  const leave = useLeave();

  async function save(title: InvoiceTitle) {
    await postApiBasicInvoiceSave({ ...title, ...(id ? { id } : { isDefault: false }) });
    Toast.success(
      id
        ? formatMessage({ id: 'order.create.successfullyEdit', defaultMessage: '编辑成功' })
        : formatMessage({ id: 'order.create.successfullyCreate', defaultMessage: '创建成功' }),
    );
    leave();
  }

  return (
    <FormPage
      title={
        id
          ? formatMessage({ id: 'order.create.editInvoice', defaultMessage: '编辑发票抬头' })
          : formatMessage({ id: 'order.create.createNewInvoice', defaultMessage: '新建发票抬头' })
      }
    >
      <InvoiceElectronic form={form} />
      <form.Submit onSubmit={save}>
        {formatMessage({ id: 'order.create.saveInvoiceTitle', defaultMessage: '保存发票抬头' })}
      </form.Submit>
    </FormPage>
  );
}
