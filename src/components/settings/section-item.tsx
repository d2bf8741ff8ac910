import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type RouteName, type Routes } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface SectionItemProps<To extends RouteName> {
  /** The route that a press opens, and its parameters. */
  to?: To;
  state?: Routes[To];
  /** Takes the place of the route. */
  onPress?: () => void;
  /** At the right end. */
  extra?: string;
  /** No line below it. */
  last?: boolean;
  children: string;
}

/** A row of the settings: `<SectionItem to="AddressManage">地址管理</SectionItem>`. */
export function SectionItem<To extends RouteName>({
  to,
  state,
  onPress,
  extra,
  last,
  children,
}: SectionItemProps<To>) {
  const press =
    onPress ?? (to ? () => NavigationService.navigate<RouteName>(to, state as Routes[To]) : undefined);
  const row = (
    <View style={[styles.row, last && styles.last]}>
      <Text style={styles.title}>{children}</Text>
      {extra ? (
        <Text numberOfLines={1} style={styles.extra}>
          {extra}
        </Text>
      ) : null}
      {press ? <Icon type="right" size={14} style={styles.arrow} /> : null}
    </View>
  );
  if (!press) return row;
  return (
    <PressArea
      onPress={press}
      // A finger that starts to scroll makes nothing flash.
      unstable_pressDelay={60}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {row}
    </PressArea>
  );
}

const styles = createStyle({
  pressed: { backgroundColor: '$lightGrayBg' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    marginHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: '$colorBorder',
  },
  last: { borderBottomWidth: 0 },
  title: { text: 'body', flex: 1 },
  extra: { text: 'body', maxWidth: '50%', color: '$lightGray' },
  arrow: { color: '$colorIconAssist' },
});
