import { useSyncExternalStore } from 'react';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { useFormStore } from '@/kit/form-builder/field-form';
import type { Rule } from '@/kit/form-builder/rules';

/** A text of the app, or one that came from the back end. */
export type Words = MessageDescriptor | string;

/** What a value must be like, and what people read otherwise. */
export interface Check<Value> extends Omit<Rule, 'required' | 'validator' | 'message'> {
  validator?: (value: Value) => boolean;
  message: Words;
}

/** What people read when the row is empty; true for the usual words. Without it the row may stay empty. */
export type Required = Words | true;

/** A value that people must give has a row that says so. */
export type RequiredFor<Value> = undefined extends Value ? { required?: Required } : { required: Required };

/** For a control into which people write: blanks alone say nothing. Rows of text know that themselves. */
export const written = (message: Words) => ({ pattern: /\S/, message });

export interface RowProps<Value> {
  name: string;
  /** At the left. */
  label?: Words;
  required?: Required;
  rules?: Check<NonNullable<Value>> | Check<NonNullable<Value>>[];
}

/** Whether a person sent the form while this value was missing or wrong, and it still is. */
export function useIsWrong(name: string) {
  const form = useFormStore();
  return useSyncExternalStore(form.subscribe, () => form.isWrong(name));
}

/** Turns texts of rows into words of the language in force. */
export function useWording() {
  const { formatMessage } = useIntl();
  const say = (words: Words) => (typeof words === 'string' ? words : formatMessage(words));
  return {
    say,
    toRules<Value>({ required, rules = [] }: Pick<RowProps<Value>, 'required' | 'rules'>): Rule[] {
      const checks = [rules].flat().map(check => ({ ...check, message: say(check.message) }));
      const message = required === true ? undefined : required && say(required);
      return [...(required ? [{ required: true, message }] : []), ...checks] as Rule[];
    },
  };
}
