/*
 * Loads one coupon by the id from the route and shows its facts as labelled lines, followed by its
 * notes if it has some. `Facts` turns the record into a list of lines and renders those that have
 * a value, so absent data needs no special case. Codes for type and status are translated through
 * the tables, while `useTerms` words the discount and its conditions for the current locale.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { Fact, Section } from '@/components/page/section';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { postApiCouponWebCouponQueryCouponDetail } from '@/services/coupon';
import type { CouponInstanceDetail } from '@/services/types/coupon';
import type { CodeTable } from '@/utils/constants/code-table';
import { useRecord } from '@/utils/hooks/use-record';
import { percentOff } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';

export const params = { id: needed(text) };

/**
 * Label of the action that leads to the user's coupons when this one isn't found.
 */
const MY_COUPONS = { id: 'member.coupon.myCoupon', defaultMessage: '我的优惠券' } as const;

/** Shows a coupon and the order that has used it. */
export default function CouponDetail() {
  const { formatMessage } = useIntl();
  const { id } = useRouteParams(params);
  // Without an id no query is passed to the hook.
  const coupon = useRecord(
    postApiCouponWebCouponQueryCouponDetail,
    id ? { couponInstanceId: id } : undefined,
  );
  return (
    <PageContainer title={formatMessage({ id: 'member.coupon.detail', defaultMessage: '优惠券详情' })}>
      <RecordView
        record={coupon}
        notFound={reason => <StartOver to="MyCoupon" text={reason} action={MY_COUPONS} />}
      >
        {detail => (
          <ScrollView style={styles.page} contentContainerStyle={styles.content}>
            <Facts coupon={detail} />
            {detail.notes ? (
              <Section
                title={formatMessage({ id: 'member.coupon.instructions', defaultMessage: '使用须知' })}
              >
                <Text style={styles.notes}>{detail.notes}</Text>
              </Section>
            ) : null}
          </ScrollView>
        )}
      </RecordView>
    </PageContainer>
  );
}

/**
 * Keys are the values of `couponTypeDict`. A new type needs an entry here to get a translated
 * name.
 */
const TYPES: CodeTable<MessageDescriptor> = {
  CASH: { id: 'member.coupon.type.cash', defaultMessage: '现金券' },
  DISCOUNT: { id: 'member.coupon.type.discount', defaultMessage: '折扣券' },
  SHIPPING: { id: 'member.coupon.type.shipping', defaultMessage: '运费优惠券' },
  ITEM: { id: 'member.coupon.type.item', defaultMessage: '实物兑换券' },
};

/**
 * Keys are the values of `status`, looked up in the same way as the types.
 */
const STATES: CodeTable<MessageDescriptor> = {
  NOTUSE: { id: 'member.coupon.status.open', defaultMessage: '未使用' },
  USE: { id: 'member.coupon.status.used', defaultMessage: '已使用' },
  INVALID: { id: 'member.coupon.status.expired', defaultMessage: '已失效' },
  FREEZE: { id: 'member.coupon.status.frozen', defaultMessage: '已冻结' },
  PART_USE: { id: 'member.coupon.status.partlyUsed', defaultMessage: '部分已使用' },
};

interface Line {
  label: MessageDescriptor;
  /**
   * A line without a value, or with an empty one, is left out.
   */
  value?: string;
  /**
   * Offers to copy the value exactly as it is displayed.
   */
  canCopy?: boolean;
}

