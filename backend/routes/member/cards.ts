import type { Backend } from '../../answers';
import {
  PAID_MEMBERSHIP,
  PARTNER_CARDS,
  PLUS_CARDS,
  runningCards,
  veteranCard,
} from '../../seed/member/cards';

/** PLUS memberships and partner cards. */
export function cardRoutes({ answer, answerUser }: Backend) {
  answer('POST /api/brontal/func/bbc_item_RenderItemByPaidServicePeriodCodeFunc', () => PAID_MEMBERSHIP);
  answer('POST /api/member/web/jointMember/cardList', () => PARTNER_CARDS);
  answer('POST /api/member/web/plusMember/list', () => PLUS_CARDS);
  answer('POST /api/member/web/plusMember/detail', ({ payload }) =>
    PLUS_CARDS.find(({ id }) => id === Number(payload.id)),
  );
  answerUser('POST /api/member/web/plusMember/myPlusRecord', ({ account }) => runningCards(account.member));
  answerUser('POST /api/member/web/profile/getMemberCardPackageInfo', ({ account }) => ({
    memberSoldierIdentity: veteranCard(account),
    plusMemberRecordList: runningCards(account.member),
    jointMemberRecordList: account.member.jointMemberRecordList,
  }));
  answerUser('POST /api/member/web/plusMember/recordDetail', ({ account, payload }) =>
    runningCards(account.member).find(({ id }) => id === Number(payload.id)),
  );
  answerUser('POST /api/member/web/jointMember/recordDetail', ({ account, payload }) =>
    account.member.jointMemberRecordList?.find(({ id }) => id === Number(payload.id)),
  );
  answerUser('POST /api/member/web/soldierIdentity/recordDetail', ({ account }) => veteranCard(account));
}
