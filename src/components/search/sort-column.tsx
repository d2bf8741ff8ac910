import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { translate } from '@/i18n/intl';
import { PressArea, type PressAreaProps } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';

interface SortColumnProps extends Omit<PressAreaProps, 'style' | 'children'> {
  title?: string;
  isChosen: boolean;
  children?: ReactNode;
}

/** Button of a sort bar. Children are after the title. */
export const SortColumn = ({ title, isChosen, children, ...pressing }: SortColumnProps) => (
  <PressArea {...pressing} style={styles.column}>
    <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
      {title}
    </Text>
    {children}
  </PressArea>
);

interface OrderColumnProps<Order extends string> {
  title: string;
  /** The first press selects the first order, each further press toggles it. */
  orders: [Order, Order];
  chosen?: string;
  onChange: (order: Order) => void;
}

/** Button of a sort bar that toggles between ascending and descending. */
export function OrderColumn<Order extends string>({
  title,
  orders,
  chosen,
  onChange,
}: OrderColumnProps<Order>) {
  const order = orders.find(each => each === chosen);
  return (
    <SortColumn
      title={title}
      isChosen={!!order}
      aria-label={nameOf(title, order)}
      aria-selected={!!order}
      onPress={() => onChange(orders[order === orders[0] ? 1 : 0])}
    >
      <Arrows order={order} />
    </SortColumn>
  );
}

const isRising = (order = '') => order.endsWith('_ASC');

/** Returns the accessibility label, which includes the direction. */
function nameOf(title: string, order?: string) {
  if (!order) return title;
  return isRising(order)
    ? translate('app.search.rising', '{title}，从低到高', { title })
    : translate('app.search.falling', '{title}，从高到低', { title });
}

function Arrows({ order }: { order?: string }) {
  const colorOf = (isActive: boolean) => (isActive ? themes.$primaryColor : themes.$colorBtnBorder);
  return (
    <View style={styles.arrows}>
      <Icon type="up-fills" size={8} color={colorOf(isRising(order))} />
      <Icon type="down-fills" size={8} color={colorOf(!!order && !isRising(order))} />
    </View>
  );
}

const styles = createStyle({
  // Gives longer titles more space.
  column: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  name: { text: 'quiet', flexShrink: 1 },
  chosen: { color: '$primaryColor', fontWeight: '500' },
  arrows: { gap: 1 },
});
