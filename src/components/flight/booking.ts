import { createStore } from 'zustand/vanilla';
import {
  getAncilList,
  getTicketSearchDetail,
  getTicketSearchDetailMulti,
  getTicketSearchList,
} from '@/services/flight/flight';
import type {
  Direction,
  FlightBrand,
  FlightDetailQuery,
  FlightJourney,
  FlightQueryParams,
  TripType,
} from '@/services/types/flight/search';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import { trackEvent } from '@/utils/tracking/track';
import { allowedExtras } from '../extras/allowed-extras';
import type { Booking, ChosenPassenger, ChosenSeats, FillinOrder } from './booking-records';
import { fetchSeatPrices, withoutFares, withSeatOffer, withSeatPrices } from './seat-offers';

const NO_FLIGHTS = { goJourney: [], backJourney: [] };
const NO_SEATS: ChosenSeats = { goSeatList: [], backSeatList: [] };

const NEW_BOOKING: Booking = {
  flightStore: {},
  brands: { goBrand: [], backBrand: [] },
  onePriceSeats: NO_SEATS,
  order: {},
  ancilInfo: { flightProducts: [], orderProducts: [] },
};

/**
 * Creates a screen's copy of a booking, with the functions that change it. Responses to an outdated search are
 * ignored.
 */
export function createBooking(handedOver: Booking | undefined, setLoading: (isLoading: boolean) => void) {
  const store = createStore<Booking>(() => handedOver ?? NEW_BOOKING);
  /** Identifies the latest request for a flight in each direction. */
  const latestRequests: Partial<Record<Direction, object>> = {};

  const withLoading =
    <Args extends unknown[], Result>(task: (...args: Args) => Promise<Result>) =>
    async (...args: Args) => {
      setLoading(true);
      try {
        return await task(...args);
      } finally {
        setLoading(false);
      }
    };

  /** Merges fields into one part of the booking. */
  const change = <Name extends keyof Booking>(
    name: Name,
    fields: (part: Booking[Name]) => Partial<Booking[Name]>,
  ) =>
    store.setState(
      booking => ({ [name]: { ...booking[name], ...fields(booking[name]) } }) as Partial<Booking>,
    );

  function updateFlightDetail(detail: FlightJourney, direction: Direction) {
    latestRequests[direction] = undefined;
    change('flightStore', () =>
      direction === 'go' ? { goFlightDetail: detail } : { backFlightDetail: detail },
    );
  }

  /** Stores a response, unless there was a new search in the meantime. Resolves to false if it stored nothing. */
  async function fetchAndStore<Data>(
    load: () => Promise<Data | undefined>,
    save: (data: Data) => void,
    isLatest = () => true,
  ) {
    const getSearch = () => store.getState().flightStore.flightList;
    const search = getSearch();
    const data = await load();
    if (!data || getSearch() !== search || !isLatest()) return false;
    save(data);
    return true;
  }

  /** Fetches a flight and stores it, unless the user has selected another one in the meantime. */
  function storeDetail(
    direction: Direction,
    { cabinClass }: FlightDetailQuery,
    load: (back: boolean) => Promise<FlightJourney | undefined>,
  ) {
    const request = {};
    latestRequests[direction] = request;
    return fetchAndStore(
      () => load(direction === 'back'),
      detail => updateFlightDetail({ ...detail, cabinClass }, direction),
      () => latestRequests[direction] === request,
    );
  }

  return {
    store,
    /** Current booking, to pass on to the next screen. */
    getBooking: store.getState,

    /**
     * Repeats the last search with the given changes. `refreshDetail` starts a new search and resets the booking.
     * Otherwise the flights stay until the response arrives. Resolves to false without a response.
     */
    fetchFlight: withLoading(async (changes: Partial<FlightQueryParams>) => {
      const { queryParams } = store.getState().flightStore;
      const query = changes.refreshDetail ? changes : { ...queryParams, ...changes };
      trackEvent({ eventId: 'TICKET_FLIGHT_SEARCH', args: { ...query, backDate: query.backDate || '' } });
      if (changes.refreshDetail) {
        store.setState({
          ...NEW_BOOKING,
          flightStore: { queryParams: query, flightList: { ...NO_FLIGHTS } },
        });
      }
      return fetchAndStore(
        async () => (await getTicketSearchList(query)).resultData,
        flightList => change('flightStore', () => ({ flightList, queryParams: query })),
      );
    }),

    fetchFlightDetail: withLoading((query: FlightDetailQuery, direction: Direction) =>
      storeDetail(
        direction,
        query,
        async back => (await getTicketSearchDetail({ ...query, back })).resultData,
      ),
    ),

    /** Fetches a flight with its fares. If it is sold by seat, these include the seat prices. */
    fetchFlightDetailMulti: withLoading(
      (query: FlightDetailQuery, direction: Direction, onePrice?: boolean, closeOnePrice?: boolean) =>
        storeDetail(direction, query, async back => {
          const request = { ...query, back, ticketType: 'memberActive' as const };
          const { resultData } = await getTicketSearchDetailMulti(request);
          if (!resultData) return undefined;
          const detail = withoutFares(resultData);
          if (!onePrice) return detail;
          // A flight that is sold by seat may have no fares at all.
          if (!detail.journeys) return undefined;
          const { shoppingKey, flightInfoKey, cabinClass } = query;
          const seats = await fetchSeatPrices({
            shoppingKey,
            flightInfoKey,
            cabinClass,
            flightNo: detail.flightNo,
          });
          return { ...detail, journeys: withSeatOffer(detail.journeys, seats, { onePrice, closeOnePrice }) };
        }),
    ),

    /** Fetches a connection. The fares of flights that are sold by seat include the seat prices. */
    fetchTransferFlightDetail: withLoading((query: FlightDetailQuery, direction: Direction) =>
      storeDetail(direction, query, async back => {
        const { resultData } = await getTicketSearchDetail({ ...query, back });
        if (!resultData) return undefined;
        const [first, ...later] = await Promise.all(
          [resultData, ...(resultData.moreFlights ?? [])].map(leg => withSeatPrices(leg, query)),
        );
        return first && { ...first, moreFlights: resultData.moreFlights && later };
      }),
    ),

    /** Fetches the extras that are sold with the selected fares. */
    fetchAcilList: withLoading(async (tripType: TripType, shoppingKey?: string) => {
      const { flightStore, brands } = store.getState();
      const flight = (detail?: FlightJourney | null, fares: FlightBrand[] = []) => ({
        shoppingKey,
        flightInfoKey: detail?.flightInfoKey,
        pricePointUuids: fares.map(fare => fare.pricePointUUID),
      });
      const flightInfos = [flight(flightStore.goFlightDetail, brands.goBrand)];
      if (tripType === 'RT') flightInfos.push(flight(flightStore.backFlightDetail, brands.backBrand));
      const { resultData } = await getAncilList({ flightInfos });
      change('ancilInfo', () => ({ ...NEW_BOOKING.ancilInfo, ...resultData }));
    }),

    /** Selects the fare of a leg. A new fare for the first leg resets the fares of the later ones. */
    updateBrands: (fare: FlightBrand, direction: Direction, leg = 0) =>
      change('brands', brands => {
        const name = direction === 'go' ? 'goBrand' : 'backBrand';
        return { [name]: withFare(brands[name], fare, leg) };
      }),

    updateSeatList: (seats: SeatMapSeat[], direction: Direction) =>
      change('onePriceSeats', () => seatsOf(seats, direction)),

    updateFlightDetail,

    /**
     * Frees the seats of removed passengers. A single passenger gets the seats that belong to the fares.
     */
    updatePassengers: (next: ChosenPassenger[]) =>
      change('order', order => {
        const { orderProducts } = store.getState().ancilInfo;
        const passengers = next.map(passenger =>
          passenger.anclProducts
            ? { ...passenger, anclProducts: allowedExtras(passenger, passenger.anclProducts, orderProducts) }
            : passenger,
        );
        const [passenger] = passengers;
        const isFirst = passengers.length === 1 && !order.passengers?.length;
        const isAlone = passenger && isFirst && passenger.passengerType !== 'INF';
        const seats = freeRemovedSeats(order.onePriceSeatInfo, passengers);
        return { passengers, onePriceSeatInfo: isAlone ? seatSinglePassenger(seats, passenger) : seats };
      }),

    updateSelectSeat: (seats: SeatMapSeat[], direction: Direction) =>
      change('order', ({ onePriceSeatInfo = NO_SEATS }) => ({
        onePriceSeatInfo: { ...onePriceSeatInfo, ...seatsOf(seats, direction) },
      })),

    updateContact: (contact: FillinOrder['contact']) => change('order', () => ({ contact })),
    updateAnclBindOrder: (anclProducts: FillinOrder['anclProducts']) =>
      change('order', () => ({ anclProducts })),
    updateJjcInfo: (jjcInfo: FillinOrder['jjcInfo']) => change('order', () => ({ jjcInfo })),

    setLoading,
  };
}

