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
  /** Level whose benefits are shown after a press. Defaults to the paid membership. */
  levelId?: Id;
  /** Shows the tiles in one scrollable row. */
  inRow?: boolean;
  /** Shown if there are no benefits. */
  none?: ReactNode;
  /** Label of the link to all benefits. */
  all?: ReactNode;
}

/** Shows benefits as tiles on a dark background. A press opens the details. */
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
        <PressArea role="link" hitSlop={10} onPress={() => open()} style={styles.all}>
          {all}
          <Icon type="right" size={12} color={themes.$white} />
        </PressArea>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  section: { gap: 14, paddingVertical: 20 },
  row: { flexGrow: 1, justifyContent: 'center', gap: 6, paddingHorizontal: 12 },
  title: { text: 'heading', color: '$roseGold', textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, paddingHorizontal: 12 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 80,
    height: 60,
    paddingHorizontal: 4,
    borderRadius: '$radius_common',
    backgroundColor: '#3D3E40',
  },
  icon: { width: 24, height: 24 },
  name: { text: 'small', color: '$white' },
  all: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4 },
});
