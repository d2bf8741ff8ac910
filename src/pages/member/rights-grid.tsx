import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import type { RightItem } from './rights';

interface RightsGridProps {
  rights: RightItem[];
  /** Opens the details of a benefit. */
  onOpen: (index: number) => void;
}

/** Maximum number of benefits in the grid. */
const MAX_SHOWN = 8;

/** Shows the benefits of a card in a grid. */
export function RightsGrid({ rights, onOpen }: RightsGridProps) {
  const { formatMessage } = useIntl();
  return (
    <Section
      title={formatMessage({ id: 'member.card.rights', defaultMessage: '卡内权益' })}
      aside={
        <PressArea role="link" hitSlop={10} onPress={() => onOpen(0)} style={styles.all}>
          <FormattedMessage id="member.card.all" defaultMessage="全部" style={styles.allText} />
          <Icon type="right" size={14} color={themes.$lightGray} />
        </PressArea>
      }
    >
      <View style={styles.grid}>
        {rights.slice(0, MAX_SHOWN).map(({ name, logo }, index) => (
          <PressArea key={index} onPress={() => onOpen(index)} style={styles.right}>
            <CommonImage source={{ uri: logo }} style={styles.icon} />
            <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.name}>
              {name}
            </Text>
          </PressArea>
        ))}
      </View>
    </Section>
  );
}

const styles = createStyle({
  all: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto' },
  allText: { text: 'hint' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  right: { alignItems: 'center', gap: 6, width: '25%', paddingHorizontal: 3 },
  icon: { width: 32, height: 32 },
  name: { text: 'small' },
});
