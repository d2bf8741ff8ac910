import { type ComponentType, useRef, useState } from 'react';
import { type ScrollView as PlainScrollView, useWindowDimensions, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { ScrollView } from '@/components/layout/scroll-view';
import { BarShop } from './bar-shop';
import { Detail } from './detail';
import { ItemHeader } from './item-header';

/** Height of the tabs, which overlay the page below the header. */
const TABS_HEIGHT = 32;

interface ItemLayoutProps {
  Blocks: ComponentType;
  /** Gifts are neither sold nor recommended, so their page has no tabs and no shop. */
  isGift: boolean;
}

/** Shows the item's details, its shop (only to distributors) and its description. */
export function ItemLayout({ Blocks, isGift }: ItemLayoutProps) {
  const { distributorInfo } = useCommonData();
  const { width } = useWindowDimensions();
  const scroll = useRef<PlainScrollView>(null);
  const shopTop = useRef(Number.POSITIVE_INFINITY);
  const detailTop = useRef(Number.POSITIVE_INFINITY);
  /** Section on show. Undefined while the pictures are in view. The shop has no tab. */
  const [part, setPart] = useState<'item' | 'shop' | 'detail'>();
  const follow = (top: number) => {
    if (top < width / 2) setPart(undefined);
    else setPart(top < shopTop.current ? 'item' : top < detailTop.current ? 'shop' : 'detail');
  };
  return (
    <>
      <ItemHeader
        showTab={!isGift && !!part}
        activeTab={part}
        handleChangeTab={tab =>
          scroll.current?.scrollTo({ y: tab === 'detail' ? detailTop.current - TABS_HEIGHT : 0 })
        }
      />
      <ScrollView
        ref={scroll}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y + TABS_HEIGHT)}
      >
        <Blocks />
        <View
          onLayout={({ nativeEvent }) => {
            shopTop.current = nativeEvent.layout.y;
          }}
        >
          {distributorInfo?.id && !isGift ? <BarShop /> : null}
        </View>
        <View
          onLayout={({ nativeEvent }) => {
            detailTop.current = nativeEvent.layout.y;
          }}
        >
          <Detail />
        </View>
      </ScrollView>
    </>
  );
}
