import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { Item } from './item';
import { styleSheet } from './style';

type Edge = ReactNode | (() => ReactNode);

interface ListProps {
  renderHeader?: Edge;
  renderFooter?: Edge;
  style?: StyleProp<ViewStyle>;
  /** Style of the box around the rows. */
  listBodyStyle?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  children?: ReactNode;
}

/** `<List><List.Item extra="¥680">票价</List.Item></List>` */
export function List({
  renderHeader,
  renderFooter,
  style,
  listBodyStyle,
  styles: overrides,
  children,
}: ListProps) {
  const styles = useStyles(styleSheet, overrides);

  function edge(place: 'Header' | 'Footer', given: Edge) {
    const content = typeof given === 'function' ? given() : given;
    if (typeof content !== 'string') return content;
    return content ? (
      <Text testID={place.toLowerCase()} style={styles[place]}>
        {content}
      </Text>
    ) : null;
  }

  return (
    <View style={style}>
      {edge('Header', renderHeader)}
      <View testID="list-view" style={[styles.Body, listBodyStyle]}>
        {children}
      </View>
      {edge('Footer', renderFooter)}
    </View>
  );
}

List.Item = Item;
