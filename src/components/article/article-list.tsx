import type { ComponentProps } from 'react';
import type { Article } from '@/services/types/content';
import { createStyle } from '@/utils/theme';
import { PagedList } from '../list/paged-list';
import { ArticleItem } from './article-item';

type ListProps = ComponentProps<typeof PagedList<Article>>;
interface ArticleListProps
  extends Omit<ListProps, 'renderItem'>,
    Omit<ComponentProps<typeof ArticleItem>, 'data'> {
  /** By default renders an `ArticleItem`. */
  renderItem?: ListProps['renderItem'];
}

/** Paginated posts in two columns: `<ArticleList pages={posts} isNote />`. */
export const ArticleList = ({ showTag, isNote, ...list }: ArticleListProps) => (
  <PagedList
    masonry
    numColumns={2}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => <ArticleItem data={item} showTag={showTag} isNote={isNote} />}
    contentContainerStyle={styles.list}
    {...list}
  />
);

const styles = createStyle({
  // Each card has a gap of 8 on its right.
  list: { paddingTop: 12, paddingLeft: 12, paddingRight: 4 },
});
