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
  /** "custom" renders an `element` that binds itself to the form. */
  type?: string;
  required?: boolean;
  rules?: Rule[];
  initialValue?: unknown;
  labelAlign?: FormLayout['labelAlign'];
  labelStyle?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  /** Props of the row around a picker or another element. */
  listItemProps?: Partial<ItemProps>;
  listItemStyle?: StyleProp<ViewStyle>;
  listItemStyles?: ItemProps['styles'];
  lineWrapStyle?: StyleProp<ViewStyle>;
  listItemExtraStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
}

export interface TextFieldConfig extends FieldBase {
  element?: undefined;
  /** Keeps spaces at both ends of the text, which are removed by default. Keyboards and clipboards add them. */
  keepsSpaces?: boolean;
  /** Props of the text input. */
  fieldProps?: Partial<Omit<InlineInputProps, 'children' | 'styles'>> & {
    /** False for a text area. */
    inline?: boolean;
    rows?: number;
    count?: number;
  };
}

export interface ElementFieldConfig extends FieldBase {
  element: ComponentType<never> | ReactElement;
  /** Props of the element. */
  fieldProps?: Record<string, unknown>;
  /** Replaces the row. */
  render?: (row: ReactElement, control: Record<string, unknown>) => ReactNode;
}

/**
 * One field of a form. Without an `element` it is a text input. `Picker` and `DatePicker` are opened by the row. Any
 * other component is at the right of the row and gets `value` and `onChange`.
 */
export type FormFieldConfig = TextFieldConfig | ElementFieldConfig;

/** Props that the controls of a field get in addition to its configuration. */
export interface BoundField extends FieldControl {
  rules: Rule[];
  /** Label inside the row; null if it is above the row. */
  labelView: ReactNode;
}
