import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View } from 'react-native';
import { monthDayText } from '@/components/flight/date-texts';
import { translate } from '@/i18n/intl';
import { Overlay } from '@/kit/overlay/overlay';
import { PressArea } from '@/kit/press-area';
import type { ExchangeChoices } from '@/services/types/exchange';
import { createStyle } from '@/utils/theme';
import { BoxScene } from './box-scene';

interface BoxOpeningProps {
  /** What the box holds, once it is open. */
  choices?: ExchangeChoices;
  /** Goes on to choose from it. */
  onPress: () => void;
  /** Doesn't want to wait. */
  onClose: () => void;
}

/** The moment in which a box opens. It shakes until the back end has answered, and stays open until it is pressed. */
export function BoxOpening({ choices, onPress, onClose }: BoxOpeningProps) {
  const { title, finds } = choices ? describe(choices) : { title: undefined, finds: [] };
  useEffect(() => {
    if (title) AccessibilityInfo.announceForAccessibility(title);
  }, [title]);
  return (
    <Overlay visible onBack={onClose} style={styles.layer}>
      <LinearGradient colors={['#1B1350', '#4A38A8', '#7C68E0']} style={StyleSheet.absoluteFill} />
      <PressArea
        disabled={!choices}
        aria-label={title ?? translate('box.opening', '正在为你开启…')}
        onPress={onPress}
        style={styles.area}
      >
        <BoxScene finds={choices && finds} />
        <View style={styles.words}>
          <Text style={styles.title}>{title ?? translate('box.opening', '正在为你开启…')}</Text>
          <Text style={styles.hint}>{choices ? translate('box.goOn', '轻触屏幕，查看盲盒') : ' '}</Text>
        </View>
      </PressArea>
    </Overlay>
  );
}

/** What flies out of the box, in words. */
function describe({ openBoxType, onwardInfo, destinationList = [], randomDateList = [] }: ExchangeChoices) {
  const place = onwardInfo?.arriveCity.cityNameCn;
  if (openBoxType === 'DATE_FLIGHT' && place) {
    return { title: translate('box.foundCity', '恭喜！你将飞往{place}', { place }), finds: [place] };
  }
  if (destinationList.length) {
    return {
      title: translate('box.foundPlaces', '恭喜！{count}个目的地任你挑选', { count: destinationList.length }),
      finds: destinationList.map(({ cityNameCn }) => cityNameCn),
    };
  }
  if (randomDateList.length) {
    return {
      title: translate('box.foundDays', '恭喜！{count}个出发日期任你挑选', { count: randomDateList.length }),
      finds: randomDateList.map(monthDayText),
    };
  }
  return { title: translate('box.openEarly', '盲盒已开启，推送期开始后即可兑换'), finds: [] };
}

const styles = createStyle({
  layer: { width: '100%' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  words: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  title: { text: 'title', color: '$white', fontSize: 20, lineHeight: 28, textAlign: 'center' },
  hint: { text: 'body', color: '$white', opacity: 0.72 },
});
