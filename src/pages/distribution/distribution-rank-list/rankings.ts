import { getApiDistributeRankCustomer, getApiDistributeRankProfit } from '@/services/distribution';
import type { CustomerRank, ProfitRank, RankQuery } from '@/services/types/distribution';

export type Ranking = 'customers' | 'profit';

/** A distributor's place, with the sum that its ranking is about. */
export type Place = Partial<CustomerRank & ProfitRank>;

/** Nobody sees the places behind these. */
const SHOWN = 100;

interface RankingQuery extends RankQuery {
  ranking: Ranking;
}

/** A page of either ranking. It says which one: its rows show until those of the other are there. */
export async function getRanking({ ranking, pageNo, dateType }: RankingQuery) {
  const ask = ranking === 'customers' ? getApiDistributeRankCustomer : getApiDistributeRankProfit;
  const { rankVOPaging, personalRank } = await ask({ pageNo, dateType });
  const data: Place[] = rankVOPaging?.data ?? [];
  return { ranking, personalRank, data, total: Math.min(rankVOPaging?.total ?? 0, SHOWN) };
}
