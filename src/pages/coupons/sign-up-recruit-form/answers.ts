import type { SignUpField, SignUpFormValue } from '@/services/types/sign-up';
import { splitChoices } from '../recruit/choices';

/** What a form holds, by the fields' `formId`. */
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

/** What there is to choose from. */
export function parseData({ answer, options }: SignUpField): { label: string; value: string }[] {
  if (answer?.length)
    return answer.map(({ answerDesc, answerOption }) => ({ label: answerDesc, value: answerOption }));
  return splitChoices(options).map(choice => ({ label: choice, value: choice }));
}

/** What a field holds until somebody touches it. One text names all the choices or pictures that it begins with. */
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

/** Every value goes out as a list, also that of a field which nobody has filled in. */
export const transformData = (values: SignUpValues): SignUpFormValue[] =>
  Object.entries(values).map(([formId, value]) => ({
    formId,
    submitValue: Array.isArray(value) ? value : [value],
  }));

/** The expression that a value has to match. One that can't be read forbids nothing. */
export function toPattern(regular?: string) {
  try {
    return regular ? new RegExp(regular) : undefined;
  } catch {
    return undefined;
  }
}
