/*
 * Shows a paged list of the notes about the item in the route. For each page, getNotes first loads
 * the notes and then asks which of them the user has liked, and it merges both answers for
 * ArticleList. The second request needs the ids from the first, so they can't run at the same
 * time.
 */
import { PageContainer } from '@/app/shell/page-container';
import { needed, number, useRouteParams } from '@/app/shell/route-params';
import { ArticleList } from '@/components/article/article-list';
import { useIntl } from '@/i18n/intl';
import { getApiItemContentArticleQueryByShopItem, getApiItemContentUpListIsOp } from '@/services/item';
import { quietly } from '@/services/quietly';
import type { PageQuery } from '@/services/types/query';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';
import { usePagination } from '@/utils/hooks/use-pagination';

export const params = { shopItemId: needed(number) };

/** Loads the notes, with the user's likes if they are available. */
async function getNotes({ shopItemId = 0, ...page }: PageQuery & { shopItemId?: number }) {
  const notes = await getApiItemContentArticleQueryByShopItem({
    ...page,
    relationalId: shopItemId,
    relationalType: 'SHOP_ITEM',
  });
  const targetId = notes.data?.map(({ id }) => id) ?? [];
  // Without notes there is nothing to ask about, so the page is returned as it is.
  if (!targetId.length) return notes;
  // A failure here yields an empty list, so the notes still appear, with operated undefined.
  const done = await quietly(
    () => getApiItemContentUpListIsOp({ targetId, targetType: [CONTENT_TARGET_TYPE.article] }),
    'toast',
  ).catch(() => []);
  // An empty description falls back to the content, too. If the answer has an entry for note 5 but
  // none for note 7, only note 5 gets a value for operated.
  return {
    ...notes,
    data: notes.data?.map(note => ({
      ...note,
      content: note.description || note.content,
      operated: done.find(each => each.targetId === note.id)?.operated,
    })),
  };
}

/** Lists travellers' notes about an item. */
export default function NoteList() {
  const { formatMessage } = useIntl();
  const { shopItemId } = useRouteParams(params);
  const notes = usePagination({ getData: getNotes, initArgs: { shopItemId } });
  return (
    <PageContainer title={formatMessage({ id: 'itemDetail.notes', defaultMessage: '相关笔记' })}>
      <ArticleList pages={notes} isNote />
    </PageContainer>
  );
}
