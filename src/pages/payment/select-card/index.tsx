/*
 * Lets the user pick gift cards for an order and hands the picked list back to the page that
 * asked. The route supplies the last price request, the benefit lists it produced and the cards
 * already picked. Each tap sends a full candidate list through the pricing call, and that answer
 * refreshes both tabs and decides whether the candidate becomes the current choice. Binding a new
 * card goes through a confirmation and then the same pricing path, so the lists are fetched again.
 * Confirm returns only the card entries, not the other benefits in the request.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { CardItem } from '@/components/gift-card/card-item';
import { CardList } from '@/components/gift-card/card-list';
import { ExchangeInput } from '@/components/gift-card/exchange-input';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Tabs } from '@/kit/tabs/tabs';
import { Toast } from '@/kit/toast/toast';
import type { BenefitParam, GiftCardEntry, PreOrderRender } from '@/services/types/trade/checkout';
import { BENEFIT_TYPE, OPERATION_PROMOTION_TYPE } from '@/utils/constants/trade';
import { showConfirmDialog } from '@/utils/dialogs';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { type PriceRequest, toCardChoice } from '../preorder/choices';
import { render } from '../preorder/use-rendering';

interface Pricing {
  /** The last price request. */
  priceRequest: PriceRequest;
  /**
   * Fills the two tabs until the first pricing answer arrives on this page.
   */
  benefitInfo: PreOrderRender['benefitInfo'];
  selectedCards: BenefitParam[];
}

export const params = {
  pricing: needed(handedOver<Pricing>()),
  choice: needed(choiceOf<BenefitParam[]>()),
};

/** Chooses gift cards for an order. Each choice updates the price. */
export default function SelectCard() {
  const { formatMessage } = useIntl();
  const { pricing } = useRouteParams(params);
  // The hooks that need pricing data live in a child, so its state is first set up when the data
  // is there; without it the user is sent to start over.
  return (
    <PageContainer title={formatMessage({ id: 'trade.selectCard.pageTitle', defaultMessage: '选择礼品卡' })}>
      {pricing ? <Cards {...pricing} /> : <StartOver />}
    </PageContainer>
  );
}

function Cards({ priceRequest, selectedCards, ...given }: Pricing) {
  const { formatMessage } = useIntl();
  const choose = useAnswer(useRouteParams(params).choice);
  // Seeded once on mount; later changes to the prop would not reach this state.
  const [chosen, setChosen] = useState(selectedCards);
  const pricing = useLatestAnswer((cards: BenefitParam[]) => {
    // The request may still hold earlier card entries, so they are dropped and replaced by the
    // candidate list. With [card 1, other 2] in the request and [card 3] as candidate, [card 3,
    // other 2] is sent.
    const others = priceRequest.benefitParams?.filter(({ benefitType }) => benefitType !== BENEFIT_TYPE.card);
    const extraParam = { currentPromotionType: OPERATION_PROMOTION_TYPE.card };
    return render({ ...priceRequest, benefitParams: [...cards, ...(others ?? [])], extraParam });
  });
  // Once an answer exists it replaces the given lists entirely: an answer with no benefitInfo
  // shows two empty tabs rather than the old ones.
  const { availableList = [], unavailableList = [] } = (pricing.answer ?? given).benefitInfo ?? {};

  /** A choice counts only once it was priced. */
  async function price(cards: BenefitParam[]) {
    if (await pricing.ask(cards)) setChosen(cards);
  }
  // The checked flag comes from the priced list, while the edit is made on the chosen list. With A
  // chosen, tapping unchecked B prices [A, B], and tapping checked A prices []. An entry without
  // an activity counts as unchecked and is added with activity id 0.
  const check = ({ benefitId, activity = { id: 0 } }: GiftCardEntry) =>
    price(
      activity.checked
        ? chosen.filter(each => each.benefitId !== benefitId)
        : [...chosen, toCardChoice(benefitId, activity)],
    );

  // Repricing reuses the unchanged choice, so a newly bound card can show up in the tabs but is
  // not selected. A failed exchange still rejects after the repricing, unless the repricing throws
  // too, in which case that error takes its place.
  const [bind, isBinding] = useSubmit(async (exchange: () => Promise<unknown>) => {
    try {
      await exchange();
      Toast.success(
        formatMessage({
          id: 'trade.selectCard.bindSuccessfully',
          defaultMessage: '绑定成功！礼品卡已发放到您的账户中',
        }),
        1,
      );
    } finally {
      // The card may be bound even if no answer came.
      await price(chosen);
    }
  });
  // Receives the exchange as a function, so nothing is sent until the user confirms.
  const askToBind = (exchange: () => Promise<unknown>) =>
    showConfirmDialog(
      formatMessage({
        id: 'trade.selectCard.bindModal.title',
        defaultMessage: '是否将当前礼品卡绑定到本账户，绑定到本账户将不能更改！只能使用本账户消费',
      }),
      undefined,
      () => bind(exchange),
      { okText: formatMessage({ id: 'common.ask.add', defaultMessage: '确定' }), activeOk: true },
    );

  const list = {
    keyExtractor: ({ benefitId }: GiftCardEntry) => String(benefitId),
    contentContainerStyle: styles.cards,
  };
  // Confirm stays disabled while a price is pending, since the chosen list does not yet include
  // the latest tap.
  return (
    <>
      <ExchangeInput type="card" onExchange={askToBind} style={styles.input} />
      <View style={styles.fill}>
        <Tabs
          tabs={[
            { title: formatMessage({ id: 'trade.selectCard.tab.canUse', defaultMessage: '可使用' }) },
            { title: formatMessage({ id: 'trade.selectCard.tab.cantUse', defaultMessage: '不可使用' }) },
          ]}
          style={styles.fill}
        >
          <CardList
            {...list}
            data={availableList}
            renderItem={({ item }) => (
              <CardItem
                item={toCard(item)}
                hasCheck
                handleCheck={() => check(item)}
                wrapStyle={styles.card}
              />
            )}
          />
          <CardList
            {...list}
            data={unavailableList}
            renderItem={({ item }) => <CardItem item={toCard(item)} type="invalid" wrapStyle={styles.card} />}
          />
        </Tabs>
      </View>
      <FootBar>
        <Button type="primary" disabled={pricing.loading} onPress={() => choose(chosen)}>
          {formatMessage({ id: 'common.action.confirm', defaultMessage: '确定' })}
        </Button>
      </FootBar>
      <Loading toast visible={pricing.loading || isBinding} />
    </>
  );
}

/**
 * Lifts the usage fields to the top level for the card view. Spread last, they win over entry
 * fields of the same name; when there is no usage info, nothing is added.
 */
const toCard = ({ benefitUsageInfo, ...entry }: GiftCardEntry) => ({
  id: entry.benefitId,
  ...entry,
  ...benefitUsageInfo,
});

/**
 * Each card brings its own bottom margin of 12, so the list drops its bottom padding to leave a
 * gap of 12 at the end instead of 24.
 */
const styles = createStyle({
  fill: { flex: 1 },
  input: { padding: 12, backgroundColor: '$white' },
  cards: { padding: 12, paddingBottom: 0 },
  card: { marginBottom: 12 },
});
