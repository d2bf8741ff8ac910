/*
 * Turns an order's invoice into a card of labelled rows. All pairs of label and value are built
 * first, and those without a value are dropped while drawing, so the rows keep their order
 * whatever the invoice lacks. The tables hold functions instead of texts, so translation happens
 * on rendering and not when the module loads.
 */
import { Fact, Section } from '@/components/page/section';
import { translate, useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';

/** By the back end's code. Some codes are numbers. */
const KINDS: Record<string, (() => string) | undefined> = {
  GENERAL: () => translate('trade.order.OrdinaryInvoice', '普通发票'),
  // Object keys are strings at run time, so the number 2 and the text '2' both find this entry.
  2: () => translate('trade.order.ElectronicInvoice', '电子发票'),
  PROFESSION: () => translate('trade.order.SpecialInvoice', '专用发票'),
};
const TITLES: typeof KINDS = {
  PERSONAL: () => translate('user.invoice.individual', '个人/非企业单位'),
  COMPANY: () => translate('trade.order.Enterprise', '企业'),
  3: () => translate('trade.order.EnterpriseSpecialTicket', '企业专票'),
};

export function InvoiceDetail({ invoice }: Pick<TradeOrder, 'invoice'>) {
  const { formatMessage } = useIntl();
  // An invoice without an id counts as none, and the whole card is left out.
  if (!invoice?.id) return null;
  // A code that a table doesn't list gives undefined through `?.()`, which hides its row instead
  // of showing the raw code.
  const rows = [
    [translate('trade.order.InvoiceType', '发票类型'), KINDS[invoice.invoiceType ?? '']?.()],
    [translate('trade.order.HeaderType', '抬头类型'), TITLES[invoice.titleType ?? '']?.()],
    [translate('trade.order.HeadUp', '抬头'), invoice.title || invoice.company],
    [translate('trade.order.TaxpayerIdentificationNumber', '纳税人识别号'), invoice.taxpayerCode],
    [translate('trade.order.NameOfBank', '开户行名称'), invoice.regBankName],
    [translate('user.invoice.registeredPhone', '注册电话'), invoice.regPhone],
    [translate('trade.order.BankAccount', '开户行账户'), invoice.regBankAccount],
    [translate('user.invoice.registeredAddress', '注册地址'), invoice.regAddress],
    [translate('trade.order.InvoiceContent', '发票内容'), invoice.invoiceContent],
  ];
  return (
    <Section title={formatMessage({ id: 'order.invoice.invoiceInfo', defaultMessage: '发票信息' })}>
      {rows.map(([label, value]) =>
        value ? (
          <Fact key={label} label={label}>
            {value}
          </Fact>
        ) : null,
      )}
    </Section>
  );
}
