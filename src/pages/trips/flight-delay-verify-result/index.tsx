import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { PureImage } from '@/components/image/pure-image';
import { NoticeBox } from '@/components/page/notice-box';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

const SAMPLE_NUMBER = '2024051816';

/** Shows an example of a checked certificate. */
export default function FlightDelayVerifyResult() {
  const { formatMessage } = useIntl();
  return (
    <PageContainer title={formatMessage({ id: 'trips.delay.result', defaultMessage: '延误验真结果' })}>
      <NoticeBox>
        <FormattedMessage id="app.page.sample" defaultMessage="以下为示例，仅供参考" />
      </NoticeBox>
      <View style={styles.content}>
        <PureImage source={require('@/images/ticket-verify/success.png')} style={styles.picture} />
        <FormattedMessage id="trips.delay.valid" defaultMessage="验真结果：有效" style={styles.result} />
        <FormattedMessage
          id="trips.delay.validNo"
          defaultMessage="延误/取消证明编号：{number}"
          values={{ number: SAMPLE_NUMBER }}
          style={styles.number}
        />
      </View>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 64 },
  picture: { width: 98, height: 98 },
  result: { text: 'figure', marginTop: 20 },
  number: { text: 'quiet', marginTop: 8, textAlign: 'center' },
});
