import { Text, View } from 'react-native';
import { siteName } from '@/app/env/web-sites';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

interface SiteTitleProps {
  title?: string;
  /** Address of the current page. Browsers don't always reveal it. */
  address?: string;
}

/** Header title with the site's name, so that users don't mistake another web site for the app. */
export function SiteTitle({ title, address }: SiteTitleProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.titles}>
      {title ? (
        <Text role="heading" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text
        role={title ? undefined : 'heading'}
        numberOfLines={1}
        ellipsizeMode="head"
        maxFontSizeMultiplier={1.2}
        style={title ? styles.site : styles.siteAlone}
      >
        {siteName(address) ?? formatMessage({ id: 'app.webPage.otherSite', defaultMessage: '其他网站' })}
      </Text>
    </View>
  );
}

const styles = createStyle({
  titles: { alignItems: 'center' },
  title: { text: 'heading', lineHeight: 20 },
  site: { text: 'tiny', color: '$colorTextNote' },
  siteAlone: { text: 'body' },
});
