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
import { extrasFor } from '../extras/extras-for';
import type { Booking, ChosenPassenger, ChosenSeats, FillinOrder } from './booking-records';
import { askSeatPrices, withoutOwnFares, withSeatOffer, withSeatPrices } from './seat-offers';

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
 * One screen's copy of a booking, with what the screen does with it. Each write changes only what it names, on top
 * of what the copy holds at that moment. What belongs to a search that another has replaced is dropped.
 */
export function createBooking(handedOver: Booking | undefined, setLoading: (isLoading: boolean) => void) {
  const store = createStore<Booking>(() => handedOver ?? NEW_BOOKING);
  /** Which flight was asked for last in each direction. */
  const lastQuestion: Partial<Record<Direction, object>> = {};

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

  /** Changes fields of a part. */
  const change = <Name extends keyof Booking>(
    name: Name,
    fields: (part: Booking[Name]) => Partial<Booking[Name]>,
  ) =>
    store.setState(
      booking => ({ [name]: { ...booking[name], ...fields(booking[name]) } }) as Partial<Booking>,
    );

  function updateFlightDetail(detail: FlightJourney, direction: Direction) {
    lastQuestion[direction] = undefined;
    change('flightStore', () =>
      direction === 'go' ? { goFlightDetail: detail } : { backFlightDetail: detail },
    );
  }

  /** Keeps an answer, unless a new search has begun meanwhile or `isWanted` says no. False when nothing was kept. */
  async function askAndKeep<Answer>(
    ask: () => Promise<Answer | undefined>,
    keep: (answer: Answer) => void,
    isWanted = () => true,
  ) {
    const getSearch = () => store.getState().flightStore.flightList;
    const search = getSearch();
    const answer = await ask();
    if (!answer || getSearch() !== search || !isWanted()) return false;
    keep(answer);
    return true;
  }

  /** Asks for a flight and stores it, unless people have moved on to another. */
  function storeDetail(
    direction: Direction,
    { cabinClass }: FlightDetailQuery,
    ask: (back: boolean) => Promise<FlightJourney | undefined>,
  ) {
    const question = {};
    lastQuestion[direction] = question;
    return askAndKeep(
      () => ask(direction === 'back'),
      detail => updateFlightDetail({ ...detail, cabinClass }, direction),
      () => lastQuestion[direction] === question,
    );
  }

  return {
    store,
    /** As it stands at this moment, for the next screen. */
    getBooking: store.getState,

    /**
     * Searches with the last query and what is changed of it. A new search (`refreshDetail`) begins the booking
     * anew; another day or cabin leaves the flights until its answer is there. False without one.
     */
    fetchFlight: busily(async (changes: Partial<FlightQueryParams>) => {
      const { queryParams } = store.getState().flightStore;
      const query = changes.refreshDetail ? changes : { ...queryParams, ...changes };
      trackEvent({ eventId: 'TICKET_FLIGHT_SEARCH', args: { ...query, backDate: query.backDate || '' } });
      if (changes.refreshDetail) {
        store.setState({
          ...NEW_BOOKING,
          flightStore: { queryParams: query, flightList: { ...NO_FLIGHTS } },
        });
      }
      return askAndKeep(
        async () => (await getTicketSearchList(query)).resultData,
        flightList => change('flightStore', () => ({ flightList, queryParams: query })),
      );
    }),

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
          // A flight that is sold by seat may come without anything to buy.
          if (!detail.journeys) return undefined;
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

    /** What is sold with the chosen fares. */
    fetchAcilList: busily(async (tripType: TripType, shoppingKey?: string) => {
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

    /** The fare is for the n-th flight of its direction. One for the first asks for the later ones anew. */
    updateBrands: (fare: FlightBrand, direction: Direction, leg = 0) =>
      change('brands', brands => {
        const name = direction === 'go' ? 'goBrand' : 'backBrand';
        return { [name]: withFare(brands[name], fare, leg) };
      }),

    updateSeatList: (seats: SeatMapSeat[], direction: Direction) =>
      change('onePriceSeats', () => seatsOf(seats, direction)),

    updateFlightDetail,

    /**
     * Passengers who are taken out give up their seats. One who travels alone gets the seats that came with the fares.
     */
    updatePassengers: (next: ChosenPassenger[]) =>
      change('order', order => {
        const { orderProducts } = store.getState().ancilInfo;
        const passengers = next.map(passenger =>
          passenger.anclProducts
            ? { ...passenger, anclProducts: extrasFor(passenger, passenger.anclProducts, orderProducts) }
            : passenger,
        );
        const [passenger] = passengers;
        const isFirst = passengers.length === 1 && !order.passengers?.length;
        const isAlone = passenger && isFirst && passenger.passengerType !== 'INF';
        const seats = withoutOthers(order.onePriceSeatInfo, passengers);
        return { passengers, onePriceSeatInfo: isAlone ? seatedAlone(seats, passenger) : seats };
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
