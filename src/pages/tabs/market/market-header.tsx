import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useCartCount } from '@/app/shell/common-data/use-cart-count';
import { useRefreshOnFocus } from '@/app/shell/common-data/use-refresh-on-focus';
import { useWithLogin } from '@/app/shell/use-with-login';
import { Icon } from '@/components/icon/icon';
import { PureImage } from '@/components/image/pure-image';
import { pointsOf } from '@/design/components/member-card/use-assets';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Badge } from '@/kit/badge/badge';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';
import { useHasUnpaid } from '../use-has-unpaid';

/** Shows the user's points, and buttons for the cart and the orders. */
export function MarketHeader({ style }: { style?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  const { user, memberInfo } = useCommonData();
  const cartCount = useCartCount();
  const hasUnpaid = useHasUnpaid();
  const withLogin = useWithLogin();

  useRefreshOnFocus(['user', 'orderStats', 'memberInfo']);

  return (
    <View style={[styles.row, style]}>
      <PressArea
        onPress={withLogin(() => NavigationService.navigate('PointsRecordPage'))}
        style={styles.points}
      >
        {!user || user.id ? (
          <FormattedMessage
            id="app.market.points"
            defaultMessage="您共有 {points} 积分"
            values={{
              points: <Text style={styles.amount}>{pointsOf(memberInfo)}</Text>,
            }}
            maxFontSizeMultiplier={1.3}
            style={styles.text}
          />
        ) : (
          <FormattedMessage
            id="app.market.loginForPoints"
            defaultMessage="登录查看积分余额"
            maxFontSizeMultiplier={1.3}
            style={styles.text}
          />
        )}
        <Icon type="right" size="xxs" color={themes.$colorText} />
      </PressArea>
      <PressArea
        aria-label={formatMessage({ id: 'common.viewMoreModal.cartBtn', defaultMessage: '购物车' })}
        hitSlop={8}
        onPress={withLogin(() => NavigationService.navigate('Cart'))}
      >
        <Badge text={cartCount} containerStyle={styles.count}>
          <PureImage source={require('@/images/market/cart.png')} style={styles.icon} />
        </Badge>
      </PressArea>
      <PressArea
        aria-label={formatMessage({ id: 'common.action.allOrders', defaultMessage: '所有订单' })}
        hitSlop={8}
        onPress={withLogin(() => NavigationService.navigate('Orders', { tab: 'shop', backToFrom: 'true' }))}
      >
        <Badge dot={hasUnpaid} dotColor={themes.$primaryColorRed}>
          <PureImage source={require('@/images/market/orders.png')} style={styles.icon} />
        </Badge>
      </PressArea>
    </View>
  );
}

const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 44,
    marginHorizontal: 12,
    marginBottom: 12,
  },
  points: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { text: 'heading' },
  amount: { color: '$primaryColorRed' },
  icon: { width: 24, height: 24 },
  count: { backgroundColor: '$primaryColorRed' },
});
