/*
 * Shows a shop as a marker on a map. RecordView passes the loaded shop to a function that takes
 * out the coordinates and the name of the site, and leaves the rest to formatSite for the
 * description. The map and the marker get the same coordinate.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useIntl } from '@/i18n/intl';
import { MapView, Marker } from '@/platform/map-view';
import { getApiItemShopShopQuery } from '@/services/item';
import type { Shop } from '@/services/types/item';
import { getReceiveAddress } from '@/utils/delivery-region';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { ShopNotFound } from '../shop-not-found';

export const params = { shopId: needed(text) };

export default function ShopMap() {
  const { formatMessage } = useIntl();
  const { shopId } = useRouteParams(params);
  // Doesn't ask for a cached answer, unlike the page about the shop.
  const shop = useRecord(getApiItemShopShopQuery, shopId ? { id: Number(shopId) } : undefined);
  // Both coordinates are needed. If one is missing or 0, there is no map.
  return (
    <PageContainer title={formatMessage({ id: 'shop.map', defaultMessage: '店铺地图' })}>
      <RecordView record={shop} notFound={reason => <ShopNotFound reason={reason} />}>
        {({ siteLatitude: latitude, siteLongitude: longitude, siteName, ...site }) =>
          latitude && longitude ? (
            <MapView coordinate={{ latitude, longitude }} zoomLevel={13} style={styles.map}>
              <Marker
                coordinate={{ latitude, longitude }}
                title={siteName}
                description={formatSite(site)}
                active
              />
            </MapView>
          ) : null
        }
      </RecordView>
    </PageContainer>
  );
}

/**
 * Joins the parts from the largest area to the smallest without separators, as Chinese addresses
 * are written. `join` turns a missing part into nothing, so a site without a street needs no
 * special case.
 */
function formatSite({ districtList, siteAddress }: Pick<Shop, 'districtList' | 'siteAddress'>) {
  const { province, city, region, street } = getReceiveAddress(districtList);
  return [province, city, region, street, siteAddress].join('');
}

const styles = createStyle({ map: { flex: 1 } });
