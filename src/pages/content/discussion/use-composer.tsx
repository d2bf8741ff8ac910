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
import { nameOf } from './comment-thread';
import { type Draft, Writer } from './writer';

type Answered = Pick<Comment, 'id' | 'parentId' | 'commentator'>;

/** The comment under which all answers stand. */
const topOf = ({ id, parentId = -1 }: Answered) => (parentId === -1 ? id : parentId);

interface ComposerOptions {
  articleId: string;
  /** Who wrote the post. */
  ownerId?: string;
  /** Called once a comment stands there, with what it answers. */
  onSent: (answered?: Answered) => void;
}

interface Opened {
  answered?: Answered;
  isOpen: boolean;
}

/** The field in which people comment on a post: `{composer.sheet}` stands on the page, `composer.write()` opens it. */
export function useComposer({ articleId, ownerId, onSent }: ComposerOptions) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const withLogin = useWithLogin();
  const [opened, setOpened] = useState<Opened>({ isOpen: false });
  const { answered, isOpen } = opened;
  /** What was typed and isn't there yet, by what it answers. */
  const drafts = useRef(new Map<number | undefined, Draft>()).current;
  /** Since when words may stand there without an answer, by the words. Another try looks for them first. */
  const unanswered = useRef(new Map<string, number>()).current;
  const [isSending, setIsSending] = useState(false);
  const close = () => setOpened({ ...opened, isOpen: false });

  const target = { targetId: articleId, targetType: CONTENT_TARGET_TYPE.ugcArticle };

  /** Whether a comment has arrived. Its author may have said the same before. */
  async function isThere({ text, url }: Draft, since: number) {
    const thread = { ...target, topId: answered && topOf(answered), pageSize: 100 };
    const { data = [] } = await getApiItemContentCommentPageCommentWithChildren(thread);
    return data.some(
      ({ commentator, createdAt = 0, content, images }) =>
        commentator?.id === user?.id &&
        createdAt > since &&
        content === text &&
        images?.files?.[0]?.url === url,
    );
  }

  const post = ({ text, url }: Draft) => {
    const said = { ...target, content: text, images: url ? { files: [{ url }] } : undefined };
    return answered
      ? postApiItemContentCommentReply({ ...said, parentId: answered.id, topId: topOf(answered) })
      : postApiItemContentCommentCreate({ ...said, targetOwner: { id: ownerId } });
  };

  async function say(draft: Draft) {
    const words = JSON.stringify([answered?.id, draft.text, draft.url]);
    const since = unanswered.get(words) ?? justBefore();
    if (!unanswered.has(words) || !(await isThere(draft, since))) {
      await quietly(() => post(draft), 'caller').catch(async error => {
        if (mayHaveSucceeded(error)) {
          unanswered.set(words, since);
          if (await quietly(() => isThere(draft, since)).catch(() => false)) return;
        }
        if (error instanceof RequestError && !isUnauthorized(error)) Toast.info(error.message);
        throw error;
      });
    }
    unanswered.delete(words);
  }

  async function send(draft: Draft) {
    close();
    setIsSending(true);
    drafts.delete(answered?.id);
    try {
      await say(draft);
    } catch (error) {
      // People who answer the same comment again find their draft.
      if (!drafts.has(answered?.id)) drafts.set(answered?.id, draft);
      throw error;
    } finally {
      setIsSending(false);
    }
    onSent(answered);
  }

  return {
    write: withLogin((next?: Answered) => setOpened({ answered: next, isOpen: true })),
    sheet: (
      <>
        <CommonModal
          visible={isOpen}
          closable={false}
          useScrollView={false}
          onClose={close}
          style={styles.sheet}
        >
          <Writer
            placeholder={
              answered
                ? formatMessage(
                    { id: 'content.comment.replyTo', defaultMessage: '回复：{name}' },
                    { name: nameOf(answered.commentator) },
                  )
                : formatMessage({ id: 'content.comment.placeholder', defaultMessage: '说点什么吧… …' })
            }
            draft={drafts.get(answered?.id)}
            onChange={draft => drafts.set(answered?.id, draft)}
            onSend={send}
          />
        </CommonModal>
        <Loading toast visible={isSending} />
      </>
    ),
  };
}

const styles = createStyle({ sheet: { height: 'auto' } });
