/*
 * Shows gift cards in two tabs, usable and unusable, and binds a new card to the account. The
 * `history` argument of the pagination is the page's only record of the chosen tab: it selects the
 * tab, goes into the arguments of the list and sets the look of the cards. A code entered above
 * the tabs passes through a confirmation before the exchange runs, and a successful exchange
 * renews both the list and the counts.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { CardItem } from '@/components/gift-card/card-item';
import { CardList } from '@/components/gift-card/card-list';
import { ExchangeInput } from '@/components/gift-card/exchange-input';
import { PagedList } from '@/components/list/paged-list';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Tabs } from '@/kit/tabs/tabs';
import { Toast } from '@/kit/toast/toast';
import { getCardList, getCardSummary } from '@/services/promotion';
import type { GiftCardCounts } from '@/services/types/promotion';
import { showConfirmDialog } from '@/utils/dialogs';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { refetchTogether } from '../refetch-together';

/**
 * Kept outside the component, so each render passes the same object. `history: false` opens the
 * usable tab.
 */
const INITIAL_ARGS = { pageSize: 5, history: false };

/** Lists the user's gift cards, and adds new ones. */
export default function ShoppingCard() {
  const { formatMessage } = useIntl();
  const counts = useRecord(getCardSummary, {}, { hasToast: true });
  const cards = usePagination({ getData: getCardList, initArgs: INITIAL_ARGS });

  // Without an answer the tab shows its bare name rather than a count of 0. With 1 expired and 1
  // used card, the second tab's title ends in `(2)`.
  const titleOf = (name: string, count: (summary: GiftCardCounts) => number) => ({
    title: counts.answer ? `${name}(${count(counts.answer)})` : name,
  });

  const [bind, isBinding] = useSubmit(async (exchange: () => Promise<unknown>) => {
    // If this throws, neither the message nor the refreshes below run, so the list stays as it
    // was.
    await exchange();
    Toast.success(
      formatMessage({
        id: 'member.shoppingCard.bindSuccessfully',
        defaultMessage: '绑定成功！礼品卡已发放到您的账户中',
      }),
    );
    // `'init'` also leaves the unusable tab: after binding from there, the test expects the usable
    // tab to be selected, with the new card in it.
    cards.refresh('init');
    counts.refresh();
  });
  // `exchange` isn't called here but handed on, so cancelling the dialog sends nothing.
  const askToBind = (exchange: () => Promise<unknown>) =>
    showConfirmDialog(
      formatMessage({
        id: 'member.shoppingCard.ifBindGiftCard',
        defaultMessage: '是否将当前礼品卡绑定到本账户，绑定到本账户将不能更改！只能使用本账户消费',
      }),
      undefined,
      () => bind(exchange),
      { okText: formatMessage({ id: 'common.ask.add', defaultMessage: '确定' }), activeOk: true },
    );

  return (
    <PageContainer
      title={formatMessage({ id: 'member.shoppingCard.myGiftCard', defaultMessage: '我的礼品卡' })}
    >
      <View style={styles.head}>
        <ExchangeInput type="card" onExchange={askToBind} style={styles.input} />
        <Tabs
          tabs={[
            titleOf(
              formatMessage({ id: 'order.preorder.canUse', defaultMessage: '可使用' }),
              ({ availableCount = 0 }) => availableCount,
            ),
            titleOf(
              formatMessage({ id: 'order.preorder.cantUse', defaultMessage: '不可使用' }),
              ({ expiredCount = 0, usedCount = 0 }) => expiredCount + usedCount,
            ),
          ]}
          page={cards.args.history ? 1 : 0}
          onChange={index => cards.setArgs({ history: index === 1 })}
        />
      </View>
      <PagedList
        pages={refetchTogether(cards, counts)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { balance, ...card } }) => (
          <CardItem
            item={{ ...card, available: balance }}
            type={cards.args.history ? 'invalid' : 'valid'}
            hasViewDetail
            wrapStyle={styles.card}
          />
        )}
        empty={<CardList data={[]} renderItem={() => null} />}
        contentContainerStyle={styles.list}
      />
      <Loading toast visible={isBinding} />
    </PageContainer>
  );
}

const styles = createStyle({
  head: { backgroundColor: '$white' },
  input: { padding: 12, paddingBottom: 4 },
  list: { paddingHorizontal: 12 },
  card: { marginTop: 12 },
});
