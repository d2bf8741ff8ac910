/*
 * Opens an empty form, or with an `id` in the route, a form that is filled with that invoice
 * title. The title is loaded by its id and not taken from the previous screen, so the address
 * alone is enough to edit it. Both cases share `InvoiceForm`, which saves, shows a message and
 * leaves.
 */
import { RecordView } from '@/app/shell/record-view';
import { number, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import { getApiBasicInvoiceList, postApiBasicInvoiceSave } from '@/services/basic';
import type { InvoiceTitle } from '@/services/types/basic';
import { INVOICE_KIND, INVOICE_TYPE } from '@/utils/constants/invoices';
import { useRecord } from '@/utils/hooks/use-record';
import { InvoiceElectronic } from './invoice-electronic';

/**
 * Searches the user's whole list for the id. The result is `undefined` if the list has no such
 * title, for example after it was deleted.
 */
const getInvoice = async (wanted: { id: number }) =>
  (await getApiBasicInvoiceList()).find(({ id }) => id === wanted.id);

export const params = { id: number };

/** Creates or edits an invoice title. */
export default function InvoiceCreate() {
  const { formatMessage } = useIntl();
  const { id } = useRouteParams(params);
  useLoginOnly();
  // Creating a title needs no record, so no query is passed without an id.
  const record = useRecord(getInvoice, id ? { id } : undefined);

  return (
    <FormPage
      title={
        id
          ? formatMessage({ id: 'order.create.editInvoice', defaultMessage: '编辑发票抬头' })
          : formatMessage({ id: 'order.create.createNewInvoice', defaultMessage: '新建发票抬头' })
      }
    >
      {id ? (
        <RecordView record={record}>
          {invoice => <InvoiceForm key={invoice.id} invoice={invoice} />}
        </RecordView>
      ) : (
        <InvoiceForm />
      )}
    </FormPage>
  );
}

/** Edits `invoice`. Without it, the form creates an invoice title. */
function InvoiceForm({ invoice }: { invoice?: InvoiceTitle }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // The order of the spread matters. A stored `titleType` replaces the default, so a company stays
  // a company, but `invoiceType` comes last and replaces a stored value.
  const form = useForm<InvoiceTitle>({
    titleType: INVOICE_TYPE.person,
    ...invoice,
    invoiceType: INVOICE_KIND.electronic,
  });

  async function save(title: InvoiceTitle) {
    // An edited title keeps the `isDefault` that came with `invoice` into the form's values. A new
    // one is sent as not default.
    await postApiBasicInvoiceSave({ ...title, ...(invoice ? { id: invoice.id } : { isDefault: false }) });
    Toast.success(
      invoice
        ? formatMessage({ id: 'order.create.successfullyEdit', defaultMessage: '编辑成功' })
        : formatMessage({ id: 'order.create.successfullyCreate', defaultMessage: '创建成功' }),
    );
    // Reached only after the request succeeds. If it rejects, the form stays open with what the
    // user typed.
    leave();
  }

  return (
    <>
      <InvoiceElectronic form={form} />
      <form.Submit onSubmit={save}>
        {formatMessage({ id: 'order.create.saveInvoiceTitle', defaultMessage: '保存发票抬头' })}
      </form.Submit>
    </>
  );
}
