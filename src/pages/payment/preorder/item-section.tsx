import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/icon/icon-button';
import { DashedLine } from '@/components/layout/dashed-line';
import { Fact, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { NavigationService } from '@/platform/navigation';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type { PreOrderRender, RenderedLine, RenderedOrder } from '@/services/types/trade/checkout';
import { formatPointNumber } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { PreOrderActivity, PreOrderItem, PreOrderLineRow } from './order-line';
import { contractOf, getLiteralFieldValue } from './rendered';
import { Subtotal } from './subtotal';

interface ItemSectionProps {
  preOrderData: PreOrderRender;
  /** Goods from abroad. */
  showTax: boolean;
  /** Bought for named people: the shop doesn't matter then, and the price is summed up below. */
  isForPeople?: boolean;
  buyerNotes: Record<string, string | undefined>;
  onNoteChange: (shopId: number, note: string) => void;
  /** Above what a shop takes off. */
  renderStages: (order: RenderedOrder) => ReactNode;
  /** Between that and the tax. */
  renderCoupons: (order: RenderedOrder) => ReactNode;
  /** After the delivery's price. */
  renderTime: (order: RenderedOrder) => ReactNode;
}

/** What is bought, on a card for each shop. */
export const ItemSection = ({ preOrderData, ...props }: ItemSectionProps) =>
  contractOf(preOrderData).renderTradeOrderTOList?.map(order => (
    <ShopCard key={order.shopId} order={order} preOrderData={preOrderData} {...props} />
  ));

function ShopCard({
  order,
  preOrderData,
  showTax,
  isForPeople,
  buyerNotes,
  onNoteChange,
  renderStages,
  renderCoupons,
  renderTime,
}: ItemSectionProps & { order: RenderedOrder }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { visibleTO = {} } = preOrderData;
  const { shopId = 0, shopDiscountAmt = 0, taxAmt = 0, shippingAmt = 0, shippingDiscountAmt = 0 } = order;
  const { renderTradeOrderLineRspVOList: lines = [], actualNeedPayPoints } = order;
  const isForPoints = lines[0]?.shopSku?.priceType === 'POINT';
  const off = (price: number) => `-${formatPriceNumber({ price })}`;

  return (
    <Section title={isForPeople ? undefined : order.shop?.shopName || order.shopName}>
      <Lines order={order} preOrderData={preOrderData} />
      {renderStages(order)}
      {shopDiscountAmt > 0 ? (
        <Fact
          label={formatMessage({ id: 'trade.preorder.table.shopDiscountLabel', defaultMessage: '店铺优惠' })}
        >
          {off(shopDiscountAmt)}
        </Fact>
      ) : null}
      {renderCoupons(order)}
      {showTax ? (
        <Fact label={formatMessage({ id: 'trade.preorder.table.shopTaxFeeLabel', defaultMessage: '税费' })}>
          {taxAmt > 0
            ? formatPriceNumber({ price: taxAmt })
            : formatMessage({ id: 'trade.preorder.table.taxFreeText', defaultMessage: '商家已包税' })}
        </Fact>
      ) : null}
      {visibleTO.shippingFeeIsVisible ? (
        <>
          <Fact
            label={formatMessage({ id: 'trade.preorder.table.shopShipFeeLabel', defaultMessage: '运费' })}
          >
            {formatPriceNumber({ price: shippingAmt })}
          </Fact>
          {shippingDiscountAmt > 0 ? (
            <Fact
              label={formatMessage({
                id: 'trade.preorder.table.shopShipDiscountLabel',
                defaultMessage: '运费优惠',
              })}
            >
              {off(shippingDiscountAmt)}
            </Fact>
          ) : null}
        </>
      ) : null}
      {renderTime(order)}
      {visibleTO.buyerNoteIsVisible ? (
        <InputItem
          value={buyerNotes[shopId] ?? ''}
          onChange={note => onNoteChange(shopId, note)}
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
      {isForPeople ? null : (
        <>
          <DashedLine circle={false} />
          <Subtotal
            count={order.skuTotalCount}
            cash={order.orderTotalAmt}
            points={isForPoints ? formatPointNumber({ point: actualNeedPayPoints }) : undefined}
          />
        </>
      )}
    </Section>
  );
}

/** First the lines of each campaign with its gifts, then those without one. */
function Lines({ order, preOrderData }: { order: RenderedOrder; preOrderData: PreOrderRender }) {
  const { renderTradeOrderLineRspVOList: lines = [], shopBenefitGroupList: groups = [] } = order;
  const find = (keys: (number | string)[] = []) => {
    const names = keys.map(String);
    return lines.filter(({ uniqueKey }) => names.includes(String(uniqueKey)));
  };
  const grouped = groups.map(group => ({
    ...group,
    campaign: getLiteralFieldValue(preOrderData, group.matchedShopBenefit),
    bought: find(group.tradeOrderLineSet),
    given: find(group.giftTradeOrderLineSet),
  }));
  const shown = new Set(grouped.flatMap(({ bought, given }) => [...bought, ...given]));
  const item = (line: RenderedLine) => (
    <PreOrderItem key={line.uniqueKey} preOrderData={preOrderData} data={line} />
  );
  return (
    <>
      {grouped.map(({ campaign, bought, given, giftSelectedQty }) => (
        <View key={campaign?.id} style={styles.group}>
          {campaign ? (
            <ActivityItem data={campaign} selectedQty={giftSelectedQty} shopType={order.shop?.shopType} />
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
  /** Of the shop: goods of the same day have a cart of their own. */
  shopType?: string;
}

function ActivityItem({ data, selectedQty, shopType }: ActivityItemProps) {
  const { formatMessage } = useIntl();
  const { satisfied, display } = data;
  const { validGiftQuantity = 0, limitedQuantity = 0 } = display?.details ?? {};
  return (
    <View style={styles.activity}>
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
  note: { minHeight: 24, paddingHorizontal: 0, paddingVertical: 0 },
  label: { text: 'quiet' },
  activity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
});
