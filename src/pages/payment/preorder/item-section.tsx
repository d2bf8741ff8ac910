/*
 * Draws one card for each shop's order in the render. A card lists the items grouped by campaign,
 * then the fees and discounts, then a field for a note and a subtotal. Notes, slots and coupons
 * are held by the caller: a change goes up through a handler with the shop's id or order, and
 * comes back as props. Which parts appear depends on the visibility flags of the render, on
 * whether the purchase is for passengers, and on the amounts themselves.
 */
import { View } from 'react-native';
import { IconButton } from '@/components/icon/icon-button';
import { DashedLine } from '@/components/layout/dashed-line';
import { Fact, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { NavigationService } from '@/platform/navigation';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type {
  CouponEntry,
  DeliverySlot,
  PreOrderRender,
  RenderedLine,
  RenderedOrder,
} from '@/services/types/trade/checkout';
import { formatPointNumber } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { PreOrderBenefitSection } from './benefit-section';
import { DeliveryTimeSection } from './delivery-time';
import { PreOrderActivity, PreOrderItem, PreOrderLineRow } from './order-line';
import { PresaleStageSection } from './presale';
import { contractOf, getLiteralFieldValue, isDepositLine } from './rendered';
import { Subtotal } from './subtotal';

interface ItemSectionProps {
  preOrderData: PreOrderRender;
  /**
   * Bought for named passengers. The shop then has no name, coupons or note, and the total is shown below.
   */
  isForPassengers: boolean;
  /** The balance of a pre-sale is being paid. */
  isBalancePayConfirm: boolean;
  /** For goods from abroad. */
  showTax: boolean;
  showDeliveryTime: boolean;
  /** By shop. */
  times?: Record<string, DeliverySlot | undefined>;
  handleDeliveryTimeChange: (shopId: number, slot: DeliverySlot) => void;
  /**
   * By shop. A numeric id works as the key because JavaScript turns it into text.
   */
  buyerNotes: Record<string, string | undefined>;
  handleNoteChange: (shopId: number, note: string) => void;
  /**
   * Gets the shop's order instead of its id, because `OrderForm` passes it on to
   * `chooseShopCoupon`.
   */
  handleCouponChange: (order: RenderedOrder, chosen: CouponEntry[]) => void;
}

/** The purchased items, on one card per shop. */
export const ItemSection = ({ preOrderData, ...props }: ItemSectionProps) =>
  contractOf(preOrderData).renderTradeOrderTOList?.map(order => (
    <ShopCard key={order.shopId} order={order} preOrderData={preOrderData} {...props} />
  ));

type ShopCardProps = ItemSectionProps & { order: RenderedOrder };

/**
 * Takes out the two props for notes and spreads the rest into `Fees`, so a new prop of
 * `ItemSection` reaches `Fees` without a change here.
 */
function ShopCard({ buyerNotes, handleNoteChange, ...props }: ShopCardProps) {
  const { formatMessage } = useIntl();
  const { order, preOrderData, isForPassengers } = props;
  // A missing id becomes 0, and the note is then read and stored under 0.
  const { shopId = 0, renderTradeOrderLineRspVOList: lines = [] } = order;
  // Judged by the first item alone, so a shop's order is taken to be either for points or for
  // money. An order without items counts as money, and its subtotal gets no points.
  const isForPoints = lines[0]?.shopSku?.priceType === 'POINT';
  // `||` instead of `??` lets an empty `shop.shopName` fall back to `order.shopName` too. Without
  // a title, `Lines` is told that there is no line above it.
  const title = isForPassengers ? undefined : order.shop?.shopName || order.shopName;
  return (
    <Section title={title}>
      <Lines order={order} preOrderData={preOrderData} isBelowTitle={!!title} />
      <Fees {...props} />
      {preOrderData.visibleTO?.buyerNoteIsVisible && !isForPassengers ? (
        <InputItem
          value={buyerNotes[shopId] ?? ''}
          onChange={note => handleNoteChange(shopId, note)}
          maxLength={45}
          placeholder={formatMessage({
            id: 'trade.preorder.form.notePlaceholder',
            defaultMessage: '选填，请详细说明您的需求',
          })}
          style={styles.note}
        >
          <FormattedMessage id="trade.preorder.table.noteLabel" defaultMessage="备注" style={styles.label} />
        </InputItem>
      ) : null}
      {isForPassengers ? null : (
        <>
          <DashedLine style={styles.cut} />
          <Subtotal
            count={order.skuTotalCount}
            cash={order.orderTotalAmt}
            points={isForPoints ? formatPointNumber({ point: order.actualNeedPayPoints }) : undefined}
            showsZero={false}
          />
        </>
      )}
    </Section>
  );
}

/** The fees and discounts of a shop's goods. */
function Fees({
  order,
  preOrderData,
  isForPassengers,
  isBalancePayConfirm,
  showTax,
  showDeliveryTime,
  times,
  handleDeliveryTimeChange,
  handleCouponChange,
}: Omit<ShopCardProps, 'buyerNotes' | 'handleNoteChange'>) {
  const { formatMessage, formatPriceNumber } = useIntl();
  // Without `visibleTO` these flags are undefined, which hides the shop's coupons, the shipping
  // rows and the delivery time.
  const { shopActivityFeeIsVisible, shippingFeeIsVisible, deliveryTimeVisible } =
    preOrderData.visibleTO ?? {};
  // A missing amount counts as 0, and 0 means something different in each row. It hides the rows
  // for discounts, turns the tax into 商家已包税, and is shown as a price for shipping.
  const { shopId = 0, shopDiscountAmt = 0, taxAmt = 0, shippingAmt = 0, shippingDiscountAmt = 0 } = order;
  // Discounts are positive amounts, as the checks for `> 0` expect. The minus sign is added only
  // to the text.
  const off = (price: number) => `-${formatPriceNumber({ price })}`;
  // The row for the time needs the caller's `showDeliveryTime`, the flag in the render and a list
  // of schedules that isn't empty. Only the first schedule is read. `isPickUp` is left out, so the
  // row speaks of delivery, and `OrderForm` turns `showDeliveryTime` off for goods that are picked
  // up. Whether the stages of a pre-sale appear is decided by the first item of the order.
  return (
    <>
      {isDepositLine(order.renderTradeOrderLineRspVOList?.[0]) ? (
        <PresaleStageSection preOrderData={preOrderData} isBalancePayConfirm={isBalancePayConfirm} />
      ) : null}
      {shopDiscountAmt > 0 ? (
        <Fact
          label={formatMessage({ id: 'trade.preorder.table.shopDiscountLabel', defaultMessage: '店铺优惠' })}
        >
          {off(shopDiscountAmt)}
        </Fact>
      ) : null}
      {shopActivityFeeIsVisible && !isForPassengers ? (
        <PreOrderBenefitSection
          preOrderData={preOrderData}
          discountValue={order.shopCouponDiscountAmt}
          availableList={order.availableShopCouponList}
          handleCouponChange={chosen => handleCouponChange(order, chosen)}
        />
      ) : null}
      {showTax ? (
        <Fact label={formatMessage({ id: 'trade.preorder.table.shopTaxFeeLabel', defaultMessage: '税费' })}>
          {taxAmt > 0
            ? formatPriceNumber({ price: taxAmt })
            : formatMessage({ id: 'trade.preorder.table.taxFreeText', defaultMessage: '商家已包税' })}
        </Fact>
      ) : null}
      {shippingFeeIsVisible ? (
        <Fact label={formatMessage({ id: 'trade.preorder.table.shopShipFeeLabel', defaultMessage: '运费' })}>
          {formatPriceNumber({ price: shippingAmt })}
        </Fact>
      ) : null}
      {shippingFeeIsVisible && shippingDiscountAmt > 0 ? (
        <Fact
          label={formatMessage({
            id: 'trade.preorder.table.shopShipDiscountLabel',
            defaultMessage: '运费优惠',
          })}
        >
          {off(shippingDiscountAmt)}
        </Fact>
      ) : null}
      {showDeliveryTime && deliveryTimeVisible && order.shopScheduleTimeList?.length ? (
        <DeliveryTimeSection
          selectedTime={times?.[shopId]}
          slots={order.shopScheduleTimeList[0]?.arriveTimeList}
          immediateDeliveryTime={order.immediateDeliveryTime}
          handleDeliveryTimeChange={slot => handleDeliveryTimeChange(shopId, slot)}
        />
      ) : null}
    </>
  );
}

interface LinesProps {
  order: RenderedOrder;
  preOrderData: PreOrderRender;
  /** The title has a line below it. */
  isBelowTitle: boolean;
}

/** The items of each campaign with its gifts, then the items without a campaign. */
function Lines({ order, preOrderData, isBelowTitle }: LinesProps) {
  const { renderTradeOrderLineRspVOList: lines = [], shopBenefitGroupList: groups = [] } = order;
  // Turns keys into items, in the order of the keys. Both sides are compared as text, because a
  // key may be a number in one list and a string in the other. A key without an item gives an
  // empty array, which `flatMap` drops: with items 1 and 2, the keys 1 and "9" give only item 1.
  const find = (keys: (number | string)[] = []) =>
    keys.flatMap(key => lines.find(({ uniqueKey }) => String(uniqueKey) === String(key)) ?? []);
  // A group refers to its items by key and to its campaign through the render, so both are looked
  // up here before anything is drawn. The spread keeps the group's other fields, of which
  // `giftSelectedQty` is used below.
  const grouped = groups.map(group => ({
    ...group,
    campaign: getLiteralFieldValue(preOrderData, group.matchedShopBenefit),
    bought: find(group.tradeOrderLineSet),
    given: find(group.giftTradeOrderLineSet),
  }));
  // Holds the item objects themselves. This works because `find` returns the objects of `lines`,
  // not copies; a copy would not be recognised and its item would appear twice. With items A, B
  // and C, where a group has A as bought and C as given, only B is left for the end of the card.
  const shown = new Set(grouped.flatMap(({ bought, given }) => [...bought, ...given]));
  const item = (line: RenderedLine) => (
    <PreOrderItem key={line.uniqueKey} preOrderData={preOrderData} data={line} />
  );
  // A group whose campaign isn't found still shows its items, only without the row for the
  // campaign. `place` marks the first group, the only one that can touch the line below the title.
  return (
    <>
      {grouped.map(({ campaign, bought, given, giftSelectedQty }, place) => (
        <View key={campaign?.id} style={styles.group}>
          {campaign ? (
            <ActivityItem
              data={campaign}
              selectedQty={giftSelectedQty}
              shopType={order.shop?.shopType}
              isBelowTitle={isBelowTitle && place === 0}
            />
          ) : null}
          {bought.map(item)}
          {given.length ? (
            <View>
              {given.map((line, index) => (
                <PreOrderLineRow
                  key={line.uniqueKey}
                  preOrderData={preOrderData}
                  data={line}
                  isFirst={index === 0}
                  isLast={index === given.length - 1}
                />
              ))}
            </View>
          ) : null}
        </View>
      ))}
      {lines.filter(line => !shown.has(line)).map(item)}
    </>
  );
}

interface ActivityItemProps {
  data: MatchedCampaign;
  selectedQty?: number;
  /** Type of the shop. Same-day goods have their own cart. */
  shopType?: string;
  /**
   * The row draws a border above itself, which would otherwise appear next to the title's own
   * line.
   */
  isBelowTitle: boolean;
}

function ActivityItem({ data, selectedQty, shopType, isBelowTitle }: ActivityItemProps) {
  const { formatMessage } = useIntl();
  const { satisfied, display } = data;
  // Missing quantities count as 0, and 0 is not below 0, so a campaign without details gets no
  // button. With 1 valid gift and a limit of 2, a satisfied campaign offers the way back to the
  // cart, where the rest can be chosen.
  const { validGiftQuantity = 0, limitedQuantity = 0 } = display?.details ?? {};
  return (
    <View style={[styles.activity, isBelowTitle && styles.belowTitle]}>
      <PreOrderActivity activity={data} selected={selectedQty} />
      {satisfied && validGiftQuantity < limitedQuantity ? (
        <IconButton
          icon="back-to-cart"
          size={16}
          label={formatMessage({ id: 'payment.backToCart', defaultMessage: '返回购物车选择' })}
          onPress={() => NavigationService.returnTo('Cart', { businessType: shopType })}
        />
      ) : null}
    </View>
  );
}

const styles = createStyle({
  group: { gap: 12 },
  // Across the padding of the card.
  cut: { marginHorizontal: -12 },
  note: { minHeight: 24, paddingHorizontal: 0, paddingVertical: 0 },
  label: { text: 'quiet' },
  activity: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: '$colorBorder',
  },
  // Covers the line below the shop's name.
  belowTitle: { marginTop: -13 },
});
