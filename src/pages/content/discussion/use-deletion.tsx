/*
 * Holds the comment that the user has chosen, and leads from the action sheet through a
 * confirmation to the request. `offer` sets the comment, which shows the sheet, and closing the
 * sheet clears it.
 */
import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { postApiItemContentCommentDelete } from '@/services/item';
import type { Comment } from '@/services/types/content';
import { showConfirmDialog } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { ActionSheet } from '../action-sheet';

/** Lets users delete their comments. Render `deletion.sheet` on the page and open it with `deletion.offer(comment)`. */
export function useDeletion(onDeleted: () => void) {
  const { formatMessage } = useIntl();
  const [comment, setComment] = useState<Comment>();
  // `onDeleted` runs only after the request has succeeded; a failure skips it.
  const [remove, isRemoving] = useSubmit(async (id: number) => {
    await postApiItemContentCommentDelete({ id });
    onDeleted();
  });
  // The dialog keeps the comment of the render in which it was opened, so `onClose` may clear the
  // state before the user confirms.
  const ask = () =>
    showConfirmDialog(
      formatMessage({
        id: 'article.articleComment.twiceWarn',
        defaultMessage: '评论删除后无法恢复，是否继续删除？',
      }),
      '',
      () => comment && remove(comment.id),
      { okText: formatMessage({ id: 'common.ask.delete', defaultMessage: '确定' }), activeOk: true },
    );
  return {
    offer: setComment,
    sheet: (
      <>
        <ActionSheet
          visible={!!comment}
          onClose={() => setComment(undefined)}
          actions={[
            {
              label: formatMessage({ id: 'article.articleDetail.delete', defaultMessage: '删除' }),
              onPress: ask,
            },
          ]}
        />
        <Loading toast visible={isRemoving} />
      </>
    ),
  };
}
