import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootSum } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { postApiTradeOrderRender, postApiTradeOrderRenderPresale } from '@/services/trade';
import { useRecord } from '@/utils/hooks/use-record';
import type { Purchase } from '@/utils/purchase';
import { refJson } from '@/utils/ref-json';
import { createStyle } from '@/utils/theme';

export const params = {
  purchase: handedOver<Purchase>(),
  /** Of a pre-sale whose balance is to be paid. It takes the place of a purchase. */
  tradeContractId: text,
  orderSource: text,
};

type Question = { purchase?: Purchase; tradeContractId?: string; orderSource?: string };

async function render({ purchase, tradeContractId: id, orderSource }: Question) {
  const answer = id
    ? await postApiTradeOrderRenderPresale({ id, orderSource })
    : await postApiTradeOrderRender({ orderSource, renderTradeOrderLineReqVO: purchase?.orderLineList });
  return refJson.parse<typeof answer>(JSON.stringify(answer));
}

/** Where a purchase from the mall is confirmed before it is ordered. */
export default function PreOrder() {
  const { formatMessage } = useIntl();
  const { purchase, tradeContractId, orderSource } = useRouteParams(params);
  const isStarted = !!purchase || !!tradeContractId;
  const order = useRecord(render, isStarted ? { purchase, tradeContractId, orderSource } : undefined);

  return (
    <PageContainer title={formatMessage({ id: 'trade.preorder.pageTitle', defaultMessage: '确认订单' })}>
      {isStarted ? (
        <RecordView record={order}>
          {({ renderTradeContractRspVO: contract }) => (
            <>
              <ScrollView contentContainerStyle={styles.content}>
                {contract?.renderTradeOrderTOList?.map(
                  ({ shopId, shopName, renderTradeOrderLineRspVOList }) => (
                    <Section key={shopId} title={shopName}>
                      {renderTradeOrderLineRspVOList?.map(({ uniqueKey, shopSku, tradeQty }) => (
                        <Text key={uniqueKey}>{`${shopSku?.shopItem?.itemName} x${tradeQty}`}</Text>
                      ))}
                    </Section>
                  ),
                )}
              </ScrollView>
              <View style={styles.foot}>
                <FootSum amount={contract?.needPayAmt} />
              </View>
            </>
          )}
        </RecordView>
      ) : (
        <StartOver to="Cart" />
      )}
    </PageContainer>
  );
}

const styles = createStyle({
  content: { gap: 8, padding: 12 },
  foot: { padding: 12, backgroundColor: '$white' },
});
