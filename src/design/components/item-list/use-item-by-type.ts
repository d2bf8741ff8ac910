import { getLaunchSchedule, getRecommendItemsById } from '@/services/design';
import { postApiItemSearchFrontItem, postApiItemSearchRecommendIntelligent } from '@/services/item';
import type { ItemSearch, RecommendedItems } from '@/services/types/item';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';

/** Where the items of a block come from. */
export type ItemListSource =
  /** Chosen for the user. */
  | 'INTELLIGENT'
  /** What the operators have planned. */
  | 'PLAN'
  /** What the ids recommend. */
  | 'RECOMMEND'
  /** The ids themselves. */
  | 'ITEMS';

interface ItemListQuery {
  type?: ItemListSource;
  /** Joined by commas. */
  idsStr?: string;
  number?: number;
  launchScheduleId?: Id;
}

/** Designed pages show what is sold here, wherever the user is. */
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

/** The items of a block, in one page: `useItemByType({ type: 'ITEMS', idsStr: '12,15' })`. */
export function useItemByType(query: ItemListQuery) {
  const record = useRecord(getItems, query, {
    // Recommendations differ each time. On a return people look for those that were there.
    isOnShow: query.type === 'ITEMS' ? undefined : false,
  });
  return { ...record, items: record.answer ?? [] };
}
