import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import { createStyle, themes } from '@/utils/theme';
import { CampaignBanner } from './campaign-banner';

const FOLDED = 3;

/** The campaigns of the whole mall in which the cart takes part. */
export function PlatformPromotions({ campaigns = [] }: { campaigns?: MatchedCampaign[] }) {
  const [isOpen, setIsOpen] = useState(false);
  if (!campaigns.length) return null;
  return (
    <View style={styles.card}>
      {(isOpen ? campaigns : campaigns.slice(0, FOLDED)).map((campaign, index) => (
        <View key={campaign.id} style={index > 0 && styles.line}>
          <CampaignBanner campaign={campaign} />
        </View>
      ))}
      {campaigns.length > FOLDED ? (
        <PressArea
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={[styles.line, styles.toggle]}
        >
          {isOpen ? (
            <FormattedMessage
              id="trade.cart.table.platformPackupText"
              defaultMessage="收起"
              style={styles.text}
            />
          ) : (
            <FormattedMessage
              id="trade.cart.table.platformExpandText"
              defaultMessage="更多"
              style={styles.text}
            />
          )}
          <Icon type={isOpen ? 'up' : 'down'} size={12} color={themes.$colorBtnText} />
        </PressArea>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  card: { borderRadius: '$radius_common', backgroundColor: '$white' },
  line: { borderTopWidth: 0.5, borderColor: '$colorBorder' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 10,
  },
  text: { text: 'note' },
});
