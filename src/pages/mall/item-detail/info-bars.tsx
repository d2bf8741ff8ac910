/*
 * Renders the card of rows between which the user picks a variant and a region and reads about
 * delivery, tax and validity. The card passes no props: its rows read the item from the context
 * and return null where they don't apply. Pressing the variant row opens the sheet for an action
 * derived from promotion, price type and link, while a newly picked region goes to
 * `changeAddress`. The checks that hide a row come after its hooks, because React needs the same
 * hooks on each render.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { AddressCommonPicker } from '@/components/address/address-common-picker';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { ITEM_BUSINESS_TYPE_DICT, SHOP_TYPE } from '@/utils/constants/items';
import { formatDate } from '@/utils/dates';
import { createStyle, themes } from '@/utils/theme';
import { InfoBar } from './info-bar';
import { type ItemDetail, type PurchaseSource, useItemDetail } from './item-context';
import { promotionFor } from './offers';

/**
 * Value of `site.tradeType` that turns on both the delivery route and the import tax.
 */
const CROSS_BORDER = 'CROSS-BORDER';

/** Shows the chosen variant, the delivery and its costs. Rows that don't apply are hidden. */
export const InfoBars = () => (
  <View style={styles.card}>
    <BarSku />
    <BarAddress />
    <BarService />
    <BarTax />
    <BarFreight />
    <BarStore />
    <BarExpire />
  </View>
);

/**
 * Cuts a long value off after one line. The route and the validity period use a plain Text
 * instead, so they can wrap.
 */
const Value = ({ children }: { children: ReactNode }) => (
  <Text numberOfLines={1} style={styles.value}>
    {children}
  </Text>
);

/** Returns the action for which the sheet opens when the variant is pressed. */
function sourceOf({ dynamicData, staticData, link }: ItemDetail): PurchaseSource | undefined {
  // A group purchase is decided first, so the price type and the business type have no say in it.
  const { singlePromotion, priceType } = dynamicData;
  if (singlePromotion?.promotionType === 'GROUP_PURCHASING') {
    // Comes before the check of the invitation: until the promotion starts, even a link to a group
    // opens the sheet for 'origin'.
    if (!singlePromotion.isStart) return 'origin';
    // Joining takes both ids. A link with a `groupId` but no `activityId` opens a new group
    // instead.
    const isInvited = link.activityId && link.groupId;
    return isInvited ? 'group-purchase-shared' : 'group-purchase-buy';
  }
  // Both conditions must hold. An item of the normal business type that is priced in points still
  // gives 'buy-now', and so does an item of another business type that is priced in money.
  const isForCart =
    priceType !== 'POINT' && staticData.itemInfo.businessType === ITEM_BUSINESS_TYPE_DICT.normal;
  return isForCart ? undefined : 'buy-now';
}

function BarSku() {
  const item = useItemDetail();
  // Taken from the marked variant and not from `dynamicData.sku`, so the row follows a choice at
  // once, while price and stock are still loading. Missing attributes give undefined and an empty
  // list gives an empty string; `||` replaces both with the default text.
  const chosen = item.markedSku.attributes?.map(({ attrVal }) => attrVal).join(' ');
  return (
    <PressArea onPress={() => item.openSkuModal(sourceOf(item))}>
      <InfoBar hasArrow label={<FormattedMessage id="trade.itemDetail.Selected" defaultMessage="已选" />}>
        <Value>{chosen || <FormattedMessage id="trade.itemDetail.default" defaultMessage="默认" />}</Value>
      </InfoBar>
    </PressArea>
  );
}

