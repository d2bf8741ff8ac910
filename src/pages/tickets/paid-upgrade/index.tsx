import { useWindowDimensions } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { oneOf, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { FormattedMessage } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getTripListDiv } from '@/services/flight/flight';
import type { TripTicket } from '@/services/types/flight/trips';
import { ANCL_TYPE, ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { useSubmit } from '@/utils/hooks/use-submit';
import { imageCdn } from '@/utils/image-cdn';
import { isValid, prepareTicket } from '../prepare-ticket';
import { DocumentProcess } from '../ticket-lookup/document-process';

const TIPS: Partial<Record<string, string>> = {
  [ANCL_TYPE.JHSC]: `${imageCdn}/images/paid-upgrade/jhsc-tips.png`,
  [ANCL_TYPE.DJKSC]: `${imageCdn}/images/paid-upgrade/djksc-tips.png`,
};

export const params = { type: oneOf(...Object.values(ANCL_TYPE)) };

const digits = (text = '') => text.replace(/\D/g, '');

/** Reduces a ticket to the flight that was looked up. The screen for gate upgrades sells only one flight's seats. */
function withFlight(ticket: TripTicket, flightNo?: string): TripTicket {
  const flights = ticket.flights?.filter(flight => digits(flight.flightNo) === digits(flightNo));
  return flights?.length ? { ...ticket, flights } : ticket;
}

/** Finds the ticket to upgrade. */
export default function PaidUpgrade() {
  const leave = useLeave();
  const { type = ANCL_TYPE.DJKSC } = useRouteParams(params);
  const isChance = type === ANCL_TYPE.JHSC;
  const title = ORDER_ANCL_PRODUCT_MAP[isChance ? ANCL_TYPE.JHSC : ANCL_TYPE.DJKSC]?.() ?? '';
  const [buy, isLoading] = useSubmit(async (ticket: TripTicket, flightNo?: string) => {
    const served = await prepareTicket(isChance ? ticket : withFlight(ticket, flightNo), type);
    leave(() => NavigationService.navigate(isChance ? 'ChanceUpgrade' : 'GateUpgrade', { served }));
  });
  return (
    <PageContainer title={title}>
      <DocumentProcess
        type={type}
        func={getTripListDiv}
        action={(ticket, flightNo) =>
          isValid(ticket.status)
            ? [{ label: title, type: 'primary', onPress: () => buy(ticket, flightNo) }]
            : []
        }
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
            emptyLabel={<FormattedMessage id="tickets.lookup.noOrders" defaultMessage="暂无机票订单" />}
          />
        }
      >
        <Tips address={TIPS[type]} />
      </DocumentProcess>
      <Loading toast visible={isLoading} />
    </PageContainer>
  );
}

/** A picture that explains the upgrade. */
function Tips({ address }: { address?: string }) {
  const scale = useWindowDimensions().width / 375;
  return address ? (
    <CommonImage source={{ uri: address }} style={{ width: 351 * scale, height: 500 * scale }} />
  ) : null;
}
