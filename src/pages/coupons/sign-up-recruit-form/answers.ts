import type { SignUpField, SignUpFormValue } from '@/services/types/sign-up';
import { splitChoices } from '../recruit/choices';

/** Values of the form, by the `formId` of the fields. */
export type SignUpValues = Record<string, unknown>;

/** Fields of other kinds are neither shown nor sent. */
export const isKnown = ({ textType = 'INPUT' }: SignUpField) => KINDS.includes(textType);

const KINDS: string[] = [
  'INPUT',
  'TEXTAREA',
  'ADDRESS',
  'SINGLE_SELECT',
  'MULTI_SELECT',
  'DATEPICKER',
  'RATE',
  'IMAGE_UPLOADER',
  'VIDEO_UPLOADER',
] satisfies SignUpField['textType'][];

/** Returns the options of a field. */
export function parseData({ answer, options }: SignUpField): { label: string; value: string }[] {
  if (answer?.length)
    return answer.map(({ answerDesc, answerOption }) => ({ label: answerDesc, value: answerOption }));
  return splitChoices(options).map(choice => ({ label: choice, value: choice }));
}

/** Returns the default value of a field. The back end lists several choices or pictures in one string. */
export function initialValueOf({ textType, defaultValue = '' }: SignUpField): unknown {
  if (!defaultValue) return defaultValue;
  switch (textType) {
    case 'MULTI_SELECT':
    case 'IMAGE_UPLOADER':
      return splitChoices(defaultValue).filter(Boolean);
    case 'VIDEO_UPLOADER':
      return [{ url: defaultValue }];
    default:
      return defaultValue;
  }
}

/** Converts the values for the request, which needs an array for every field. */
export const transformData = (values: SignUpValues): SignUpFormValue[] =>
  Object.entries(values).map(([formId, value]) => ({
    formId,
    submitValue: Array.isArray(value) ? value : [value],
  }));

/** Parses the pattern that a value must match. Ignores invalid patterns. */
export function toPattern(regular?: string) {
  try {
    return regular ? new RegExp(regular) : undefined;
  } catch {
    return undefined;
  }
}
