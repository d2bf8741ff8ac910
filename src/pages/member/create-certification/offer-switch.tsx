import { View } from 'react-native';
import { Switch } from '@/components/switch/switch';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface OfferSwitchProps {
  offer: MessageDescriptor;
  /** The title of what tells more. */
  article: MessageDescriptor;
  articleId?: number;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** Something that members may want together with their certification. */
export function OfferSwitch({ offer, article, articleId, value, onChange }: OfferSwitchProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.box}>
      <View style={styles.words}>
        <FormattedMessage {...offer} style={styles.offer} />
        <PressArea
          reach={6}
          onPress={() => NavigationService.push('Article', { title: formatMessage(article), articleId })}
        >
          <FormattedMessage {...article} style={styles.link} />
        </PressArea>
      </View>
      <Switch label={formatMessage(offer)} value={value} onChange={onChange} />
    </View>
  );
}

const styles = createStyle({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  offer: { text: 'body' },
  link: { text: 'small', color: '$primaryColor' },
});
