import { useEffect } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Empty } from '@/app/shell/empty';
import { HeaderButton } from '@/app/shell/header-button';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { answerOrNothing } from '@/services/answer-or-nothing';
import {
  deleteApiBasicInvoiceDeleteById,
  getApiBasicInvoiceList,
  postApiBasicInvoiceSave,
} from '@/services/basic';
import { postApiTradeOrderSupplementalInvoice } from '@/services/trade';
import type { InvoiceTitle } from '@/services/types/basic';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { EditableInvoice, SelectableInvoice } from './invoice-card';

async function getInvoices() {
  const invoices = answerOrNothing(await getApiBasicInvoiceList());
  return invoices?.length ? invoices : undefined;
}

/**
 * The user's invoice titles. An order opens the page to have one chosen: "preorder" for a `shopId` before it is
 * placed, "order" for an `orderId` afterwards.
 */
export default function InvoiceList() {
  const { formatMessage } = useIntl();
  const {
    from,
    shopId = '',
    orderId = '',
  } = useRouteParams({
    from: oneOf('preorder', 'order'),
    shopId: text,
    orderId: text,
  });
  const { preOrderCommonData, refresh } = useCommonData();
  const leave = useLeave();
  const invoices = useRecord(getInvoices, {}, { isOnShow: true });
  const { answer: loaded } = invoices;

  useEffect(() => {
    if (from !== 'preorder' || !shopId || !loaded) return;
    // Who never chose gets the default title; who switched the invoice off has null here.
    const preselected = loaded.find(({ isDefault }) => isDefault) ?? null;
    refresh('preOrderCommonData', order => ({
      ...order,
      selectedInvoices: { [shopId]: preselected, ...order?.selectedInvoices },
    }));
  }, [from, shopId, loaded, refresh]);

  const [choose, isChoosing] = useSubmit(async (invoice: InvoiceTitle) => {
    if (from === 'order') await postApiTradeOrderSupplementalInvoice({ tradeOrderId: orderId, ...invoice });
    else {
      await refresh('preOrderCommonData', order => ({
        ...order,
        selectedInvoices: { ...order?.selectedInvoices, [shopId]: invoice },
      }));
    }
    leave();
  });
  const [setDefault, isSettingDefault] = useSubmit(async (invoice: InvoiceTitle) => {
    await postApiBasicInvoiceSave({ ...invoice, isDefault: true });
    invoices.refresh();
  });
  const [remove, isRemoving] = useSubmit(async ({ id = 0 }: InvoiceTitle) => {
    await deleteApiBasicInvoiceDeleteById({ id });
    invoices.refresh();
  });

  const askToRemove = (invoice: InvoiceTitle) =>
    showConfirmDialog(
      formatMessage({ id: 'common.action.delete', defaultMessage: '删除' }),
      formatMessage({ id: 'common.action.areYouSureToDelete', defaultMessage: '确定删除吗？' }),
      () => remove(invoice),
      { activeOk: true },
    );

  return (
    <PageContainer
      title={
        from
          ? formatMessage({ id: 'order.invoice.selectInvoice', defaultMessage: '选择发票' })
          : formatMessage({ id: 'order.invoice.invoiceManagement', defaultMessage: '发票管理' })
      }
      rightContent={
        from ? (
          <HeaderButton onPress={() => NavigationService.push('InvoiceList')}>
            {formatMessage({ id: 'order.invoice.manage', defaultMessage: '管理' })}
          </HeaderButton>
        ) : null
      }
    >
      <RecordView record={invoices} empty={<NoInvoices />}>
        {rows => (
          <ScrollView style={from && styles.choices} contentContainerStyle={from ? undefined : styles.cards}>
            {rows.map(invoice =>
              from ? (
                <SelectableInvoice
                  key={invoice.id}
                  invoice={invoice}
                  selected={preOrderCommonData?.selectedInvoices?.[shopId]?.id === invoice.id}
                  onSelect={() => choose(invoice)}
                />
              ) : (
                <EditableInvoice
                  key={invoice.id}
                  invoice={invoice}
                  onSetDefault={() => setDefault(invoice)}
                  onEdit={() => NavigationService.navigate('InvoiceCreate', { invoiceBO: invoice })}
                  onDelete={() => askToRemove(invoice)}
                />
              ),
            )}
          </ScrollView>
        )}
      </RecordView>
      {from ? null : (
        <Button
          type="primary"
          size="large"
          capsule
          onPress={() => NavigationService.navigate('InvoiceCreate')}
          style={styles.create}
          textStyle={styles.createText}
        >
          {formatMessage({ id: 'order.invoice.newInvoice', defaultMessage: '新建发票' })}
        </Button>
      )}
      <Loading toast visible={isChoosing || isSettingDefault || isRemoving} />
    </PageContainer>
  );
}

const NoInvoices = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/invoice.png'), width: 180, height: 180 }}
    emptyLabel={
      <FormattedMessage id="order.invoice.youHaveNotAddInvoiceInfo" defaultMessage="您暂未添加发票信息~" />
    }
  />
);

const styles = createStyle({
  choices: { backgroundColor: '$white' },
  cards: { padding: 12, paddingBottom: 0 },
  create: { marginHorizontal: 12, marginVertical: 8 },
  createText: { fontSize: 16 },
});
