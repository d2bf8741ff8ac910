import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { useCommonData } from '@/app/shell/common-data/common-data';
import type { CommonData } from '@/app/shell/common-data/items';
import {
  flightNotice,
  getAncilList,
  getTicketPriceCalendar,
  getTicketSearchDetail,
  getTicketSearchDetailMulti,
  getTicketSearchList,
} from '@/services/flight/flight';
import type { FlightCity } from '@/services/types/flight/areas';
import type {
  Direction,
  FlightBrand,
  FlightDetailQuery,
  FlightJourney,
  FlightQueryParams,
  PriceCalendarDay,
  TicketType,
  TripType,
} from '@/services/types/flight/search';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import { FORMAT } from '@/utils/constants/formats';
import { trackEvent } from '@/utils/tracking/track';
import type { ChosenPassenger, ChosenSeats, FillinOrder, FlightStore } from './booking-records';
import { askSeatPrices, withoutOwnFares, withSeatOffer, withSeatPrices } from './seat-offers';

const CALENDAR_DAYS = 90;
const NO_FLIGHTS = { goJourney: [], backJourney: [] };
export const NO_SEATS: ChosenSeats = { goSeatList: [], backSeatList: [] };

/** Which flight was asked for last in each direction, by whatever screen. */
const lastQuestion: Partial<Record<Direction, object>> = {};

type CommonDataView = ReturnType<typeof useCommonData>;

/**
 * What the screens of a booking do with what they share. Each write changes only what it names, on top of what
 * the store holds at that moment. What belongs to a search that another has replaced is dropped.
 */