function BarAddress() {
  const { formatMessage } = useIntl();
  const { staticData, dynamicData, addressInfo, changeAddress } = useItemDetail();
  const isPaid = useCommonData().memberInfo?.isPaid;
  const { selectedSkuStock, sku } = dynamicData;
  const promotion = promotionFor(dynamicData, isPaid);
  // Services and o2o shops have no region to choose here; `BarStore` names the shop for them.
  if (staticData.itemInfo.itemType !== 'COMMON' || staticData.site.shopType === SHOP_TYPE.o2o) return null;
  // Promotional stock counts only from the start on. With 3 promotional and 50 regular pieces, the
  // row goes by 50 before the start and by 3 after it.
  const stock = promotion?.isStart ? promotion.activityStock : selectedSkuStock;
  // The stock must cover one step: with an `adjustStep` of 5, a stock of 3 counts as sold out.
  // Without a step the second test would accept 0, hence the first one.
  const isInStock = stock > 0 && stock >= (sku.adjustStep ?? 0);
  // Parts that are missing are filtered out below, so they leave no double spaces.
  const { province, city, region } = addressInfo;
  return (
    <AddressCommonPicker
      level={3}
      mustComplete
      remembered
      initAddress={addressInfo}
      title={formatMessage({ id: 'trade.address.pleaseChooseArea', defaultMessage: '请选择所在地区' })}
      handleOk={changeAddress}
    >
      <InfoBar hasLine hasArrow label={<FormattedMessage id="trade.itemDetail.Send" defaultMessage="送至" />}>
        <Value>{[province, city, region].filter(Boolean).join(' ')}</Value>
        {isInStock ? (
          <FormattedMessage id="trade.itemDetail.Available" defaultMessage="有货" style={styles.inStock} />
        ) : (
          <FormattedMessage id="trade.itemDetail.OutStock" defaultMessage="无货" style={styles.outOfStock} />
        )}
      </InfoBar>
    </AddressCommonPicker>
  );
}

/** Shows the delivery route of goods from abroad. */
function BarService() {
  const { formatMessage } = useIntl();
  const { staticData, addressInfo } = useItemDetail();
  const { site, itemInfo } = staticData;
  if (site.tradeType !== CROSS_BORDER) return null;
  // The Chinese text needs no place.
  const abroad = formatMessage({ id: 'itemDetail.abroad', defaultMessage: '' });
  // One element for two places: inside the sentence and as the name of the second stop.
  const warehouse = <FormattedMessage id="trade.itemDetail.warehouse" defaultMessage="商家保税仓" />;
  return (
    <InfoBar hasLine label={<FormattedMessage id="trade.itemDetail.Service" defaultMessage="服务" />}>
      <Text style={styles.value}>
        <FormattedMessage
          id="itemDetail.fromWarehouse"
          defaultMessage="本商品由 {warehouse} 发货"
          values={{ warehouse }}
        />
      </Text>
      <View style={styles.route}>
        <Stop>
          <FormattedMessage
            id="trade.itemDetail.entrance"
            defaultMessage="{place}进口"
            values={{ place: itemInfo.productOrigin ?? abroad }}
          />
        </Stop>
        <View style={styles.way} />
        <Stop icon="warehouse-fill">{warehouse}</Stop>
        <View style={styles.way} />
        <Stop icon="location-fill">{addressInfo.city}</Stop>
      </View>
    </InfoBar>
  );
}

/**
 * Draws a stop of the route above its name. Without an icon it is a ring of 12 with a margin of 6
 * on each side, which adds up to the 24 of an icon, so the names of all stops start at the same
 * height.
 */
const Stop = ({
  icon,
  children,
}: {
  /** Omitted for the first stop. */
  icon?: 'warehouse-fill' | 'location-fill';
  children: ReactNode;
}) => (
  <View style={styles.stop}>
    {icon ? <Icon type={icon} size={24} color={themes.$primaryColor} /> : <View style={styles.start} />}
    <Text style={styles.place}>{children}</Text>
  </View>
);

function BarTax() {
  const { formatPriceNumber } = useIntl();
  const { staticData, dynamicData } = useItemDetail();
  if (staticData.site.tradeType !== CROSS_BORDER) return null;
  // Only a tax borne by the buyer shows an amount, with 0 for a missing fee. Any other bearer, or
  // none, is shown as tax included.
  return (
    <InfoBar label={<FormattedMessage id="trade.itemDetail.Taxes" defaultMessage="进口税" />}>
      <Value>
        {staticData.itemInfo.taxRateBearer === 'BUYER' ? (
          <>
            <FormattedMessage id="trade.itemDetail.Expected" defaultMessage="预计" />
            {formatPriceNumber({ price: dynamicData.taxRateFee ?? 0 })}
          </>
        ) : (
          <FormattedMessage id="trade.itemDetail.Taxes.included" defaultMessage="商品已包税" />
        )}
      </Value>
    </InfoBar>
  );
}

