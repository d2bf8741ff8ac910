/*
 * Guards the ways out of an editor whose text may be unsaved. While `isUnsaved` is true, an exit
 * first opens a dialog: its OK button runs `save`, and its cancel button continues with the exit
 * that was asked for. Once the text is saved, the returned functions leave at once.
 */
import { useIntl } from '@/i18n/intl';
import { useBack } from '@/kit/overlay/use-back';
import { NavigationService, useIsInFront, useLeave, useLeaveQuestion } from '@/platform/navigation';
import { showConfirmDialog } from '@/utils/dialogs';

/** Replaces the editor with the user's posts. Closes them below the editor, so that Back doesn't show them twice. */
export function showOwnPosts(params: Parameters<typeof NavigationService.replace<'UgcCenter'>>[1]) {
  // Runs before the replacement, so that the new UgcCenter can't be among the screens that are
  // dropped.
  NavigationService.dropFromStack(['UgcCenter', 'ArticleProduct']);
  NavigationService.replace('UgcCenter', params);
}

/** Returns functions that leave the editor. They ask whether to save an unsaved post or draft first. */
export function useUnsavedPost(isUnsaved: boolean, save: () => void) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const isInFront = useIsInFront();
  const ask = (question: string, cancelText: string, go: () => void) =>
    showConfirmDialog(question, '', save, {
      okText: formatMessage({ id: 'contentArea.postArticle.confirm', defaultMessage: '存为草稿' }),
      cancelText,
      onCancel: go,
    });

  const goBack = () => leave();
  const askBefore = (go: () => void) =>
    ask(
      formatMessage({
        id: 'contentArea.postArticle.backTips',
        defaultMessage: '当前文章尚未保存，返回后本次填写的内容将被清除，请谨慎操作。',
      }),
      formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' }),
      go,
    );
  const askBeforeBack = () => askBefore(goBack);
  // `isHidden` follows the navigation, so that the question belongs to the screen in front and not
  // to an editor below another screen.
  useBack(isUnsaved ? askBeforeBack : undefined, { isHidden: !isInFront });
  // Passes `askBefore` itself, not `askBeforeBack`: here the caller supplies the way to go on,
  // which needn't be a step back.
  useLeaveQuestion(isUnsaved, askBefore);

  // The replacement is handed to `leave` as its action instead of being called directly, so this
  // exit takes the same path as `goBack`.
  const showDrafts = () => leave(() => showOwnPosts({ tab: 'drafts' }));
  const askBeforeDrafts = () =>
    ask(
      formatMessage({
        id: 'contentArea.postArticle.draftTips',
        defaultMessage: '您已经创建笔记，是否存为草稿？',
      }),
      formatMessage({ id: 'contentArea.postArticle.noSave', defaultMessage: '不保存' }),
      showDrafts,
    );
  return isUnsaved ? { goBack: askBeforeBack, showDrafts: askBeforeDrafts } : { goBack, showDrafts };
}
