import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { CommonImage } from '@/components/image/common-image';
import { Section } from '@/components/page/section';
import { useTripBuyAncl } from '@/components/trip/use-trip-buy-ancl';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import type { TicketSegmentInfo } from '@/services/types/ticket-link';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { createStyle } from '@/utils/theme';

interface Tile {
  name: MessageDescriptor;
  picture: number;
  productType: 'XL' | 'CS' | 'DJKSC' | 'JHSC';
  /** The screen that sells the extra. */
  url: 'OrderCheckedBaggage' | 'OrderMeal' | 'GateUpgrade' | 'ChanceUpgrade';
}

const TILES: Tile[] = [
  {
    name: { id: 'trips.ticket.baggage', defaultMessage: '行李' },
    picture: require('@/images/ticket-info/xingli.png'),
    productType: ANCL_TYPE.XL,
    url: 'OrderCheckedBaggage',
  },
  {
    name: { id: 'trips.ticket.meal', defaultMessage: '餐食' },
    picture: require('@/images/ticket-info/canshi.png'),
    productType: ANCL_TYPE.CS,
    url: 'OrderMeal',
  },
  {
    name: { id: 'trips.ticket.gateUpgrade', defaultMessage: '登机口升舱' },
    picture: require('@/images/ticket-info/dengjikoushengcang.png'),
    productType: ANCL_TYPE.DJKSC,
    url: 'GateUpgrade',
  },
  {
    name: { id: 'trips.ticket.standbyUpgrade', defaultMessage: '机会升舱' },
    picture: require('@/images/ticket-info/jihuishengcang.png'),
    productType: ANCL_TYPE.JHSC,
    url: 'ChanceUpgrade',
  },
];

/** The extras for a ticket's flight. With several flights, the user chooses one first. */
export function ExtraTiles({ segments }: { segments: TicketSegmentInfo[] }) {
  const { formatMessage } = useIntl();
  const { onPress: buy, loading } = useTripBuyAncl();
  const [chosen, setChosen] = useState(TILES[0]);
  const [isChoosing, setIsChoosing] = useState(false);
  const [first, second] = segments;
  const close = () => setIsChoosing(false);

  function buyFor({ ticketNumber, flightNumber, chineseName }: TicketSegmentInfo, tile = chosen) {
    close();
    if (!tile) return;
    const { productType, url } = tile;
    buy({ ticketNo: ticketNumber, productType, url, flightNo: flightNumber, travellerName: chineseName });
  }
  function choose(tile: Tile) {
    setChosen(tile);
    if (second?.departureAirport) setIsChoosing(true);
    else if (first) buyFor(first, tile);
  }

  return (
    <Section>
      <View style={styles.tiles}>
        {TILES.map(tile => (
          <PressArea
            key={tile.productType}
            disabled={!first}
            onPress={() => choose(tile)}
            style={({ pressed }) => [styles.tile, (pressed || !first) && styles.pale]}
          >
            <CommonImage source={tile.picture} style={styles.picture} />
            <Text style={styles.name}>{formatMessage(tile.name)}</Text>
          </PressArea>
        ))}
      </View>
      <CommonModal
        visible={isChoosing}
        title={formatMessage({ id: 'trips.ticket.chooseSegment', defaultMessage: '请选择航段' })}
        useScrollView={false}
        onClose={close}
        style={styles.sheet}
      >
        {segments.slice(0, 2).map((segment, index) => (
          <PressArea
            key={index}
            onPress={() => buyFor(segment)}
            style={({ pressed }) => [styles.segment, pressed && styles.pale]}
          >
            <Text style={styles.route}>
              {segment.departureAirport}-{segment.arrivedAirport}
            </Text>
          </PressArea>
        ))}
        <Button size="large" capsule onPress={close} style={styles.cancel}>
          {formatMessage({ id: 'common.helper.cancel', defaultMessage: '取消' })}
        </Button>
      </CommonModal>
      <Loading toast visible={loading} />
    </Section>
  );
}

const styles = createStyle({
  tiles: { flexDirection: 'row' },
  tile: { flex: 1, alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  pale: { opacity: 0.5 },
  picture: { width: 48, height: 48 },
  name: { text: 'small', textAlign: 'center' },
  sheet: { height: 'auto' },
  segment: {
    minHeight: 52,
    justifyContent: 'center',
    marginHorizontal: 16,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  route: { text: 'large', textAlign: 'center' },
  cancel: { margin: 16 },
});
