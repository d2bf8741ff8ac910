import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { PageScroll } from '@/components/scroll/page-scroll';
import { Carousel } from '@/kit/carousel/carousel';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import type { RightItem } from './rights';

interface RightsViewProps {
  rights: RightItem[];
  /** Benefit to show first. */
  index?: number;
}

/** Carousel of benefits, with the description of the selected one. */
export function RightsView({ rights, index = 0 }: RightsViewProps) {
  const [selected, setSelected] = useState(rights[index] ? index : 0);
  const right = rights[selected];
  return (
    <PageScroll>
      <View style={styles.band}>
        <Carousel selectedIndex={selected} afterChange={setSelected} itemWidth={75} style={styles.icons}>
          {rights.map(({ name, logo }, place) => (
            <PressArea
              key={place}
              aria-label={name}
              onPress={() => setSelected(place)}
              style={[styles.slide, place !== selected && styles.aside]}
            >
              <CommonImage source={{ uri: logo }} style={styles.icon} />
            </PressArea>
          ))}
        </Carousel>
        {right ? <View style={styles.pointer} /> : null}
      </View>
      {right ? (
        <View style={styles.text}>
          <View>
            <View style={styles.bar} />
            <Text role="heading" style={styles.name}>
              {right.name}
            </Text>
          </View>
          {right.description ? <Text style={styles.description}>{right.description}</Text> : null}
        </View>
      ) : null}
    </PageScroll>
  );
}

const styles = createStyle({
  band: { minHeight: 104, backgroundColor: '$memberBackground' },
  icons: { height: 96 },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  aside: { opacity: 0.5 },
  icon: { width: 48, height: 48 },
  pointer: {
    alignSelf: 'center',
    width: 0,
    height: 0,
    borderWidth: 8,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: '$white',
  },
  text: { alignItems: 'center', gap: 16, padding: 24, backgroundColor: '$white' },
  bar: {
    position: 'absolute',
    right: -4,
    bottom: 1,
    left: -4,
    height: 8,
    backgroundColor: 'rgba(222, 179, 119, 0.3)',
  },
  name: { text: 'heading' },
  description: { text: 'quiet', textAlign: 'center' },
});
