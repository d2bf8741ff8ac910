import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, Text } from 'react-native';
import { translate } from '@/i18n/intl';
import { AnimatedBox } from '@/kit/overlay/animated-box';
import { Overlay } from '@/kit/overlay/overlay';
import { PressArea } from '@/kit/press-area';
import { prefersReducedMotion } from '@/kit/reduced-motion';
import type { ExchangeChoices, ExchangeCity } from '@/services/types/exchange';
import { getWeekDate, monthDayText } from '@/utils/date-texts';
import { useInterval } from '@/utils/hooks/use-interval';
import { createStyle } from '@/utils/theme';
import { BoxScene, type TicketText } from './box-scene';

interface BoxOpeningProps {
  /** Content of the box. Undefined until the response arrives. */
  choices?: ExchangeChoices;
  /** Opens the selection. */
  onPress: () => void;
  /** Called if the user goes back before the end. */
  onClose: () => void;
}

/** Minimum time that the box shakes, in milliseconds. */
const SHAKE_TIME = 1500;
/** Time until the selection opens by itself, in milliseconds. */
const RESULT_TIME = 5500;

/** Full-screen animation of a blind box that opens. The box shakes until the response arrives. */
export function BoxOpening({ choices, onPress, onClose }: BoxOpeningProps) {
  const [isShaking, setIsShaking] = useState(!prefersReducedMotion());
  useInterval(() => setIsShaking(false), isShaking ? SHAKE_TIME : null);
  const found = choices && !isShaking ? describe(choices) : undefined;
  useInterval(onPress, found ? RESULT_TIME : null);

  const title = found?.title ?? translate('box.opening', '正在为您开启…');
  useEffect(() => AccessibilityInfo.announceForAccessibility(title), [title]);
  return (
    <Overlay visible onBack={onClose} style={styles.layer}>
      <LinearGradient colors={['#150E45', '#43309E', '#8A6BE8']} style={StyleSheet.absoluteFill} />
      <PressArea disabled={!found} dims={false} aria-label={title} onPress={onPress} style={styles.area}>
        <BoxScene tickets={found?.tickets} />
        <AnimatedBox key={title} entrance="fadeIn" duration={900} leaving={false} style={styles.words}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.hint}>{found ? translate('box.goOn', '轻触屏幕，查看盲盒') : ' '}</Text>
        </AnimatedBox>
      </PressArea>
    </Overlay>
  );
}

const toTicket = ({ cityCode3: note, cityNameCn: name = note }: ExchangeCity): TicketText => ({ name, note });

/** Returns the title and the tickets to show for the content of a box. */
function describe(choices: ExchangeChoices): { title: string; tickets: TicketText[] } {
  const { openBoxType, onwardInfo, onwardReturnFlight, destinationList = [], randomDateList = [] } = choices;
  const place = onwardInfo?.arriveCity;
  if (openBoxType === 'DATE_FLIGHT' && place) {
    const { onwardFlightDate: go, returnFlightDate: back } = onwardReturnFlight ?? {};
    const days = [go, back].flatMap(day => (day ? monthDayText(day) : []));
    const { name } = toTicket(place);
    return {
      title: translate('box.foundCity', '恭喜！您将飞往{place}', { place: name }),
      tickets: [{ name, note: days.join(' – ') }],
    };
  }
  if (destinationList.length) {
    return {
      title: translate('box.foundPlaces', '恭喜！{count}个目的地任您挑选', { count: destinationList.length }),
      tickets: destinationList.map(toTicket),
    };
  }
  if (randomDateList.length) {
    return {
      title: translate('box.foundDays', '恭喜！{count}个出发日期任您挑选', { count: randomDateList.length }),
      tickets: randomDateList.map(day => ({ name: monthDayText(day), note: getWeekDate(day) })),
    };
  }
  return { title: translate('box.openEarly', '盲盒已开启，推送期开始后即可兑换'), tickets: [] };
}

const styles = createStyle({
  layer: { width: '100%' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  words: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  title: { text: 'display', color: '$white', textAlign: 'center' },
  hint: { text: 'body', color: '$white', opacity: 0.72 },
});
