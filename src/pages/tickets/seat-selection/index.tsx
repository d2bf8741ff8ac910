import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { SeatLegend } from '@/components/flight/seat-map/seat-legend';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchCancelCheckin, fetchCheckin, fetchFlightEbp, fetchSeatMap } from '@/services/flight/check-in';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { CheckInSeatMap, CheckInTicket, EBoardingPass } from '@/services/types/flight/check-in';
import { showConfirmDialog } from '@/utils/dialogs';
import { useSeatInfoStore } from '@/utils/flight-stores';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { useServedTicket } from '../use-served-ticket';
import { BoardingPass } from './boarding-pass';
import { Cabins } from './cabins';
import { FlightHeader } from './flight-header';

type ServedTicket = CheckInTicket & { guestName?: string };

/** Checks one passenger in on one flight, or reserves a seat while check-in isn't open. */
export default function SeatSelection() {
  const { formatMessage } = useIntl();
  const ticket = useServedTicket();
  return (
    <PageContainer
      title={formatMessage({ id: 'tickets.seat.title', defaultMessage: '选座' })}
      forceInset={{ bottom: 'never' }}
    >
      {ticket ? <SeatChoice ticket={ticket} /> : null}
    </PageContainer>
  );
}

const digits = (text = '') => text.replaceAll('-', '');

const flightOf = ({ flightInfo, flyDate }: ServedTicket) => ({
  flightNo: flightInfo?.flightNo ?? '',
  flightDate: digits(flyDate),
  deptAptCode: flightInfo?.orgAirport?.airportCode ?? '',
  arvAptCode: flightInfo?.dstAirport?.airportCode ?? '',
});

/** The screen closes when there is no map to choose from. */
function useSeatMap(ticket: ServedTicket) {
  const [map, setMap] = useState<CheckInSeatMap>();
  const leave = useLeave();
  const load = useEffectEvent(async () => {
    const query = { ...flightOf(ticket), tktNumber: digits(ticket.ticketNo) };
    const answer = await fetchSeatMap(query).catch(ignoreRequestError);
    if (answer) setMap(answer);
    else leave();
  });
  useEffect(() => {
    load();
  }, []);
  return map;
}

