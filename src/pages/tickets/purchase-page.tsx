import type { ReactNode } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ExtrasPage } from '@/components/extras/extras-page';
import { isUpgrade } from '@/components/ticket-order/extras-order';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import type { ExtraType } from '@/services/types/codes';
import type { ServicedOrder } from '@/services/types/flight/ancillaries';
import { params, type useExtrasPurchase } from './use-extras-purchase';

type Journey = NonNullable<ServicedOrder['goJourneys']>[number];

interface PurchasePageProps {
  title: string;
  purchase: ReturnType<typeof useExtrasPurchase>;
  sumText?: string;
  /** Replaces the flights. */
  instead?: ReactNode;
  /** Renders the offers for a flight. `index` is its position within its direction. */
  children: (journey: Journey, index: number, direction: number) => ReactNode;
}

/** A page that sells extras for an issued ticket, by flight. */
export function PurchasePage({ title, purchase, sumText, instead, children }: PurchasePageProps) {
  const { directions, isSpaced, total, choosers, confirm, isBooking, order, type } = purchase;
  const { formatMessage } = useIntl();
  if (!order.goJourneys?.length) {
    return (
      <PageContainer title={title}>
        <NoTicket type={type} />
      </PageContainer>
    );
  }
  return (
    <>
      <ExtrasPage
        title={title}
        directions={directions}
        isSpaced={isSpaced}
        instead={instead}
        total={total}
        sumText={
          sumText ??
          formatMessage(
            { id: 'tickets.purchase.sum', defaultMessage: '共{count}人选择，合计： ' },
            { count: choosers },
          )
        }
        disabled={!choosers}
        onConfirm={confirm}
      >
        {children}
      </ExtrasPage>
      <Loading toast visible={isBooking} allowGoBack={false} />
    </>
  );
}

/** After a reload, or from a link, the screen has no ticket. Leads to where one can be chosen. */
export function NoTicket({ type }: { type: ExtraType }) {
  const { orderNo, itemId } = useRouteParams(params);
  function choose() {
    if (orderNo && itemId) NavigationService.returnTo('OrderFlightDetail', { orderNo, itemId });
    else NavigationService.returnTo(isUpgrade(type) ? 'PaidUpgrade' : 'BuyOtherProductHome', { type });
  }
  return (
    <StartOver
      onPress={choose}
      text={{ id: 'tickets.purchase.noTicket', defaultMessage: '请先选择需要服务的客票' }}
      action={{ id: 'tickets.purchase.choose', defaultMessage: '去选择' }}
    />
  );
}
