/*
 * Draws one tile of the landing page and opens its target. `Tile` tries the forms in a fixed
 * order: a picture from the settings, the contact details, the drawn comparison, and finally a
 * built-in picture with texts on top. The pressable forms all hand the tile to `open`, which reads
 * `url` in the format that belongs to the tile's `value`.
 */
import { Image, Text, View } from 'react-native';
import { PureImage } from '@/components/image/pure-image';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { ProductDiff } from './product-diff';
import { DEFAULT_CONFIG_IMAGE, type FlyHomeTile } from './tiles';

/**
 * Heights by kind of tile; kinds that aren't listed get 150 in `Tile`. The entry for `productDiff`
 * takes effect just when the settings supply a picture for it, since the drawn card sizes itself.
 */
const HEIGHTS: Record<string, number> = {
  stochasticFlight: 164,
  couponExchange: 137,
  jd: 166,
  productDiff: 568,
};

/** Texts of the tiles with built-in pictures. */
const TEXTS: Record<string, [title: MessageDescriptor, note: MessageDescriptor]> = {
  randomFlight: [
    { id: 'coupons.fly.random', defaultMessage: '说走就走' },
    { id: 'coupons.fly.random.note', defaultMessage: '开盒见六城，喜欢哪里去哪里' },
  ],
  stochasticFlight: [
    { id: 'coupons.fly.box', defaultMessage: '盲盒飞行家' },
    { id: 'coupons.fly.box.note', defaultMessage: '航线你来选，日期抽出来' },
  ],
  couponExchange: [
    { id: 'coupons.fly.code', defaultMessage: '兑换券码' },
    { id: 'coupons.fly.code.note', defaultMessage: '别处买的券码，在这里变成优惠券' },
  ],
  jd: [
    { id: 'coupons.fly.store', defaultMessage: '品牌旗舰店' },
    { id: 'coupons.fly.store.note', defaultMessage: '航空周边与云南好物' },
  ],
  zxyh: [
    { id: 'coupons.fly.card', defaultMessage: '联名信用卡' },
    { id: 'coupons.fly.card.note', defaultMessage: '刷卡攒积分，积分换机票' },
  ],
};

/** Opens a product, a screen or a web page. */
function open({ value, url = '' }: FlyHomeTile) {
  switch (value) {
    case 'randomFlight':
    case 'stochasticFlight': {
      // The first part of the path is skipped: "random-items/5001/30815" gives the shop "5001" and
      // the item "30815". Both stay strings, and a part that is missing becomes an empty string.
      const [, shopId = '', shopItemId = ''] = url.split('/');
      NavigationService.navigate('RandomItemDetail', { shopId, shopItemId });
      break;
    }
    case 'couponExchange':
      // The settings may name another screen, such as "CouponExchangeDouyin". The cast is needed
      // because `url` is a plain string: the compiler can't check that the route exists and needs
      // no parameters.
      NavigationService.navigate((url || 'CouponExchange') as PlainRouteName);
      break;
    case 'productDiff':
      // Without a `url` the press does nothing, as there is no activity to fall back to.
      if (url) NavigationService.navigate('Activity', { path: url });
      break;
    default:
      // Covers `jd` and `zxyh` as well as kinds that exist just in the settings, such as "spring"
      // in the tests. These need nothing but a `url`.
      NavigationService.navigate('WebPage', { url, title: 'Korvana', hideHeader: false });
  }
}

/** Shows a tile with its picture, or contact details if it has none. */
export function Tile({ tile }: { tile: FlyHomeTile }) {
  const { formatMessage } = useIntl();
  const { value, name, source, isWide } = tile;
  const picture = DEFAULT_CONFIG_IMAGE[value];
  const height = HEIGHTS[value] ?? 150;
  // Later styles win, so `wide` has to follow `tile`: it replaces the limit of 345 points with the
  // full width.
  const tileStyle = [styles.tile, value === 'productDiff' && styles.products, isWide && styles.wide];
  // Checked first, so a picture from the settings beats the built-in one. It contains its texts,
  // hence the label for screen readers. A business tile stays disabled, because it has contacts
  // but no target.
  if (source) {
    return (
      <PressArea
        aria-label={name || 'Korvana'}
        disabled={value === 'business'}
        onPress={() => open(tile)}
        style={tileStyle}
      >
        <PureImage source={{ uri: source }} resizeMode="cover" style={{ width: '100%', height }} />
      </PressArea>
    );
  }
  // Reached without a `source`. `business` has no built-in picture either and ends up here; after
  // this check `picture` is either "drawn" or an image.
  if (!picture) return <Contact tile={tile} />;
  if (picture === 'drawn') {
    return (
      <PressArea onPress={() => open(tile)} style={tileStyle}>
        <ProductDiff />
      </PressArea>
    );
  }
  // The kinds in `TEXTS` are those with a built-in image, so a new image there needs an entry here
  // too. Without one the tile still renders, with empty texts.
  const [title, note] = TEXTS[value] ?? [];
  return (
    <PressArea onPress={() => open(tile)} style={tileStyle}>
      {/* Not inside the padding, which phones subtract from the picture's width. */}
      <Image source={picture} resizeMode="cover" style={styles.picture} />
      <View style={[styles.words, { minHeight: height }]}>
        <Text style={styles.title}>{title && formatMessage(title)}</Text>
        <Text style={styles.note}>{note && formatMessage(note)}</Text>
      </View>
    </PressArea>
  );
}

const Contact = ({ tile: { contacts = '', phone = '' } }: { tile: FlyHomeTile }) => (
  <View style={[styles.tile, styles.contact]}>
    <FormattedMessage
      id="coupons.fly.business"
      defaultMessage="产品合作、盲盒卡团购、飞机广告、主题航班等业务合作，欢迎垂询。"
      style={styles.line}
    />
    <FormattedMessage
      id="coupons.fly.contact"
      defaultMessage="联系人：{contacts}"
      values={{ contacts }}
      style={styles.line}
    />
    <FormattedMessage
      id="coupons.fly.phone"
      defaultMessage="联系方式：{phone}"
      values={{ phone }}
      style={styles.line}
    />
    <FormattedMessage
      id="coupons.fly.hours"
      defaultMessage="（周一至周五，9:00~17:00）"
      style={styles.line}
    />
  </View>
);

/**
 * A tile with a built-in picture gets its height from `words`, since an absolutely positioned
 * picture adds none. The right padding of 46% keeps the texts in the left part of the picture, and
 * `overflow` clips the picture to the round corners.
 */
const styles = createStyle({
  tile: { width: '100%', maxWidth: 345, borderRadius: '$radius_common', overflow: 'hidden' },
  wide: { width: '96%', maxWidth: '100%', borderRadius: 12 },
  products: { marginBottom: 10 },
  words: { justifyContent: 'center', gap: 6, paddingLeft: 20, paddingRight: '46%' },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  title: { text: 'display', color: '$white' },
  note: { text: 'small', color: '$white' },
  contact: { gap: 6, maxWidth: 328, padding: 20, borderRadius: 20, backgroundColor: '$white' },
  line: { text: 'body', textAlign: 'center' },
});
