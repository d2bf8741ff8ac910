import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PanelTabs } from '@/components/flight/panel-tabs';
import { PopupDate } from '@/components/flight/popup-date';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { PlainInput } from '@/kit/text-input/plain-input';
import { NavigationService } from '@/platform/navigation';
import { shortWeekdayText } from '@/utils/date-texts';
import { useToday } from '@/utils/hooks/use-today';
import { createStyle, themes } from '@/utils/theme';
import { getDateList } from '../status-days';
import { cityNameOf } from './place-names';
import { RouteRow } from './route-row';
import { type RecentRoute, useRecentSearches } from './use-recent-searches';

export function SearchFlightForm() {
  const { formatMessage } = useIntl();
  const { airportData, refresh } = useCommonData();
  const recent = useRecentSearches();
  const [searchType, setSearchType] = useState<'OrgDst' | 'FlightNo'>('OrgDst');
  const [flightNo, setFlightNo] = useState('');
  const hasNumber = !!flightNo.trim();
  const [chosen, setChosen] = useState('');
  const today = useToday();
  const days = getDateList();
  const time = days.includes(chosen) ? chosen : today;
  const [isChoosing, setChoosing] = useState(false);
  const isByRoute = searchType === 'OrgDst';

  function search() {
    if (!airportData) return;
    const { org, dst } = airportData;
    if (isByRoute) recent.rememberRoute(org, dst);
    else recent.rememberNumber(flightNo);
    NavigationService.navigate('FlightStatusList', {
      searchType,
      orgCode: org.airportCode,
      dstCode: dst.airportCode,
      names: { org: cityNameOf(org), dst: cityNameOf(dst) },
      time,
      flightNo,
    });
  }

  const chooseRoute = ({ orgCity, dstCity }: RecentRoute) =>
    refresh('airportData', { org: orgCity, dst: dstCity });

  return (
    <View style={SearchForm.wrapper}>
      <PanelTabs
        value={searchType}
        onChange={setSearchType}
        tabs={[
          ['OrgDst', formatMessage({ id: 'trips.status.byRoute', defaultMessage: '按起降地' })],
          ['FlightNo', formatMessage({ id: 'trips.status.byNumber', defaultMessage: '按航班号' })],
        ]}
      />
      <View style={SearchForm.fields}>
        {isByRoute ? (
          <RouteRow />
        ) : (
          <View style={SearchForm.numberRow}>
            <Text style={SearchForm.carrier}>QZ</Text>
            <PlainInput
              aria-label={formatMessage({ id: 'trips.status.byNumber', defaultMessage: '按航班号' })}
              placeholder={formatMessage({
                id: 'trips.status.numberHint',
                defaultMessage: '请输入航班号',
              })}
              autoCapitalize="characters"
              autoCorrect={false}
              returnKeyType="search"
              value={flightNo}
              onChangeText={setFlightNo}
              onSubmitEditing={() => hasNumber && search()}
              style={SearchForm.number}
            />
          </View>
        )}
        <View style={SearchForm.line} />
        <PressArea onPress={() => setChoosing(true)} style={SearchForm.dateRow}>
          <Text style={SearchForm.date}>{shortWeekdayText(time)}</Text>
          <Icon type="a-rili_calendar-three1" size={20} color={themes.$colorTextAssist} />
        </PressArea>
        <View style={SearchForm.line} />
        <View style={SearchForm.notice}>
          <Icon type="information" size={14} color={themes.$colorTextAssist} />
          <FormattedMessage
            id="trips.status.localTime"
            defaultMessage="起飞时间为当地时间"
            style={SearchForm.noticeText}
          />
        </View>
        <Button
          type="primary"
          size="large"
          capsule
          disabled={!isByRoute && !hasNumber}
          onPress={search}
          style={SearchForm.btn}
        >
          {formatMessage({ id: 'flights.search.submit', defaultMessage: '查询航班' })}
        </Button>
        <FormattedMessage
          id="trips.status.recent"
          defaultMessage="最近搜索"
          role="heading"
          style={SearchForm.recent}
        />
        <View style={SearchForm.chips}>
          {isByRoute
            ? recent.routes.map(route => (
                <Chip
                  key={route.id}
                  text={`${cityNameOf(route.orgCity)}-${cityNameOf(route.dstCity)}`}
                  onPress={() => chooseRoute(route)}
                />
              ))
            : recent.numbers.map(number => (
                <Chip key={number} text={number} onPress={() => setFlightNo(number)} />
              ))}
        </View>
      </View>
      <PopupDate
        visible={isChoosing}
        isMultiSelect={false}
        hidePrice
        value={time}
        minDate={days[0]}
        allowDates={days}
        handleOnDayRange={setChosen}
        onClose={() => setChoosing(false)}
      />
    </View>
  );
}

const Chip = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={SearchForm.chip}>
    <Text style={SearchForm.chipText}>{text}</Text>
  </PressArea>
);

const SearchForm = createStyle({
  wrapper: { borderRadius: 12, backgroundColor: '$white', boxShadow: '0px 4px 16px rgba(15, 32, 99, 0.06)' },
  fields: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  line: { height: 1, backgroundColor: '$lightGrayBg' },
  numberRow: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 64 },
  carrier: { text: 'figure' },
  number: { text: 'figure', flex: 1, height: 48 },
  dateRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 56 },
  date: { text: 'heading' },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 12 },
  noticeText: { text: 'hint', lineHeight: 16 },
  btn: { marginTop: 12, borderRadius: 30 },
  recent: { text: 'title', marginTop: 20 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  chip: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$lightGrayBg',
  },
  chipText: { text: 'small' },
});
