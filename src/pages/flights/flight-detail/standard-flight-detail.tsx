/*
 * Shows a single flight and a connection in one frame, and the number of legs decides which
 * controls appear. For a single flight, cabin tabs load other fares and a pressed fare goes
 * straight to buy. For a connection, a strip selects the leg, a pressed fare is saved for that
 * leg, and the footer submits them together. In both cases the list shows the brands of the active
 * leg.
 */
import { FareCard } from '@/components/flight/fare-card';
import { useFlightBooking } from '@/components/flight/flight-context';
import { FareList } from '@/components/flight/flight-detail/fare-list';
import { FlightSummary } from '@/components/flight/flight-detail/flight-summary';
import { isOfParentCarrier, legsOf } from '@/components/flight/journey';
import type { FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { useFixedTop } from '@/utils/hooks/use-fixed-top';
import { CabinTabs } from './cabin-tabs';
import { DetailFrame } from './detail-frame';
import { useDetailParams } from './detail-params';
import { LegStrip, useLegStrip } from './leg-strip';
import { SeatsForOthers } from './seats-for-others';
import { TransferFooter } from './transfer-footer';
import { useCabin } from './use-cabin';
import { useChoiceOfFares } from './use-choice-of-fares';

/** A flight with its fares, or a connection with the fares of each leg. */
export function StandardFlightDetail({ journey }: { journey: FlightJourney }) {
  const { tripType, voyageType, vip } = useDetailParams();
  const { fetchFlightDetail } = useFlightBooking();
  // The cabin is read from the journey and not set by the press, so the tab moves once the journey
  // in the store has changed.
  const [cabin, showCabin] = useCabin(journey, query => fetchFlightDetail(query, voyageType));
  const { buy, chooseForLeg, submitLegs } = useChoiceOfFares();
  const legs = legsOf(journey);
  const isTransfer = legs.length > 1;
  const strip = useLegStrip(legs.length);
  const { activeLeg, showLeg } = strip;
  // In a low window, the summary and the legs would leave no room for the fares.
  const isSummaryFixed = useFixedTop(560) || !isTransfer;

  // With two legs, a fare for leg 0 turns the strip to leg 1, while a fare for leg 1 leaves it
  // there. The fare is still saved under the old leg after showLeg, because activeLeg keeps its
  // value for this render.
  function chooseAndTurn(fare: FlightBrand) {
    if (activeLeg < legs.length - 1) showLeg(activeLeg + 1);
    chooseForLeg(fare, activeLeg);
  }

  // Needs an explicit false. A journey without isCn counts as domestic.
  const isInter = journey.isCn === false;
  // Cabins with neither cabinClass nor value get no tab. The summary moves into the list for
  // connections in low windows, since a single flight keeps it fixed. A fare that isn't for
  // everyone gets no isInter or cabinClass from the page, because spreading false adds nothing and
  // leaves the fare's own values in place.
  return (
    <DetailFrame
      journey={journey}
      showThroughBadge
      withoutSummary={!isSummaryFixed}
      foot={
        isTransfer ? (
          <TransferFooter legs={legs.length} handleSubmit={submitLegs} />
        ) : (
          <SeatsForOthers journey={journey} cabin={cabin} />
        )
      }
    >
      {isTransfer ? (
        <LegStrip legs={legs} {...strip} />
      ) : (
        <CabinTabs
          tabs={(journey.cabinClassPrices ?? []).flatMap(({ value, cabinClass = value, cabinClassName }) =>
            cabinClass ? { value: cabinClass, label: cabinClassName } : [],
          )}
          selected={cabin}
          onSelect={showCabin}
        />
      )}
      <FareList
        // Remounts the list, so that fares of another leg or cabin can't be pressed.
        key={isTransfer ? activeLeg : cabin}
        fares={legs[activeLeg]?.brands ?? []}
        footer={isSummaryFixed ? null : <FlightSummary showThroughBadge journey={journey} />}
        isUnderButton={vip}
      >
        {(fare, isForEveryone) => (
          <FareCard
            {...fare}
            isDQ={isOfParentCarrier(journey)}
            pathType="transfer"
            tripType={tripType}
            {...(isForEveryone && { isInter })}
            // Fares of a connection are in several cabins, and name their own.
            {...(isForEveryone && !isTransfer && { cabinClass: cabin })}
            voyageType={voyageType}
            isTransfer={isTransfer}
            activeIndex={activeLeg}
            scrollToFirst={showLeg}
            onSelected={isTransfer ? chooseAndTurn : buy}
          />
        )}
      </FareList>
    </DetailFrame>
  );
}
