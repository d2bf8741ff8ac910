/*
 * Renders a comment, its first three replies and, if there are more, a link to the screen with the
 * whole thread. `CommentThread` adds the thread's id to the reply callback and passes the
 * callbacks on to `CommentRow`, which decides what a press and a long press do. `CommentContent`
 * draws the text and picture of a published comment. Replying and deleting themselves are left to
 * the caller.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { Avatar } from '@/components/image/avatar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { ImageViewer } from '@/kit/image-viewer/image-viewer';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { Comment } from '@/services/types/content';
import { getTimeInfo } from '@/utils/dates';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle, themes } from '@/utils/theme';

interface ThreadProps {
  comment: Comment;
  /** Hides the line below the comment. */
  isLast?: boolean;
  /** `threadId` is the id of the thread's first comment. */
  onReply: (comment: Comment, threadId: number) => void;
  /** Called after a long press on a comment of the user. */
  onDelete: (comment: Comment) => void;
}

/** Number of replies below a comment. Another screen shows all of them. */
const SHOWN_REPLIES = 3;

/**
 * Uses `||`, so an empty nickname also gives way to the username. Without a commentator the result
 * is an empty string.
 */
export const nameOf = ({ nickname, username }: Comment['commentator'] = {}) => nickname || username || '';
/**
 * Any other status, even a missing one, counts as deleted: the row shows a notice in place of the
 * content, and its author can't delete it.
 */
const isPublished = ({ statusDict }: Comment) => statusDict === 'PUBLISHED';

/** Shows a comment with its first replies. */
export function CommentThread({ comment, isLast, onReply, onDelete }: ThreadProps) {
  const { formatMessage } = useIntl();
  // `targetId` goes to the detail screen as `articleId`, together with the comment itself.
  const { id, targetId, replyComments = [] } = comment;
  // Keeps the thread's id alongside the comment being answered: a reply to comment 7 in thread 3
  // calls `onReply` with comment 7 and the id 3.
  const answer = (to: Comment) => onReply(to, id);
  // A deleted first comment keeps its place, so that its replies remain readable, but it can't be
  // answered. With exactly three replies there is no link, with four there are three rows and the
  // link.
  return (
    <View style={[styles.thread, !isLast && styles.line]}>
      <CommentRow
        comment={comment}
        size={36}
        onReply={isPublished(comment) ? answer : undefined}
        onDelete={onDelete}
      />
      <View style={styles.answers}>
        {replyComments.slice(0, SHOWN_REPLIES).map(reply => (
          <CommentRow key={reply.id} comment={reply} size={24} onReply={answer} onDelete={onDelete} />
        ))}
        {replyComments.length > SHOWN_REPLIES ? (
          <PressArea
            hitSlop={6}
            onPress={() =>
              NavigationService.navigate('UGCCommentDetail', { commentId: id, articleId: targetId, comment })
            }
            style={styles.more}
          >
            <Text style={styles.link}>
              {formatMessage({ id: 'content.comment.more', defaultMessage: '查看更多回复' })}
            </Text>
            <Icon type="right" size={10} color={themes.$primaryColor} />
          </PressArea>
        ) : null}
      </View>
    </View>
  );
}

interface CommentRowProps {
  comment: Comment;
  /** Size of the avatar. */
  size: number;
  /**
   * If missing, a press does nothing.
   */
  onReply?: (comment: Comment) => void;
  /**
   * Can be passed for any comment, as the row itself checks whether the user wrote it.
   */
  onDelete?: (comment: Comment) => void;
}

/** Shows a single comment. A press replies to it, a long press lets its author delete it. */
export function CommentRow({ comment, size, onReply, onDelete }: CommentRowProps) {
  const { user } = useCommonData();
  const { commentator, createdAt } = comment;
  // The check for an id comes first, because without a user both ids could be undefined and would
  // count as equal.
  const isOwn = !!user?.id && user.id === commentator?.id && isPublished(comment);
  // Undefined, and not an empty function, if there is nothing to do. The choice of the wrapper
  // below depends on that.
  const answer = onReply && (() => onReply(comment));
  const remove = onDelete && isOwn ? () => onDelete(comment) : undefined;
  // Built once, as both wrappers below hold the same content.
  const row = (
    <>
      <Avatar src={commentator?.avatar} size={size} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.name}>
          {nameOf(commentator)}
        </Text>
        {isPublished(comment) ? (
          <>
            <CommentContent comment={comment} />
            {createdAt ? <Text style={styles.time}>{getTimeInfo(createdAt)}</Text> : null}
          </>
        ) : (
          <FormattedMessage
            id="common.comment.deleted"
            defaultMessage="该评论已被删除"
            style={styles.deleted}
          />
        )}
      </View>
    </>
  );
  // A row without any action is a plain view, so it neither reacts to touch nor presents itself as
  // pressable.
  return answer || remove ? (
    <PressArea onPress={answer} onLongPress={remove} style={styles.row}>
      {row}
    </PressArea>
  ) : (
    <View style={styles.row}>{row}</View>
  );
}

function CommentContent({ comment }: { comment: Comment }) {
  const { formatMessage } = useIntl();
  const { content = '', images, parentId, commentator, commentRecipient } = comment;
  const [isOpen, setIsOpen] = useState(false);
  // Only the first picture is offered, and each level above it may be missing.
  const picture = images?.files?.[0]?.url;
  // Somebody who answers their own comment isn't named as the recipient. The name is also empty if
  // neither side has an id, since undefined equals undefined.
  const name = commentRecipient?.id === commentator?.id ? '' : nameOf(commentRecipient);
  // With a `parentId` of 12, the recipient Li and the content "Thanks", this gives "回复 Li:
  // Thanks". With a `parentId` of -1 or no name, the content stands alone. A reply with just a
  // picture still shows whom it answers, because the prefix makes the text non-empty.
  const text =
    parentId !== -1 && name
      ? formatMessage(
          { id: 'content.comment.answer', defaultMessage: '回复 {name}: {content}' },
          { name, content },
        )
      : content;
  // The viewer is mounted only while it is open, so the picture's address is formatted for it no
  // earlier than the press.
  return (
    <>
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {picture ? (
        <PressArea hitSlop={6} onPress={() => setIsOpen(true)} style={styles.picture}>
          <Icon type="picture" size={14} color={themes.$primaryColor} />
          <FormattedMessage id="content.comment.picture" defaultMessage="查看图片" style={styles.link} />
        </PressArea>
      ) : null}
      {picture && isOpen ? (
        <ImageViewer data={[{ url: formatImgOssPath(picture) }]} onClose={() => setIsOpen(false)} />
      ) : null}
    </>
  );
}

/**
 * The indents follow from the avatars: 44 is the large avatar of 36 plus the gap of 8, so replies
 * start below the words of the first comment. Likewise, 32 is the small avatar of 24 plus 8, which
 * lines up the link with the replies' text. They have to change together with the sizes passed to
 * `CommentRow`.
 */
const styles = createStyle({
  thread: { paddingVertical: 4 },
  line: { borderBottomWidth: 0.5, borderColor: '$colorBorder' },
  answers: { marginLeft: 44 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 32, paddingBottom: 8 },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 8 },
  words: { flex: 1, gap: 2 },
  name: { text: 'note' },
  text: { text: 'body' },
  time: { text: 'hint' },
  deleted: {
    text: 'hint',
    alignSelf: 'flex-start',
    marginTop: 2,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: '$panelBackground',
  },
  picture: { flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
  link: { text: 'link' },
});
