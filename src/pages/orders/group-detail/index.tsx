/*
 * Loads one group purchase by the ids in the route, and shows its item, state, members and the
 * next step for the user. The record flows down from a single request to all sections. When the
 * countdown in the state section ends, a callback goes back up to a hook, which requests the
 * record again until the status is final. A failure then leads to a question about a new group,
 * while a success only changes what the sections show. The main button depends on the status and
 * on whether the user is among the members.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useEnv } from '@/app/shell/contexts';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ProductImage } from '@/components/image/product-image';
import { OrderScroll } from '@/components/order/order-scroll';
import { Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { FormerPrice } from '@/components/price/former-price';
import { useOpenShareModal } from '@/components/share/use-open-share-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { NavigationService, useIsInFront, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { postApiTradeMarketGroupGroupOrderSearch } from '@/services/trade';
import type { ShopSku } from '@/services/types/item-detail';
import type { GroupRecord } from '@/services/types/trade/orders';
import { GROUP_PURCHASING_STATUS } from '@/utils/constants/promotions';
import { showConfirmDialog } from '@/utils/dialogs';
import { useInterval } from '@/utils/hooks/use-interval';
import { useRecord } from '@/utils/hooks/use-record';
import { getQrUrl } from '@/utils/link-navigation';
import { createStyle } from '@/utils/theme';
import { AvatarList } from './avatar-list';
import { GroupState, GroupTip } from './group-state';

/**
 * Only the order line is required. `Actions` falls back to the id in the loaded record if the
 * route has no `groupId`.
 */
export const params = { orderLineId: needed(text), groupId: text };

const { ongoing, success } = GROUP_PURCHASING_STATUS;
/**
 * Shared by the screen for a missing group and the button of a finished one, so that both have the
 * same label.
 */
const LOOK_AROUND = { id: 'trade.groupDetail.goHomeBtn', defaultMessage: '去逛逛' } as const;

/** Shows a group purchase with its members and free places. Friends open it by a link. */
export default function GroupDetail() {
  const { formatMessage } = useIntl();
  const { orderLineId, groupId } = useRouteParams(params);
  // The parameters are undefined without an order line. The list of persons matters for more than
  // the pictures: `Actions` searches it for the user.
  const group = useRecord(
    postApiTradeMarketGroupGroupOrderSearch,
    orderLineId ? { orderLineId, groupId, includePerson: true } : undefined,
    { isOnShow: true },
  );
  // Called here and not inside the render function below, because hooks must run in the same order
  // on every render, also before there is an answer.
  const onEnd = useGroupEnd(group.answer, group.refetch);
  return (
    <PageContainer title={formatMessage({ id: 'trade.groupDetail.pageTitle', defaultMessage: '拼团' })}>
      <RecordView record={group} notFound={reason => <StartOver text={reason} action={LOOK_AROUND} />}>
        {found => (
          <OrderScroll record={group}>
            <Item group={found} />
            <Section>
              <View style={styles.state}>
                <GroupState group={found} onEnd={onEnd} />
                <AvatarList group={found} />
                <GroupTip group={found} />
                <Actions group={found} />
              </View>
            </Section>
          </OrderScroll>
        )}
      </RecordView>
    </PageContainer>
  );
}

/** Returns a callback for the end of the countdown. It loads the result, and offers a new group after a failure. */
function useGroupEnd(group: GroupRecord | undefined, refetch: () => void) {
  const { formatMessage } = useIntl();
  const isInFront = useIsInFront();
  // True from the end of the countdown until a final status has arrived. A page opened on a group
  // that failed earlier never sets it, and so asks nothing.
  const [isOver, setIsOver] = useState(false);
  const leave = useLeave();
  const status = group?.groupStatus;
  // The effect below calls this without listing it as a dependency, so only `isOver`, `status` and
  // `leave` can start that effect again.
  const offerNewGroup = usePersistFn(() => {
    const { shopItemId, shopId } = group?.shopSkuTO ?? {};
    showConfirmDialog(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({
        id: 'trade.groupDetail.groupEndModal.desc',
        defaultMessage: '当前团已结束，是否需要新开团？',
      }),
      () => NavigationService.push('ItemDetail', { shopItemId, shopId }),
      {
        activeOk: true,
        okText: formatMessage({ id: 'common.ask.startGroup', defaultMessage: '确定' }),
        cancelText: formatMessage({
          id: 'trade.groupDetail.groupEndModal.cancelText',
          defaultMessage: '返回首页',
        }),
        onCancel: () => NavigationService.navigate('Home'),
      },
    );
  });
  // While the answer still says ongoing, `isOver` stays true and keeps the repeated requests
  // going. It is reset before the question is offered, so that a later run of the effect returns
  // early and can't ask twice.
  useEffect(() => {
    if (!isOver || !status || status === ongoing) return;
    setIsOver(false);
    // `leave` does nothing if the user has left the page.
    if (status !== success) leave(offerNewGroup);
  }, [isOver, status, leave]);
  // Repeats the request, because the phone's clock may be ahead of the back end's.
  useInterval(refetch, isOver && isInFront && status === ongoing ? 3000 : null);
  // Asks for the result at once. Further requests follow every 3 seconds, but only while the page
  // is in front and the status is still ongoing.
  return () => {
    setIsOver(true);
    refetch();
  };
}

