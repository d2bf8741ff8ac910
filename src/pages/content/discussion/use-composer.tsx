import { useRef, useState } from 'react';
import { CommonModal } from '@/app/shell/common-modal';
import { useForUsers } from '@/app/shell/use-for-users';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { postApiItemContentCommentCreate, postApiItemContentCommentReply } from '@/services/item';
import type { Comment } from '@/services/types/content';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';
import { createStyle } from '@/utils/theme';
import { nameOf } from './comment-thread';
import { type Draft, Writer } from './writer';

/** What is answered. */
export type Answered = Pick<Comment, 'id' | 'parentId' | 'commentator'>;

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
  /** One that is opened again at once is another one. */
  times: number;
}

/** The field in which people comment on a post: `{composer.sheet}` stands on the page, `composer.write()` opens it. */
export function useComposer({ articleId, ownerId, onSent }: ComposerOptions) {
  const { formatMessage } = useIntl();
  const forUsers = useForUsers();
  const [opened, setOpened] = useState<Opened>({ isOpen: false, times: 0 });
  const { answered, isOpen, times } = opened;
  /** What was typed and isn't there yet, by what it answers. */
  const drafts = useRef(new Map<number | undefined, Draft>()).current;
  const [isSending, setIsSending] = useState(false);
  const close = () => setOpened({ ...opened, isOpen: false });

  async function send(draft: Draft) {
    close();
    setIsSending(true);
    drafts.delete(answered?.id);
    const { text, url } = draft;
    const said = {
      ...{ content: text, targetId: articleId, targetType: CONTENT_TARGET_TYPE.ugcArticle },
      images: url ? { files: [{ url }] } : undefined,
    };
    try {
      if (answered) {
        const { id, parentId = -1 } = answered;
        await postApiItemContentCommentReply({
          ...{ ...said, parentId: Number(id), topId: parentId === -1 ? id : parentId },
        });
      } else await postApiItemContentCommentCreate({ ...said, targetOwner: { id: ownerId } });
    } catch (error) {
      // Whoever answers the same comment again finds it there.
      if (!drafts.has(answered?.id)) drafts.set(answered?.id, draft);
      throw error;
    } finally {
      setIsSending(false);
    }
    onSent(answered);
  }

  return {
    write: forUsers((next?: Answered) => setOpened({ answered: next, isOpen: true, times: times + 1 })),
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
            key={times}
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