export function createBooking(shared: CommonDataView, setLoading: (isLoading: boolean) => void) {
  const { refresh } = shared;

  const busily =
    <Args extends unknown[], Result>(task: (...args: Args) => Promise<Result>) =>
    async (...args: Args) => {
      setLoading(true);
      try {
        return await task(...args);
      } finally {
        setLoading(false);
      }
    };

  /** Changes fields of a shared record. */
  const change = <Name extends 'flightStore' | 'brands' | 'onePriceSeats' | 'fillinOrderCommonData'>(
    name: Name,
    fields: (record: CommonData[Name]) => Partial<CommonData[Name]>,
  ) =>
    refresh(name, record => {
      const current = record ?? ({} as CommonData[Name]);
      return { ...current, ...fields(current) };
    });

  const updateFlightDetail = (detail: FlightJourney, direction: Direction) => {
    lastQuestion[direction] = undefined;
    return change('flightStore', () =>
      direction === 'go' ? { goFlightDetail: detail } : { backFlightDetail: detail },
    );
  };

  /** Asks for a flight and stores it. False when there is none, or when people have moved on to another. */
  const storeDetail = (
    direction: Direction,
    { cabinClass }: FlightDetailQuery,
    ask: (back: boolean) => Promise<FlightJourney | undefined>,
  ) =>
    whileSearchStands(async () => {
      const question = {};
      lastQuestion[direction] = question;
      const detail = await ask(direction !== 'go');
      if (!detail || lastQuestion[direction] !== question) return undefined;
      return () => updateFlightDetail({ ...detail, cabinClass }, direction);
    });

  async function whileSearchStands(task: () => Promise<(() => Promise<void>) | undefined>) {
    const asked = shared.flightStore?.flightList;
    const store = await task();
    if (!store || shared.flightStore?.flightList !== asked) return false;
    await store();
    return true;
  }

  return {
    /**
     * Searches with the last query and what is changed of it. A new search (`refreshDetail`) empties the lists
     * and choices before it asks; another day or cabin leaves them until its answer is there. False without one.
     */
    fetchFlight: busily(async (changes: Partial<FlightQueryParams>) => {
      // A cabin is chosen on the list, for that search alone.
      const cabin = changes.refreshDetail ? { cabinClass: undefined } : {};
      const query = { ...shared.flightStore?.queryParams, ...cabin, ...changes };
      const backDate = changes.backDate || shared.flightStore?.queryParams?.backDate || '';
      trackEvent({ eventId: 'TICKET_FLIGHT_SEARCH', args: { ...query, backDate } });
      if (changes.refreshDetail) {
        await change('flightStore', () => ({
          queryParams: query,
          flightList: { ...NO_FLIGHTS },
          goFlightDetail: null,
          backFlightDetail: null,
        }));
        await refresh('brands', { goBrand: [], backBrand: [] });
        await refresh('onePriceSeats', NO_SEATS);
      }
      return whileSearchStands(async () => {
        const { resultData } = await getTicketSearchList(query);
        return (
          resultData && (() => change('flightStore', () => ({ flightList: resultData, queryParams: query })))
        );
      });
    }),

    /** Loads what explains fares that can't be booked, and forgets the last search unless a new one has begun. */
    async fetchPriceRule() {
      const asked = shared.flightStore;
      const { resultData } = await flightNotice({
        depDate: '2024-11-20',
        airport: false,
        saleStatus: 'SJ',
        noticeName: '不可预订反馈',
      });
      if (!resultData?.length) return;
      const promoRule: FlightStore['promoRule'] = JSON.parse(resultData[0]?.content || '[]') || [];
      await refresh('flightStore', current =>
        current === asked ? { promoRule } : { ...current, promoRule },
      );
    },

    setQueryParams: (queryParams: FlightQueryParams) => change('flightStore', () => ({ queryParams })),

    fetchFlightDetail: busily((query: FlightDetailQuery, direction: Direction) =>
      storeDetail(
        direction,
        query,
        async back => (await getTicketSearchDetail({ ...query, back })).resultData,
      ),
    ),

    /** A flight with its priced offers. One that is sold by seat has its seats' prices among them. */
    fetchFlightDetailMulti: busily(
      (query: FlightDetailQuery, direction: Direction, onePrice?: boolean, closeOnePrice?: boolean) =>
        storeDetail(direction, query, async back => {
          const question = { ...query, back, ticketType: 'memberActive' as const };
          const { resultData } = await getTicketSearchDetailMulti(question);
          if (!resultData) return undefined;
          const detail = withoutOwnFares(resultData);
          if (!onePrice) return detail;
          if (!detail.journeys) throw new Error('A flight sold by seat came without offers');
          const { shoppingKey, flightInfoKey, cabinClass } = query;
          const seats = await askSeatPrices({
            shoppingKey,
            flightInfoKey,
            cabinClass,
            flightNo: detail.flightNo,
          });
          return { ...detail, journeys: withSeatOffer(detail.journeys, seats, { onePrice, closeOnePrice }) };
        }),
    ),

    /** A connection. Each of its flights that is sold by seat has its seats' prices among its fares. */
    fetchTransferFlightDetail: busily((query: FlightDetailQuery, direction: Direction) =>
      storeDetail(direction, query, async back => {
        const { resultData } = await getTicketSearchDetail({ ...query, back });
        if (!resultData) return undefined;
        const [first, ...later] = await Promise.all(
          [resultData, ...(resultData.moreFlights ?? [])].map(leg => withSeatPrices(leg, query)),
        );
        return first && { ...first, moreFlights: resultData.moreFlights && later };
      }),
    ),

    /** What is sold with the chosen fares. What other fares had on offer is gone before the answer comes. */
    fetchAcilList: busily(async (tripType: TripType, shoppingKey?: string) => {
      const nothing = { flightProducts: [], orderProducts: [] };
      refresh('ancilInfo', nothing);
      const { flightStore, brands } = shared;
      const flight = (detail?: FlightJourney | null, fares: FlightBrand[] = []) => ({
        shoppingKey,
        flightInfoKey: detail?.flightInfoKey,
        pricePointUuids: fares.map(fare => fare.pricePointUUID),
      });
      const flightInfos = [flight(flightStore?.goFlightDetail, brands?.goBrand)];
      if (tripType === 'RT') flightInfos.push(flight(flightStore?.backFlightDetail, brands?.backBrand));
      const { resultData } = await getAncilList({ flightInfos });
      const { flightProducts = [], orderProducts = [] } = resultData ?? {};
      if (shared.ancilInfo === nothing) await refresh('ancilInfo', { flightProducts, orderProducts });
    }),

    /**
     * "update" makes the fare the direction's only one, "add" makes it the second leg's. With `leg` it is that
     * leg's, and the other legs keep theirs.
     */
    updateBrands: (fare: FlightBrand | null, direction: Direction, mode: 'update' | 'add', leg?: number) =>
      change('brands', brands => {
        const name = direction === 'go' ? 'goBrand' : 'backBrand';
        return { [name]: withFare(brands[name], fare, mode, leg) };
      }),

    updateSeatList: (seats: SeatMapSeat[], direction: Direction) =>
      change('onePriceSeats', () => seatsOf(seats, direction)),

    /** Who chooses a flight anew chooses the seats on it anew, and those on the way back. */
    dropSeatsFrom: (direction: Direction) =>
      change('onePriceSeats', () => (direction === 'go' ? NO_SEATS : seatsOf([], 'back'))),

    updateFlightDetail,

    /** Empties a direction's calendar and fills it with the lowest prices of the next three months. */
    async updatePriceCalendar(
      org: FlightCity,
      dst: FlightCity,
      direction: Direction,
      ticketType?: TicketType,
      promoCode?: string,
    ) {
      const item = direction === 'go' ? 'priceCalendarGo' : 'priceCalendarBack';
      const empty: PriceCalendarDay[] = [];
      refresh(item, empty);
      const [from, to] = direction === 'go' ? [org, dst] : [dst, org];
      const { resultData } = await getTicketPriceCalendar({
        startDate: format(new Date(), FORMAT.dDate),
        endDate: format(addDays(new Date(), CALENDAR_DAYS), FORMAT.dDate),
        tripType: 'OW',
        org: from.cityCode,
        dst: to.cityCode,
        ...(ticketType === 'QYZK' && { ticketType, promoCodes: promoCode ? [promoCode] : [] }),
        ...((org.countryCode !== 'CN' || dst.countryCode !== 'CN') && { flyType: 'I' as const }),
      });
      // Another question has emptied the calendar anew.
      if (shared[item] === empty) refresh(item, resultData ?? []);
    },

    /** Who stays at home leaves the seat. Somebody who travels alone gets those that came with the fares. */
    updatePassengers: (passengers: ChosenPassenger[]) =>
      change('fillinOrderCommonData', order => {
        const [passenger] = passengers;
        const isFirst = passengers.length === 1 && !order.passengers?.length;
        const isAlone = passenger && isFirst && passenger.passengerType !== 'INF';
        const seats = withoutOthers(order.onePriceSeatInfo, passengers);
        return { passengers, onePriceSeatInfo: isAlone ? seatedAlone(seats, passenger) : seats };
      }),

    updateSelectSeat: (seats: SeatMapSeat[], direction: Direction) =>
      change('fillinOrderCommonData', ({ onePriceSeatInfo = NO_SEATS }) => ({
        onePriceSeatInfo: { ...onePriceSeatInfo, ...seatsOf(seats, direction) },
      })),

    updateContact: (contact: FillinOrder['contact']) => change('fillinOrderCommonData', () => ({ contact })),
    updateAnclBindOrder: (anclProducts: FillinOrder['anclProducts']) =>
      change('fillinOrderCommonData', () => ({ anclProducts })),
    updateJjcInfo: (jjcInfo: FillinOrder['jjcInfo']) => change('fillinOrderCommonData', () => ({ jjcInfo })),
    updateBookParams: (bookParams: FillinOrder['bookParams']) =>
      change('fillinOrderCommonData', () => ({ bookParams })),

    initSelectSeat: () =>
      change('fillinOrderCommonData', () => ({ onePriceSeatInfo: shared.onePriceSeats ?? NO_SEATS })),
    initFillinOrder: () => refresh('fillinOrderCommonData', { onePriceSeatInfo: NO_SEATS }),

    setLoading,
  };
}

