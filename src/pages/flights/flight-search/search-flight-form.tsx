import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useRefreshWhen } from '@/app/shell/common-data/use-refresh-when';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useFlightBooking } from '@/components/flight/flight-context';
import { earliestDay } from '@/components/flight/flight-dates';
import { PopupDate } from '@/components/flight/popup-date';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { chinaDay, now } from '@/platform/china-time';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchNumber } from '@/services/flight/flight';
import type { TicketType, TripType } from '@/services/types/flight/search';
import { DAY } from '@/utils/constants/durations';
import { errorModal, successModal } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { useToday } from '@/utils/hooks/use-today';
import { createStyle } from '@/utils/theme';
import { promoRules } from '../promo-rules';
import { usePriceCalendar } from '../use-price-calendar';
import { CityRow } from './city-row';
import { DateRow } from './date-row';
import { placeName } from './place-name';
import { TripTabs } from './trip-tabs';
import { type LinkedPlaces, useLinkedPlaces } from './use-linked-places';

interface SearchFlightFormProps extends LinkedPlaces {
  ticketType: TicketType;
  promoCode?: string;
}

export function SearchFlightForm({ ticketType, promoCode, ...places }: SearchFlightFormProps) {
  const { depCityCode = '', arrCityCode = '' } = places;
  const { formatMessage, locale } = useIntl();
  const { cityData } = useCommonData();
  const withLogin = useWithLogin();
  const { fetchFlight, getBooking } = useFlightBooking();
  const leave = useLeave();
  const isDiscount = ticketType === 'QYZK';
  const [tripType, setTripType] = useState<TripType>(isDiscount ? 'RT' : 'OW');
  const [days, setDays] = useState<{ go?: string; back?: string }>(
    isDiscount ? { back: chinaDay(now() + DAY) } : {},
  );
  const [isChoosing, setChoosing] = useState(false);
  const isPending = useLinkedPlaces(places);
  const discount = { arrCityCode, promoCode: promoCode ?? '', depCityCode };
  const { answer: trips } = useRecord(fetchNumber, isDiscount ? discount : undefined, { hasToast: true });
  useVeteransOnly(ticketType);

  const { org, dst } = cityData ?? {};
  const isRoundTrip = tripType === 'RT';
  const today = useToday();
  const go = days.go && days.go >= earliestDay() ? days.go : today;
  const back = days.back && days.back >= go ? days.back : undefined;

  const route = org &&
    dst && {
      org: org.cityCode,
      dst: dst.cityCode,
      orgIsAirport: org.isAirport ?? false,
      dstIsAirport: dst.isAirport ?? false,
      ticketType: ticketType === 'NORMAL' ? null : ticketType,
      promoCodes: promoCode ? [promoCode] : [],
      flyType: org.countryCode === 'CN' && dst.countryCode === 'CN' ? null : ('I' as const),
    };
  const prices = usePriceCalendar(isPending ? undefined : route);
  // Reloads the rules in advance, because the fares need them at once. Without them they give a general
  // reason.
  useEffect(() => {
    promoRules.responses.clear();
    promoRules.send(locale).catch(() => {});
  }, [locale]);

  const [search, isSearching] = useSubmit(async () => {
    if (!route) return;
    if (isDiscount && ((trips ?? (await fetchNumber(discount)))?.leftCount ?? 0) <= 0) {
      return errorModal(
        formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
        formatMessage({ id: 'flights.search.noTripsLeft', defaultMessage: '您该折扣下的优惠客票次数已用完' }),
      );
    }
    // Loads the list's code during the search.
    import('../flight-list').catch(() => {});
    await fetchFlight({
      ...route,
      depDate: go,
      tripType,
      backDate: back ?? null,
      orgCity: placeName(org),
      dstCity: placeName(dst),
      adult: 1,
      child: 0,
      infant: 0,
      refreshDetail: true,
    });
    leave(() =>
      NavigationService.push('FlightList', {
        booking: getBooking(),
        tripType,
        voyageType: 'go',
        ticketType,
        promoCode,
      }),
    );
  });

  return (
    <View style={SearchForm.wrapper}>
      {isDiscount ? null : <TripTabs value={tripType} onChange={setTripType} />}
      <View style={SearchForm.fields}>
        <CityRow ticketType={ticketType} canChoose={!isDiscount} isPending={isPending} />
        <View style={SearchForm.line} />
        <DateRow go={go} back={back} isRoundTrip={isRoundTrip} onPress={() => setChoosing(true)} />
        <Button
          type="primary"
          size="large"
          capsule
          disabled={isPending || (isRoundTrip && !back)}
          onPress={withLogin(search)}
          style={SearchForm.btn}
        >
          {formatMessage({ id: 'flights.search.submit', defaultMessage: '查询航班' })}
        </Button>
        {isDiscount ? <Discount promoCode={promoCode} left={trips && (trips.leftCount ?? 0)} /> : null}
      </View>
      <PopupDate
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        priceCalendars={prices}
        {...(isRoundTrip
          ? {
              value: { start: go, end: back ?? go },
              handleOnDayRange: ({ start, end }) => setDays({ go: start, back: end }),
            }
          : { isMultiSelect: false, value: go, handleOnDayRange: day => setDays({ ...days, go: day }) })}
      />
      <Loading toast visible={isSearching} allowGoBack={false} />
    </View>
  );
}

