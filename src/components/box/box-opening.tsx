import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, Text } from 'react-native';
import { translate } from '@/i18n/intl';
import { wantsLessMotion } from '@/kit/less-motion';
import { AnimatedBox } from '@/kit/overlay/animated-box';
import { Overlay } from '@/kit/overlay/overlay';
import { PressArea } from '@/kit/press-area';
import type { ExchangeChoices, ExchangeCity } from '@/services/types/exchange';
import { getWeekDate, monthDayText } from '@/utils/date-texts';
import { useInterval } from '@/utils/hooks/use-interval';
import { createStyle } from '@/utils/theme';
import { BoxScene, type Find } from './box-scene';

interface BoxOpeningProps {
  /** What the box holds, once it is open. */
  choices?: ExchangeChoices;
  /** Goes on to choose from it. */
  onPress: () => void;
  /** Doesn't want to wait. */
  onClose: () => void;
}

/** The box shakes for so many milliseconds, even if the answer comes at once. */
const SUSPENSE = 1500;
/** After the surprise the choices come by themselves. */
const SHOW = 5500;

/** The moment in which a box opens. It shakes until the back end has answered, and then shows what flies out. */
export function BoxOpening({ choices, onPress, onClose }: BoxOpeningProps) {
  const [isTense, setIsTense] = useState(!wantsLessMotion());
  useInterval(() => setIsTense(false), isTense ? SUSPENSE : null);
  const found = choices && !isTense ? describe(choices) : undefined;
  useInterval(onPress, found ? SHOW : null);

  const title = found?.title ?? translate('box.opening', '正在为您开启…');
  useEffect(() => AccessibilityInfo.announceForAccessibility(title), [title]);
  return (
    <Overlay visible onBack={onClose} style={styles.layer}>
      <LinearGradient colors={['#150E45', '#43309E', '#8A6BE8']} style={StyleSheet.absoluteFill} />
      <PressArea disabled={!found} dims={false} aria-label={title} onPress={onPress} style={styles.area}>
        <BoxScene finds={found?.finds} />
        <AnimatedBox key={title} entrance="fadeIn" duration={900} leaving={false} style={styles.words}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.hint}>{found ? translate('box.goOn', '轻触屏幕，查看盲盒') : ' '}</Text>
        </AnimatedBox>
      </PressArea>
    </Overlay>
  );
}

const toFind = ({ cityNameCn: name, cityCode3: note }: ExchangeCity): Find => ({ name, note });

/** What flies out of the box, in words. */
function describe(choices: ExchangeChoices): { title: string; finds: Find[] } {
  const { openBoxType, onwardInfo, onwardReturnFlight, destinationList = [], randomDateList = [] } = choices;
  const place = onwardInfo?.arriveCity;
  if (openBoxType === 'DATE_FLIGHT' && place) {
    const { onwardFlightDate: go, returnFlightDate: back } = onwardReturnFlight ?? {};
    const days = [go, back].flatMap(day => (day ? monthDayText(day) : []));
    return {
      title: translate('box.foundCity', '恭喜！您将飞往{place}', { place: place.cityNameCn }),
      finds: [{ name: place.cityNameCn, note: days.join(' – ') }],
    };
  }
  if (destinationList.length) {
    return {
      title: translate('box.foundPlaces', '恭喜！{count}个目的地任您挑选', { count: destinationList.length }),
      finds: destinationList.map(toFind),
    };
  }
  if (randomDateList.length) {
    return {
      title: translate('box.foundDays', '恭喜！{count}个出发日期任您挑选', { count: randomDateList.length }),
      finds: randomDateList.map(day => ({ name: monthDayText(day), note: getWeekDate(day) })),
    };
  }
  return { title: translate('box.openEarly', '盲盒已开启，推送期开始后即可兑换'), finds: [] };
}

const styles = createStyle({
  layer: { width: '100%' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  words: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  title: { text: 'display', color: '$white', textAlign: 'center' },
  hint: { text: 'body', color: '$white', opacity: 0.72 },
});
