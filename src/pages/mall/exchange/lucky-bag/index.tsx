/*
 * Checks whether an order can be exchanged, then lets the user choose two cities and the days
 * before the flight picker opens. Each choice feeds the next query: the departure city leads to
 * the arrivals, and both cities lead to the days. If the check fails, its message and a button to
 * the exchange details take the place of the form. The choices leave this page as an `Exchange` of
 * the kind `LUCKY_BAG` in the route params.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { SeeOrders } from '@/components/order/see-orders';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { chekBeforeExchange, getCityList, getValidDateList } from '@/services/exchange';
import { postApiTradeOrderDetail } from '@/services/trade';
import type { ExchangeCity, ExchangeInfo } from '@/services/types/exchange';
import type { ByOrderId } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { CitySelect } from '../city-select';
import { directionsBetween, type Exchange } from '../exchange';
import { TripForm } from '../trip-form';

export const params = { orderId: needed(text) };

/**
 * Requests the check and the order in parallel, and fails if either request fails. It doesn't
 * judge `canExchange` itself: `info` is needed in both cases, since the button to the exchange
 * details uses its `sourceOrderCode`.
 */
async function loadBag({ tradeOrderId }: ByOrderId) {
  const [check, order] = await Promise.all([
    chekBeforeExchange({ tradeOrderId }),
    postApiTradeOrderDetail({ tradeOrderId }),
  ]);
  const { selectedPassengers = [], selectedContact = {}, orderCode } = order;
  // Combines values of the order with the `articleId` of the check. The subtype, `share` and the
  // airline are the same for each lucky bag.
  const info: ExchangeInfo = {
    passengerList: selectedPassengers,
    contact: selectedContact,
    sourceOrderCode: orderCode,
    itemBusinessSubType: 'LUCKY_BAG',
    articleId: check.articleId,
    share: false,
    airline: 'QZ',
  };
  return { check, info };
}

/**
 * Query of `findDays`. The cities are given by their `cityCode3`, in the outbound direction.
 */
interface Route {
  tradeOrderCode: string;
  from: string;
  to: string;
}

/**
 * Looks up both directions at once, with the cities swapped for the return. For a trip from A to
 * B, `goDays` holds the dates of A to B and `backDays` those of B to A. A direction without dates
 * gives an empty list.
 */
async function findDays({ tradeOrderCode, from, to }: Route) {
  const find = async (depCityCode: string, arrCityCode: string) =>
    (await getValidDateList({ tradeOrderCode, depCityCode, arrCityCode })).availableDates ?? [];
  const [goDays, backDays] = await Promise.all([find(from, to), find(to, from)]);
  return { goDays, backDays };
}

/** Form for the route and dates of a flight with a lucky bag. */
export default function OrderLuckyBagExchange() {
  const { formatMessage } = useIntl();
  const { orderId } = useRouteParams(params);
  // Without an order id there is no query.
  const bag = useRecord(loadBag, orderId ? { tradeOrderId: orderId } : undefined);
  return (
    <PageContainer title={formatMessage({ id: 'exchange.bag.title', defaultMessage: '兑换往返航班' })}>
      <RecordView record={bag} notFound={reason => <SeeOrders reason={reason} />}>
        {({ check, info }) =>
          check.canExchange ? (
            <Trip orderId={orderId ?? ''} info={info} />
          ) : (
            <StartOver
              text={check.msg}
              action={{ id: 'orders.action.showExchange', defaultMessage: '查看兑换详情' }}
              onPress={() =>
                NavigationService.replace('LuckybagExchangeDetail', { orderCode: info.sourceOrderCode })
              }
            />
          )
        }
      </RecordView>
    </PageContainer>
  );
}

/**
 * Rendered only after the check has allowed the exchange. Holds the chosen cities, while the form
 * reports the days through `search`.
 */
function Trip({ orderId, info }: Pick<Exchange, 'orderId' | 'info'>) {
  const { sourceOrderCode: tradeOrderCode = '' } = info;
  const [from, setFrom] = useState<ExchangeCity>();
  const [to, setTo] = useState<ExchangeCity>();
  const departures = useRecord(getCityList, { tradeOrderCode });
  // The arrivals depend on the departure city, so there is no query for them until one is chosen.
  const arrivals = useRecord(getCityList, from && { tradeOrderCode, cityCode3: from.cityCode3 });
  // Set only once both cities are chosen. It is the query for the days and also identifies the
  // route in the form, as in "A-B".
  const route = from && to && { tradeOrderCode, from: from.cityCode3, to: to.cityCode3 };
  const days = useRecord(findDays, route);

  function search(goDay: string, backDay?: string) {
    // Both cities are optional in the state, and `directionsBetween` needs two.
    if (!from || !to) return;
    const exchange: Exchange = {
      orderId,
      kind: 'LUCKY_BAG',
      info: {
        ...info,
        ...directionsBetween(from, to),
      },
      goDay,
      backDay,
    };
    // The form stays below the picker, so the chosen cities are still there when the user goes
    // back.
    NavigationService.push('LuckybagFlightPicker', { exchange, orderId });
  }

  return (
    <TripForm
      from={
        <CitySelect
          cities={departures}
          value={from}
          onSelect={city => {
            // The chosen arrival belongs to the old departure city, so it is cleared when that
            // changes. Selecting the same city again keeps it.
            if (city.cityCode3 !== from?.cityCode3) setTo(undefined);
            setFrom(city);
          }}
        />
      }
      to={<CitySelect isArrival isOpenable={!!from} cities={arrivals} value={to} onSelect={setTo} />}
      route={route && `${route.from}-${route.to}`}
      days={days}
      onSearch={search}
    >
      <Questions />
    </TripForm>
  );
}

/**
 * Shows fixed questions with their answers below the form.
 */
function Questions() {
  const { formatMessage } = useIntl();
  // Pairs of question and answer. The question is also the React key, so no two may have the same
  // text.
  const questions = [
    [
      formatMessage({ id: 'exchange.bag.question1', defaultMessage: '所选航线一定有座位吗？' }),
      formatMessage({
        id: 'exchange.bag.answer1',
        defaultMessage: '福袋座位数量有限，先到先得。您可以刷新页面，以当前可选的航线和日期为准。',
      }),
    ],
    [
      formatMessage({ id: 'exchange.bag.question2', defaultMessage: '兑换不到心仪的航线怎么办？' }),
      formatMessage({
        id: 'exchange.bag.answer2',
        defaultMessage: '特惠舱位有限，建议您换一条航线或换个日期试试。',
      }),
    ],
    [
      formatMessage({ id: 'exchange.bag.question3', defaultMessage: '到期前没有兑换机票怎么办？' }),
      formatMessage({
        id: 'exchange.bag.answer3',
        defaultMessage: '产品到期后7个工作日内，款项将自动原路退回。',
      }),
    ],
  ] as const;
  return (
    <View style={styles.questions}>
      {questions.map(([question, answer]) => (
        <View key={question} style={styles.question}>
          <Text style={styles.ask}>{question}</Text>
          <Text style={styles.answer}>{answer}</Text>
        </View>
      ))}
      <Text style={styles.answer}>
        {formatMessage({ id: 'exchange.bag.thanks', defaultMessage: '感谢您的理解与支持，祝您旅途愉快！' })}
      </Text>
    </View>
  );
}

const styles = createStyle({
  questions: { gap: 12 },
  question: { gap: 4 },
  ask: { text: 'small', color: '$colorBtnText' },
  answer: { text: 'hint', lineHeight: 18 },
});
