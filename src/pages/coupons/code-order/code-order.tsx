/*
 * Collects one or more codes, looks up each complete one on the server, then redeems them together
 * and opens the order page. The rows in state are the single source: helpers from `./codes` derive
 * from them the problem of each row and whether the exchange button is enabled. Typing goes
 * through `change`, which stores the text first and later writes the lookup result to the same
 * row. The exchange button hands the codes to `receive`, and the product and coupons it returns
 * become parameters of the order page.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { CommonImage } from '@/components/image/common-image';
import type { PictureSource } from '@/components/image/pure-image';
import { DashedLine } from '@/components/layout/dashed-line';
import { ScrollView } from '@/components/layout/scroll-view';
import { NoticeBox } from '@/components/page/notice-box';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiCouponWebCouponPagingDyCoupon } from '@/services/coupon';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { quietly } from '@/services/quietly';
import { isUnauthorized, RequestError } from '@/services/request-error';
import type { ReceivedProduct } from '@/services/types/coupon';
import type { CouponChoices } from '@/services/types/trade/checkout';
import { ORDER_SOURCE } from '@/utils/constants/trade';
import { errorModal } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { CodeField } from './code-field';
import { type CodeRow, codeOf, isComplete, isLoading, problemOf, withResult } from './codes';

/**
 * Shared by the page and the dashed line, so that the line's ground matches the colour around the
 * box.
 */
const BACKGROUND = '#8EB2F8';

/** The product to order for the codes, and the coupons that pay for it. */
export interface Received {
  /**
   * Needs an id of its own and an item with both an id and a shop id. If one is missing, no order
   * is opened.
   */
  product?: ReceivedProduct;
  coupons?: CouponChoices;
}

interface CodeOrderProps {
  title: string;
  /** Background at the top of the page. */
  picture: PictureSource;
  notice: string;
  placeholder: string;
  /**
   * Covers an incomplete code, a lookup without a result and a lookup error that can't be retried.
   */
  invalid: string;
  /** Text before the places of departure. */
  from?: string;
  /** Only accepts codes from this seller. */
  channel?: string;
  /**
   * Set this together with `channel`: it is the result of `problemOf` for another seller, where
   * undefined means that there is no problem.
   */
  wrongChannel?: string;
  /**
   * Defaults to 1, which leaves out the add button and the remove action.
   */
  maxCodes?: number;
  /**
   * Each text is also the React key of its line, so the texts must differ.
   */
  tips: string[];
  /** Redeems the codes, which can't be undone. */
  receive: (codes: string[]) => Promise<Received>;
  businessType: string;
  saleType: string;
}

