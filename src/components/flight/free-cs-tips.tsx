import type { StyleProp, TextStyle } from 'react-native';
import { Text } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

/** Link to the terms of the campaign for free meals. */
export function FreeCSTips({ style }: { style?: StyleProp<TextStyle> }) {
  const { formatMessage } = useIntl();
  const { freeCS1111Id } = useAppConfig();
  const title = formatMessage({ id: 'flights.service.campaignNotice', defaultMessage: '活动须知' });
  return (
    <PressArea
      hitSlop={8}
      onPress={() => NavigationService.navigate('Article', { title, articleId: freeCS1111Id })}
    >
      <Text style={[styles.link, style]}>{title}</Text>
    </PressArea>
  );
}

const styles = createStyle({
  link: { text: 'tiny', color: '$primaryColorRed' },
});
