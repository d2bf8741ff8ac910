/*
 * Turns a stored message into what a row needs: content, template values, read state and a
 * function to open it. Opening marks the message as read and moves on to the post or the related
 * address without waiting for that request.
 */
import { useState } from 'react';
import { NavigationService } from '@/platform/navigation';
import { putApiBasicNoticeStationLetterReadById } from '@/services/basic';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { StationLetter } from '@/services/types/basic';
import { MESSAGE_BUSINESS_TYPE } from '@/utils/constants/content';
import { formatMessageData } from '@/utils/templates';

/**
 * The type includes undefined so that `includes` accepts a message without a business type, which
 * then isn't about a post.
 */
const ABOUT_POSTS: (string | undefined)[] = Object.values(MESSAGE_BUSINESS_TYPE);

/** Returns a message's content and a function to open it. Set `isNotice` in lists that contain only messages about posts. */
export function useLetter(letter: StationLetter, { isNotice = false } = {}) {
  const { message, getFieldFromTempMapping: valueFor } = formatMessageData(letter);
  const { content = '', relatedUrl } = message.noticeTemplate ?? {};
  const isAboutPost = isNotice || ABOUT_POSTS.includes(message.businessType);
  const postId = isAboutPost ? valueFor('POST_ID') : undefined;
  // Remembers a successful mark locally, since `letter` keeps its old `isRead` until the list is
  // loaded again.
  const [isOpened, setIsOpened] = useState(false);
  const isRead = isOpened || !!letter.isRead;

  function open() {
    // A message that is already read causes no request. If the request fails, the message stays
    // unread and the next opening tries again.
    if (!isRead) {
      putApiBasicNoticeStationLetterReadById({ id: letter.id })
        .then(() => setIsOpened(true))
        .catch(ignoreRequestError);
    }
    // The post takes precedence. A message without a post id falls back to its related address.
    if (postId) NavigationService.navigate('ArticleProduct', { articleId: postId });
    else if (relatedUrl) NavigationService.navigate({ path: relatedUrl });
  }
  return { message, content, valueFor, isRead, open: isAboutPost || relatedUrl ? open : undefined };
}
