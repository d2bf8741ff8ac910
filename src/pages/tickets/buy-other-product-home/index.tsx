/*
 * Lets the user pick an order or a ticket, and opens the meal or baggage shop for it. The route's
 * type decides the title, the shop and the wording of the refusal. AirTicketOrderComponent shows
 * the lists and asks for each item's buttons. A press then runs one of two submissions, which load
 * what the shop needs before navigating, and either one switches the loading state on.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { oneOf, useRouteParams } from '@/app/shell/route-params';
import { type ServicedOrderOffer, toExtras } from '@/components/extras/serviced-order';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getAncilList } from '@/services/flight/flight';
import type { FlightOrderItem } from '@/services/types/flight/orders';
import type { TripTicket } from '@/services/types/flight/trips';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { journeysOf } from '../journeys';
import { loadOrder } from '../load-order';
import { isValid, prepareTicket } from '../prepare-ticket';
import { AirTicketOrderComponent } from '../ticket-lookup/air-ticket-order-component';

export const params = { type: oneOf(...Object.values(ANCL_TYPE)) };

/** Chooses the ticket to buy meals or baggage for. */
export default function BuyOtherProductHome() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // Without a type in the route, the page sells meals.
  const { type = ANCL_TYPE.CS } = useRouteParams(params);
  // Kept here and not in the list component, because the link in the empty list has to switch to
  // the second page, the search by document.
  const [page, setPage] = useState(0);
  const isMeal = type === ANCL_TYPE.CS;
  // Every type except CS ends up in the baggage shop.
  const shop = isMeal ? 'OrderMeal' : 'OrderCheckedBaggage';
  const title = isMeal
    ? formatMessage({ id: 'tickets.shops.meal', defaultMessage: '餐食购买' })
    : formatMessage({ id: 'tickets.shops.baggage', defaultMessage: '行李购买' });

  // Loads the full order first, because the request for offers needs the flight ids of its
  // journeys. The same journeys then help to turn the answer into extras.
  const [buyForOrder, isOrderLoading] = useSubmit(async (item: FlightOrderItem) => {
    const { orderNo, itemId } = item;
    // An order that can't be found becomes an empty object, so the steps below can still read it.
    const order = (await loadOrder({ orderNo, itemId })) ?? {};
    const journeys = journeysOf(order);
    const flightIds = journeys.map(({ flightId }) => flightId);
    const { resultData } = await getAncilList({ orderNo, flightIds, productType: type });
    const extras = toExtras(resultData, journeys);
    // Ends the submission on this page when there is nothing to buy. noneText is declared further
    // down, which works because a press comes after the render that assigned it.
    if (!extras.length) return Toast.info(noneText, 3, undefined, false, undefined, 5, styles.toast);
    const served: ServicedOrderOffer = { order, offers: extras };
    leave(() => NavigationService.navigate(shop, { served, orderNo, itemId }));
  });
  // prepareTicket does the loading for a ticket, and its result goes to the shop under the same
  // name, served. The order numbers are passed along only for orders.
  const [buyForTicket, isTicketLoading] = useSubmit(async (ticket: TripTicket) => {
    const served = await prepareTicket(ticket, type);
    leave(() => NavigationService.navigate(shop, { served }));
  });
  const noneText = isMeal
    ? formatMessage({
        id: 'tickets.purchase.noMealsForOrder',
        defaultMessage:
          '抱歉，您的订单无法购买餐食，如有任何疑问或进一步帮助，请联系客服，感谢您的理解与支持',
      })
    : formatMessage({
        id: 'tickets.purchase.noBaggageForOrder',
        defaultMessage:
          '抱歉，您的订单无法购买行李服务，如有任何疑问或进一步帮助，请联系客服，感谢您的理解与支持',
      });

  // The empty list offers the search by document only on the order page, since on the other one
  // the user is already there.
  return (
    <AirTicketOrderComponent
      title={title}
      type={type}
      page={page}
      setPage={setPage}
      tip={false}
      loading={isOrderLoading || isTicketLoading}
      action={({ isPassport, e }) => {
        const button = { label: title, type: 'primary' as const };
        // Orders get the button without a check here. Whether anything is on offer turns out after
        // the press.
        if (!isPassport) return [{ ...button, onPress: () => buyForOrder(e) }];
        // A ticket whose status isn't valid keeps its button if its own flag for this kind of
        // product is set. On the meal page, buyLuggage alone doesn't help.
        if (!isValid(e.status) && !(isMeal ? e.buyMeal : e.buyLuggage)) return [];
        return [{ ...button, onPress: () => buyForTicket(e) }];
      }}
      renderEmpty={isPassport => <NoOrders onLookUp={isPassport ? undefined : () => setPage(1)} />}
    />
  );
}

/** Without orders, the user can still find a ticket by a document. */
function NoOrders({ onLookUp }: { onLookUp?: () => void }) {
  // One optional handler decides both parts: without it, the label is the short sentence and
  // buttonText is undefined.
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={
        onLookUp ? (
          <FormattedMessage id="tickets.lookup.noOrdersYouCan" defaultMessage="暂无机票订单，您可以" />
        ) : (
          <FormattedMessage id="tickets.lookup.noOrders" defaultMessage="暂无机票订单" />
        )
      }
      buttonText={
        onLookUp && (
          <View style={styles.row}>
            <Text style={styles.text}>
              <FormattedMessage id="tickets.lookup.tap" defaultMessage="点击" />
            </Text>
            <PressArea role="link" hitSlop={12} onPress={onLookUp}>
              <FormattedMessage
                id="tickets.lookup.byDocumentLink"
                defaultMessage="按证件号办理"
                style={styles.link}
              />
            </PressArea>
            <Text style={styles.text}>
              <FormattedMessage id="tickets.lookup.toFind" defaultMessage="查询" />
            </Text>
          </View>
        )
      }
    />
  );
}

const styles = createStyle({
  toast: { maxWidth: '100%' },
  row: { flexDirection: 'row', marginTop: 4 },
  text: { text: 'hint' },
  link: { text: 'small', color: '$primaryColor', fontWeight: '600' },
});
