import { getLaunchSchedule, getRecommendItemsById } from '@/services/design';
import { postApiItemSearchFrontItem, postApiItemSearchRecommendIntelligent } from '@/services/item';
import type { ItemSearch, RecommendedItems } from '@/services/types/item';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';

export type ItemListSource =
  /** Personalised recommendations. */
  | 'INTELLIGENT'
  /** Items from a launch plan. */
  | 'PLAN'
  /** Recommendations for the given ids. */
  | 'RECOMMEND'
  /** Items with the given ids. */
  | 'ITEMS';

interface ItemListQuery {
  type?: ItemListSource;
  /** Separated by commas. */
  idsStr?: string;
  number?: number;
  launchScheduleId?: Id;
}

/** Designed pages always use this location, not the user's. */
const PLACE = { longitude: 120.080074, latitude: 30.132317 };
const geoLocation = { lon: PLACE.longitude, lat: PLACE.latitude };

const itemsOf = (answer: RecommendedItems = []) =>
  Array.isArray(answer) ? answer : (answer.data ?? answer.frontItemTOList);

const recommend = async (count?: number, intelligentRecommendScenes?: 'HOME') =>
  itemsOf(await postApiItemSearchRecommendIntelligent({ count, intelligentRecommendScenes, geoLocation }));

const search = async (filter: ItemSearch, pageSize: number) =>
  itemsOf(await postApiItemSearchFrontItem({ ...filter, pageNo: 1, pageSize, geoLocation }));

async function getPlannedItems(launchScheduleId: Id) {
  const { dataMode, itemList = [] } = await getLaunchSchedule({ launchScheduleId });
  if (dataMode === 'ALGORITHM') return recommend(12, 'HOME');
  const ids = itemList.map(({ objectId }) => Number(objectId));
  if (!ids.length) return [];
  return dataMode === 'CATEGORY'
    ? search({ ...PLACE, backCategoryIds: ids }, 12)
    : search({ ...PLACE, ids }, ids.length);
}

async function getItems({ type, idsStr = '', number, launchScheduleId }: ItemListQuery) {
  if (type === 'INTELLIGENT') return recommend(number);
  if (type === 'PLAN' && launchScheduleId) return getPlannedItems(launchScheduleId);
  if (!idsStr) return [];
  if (type === 'RECOMMEND') return getRecommendItemsById({ recommendId: idsStr, itemSize: number, ...PLACE });
  const ids = idsStr.split(',');
  return type === 'ITEMS' ? search({ ids }, ids.length) : [];
}

/** Loads the items of a block in one page: `useItemByType({ type: 'ITEMS', idsStr: '12,15' })`. */
export function useItemByType(query: ItemListQuery) {
  const record = useRecord(getItems, query, {
    // Recommendations differ in every response. The user expects to see the same ones after a return.
    isOnShow: query.type === 'ITEMS' ? undefined : false,
  });
  return { ...record, items: record.answer ?? [] };
}
