import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { RowBox } from '@/components/form/row-box';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { NoticeBox } from '@/components/page/notice-box';
import { Section } from '@/components/page/section';
import { Steps } from '@/components/steps/steps';
import { NoOrder } from '@/components/ticket-order/no-order';
import { isUsable } from '@/components/ticket-order/order-trip';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { InputItem } from '@/kit/input-item/input-item';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { FlightOrder } from '@/services/types/flight/orders';
import { errorModal } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { loadOrder } from '../load-order';
import type { RefundChoices } from '../refund-choices';
import type { RefundReasonOption } from '../refund-reasons';
import { useChosenPassengers } from '../use-chosen-passengers';
import { PassengerCard } from './passenger-card';
import { PassengerNotice } from './passenger-notice';
import { RefundReason } from './refund-reason';
import { whyNotRefund } from './remaining-party';

export const params = { orderNo: needed(text), itemId: needed(text) };

/** Requests a refund: chooses the passengers and the reason. */
export default function RequestRefund() {
  const { formatMessage } = useIntl();
  const { orderNo, itemId } = useRouteParams(params);
  const item = useRecord(loadOrder, orderNo && itemId ? { orderNo, itemId } : undefined, { isOnShow: true });
  return (
    <PageContainer title={formatMessage({ id: 'tickets.request.title', defaultMessage: '申请退票' })}>
      <RecordView record={item} notFound={reason => <NoOrder reason={reason} />}>
        {order => <Application order={order} />}
      </RecordView>
    </PageContainer>
  );
}

const toggle = <Item,>(chosen: Item[], item: Item) =>
  chosen.includes(item) ? chosen.filter(each => each !== item) : [...chosen, item];

/** Extras that were never paid, or are no longer valid. */
const NOT_RETURNABLE: unknown[] = ['BOOKED', 'USED', 'REFUND', 'CANCELLED', 'VOID'];

