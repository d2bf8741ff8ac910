/*
 * Passes the member's id to the analytics SDK as an alias, then sends a profile whose plus level,
 * level and age are left out when unknown.
 */
import { analytics } from '@/platform/analytics';
import { chinaDay, storedDay } from '@/platform/china-time';
import type { MemberProfile } from '@/services/types/account';

const yearOf = (day: string) => Number(day.slice(0, 4));

/** Sends the member's profile to the analytics SDK. Failures are only logged. */
export function reportMember(member: MemberProfile) {
  // An empty answer arrives here as a record without an id.
  if (!member.id) return;
  // An exception that escaped would make the member request count as failed and lose its data.
  try {
    const plus = member.plusMemberRecordList?.[0];
    const birthday = storedDay(member.memberBirthdayDate);
    analytics.alias(String(member.id));
    analytics.profileSet({
      gender: member.memberGenderDict,
      username: member.memberName,
      member_id: member.id,
      user_id: member.userId,
      is_plus: !!plus,
      ...(plus && { plus_level: plus.cardType }),
      ...(member.levelList?.[0] && { level: member.levelList[0].levelName }),
      ...(birthday && { age: yearOf(chinaDay()) - yearOf(birthday) }),
    });
  } catch (error) {
    console.warn('The member could not be reported', error);
  }
}
