/*
 * Shows a shop's card, and below it the name, phone number and address. The id from the route
 * becomes the argument of the query, and RecordView gets the resulting record. It calls the inner
 * function with the shop, or notFound with the reason, so the facts can count on a shop and only
 * its optional fields need a fallback.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { Fact, Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { getApiItemShopShopQuery } from '@/services/item';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { ShopInfoCard } from '../shop-info-card';
import { ShopNotFound } from '../shop-not-found';

export const params = { shopId: needed(text) };

export default function ShopInfo() {
  const { formatMessage } = useIntl();
  const { shopId } = useRouteParams(params);
  // An earlier answer can be shown at first, but a shop that is refused by now has to give way to
  // the reason.
  const shop = useRecord(getApiItemShopShopQuery, shopId ? { id: Number(shopId) } : undefined, {
    showsCached: true,
  });
  // The facts use `||` rather than `??`, so an empty phone number or address becomes a dash too.
  return (
    <PageContainer title={formatMessage({ id: 'shop.info', defaultMessage: '店铺信息' })}>
      <RecordView record={shop} notFound={reason => <ShopNotFound reason={reason} />}>
        {found => (
          <PageScroll contentStyle={styles.content}>
            <ShopInfoCard shopInfo={found} showIcon={false} />
            <Section>
              <Fact lines={1} label={formatMessage({ id: 'shop.info.name', defaultMessage: '店铺名称' })}>
                {found.name}
              </Fact>
              <Fact lines={1} label={formatMessage({ id: 'shop.info.contact', defaultMessage: '联系方式' })}>
                {found.mobile || '-'}
              </Fact>
              <Fact lines={3} label={formatMessage({ id: 'shop.info.address', defaultMessage: '店铺地址' })}>
                {found.address?.fullAddress || '-'}
              </Fact>
            </Section>
          </PageScroll>
        )}
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({ content: { gap: 12, padding: 12 } });
