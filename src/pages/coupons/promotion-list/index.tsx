/*
 * Lets the user pick gifts or discounted items for a campaign and sends the selection to the cart.
 * The cart hands over the campaign, the allowance and the gifts already taken; with these the page
 * loads the offers and passes them to Choice. Choice keeps only the user's changes and derives the
 * rows, the count and the request from them on each render. Confirming adds the ticked items, or
 * deletes the earlier gifts if none is ticked, and then leaves the page.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, type Reader, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import { postApiItemShopSkuEffectScope } from '@/services/item';
import { postApiTradeCartBatchDelete, postApiTradeCartCampaignBatchAdd } from '@/services/trade';
import type { CampaignSku } from '@/services/types/item-detail';
import type { CampaignDisplay } from '@/services/types/trade/campaigns';
import type { GiftLineInfo } from '@/services/types/trade/cart';
import { ACTIVITY_KEY_TYPE } from '@/utils/constants/promotions';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { type Changes, countOf, toGifts } from './choice';
import { GiftRow } from './gift-row';

/**
 * Typed as unknown because the page never looks inside the value and only passes it on.
 */
const unchanged: Reader<unknown> = value => value;

export const params = {
  campaignId: text,
  discountId: text,
  validContentId: text,
  /** Returned to the back end as the cart received it. */
  lastMatchedStep: unchanged,
  /** Ids of the cart lines that qualify for the offer, separated by commas. */
  cartLineIds: text,
  /** Only the cart can set these, because they determine how much the user may select. */
  display: handedOver<CampaignDisplay>(),
  giftLineInfoList: handedOver<GiftLineInfo[]>(),
};

/** Selects the gifts or the discounted items that the cart qualifies for. */
export default function PromotionList() {
  const { formatMessage } = useIntl();
  const { campaignId, discountId, validContentId, lastMatchedStep, cartLineIds, display, giftLineInfoList } =
    useRouteParams(params);
  const { user } = useCommonData();
  // Tells the two kinds of offer apart. It sets the title, the prices in the rows, the wording of
  // the limit message, and the price and source type that are sent.
  const hasSpecialPrice = display?.key === ACTIVITY_KEY_TYPE.exchange;
  // An empty gift list counts as present, since an empty array is truthy, so a first visit without
  // gifts in the cart works. If one of the four is missing, the page leads back to the cart.
  // TypeScript also narrows the four values through this constant, which the JSX below relies on.
  const isOpen = campaignId && discountId && display && giftLineInfoList;
  // Hooks must run on every render, so the condition is in the argument and not around the call.
  const offers = useRecord(
    postApiItemShopSkuEffectScope,
    isOpen
      ? {
          benefitDiscountTO: { id: campaignId, discount: { id: discountId } },
          id: campaignId,
          discountContentId: validContentId,
          buyerId: user?.id,
          lastMatchedStep,
        }
      : undefined,
  );
  // Needed in two places: for a record that RecordView treats as empty, and for an answer whose
  // list of offers is missing or has no rows.
  const nothing = (
    <Empty
      imgOpt={{ img: require('@/images/empty/search.png'), width: 160, height: 160 }}
      emptyLabel={<FormattedMessage id="trade.promotion.nothing" defaultMessage="什么都没有~" />}
    />
  );

  return (
    <PageContainer
      title={
        hasSpecialPrice
          ? formatMessage({ id: 'trade.promotion.exchange.valueExchange', defaultMessage: '超值换购' })
          : formatMessage({ id: 'trade.promotion.gift.title', defaultMessage: '选择赠品' })
      }
    >
      {isOpen ? (
        <RecordView record={offers} empty={nothing}>
          {({ shopSkuRenderExtList: rows = [] }) =>
            rows.length ? (
              <Choice
                offers={rows}
                inCart={giftLineInfoList}
                allowance={Number(display.details?.discount) || 0}
                campaignId={campaignId}
                qualifyingLineIds={cartLineIds?.split(',') ?? []}
                hasSpecialPrice={hasSpecialPrice}
              />
            ) : (
              nothing
            )
          }
        </RecordView>
      ) : (
        <StartOver to="Cart" />
      )}
    </PageContainer>
  );
}

/**
 * The values come prepared from the page. An allowance such as '2' has become the number 2, and a
 * missing or unreadable one 0, with which no ticked item can be confirmed. The line ids '1,2' have
 * become ['1', '2'], or an empty list if there were none.
 */
interface ChoiceProps {
  offers: CampaignSku[];
  /**
   * Serves twice: it preselects the gifts with their quantities, and it names the lines to delete
   * if the user deselects everything.
   */
  inCart: GiftLineInfo[];
  /** Maximum total quantity. */
  allowance: number;
  campaignId: string;
  qualifyingLineIds: string[];
  hasSpecialPrice: boolean;
}