/** Sends users away from the veterans' tickets unless they are veterans. */
function useVeteransOnly(ticketType: TicketType) {
  const { formatMessage } = useIntl();
  const { memberInfo } = useCommonData();
  const leave = useLeave();
  const isForVeterans = ticketType === 'UPGRADE';
  // The dialog closes if the user has been accepted as a veteran meanwhile.
  useRefreshWhen(isForVeterans, 'memberInfo');
  // Visitors may be veterans. They log in when they search.
  const isRefused =
    isForVeterans && !!memberInfo?.id && memberInfo.memberSoldierIdentityDO?.identityStatus !== 'SUCCESS';
  // biome-ignore lint/correctness/useExhaustiveDependencies: one dialog
  useEffect(() => {
    if (!isRefused) return;
    return successModal(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({
        id: 'flights.search.veteransOnly',
        defaultMessage:
          '您还未完善“中国退役军人优待证”、“中华人民共和国烈士、因公牺牲军人、病故军人遗属优待证”信息，或信息正在审核中，请完成身份认证后再进行购票。',
      }),
      () => leave(),
    );
  }, [isRefused]);
}

function Discount({ promoCode, left = '--' }: { promoCode?: string; left?: number | string }) {
  const { formatMessage } = useIntl();
  const labels: Record<string, string> = {
    AREAPKX25: formatMessage({ id: 'flights.search.quarter', defaultMessage: '2.5折' }),
    AREAPKX50: formatMessage({ id: 'flights.search.half', defaultMessage: '5折' }),
  };
  return (
    <View style={SearchForm.raContainer}>
      <View style={SearchForm.raItem}>
        <FormattedMessage
          id="flights.search.discount"
          defaultMessage="优惠类型："
          style={SearchForm.raLabel}
        />
        <Text style={SearchForm.raValue}>{labels[promoCode ?? '']}</Text>
      </View>
      <View style={SearchForm.raItem}>
        <FormattedMessage
          id="flights.search.tripsLeft"
          defaultMessage="往返优惠剩余次数："
          style={SearchForm.raLabel}
        />
        <Text style={SearchForm.raValue}>{left}</Text>
      </View>
    </View>
  );
}

const SearchForm = createStyle({
  wrapper: { borderRadius: 12, backgroundColor: '$white', boxShadow: '0px 4px 16px rgba(15, 32, 99, 0.06)' },
  fields: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 20 },
  line: { height: 1, backgroundColor: '$lightGrayBg' },
  btn: { marginTop: 12, borderRadius: 30 },
  raContainer: { gap: 6, marginTop: 16 },
  raItem: { flexDirection: 'row' },
  raLabel: { text: 'quiet' },
  raValue: { text: 'title', color: '$primaryColorRed' },
});