function Item({ group: { shopSkuTO, groupPurchasingPrice = 0 } }: { group: GroupRecord }) {
  // The item may be missing from the record. The empty object then leaves the texts blank and
  // drops the former price, while a former price of 0 would still be shown.
  const { image, skuName, attributes = [], salePrc }: Partial<ShopSku> = shopSkuTO ?? {};
  return (
    <Section>
      <View style={styles.item}>
        <ProductImage src={image} size={88} style={styles.picture} />
        <View style={styles.words}>
          <Text numberOfLines={2} style={styles.name}>
            {skuName}
          </Text>
          <Text numberOfLines={1} style={styles.note}>
            {attributes.map(({ attrVal }) => attrVal).join(' ; ')}
          </Text>
          <View style={styles.price}>
            <FormatFee fee={groupPurchasingPrice} size={18} bold />
            {salePrc === undefined ? null : <FormerPrice price={salePrc} />}
          </View>
        </View>
      </View>
    </Section>
  );
}

/** Button to join, invite or go home. Members also get a link to their order. */
function Actions({ group }: { group: GroupRecord }) {
  const { formatMessage, getCurrency } = useIntl();
  const { user } = useCommonData();
  const { url: sharePathPrefix = '' } = useEnv();
  const { openShareModal } = useOpenShareModal();
  const { orderLineId, groupId = group.id } = useRouteParams(params);
  const { promotionId, groupStatus, groupPersonList = [], shopSkuTO, groupPurchasingPrice } = group;
  // Ids are compared as strings, since one side may be a number and the other a text. The check of
  // `user?.id` comes first because `String(undefined)` would equal that of a member without an
  // `ownerId`.
  const own = user?.id
    ? groupPersonList.find(({ ownerId }) => String(ownerId) === String(user.id))
    : undefined;

  // Passes the group and its promotion along with the item, so that the item page knows which
  // group to join.
  function join() {
    const { shopItemId, shopId } = shopSkuTO ?? {};
    NavigationService.navigate('ItemDetail', { shopItemId, shopId, groupId, activityId: promotionId });
  }
  const invite = () =>
    openShareModal({
      type: 'item',
      shareInfo: {
        image: shopSkuTO?.image,
        title: shopSkuTO?.skuName,
        price: groupPurchasingPrice,
        currency: getCurrency(),
        qrUrl: getQrUrl({ sharePathPrefix, orderLineId, groupId }),
      },
    });
  // The status is decided first: members of a finished group are sent home like everybody else.
  // Only in an ongoing group does membership choose between inviting and joining.
  const [label, act] =
    groupStatus !== ongoing
      ? [formatMessage(LOOK_AROUND), () => NavigationService.navigate('Home')]
      : own
        ? [formatMessage({ id: 'trade.groupDetail.inviteBtn', defaultMessage: '邀请参团' }), invite]
        : [formatMessage({ id: 'trade.groupDetail.joinGroupBtn', defaultMessage: '我要参团' }), join];
  return (
    <>
      <Button type="primary" size="large" capsule onPress={act} style={styles.button}>
        {label}
      </Button>
      {own?.businessId ? (
        <PressArea
          hitSlop={8}
          onPress={() => NavigationService.navigate('OrderDetail', { orderId: own.businessId })}
        >
          <FormattedMessage
            id="trade.groupDetail.viewOrderBtn"
            defaultMessage="查看订单详情"
            style={styles.link}
          />
        </PressArea>
      ) : null}
    </>
  );
}

/**
 * The automatic margin pushes the price to the bottom of the text column. The button stretches
 * itself because its parent centers its children.
 */
const styles = createStyle({
  item: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 4 },
  words: { flex: 1, gap: 4 },
  name: { text: 'title' },
  note: { text: 'hint' },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 8, marginTop: 'auto' },
  state: { alignItems: 'center', gap: 20, paddingVertical: 16 },
  button: { alignSelf: 'stretch' },
  link: { text: 'link' },
});
