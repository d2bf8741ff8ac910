import type { MemberProfile } from '@/services/types/account';
import type { PointClaim, PointRecord } from '@/services/types/member';
import type { BookedTrip } from '../flights/trips';

export interface MemberAccount {
  member: MemberProfile & { id: number };
  /** Determines the member's level. */
  experience: number;
  pointRecords: PointMovement[];
  pointClaims: Claim[];
  /** MD5 hash of the password for paying with points. */
  pointPassword?: string;
  /** Times of wrong passwords. */
  wrongPointPasswords: number[];
  /** Time of the application, in milliseconds. */
  appliedAsVeteran?: number;
  certifiedAt?: number;
}

export interface PointMovement extends PointRecord {
  operateTypeDict: 'UP' | 'DOWN';
  /** Order that was paid with the points, or ticket that earned them. */
  purpose?: string;
}

/** A claim of missing points for a flight. */
export interface Claim extends Pick<PointClaim, 'ticketNumber'> {
  createdAt: number;
  /** Flight of the ticket, if the member took it. */
  trip?: BookedTrip;
  isRepeated: boolean;
  isPaid?: boolean;
}