const seatsOf = (seats: SeatMapSeat[], direction: Direction): Partial<ChosenSeats> =>
  direction === 'go' ? { goSeatList: seats } : { backSeatList: seats };

function withFare(fares: FlightBrand[] = [], fare: FlightBrand | null, mode: 'update' | 'add', leg?: number) {
  if (mode === 'update' && leg === undefined) return fare ? [fare] : [];
  const place = leg ?? 1;
  const hasRoom = leg === undefined ? fares.length === 1 || fares.length === 2 : fares.length >= place;
  return fare && hasRoom ? [...fares.slice(0, place), fare, ...fares.slice(place + 1)] : fares;
}

function withoutOthers(seats: ChosenSeats = NO_SEATS, passengers: ChosenPassenger[]): ChosenSeats {
  const seated = passengers.filter(({ passengerType }) => passengerType !== 'INF').map(({ id }) => id);
  const free = (seat: SeatMapSeat) =>
    seat.passengerId && !seated.includes(seat.passengerId) ? { ...seat, passengerId: undefined } : seat;
  return { goSeatList: seats.goSeatList.map(free), backSeatList: seats.backSeatList.map(free) };
}

function seatedAlone(seats: ChosenSeats, { id }: ChosenPassenger): ChosenSeats {
  const { goSeatList, backSeatList } = seats;
  if (goSeatList.length > 1 || backSeatList.length > 1) return seats;
  const own = (seat: SeatMapSeat) => ({ ...seat, passengerId: id });
  return { ...seats, goSeatList: goSeatList.map(own), backSeatList: backSeatList.map(own) };
}
