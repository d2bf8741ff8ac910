/*
 * Loads items according to the configured source and shows them in an `ItemList`, or an empty
 * block while there are none. For planned and recommended items it also reports the exposure of
 * the block and of its items, and both events share the same page data. For other sources the
 * label is missing, which switches off both kinds of tracking.
 */
import type { Id } from '@/services/types/query';
import { ExposeView } from '@/utils/tracking/expose';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { EmptyBlock } from '../../empty-block';
import { ItemList, type ItemListOptions, type ItemListType } from '../item-list/item-list';
import { type ItemListSource, useItemByType } from '../item-list/use-item-by-type';

export interface GoodsConfig {
  type: ItemListSource;
  itemList: { id: Id }[];
  number: number;
  launchScheduleId: Id;
  itemListType: ItemListType;
  /** "1" for rounded corners. */
  borderType: string;
  cornerMark: ItemListOptions['cornerMark'];
  markImage: DesignPicture;
  /** Options of the list that are switched on. */
  contentShow: ('showName' | 'showInventory' | 'showLowPrice' | 'showHighPrice' | 'hideSoldOut')[];
}

/** Names in tracking events. Only these lists are tracked. */
const LABELS: Partial<Record<ItemListSource, { Um_Key_ComponentType: string; Um_Key_ElementInfo: string }>> =
  {
    PLAN: { Um_Key_ComponentType: '投放模块', Um_Key_ElementInfo: '' },
    INTELLIGENT: { Um_Key_ComponentType: '推荐板块', Um_Key_ElementInfo: '猜你喜欢' },
  };

/** Shows mall items that are chosen by id, planned or recommended. */
export function Goods({ id, designContext, currentUrl, currentPageName }: DesignComponentProps<GoodsConfig>) {
  const { type, itemList = [], number, launchScheduleId, itemListType = 'twoInLine' } = designContext;
  const { borderType, cornerMark, markImage, contentShow = [] } = designContext;
  // Items with the ids 1 and 2 give "1,2". A string stays equal between renders as long as the ids
  // do, unlike a newly built array.
  const idsStr = itemList.map(entry => entry.id).join(',');
  const { items, ...record } = useItemByType({ type, number, idsStr, launchScheduleId });
  // Also covers loading and failure, since the rest of the record is handed to the empty block.
  if (!items.length) return <EmptyBlock record={record} />;

  // Undefined for sources without tracking. Both `isExpose` props depend on it, and spreading it
  // into `page` then adds nothing.
  const label = type && LABELS[type];
  const isIntelligent = type === 'INTELLIGENT';
  // Missing values become empty strings, so the events contain these keys in any case.
  const page = {
    Um_Key_Url: currentUrl ?? '',
    Um_Key_launchPlanID: String(launchScheduleId ?? ''),
    Um_Key_PageName: currentPageName ?? '',
    ...label,
  };
  // Used for the block as well as for the list, so that their corners match.
  const borderRadius = borderType === '1' ? 8 : 0;
  // `contentShow` is spread last and can only switch options on: ["showName"] gives `showName:
  // true`. Recommended items therefore show their name and low price even if these aren't listed,
  // and other sources only if they are.
  return (
    <ExposeView
      nativeID={id}
      isExpose={!!label}
      exposeParams={{ Um_Event_Id: 'Um_Event_PageExposure', ...page }}
      style={{ borderRadius }}
    >
      <ItemList
        data={items}
        wrapperId={id}
        isExpose={!!label}
        isIntelligent={isIntelligent}
        exposeProps={{ Um_Event_Id: 'Um_Event_ItemView', ...page }}
        borderRadius={borderRadius}
        options={{
          itemListType,
          cornerMark,
          markImage: markImage?.src,
          itemNum: number,
          showName: isIntelligent,
          showLowPrice: isIntelligent,
          ...Object.fromEntries(contentShow.map(name => [name, true])),
        }}
      />
    </ExposeView>
  );
}
