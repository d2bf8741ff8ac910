import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { ScrollView } from '@/components/layout/scroll-view';
import { NoticeBox } from '@/components/page/notice-box';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

const SAMPLE_NUMBER = 'QZ202405180016';

/** Shows an example of a delay certificate. */
export default function FlightDelayProve() {
  const { formatMessage } = useIntl();
  const title = formatMessage({ id: 'trips.delay.certificate', defaultMessage: '航班延误证明' });
  return (
    <PageContainer title={title}>
      <NoticeBox>
        <FormattedMessage id="app.page.sample" defaultMessage="以下为示例，仅供参考" />
      </NoticeBox>
      <ScrollView contentContainerStyle={styles.content}>
        <Section>
          <View style={styles.number}>
            <FormattedMessage
              id="trips.delay.certificateNo"
              defaultMessage="电子证明编号"
              style={styles.small}
            />
            <Text style={styles.small}>{SAMPLE_NUMBER}</Text>
          </View>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.subtitle}>{title}</Text>
          <FormattedMessage id="trips.delay.flight" defaultMessage="具体航程信息如下：" style={styles.text} />
          <FormattedMessage
            id="trips.delay.planned"
            defaultMessage="航班计划起飞时间：{time}"
            values={{
              time: formatMessage({ id: 'trips.delay.sample', defaultMessage: '2024年05月18日 14:30' }),
            }}
            style={styles.text}
          />
          <View style={styles.seal} />
        </Section>
        <Button type="primary" size="large" capsule style={styles.button}>
          {formatMessage({ id: 'trips.delay.save', defaultMessage: '保存到手机' })}
        </Button>
      </ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { padding: 12, paddingBottom: 32 },
  number: { alignItems: 'flex-end' },
  small: { text: 'hint' },
  title: { text: 'figure', marginTop: 28, textAlign: 'center' },
  subtitle: { text: 'quiet', marginTop: 4, marginBottom: 24, textAlign: 'center' },
  text: { text: 'body', marginBottom: 8, lineHeight: 22 },
  seal: { alignSelf: 'flex-end', width: 120, height: 120, marginTop: 24 },
  button: { marginTop: 20 },
});
