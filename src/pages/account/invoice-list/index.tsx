/*
 * Shows the user's invoice titles in one of two modes. Without `choice` and `orderId` it manages
 * them: cards can be edited, deleted or made the default, and a successful change of the default
 * or deletion reloads the list. With either parameter it selects one: a press first sends the
 * title to the order, if there is one, and then answers the screen that asked. The three kinds of
 * request share one loading indicator.
 */
import { useEffect } from 'react';
import { choiceOf, sendChoice, useAnswer } from '@/app/shell/choice';
import { Empty } from '@/app/shell/empty';
import { HeaderButton } from '@/app/shell/header-button';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { number, text, useRouteParams } from '@/app/shell/route-params';
import { CommonFlatList } from '@/components/list/common-flat-list';
import { FootBar } from '@/components/page/foot-bar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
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
import { inOrders, sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { EditableInvoice, SelectableInvoice } from './invoice-card';

/**
 * Turns an empty list into `undefined`, so that `RecordView` shows `NoInvoices` instead of a list
 * without rows.
 */
async function getInvoices() {
  const invoices = await getApiBasicInvoiceList();
  return invoices.length ? invoices : undefined;
}

export const params = { selectedId: number, orderId: text, choice: choiceOf<InvoiceTitle>() };

/** Lists the user's invoice titles, or selects one for another screen or for the order `orderId`. */
export default function InvoiceList() {
  const { formatMessage } = useIntl();
  const { selectedId, orderId, choice } = useRouteParams(params);
  // `selectedId` has no part in this. On its own, it leaves the list in management mode.
  const isForChoice = !!choice || !!orderId;
  const answer = useAnswer(choice);
  const invoices = useRecord(getInvoices, {});
  const { answer: loaded } = invoices;

  // The other screen gets the default title, even if the user selects none.
  const preselected =
    choice && selectedId === undefined ? loaded?.find(({ isDefault }) => isDefault) : undefined;
  // Sending is a side effect, so it waits until the render is done. The dependencies keep later
  // renders from sending the same object again. If the route has a `selectedId` or no title is the
  // default, nothing is sent here.
  useEffect(() => {
    if (preselected) sendChoice(choice, preselected);
  }, [choice, preselected]);

  const [choose, isChoosing] = useSubmit(async (invoice: InvoiceTitle) => {
    if (orderId) {
      // The order's id and the title's own `id` are separate keys, so both reach the back end, for
      // example '70503' and 41002.
      const supplement = { tradeOrderId: orderId, ...invoice };
      // A title must not be sent twice just because its response was lost. In that case the user
      // is led to the shop orders to check the result, and can't go back to this list.
      await sendOnce(
        () => postApiTradeOrderSupplementalInvoice(supplement),
        inOrders('shop', ['InvoiceList']),
      );
    }
    // Comes after the awaited request, so a refused title leaves the list open for another
    // attempt. It also closes the list when only `orderId` is given.
    answer(invoice);
  });
  // Sends the complete title with the flag changed. The back end clears the flag of the previous
  // default, which is why the whole list is loaded again and not just this card.
  const [setDefault, isSettingDefault] = useSubmit(async (invoice: InvoiceTitle) => {
    await postApiBasicInvoiceSave({ ...invoice, isDefault: true });
    invoices.refresh();
  });
  // An `id` that is missing is sent as 0.
  const [remove, isRemoving] = useSubmit(async ({ id = 0 }: InvoiceTitle) => {
    await deleteApiBasicInvoiceDeleteById({ id });
    invoices.refresh();
  });

  // The deletion runs from the dialog's confirm callback, so opening the dialog changes nothing
  // yet.
  const askToRemove = (invoice: InvoiceTitle) =>
    showConfirmDialog(
      formatMessage({ id: 'common.action.delete', defaultMessage: '删除' }),
      formatMessage({ id: 'common.action.areYouSureToDelete', defaultMessage: '确定删除吗？' }),
      () => remove(invoice),
      { okText: formatMessage({ id: 'common.ask.delete', defaultMessage: '确定' }), activeOk: true },
    );

  // The header button pushes a second `InvoiceList` without parameters, which opens in management
  // mode on top of this one. Going back then returns to the choice with its parameters intact.
  // `extraData` makes the list draw its rows again when the selection changes while `data` stays
  // the same.
  return (
    <PageContainer
      title={
        isForChoice
          ? formatMessage({ id: 'order.invoice.selectInvoice', defaultMessage: '选择发票' })
          : formatMessage({ id: 'order.invoice.invoiceManagement', defaultMessage: '发票管理' })
      }
      rightContent={
        isForChoice ? (
          <HeaderButton onPress={() => NavigationService.push('InvoiceList')}>
            {formatMessage({ id: 'order.invoice.manage', defaultMessage: '管理' })}
          </HeaderButton>
        ) : null
      }
    >
      <RecordView record={invoices} empty={<NoInvoices />}>
        {rows => (
          <CommonFlatList
            data={rows}
            extraData={selectedId ?? preselected?.id}
            keyExtractor={({ id }) => String(id)}
            style={isForChoice && styles.choices}
            contentContainerStyle={isForChoice ? undefined : styles.cards}
            renderItem={({ item: invoice }) =>
              isForChoice ? (
                <SelectableInvoice
                  invoice={invoice}
                  selected={invoice.id === (selectedId ?? preselected?.id)}
                  onSelect={() => choose(invoice)}
                />
              ) : (
                <EditableInvoice
                  invoice={invoice}
                  onSetDefault={() => setDefault(invoice)}
                  onEdit={() => NavigationService.navigate('InvoiceCreate', { id: invoice.id })}
                  onDelete={() => askToRemove(invoice)}
                />
              )
            }
          />
        )}
      </RecordView>
      {isForChoice ? null : (
        <FootBar>
          <Button type="primary" onPress={() => NavigationService.navigate('InvoiceCreate')}>
            {formatMessage({ id: 'order.invoice.newInvoice', defaultMessage: '新建发票' })}
          </Button>
        </FootBar>
      )}
      <Loading toast visible={isChoosing || isSettingDefault || isRemoving} />
    </PageContainer>
  );
}

/**
 * Used in both modes. The way to a new title remains outside it: the foot bar when managing, the
 * header button when choosing.
 */
const NoInvoices = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/invoice.png'), width: 180, height: 180 }}
    emptyLabel={
      <FormattedMessage id="order.invoice.youHaveNotAddInvoiceInfo" defaultMessage="您暂未添加发票信息~" />
    }
  />
);

/**
 * The cards need no padding at the bottom, because each card already has a margin of 12 below it.
 */
const styles = createStyle({
  choices: { backgroundColor: '$white' },
  cards: { padding: 12, paddingBottom: 0 },
});
