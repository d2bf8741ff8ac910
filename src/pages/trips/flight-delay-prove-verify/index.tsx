import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RowLine } from '@/components/form/row-line';
import { type Form, useForm } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { DatePicker } from '@/kit/date-picker/date-picker';
import { Modal } from '@/kit/modal/modal';
import { Tabs } from '@/kit/tabs/tabs';
import { chinaDate } from '@/platform/china-time';
import { FORMAT } from '@/utils/constants/formats';
import { dayText } from '@/utils/date-texts';
import { createStyle, themes } from '@/utils/theme';

interface Flight {
  tickerNo?: string;
  passagerName?: string;
  /** The travel date. */
  passagerName1?: string;
}

/** The forms for requesting and checking a delay certificate. Both always end with a refusal. */
export default function FlightDelayProveVerify() {
  const { formatMessage } = useIntl();
  const [tab, setTab] = useState(0);
  const flight = useForm<Flight>();
  const certificate = useForm<Pick<Flight, 'tickerNo'>>();
  return (
    <PageContainer title={formatMessage({ id: 'trips.delay.title', defaultMessage: '延误证明' })}>
      <Tabs
        tabs={[
          { title: formatMessage({ id: 'trips.delay.certificate', defaultMessage: '航班延误证明' }) },
          { title: formatMessage({ id: 'trips.delay.verify', defaultMessage: '航班延误验真' }) },
        ]}
        onChange={setTab}
        tabsBarStyle={styles.tabs}
        tabsBarWrapStyle={styles.tabs}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {tab === 0 ? (
          <Search
            key="flight"
            form={flight}
            action={formatMessage({ id: 'trips.delay.search', defaultMessage: '搜索' })}
          >
            <flight.Text
              name="tickerNo"
              placeholder={{ id: 'trips.delay.flightNo', defaultMessage: '请输入航班号' }}
            />
            <flight.Text
              name="passagerName"
              placeholder={{ id: 'trips.delay.document', defaultMessage: '请输入证件号码' }}
            />
            <flight.Control name="passagerName1">
              {({ value, onChange }) => (
                <DatePicker
                  mode="date"
                  isLocaleText={false}
                  title={formatMessage({ id: 'trips.delay.dateTitle', defaultMessage: '出行日期' })}
                  value={value ? parseISO(value) : chinaDate()}
                  onConfirm={day => onChange(format(day, FORMAT.dDate))}
                  onCancel={() => flight.setFieldsValue({ passagerName1: undefined })}
                >
                  <DayRow day={value} />
                </DatePicker>
              )}
            </flight.Control>
          </Search>
        ) : (
          <Search
            key="certificate"
            form={certificate}
            action={formatMessage({ id: 'trips.delay.check', defaultMessage: '验真' })}
          >
            <certificate.Text
              name="tickerNo"
              placeholder={{ id: 'trips.delay.number', defaultMessage: '请输入航班延误/取消证明编号' }}
            />
          </Search>
        )}
      </ScrollView>
    </PageContainer>
  );
}

/** `DatePicker` passes `onPress`. */
const DayRow = ({ day, onPress }: { day?: string; onPress?: () => void }) => (
  <RowLine onPress={onPress}>
    {day ? (
      <Text style={styles.day}>{dayText(day)}</Text>
    ) : (
      <FormattedMessage
        id="trips.delay.date"
        defaultMessage="请输入出行日期"
        style={[styles.day, styles.noDay]}
      />
    )}
    <Icon type="a-rili_calendar-three1" size={18} color={themes.$colorTextAssist} />
  </RowLine>
);

interface SearchProps<Values extends object> {
  form: Form<Values>;
  action: string;
  children: ReactNode;
}

function Search<Values extends object>({ form, action, children }: SearchProps<Values>) {
  const { formatMessage } = useIntl();
  const close = (shut: () => void) => shut();
  const refuse = async () => {
    Modal.alert({
      title: formatMessage({
        id: 'trips.delay.tooLate',
        defaultMessage: '航班取消证明仅支持取消三日内开证明，您预定的航班已超时',
      }),
      remark: '',
      maskClosable: true,
      actions: [
        {
          text: formatMessage({ id: 'common.helper.cancel', defaultMessage: '取消' }),
          cancel: true,
          onPress: close,
        },
        {
          text: formatMessage({ id: 'common.helper.confirm', defaultMessage: '确定' }),
          confirm: true,
          onPress: close,
        },
      ],
    });
  };
  return (
    <>
      <form.Card>{children}</form.Card>
      <form.Submit onSubmit={refuse} style={styles.button}>
        {action}
      </form.Submit>
      <View style={styles.tips}>
        <Icon type="information" size={14} color={themes.$colorTextAssist} />
        <FormattedMessage id="trips.delay.tips" defaultMessage="温馨提示" style={styles.tip} />
        <FormattedMessage id="trips.delay.all" defaultMessage="全部" style={styles.all} />
        <Icon type="right" size={12} color={themes.$primaryColor} />
      </View>
    </>
  );
}

const styles = createStyle({
  tabs: { backgroundColor: '$colorBackground' },
  content: { padding: 12 },
  day: { text: 'large', flex: 1, lineHeight: 32 },
  noDay: { color: '$colorTextPlaceholder' },
  button: { marginTop: 20 },
  tips: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 16 },
  tip: { text: 'hint', flex: 1 },
  all: { text: 'small', color: '$primaryColor' },
});