function SeatChoice({ ticket }: { ticket: ServedTicket }) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const leave = useLeave();
  const { user } = useCommonData();
  const { setSeatInfo } = useSeatInfoStore();
  const map = useSeatMap(ticket);
  const [picked, setPicked] = useState('');
  const [pass, setPass] = useState<EBoardingPass>({});
  const [isPassOpen, setIsPassOpen] = useState(false);
  const { status, seatNo, flightInfo } = ticket;
  const isReservation = map?.isAsr === 'TRUE';
  const checkedIn = { ...flightOf(ticket), etCode: digits(ticket.ticketNo) };

  const [submit, isSubmitting] = useSubmit(async (autoCki?: boolean) => {
    const answer = await fetchCheckin({
      seatInfoList: [
        {
          etNo: digits(ticket.ticketNo),
          flightNo: flightInfo?.flightNo,
          org: flightInfo?.orgAirport?.airportCode,
          dst: flightInfo?.dstAirport?.airportCode,
          seatNo: picked || seatNo || '',
          cardID: '',
          tourIndex: '1',
          isAsr: isReservation,
          flyDate: digits(ticket.flyDate),
          passagerName: ticket.guestName,
          cardAirLine: flightInfo?.airlineCode,
          phone: user?.mobile,
          autoCki,
        },
      ],
    });
    const given = answer?.checkInResItems?.[0]?.seatNo?.[0];
    if (!given) {
      return Toast.fail(
        formatMessage({ id: 'tickets.seat.failed', defaultMessage: '选座或值机失败，请稍后再试' }),
      );
    }
    leave(() => {
      setSeatInfo({ ...ticket, seatNo: given });
      NavigationService.replace('SeatSelectionSuccess', { isASR: map?.isAsr });
    });
  });

  const confirm = useOneTap(() => {
    if (!picked && !seatNo) {
      return Toast.info(formatMessage({ id: 'tickets.seat.none', defaultMessage: '请选择座位后再提交' }));
    }
    if (!isReservation || seatNo) return submit();
    showConfirmDialog(
      '',
      formatMessage({ id: 'tickets.seat.askAuto', defaultMessage: '是否开启自助值机' }),
      () => submit(true),
      {
        okText: formatMessage({ id: 'tickets.seat.auto', defaultMessage: '开启' }),
        cancelText: formatMessage({ id: 'tickets.seat.notAuto', defaultMessage: '取消' }),
        onCancel: () => submit(false),
      },
    );
  });

  const [cancel, isCancelling] = useSubmit(async () => {
    if (!(await fetchCancelCheckin(checkedIn))) return;
    Toast.success(formatMessage({ id: 'tickets.seat.cancelled', defaultMessage: '取消值机成功' }));
    // Nobody gets back to a seat that was given up.
    leave(() => NavigationService.returnTo('CheckSeatSelection'));
  });

  const askToCancel = useOneTap(() =>
    showConfirmDialog(
      formatMessage({ id: 'tickets.seat.cancel', defaultMessage: '取消值机' }),
      formatMessage({ id: 'tickets.seat.askCancel', defaultMessage: '请您确认“取消值机”，避免误操作' }),
      cancel,
      {
        okText: formatMessage({ id: 'tickets.seat.confirmCancel', defaultMessage: '确认' }),
        cancelText: formatMessage({ id: 'tickets.seat.keep', defaultMessage: '取消' }),
      },
    ),
  );

  const [showPass, isLoadingPass] = useSubmit(async () => {
    setPass((await fetchFlightEbp(checkedIn)) ?? {});
    setIsPassOpen(true);
  });

  const isCheckedIn = status === 'CHECKED IN';
  const canSubmit = map?.isAsr === 'FALSE' || status === 'OPEN FOR USE';
  const action = seatNo
    ? formatMessage({ id: 'tickets.seat.change', defaultMessage: '确认改座' })
    : map?.isAsr === 'FALSE'
      ? formatMessage({ id: 'tickets.seat.checkIn', defaultMessage: '提交值机' })
      : formatMessage({ id: 'tickets.seat.reserve', defaultMessage: '提交选座' });
  const cabins = map?.seatMapInfo?.airModel?.cabinModels ?? [];
  return (
    <>
      <FlightHeader ticket={ticket} picked={picked} />
      <View style={styles.map}>
        {cabins.length ? (
          <Cabins cabins={cabins} current={seatNo} picked={picked} onPick={setPicked} />
        ) : map ? (
          <Empty
            emptyLabel={<FormattedMessage id="flights.seat.noSeats" defaultMessage="该航班暂无可选座位" />}
          />
        ) : null}
      </View>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <SeatLegend statuses={['chosen', 'free', 'current', 'taken']} />
        <FormattedMessage
          id="flights.seat.animals"
          defaultMessage="温馨提示：最后一排靠窗区域，可能会有小动物，感谢您的包容与爱护！"
          style={styles.tip}
        />
        {map ? (
          <View style={styles.buttons}>
            {canSubmit ? (
              <Button
                type="primary"
                capsule
                disabled={map.disCheckIn}
                onPress={confirm}
                style={styles.button}
              >
                {action}
              </Button>
            ) : null}
            {isCheckedIn ? (
              <>
                <Button
                  type="primary"
                  capsule
                  disabled={map.disCancelCheck}
                  onPress={askToCancel}
                  style={styles.button}
                >
                  {formatMessage({ id: 'tickets.seat.cancel', defaultMessage: '取消值机' })}
                </Button>
                <Button
                  type="secondary"
                  capsule
                  disabled={map.disEBoardingPass}
                  onPress={showPass}
                  style={styles.button}
                >
                  {formatMessage({ id: 'tickets.pass.title', defaultMessage: '电子登机牌' })}
                </Button>
              </>
            ) : null}
          </View>
        ) : null}
      </View>
      <BoardingPass pass={pass} visible={isPassOpen} onClose={() => setIsPassOpen(false)} />
      <Loading toast visible={!map || isSubmitting || isCancelling || isLoadingPass} />
    </>
  );
}

const styles = createStyle({
  map: { flex: 1, marginTop: 8, marginHorizontal: 12 },
  footer: { backgroundColor: '$white', boxShadow: '0 -2px 8px rgba(15, 32, 99, 0.08)' },
  tip: { paddingHorizontal: 56, color: '$primaryColor', fontSize: 12, lineHeight: 16, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingVertical: 8 },
  button: { flex: 1, height: 44 },
});