function Facts({ coupon }: { coupon: CouponInstanceDetail }) {
  const { formatMessage } = useIntl();
  const { discountOf, conditionOf } = useTerms();
  /** Returns the text of a code, or the code itself if it is unknown. */
  const textOf = (table: CodeTable<MessageDescriptor>, code = '') => {
    // A missing code falls back to an empty text, which has no entry and is returned as is, so its
    // line is hidden.
    const message = table[code];
    return message ? formatMessage(message) : code;
  };
  const { couponInstanceId, couponTypeDict, discount, status, channels } = coupon;
  // The order here is the order on the page. Label ids serve as React keys and must stay unique.
  // The instance id is turned into text for display and copying, and of several channels only the
  // first is named.
  const lines: Line[] = [
    {
      label: { id: 'member.coupon.type', defaultMessage: '优惠券类型' },
      value: textOf(TYPES, couponTypeDict),
    },
    { label: { id: 'member.coupon.discount', defaultMessage: '优惠折扣' }, value: discountOf(discount) },
    { label: { id: 'member.coupon.condition', defaultMessage: '优惠条件' }, value: conditionOf(discount) },
    {
      label: { id: 'member.coupon.number', defaultMessage: '优惠券编码' },
      value: couponInstanceId ? String(couponInstanceId) : undefined,
      canCopy: true,
    },
    {
      label: { id: 'member.coupon.code', defaultMessage: '优惠券券码' },
      value: coupon.couponCode,
      canCopy: true,
    },
    { label: { id: 'member.coupon.status', defaultMessage: '状态' }, value: textOf(STATES, status) },
    { label: { id: 'member.coupon.sendTime', defaultMessage: '发放时间' }, value: coupon.sendTime },
    { label: { id: 'member.coupon.usedOn', defaultMessage: '使用时间' }, value: coupon.useTime },
    { label: { id: 'member.coupon.validPeriod', defaultMessage: '有效期' }, value: coupon.validPeriod },
    {
      label: { id: 'member.coupon.orderNo', defaultMessage: '订单号' },
      value: coupon.useOrderNo,
      canCopy: true,
    },
    {
      label: { id: 'member.coupon.channel', defaultMessage: '来源渠道' },
      value: channels?.[0]?.channelName,
    },
    {
      label: { id: 'member.coupon.outerOrderNo', defaultMessage: '渠道订单号' },
      value: coupon.outerOrderNo,
      canCopy: true,
    },
  ];
  // The separator is drawn above a line, so the first entry of the list goes without one.
  return (
    <Section
      title={formatMessage({ id: 'member.coupon.name', defaultMessage: '优惠券名称' })}
      aside={<Text style={styles.name}>{coupon.couponName}</Text>}
    >
      {lines.map(({ label, value, canCopy }, index) =>
        value ? (
          <View key={label.id} style={index > 0 && styles.line}>
            <Fact label={formatMessage(label)} copy={canCopy ? value : undefined}>
              {value}
            </Fact>
          </View>
        ) : null,
      )}
    </Section>
  );
}

/** Returns functions that describe a coupon's discount and its conditions. */
function useTerms() {
  // `locale` decides how conditions are joined and how their amounts are formatted, as Chinese
  // differs from the other languages in both.
  const { formatMessage, formatPriceNumber, locale } = useIntl();

  // The default lets a coupon without a discount pass through and end with undefined, which hides
  // the line.
  function discountOf({ discountMethodDict, discountValue }: CouponInstanceDetail['discount'] = {}) {
    // The same number has two meanings: a rate if the method is 'DISCOUNT', otherwise an amount of
    // money.
    const { fee } = discountValue ?? {};
    // Compares with undefined instead of testing for a falsy value, because 0 is a valid fee with
    // a text of its own below.
    if (fee === undefined) return undefined;
    // A missing method is treated as an amount too.
    if (discountMethodDict !== 'DISCOUNT')
      return formatPriceNumber({ price: fee, isSimple: true, needComma: false });
    // Must come before the rate text, which would read "0折" for a voucher.
    if (fee === 0) return formatMessage({ id: 'flights.coupon.voucher', defaultMessage: '兑换券' });
    const percent = percentOff(fee);
    // Passes both the rate and the percentage, so each translation can use the one that suits its
    // language. The default text uses the rate: a fee of 8 reads "8折".
    return formatMessage(
      { id: 'flights.fare.discount', defaultMessage: '{discount}折' },
      { discount: fee, percent },
    );
  }

  // Joins the thresholds into one sentence. Unlike `discountOf` it returns a text even without
  // data, so the condition line is shown for each coupon.
  function conditionOf({ discountThresholds = [] }: CouponInstanceDetail['discount'] = {}) {
    // `flatMap` drops thresholds of an unknown kind, since their empty array adds nothing to the
    // parts. A missing value counts as 0.
    const parts = discountThresholds.flatMap(({ thresholdDict, thresholdValue = 0 }) => {
      if (thresholdDict === 'AMOUNT') {
        const fee = formatPriceNumber({
          price: thresholdValue,
          needComma: false,
          isPrefix: locale !== 'zh-CN',
        });
        return formatMessage({ id: 'common.couponItem.overAmount', defaultMessage: '满{fee}可用' }, { fee });
      }
      // A 'QUANTITY' threshold of 2 gives "满2件可用" in the default text.
      return thresholdDict === 'QUANTITY'
        ? formatMessage(
            { id: 'common.couponItem.overQuantity', defaultMessage: '满{quantity}件可用' },
            { quantity: thresholdValue },
          )
        : [];
    });
    // Two parts are linked by "且" in Chinese and by a comma elsewhere. With no parts the joined
    // text is empty, so `||` moves on to the text for no threshold; `??` would keep the empty
    // text.
    return (
      parts.join(locale === 'zh-CN' ? '且' : ', ') ||
      formatMessage({ id: 'member.coupon.noThreshold', defaultMessage: '无门槛' })
    );
  }
  return { discountOf, conditionOf };
}

/**
 * The automatic left margin pushes the name to the right edge, and shrinking lets a long name wrap
 * beside the section title.
 */
const styles = createStyle({
  page: { flex: 1, backgroundColor: '$colorBackground' },
  content: { gap: 12, padding: 12 },
  name: { text: 'body', flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
  line: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
  notes: { text: 'quiet' },
});