const seatsOf = (seats: SeatMapSeat[], direction: Direction): Partial<ChosenSeats> =>
  direction === 'go' ? { goSeatList: seats } : { backSeatList: seats };

const withFare = (fares: FlightBrand[], fare: FlightBrand, leg: number) => {
  if (leg === 0) return [fare];
  return fares.length >= leg ? [...fares.slice(0, leg), fare, ...fares.slice(leg + 1)] : fares;
};

function freeRemovedSeats(seats: ChosenSeats = NO_SEATS, passengers: ChosenPassenger[]): ChosenSeats {
  const seated = passengers.filter(({ passengerType }) => passengerType !== 'INF').map(({ id }) => id);
  const free = (seat: SeatMapSeat) =>
    seat.passengerId && !seated.includes(seat.passengerId) ? { ...seat, passengerId: undefined } : seat;
  return { goSeatList: seats.goSeatList.map(free), backSeatList: seats.backSeatList.map(free) };
}

function seatSinglePassenger(seats: ChosenSeats, { id }: ChosenPassenger): ChosenSeats {
  const { goSeatList, backSeatList } = seats;
  if (goSeatList.length > 1 || backSeatList.length > 1) return seats;
  const own = (seat: SeatMapSeat) => ({ ...seat, passengerId: id });
  return { ...seats, goSeatList: goSeatList.map(own), backSeatList: backSeatList.map(own) };
}