/** Redeems codes that were bought elsewhere and opens the order of a flight product. */
export function CodeOrder(props: CodeOrderProps) {
  useLoginOnly();
  const {
    title,
    picture,
    notice,
    placeholder,
    from,
    maxCodes = 1,
    tips,
    receive,
    businessType,
    saleType,
  } = props;
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // Id given to the newest row. Ids aren't reused after a row is removed, so a late lookup result
  // can't land in a row that was added afterwards.
  const lastId = useRef(1);
  const [rows, setRows] = useState<CodeRow[]>([{ id: 1, text: '' }]);
  const elsewhere = formatMessage({
    id: 'member.code.elsewhere',
    defaultMessage: '该券码不适用于本页面兑换，请前往我的优惠券兑换',
  });
  // Has the same order and length as `rows`, because the fields below read their problem by index.
  const problems = rows.map(row => problemOf(row, { ...props, elsewhere }));
  // Loading needs its own test: a complete code without a result has no problem yet. A row with 14
  // characters and a pending lookup would otherwise enable the button.
  const canExchange = !rows.some(isLoading) && !problems.some(Boolean);

  async function change(id: number, text: string) {
    // The new row has no `found`, so the result for the previous text is dropped and a complete
    // code counts as loading again.
    const row: CodeRow = { id, text };
    // Builds on the latest rows instead of those of this render, as lookups for other rows may
    // finish in between.
    setRows(old => old.map(each => (each.id === id ? row : each)));
    if (!isComplete(row)) return;
    try {
      const scope = emptyToUndefined(await postApiCouponWebCouponPagingDyCoupon({ couponCode: codeOf(row) }));
      // An undefined scope still sets `found`, which ends the loading state and marks the code as
      // invalid. If the user has edited the code meanwhile, `withResult` leaves the row alone.
      setRows(old => withResult(old, row, { scope }));
    } catch (error) {
      if (!(error instanceof RequestError)) throw error;
      // Keeps the error in the row, where `problemOf` picks the text: a load failure if it can be
      // retried, else the invalid text.
      setRows(old => withResult(old, row, { error }));
    }
  }
  function add() {
    // Testing for equality is enough because rows are added one at a time, starting from one. With
    // `maxCodes` 3, two presses give three rows and the next one shows the message.
    if (rows.length === maxCodes) {
      return Toast.info(
        formatMessage(
          { id: 'member.code.tooMany', defaultMessage: '最多添加{most}个券码' },
          { most: maxCodes },
        ),
      );
    }
    lastId.current += 1;
    setRows([...rows, { id: lastId.current, text: '' }]);
  }

  // Duplicates are refused before `receive` is called, since redeeming can't be undone.
  const [exchange, isExchanging] = useSubmit(async () => {
    const showError = (text: string) =>
      errorModal(formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }), text);
    // Spaces are removed first, so the same code typed with different spacing counts as a
    // duplicate.
    const codes = rows.map(codeOf);
    // For the codes A, B, A the set has 2 entries and the list 3, so the exchange stops here.
    if (new Set(codes).size < codes.length) {
      showError(formatMessage({ id: 'member.code.twice', defaultMessage: '请勿重复输入抖音发放的券码' }));
      return;
    }
    try {
      const { product, coupons } = await quietly(() => receive(codes));
      const { id, item } = product ?? {};
      if (!id || !item?.id || !item.shopId) return showError(elsewhere);
      // Orders one unit however many codes were redeemed: with three codes both quantities are
      // still 1.
      leave(() =>
        NavigationService.navigate('PreOrderV2', {
          purchase: {
            orderLineList: [{ shopSkuId: id, tradeQty: 1, orderedQty: 1, businessType }],
            orderSource: ORDER_SOURCE.pdp,
            tradeType: 'bbc',
          },
          coupons,
          saleType,
        }),
      );
    } catch (error) {
      // An unauthorized error gets no dialog here. Each error is thrown on, so `useSubmit` sees
      // the failure too.
      if (error instanceof RequestError && !isUnauthorized(error)) showError(error.message);
      throw error;
    }
  });

  // Fields are keyed by row id, not by index, so removing a row in the middle doesn't move the
  // state of one field to another.
  return (
    <PageContainer title={title}>
      <View style={styles.page}>
        <CommonImage source={picture} style={styles.sky} />
        <View style={styles.box}>
          <NoticeBox icon="icon-tixingshixin">{notice}</NoticeBox>
          <ScrollView contentContainerStyle={styles.content}>
            {rows.map((row, index) => (
              <CodeField
                key={row.id}
                row={row}
                number={index + 1}
                problem={problems[index]}
                onChange={text => change(row.id, text)}
                onRemove={maxCodes > 1 ? () => setRows(rows.filter(each => each !== row)) : undefined}
                isOnly={rows.length === 1}
                placeholder={placeholder}
                from={from}
              />
            ))}
            <View style={styles.buttons}>
              {maxCodes > 1 ? (
                <Button type="secondary" size="large" capsule icon="add-to" onPress={add}>
                  {formatMessage({ id: 'member.code.add', defaultMessage: '添加券码' })}
                </Button>
              ) : null}
              <Button type="primary" size="large" capsule disabled={!canExchange} onPress={exchange}>
                {formatMessage({ id: 'member.code.exchange', defaultMessage: '去兑换' })}
              </Button>
            </View>
            <DashedLine ground={BACKGROUND} style={styles.cut} />
            <Tips>
              {tips.map(tip => (
                <Text key={tip} style={styles.tip}>
                  {tip}
                </Text>
              ))}
            </Tips>
          </ScrollView>
        </View>
      </View>
      <Loading toast visible={isExchanging} />
    </PageContainer>
  );
}

const Tips = ({ children }: { children: ReactNode }) => (
  <View style={styles.tips}>
    <FormattedMessage id="member.code.tips" defaultMessage="温馨提示" style={styles.title} />
    {children}
  </View>
);

/**
 * The picture is positioned absolutely and takes no space; the top margin of the box keeps part of
 * it visible. Its height is 0.437 of its width, so about 164 at a width of 375. The negative
 * margin of `cut` cancels the padding of `content`, which lets the dashed line reach the edges of
 * the box.
 */
const styles = createStyle({
  page: { flex: 1, backgroundColor: BACKGROUND },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, width: '100%', aspectRatio: 1 / 0.437 },
  box: {
    flex: 1,
    marginTop: 112,
    marginHorizontal: 12,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  content: { gap: 4, padding: 12 },
  buttons: { gap: 12, marginTop: 8 },
  cut: { marginTop: 30, marginHorizontal: -12 },
  tips: { gap: 4 },
  title: { text: 'title' },
  tip: { text: 'note' },
});
