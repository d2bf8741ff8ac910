import { getApiDistributeRankCustomer, getApiDistributeRankProfit } from '@/services/distribution';
import type { CustomerRank, ProfitRank, RankQuery } from '@/services/types/distribution';

export type Ranking = 'customers' | 'profit';

/** A distributor's rank, with the number of customers or the income. */
export type Place = Partial<CustomerRank & ProfitRank>;

/** Maximum number of ranks in the list. */
const MAX_RANKS = 100;

interface RankingQuery extends RankQuery {
  ranking: Ranking;
}

/** Returns a page with its type of ranking, because its rows stay visible until the other ranking is loaded. */
export async function getRanking({ ranking, pageNo, dateType }: RankingQuery) {
  const ask = ranking === 'customers' ? getApiDistributeRankCustomer : getApiDistributeRankProfit;
  const { rankVOPaging, personalRank } = await ask({ pageNo, dateType });
  const data: Place[] = rankVOPaging?.data ?? [];
  return { ranking, personalRank, data, total: Math.min(rankVOPaging?.total ?? 0, MAX_RANKS) };
}
