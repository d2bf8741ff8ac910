/*
 * Shows an item as it was when ordered: pictures, price, shop and description. The route names an
 * order and one of its snapshots; getSnapshot loads those of the order and picks the one asked
 * for. The page passes it to Snapshot, which hands it on to Pictures and Price. The notice stands
 * outside the record view, so it doesn't depend on the result of loading.
 */
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { ProductImage } from '@/components/image/product-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { SeeOrders } from '@/components/order/see-orders';
import { NoticeBox } from '@/components/page/notice-box';
import { Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import { postApiTradeCartSnapshot } from '@/services/trade';
import type { TradeSnapshot } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { formatHtmlString } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';

export const params = { tradeOrderId: needed(text), snapshotId: needed(text) };

async function getSnapshot({ tradeOrderId, snapshotId }: { tradeOrderId: string; snapshotId: string }) {
  // The request takes just the order, so the answer has to be searched for the wanted snapshot.
  const snapshots = await postApiTradeCartSnapshot({ tradeOrderId });
  // The route parameter is text, so the id is converted before the strict comparison: 7 matches
  // "7". Without a match the result is undefined.
  return snapshots.find(({ id }) => String(id) === snapshotId);
}

/** Shows the description and the price that an item had when it was ordered. */
export default function TradeSnapshotPage() {
  const { formatMessage } = useIntl();
  const { tradeOrderId, snapshotId } = useRouteParams(params);
  // Both ids are required, so no query is built if one is missing.
  const snapshot = useRecord(
    getSnapshot,
    tradeOrderId && snapshotId ? { tradeOrderId, snapshotId } : undefined,
  );
  // Used when the record view gives no reason of its own.
  const none = formatMessage({
    id: 'design.rankingList.temporarilyNoData',
    defaultMessage: '暂无数据',
  });
  return (
    <PageContainer
      title={formatMessage({ id: 'orders.snapshot.title', defaultMessage: '交易快照' })}
      trackTitle="Trade Snapshot"
      forceInset={{ bottom: 'never' }}
    >
      <NoticeBox icon="zhuyix">
        <FormattedMessage
          id="orders.snapshot.notice"
          defaultMessage="当前页面内容为订单快照，包含订单创建时间的商品描述和下单信息，如果发生争议，该页面可作为判定依据。"
        />
      </NoticeBox>
      <RecordView record={snapshot} notFound={reason => <SeeOrders reason={reason ?? none} />}>
        {found => <Snapshot snapshot={found} />}
      </RecordView>
    </PageContainer>
  );
}

function Snapshot({ snapshot }: { snapshot: TradeSnapshot }) {
  const { itemName, attributes, purchaseQty, shopLogo, shopName, wapDetail } = snapshot;
  // Only the first entry of wapDetail is shown. If it is missing or empty, the whole section is
  // left out, so no blank card appears.
  const detail = wapDetail?.[0]?.detail;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Pictures snapshot={snapshot} />
      <View style={styles.cards}>
        <Section>
          <Price snapshot={snapshot} />
          <View style={styles.line}>
            <View style={styles.words}>
              <Text style={styles.name}>{itemName}</Text>
              <Text style={styles.note}>{attributes?.[0]?.attrVal}</Text>
            </View>
            <Text style={styles.note}>{`x${purchaseQty ?? 0}`}</Text>
          </View>
        </Section>
        <Section>
          <View style={styles.line}>
            <ProductImage src={shopLogo} size={40} />
            <Text style={[styles.name, styles.words]}>{shopName}</Text>
          </View>
        </Section>
        {detail ? (
          <Section>
            <HtmlContentView source={{ html: formatHtmlString(detail) }} />
          </Section>
        ) : null}
      </View>
    </ScrollView>
  );
}

function Pictures({ snapshot: { mainImage, additionalImage } }: { snapshot: TradeSnapshot }) {
  // Counts from 0 as the carousel reports it, so the counter adds 1. The carousel isn't infinite,
  // and its dots are off because the counter takes their place.
  const [index, setIndex] = useState(0);
  // The window width serves as both width and height, which makes the pictures square and lets
  // them follow a rotation or resize.
  const { width } = useWindowDimensions();
  // The main image comes first, followed by the additional ones: with three of those, the counter
  // starts at "1/4". The main image has its place even if its address is missing, so the total is
  // at least 1. The position is the key of a picture, which works because the list isn't reordered
  // and the same address may occur twice.
  const pictures = [mainImage, ...(additionalImage?.files ?? []).map(({ url }) => url)];
  return (
    <View>
      <Carousel
        afterChange={setIndex}
        infinite={false}
        dots={false}
        style={[styles.pictures, { width, height: width }]}
      >
        {pictures.map((src, number) => (
          <ProductImage key={number} src={src} size={width} />
        ))}
      </Carousel>
      <Text style={styles.counter}>{`${index + 1}/${pictures.length}`}</Text>
    </View>
  );
}

/** Price in points, money or both. */
function Price({ snapshot }: { snapshot: TradeSnapshot }) {
  const { getCurrency } = useIntl();
  // For the price type CASH the amount is salePrice, for other types it is cashPrice, the part
  // paid in money. With pointPrice 100 and cashPrice 5, the points are shown first and the amount
  // 5 follows with a plus before the currency. Without points there is no plus. Missing values
  // count as 0, and the amount is shown even then.
  const { priceType, salePrice = 0, cashPrice = 0, pointPrice = 0 } = snapshot;
  return (
    <View>
      {pointPrice > 0 ? (
        <FormattedMessage
          id="trade.order.paidOrderItemPoints"
          defaultMessage="{actualPaidPoints}积分"
          values={{ actualPaidPoints: pointPrice }}
          style={styles.points}
        />
      ) : null}
      <FormatFee
        fee={priceType === 'CASH' ? salePrice : cashPrice}
        sign={(pointPrice > 0 ? '+' : '') + getCurrency()}
        padFloat={false}
        size={22}
        bold
      />
    </View>
  );
}

/**
 * The counter is positioned absolutely, so it lies over the lower right corner of the pictures and
 * takes up no height.
 */
const styles = createStyle({
  page: { paddingBottom: 32 },
  pictures: { backgroundColor: '$white' },
  counter: {
    text: 'small',
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    color: '$white',
    backgroundColor: '$shade',
  },
  cards: { gap: 8, paddingHorizontal: 12, paddingTop: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  name: { text: 'title' },
  note: { text: 'hint' },
  points: { text: 'title', color: '$pointYellow' },
});
