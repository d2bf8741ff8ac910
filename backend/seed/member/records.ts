import type { MemberProfile } from '@/services/types/account';
import type { PointClaim, PointRecord } from '@/services/types/member';
import type { BookedTrip } from '../flights/trips';

export interface MemberAccount {
  member: MemberProfile & { id: number };
  /** What the member's level depends on. */
  experience: number;
  pointRecords: PointMovement[];
  pointClaims: Claim[];
  /** MD5 digest of the six digits that points are paid with. */
  pointPassword?: string;
  /** When a wrong one was tried. */
  wrongPointPasswords: number[];
  /** In milliseconds. */
  appliedAsVeteran?: number;
  certifiedAt?: number;
}

/** Points earned or spent. */
export interface PointMovement extends PointRecord {
  operateTypeDict: 'UP' | 'DOWN';
  /** What they are for: an order that is paid with them, or the ticket that brought them. */
  purpose?: string;
}

/** What a member wants points for. */
export interface Claim extends Pick<PointClaim, 'ticketNumber'> {
  createdAt: number;
  /** The flight on the ticket, if the member has flown it. */
  trip?: BookedTrip;
  isRepeated: boolean;
  isPaid?: boolean;
}
