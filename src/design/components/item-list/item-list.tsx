/*
 * Arranges items as rows of cards, as groups of one big and two small cards, or as a horizontal
 * strip. The list is first filtered, limited and flattened, then the layout table supplies the
 * card type and the number of items per line. Each line goes through WhenNear with an estimated
 * height, while the strip renders its cards directly. The cards get the remaining tracking props
 * unchanged, along with a corner mark sized for their type.
 */
import { View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import type { TrackedProps } from '@/components/product/use-tracked-product';
import { WhenNear } from '@/components/scroll/page-scroll';
import type { ItemSummary } from '@/services/types/item';
import { createStyle } from '@/utils/theme';
import { toPages } from '@/utils/to-pages';
import { type Card, type CardContent, ListItem, useCardWidths } from './list-item';

/** "hybridLine" shows a big card above two smaller ones. */
export type ItemListType =
  'oneInLine' | 'twoInLine' | 'threeInLine' | 'itemDetail' | 'horizontalScroll' | 'hybridLine';

export interface ItemListOptions extends CardContent {
  itemListType?: ItemListType;
  cornerMark?: 'NEW' | 'HOT' | 'CUSTOM';
  /** Picture for a "CUSTOM" mark. */
  markImage?: string;
  /** Maximum number of items. 0 shows all. */
  itemNum?: number | string;
  hideSoldOut?: boolean;
}

interface ItemListProps extends Omit<TrackedProps, 'item' | 'onPress'> {
  data: ItemSummary[];
  options: ItemListOptions;
  isIntelligent?: boolean;
  borderRadius?: number;
}

/**
 * columns is the number of items per line, and 0 selects the horizontal strip. For hybridLine it
 * counts the whole group of three: one big card and two belowBig cards.
 */
const LAYOUTS: Record<ItemListType, { columns: number; card: Card }> = {
  oneInLine: { columns: 1, card: 'big' },
  twoInLine: { columns: 2, card: 'half' },
  threeInLine: { columns: 3, card: 'third' },
  itemDetail: { columns: 1, card: 'row' },
  horizontalScroll: { columns: 0, card: 'strip' },
  hybridLine: { columns: 3, card: 'belowBig' },
};

/** Some services nest the item in a record. */
function flatten(item: ItemSummary & { item?: ItemSummary }): ItemSummary {
  // The order of the spreads matters: fields of the nested record replace the outer ones. shopId
  // comes last and is read from the outer record, where the id of its site goes before its own
  // shopId.
  return { ...item, ...item.item, shopId: item.site?.id ?? item.shopId };
}

/** Shows items in the configured layout. */
export function ItemList({ data, options, borderRadius = 0, ...tracked }: ItemListProps) {
  const { itemListType = 'oneInLine', hideSoldOut, itemNum } = options;
  // An itemListType outside the table falls back to oneInLine instead of failing on the
  // destructuring.
  const { columns, card } = LAYOUTS[itemListType] ?? LAYOUTS.oneInLine;
  const widths = useCardWidths();
  const list = [styles.list, { width: widths.big }];
  // Sold-out items are removed before the cut, so the limit counts only items that can appear. An
  // item without an inventory counts as sold out here. An itemNum of "4" keeps four items; 0, an
  // empty value or text that is not a number becomes undefined, and slice then keeps everything.
  const items = data
    .filter(({ inventory = 0 }) => !hideSoldOut || inventory > 0)
    .slice(0, Number(itemNum) || undefined)
    .map(flatten);
  if (!items.length) return null;

  // The index in the key keeps two cards apart when the same item occurs twice in a line. The last
  // parameter lets the hybrid layout draw its first card as a big one.
  const renderCard = (item: ItemSummary, index: number, as = card) => (
    <ListItem
      key={`${item.id}-${index}`}
      {...tracked}
      item={item}
      card={as}
      options={options}
      mark={<CornerMark {...options} card={as} />}
      style={{ borderRadius }}
    />
  );
  if (!columns) {
    return (
      <ScrollView horizontal style={list} contentContainerStyle={styles.strip}>
        {items.map((item, index) => renderCard(item, index))}
      </ScrollView>
    );
  }
  // Same as the page margins, which the card widths are based on.
  const gap = { gap: card === 'half' || card === 'belowBig' ? 12 : 8 };
  // The estimated line height is the card width plus 90 for the texts: half cards in a window of
  // 375 give 169.5 + 90 = 259.5. Only the first two lines are marked as first. A hybrid group with
  // a single item leaves out its lower row.
  return (
    <View style={[list, gap]}>
      {toPages(items, columns).map((line, index) => (
        <WhenNear key={index} height={widths[card] + 90} isFirst={index < 2}>
          {itemListType === 'hybridLine' ? (
            <View style={gap}>
              {line.slice(0, 1).map((item, place) => renderCard(item, place, 'big'))}
              {line.length > 1 ? (
                <View style={[styles.line, gap]}>
                  {line.slice(1).map((item, place) => renderCard(item, place + 1))}
                </View>
              ) : null}
            </View>
          ) : (
            <View style={[styles.line, gap]}>{line.map((item, place) => renderCard(item, place))}</View>
          )}
        </WhenNear>
      ))}
    </View>
  );
}

/**
 * Sizes are pairs of width and height. CUSTOM has no picture of its own, so the mark falls back to
 * the configured markImage.
 */
const MARKS = {
  NEW: { picture: require('../../images/new_sale.png'), big: [57, 24], normal: [42, 18] },
  HOT: { picture: require('../../images/hot_sale.png'), big: [40, 32], normal: [30, 26] },
  CUSTOM: { picture: undefined, big: [54, 54], normal: [32, 32] },
};

/** Mark in the corner of each picture, such as "NEW". */
function CornerMark({
  cornerMark,
  markImage,
  card,
}: Pick<ItemListOptions, 'cornerMark' | 'markImage'> & { card: Card }) {
  const mark = cornerMark && MARKS[cornerMark];
  if (!mark) return null;
  // Cards with small pictures get the smaller mark; big, half and belowBig get the larger one.
  const [width, height] = ['third', 'strip', 'row'].includes(card) ? mark.normal : mark.big;
  return <CommonImage source={mark.picture ?? { uri: markImage }} style={[styles.mark, { width, height }]} />;
}

const styles = createStyle({
  // Centred, because the design can also set margins.
  list: { alignSelf: 'center' },
  line: { flexDirection: 'row', justifyContent: 'flex-start' },
  strip: { gap: 8 },
  mark: { position: 'absolute', top: 0, left: 0 },
});
