/*
 * Draws the card with the shortcuts to the user's orders: a header whose link opens the order
 * list, and a row of entries that each open the list on a tab of their own. The picture addresses
 * come from the theme, so the card holds no state itself. The one changing value is the unpaid
 * flag, which goes from the hook through OrderIcon into a badge.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { PureImage } from '@/components/image/pure-image';
import { useThemes } from '@/design/themes';
import { FormattedMessage } from '@/i18n/intl';
import { Badge } from '@/kit/badge/badge';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type Routes } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';
import { useHasUnpaid } from '../use-has-unpaid';

export function OrdersPanel() {
  // Only the shop entry gets this flag. The other two leave showBadge out, so its default of false
  // keeps them without a dot.
  const hasUnpaid = useHasUnpaid();
  const { myOrderIcon, orderFlightIcon, orderAnclIcon, orderMarketIcon } = useThemes();
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <PureImage source={{ uri: myOrderIcon }} style={styles.titlePicture} />
        <FormattedMessage
          id="user.home.myOrders"
          defaultMessage="我的订单"
          role="heading"
          style={styles.title}
        />
        <PressArea
          hitSlop={8}
          onPress={() => NavigationService.navigate('Orders', { tab: 'flight' })}
          style={styles.more}
        >
          <FormattedMessage id="common.action.allOrders" defaultMessage="所有订单" style={styles.moreText} />
          <Icon type="right" size={12} color={themes.$colorTextAssist} />
        </PressArea>
      </View>
      <View style={styles.entries}>
        <OrderIcon src={orderFlightIcon} tab="flight">
          <FormattedMessage id="user.appSetting.planeTicket" defaultMessage="机票" />
        </OrderIcon>
        <OrderIcon src={orderAnclIcon} tab="extraService">
          <FormattedMessage id="user.userCenter.serviceProducts" defaultMessage="服务/产品" />
        </OrderIcon>
        <OrderIcon src={orderMarketIcon} tab="shop" showBadge={hasUnpaid}>
          <FormattedMessage id="user.userCenter.goodThing" defaultMessage="盲盒/好物" />
        </OrderIcon>
      </View>
    </View>
  );
}

interface OrderIconProps {
  src: string;
  /**
   * Taken from the route's own parameters, so a tab that the Orders screen doesn't accept fails to
   * compile.
   */
  tab: Routes['Orders']['tab'];
  showBadge?: boolean;
  children: React.ReactNode;
}

/**
 * The children are placed inside a Text, which gives them the name style, so callers should pass
 * text and not views.
 */
const OrderIcon = ({ src, tab, showBadge = false, children }: OrderIconProps) => (
  <PressArea onPress={() => NavigationService.push('Orders', { tab })} style={styles.entry}>
    <Badge dot={showBadge} dotColor={themes.$primaryColorRed}>
      <PureImage source={{ uri: src }} style={styles.icon} />
    </Badge>
    <Text style={styles.name}>{children}</Text>
  </PressArea>
);

/**
 * The title lies on its picture: 94 wide with a right margin of -64, the picture takes up just 30
 * points of the row.
 */
const styles = createStyle({
  panel: {
    marginTop: -25,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  titlePicture: { width: 94, height: 32, marginRight: -64 },
  title: { text: 'heading', flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center' },
  moreText: { text: 'hint', lineHeight: 16 },
  entries: { flexDirection: 'row', marginTop: 12 },
  entry: { flex: 1, alignItems: 'center' },
  icon: { width: 28, height: 28 },
  name: { text: 'small', marginTop: 12, marginBottom: 8, lineHeight: 16 },
});
