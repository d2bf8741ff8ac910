import { View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { QrCode } from '@/components/barcode/qr-code';
import { Section } from '@/components/page/section';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** What certified members get, with a code that leads to the airline. */
export function FollowWechat() {
  const { url = '' } = useEnv();
  return (
    <Section isFull style={styles.card}>
      <View style={styles.row}>
        <QrCode value={url || 'https://korvana'} size={92} />
        <FormattedMessage
          id="member.recruit.benefits"
          defaultMessage="现在成为Korvana认证会员，即可享受Korvana为认证会员打造的专属积分奖动计划，享受乘机积分的轻松累积和尽情兑换。"
          style={styles.words}
        />
      </View>
      <FormattedMessage
        id="member.recruit.follow"
        defaultMessage="扫码关注，了解更多会员礼遇"
        style={styles.follow}
      />
    </Section>
  );
}

const styles = createStyle({
  card: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { text: 'note', flex: 1 },
  follow: {
    text: 'small',
    paddingVertical: 10,
    backgroundColor: '$panelBackground',
    color: '$primaryColor',
    textAlign: 'center',
  },
});