function Choice({ offers, inCart, allowance, campaignId, qualifyingLineIds, hasSpecialPrice }: ChoiceProps) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // Holds only what the user touched, by gift id. Anything else keeps coming from the cart, or
  // from the default of 1 for a gift that isn't there, so ticking a box doesn't fix its quantity.
  const [changes, setChanges] = useState<Changes>({});
  const gifts = toGifts(offers, inCart, changes);
  const count = countOf(gifts);
  // The limit applies to the sum of all ticked gifts, which the limits per gift don't cover. With
  // an allowance of 2, one gift of 1 and another of 2 make 3, which is too much, while exactly 2
  // is accepted. The selection isn't cut back: the user sees the excess in the foot bar, and the
  // button is disabled until it is gone.
  const isTooMuch = count > allowance;

  // biome-ignore lint/correctness/useExhaustiveDependencies: repeats the message for each quantity that is too high
  useEffect(() => {
    // The count is a dependency, so going from 3 to 4 with an allowance of 2 shows the message
    // again, although isTooMuch stays true.
    if (!isTooMuch) return;
    const values = { maxQuantity: allowance };
    Toast.info(
      hasSpecialPrice
        ? formatMessage(
            {
              id: 'trade.promotion.exchange.canOnlyChooseAtMost',
              defaultMessage: '已超出换购数量，换购数量为{maxQuantity}件',
            },
            values,
          )
        : formatMessage(
            {
              id: 'trade.promotion.gift.canOnlyChooseAtMost',
              defaultMessage: '已超出赠品数量，赠品数量为{maxQuantity}件',
            },
            values,
          ),
      2,
    );
  }, [count, allowance, hasSpecialPrice]);

  // The order matters: if a request rejects, neither the success message nor leave() is reached,
  // so the user stays here with the selection intact and can try again.
  const [confirm, isSending] = useSubmit(async () => {
    // Uses the derived gifts and not the raw changes, so the quantities sent are the limited ones
    // on the screen.
    const chosen = gifts.filter(({ isChosen }) => isChosen);
    if (chosen.length) {
      // The offer's id is sent as shopSkuId, whereas toGifts finds cart lines by skuId. The two
      // must not be swapped. Gifts are sent with a price of 0, whatever price the offer carries.
      await postApiTradeCartCampaignBatchAdd({
        campaignCartLineList: chosen.map(({ id, quantity, businessDiscountPrc }) => ({
          selectShopCampaign: campaignId,
          skuQty: quantity,
          snapshotPrc: hasSpecialPrice ? businessDiscountPrc : 0,
          shopSkuId: id,
        })),
        cartLineIds: qualifyingLineIds,
        sourceType: hasSpecialPrice ? 'PREFERENTIAL_EXCHANGE' : 'PREFERENTIAL_GIFT',
      });
      Toast.success(
        formatMessage({ id: 'trade.payResult.addShoppingSuccess', defaultMessage: '加入购物车成功' }),
        1,
      );
    } else {
      // Nothing is ticked, which is a valid choice: it gives back the gifts taken earlier. The
      // deletion names only the lines from the handed-over gift list, so the qualifying items
      // stay.
      const cartLineIds = inCart.map(({ cartLineId }) => cartLineId);
      await postApiTradeCartBatchDelete({ cartLineIds, needRefreshCart: false });
    }
    leave();
  });

  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {gifts.map(gift => (
          <GiftRow
            key={gift.id}
            gift={gift}
            hasSpecialPrice={hasSpecialPrice}
            onChange={change => setChanges(old => ({ ...old, [gift.id]: { ...old[gift.id], ...change } }))}
          />
        ))}
      </ScrollView>
      <FootBar
        sum={
          <Text style={[styles.count, isTooMuch && styles.over]}>
            {formatMessage(
              {
                id: 'trade.promotion.exchange.footer',
                defaultMessage: '已选择{currentPurchaseNum}/{purchaseLimit}件',
              },
              { currentPurchaseNum: count, purchaseLimit: allowance },
            )}
          </Text>
        }
      >
        <Button type="primary" disabled={isTooMuch} onPress={confirm}>
          {formatMessage({ id: 'common.helper.confirm', defaultMessage: '确定' })}
        </Button>
      </FootBar>
      <Loading toast visible={isSending} />
    </>
  );
}

const styles = createStyle({
  page: { flex: 1, backgroundColor: '$colorBackground' },
  content: { gap: 8, padding: 12 },
  count: { text: 'body' },
  over: { color: '$primaryColorRed' },
});
