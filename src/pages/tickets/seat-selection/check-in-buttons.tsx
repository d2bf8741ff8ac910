import { type ReactNode, useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchCancelCheckin, fetchCheckin, fetchFlightEbp } from '@/services/flight/check-in';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import type { CheckInSeat, CheckInSeatMap, EBoardingPass } from '@/services/types/flight/check-in';
import { showConfirmDialog } from '@/utils/dialogs';
import { useAppReturn } from '@/utils/hooks/use-refetch';
import { useSubmit } from '@/utils/hooks/use-submit';
import { sendOnce } from '@/utils/send-once';
import type { NamedTicket } from '../check-in-ticket';
import { toLookup } from '../ticket-lookup/lookup-form';
import { BoardingPass } from './boarding-pass';
import { digits, flightOf } from './use-seat-map';

interface CheckInButtonsProps {
  ticket: NamedTicket;
  map: CheckInSeatMap;
  picked: string;
  /** Shown above the buttons. */
  top: ReactNode;
}

/** Buttons that take or change the seat, cancel the check-in or show the boarding pass. */
export function CheckInButtons({ ticket, map, picked, top }: CheckInButtonsProps) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const { user } = useCommonData();
  const [pass, setPass] = useState<EBoardingPass>({});
  const [isPassOpen, setIsPassOpen] = useState(false);
  const { status, seatNo, flightInfo } = ticket;
  const isReservation = map.isAsr === 'TRUE';
  const checkedIn = { ...flightOf(ticket), etCode: digits(ticket.ticketNo) };

  const findAgain = () =>
    NavigationService.returnTo('CheckSeatSelection', {
      lookup: toLookup(ticket.guestName, ticket.ticketNo, flightInfo?.flightNo),
    });
  const inTicket = {
    text: formatMessage({ id: 'tickets.seat.findAgain', defaultMessage: '重新查询' }),
    show: findAgain,
  };

  const [submit, isSubmitting] = useSubmit(async (wanted: string, autoCki?: boolean) => {
    const seat: CheckInSeat = {
      etNo: digits(ticket.ticketNo),
      flightNo: flightInfo?.flightNo,
      org: flightInfo?.orgAirport?.airportCode,
      dst: flightInfo?.dstAirport?.airportCode,
      seatNo: wanted,
      cardID: '',
      tourIndex: '1',
      isAsr: isReservation,
      flyDate: digits(ticket.flyDate),
      passagerName: ticket.guestName,
      cardAirLine: flightInfo?.airlineCode,
      phone: user?.mobile,
      autoCki,
    };
    const answer = await sendOnce(() => fetchCheckin({ seatInfoList: [seat] }), inTicket);
    const given = answer?.checkInResItems?.[0]?.seatNo?.[0];
    if (!given) {
      return Toast.fail(
        formatMessage({ id: 'tickets.seat.failed', defaultMessage: '选座或值机失败，请稍后再试' }),
      );
    }
    const seated = { ...ticket, seatNo: given };
    leave(() => NavigationService.replace('SeatSelectionSuccess', { ticket: seated, isASR: map.isAsr }));
  });

  const askForAutoCheckIn = (wanted: string) =>
    showConfirmDialog(
      '',
      formatMessage({ id: 'tickets.seat.askAuto', defaultMessage: '是否开启自助值机' }),
      () => submit(wanted, true),
      {
        okText: formatMessage({ id: 'tickets.seat.auto', defaultMessage: '开启' }),
        cancelText: formatMessage({ id: 'tickets.seat.notAuto', defaultMessage: '取消' }),
        onCancel: () => submit(wanted, false),
      },
    );

  function confirm() {
    const wanted = picked || seatNo;
    if (!wanted) {
      Toast.info(formatMessage({ id: 'tickets.seat.none', defaultMessage: '请选择座位后再提交' }));
    } else if (isReservation && !seatNo) askForAutoCheckIn(wanted);
    else submit(wanted);
  }

  const [cancel, isCancelling] = useSubmit(async () => {
    if (!(await sendOnce(() => fetchCancelCheckin(checkedIn), inTicket))) return;
    Toast.success(formatMessage({ id: 'tickets.seat.cancelled', defaultMessage: '取消值机成功' }));
    // Going back must not lead to a cancelled seat.
    leave(findAgain);
  });

  const askToCancel = () =>
    showConfirmDialog(
      formatMessage({ id: 'tickets.seat.cancel', defaultMessage: '取消值机' }),
      formatMessage({ id: 'tickets.seat.askCancel', defaultMessage: '请您确认“取消值机”，避免误操作' }),
      cancel,
      {
        okText: formatMessage({ id: 'tickets.seat.confirmCancel', defaultMessage: '确认' }),
        cancelText: formatMessage({ id: 'tickets.seat.keep', defaultMessage: '取消' }),
      },
    );

  // The gate may have changed meanwhile. Without a new code the pass stays, because the user needs it at the gate.
  const updatePass = () =>
    quietly(() => fetchFlightEbp(checkedIn))
      .then(current => current?.qrStr && setPass(current))
      .catch(ignoreRequestError);
  const [showPass, isLoadingPass] = useSubmit(async () => {
    if (pass.qrStr) updatePass();
    else setPass((await fetchFlightEbp(checkedIn)) ?? {});
    setIsPassOpen(true);
  });
  useAppReturn(() => {
    if (isPassOpen) updatePass();
  });

  const isCheckedIn = status === 'CHECKED IN';
  const canSubmit = map.isAsr === 'FALSE' || status === 'OPEN FOR USE';
  const action = seatNo
    ? formatMessage({ id: 'tickets.seat.change', defaultMessage: '确认改座' })
    : map.isAsr === 'FALSE'
      ? formatMessage({ id: 'tickets.seat.checkIn', defaultMessage: '提交值机' })
      : formatMessage({ id: 'tickets.seat.reserve', defaultMessage: '提交选座' });
  return (
    <>
      <FootBar top={top}>
        {canSubmit ? (
          <Button type="primary" disabled={map.disCheckIn} onPress={confirm}>
            {action}
          </Button>
        ) : null}
        {isCheckedIn ? (
          <Button type="primary" disabled={map.disCancelCheck} onPress={askToCancel}>
            {formatMessage({ id: 'tickets.seat.cancel', defaultMessage: '取消值机' })}
          </Button>
        ) : null}
        {isCheckedIn ? (
          <Button type="secondary" disabled={map.disEBoardingPass} onPress={showPass}>
            {formatMessage({ id: 'tickets.pass.title', defaultMessage: '电子登机牌' })}
          </Button>
        ) : null}
      </FootBar>
      <BoardingPass pass={pass} visible={isPassOpen} onClose={() => setIsPassOpen(false)} />
      <Loading toast visible={isSubmitting || isCancelling || isLoadingPass} allowGoBack={isLoadingPass} />
    </>
  );
}
