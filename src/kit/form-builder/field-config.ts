import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { InlineInputProps } from '../input-item/inline-input';
import type { ItemProps } from '../list/item';
import type { StyleOverrides } from '../theme/use-styles';
import type { FieldControl } from './field-form';
import type { FormLayout } from './form-context';
import type { FieldName } from './form-store';
import type { Rule } from './rules';
import type { styleSheet } from './style';

interface FieldBase {
  name: FieldName;
  label?: ReactNode;
  /** "custom" shows an element of the caller's, which binds itself. */
  type?: string;
  required?: boolean;
  rules?: Rule[];
  initialValue?: unknown;
  labelAlign?: FormLayout['labelAlign'];
  labelStyle?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  /** Of the row that holds a picker or another element. */
  listItemProps?: Partial<ItemProps>;
  listItemStyle?: StyleProp<ViewStyle>;
  listItemStyles?: ItemProps['styles'];
  lineWrapStyle?: StyleProp<ViewStyle>;
  listItemExtraStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
}

export interface TextFieldConfig extends FieldBase {
  element?: undefined;
  /** Also with blanks at its ends, which keyboards and clipboards add. Without it they are left out. */
  asTyped?: boolean;
  /** Properties of the text input. */
  fieldProps?: Partial<Omit<InlineInputProps, 'children' | 'styles'>> & {
    /** False: a text area instead of a line. */
    inline?: boolean;
    rows?: number;
    count?: number;
  };
}

export interface ElementFieldConfig extends FieldBase {
  element: ComponentType<never> | ReactElement;
  /** Properties of the element. */
  fieldProps?: Record<string, unknown>;
  /** Draws something else than the row. */
  render?: (row: ReactElement, control: Record<string, unknown>) => ReactNode;
}

/**
 * One field of a form. Without an `element` it is a text input; with `Picker` or `DatePicker` its row opens
 * that; any other component stands at the right of the row and gets `value` and `onChange`.
 */
export type FormFieldConfig = TextFieldConfig | ElementFieldConfig;

/** What the parts of a field that a person works with get beside its configuration. */
export interface BoundField extends FieldControl {
  rules: Rule[];
  /** Drawn in the row; nothing when it stands above. */
  labelView: ReactNode;
}
