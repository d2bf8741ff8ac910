import type { ComponentProps } from 'react';
import { StatusBanner } from '@/components/page/status-banner';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { flightStateInFull, type StatusKey } from '../flight-status';

type Look = Pick<ComponentProps<typeof StatusBanner>, 'tone' | 'picture'>;

const waiting: Look = { tone: 'waiting', picture: require('@/images/flight/scheduled.png') };
const over: Look = { tone: 'over', picture: require('@/images/flight/cancelled.png') };
const flying: Look = { tone: 'moving', picture: require('@/images/flight/enroute.png') };

const LOOKS: Record<StatusKey, Look & { text: MessageDescriptor }> = {
  notDeparted: {
    ...waiting,
    text: { id: 'trips.status.notDeparted.text', defaultMessage: '该航班计划中，请关注' },
  },
  returned: { ...waiting, text: { id: 'trips.status.returned.text', defaultMessage: '该航班正在返航' } },
  diverted: { ...waiting, text: { id: 'trips.status.diverted.text', defaultMessage: '该航班正在备降' } },
  cancelled: {
    ...over,
    text: { id: 'trips.status.cancelled.text', defaultMessage: '该航班已取消，欢迎下次乘坐' },
  },
  layoverCancelled: {
    ...over,
    text: { id: 'trips.status.layoverCancelled.text', defaultMessage: '经停地取消，欢迎下次乘坐' },
  },
  arrived: {
    tone: 'done',
    picture: require('@/images/flight/arrived.png'),
    text: { id: 'trips.status.arrived.text', defaultMessage: '该航班已到达，欢迎下次乘坐' },
  },
  departed: { ...flying, text: { id: 'trips.status.departed.text', defaultMessage: '该航班正在飞行中，' } },
  transferred: { ...flying, text: { id: 'trips.status.transferred.text', defaultMessage: '该航班正在起飞' } },
};

export function FlightBanner({ status }: { status: StatusKey }) {
  const { formatMessage } = useIntl();
  const { text, ...look } = LOOKS[status];
  return (
    <StatusBanner sideways {...look} title={flightStateInFull(status)?.name()} text={formatMessage(text)} />
  );
}
