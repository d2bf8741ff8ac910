import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { useFlightBooking } from '@/components/flight/flight-context';
import stripStyles from '@/components/flight/flight-item-style';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { Wrapper } from '@/components/layout/wrapper';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { LongList } from '@/kit/list/long-list';
import { PressArea } from '@/kit/press-area';
import type { Direction, FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { FlightListItem } from './flight-list-item';
import { groupJourneys, returnsAfter, type Sort } from './group-journeys';

interface FlightListContentProps {
  voyageType: Direction;
  /** Stays the same function for as long as the list shows. */
  onSelectFlight: (journey: FlightJourney) => void;
}

type Row = { key: string } & ({ journey: FlightJourney } | { title: MessageDescriptor });

/** The flights of one direction: direct ones first, then those that are sold through, then connections. */
export function FlightListContent({ voyageType, onSelectFlight }: FlightListContentProps) {
  const { flightStore, brands } = useFlightBooking();
  const { goJourney, backJourney, shoppingKey = '' } = flightStore.flightList ?? {};
  const { goFlightDetail, queryParams } = flightStore;
  const { goBrand } = brands;
  const [sort, setSort] = useState<Sort>({ type: 'date', active: 'up' });

  const journeys = useMemo(
    () =>
      voyageType === 'go' ? (goJourney ?? []) : returnsAfter(goFlightDetail, goBrand, backJourney ?? []),
    [voyageType, goJourney, backJourney, goFlightDetail, goBrand],
  );
  const rows = useMemo(() => toRows(journeys, sort), [journeys, sort]);

  if (!rows.length) return <NoFlights />;
  return (
    <>
      <SortBar sort={sort} onChange={setSort} />
      <LongList
        // Another order and another search are read from their beginning, and draw only that at first.
        key={[shoppingKey, queryParams?.cabinClass, sort.type, sort.active].join()}
        data={rows}
        extraData={shoppingKey}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) =>
          'journey' in item ? (
            <FlightListItem
              flightInfo={item.journey}
              shoppingKey={shoppingKey}
              onSelectFlight={onSelectFlight}
            />
          ) : (
            <TransferArea title={item.title} />
          )
        }
        initialNumToRender={6}
        maxToRenderPerBatch={2}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

const THROUGH: MessageDescriptor = { id: 'flights.list.through', defaultMessage: '以下为通程方案' };
const TRANSFERS: MessageDescriptor = {
  id: 'flights.list.transfers',
  defaultMessage: '以下为中转/联运方案',
};

function toRows(journeys: FlightJourney[], sort: Sort): Row[] {
  const { directs, through, transfers } = groupJourneys(journeys, sort);
  // A journey that is sold through may stand in two groups.
  const section = (title: MessageDescriptor, group: FlightJourney[]): Row[] =>
    group.length
      ? [
          { key: title.id, title },
          ...group.map(journey => ({ key: `${title.id} ${journey.flightInfoKey}`, journey })),
        ]
      : [];
  return [
    ...directs.map(journey => ({ key: journey.flightInfoKey, journey })),
    ...section(THROUGH, through),
    ...section(TRANSFERS, transfers),
  ];
}

const SORTS = [
  { type: 'date', name: { id: 'flights.list.byDeparture', defaultMessage: '出发\u00a0早-晚' } },
  { type: 'price', name: { id: 'flights.list.byPrice', defaultMessage: '价格' } },
] as const;

/** The first tap sorts upwards, the next one turns the order round. */
function SortBar({ sort, onChange }: { sort: Sort; onChange: (sort: Sort) => void }) {
  return (
    <View style={stripStyles.sortOptionWrapper}>
      {SORTS.map(({ type, name }) => {
        const active = sort.type === type ? sort.active : undefined;
        return (
          <PressArea
            key={type}
            aria-pressed={!!active}
            onPress={() => onChange({ type, active: active === 'up' ? 'down' : 'up' })}
            style={({ pressed }) => [
              stripStyles.sortOptionItem,
              stripStyles.sortItemWrapper,
              styles.sort,
              pressed && styles.pressed,
            ]}
          >
            <FormattedMessage
              {...name}
              style={[stripStyles.sortOptionText, active && stripStyles.sortActive]}
            />
            <View style={stripStyles.iconContainer}>
              {(['up', 'down'] as const).map(direction => (
                <Icon
                  key={direction}
                  type={`icon-${direction}-fills`}
                  size={8}
                  style={[styles.arrow, active === direction && stripStyles.sortActive]}
                />
              ))}
            </View>
          </PressArea>
        );
      })}
    </View>
  );
}

const TransferArea = ({ title }: { title: MessageDescriptor }) => (
  <View role="heading" style={stripStyles.transferTitle}>
    <Wrapper start="transparent" end="#C2C2C2" style={stripStyles.transferDivide} />
    <FormattedMessage {...title} style={stripStyles.transferText} />
    <Wrapper start="#C2C2C2" end="transparent" style={stripStyles.transferDivide} />
  </View>
);

const NoFlights = () => (
  <ScrollView contentContainerStyle={styles.none}>
    <Empty
      imgOpt={{ img: require('@/images/empty/search.png'), width: 160, height: 160 }}
      emptyLabel={
        <FormattedMessage
          id="flights.list.none"
          defaultMessage="暂未搜索到您所查询的航班信息，请更换改日期后重新查询"
        />
      }
      textStyle={styles.noneText}
    />
  </ScrollView>
);

const styles = createStyle({
  list: { paddingHorizontal: 12, paddingBottom: 16 },
  sort: { height: 40 },
  arrow: { marginVertical: -1, color: '#A1A1A1' },
  pressed: { opacity: 0.5 },
  none: { flexGrow: 1, paddingTop: 20, paddingBottom: 120 },
  noneText: { paddingHorizontal: 45, color: '#A1A1A1' },
});
