import type { ComponentLocale } from '../locale/component-locale';
import { useComponentLocale } from '../locale/use-component-locale';
import { InlineInput, type InlineInputProps } from './inline-input';
import { TextArea, type TextAreaProps } from './text-area';

export interface InputItemProps extends InlineInputProps, TextAreaProps {
  /** False for a text area. `rows` and `count` only work there. */
  inline?: boolean;
  locale?: ComponentLocale<'InputItem'>;
}

/** The kit's text field: `<InputItem value={name} onChange={setName}>姓名</InputItem>`. */
export function InputItem({ inline = true, locale, rows, count, ...props }: InputItemProps) {
  const texts = useComponentLocale('InputItem', locale);
  const placeholder = props.placeholder || texts.placeholder;
  return inline ? (
    <InlineInput {...props} placeholder={placeholder} />
  ) : (
    <TextArea {...props} rows={rows} count={count} placeholder={placeholder} />
  );
}
