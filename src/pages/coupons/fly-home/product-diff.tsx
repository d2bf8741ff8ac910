/*
 * Draws a card that compares three flight products by destination, date and audience. The contents
 * are a fixed table of message descriptors, which are translated while rendering, so the card
 * follows the language of the app. It takes no props and handles no presses.
 */
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Fact } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/**
 * One column of facts per product. The fields are descriptors instead of strings, because the
 * table is built when the module loads, where `useIntl` isn't available.
 */
interface Product {
  name: MessageDescriptor;
  where: MessageDescriptor;
  when: MessageDescriptor;
  who: MessageDescriptor;
}

/**
 * The id of `name` is also the React key, so it must differ between the entries. The names of the
 * first two products use the same ids as the tile titles in `tile.tsx`; change their default texts
 * in both places, or one id will have two defaults.
 */
const PRODUCTS: Product[] = [
  {
    name: { id: 'coupons.fly.random', defaultMessage: '说走就走' },
    where: { id: 'coupons.fly.random.where', defaultMessage: '六城任选其一' },
    when: { id: 'coupons.fly.random.when', defaultMessage: '开盒揭晓' },
    who: { id: 'coupons.fly.random.who', defaultMessage: '想走又没主意的人' },
  },
  {
    name: { id: 'coupons.fly.box', defaultMessage: '盲盒飞行家' },
    where: { id: 'coupons.fly.box.where', defaultMessage: '航线自己选' },
    when: { id: 'coupons.fly.box.when', defaultMessage: '日期抽出来' },
    who: { id: 'coupons.fly.box.who', defaultMessage: '时间自由的人' },
  },
  {
    name: { id: 'coupons.fly.pass', defaultMessage: '随心飞' },
    where: { id: 'coupons.fly.pass.where', defaultMessage: '60余条国内航线' },
    when: { id: 'coupons.fly.pass.when', defaultMessage: '全年不限次' },
    who: { id: 'coupons.fly.pass.who', defaultMessage: '经常出行的人' },
  },
];

/**
 * The row at the bottom looks like a link but has no handler: `Tile` wraps the whole card in a
 * `PressArea`, so a press anywhere on it opens the comparison.
 */
export function ProductDiff() {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.card}>
      <FormattedMessage id="coupons.fly.compare" defaultMessage="哪一款适合您？" style={styles.title} />
      {PRODUCTS.map(({ name, where, when, who }) => (
        <View key={name.id} style={styles.product}>
          <FormattedMessage {...name} style={styles.name} />
          <Fact label={formatMessage({ id: 'coupons.fly.where', defaultMessage: '去哪儿' })}>
            {formatMessage(where)}
          </Fact>
          <Fact label={formatMessage({ id: 'coupons.fly.when', defaultMessage: '哪天飞' })}>
            {formatMessage(when)}
          </Fact>
          <Fact label={formatMessage({ id: 'coupons.fly.who', defaultMessage: '适合谁' })}>
            {formatMessage(who)}
          </Fact>
        </View>
      ))}
      <View style={styles.more}>
        <FormattedMessage id="coupons.fly.more" defaultMessage="查看详细对比" style={styles.moreText} />
        <Icon type="right" size={14} style={styles.moreText} />
      </View>
    </View>
  );
}

const styles = createStyle({
  card: { gap: 12, padding: 16, backgroundColor: '$white' },
  title: { text: 'figure', color: '$primaryColor', textAlign: 'center' },
  product: { gap: 8, padding: 12, borderRadius: '$radius_sm', backgroundColor: '$panelBackground' },
  name: { text: 'heading', color: '$primaryColorRed' },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  moreText: { text: 'link' },
});
