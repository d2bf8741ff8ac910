import { View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { QrCode } from '@/components/barcode/qr-code';
import { DashedLine } from '@/components/layout/dashed-line';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** Lower part of a card: the benefits of verified members, and a QR code of the airline. */
export function FollowWechat() {
  const { url = '' } = useEnv();
  return (
    <View style={styles.card}>
      <DashedLine />
      <View style={styles.row}>
        <QrCode value={url || 'https://korvana'} size={100} />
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
    </View>
  );
}

const styles = createStyle({
  // Overlaps the round corners of the part above.
  card: {
    marginTop: -8,
    paddingTop: 8,
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    backgroundColor: '$white',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, paddingTop: 4 },
  words: { text: 'note', flex: 1 },
  follow: {
    text: 'small',
    paddingVertical: 13,
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    backgroundColor: '$panelBackground',
    color: '$primaryColor',
    textAlign: 'center',
  },
});
