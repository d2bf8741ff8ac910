/*
 * Shows a fixed text in a tinted band, without props or state, so the caller decides when the
 * conditions apply.
 */
import { View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** Conditions of connections that are sold at one price. */
export function ThroughNotice() {
  // The text limits the sale to adults and children, and rules out voluntary changes and the
  // refund of one leg while both are unused.
  return (
    <View style={styles.notice}>
      <FormattedMessage
        id="flights.detail.throughNotice"
        defaultMessage="您购买的中转联程联运产品仅限成人和儿童购买，本产品不支持自愿改期和签转。两航段均未使用不支持单段提退，退票手续费按照销售价格*第一航段对应舱位的退票费率规则计算。如第一段已使用，第二段仅退民航基金及燃油附加费。"
        style={styles.text}
      />
    </View>
  );
}

const styles = createStyle({
  notice: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: '$noticeBackground' },
  text: { text: 'tiny', color: '$noticeText' },
});
