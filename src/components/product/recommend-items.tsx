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

/** What the back end calls the pages below which it recommends something. */
const SCENES = {
  normal: 'HOME',
  cart: 'CART',
  my: 'MY',
  payResult: 'ORDER',
  cartSuccess: 'ORDER',
};

interface Place {
  /** "itemDetail" recommends what is like the item of `shopItemId`. */
  pageType?: keyof typeof SCENES | 'itemDetail';
  shopId?: Id;
  shopItemId?: Id;
}

const getRecommended = ({ pageType = 'normal', shopId, shopItemId = '' }: Place) =>
  pageType === 'itemDetail'
    ? postApiItemSearchRecommendCategory({ shopId, shopItemId, pageNo: 1, pageSize: PAGE_SIZE })
    : postApiItemSearchRecommendGroup({ recommendTypeDict: SCENES[pageType], pageSize: PAGE_SIZE });

interface RecommendItemsProps extends Place {
  /** "猜你喜欢" when absent. */
  title?: string;
  /** Reports what a reader sees of it; then it needs a `nativeID`. */
  isExpose?: boolean;
  /** What the reports say of the block. */
  exposeProps?: ExposeParams;
  nativeID?: string;
  /** A long press on an item asks whether it was right. */
  isIntelligent?: boolean;
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Items below a page's own content. Nothing is drawn without any. */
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
  const { answer } = useRecord(getRecommended, { pageType, shopId, shopItemId }, { isOnShow: false });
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
