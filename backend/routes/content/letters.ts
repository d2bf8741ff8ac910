import { type Backend, pageOf } from '../../answers';
import { LETTER_GROUPS, type Letter } from '../../seed/content/letters';

const countUnread = (letters: Letter[] = []) => letters.filter(({ isRead }) => !isRead).length;

/** Messages in the message centre. */
export function letterRoutes({ answer, answerUser }: Backend) {
  answer('GET /api/basic/notice/station-letter/count', ({ account }) => ({
    unReadCount: countUnread(account?.letters),
  }));
  answerUser('GET /api/basic/notice/station-letter/group', ({ account }) =>
    LETTER_GROUPS.map(group => {
      const letters = account.letters.filter(({ typeId }) => typeId === group.id);
      return { ...group, unReadCount: countUnread(letters), latest: letters[0] };
    }),
  );
  answerUser('GET /api/basic/notice/station-letter/page', ({ account, payload }) => {
    const { typeId, businessType } = payload;
    const letters = account.letters.filter(letter =>
      businessType ? letter.businessType === businessType : letter.typeId === Number(typeId),
    );
    return pageOf(letters, payload);
  });
  answerUser('PUT /api/basic/notice/station-letter/read-all', ({ account }) => {
    for (const letter of account.letters) letter.isRead = true;
    return true;
  });
  answerUser('PUT /api/basic/notice/station-letter/read/:id', ({ account, payload }) => {
    const letter = account.letters.find(({ id }) => id === Number(payload.id));
    if (letter) letter.isRead = true;
    return true;
  });
}
