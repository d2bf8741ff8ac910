import { type ReactNode, useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import type { OrderButton } from '@/components/order/order-buttons';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Tabs } from '@/kit/tabs/tabs';
import { getFlightOrderItemList } from '@/services/flight/orders';
import type { FlightOrderItem, FlightOrderQuery } from '@/services/types/flight/orders';
import type { TripTicket } from '@/services/types/flight/trips';
import { createStyle } from '@/utils/theme';
import { DocumentProcess } from './document-process';
import { MyOrder } from './my-order';

/** An order of the user, or a ticket that was found by a document. */
type Found = { isPassport: false; e: FlightOrderItem } | { isPassport: true; e: TripTicket };

interface AirTicketOrderComponentProps {
  title: string;
  /** Returns the buttons for a ticket. */
  action: (found: Found) => OrderButton[];
  renderEmpty: (isPassport: boolean) => ReactNode;
  /** "CS" lists tickets that meals can be bought for, "XL" baggage. */
  type?: string;
  /** Shows only orders with this status. */
  orderStatus?: FlightOrderQuery['orderStatus'];
  /** False hides the search by document. */
  tab?: boolean;
  /** The selected tab, if the parent controls it. */
  page?: number;
  setPage?: (page: number) => void;
  /** Shown above the search by document. */
  noticeTitle?: string;
  /** False hides the check-in rules. */
  tip?: boolean;
  /** Covers the screen while a ticket is being prepared. */
  loading?: boolean;
}

const SCENES: Partial<Record<string, 1 | 2>> = { CS: 1, XL: 2 };

/** Chooses the ticket that a service is for. */
export function AirTicketOrderComponent({
  title,
  action,
  renderEmpty,
  type = '',
  orderStatus,
  tab = true,
  page,
  setPage,
  noticeTitle,
  tip,
  loading = false,
}: AirTicketOrderComponentProps) {
  const { formatMessage } = useIntl();
  const [ownPage, setOwnPage] = useState(0);
  const current = page ?? ownPage;
  const tabs = [
    { title: formatMessage({ id: 'tickets.lookup.orders', defaultMessage: '我的订单' }) },
    { title: formatMessage({ id: 'tickets.lookup.byDocument', defaultMessage: '按证件号办理' }) },
  ];
  return (
    <PageContainer title={title}>
      {tab ? (
        <Tabs
          tabs={tabs}
          page={current}
          onChange={setPage ?? setOwnPage}
          tabsBarStyle={styles.tabs}
          tabsBarWrapStyle={styles.tabs}
        />
      ) : null}
      {tab && current === 1 ? (
        <DocumentProcess
          type={type}
          action={e => action({ isPassport: true, e })}
          empty={renderEmpty(true)}
          noticeTitle={noticeTitle}
          tip={tip}
        />
      ) : (
        <MyOrder
          func={getFlightOrderItemList}
          query={{ orderStatus, filterOldOrder: true, scene: SCENES[type] ?? null }}
          action={e => action({ isPassport: false, e })}
          empty={renderEmpty(false)}
        />
      )}
      <Loading toast visible={loading} />
    </PageContainer>
  );
}

const styles = createStyle({ tabs: { backgroundColor: '$colorBackground' } });