function BarFreight() {
  const { formatPriceNumber } = useIntl();
  const { staticData, dynamicData } = useItemDetail();
  // Can be read without a guard, as `toDynamicData` fills in the template even if the response has
  // no freight data. `isFree` takes precedence over the amount.
  const { isFree, shipAmt } = dynamicData.deliveryFeeTemplate;
  // Depends on the item type alone, so common goods of an o2o shop show their freight although
  // they have no address row.
  if (staticData.itemInfo.itemType !== 'COMMON') return null;
  return (
    <InfoBar label={<FormattedMessage id="trade.itemDetail.Freight" defaultMessage="运费" />}>
      <Value>
        {isFree ? (
          <FormattedMessage id="trade.itemDetail.Freight.free" defaultMessage="卖家已免邮" />
        ) : (
          <>
            <FormattedMessage id="trade.itemDetail.Expected" defaultMessage="预计" />
            {formatPriceNumber({ price: shipAmt })}
          </>
        )}
      </Value>
    </InfoBar>
  );
}

function BarStore() {
  const { site, itemInfo } = useItemDetail().staticData;
  // One of the two is enough: an o2o shop is named for goods too, and a service names its shop
  // whatever the shop type.
  if (site.shopType !== SHOP_TYPE.o2o && itemInfo.itemType !== 'SERVICE') return null;
  return (
    <InfoBar label={<FormattedMessage id="trade.itemDetail.Store" defaultMessage="门店" />}>
      <Value>{site.shopName}</Value>
    </InfoBar>
  );
}

/** Shows the validity period of a service. */
export function BarExpire() {
  const { formatMessage } = useIntl();
  // The validity fields stay together in `service`; which of them are read depends on
  // `serviceTimeTypeDict`.
  const { itemType, serviceTimeTypeDict, ...service } = useItemDetail().staticData.itemInfo;
  if (itemType !== 'SERVICE') return null;
  // 'TIME_RANGE' shows two dates, 'CUSTOM' a number of days from the purchase, such as 365. With
  // any other type only the refund tag remains.
  return (
    <InfoBar hasLine label={<FormattedMessage id="trade.itemDetail.valid.period" defaultMessage="有效期" />}>
      {serviceTimeTypeDict === 'TIME_RANGE' ? (
        <Text style={styles.value}>
          {[
            formatDate(service.serviceValidityStartAt, 'day'),
            formatMessage({ id: 'trade.itemDetail.valid.period.to', defaultMessage: '至' }),
            formatDate(service.serviceValidityExpireAt, 'day'),
          ].join(' ')}
        </Text>
      ) : null}
      {serviceTimeTypeDict === 'CUSTOM' ? (
        <Text style={styles.value}>
          <FormattedMessage id="trade.itemDetail.valid.period.buy" defaultMessage="购买后" />
          {service.serviceExpireDate}
          <FormattedMessage id="trade.itemDetail.valid.period.days" defaultMessage="天内有效" />
        </Text>
      ) : null}
      <FormattedMessage
        id="trade.itemDetail.valid.period.refund"
        defaultMessage="过期自动退"
        style={styles.refund}
      />
    </InfoBar>
  );
}

/**
 * `way` has a top margin of 12, half the height of an icon, so it runs level with the middle of
 * the stops. The two ways share the width that the stops, each at most 88 wide, leave free.
 */
const styles = createStyle({
  card: { marginTop: 8, paddingHorizontal: 12, backgroundColor: '$white' },
  value: { text: 'body' },
  inStock: { text: 'small', color: '$primaryColorRed' },
  outOfStock: { text: 'hint' },
  route: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 8 },
  stop: { flexShrink: 1, maxWidth: 88, alignItems: 'center', gap: 4 },
  start: { width: 12, height: 12, margin: 6, borderWidth: 2, borderColor: '$primaryColor', borderRadius: 6 },
  place: { text: 'note', lineHeight: 16, textAlign: 'center' },
  way: { flex: 1, height: 1, marginTop: 12, marginHorizontal: 4, backgroundColor: '$colorBtnBorder' },
  refund: {
    text: 'small',
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    color: '$noticeText',
    backgroundColor: '$badgeYellowBackground',
  },
});
