import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { Id } from '@/services/types/query';
import { createStyle, themes } from '@/utils/theme';
import type { RightItem } from './rights';

interface RightTilesProps {
  title: string;
  rights: RightItem[];
  /** Whose rights a press shows in detail; those of the paid membership without one. */
  levelId?: Id;
  /** Keeps them in one row, to swipe through. */
  inRow?: boolean;
  /** In their place when there are none. */
  none?: ReactNode;
  /** Leads to all of them. */
  all?: ReactNode;
}

/** Rights as tiles on a dark ground, each of which leads to what it means. */
export function RightTiles({ title, rights, levelId, inRow, none, all }: RightTilesProps) {
  const open = (index?: number) => NavigationService.navigate('RightsDetailPage', { levelId, index });
  const tiles = rights.map(({ name }, index) => (
    <PressArea key={index} onPress={() => open(index)} style={styles.tile}>
      <CommonImage source={require('@/images/member-card/rights.png')} style={styles.icon} />
      <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.name}>
        {name}
      </Text>
    </PressArea>
  ));
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {!rights.length && none ? (
        <PressArea onPress={() => open()}>{none}</PressArea>
      ) : inRow ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {tiles}
        </ScrollView>
      ) : (
        <View style={styles.tiles}>{tiles}</View>
      )}
      {all ? (
        <PressArea role="link" reach={10} onPress={() => open()} style={styles.all}>
          {all}
          <Icon type="right" size={12} color={themes.$white} />
        </PressArea>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  section: { gap: 14, paddingVertical: 20 },
  row: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 12 },
  title: { text: 'heading', color: '$roseGold', textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingHorizontal: 12 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 82,
    minHeight: 68,
    paddingHorizontal: 4,
    borderRadius: '$radius_common',
    backgroundColor: '#3D3E40',
  },
  icon: { width: 24, height: 24 },
  name: { text: 'small', color: '$white' },
  all: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4 },
});
