/*
 * Sets up `PagedList` for comments with keys, rows, an empty state and padding. The caller's list
 * props are spread after these defaults and replace them. `source` and `tabKey` are taken out
 * first and only reach the default `CommentCard`, so a custom `renderItem` has to deal with them
 * itself.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { PagedList } from '../list/paged-list';
import { CommentCard, type CommentRow } from './comment-card';

/**
 * Fixes the generic list to `CommentRow`, which gives `renderItem` and the other props their row
 * type.
 */
type ListProps = ComponentProps<typeof PagedList<CommentRow>>;
/**
 * `renderItem` is removed and added again as optional, and `data` is left out because each row
 * supplies it.
 */
interface CommentListProps
  extends Omit<ListProps, 'renderItem'>,
    Omit<ComponentProps<typeof CommentCard>, 'data'> {
  /** By default renders a `CommentCard`. */
  renderItem?: ListProps['renderItem'];
}

/** Paginated comments: `<CommentList pages={comments} source="item-detail" />`. */
export const CommentList = ({ source, tabKey, ...list }: CommentListProps) => (
  <PagedList
    keyExtractor={({ comment }, index) => String(comment?.id ?? index)}
    renderItem={({ item }) => (
      <View style={styles.row}>
        <CommentCard data={item} source={source} tabKey={tabKey} />
      </View>
    )}
    empty={<NoComments />}
    contentContainerStyle={styles.list}
    {...list}
  />
);

export const NoComments = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/comment.png'), width: 120, height: 120 }}
    emptyLabel={<FormattedMessage id="common.comment.noComment" defaultMessage="暂无评价" />}
    style={styles.empty}
  />
);

const styles = createStyle({
  list: { paddingTop: 8 },
  row: { paddingHorizontal: 12, paddingBottom: 8 },
  empty: { flex: 0 },
});
