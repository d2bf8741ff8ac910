import { isValidElement } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '../icon/icon';
import { Item, type ItemProps } from '../list/item';
import { type RadioProps, useRadio } from './use-radio';

interface RadioItemProps<Value> extends Omit<RadioProps<Value>, 'testID'> {
  listItemProps?: Partial<ItemProps>;
}

/** A list row with a radio button. */
export function RadioItem<Value = string>(props: RadioItemProps<Value>) {
  const { position = 'right', disabled = false, listItemProps, children } = props;
  const { styles, checked, choose, glyph } = useRadio(props);
  const mark = (margin: object) => (
    <View style={[styles.wrapper, margin]}>
      <Icon {...glyph} />
    </View>
  );
  return (
    <Item
      role="radio"
      aria-checked={checked}
      aria-disabled={disabled}
      aria-label={props.accessibilityLabel}
      disabled={disabled}
      {...listItemProps}
      {...(position === 'left' && { thumb: mark({ marginRight: 12 }) })}
      {...(position === 'right' && { extra: mark({ marginLeft: 12 }) })}
      style={props.style}
      onPress={choose}
    >
      {isValidElement(children) ? (
        <View style={{ flex: 1 }}>{children}</View>
      ) : (
        <Text
          numberOfLines={3}
          style={[styles.radioItemContent, disabled && styles.disabledWrapper, props.textStyle]}
        >
          {children}
        </Text>
      )}
    </Item>
  );
}
