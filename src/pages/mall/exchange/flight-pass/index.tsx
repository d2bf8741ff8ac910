/*
 * Lets the holder of a flight pass choose cities and dates, and then opens the flight picker. The
 * terms, order and product rule are loaded first, and the form is shown once they are there. The
 * form owns the two cities, from which it derives the exchange that the following screens build
 * on. That exchange also drives the lookup of available days, so changing a city affects the dates
 * too.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { SeeOrders } from '@/components/order/see-orders';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { getFlyfreelyExchangeInfo, queryProductRule } from '@/services/exchange';
import { quietly } from '@/services/quietly';
import { postApiTradeOrderDetail } from '@/services/trade';
import type { ExchangeCity, ExchangeInfo, PassExchangeInfo } from '@/services/types/exchange';
import type { ByOrderId } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { CitySelect } from '../city-select';
import { directionsBetween, type Exchange } from '../exchange';
import { findDays, legsOf } from '../search-flights';
import { TripForm } from '../trip-form';
import { passengersText } from './passengers-text';
import { arrivalsFrom, departuresOf } from './routes';

export const params = { orderId: needed(text) };

/**
 * Collects what the form needs, and builds the general exchange data from the order itself. Cities
 * are still missing there, since the user chooses them later.
 */
async function loadPass({ tradeOrderId }: ByOrderId) {
  // These two requests don't depend on each other, so they run at the same time.
  const [terms, order] = await Promise.all([
    getFlyfreelyExchangeInfo({ tradeOrderId }),
    postApiTradeOrderDetail({ tradeOrderId }),
  ]);
  // An order without passengers or contact still gives a usable list and object.
  const { selectedPassengers = [], selectedContact = {}, orderCode, tradeOrderLineList } = order;
  const shopSkuId = tradeOrderLineList?.[0]?.shopSku?.id;
  // Has to wait for the order, which contains the id of the SKU. The rule may end up undefined, so
  // it is read with optional access below.
  const rule = emptyToUndefined(await quietly(() => queryProductRule({ shopSkuId, tradeOrderId })));
  const info: ExchangeInfo = {
    passengerList: selectedPassengers,
    contact: selectedContact,
    sourceOrderCode: orderCode,
    itemBusinessSubType: 'FLY_FREELY',
    articleId: rule?.productNotes,
    share: false,
    airline: 'QZ',
  };
  return { terms, rule, info };
}
type Pass = Awaited<ReturnType<typeof loadPass>>;

/** Form for the route and dates of a flight with a pass. */
export default function OrderFlyFreelyExchange() {
  const { formatMessage } = useIntl();
  const { orderId } = useRouteParams(params);
  const pass = useRecord(loadPass, orderId ? { tradeOrderId: orderId } : undefined);
  return (
    <PageContainer title={formatMessage({ id: 'exchange.trip.title', defaultMessage: '兑换航班' })}>
      <RecordView record={pass} notFound={reason => <SeeOrders reason={reason} />}>
        {answer => <Trip orderId={orderId ?? ''} pass={answer} />}
      </RecordView>
    </PageContainer>
  );
}

/** Wraps a list that is already loaded, for `CitySelect`. */
const toLoadedRecord = (answer: ExchangeCity[]) => ({
  answer,
  loading: false,
  error: undefined,
  // There is nothing to reload, because the cities are part of the pass's terms.
  refresh: () => {},
});

/**
 * Mounted after loading, so it can read the terms directly. The chosen cities live here, while the
 * dates arrive with the search callback.
 */
function Trip({ orderId, pass: { terms, rule, info } }: { orderId: string; pass: Pass }) {
  const { travelDateList = [], routeType, searchPageDesc }: PassExchangeInfo = terms;
  // Any other route type, or none, counts as one-way.
  const isOneWay = routeType !== 'ROUND_TRIP';
  const [from, setFrom] = useState<ExchangeCity>();
  const [to, setTo] = useState<ExchangeCity>();
  // Stays undefined until both cities are chosen. One city outside China makes the trip
  // international: CN to CN gives false, while CN to JP gives true, and so does a city without a
  // country code.
  const exchange: Exchange | undefined = from &&
    to && {
      orderId,
      kind: 'FLY_FREELY',
      rule,
      isOneWay,
      isInter: [from, to].some(({ countryCode }) => countryCode !== 'CN'),
      info: {
        ...info,
        ...directionsBetween(from, to),
      },
    };
  // Without a complete route there are no arguments, and so no days to look up.
  const days = useRecord(findDays, exchange && { legs: legsOf(exchange), days: travelDateList });

  return (
    <TripForm
      showsTripType
      isOneWay={isOneWay}
      from={
        <CitySelect
          isWorldwide
          cities={toLoadedRecord(departuresOf(terms))}
          value={from}
          onSelect={city => {
            // The destinations depend on the departure city, so a different one clears the
            // destination. Choosing the same city again keeps it.
            if (city.cityCode3 !== from?.cityCode3) setTo(undefined);
            setFrom(city);
          }}
        />
      }
      to={
        <CitySelect
          isArrival
          isWorldwide
          isOpenable={!!from}
          cities={toLoadedRecord(arrivalsFrom(terms, from?.cityCode3))}
          value={to}
          onSelect={setTo}
        />
      }
      route={from && to && `${from.cityCode3}-${to.cityCode3}`}
      days={days}
      passengers={passengersText(info.passengerList)}
      onSearch={(goDay, backDay) => {
        // The route may be incomplete as far as the types know, and the picker can't work without
        // an exchange.
        if (!exchange) return;
        // The days may not be loaded or may have failed to load. The picker then gets none.
        const { goDays } = days.answer ?? {};
        // Hands over the whole exchange with the chosen dates. The order id goes along as a
        // separate parameter.
        NavigationService.push('FlyFreelyFlightPicker', {
          exchange: { ...exchange, goDay, backDay, goDays },
          orderId,
        });
      }}
    >
      {searchPageDesc ? <Text style={styles.tip}>{searchPageDesc}</Text> : null}
    </TripForm>
  );
}

const styles = createStyle({ tip: { text: 'hint', lineHeight: 20 } });
