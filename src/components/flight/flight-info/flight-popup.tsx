import { Text, useWindowDimensions, View } from 'react-native';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../../layout/scroll-view';
import { CardDialog } from '../../page/card-dialog';
import { dayLabelOf, flightNameOf, legsOf } from '../journey';
import { FareLine } from './brand-info';
import type { FlightItemProps } from './flight-item';
import { FlightTimes } from './flight-times';
import { TransferLegItem } from './transfer-leg-item';

interface FlightPopupProps extends FlightItemProps {
  visible: boolean;
  onClose: () => void;
}

/** Dialog with all legs of one direction. */
export function FlightPopup({ visible, onClose, info, brands, voyageType }: FlightPopupProps) {
  const { width, height } = useWindowDimensions();
  const legs = legsOf(info);
  const isConnection = legs.length > 1;
  const fare = (voyageType === 'go' ? brands.goBrand : brands.backBrand)?.[0];

  return (
    <CardDialog visible={visible} onClose={onClose} style={{ width: width * 0.8 }}>
      <TopImgBg source={require('@/images/trip-bg.png')} />
      <Text role="heading" style={styles.day}>
        {dayLabelOf(info.departDate, info.departTime)}
      </Text>
      <ScrollView style={[styles.panel, { maxHeight: height * 0.7 }]} contentContainerStyle={styles.content}>
        {/* Otherwise the dialog handles the touches, and the content doesn't scroll. */}
        <View onStartShouldSetResponder={() => true}>
          {isConnection ? null : (
            <View style={styles.fareLine}>
              <Text style={styles.flight}>{flightNameOf(info)}</Text>
              <FareLine fare={fare} />
            </View>
          )}
          <FlightTimes info={info} withoutDays />
          <Text style={styles.flights}>
            {legs.map(leg => flightNameOf(leg).replace(' ', '  ')).join(' / ')}
          </Text>
          {isConnection
            ? legs.map((leg, index) => (
                <TransferLegItem
                  key={`${leg.flightNo} ${leg.departTime}`}
                  {...leg}
                  index={index}
                  brands={brands}
                  voyageType={voyageType}
                  style={styles.leg}
                />
              ))
            : null}
        </View>
      </ScrollView>
    </CardDialog>
  );
}

const styles = createStyle({
  panel: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: '$white' },
  content: { padding: 16 },
  day: { text: 'heading', paddingVertical: 14, textAlign: 'center' },
  fareLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    rowGap: 2,
    marginBottom: 16,
  },
  flight: { text: 'body' },
  flights: { text: 'hint', marginTop: 14, textAlign: 'center' },
  leg: { backgroundColor: '$panelBackground' },
});
