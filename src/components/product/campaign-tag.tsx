import { Text } from 'react-native';
import { createStyle } from '@/utils/theme';

/** The short name of a campaign, "满99减10". Nothing is drawn without one. */
export const CampaignTag = ({ children }: { children?: string | number }) =>
  children ? (
    <Text numberOfLines={1} style={styles.tag}>
      {children}
    </Text>
  ) : null;

const styles = createStyle({
  tag: {
    text: 'tiny',
    flexShrink: 0,
    // A longer tag ends in dots.
    maxWidth: '100%',
    paddingHorizontal: 4,
    borderRadius: 2,
    color: '$primaryColorRed',
    backgroundColor: '$redBackground',
    overflow: 'hidden',
  },
});
