import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { CommonModal } from './common-modal';

export const SERVICE_PHONE = '400-855-0137';
const SERVICE_EMAIL = process.env.EXPO_PUBLIC_SERVICE_EMAIL || 'service@korvana.com';
export const SERVICE_ADDRESS =
  process.env.EXPO_PUBLIC_SERVICE_ADDRESS || '北京市大兴区大兴国际机场 Korvana 客户服务中心，邮编 102604';

/** Splits a label into single Chinese characters, so that labels can be justified. Other words stay whole. */
const piecesOf = (label: string) => label.match(/[ -~]+|[^ -~]:?/g) ?? [];

/** Shows the airline's phone number, email and postal address. */
export function ContactSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { formatMessage } = useIntl();
  const rows = [
    [formatMessage({ id: 'app.contact.phone', defaultMessage: '客服及投诉电话:' }), SERVICE_PHONE],
    [formatMessage({ id: 'app.contact.email', defaultMessage: '投诉与建议邮箱:' }), SERVICE_EMAIL],
    [formatMessage({ id: 'app.contact.address', defaultMessage: '通信地址:' }), SERVICE_ADDRESS],
  ] as const;

  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'app.service.contact', defaultMessage: '联系我们' })}
      onClose={onClose}
      useScrollView={false}
      style={styles.sheet}
    >
      <View style={styles.rows}>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <View accessible aria-label={label} style={styles.label}>
              {piecesOf(label).map((piece, index) => (
                <Text key={index} maxFontSizeMultiplier={1.1} style={styles.labelText}>
                  {piece}
                </Text>
              ))}
            </View>
            <Text selectable style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: 'auto' },
  rows: { gap: 16, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 32 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flexDirection: 'row', justifyContent: 'space-between', width: 110 },
  labelText: { text: 'quiet', color: '$colorTextNote' },
  value: { text: 'body', flex: 1, lineHeight: 22 },
});
