import { View } from 'react-native';
import { type PictureSource, PureImage } from '@/components/image/pure-image';
import { Wrapper } from '@/components/layout/wrapper';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { type StatusKey, statusLookInFull } from '../flight-status';

interface Look {
  ground: [start: string, end: string];
  picture: PictureSource;
}

const waiting: Look = {
  ground: ['#FF7C02', '#FFB21C'],
  picture: require('@/images/flight/scheduled.png'),
};
const over: Look = { ground: ['#A6A6A6', '#CCCCCC'], picture: require('@/images/flight/cancelled.png') };
const flying: Look = { ground: ['#035BE3', '#6F9FEB'], picture: require('@/images/flight/enroute.png') };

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
    ground: ['#27AA5B', '#62CE60'],
    picture: require('@/images/flight/arrived.png'),
    text: { id: 'trips.status.arrived.text', defaultMessage: '该航班已到达，欢迎下次乘坐' },
  },
  departed: { ...flying, text: { id: 'trips.status.departed.text', defaultMessage: '该航班正在飞行中，' } },
  transferred: { ...flying, text: { id: 'trips.status.transferred.text', defaultMessage: '该航班正在起飞' } },
};

/** How things stand with a flight, in large. */
export function StatusBanner({ status }: { status: StatusKey }) {
  const { ground, picture, text } = LOOKS[status];
  const look = statusLookInFull(status);
  return (
    <Wrapper start={ground[0]} end={ground[1]} style={styles.banner}>
      <View style={styles.words}>
        {look ? <FormattedMessage {...look.label} role="heading" style={styles.title} /> : null}
        <FormattedMessage {...text} style={styles.text} />
      </View>
      <PureImage source={picture} style={styles.picture} />
    </Wrapper>
  );
}

const styles = createStyle({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: '$radius_common',
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 4 },
  title: { color: '$white', fontSize: 24, fontWeight: '600', lineHeight: 32 },
  text: { color: '$white', fontSize: 13, lineHeight: 18 },
  picture: { width: 96, height: 72 },
});
