import type { ComponentType, ReactNode } from 'react';
import { DatePicker } from '../date-picker/date-picker';
import { Item } from '../list/item';
import { Picker } from '../picker/picker';
import { useStyles } from '../theme/use-styles';
import type { BoundField, ElementFieldConfig } from './field-config';
import { styleSheet } from './style';

interface RowFieldProps extends BoundField {
  config: ElementFieldConfig;
}

/** A row that opens a picker or has another control at its right. */
export function RowField({ config, value, onChange, rules, labelView }: RowFieldProps) {
  const { label, name, type, required = false, fieldProps = {}, listItemProps } = config;
  const styles = useStyles(styleSheet, config.styles);
  const Element = config.element as ComponentType<Record<string, unknown>>;
  const opensPicker = config.element === Picker || config.element === DatePicker;
  // The visible label is outside the control, so screen readers need it here.
  const accessibleName = typeof label === 'string' ? label : undefined;
  const control = {
    accessibilityLabel: accessibleName,
    'aria-label': accessibleName,
    label: labelView ? label : null,
    rules,
    required,
    name,
    type,
    ...fieldProps,
    checked: value,
    value,
    onChange,
  };

  const row = (
    <Item
      disabled={false}
      {...listItemProps}
      {...(!opensPicker && { extra: <Element {...control} /> })}
      styles={config.listItemStyles}
      lineWrapStyle={[
        styles.listItemLine,
        !labelView && styles.bareLine,
        config.lineWrapStyle,
        listItemProps?.lineWrapStyle,
      ]}
      style={[
        styles.item,
        fieldProps.inline !== false && styles.inlineItem,
        config.listItemStyle,
        listItemProps?.style,
      ]}
      extraStyle={[styles.extra, config.listItemExtraStyle, listItemProps?.extraStyle]}
    >
      {labelView}
    </Item>
  );
  if (opensPicker) {
    return (
      <Element {...fieldProps} value={value} onConfirm={onChange}>
        {(fieldProps.children as ReactNode) ?? row}
      </Element>
    );
  }
  return config.render ? config.render(row, control) : row;
}
