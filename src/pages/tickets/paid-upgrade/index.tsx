import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { oneOf, useRouteParams } from '@/app/shell/route-params';
import { Section } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getTripListDiv } from '@/services/flight/flight';
import type { TripTicket } from '@/services/types/flight/trips';
import { ANCL_TYPE, ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { isValid, serveTicket } from '../serve-ticket';
import { DocumentProcess } from '../ticket-lookup/document-process';

const CHANCE: MessageDescriptor[] = [
  { id: 'tickets.upgrade.flight', defaultMessage: '选择航班与舱位' },
  { id: 'tickets.upgrade.pay', defaultMessage: '支付升舱费用' },
  { id: 'tickets.upgrade.confirmed', defaultMessage: '起飞前4小时确认余座' },
  { id: 'tickets.upgrade.refund', defaultMessage: '未能升舱，全额退款' },
];
const AT_GATE: MessageDescriptor[] = [
  { id: 'tickets.upgrade.cabin', defaultMessage: '选择舱位' },
  { id: 'tickets.upgrade.pickSeat', defaultMessage: '挑选喜欢的座位' },
  { id: 'tickets.upgrade.atOnce', defaultMessage: '支付后立即生效' },
  { id: 'tickets.upgrade.board', defaultMessage: '凭新登机牌登机' },
];

export const params = { type: oneOf(...Object.values(ANCL_TYPE)) };

/** Finds the ticket that an upgrade is wanted for. */
export default function PaidUpgrade() {
  const leave = useLeave();
  const { type = ANCL_TYPE.DJKSC } = useRouteParams(params);
  const isChance = type === ANCL_TYPE.JHSC;
  const title = ORDER_ANCL_PRODUCT_MAP[isChance ? ANCL_TYPE.JHSC : ANCL_TYPE.DJKSC]?.() ?? '';
  const [buy, isLoading] = useSubmit(async (ticket: TripTicket) => {
    const served = await serveTicket(ticket, type);
    leave(() => NavigationService.navigate(isChance ? 'ChanceUpgrade' : 'GateUpgrade', { served }));
  });
  return (
    <PageContainer title={title}>
      <DocumentProcess
        type={type}
        func={getTripListDiv}
        action={ticket =>
          isValid(ticket.status) ? [{ label: title, type: 'primary', onPress: () => buy(ticket) }] : []
        }
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
            emptyLabel={<FormattedMessage id="tickets.lookup.noOrders" defaultMessage="暂无机票订单" />}
          />
        }
      >
        <HowItWorks title={title} steps={isChance ? CHANCE : AT_GATE} />
      </DocumentProcess>
      <Loading toast visible={isLoading} />
    </PageContainer>
  );
}

/** How the upgrade works. */
const HowItWorks = ({ title, steps }: { title: string; steps: MessageDescriptor[] }) => (
  <Section title={title}>
    {steps.map((step, index) => (
      <View key={step.id} style={styles.step}>
        <Text style={styles.number}>{index + 1}</Text>
        <FormattedMessage {...step} style={styles.text} />
      </View>
    ))}
  </Section>
);

const styles = createStyle({
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: {
    text: 'title',
    minWidth: 28,
    borderRadius: 14,
    color: '$primaryColor',
    backgroundColor: '$primaryBackground',
    lineHeight: 28,
    textAlign: 'center',
    overflow: 'hidden',
  },
  text: { text: 'body', flex: 1 },
});
