import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { getExchangeCalculateResult } from '@/services/exchange';
import type { ExchangeChoices } from '@/services/types/exchange';
import { monthDayText } from '@/utils/date-texts';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { FootBar } from '../page/foot-bar';
import type { BoxChoice } from './box-choice';
import { Chips } from './chips';
import { WishSheet } from './wish-sheet';

interface BoxChoicesProps {
  tradeOrderId: number;
  /** Content of a box that was just opened. Without it the sheet fetches the content. */
  content?: ExchangeChoices;
  onClose: () => void;
  onChosen: (choice: Omit<BoxChoice, 'again'>, choices: ExchangeChoices) => void;
  /** Called after a wish was sent, because the order then has another button. */
  onWished: () => void;
}

/** Sheet to select the destination or day that a blind box is exchanged for. */
export function BoxChoices({ tradeOrderId, content, onClose, onChosen, onWished }: BoxChoicesProps) {
  const { formatMessage } = useIntl();
  const found = useRecord(getExchangeCalculateResult, content ? undefined : { tradeOrderId });
  const [isWishing, setIsWishing] = useState(false);
  return (
    <CommonModal
      visible
      title={formatMessage({ id: 'exchange.order.title', defaultMessage: '产品兑换' })}
      onClose={onClose}
      useScrollView={false}
      needSafeBottom={false}
      style={styles.sheet}
    >
      <RecordView
        record={content ? { ...found, answer: content, loading: false } : found}
        empty={<NotStarted />}
      >
        {choices => (
          <>
            <Choices
              choices={choices}
              onChosen={onChosen}
              onWish={() => setIsWishing(true)}
              onHistory={() => {
                onClose();
                NavigationService.navigate('WishHistory', { tradeOrderId });
              }}
            />
            {isWishing ? (
              <WishSheet
                tradeOrderId={tradeOrderId}
                maxCities={choices.wishCityCount || 3}
                onClose={() => setIsWishing(false)}
                onWished={onWished}
              />
            ) : null}
          </>
        )}
      </RecordView>
    </CommonModal>
  );
}

interface ChoicesProps extends Pick<BoxChoicesProps, 'onChosen'> {
  choices: ExchangeChoices;
  onWish: () => void;
  onHistory: () => void;
}

function Choices({ choices, onChosen, onWish, onHistory }: ChoicesProps) {
  const { formatMessage } = useIntl();
  const { destinationList: places = [], randomDateList: days = [], operateList = [] } = choices;
  const { openBoxType, randomType, pushNoticeId, share, airline } = choices;
  const [place, setPlace] = useState<string>();
  const [day, setDay] = useState<string>();
  const isFixed = openBoxType === 'DATE_FLIGHT';
  if (!places.length && !days.length) return <NotStarted />;

  function confirm() {
    const city = places.find(({ cityCode3 }) => cityCode3 === place);
    if (!isFixed && !city && !day) {
      return Toast.info(formatMessage({ id: 'box.choose', defaultMessage: '请选择目的地或时间' }));
    }
    onChosen({ randomType, pushNoticeId, share, airline, city, date: day }, choices);
  }

  const toggle = (set: typeof setPlace) => (key: string) => set(old => (old === key ? undefined : key));
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {isFixed ? (
          <>
            <Limited />
            <FixedFlights choices={choices} />
          </>
        ) : null}
        {!isFixed && places.length ? (
          <View style={styles.part}>
            <FormattedMessage id="box.places" defaultMessage="请选择目的地" style={styles.title} />
            <Limited />
            <Chips
              options={places.map(({ cityCode3, cityNameCn }) => ({ key: cityCode3, name: cityNameCn }))}
              chosen={place ? [place] : []}
              onPress={toggle(setPlace)}
            />
          </View>
        ) : null}
        {!isFixed && days.length ? (
          <View style={styles.part}>
            <FormattedMessage id="box.days" defaultMessage="请选择出发时间" style={styles.title} />
            <Chips
              options={days.map(date => ({ key: date, name: monthDayText(date) }))}
              chosen={day ? [day] : []}
              onPress={toggle(setDay)}
            />
          </View>
        ) : null}
        {operateList.length ? (
          <View style={styles.wishes}>
            {operateList.map(operation =>
              operation === 'makeWish' ? (
                <Button key={operation} capsule onPress={onWish} style={styles.wish}>
                  {formatMessage({ id: 'box.wish', defaultMessage: '许愿' })}
                </Button>
              ) : operation === 'wishHistory' ? (
                <Button key={operation} capsule onPress={onHistory} style={styles.wish}>
                  {formatMessage({ id: 'orders.action.wishes', defaultMessage: '许愿历史' })}
                </Button>
              ) : null,
            )}
          </View>
        ) : null}
      </ScrollView>
      <FootBar>
        <Button type="primary" onPress={confirm}>
          {formatMessage({ id: 'common.helper.confirm', defaultMessage: '确定' })}
        </Button>
      </FootBar>
    </>
  );
}

const NotStarted = () => (
  <View style={styles.early}>
    <FormattedMessage id="box.early" defaultMessage="推送期未开始" style={styles.title} />
    <FormattedMessage id="box.wait" defaultMessage="请耐心等待" style={styles.note} />
  </View>
);

const Limited = () => (
  <FormattedMessage id="box.limited" defaultMessage="舱位有限，先到先得，请尽快兑换。" style={styles.hint} />
);

/** Flights of a box with a fixed outbound and return flight. */
function FixedFlights({
  choices: { onwardInfo, onwardReturnFlight: flights },
}: Pick<ChoicesProps, 'choices'>) {
  const { formatMessage } = useIntl();
  const [from, to] = [onwardInfo?.departCity.cityNameCn, onwardInfo?.arriveCity.cityNameCn];
  const rows = [
    {
      label: formatMessage({ id: 'box.go', defaultMessage: '去程:' }),
      ends: [from, to],
      flightNo: flights?.onwardFlightNo,
      date: flights?.onwardFlightDate,
    },
    {
      label: formatMessage({ id: 'box.return', defaultMessage: '回程:' }),
      ends: [to, from],
      flightNo: flights?.returnFlightNo,
      date: flights?.returnFlightDate,
    },
  ];
  return rows.map(({ label, ends, flightNo, date }) =>
    flightNo && date ? (
      <View key={label} style={styles.flight}>
        <Text style={styles.leg}>{label}</Text>
        <View style={styles.route}>
          <Text style={styles.ends}>{ends.join(' → ')}</Text>
          <Text style={styles.note}>{`QZ${flightNo}  ${date}`}</Text>
        </View>
      </View>
    ) : null,
  );
}

const styles = createStyle({
  sheet: {
    height: 'auto',
    minHeight: 400,
    maxHeight: '80%',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  hint: { text: 'small', color: '$primaryColor' },
  part: { gap: 10 },
  title: { text: 'title' },
  note: { text: 'note' },
  wishes: { flexDirection: 'row', gap: 10 },
  wish: { flex: 1 },
  early: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, paddingBottom: 80 },
  flight: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$panelBackground',
  },
  leg: {
    text: 'small',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    color: '$white',
    backgroundColor: '$primaryColor',
    overflow: 'hidden',
  },
  route: { flex: 1, gap: 2 },
  ends: { text: 'title' },
});
