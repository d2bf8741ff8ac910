import { View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** What disabled soldiers and police must know before they buy. */
export const PoliceNotice = () => (
  <View style={styles.notice}>
    <FormattedMessage
      id="flights.police.title"
      defaultMessage="温馨提示"
      role="heading"
      style={styles.title}
    />
    {([1, 2, 3, 4, 5, 6, 7] as const).map(point => (
      <FormattedMessage key={point} id={`flights.police.${point}`} style={styles.point} />
    ))}
  </View>
);

const styles = createStyle({
  notice: { gap: 6, paddingHorizontal: 4, paddingVertical: 16 },
  title: { color: '$colorBtnText', fontSize: 12, fontWeight: '500', lineHeight: 18 },
  point: { color: '$colorBtnText', fontSize: 12, lineHeight: 18 },
});
