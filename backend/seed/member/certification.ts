/*
 * Turns an account into a verified member and carries the veteran application that can follow.
 * Uniqueness is a separate step: certify doesn't look at other accounts, so checkIdNumber, which
 * throws a Refusal on a clash, has to run before it. The veteran status isn't moved by a timer.
 * applyAsVeteran stores the time of the application, and a call of reviewVeteran works out the
 * status from the time that has passed since.
 */
import type { MemberVerifyPayload, SoldierIdentityPayload } from '@/services/types/certification';
import { SOLDIER_IDENTITY_STATUS } from '@/utils/constants/member';
import { Refusal } from '../../refusal';
import type { World } from '../../world';
import type { DistributorAccount } from '../distribution';
import { makeDistributor } from '../distribution/distributors';
import type { FlightsAccount } from '../flights';
import { completePassenger, keepIdentityCard } from '../flights/travellers';
import type { TicketsAccount } from '../tickets';
import { findTrips } from '../tickets/trips';
import type { MemberAccount } from './records';

type Certified = MemberAccount & FlightsAccount & TicketsAccount & DistributorAccount;

/** Excludes numbers of virtual carriers. */
export const isCarriersNumber = (mobile: string) => !/^1(62|65|67|70|71)/.test(mobile);

/** Each identity card can certify one member. Accepts "X" and "x". */
export function checkIdNumber({ accounts }: World, account: MemberAccount, idNumber: string) {
  const isTaken = ({ member }: MemberAccount) =>
    member.memberVerifyDO?.idNumber?.toUpperCase() === idNumber.toUpperCase();
  // The account itself is skipped, so members can verify again with their own number. Accounts
  // without a verified number give undefined, which equals no string.
  if (accounts.some(other => other !== account && isTaken(other))) {
    throw new Refusal(
      'member.id.no.verify.success.by.other',
      '该身份证号已被其他会员认证',
      'Another member has already verified this ID number',
    );
  }
}

/** Certifies the member and saves the identity card for bookings. */
export function certify(account: Certified, verified: MemberVerifyPayload, nextId: () => number) {
  const { userName, idNumber, userMobile } = verified;
  const own = keepIdentityCard(account, verified, nextId);
  findTrips(account, own);
  // The time part in the birthday makes the date parse as local midnight. A date alone would be
  // read as UTC and could fall on another local day.
  Object.assign(account.member, {
    memberName: userName,
    memberGenderDict: own.gender,
    memberBirthdayDate: new Date(`${own.birthday}T00:00`).getTime(),
    verifyStatus: 'SUCCESS',
    memberVerifyDO: { userName, idNumber, userMobile, verifyStatus: 'SUCCESS' },
  });
  account.certifiedAt = Date.now();
  if (verified.isOtherIdentityVerify) applyAsVeteran(account, verified);
  // An account that already has a distributor id keeps it.
  if (verified.isRecommend && !account.distributor.id)
    makeDistributor(account, { realName: userName }, nextId);
}

type Application = Pick<SoldierIdentityPayload, 'userName' | 'idNumber' | 'userMobile'>;

/**
 * Applying again replaces the earlier identity, sets the status back to WAIT and restarts the
 * clock of reviewVeteran.
 */
export function applyAsVeteran(account: MemberAccount, { userName, idNumber, userMobile }: Application) {
  account.appliedAsVeteran = Date.now();
  account.member.memberSoldierIdentityDO = {
    identityStatus: SOLDIER_IDENTITY_STATUS.WAIT,
    realName: userName,
    idNumber,
    mobile: userMobile,
  };
}

/** Reviews an application: the review starts after half a minute and ends after a minute. Only adults are accepted. */
export function reviewVeteran({ member, appliedAsVeteran }: MemberAccount) {
  const { memberSoldierIdentityDO: identity } = member;
  // Identities without an application time keep their status, such as the one seeded as SUCCESS
  // for Zhou.
  if (!identity || !appliedAsVeteran) return;
  const { IN, SUCCESS, FAIL } = SOLDIER_IDENTITY_STATUS;
  const seconds = (Date.now() - appliedAsVeteran) / 1000;
  // An age that can't be read becomes NaN, which fails the comparison and so counts as not adult.
  const isAdult = Number(completePassenger({ certificateNo: identity.idNumber }).age) >= 18;
  // The longer limit is tested first, because 61 seconds would also pass the test for 30. After 45
  // seconds the status is IN, after 61 it is SUCCESS or FAIL, and up to 30 it stays as it was.
  if (seconds > 60) identity.identityStatus = isAdult ? SUCCESS : FAIL;
  else if (seconds > 30) identity.identityStatus = IN;
}
