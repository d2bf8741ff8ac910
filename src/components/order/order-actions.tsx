import { useState } from 'react';
import { Loading } from '@/kit/loading/loading';
import { useLeave } from '@/platform/navigation';
import { postApiTradeOrderContractQueryForPay } from '@/services/trade';
import type { TradeOrder } from '@/services/types/trade/orders';
import { useSubmit } from '@/utils/hooks/use-submit';
import { secondaryHelper } from '@/utils/payments/second-payment';
import { useBox } from '../box/use-box';
import { type OrderButton, OrderButtons } from './order-buttons';
import { OPERATIONS, type OperationContext } from './order-operations';
import { PickUpCode } from './pick-up-code';
import { type Related, RelatedOrders } from './related-orders';
import { TypeSelect } from './type-select';
import { useOrderChange } from './use-order-change';

/** The back end sends either the name or the number of the status. */
const UNPAID = ['PENDING_PAY', '201'];

interface OrderActionsProps {
  order: TradeOrder;
  /** Where the buttons are: in a list, on the order's page or on a parcel. */
  source: 'manage' | 'detail' | 'confirmation';
  /** Refetches the caller's data. */
  refreshData: () => void;
  /** Confirms a single parcel, instead of opening the page with all parcels. */
  onConfirm?: () => void;
}

/** Buttons for the actions that the back end allows for a mall order. */
export function OrderActions({ order, source, refreshData, onConfirm }: OrderActionsProps) {
  const { tradeContractId = 0, tradeId = 0, displayStatus = '', operationList = [] } = order;
  const [sheet, setSheet] = useState<'return' | 'code'>();
  const [related, setRelated] = useState<Related>();
  const [change, isChanging] = useOrderChange();
  const [pay, isPaying] = useSubmit(() => secondaryHelper({ contractId: tradeContractId, tradeId }));
  const [showRelated, isLoadingRelated] = useSubmit(async (purpose: Related['purpose']) => {
    const contract = await postApiTradeOrderContractQueryForPay({ tradeContractId });
    setRelated({ ...contract, purpose });
  });

  const box = useBox(order, refreshData);
  const leave = useLeave();
  const [openAfterCheck, isChecking] = useSubmit(async (look: () => Promise<() => void>) =>
    leave(await look()),
  );

  const context: OperationContext = {
    pay,
    change: wish => change({ ...wish, reload: refreshData }),
    showRelated,
    chooseReturn: () => setSheet('return'),
    showPickUpCode: () => setSheet('code'),
    openBox: box.open,
    chooseFromBox: box.choose,
    openAfterCheck,
  };
  const buttons = operationList.flatMap(({ operation }): OrderButton[] => {
    const { label, type, place = source, isVisible, run } = OPERATIONS[operation] ?? {};
    if (!label || !run || place !== source || isVisible?.(order) === false) return [];
    const onPress = operation === 'confirm' && onConfirm ? onConfirm : () => run(order, context);
    return [{ label: label(order), type, onPress }];
  });
  const close = () => setSheet(undefined);
  return (
    <>
      <OrderButtons buttons={buttons} footer={source === 'detail'} />
      {sheet === 'return' ? <TypeSelect order={order} onClose={close} /> : null}
      {sheet === 'code' ? <PickUpCode order={order} onClose={close} /> : null}
      {related && UNPAID.includes(displayStatus) ? (
        <RelatedOrders
          {...related}
          contractId={tradeContractId}
          onPay={pay}
          onCancelled={refreshData}
          onClose={() => setRelated(undefined)}
        />
      ) : null}
      {box.layer}
      <Loading toast visible={isChanging || isPaying || isLoadingRelated || isChecking} />
    </>
  );
}
