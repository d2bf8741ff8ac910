import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { createStyle } from '../theme';

type State = 'loading' | 'more' | 'end';

const STATES: Record<State, MessageDescriptor> = {
  loading: { id: 'common.list.loading', defaultMessage: '正在加载...' },
  more: { id: 'common.list.scrollForMore', defaultMessage: '上拉加载更多' },
  end: { id: 'common.list.noMore', defaultMessage: '没有更多啦！' },
};
const NO_MORE: MessageDescriptor = { id: 'order.manage.noMore', defaultMessage: '没有更多了...' };

/** Other texts for some kinds of lists. */
const ENDINGS = {
  all: {},
  records: { end: NO_MORE },
  comments: {
    more: { id: 'trade.itemDetail.acrossLoadMore', defaultMessage: '上划加载更多' },
    end: NO_MORE,
  },
  places: { end: { id: 'distribution.order.inTheEnd', defaultMessage: '到底了' } },
  /** For the products of a category. */
  products: { more: STATES.loading, end: { id: 'design.category.noMore', defaultMessage: '没有更多了' } },
  articles: {
    loading: { id: 'design.rankingList.isLoading', defaultMessage: '加载中...' },
    end: { id: 'design.rankingList.noMore', defaultMessage: '没有更多啦' },
  },
  feed: {
    more: { id: 'distribution.mySubordinate.scrollForMore', defaultMessage: '上拉加载更多...' },
    end: NO_MORE,
  },
} satisfies Record<string, Partial<Record<State, MessageDescriptor>>>;

export type Ending = keyof typeof ENDINGS;

export const listWords = (state: State, ending: Ending): MessageDescriptor =>
  ({ ...STATES, ...ENDINGS[ending] })[state];

interface ListFooterProps {
  loading: boolean;
  hasMore: boolean;
  ending?: Ending;
}

/** The line below a paginated list: loading, more, or the end. */
export function ListFooter({ loading, hasMore, ending = 'all' }: ListFooterProps) {
  const state = loading ? 'loading' : hasMore ? 'more' : 'end';
  return <FormattedMessage {...listWords(state, ending)} style={styles.text} />;
}

const styles = createStyle({
  text: { text: 'note', paddingTop: 8, paddingBottom: 16, textAlign: 'center' },
});
