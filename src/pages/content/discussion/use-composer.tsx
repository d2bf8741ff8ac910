import { useRef, useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { justBefore } from '@/platform/china-time';
import {
  getApiItemContentCommentPageCommentWithChildren,
  postApiItemContentCommentCreate,
  postApiItemContentCommentReply,
} from '@/services/item';
import { quietly } from '@/services/quietly';
import { isUnauthorized, mayHaveSucceeded, RequestError } from '@/services/request-error';
import type { Comment } from '@/services/types/content';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';
import { createStyle } from '@/utils/theme';
import { CommentInput, type Draft } from './comment-input';
import { nameOf } from './comment-thread';

type RepliedComment = Pick<Comment, 'id' | 'parentId' | 'commentator'>;

/** Returns the `topId` that the back end expects with a reply to this comment. */
const topOf = ({ id, parentId = -1 }: RepliedComment) => (parentId === -1 ? id : parentId);

interface ComposerOptions {
  articleId: string;
  /** Id of the post's author. */
  ownerId?: string;
  /** Called after a comment is posted, with the comment that it replies to. */
  onSent: (repliedTo?: RepliedComment) => void;
}

interface ComposerState {
  repliedTo?: RepliedComment;
  /** Id of the first comment in the thread, by default the one that is replied to. */
  threadId?: number;
  isOpen: boolean;
}

/** Lets the user comment on a post. Render `composer.sheet` on the page and open it with `composer.write()`. */
export function useComposer({ articleId, ownerId, onSent }: ComposerOptions) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const withLogin = useWithLogin();
  const [state, setState] = useState<ComposerState>({ isOpen: false });
  const { repliedTo, threadId = repliedTo?.id, isOpen } = state;
  /** Unsent drafts, by the id of the comment that they reply to. */
  const drafts = useRef(new Map<number | undefined, Draft>()).current;
  /** A new object for each opening of the input, by the same id. */
  const openings = useRef(new Map<number | undefined, object>()).current;
  const opening = openings.get(repliedTo?.id);
  /** Times of requests without a response, by content. A retry first checks whether the comment was posted. */
  const unconfirmed = useRef(new Map<string, number>()).current;
  const [isSending, setIsSending] = useState(false);
  const close = () => setState({ ...state, isOpen: false });

  const target = { targetId: articleId, targetType: CONTENT_TARGET_TYPE.ugcArticle };

  /** Checks whether a comment was posted after `since`. The user may have posted the same text before. */
  async function isPosted({ text, url }: Draft, since: number) {
    // A reply to a reply is listed below the first comment, or below the `topId` that was sent.
    const pages = [...new Set([threadId, repliedTo && topOf(repliedTo)])].map(topId =>
      getApiItemContentCommentPageCommentWithChildren({ ...target, topId, pageSize: 100 }),
    );
    const comments = (await Promise.all(pages)).flatMap(({ data = [] }) => data);
    return comments.some(
      ({ commentator, createdAt = 0, content, images }) =>
        commentator?.id === user?.id &&
        createdAt > since &&
        content === text &&
        images?.files?.[0]?.url === url,
    );
  }

  const post = ({ text, url }: Draft) => {
    const comment = { ...target, content: text, images: url ? { files: [{ url }] } : undefined };
    return repliedTo
      ? postApiItemContentCommentReply({ ...comment, parentId: repliedTo.id, topId: topOf(repliedTo) })
      : postApiItemContentCommentCreate({ ...comment, targetOwner: { id: ownerId } });
  };

  async function postOnce(draft: Draft) {
    const key = JSON.stringify([repliedTo?.id, draft.text, draft.url]);
    const since = unconfirmed.get(key) ?? justBefore();
    if (!unconfirmed.has(key) || !(await isPosted(draft, since))) {
      await quietly(() => post(draft), 'caller').catch(async error => {
        if (mayHaveSucceeded(error)) {
          unconfirmed.set(key, since);
          if (await quietly(() => isPosted(draft, since)).catch(() => false)) return;
        }
        if (error instanceof RequestError && !isUnauthorized(error)) Toast.info(error.message);
        throw error;
      });
    }
    unconfirmed.delete(key);
  }

  async function send(draft: Draft) {
    close();
    setIsSending(true);
    drafts.delete(repliedTo?.id);
    try {
      await postOnce(draft);
    } catch (error) {
      // Keeps the draft for another reply to the same comment.
      if (!drafts.has(repliedTo?.id)) drafts.set(repliedTo?.id, draft);
      throw error;
    } finally {
      setIsSending(false);
    }
    onSent(repliedTo);
  }

  return {
    write: withLogin((next?: RepliedComment, threadId?: number) => {
      openings.set(next?.id, {});
      setState({ repliedTo: next, threadId, isOpen: true });
    }),
    sheet: (
      <>
        <CommonModal
          visible={isOpen}
          closable={false}
          useScrollView={false}
          onClose={close}
          style={styles.sheet}
        >
          <CommentInput
            placeholder={
              repliedTo
                ? formatMessage(
                    { id: 'content.comment.replyTo', defaultMessage: '回复：{name}' },
                    { name: nameOf(repliedTo.commentator) },
                  )
                : formatMessage({ id: 'content.comment.placeholder', defaultMessage: '说点什么吧… …' })
            }
            draft={drafts.get(repliedTo?.id)}
            onChange={draft => {
              // The upload of a picture can end after the input was closed and opened again, with a newer draft.
              if (opening === openings.get(repliedTo?.id)) drafts.set(repliedTo?.id, draft);
            }}
            onSend={send}
          />
        </CommonModal>
        <Loading toast visible={isSending} />
      </>
    ),
  };
}

const styles = createStyle({ sheet: { height: 'auto' } });
