import { type ReactNode, useState } from 'react';
import { Header } from '@/app/shell/header';
import { LoadFailed } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { EmptyLayout } from '@/components/product/empty-layout';
import { translate } from '@/i18n/intl';
import { getApiDistributeConfigDetail } from '@/services/distribution';
import { postApiPromotionWebCouponQueryCampaignCoupon } from '@/services/promotion';
import type { RequestError } from '@/services/request-error';
import { useRecord } from '@/utils/hooks/use-record';
import { type ItemDetail, ItemDetailProvider, type ItemLink } from './item-context';
import type { ItemStaticData } from './item-data';
import { useItemLink } from './item-link';
import { loadItem } from './load-item';
import { LoadingLayout } from './loading-layout';
import { useVariant } from './use-variant';

/** The page of an item, for both kinds of it. */
export function ItemPage({ children }: { children: ReactNode }) {
  const link = useItemLink();
  return (
    <PageContainer trackTitle="商品详情" safeAreaViewProps={{ noBottom: false, bottomColor: '#fff' }}>
      <Item key={`${link.shopId}/${link.shopItemId}`} link={link}>
        {children}
      </Item>
    </PageContainer>
  );
}

interface ItemProps {
  link: ItemLink;
  children: ReactNode;
}

function Item({ link, children }: ItemProps) {
  const { shopItemId, shopId } = link;
  const hasIds = shopItemId && shopId && shopId !== 'undefined';
  const item = useRecord(loadItem, hasIds ? { shopItemId, shopId } : undefined);
  if (item.loading) return <LoadingLayout />;
  if (item.answer?.itemInfo.itemStatus === 'CREATED') {
    return (
      <LoadedItem link={link} item={item.answer}>
        {children}
      </LoadedItem>
    );
  }
  return item.error ? <Failed error={item.error} onRetry={item.refresh} /> : <EmptyLayout />;
}

const Failed = (props: { error?: RequestError; onRetry: () => void }) => (
  <>
    <Header title={translate('itemDetail.title', '商品详情')} />
    <LoadFailed {...props} />
  </>
);

function LoadedItem({ link, item, children }: ItemProps & { item: ItemStaticData }) {
  const { dynamicData, addressInfo, markedSku, loading, error, load } = useVariant(item);
  const offered = useRecord(
    postApiPromotionWebCouponQueryCampaignCoupon,
    dynamicData && {
      skuId: dynamicData.sku.id,
      shopID: Number(item.itemInfo.shopId),
      entityId: dynamicData.merchantId,
    },
  );
  const { answer: distributeConfig = {} } = useRecord(
    getApiDistributeConfigDetail,
    item.isDistributionItem ? {} : undefined,
  );
  const [, showComments] = useState(false);

  if (!dynamicData || !addressInfo) {
    return error ? <Failed error={error} onRetry={load} /> : <LoadingLayout item={item} />;
  }
  const value: ItemDetail = {
    ...{ staticData: item, dynamicData, loading, markedSku, addressInfo, distributeConfig, link },
    coupons: (offered.answer ?? []).flatMap(({ promotionCampaignID, coupons = [] }) =>
      coupons.map(coupon => ({ ...coupon, promotionCampaignID })),
    ),
    chooseSku: sku => load({ sku, isTold: true }),
    reload: () => load({ isTold: true }),
    changeAddress: region => load({ region, isTold: true }),
    openSkuModal() {},
    showComments,
  };
  return <ItemDetailProvider value={value}>{children}</ItemDetailProvider>;
}