function Application({ order }: { order: FlightOrder }) {
  const { formatMessage } = useIntl();
  const { itemId } = useRouteParams(params);
  const [people, togglePerson] = useChosenPassengers(order);
  const [services, setServices] = useState<unknown[]>([]);
  const [refundReason, setRefundReason] = useState<RefundReasonOption | null>(null);
  const [refundRemark, setRefundRemark] = useState('');
  const [hasRead, setHasRead] = useState(false);
  const { passengers = [], goJourneys = [], orderAnclProducts = [], itemInfo } = order;
  const returnable = orderAnclProducts.filter(({ status }) => !NOT_RETURNABLE.includes(status));
  const refundable = passengers.filter(({ tickets = [] }) => tickets.some(isUsable));
  const isCheckedIn = passengers.some(({ tickets = [] }) =>
    tickets.some(({ ticketStatus }) => ticketStatus === 'CHECKED IN'),
  );
  const refundList = people.filter(passenger => refundable.includes(passenger));
  const refundServiceList = services.flatMap(
    chosen => returnable.find(({ subOrderId }) => subOrderId === chosen) ?? [],
  );

  function goOn() {
    const reason = whyNotRefund(refundList, refundable, goJourneys[0]?.departTime?.slice(0, 10) ?? '');
    if (reason) {
      return errorModal(formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }), reason);
    }
    const choices: RefundChoices = {
      orderDetail: order,
      itemId,
      refundList,
      refundServiceList,
      refundReason,
      refundRemark,
    };
    NavigationService.navigate('ConfirmRefundInfo', { choices });
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Section>
          <Steps
            steps={[
              { title: formatMessage({ id: 'tickets.refund.submitted', defaultMessage: '提交申请' }) },
              { title: formatMessage({ id: 'tickets.refund.review', defaultMessage: '后台审核' }) },
              { title: formatMessage({ id: 'tickets.refund.sent', defaultMessage: '发起退款' }) },
              { title: formatMessage({ id: 'tickets.refund.arrived', defaultMessage: '退款到账' }) },
            ]}
            current={0}
          />
        </Section>
        {refundable.map((passenger, index) => (
          <PassengerCard
            key={passenger.passengerInfo.passengerId ?? index}
            passenger={passenger}
            order={order}
            isChosen={refundList.includes(passenger)}
            onToggle={togglePerson}
          />
        ))}
        {isCheckedIn || !refundable.length ? (
          <Text style={styles.none}>
            {isCheckedIn
              ? formatMessage({
                  id: 'tickets.request.checkedIn',
                  defaultMessage: '已值机的客票请先取消值机，再办理退票',
                })
              : formatMessage({ id: 'tickets.request.none', defaultMessage: '该订单暂无可退客票' })}
          </Text>
        ) : null}
        {returnable.length ? (
          <Section title={formatMessage({ id: 'tickets.request.services', defaultMessage: '退订服务' })}>
            {returnable.map(product => (
              <Choice
                key={product.subOrderId}
                name={product.productName}
                isChosen={refundServiceList.includes(product)}
                onToggle={() => setServices(toggle(services, product.subOrderId))}
              />
            ))}
          </Section>
        ) : null}
        <ReasonSection
          refundReason={refundReason}
          onChange={reason => {
            setRefundReason(reason);
            setRefundRemark(formatMessage(reason.title));
          }}
        />
        <Section title={formatMessage({ id: 'tickets.refund.remark', defaultMessage: '备注' })}>
          <InputItem
            inline={false}
            rows={3}
            value={refundRemark}
            onChange={setRefundRemark}
            placeholder={formatMessage({ id: 'tickets.request.remark', defaultMessage: '请输入退票备注' })}
            style={styles.remark}
          />
        </Section>
      </ScrollView>
      <NoticeBox>
        {itemInfo?.orderType && itemInfo.orderType !== 'BLIND_BOX'
          ? `${formatMessage({
              id: 'tickets.request.cashFirst',
              defaultMessage: '自愿退票手续费优先从已支付现金部分扣除，不足时使用积分抵扣。',
            })}\n`
          : ''}
        {formatMessage({
          id: 'tickets.request.extrasToo',
          defaultMessage: '退票后您购买的行李、餐食服务将自动退订。',
        })}
      </NoticeBox>
      <FootBar
        top={
          <View style={styles.agreement}>
            <Checkbox checked={hasRead} onChange={setHasRead}>
              {formatMessage({ id: 'tickets.request.read', defaultMessage: '我已阅读' })}
            </Checkbox>
            <PassengerNotice order={order} />
          </View>
        }
      >
        <Button type="primary" disabled={!refundList.length || !refundReason || !hasRead} onPress={goOn}>
          <FormattedMessage id="tickets.request.next" defaultMessage="下一步" />
        </Button>
      </FootBar>
    </>
  );
}

interface ReasonSectionProps {
  refundReason: RefundReasonOption | null;
  onChange: (reason: RefundReasonOption) => void;
}

function ReasonSection({ refundReason, onChange }: ReasonSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Section title={formatMessage({ id: 'tickets.request.reason', defaultMessage: '退票原因' })} isRequired>
      <PressArea hitSlop={12} onPress={() => setIsOpen(true)} style={styles.line}>
        <Text style={[styles.value, !refundReason && styles.placeholder]}>
          {formatMessage(
            refundReason?.title ?? { id: 'tickets.request.chooseReason', defaultMessage: '请选择退票原因' },
          )}
        </Text>
        <Icon type="icon-right" size={12} color={themes.$lightGray} />
      </PressArea>
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'tickets.request.whichReason', defaultMessage: '选择退票原因' })}
        onClose={close}
        useScrollView={false}
      >
        <RefundReason refundReason={refundReason} onChangeReason={onChange} onClose={close} />
      </CommonModal>
    </Section>
  );
}

const Choice = ({ name, isChosen, onToggle }: { name?: string; isChosen: boolean; onToggle: () => void }) => (
  <PressArea accessible={false} onPress={onToggle} style={styles.line}>
    <Text style={styles.value}>{name}</Text>
    <RowBox checked={isChosen} onChange={onToggle} accessibilityLabel={name} />
  </PressArea>
);

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  none: { text: 'body', paddingVertical: 48, color: '$colorTextNote', textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  value: { text: 'body', flex: 1 },
  placeholder: { color: '$colorTextPlaceholder' },
  remark: { paddingHorizontal: 0, paddingVertical: 0 },
  agreement: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
