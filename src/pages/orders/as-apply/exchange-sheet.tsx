/*
 * Lets the user pick the variant to get in exchange for one order line. The sheet requests the
 * variants on offer and, once they are there, renders `Chooser`, which keeps the current choice to
 * itself. The caller hears of it through `onChoose` when the button is pressed, and closing the
 * sheet earlier leaves the former replacement as it was.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { ProductImage } from '@/components/image/product-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { PaidPrice } from '@/components/order/paid-price';
import { FootBar } from '@/components/page/foot-bar';
import { Skus } from '@/components/skus/skus';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { postApiTradeReverseBuySelectItem } from '@/services/trade';
import type { ShopSku } from '@/services/types/item-detail';
import type { ReverseOrderLine } from '@/services/types/trade/after-sales';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { exchangeGroups } from './exchange-groups';

interface ExchangeSheetProps {
  orderId: string;
  line: ReverseOrderLine;
  /** Replacement that is currently chosen. */
  chosen?: ShopSku;
  /**
   * Called just before `onClose` when the user confirms.
   */
  onChoose: (sku: ShopSku) => void;
  onClose: () => void;
}

/** Sheet to choose the variant that the user gets in exchange. */
export function ExchangeSheet({ orderId, line, ...choice }: ExchangeSheetProps) {
  const { formatMessage } = useIntl();
  const { reverseTradeOrderId: id, tradeOrderLineId: orderLineId = '' } = line;
  // The variants are requested for this very line, so the sheet needs the order's id as well as
  // the line's.
  const offer = useRecord(postApiTradeReverseBuySelectItem, { id, orderId, orderLineId });
  return (
    <CommonModal
      visible
      title={formatMessage({ id: 'trade.itemDetail.sku.selectRule', defaultMessage: '选择规格' })}
      useScrollView={false}
      onClose={choice.onClose}
      style={styles.sheet}
    >
      <RecordView record={offer}>
        {({ shopSkuList = [] }) => <Chooser {...choice} skus={shopSkuList} picture={line.shopSku?.image} />}
      </RecordView>
    </CommonModal>
  );
}

interface ChooserProps extends Pick<ExchangeSheetProps, 'chosen' | 'onChoose' | 'onClose'> {
  skus: ShopSku[];
  picture?: string;
}

/**
 * Mounted when the variants have arrived, which lets the initial state search them.
 */
function Chooser({ skus, picture, chosen, onChoose, onClose }: ChooserProps) {
  const { formatMessage } = useIntl();
  // Found by id in the new list instead of being taken from `chosen`. A replacement that is no
  // longer on offer therefore starts as no choice.
  const [sku, setSku] = useState(() => skus.find(({ id }) => id === chosen?.id));
  /** Last complete choice. Shown until the next one is complete. */
  const [shown, setShown] = useState(sku);
  // Two values such as "A" and "B" become "A B". Without a choice or without attributes, the
  // default text is shown instead.
  const values = shown?.attributes?.map(({ attrVal }) => attrVal).join(' ');
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <ProductImage src={shown?.image || picture} size={96} style={styles.picture} />
          <View style={styles.words}>
            {shown ? (
              <PaidPrice cash={shown.salePrc} points={shown.pointPrc} size={20} sideSize={16} />
            ) : null}
            <Text numberOfLines={2} style={styles.values}>
              {values || formatMessage({ id: 'trade.itemDetail.default', defaultMessage: '默认' })}
            </Text>
          </View>
        </View>
        <Skus
          skuAttributes={exchangeGroups(skus)}
          skuList={skus}
          selectedSku={sku}
          onChangeSku={next => {
            // `next` is undefined while the choice is incomplete. `sku` follows it and disables
            // the button, but `shown` stays, so picture and price don't vanish between two
            // choices.
            setSku(next);
            if (next) setShown(next);
          }}
        />
      </ScrollView>
      <FootBar>
        <Button
          type="primary"
          disabled={!sku?.attributes?.length}
          onPress={() => {
            // The sheet closes after the choice was handed over. Confirming the same variant again
            // passes on an equal choice.
            if (sku) onChoose(sku);
            onClose();
          }}
        >
          {formatMessage({ id: 'item.actionBar.exchangeGoods', defaultMessage: '换货商品' })}
        </Button>
      </FootBar>
    </>
  );
}

const styles = createStyle({
  sheet: { height: '72%' },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  head: { flexDirection: 'row', gap: 12, paddingBottom: 12 },
  picture: { borderWidth: 0.5, borderColor: '$colorBorder', borderRadius: '$radius_sm' },
  words: { flexShrink: 1, gap: 4 },
  values: { text: 'body' },
});
