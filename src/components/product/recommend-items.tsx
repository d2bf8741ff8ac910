import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { postApiItemSearchRecommendCategory, postApiItemSearchRecommendGroup } from '@/services/item';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { type ExposeParams, ExposeView } from '@/utils/tracking/expose';
import { ProductCard } from './product-card';

const PAGE_SIZE = 10;

/** Codes of the back end for the pages with recommendations. */
const SCENES = {
  normal: 'HOME',
  cart: 'CART',
  my: 'MY',
  payResult: 'ORDER',
  cartSuccess: 'ORDER',
};

interface Place {
  /** "itemDetail" recommends items that are similar to `shopItemId`. */
  pageType?: keyof typeof SCENES | 'itemDetail';
  shopId?: Id;
  shopItemId?: Id;
}

const getRecommended = ({ pageType = 'normal', shopId, shopItemId = '' }: Place) =>
  pageType === 'itemDetail'
    ? postApiItemSearchRecommendCategory({ shopId, shopItemId, pageNo: 1, pageSize: PAGE_SIZE })
    : postApiItemSearchRecommendGroup({ recommendTypeDict: SCENES[pageType], pageSize: PAGE_SIZE });

interface RecommendItemsProps extends Place {
  /** By default "猜你喜欢". */
  title?: string;
  /** Tracks which items the user sees. Requires a `nativeID`. */
  isExpose?: boolean;
  /** Tracking data of the block. */
  exposeProps?: ExposeParams;
  nativeID?: string;
  /** A long press on an item asks for feedback. */
  isIntelligent?: boolean;
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Recommended items at the end of a page. Renders nothing if there are none. */
export const RecommendItems = memo(function RecommendItems({
  pageType,
  shopId,
  shopItemId,
  title,
  isExpose = false,
  exposeProps,
  nativeID,
  isIntelligent,
  wrapStyle,
}: RecommendItemsProps) {
  const { formatMessage } = useIntl();
  const { answer } = useRecord(
    getRecommended,
    { pageType, shopId, shopItemId },
    { isOnShow: false, hasToast: true },
  );
  if (!answer?.data?.length) return null;
  const list = { Um_Key_launchPlanID: '', Um_Key_PageName: '', ...exposeProps };
  return (
    <ExposeView
      nativeID={nativeID}
      isExpose={isExpose}
      exposeParams={{ Um_Event_Id: 'Um_Event_PageExposure', ...list }}
      style={wrapStyle}
    >
      <Text role="heading" style={styles.title}>
        {title ?? formatMessage({ id: 'common.recommend.mayLike', defaultMessage: '猜你喜欢' })}
      </Text>
      <View style={styles.grid}>
        {answer.data.map((item, index) => (
          <ProductCard
            key={item.id}
            item={item}
            index={index}
            isIntelligent={isIntelligent}
            isExpose={isExpose}
            wrapperId={nativeID}
            exposeProps={{ Um_Event_Id: 'Um_Event_ItemView', ...list }}
          />
        ))}
      </View>
    </ExposeView>
  );
});

const styles = createStyle({
  title: { text: 'title', marginBottom: 12, textAlign: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
});
