/*
 * Renders the foot of the settings page. The links open the `Article` screen with ids from the
 * environment, so the texts themselves aren't part of the app. The registration number appears
 * only in the native and Harmony apps, where pressing it opens the lookup site in the `WebPage`
 * screen.
 */
import { Text, View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { isHarmony, isNative } from '@/platform/flags';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

/** Official registration number of the app, and the site to look it up. */
const FILING_NUMBER = process.env.EXPO_PUBLIC_ICP_NUMBER || '京ICP备2026000000号-1A';
/**
 * With `||` an empty variable falls back as well, not only a missing one. Expo writes
 * `EXPO_PUBLIC_` variables into the bundle, so a new value needs a new build.
 */
const FILING_SITE = process.env.EXPO_PUBLIC_ICP_SITE || 'https://beian.miit.gov.cn/';

/** Shows the policies and the registration number, as the law requires. */
export function Policies() {
  const { formatMessage } = useIntl();
  const { cookiesId, privacyId } = useEnv();
  // Pairs of article id and title. `as const` makes them tuples, so each part keeps its own type
  // when it is taken apart below. The title is also the React key and must stay unique.
  const articles = [
    [cookiesId, formatMessage({ id: 'app.settings.cookiePolicy', defaultMessage: 'Cookie政策' })],
    [privacyId, formatMessage({ id: 'user.userSetting.privacyPolicy', defaultMessage: '隐私政策' })],
  ] as const;
  return (
    <View style={styles.foot}>
      <View style={styles.articles}>
        {articles.map(([articleId, title]) => (
          <Text
            key={title}
            role="link"
            onPress={() => NavigationService.navigate('Article', { title, articleId })}
            style={styles.link}
          >
            {formatMessage({ id: 'app.login.articleTitle', defaultMessage: '《{title}》' }, { title })}
          </Text>
        ))}
      </View>
      {isNative || isHarmony ? (
        <PressArea
          role="link"
          onPress={() => NavigationService.navigate('WebPage', { url: FILING_SITE })}
          style={styles.filing}
        >
          <Text style={[styles.number, styles.shrinks]}>
            {formatMessage(
              { id: 'app.settings.filing', defaultMessage: 'ICP备案号：{number}' },
              { number: FILING_NUMBER },
            )}
          </Text>
          <Icon type="right" size={12} style={styles.number} />
        </PressArea>
      ) : null}
    </View>
  );
}

/**
 * The foot takes the free height and aligns its content to the end, so it sits at the bottom of a
 * short page. A long number wraps instead of pushing the arrow out.
 */
const styles = createStyle({
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4, paddingTop: 24 },
  articles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  link: { text: 'small', paddingVertical: 8, color: '#035BE3' },
  filing: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  number: { text: 'small', color: '$colorTextAssist' },
  shrinks: { flexShrink: 1 },
});
