/*
 * Shows first-level categories as tabs on the left and the contents of the current one on the
 * right. The configuration decides which categories appear, in which order and with which banner,
 * while the loaded tree supplies their names and subcategories. Both are matched by id in each
 * render, and the only state kept here is the id of the tapped tab. The right side shows either
 * products or groups of subcategories, under the same banner.
 */
import { useState } from 'react';
import { FlatList, Text, useWindowDimensions, View } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { ScrollView } from '@/components/layout/scroll-view';
import { PressArea } from '@/kit/press-area';
import { getApiItemCategoryFrontCategoryTreeList } from '@/services/item';
import type { FrontCategory } from '@/services/types/item';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { CategoryBanner } from './category-banner';
import { CategoryGroups } from './category-groups';
import { CategoryProducts } from './category-products';

interface ConfiguredCategory {
  id?: Id;
  /** Sort order, the lowest first. */
  order?: number;
  carousel?: { carouselItems?: DesignPicture[] };
}

export interface CategoryConfig {
  /**
   * Entries without an id are ignored.
   */
  category: ConfiguredCategory[];
  /** "1" shows products instead of subcategories. */
  flat: string;
  /** Height of the banner for a column width of 267. */
  height: number;
  /** Seconds per picture of the banner. */
  speed: number;
}

/** Categories of the mall: the first level on the left, its contents on the right. Fills the screen. */
export default function Category({ designContext, gotoPage }: DesignComponentProps<CategoryConfig>) {
  const { category = [], flat, height, speed } = designContext;
  // `filter` returns a new array, so `sort` doesn't reorder the configuration itself. An entry
  // without `order` counts as 0 and comes before one with 1.
  const configured = category
    .filter(({ id }) => id)
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0));
  const ids = configured.map(({ id }) => String(id));
  const window = useWindowDimensions();
  // Without ids, undefined takes the place of the arguments, so there is no request for an empty
  // selection.
  const tree = useRecord(getApiItemCategoryFrontCategoryTreeList, ids.length ? { ids } : undefined, {
    showsCached: true,
  });
  // Holds the id rather than the category, so the choice survives a new answer with new objects.
  // It is undefined until the first tap.
  const [chosen, setChosen] = useState<Id>();
  // Ids can be numbers or strings, so 5 and "5" have to count as equal.
  const isSame = (one?: Id, other?: Id) => String(one) === String(other);

  return (
    // Gives the block a height in a scrolling page.
    <View style={[styles.page, { minHeight: window.height * 0.6 }]}>
      <RecordView record={tree}>
        {answer => {
          // Keeps the configured order and drops ids that the answer lacks: ids 3, 1, 2 with an
          // answer of 1 and 3 give 3, 1.
          const categories = ids.flatMap(id => answer.find(entry => isSame(entry.id, id)) ?? []);
          // Falls back to the first category before any tap, and also if the chosen one is no
          // longer in the answer. It is undefined if there are no categories at all.
          const current = categories.find(({ id }) => isSame(id, chosen)) ?? categories[0];
          const banner = configured.find(({ id }) => isSame(id, current?.id))?.carousel?.carouselItems;
          const header = (
            <CategoryBanner items={banner} height={height || 96} speed={speed} gotoPage={gotoPage} />
          );
          // The id of the current category is the key on the right side. Switching tabs thus
          // mounts it anew, so scrolling starts at the top and products of the former category
          // don't remain.
          return (
            <View style={styles.columns}>
              <FlatList
                role="tablist"
                data={categories}
                keyExtractor={({ id }) => String(id)}
                extraData={current}
                renderItem={({ item }) => (
                  <FirstLevel
                    category={item}
                    isCurrent={item === current}
                    onPress={() => setChosen(item.id)}
                  />
                )}
                showsVerticalScrollIndicator={false}
                style={styles.left}
              />
              {flat === '1' && current ? (
                <CategoryProducts key={current.id} categoryId={current.id} header={header} />
              ) : (
                <ScrollView key={current?.id} style={styles.right}>
                  {header}
                  <CategoryGroups groups={current?.child} />
                </ScrollView>
              )}
            </View>
          );
        }}
      </RecordView>
    </View>
  );
}

interface FirstLevelProps {
  category: FrontCategory;
  isCurrent: boolean;
  onPress: () => void;
}

/**
 * The font doesn't grow with the system setting here, because the tab has a fixed height and a
 * narrow column.
 */
const FirstLevel = ({ category: { name }, isCurrent, onPress }: FirstLevelProps) => (
  <PressArea role="tab" aria-selected={isCurrent} onPress={onPress} style={styles.first}>
    <Text numberOfLines={1} maxFontSizeMultiplier={1} style={[styles.name, isCurrent && styles.currentName]}>
      {name}
    </Text>
  </PressArea>
);

/**
 * `flexGrow: 0` keeps the list of tabs at its width of 96. A FlatList would otherwise grow into
 * the space of the right column.
 */
const styles = createStyle({
  page: { flex: 1, backgroundColor: '$panelBackground' },
  columns: { flex: 1, flexDirection: 'row' },
  left: { flexGrow: 0, width: 96 },
  right: { flex: 1, paddingTop: 8 },
  first: { alignItems: 'center', justifyContent: 'center', height: 44, paddingHorizontal: 12 },
  name: { text: 'quiet' },
  currentName: { text: 'heading', color: '$primaryColor' },
});
