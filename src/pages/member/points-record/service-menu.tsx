/*
 * Offers the point services in a popover anchored to a text. One list of texts and routes produces
 * the menu items, and pressing an item navigates to its route without parameters.
 */
import { Text } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Popover } from '@/kit/popover/popover';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

/** Menu with actions for points. */
export function ServiceMenu() {
  const { formatMessage } = useIntl();
  // "as const" keeps each route as a literal type instead of a plain string. Routes also serve as
  // keys, so each may appear once.
  const services = [
    {
      text: formatMessage({ id: 'member.points.changePassword', defaultMessage: '积分密码修改' }),
      route: 'PointsUpdatePassword',
    },
    { text: formatMessage({ id: 'member.points.claim', defaultMessage: '积分补登' }), route: 'PointRetro' },
    {
      text: formatMessage({ id: 'member.points.claims', defaultMessage: '积分补登记录' }),
      route: 'PointRetroRecord',
    },
  ] as const;
  // The dividing line is left off the last item: with three services, the indexes 0 and 1 have
  // one.
  return (
    <Popover
      mask
      opacity={0.2}
      placement="bottom-right"
      overlay={services.map(({ text, route }, index) => (
        <Popover.Item
          key={route}
          text={text}
          hasline={index < services.length - 1}
          onPress={() => NavigationService.navigate(route)}
        />
      ))}
    >
      <Text style={styles.anchor}>
        <FormattedMessage id="member.points.service" defaultMessage="积分服务" />
      </Text>
    </Popover>
  );
}

const styles = createStyle({ anchor: { text: 'body', paddingVertical: 8, paddingHorizontal: 12 } });
