/*
 * Lists the groups of one category, each as a card with a title and a grid of subcategories, and
 * closes with a line that says there is no more. Whatever can be tapped leads to the search page,
 * restricted to the tapped category by its id.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { FrontCategory } from '@/services/types/item';
import { cdnPathForDesign, useScaledSize } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';

/**
 * Serves both levels: a subcategory, or a group that has none.
 */
const openSearch = ({ id }: FrontCategory) => NavigationService.navigate('Search', { frontCategoryId: id });

/** Shows the second level of categories, each with its third level. */
export function CategoryGroups({ groups = [] }: { groups?: FrontCategory[] }) {
  // Computed once for all logos, because a hook must not run inside the loops below.
  const size = useScaledSize(48);
  const logo = { width: size, height: size };
  return (
    <>
      {groups.map(group => {
        // A missing list and an empty one are treated alike.
        const children = group.child ?? [];
        // A group with subcategories has a mere heading as its title: it is disabled, has no link
        // role and shows no arrow. Without subcategories the title itself becomes the link, as the
        // group would otherwise lead nowhere.
        return (
          <View key={group.id} style={styles.group}>
            <PressArea
              role={children.length ? 'none' : 'link'}
              disabled={children.length > 0}
              onPress={() => openSearch(group)}
              style={styles.title}
            >
              <Text numberOfLines={1} style={styles.name}>
                {group.name}
              </Text>
              {children.length ? null : <Icon type="right" size={16} />}
            </PressArea>
            <View style={styles.grid}>
              {children.map(category => (
                <PressArea
                  key={category.id}
                  role="link"
                  onPress={() => openSearch(category)}
                  style={styles.cell}
                >
                  <CommonImage source={cdnPathForDesign({ src: category.logo, ...logo })} style={logo} />
                  <Text numberOfLines={1} style={styles.cellName}>
                    {category.name}
                  </Text>
                </PressArea>
              ))}
            </View>
          </View>
        );
      })}
      <FormattedMessage id="design.category.noMore" defaultMessage="没有更多了" style={styles.end} />
    </>
  );
}

/**
 * Three cells of 33.3% make 99.9%, so the third still fits in the line and the fourth wraps.
 * `name` grows to fill the title, which moves the arrow to the right edge.
 */
const styles = createStyle({
  group: { marginBottom: 8, paddingTop: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  title: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  name: { text: 'title', flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 12, paddingHorizontal: 6 },
  cell: { alignItems: 'center', width: '33.3%', marginBottom: 12 },
  cellName: { text: 'note', marginTop: 4 },
  end: { text: 'hint', marginBottom: 64, lineHeight: 36, textAlign: 'center' },
});
