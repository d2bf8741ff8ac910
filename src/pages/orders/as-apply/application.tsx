/*
 * Shows the preview of an after-sales application and sends the application once the user has
 * filled it in. `Application` holds the preview and hands it to `RecordView`, which renders the
 * inner form with the answer's fields as props. Quantities live in the preview, replacements and
 * the upload flag in the inner form, and the reason and description in the `form` that the caller
 * passes in. A press on the button runs `submit`, which builds the application with
 * `toApplication` and gives it to `apply`. A stale preview is fetched again instead of being sent.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { RowLine } from '@/components/form/row-line';
import type { Form } from '@/components/form/use-form';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import type { ShopSku } from '@/services/types/item-detail';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { NoAfterSales } from '../no-after-sales';
import { ApplicationItem } from './application-item';
import { DescriptionField, ReasonRow } from './application-rows';
import { RefundDeductions } from './refund-deductions';
import { toApplication, type Values } from './to-application';
import type { useApply } from './use-apply';
import { type ApplicationTarget, usePreview } from './use-preview';

export interface ApplicationProps extends ApplicationTarget, ReturnType<typeof useApply> {
  form: Form<Values>;
  /** Shown above the items. */
  top?: ReactNode;
}

type Preview = ReturnType<typeof usePreview>;

/** Form with the items, the reason and the refund of an application. */
export function Application({ top, form, apply, isApplying, ...target }: ApplicationProps) {
  const preview = usePreview(target);
  // Each type of application has its own reasons. The description is kept.
  useEffect(() => form.setFieldsValue({ reverseReason: undefined }), [form]);
  return (
    <RecordView
      record={{
        answer: preview.answer,
        loading: preview.loading,
        error: preview.error,
        // The wrapper keeps arguments that the caller of `refresh` may pass away from `refetch`.
        refresh: () => preview.refetch(),
      }}
      notFound={reason => <NoAfterSales reason={reason} />}
    >
      {answer => <ApplicationForm {...{ target, form, apply, isApplying, top, preview }} {...answer} />}
    </RecordView>
  );
}

/**
 * The answer is spread into the form, so its fields, such as `order` and `availableReasons`, are
 * props of their own. The ids and the type stay grouped in `target`, apart from them.
 */
type FormProps = NonNullable<Preview['answer']> &
  Omit<ApplicationProps, keyof ApplicationTarget> & {
    target: ApplicationTarget;
    preview: Preview;
  };

function ApplicationForm({
  target,
  form,
  apply,
  isApplying,
  preview,
  top,
  order,
  availableReasons,
}: FormProps) {
  const { formatMessage } = useIntl();
  const { asType, tradeOrderId } = target;
  // Without points to give back, the default of 0 hides the points row.
  const { itemBusinessType, availablePointRollBack = 0 } = order;
  // Decides two things below: which field the amount comes from, and whether there is a
  // description field.
  const isFlight = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.newRandom;
  /** Chosen replacements, by id of the order line. */
  const [wanted, setWanted] = useState<Record<string, ShopSku | undefined>>({});
  // Reported by the description field. It disables the button, so nothing is sent while an upload
  // is running.
  const [isUploading, setIsUploading] = useState(false);
  // A cancellation doesn't count here. It still shows an amount if there is one, but neither the
  // row with the refund method nor the check for a negative amount applies to it.
  const isRefund = asType === 'SALE_RETURN' || asType === 'SALE_REFUND';
  /** If undefined, the back end decides on the amount. */
  const amount = isFlight ? order.applyRefundAmt : order.availableRefundAmt;

  // Sends the application unless the preview is stale or the refund is negative. In both cases it
  // returns early, and the form stays as it was filled in.
  async function submit(filled: Partial<Values>) {
    // The amount on the screen belongs to another quantity. The next press sends the new one.
    if (preview.isStale) {
      // Returning after the new preview lets the user see the changed amount before agreeing to it
      // with another press.
      await preview.refetch();
      return;
    }
    // Zero passes, because an item paid with points alone has no money to refund. An undefined
    // amount passes too. With -1 the user gets the message and nothing is sent.
    if (isRefund && amount !== undefined && amount < 0) {
      Toast.info(
        formatMessage({
          id: 'trade.asApply.specifiedAmount',
          defaultMessage: '请输入大于等于0的退款金额',
        }),
      );
      return;
    }
    // `wanted` and `amount` come after the filled-in values, so they win over a field of the same
    // name.
    const application = toApplication({ asType, tradeOrderId, order, ...filled, wanted, amount });
    await apply(application, () => preview.refetch());
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {top}
        {preview.lines.map(line => {
          // `wanted` is read and written with this same string, which also serves as the key of
          // the item.
          const id = String(line.tradeOrderLineId);
          return (
            <ApplicationItem
              key={id}
              line={line}
              quantity={preview.quantityOf(line)}
              onChangeQuantity={quantity => preview.setQuantity(line, quantity)}
              exchange={
                asType === 'SALE_EXCHANGE'
                  ? {
                      orderId: tradeOrderId,
                      wanted: wanted[id],
                      onChoose: sku => setWanted({ ...wanted, [id]: sku }),
                    }
                  : undefined
              }
            />
          );
        })}
        <form.Card>
          <ReasonRow form={form} asType={asType} itemType={itemBusinessType} offered={availableReasons} />
          <RefundDeductions order={order} />
          {asType === 'SALE_EXCHANGE' || amount === undefined ? null : (
            <RowLine
              label={formatMessage({ id: 'trade.asApply.refundAmount', defaultMessage: '申请退款金额' })}
            >
              <Text style={[styles.amount, preview.isStale && styles.old]}>{`¥ ${amount}`}</Text>
            </RowLine>
          )}
          {availablePointRollBack > 0 ? (
            <RowLine label={formatMessage({ id: 'orders.apply.points', defaultMessage: '预计退回积分' })}>
              <Text style={[styles.value, preview.isStale && styles.old]}>{availablePointRollBack}</Text>
            </RowLine>
          ) : null}
          {isRefund ? (
            <RowLine label={formatMessage({ id: 'trade.asApply.refundMethod', defaultMessage: '退款方式' })}>
              <Text style={styles.value}>
                {formatMessage({
                  id: 'trade.asApply.onlyOriginalReturn',
                  defaultMessage: '仅支持原路退还',
                })}
              </Text>
            </RowLine>
          ) : null}
          {isFlight ? null : (
            <DescriptionField form={form} itemType={itemBusinessType} onUploading={setIsUploading} />
          )}
        </form.Card>
      </ScrollView>
      <FootBar>
        <form.Submit onSubmit={submit} disabled={isUploading || isApplying} style={styles.submit}>
          {formatMessage({ id: 'trade.asApply.submit', defaultMessage: '提交' })}
        </form.Submit>
      </FootBar>
    </>
  );
}

/**
 * `old` dims the amount and the points while they belong to an earlier quantity.
 */
const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  value: { text: 'body', textAlign: 'right' },
  amount: { text: 'title', color: '$primaryColorRed' },
  old: { opacity: 0.4 },
  submit: { marginTop: 0 },
});
