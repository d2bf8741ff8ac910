/*
 * Puts a more button beside a post for its author, with a sheet to edit or delete it. A deletion
 * goes from the sheet to a confirm dialog, then to the request, and leaves the screen once that
 * has succeeded. A loading toast shows while the request runs.
 */
import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiItemContentArticleDelete } from '@/services/item';
import type { Article } from '@/services/types/content';
import { showConfirmDialog } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { ActionSheet } from '../action-sheet';

/** Lets the author edit or delete a post. Renders nothing for others. */
export function AuthorActions({ article: { id, createdBy } }: { article: Article }) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const leave = useLeave();
  const [isOpen, setIsOpen] = useState(false);
  // `leave` must come after the awaited request: if that rejects, the line isn't reached and the
  // post stays open for another attempt.
  const [remove, isRemoving] = useSubmit(async () => {
    await postApiItemContentArticleDelete({ id });
    leave();
  });
  // Stands after the hooks, since React needs the same hooks on each render and `user` may change
  // between renders. The user's id is tested first, because two undefined ids would otherwise
  // count as equal and show the actions to a visitor.
  if (!user?.id || user.id !== createdBy?.id) return null;

  // The sheet calls `onClose` before this, so the dialog isn't asked for while the sheet is still
  // meant to be open.
  const askToRemove = () =>
    showConfirmDialog(
      formatMessage({
        id: 'article.articleDetail.deleteWarn',
        defaultMessage: '文章删除后不可恢复, 确认删除吗',
      }),
      '',
      remove,
      { okText: formatMessage({ id: 'common.ask.delete', defaultMessage: '确定' }) },
    );
  return (
    <>
      <IconButton
        icon="more"
        label={formatMessage({ id: 'common.viewMoreModal.viewMore', defaultMessage: '更多' })}
        onPress={() => setIsOpen(true)}
      />
      <ActionSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        actions={[
          {
            label: formatMessage({ id: 'article.articleDetail.edit', defaultMessage: '编辑' }),
            // An editor with another, unsaved post may be open below, so this opens a second one.
            onPress: () => NavigationService.push('PostArticle', { id }),
          },
          {
            label: formatMessage({ id: 'article.articleDetail.delete', defaultMessage: '删除' }),
            onPress: askToRemove,
          },
        ]}
      />
      <Loading toast visible={isRemoving} />
    </>
  );
}
