import { useSyncExternalStore } from 'react';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { useFormStore } from '@/kit/form-builder/field-form';
import type { Rule } from '@/kit/form-builder/rules';

/** Message of the app, or a text from the back end. */
export type TextOrMessage = MessageDescriptor | string;

/** Validation rule with its error message. */
export interface Check<Value> extends Omit<Rule, 'required' | 'validator' | 'message'> {
  validator?: (value: Value) => boolean;
  message: TextOrMessage;
}

/** Error message for an empty required row. True uses the default message. */
export type Required = TextOrMessage | true;

/** Makes `required` mandatory unless the value is optional. */
export type RequiredFor<Value> = undefined extends Value ? { required?: Required } : { required: Required };

/** Rule that rejects blank texts. Only for custom controls: text rows do this by themselves. */
export const notBlank = (message: TextOrMessage) => ({ pattern: /\S/, message });

export interface RowProps<Value> {
  name: string;
  label?: TextOrMessage;
  required?: Required;
  rules?: Check<NonNullable<Value>> | Check<NonNullable<Value>>[];
}

/** Whether the value was invalid when the user submitted the form, and still is. */
export function useIsWrong(name: string) {
  const form = useFormStore();
  return useSyncExternalStore(form.subscribe, () => form.isWrong(name));
}

/** Translates the texts of form rows. */
export function useFormTexts() {
  const { formatMessage } = useIntl();
  const toText = (words: TextOrMessage) => (typeof words === 'string' ? words : formatMessage(words));
  return {
    toText,
    toRules<Value>({ required, rules = [] }: Pick<RowProps<Value>, 'required' | 'rules'>): Rule[] {
      const checks = [rules].flat().map(check => ({ ...check, message: toText(check.message) }));
      const message = required === true ? undefined : required && toText(required);
      return [...(required ? [{ required: true, message }] : []), ...checks] as Rule[];
    },
  };
}
