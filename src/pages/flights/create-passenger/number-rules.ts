/*
 * Checks a document number against the length limits of its type, then, for identity cards, with
 * `validateIDCard`, and returns the message for the first broken rule.
 */
import type { MessageDescriptor } from '@/i18n/intl';
import { certificateTypes } from '@/utils/constants/travellers';
import { validateIDCard } from '@/utils/identity';

/** Means "no limit" in the table of documents. */
const NO_LIMIT = 100;

interface Fault {
  words: MessageDescriptor;
  values?: Record<string, number>;
}

/** Returns what is wrong with a document number. */
export function findNumberFault(type: string, number: string): Fault | undefined {
  // A type that isn't in the table gets 1 to 100, so its length is wrong only at 0 or above 100.
  const { min, max } = certificateTypes.find(document => document.type === type) ?? { min: 1, max: NO_LIMIT };
  if (type === '09' && number.length !== 15 && number.length !== 18)
    return { words: { id: 'flights.document.length15or18', defaultMessage: '请输入15位或18位的证件号码' } };
  if (number.length < min || number.length > max) {
    if (min === max) {
      return {
        words: { id: 'flights.document.exactLength', defaultMessage: '请输入{min}位的证件号码' },
        values: { min },
      };
    }
    // With limits of 1 and 20, 21 characters give "at most 20"; with 5 and 20, they give "5-20".
    return min === 1 && max !== NO_LIMIT
      ? {
          words: { id: 'flights.document.maxLength', defaultMessage: '请输入不超过{max}位的证件号码' },
          values: { max },
        }
      : {
          words: { id: 'flights.document.lengthBetween', defaultMessage: '请输入{min}-{max}位的证件号码' },
          values: { min, max },
        };
  }
  if (type === '01' && !validateIDCard(number))
    return { words: { id: 'flights.document.identityWrong', defaultMessage: '请输入正确的身份证号码' } };
  return undefined;
}
