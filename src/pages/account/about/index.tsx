import { Text, View } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { PageContainer } from '@/app/shell/page-container';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { Row, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { getAppVersionName } from '@/utils/app-info';
import { createStyle } from '@/utils/theme';

export default function About() {
  const { formatMessage } = useIntl();
  const { registrationId, privacyId } = useAppConfig();
  const agreement = formatMessage({ id: 'user.userSetting.registerAgreement', defaultMessage: '注册协议' });
  const privacy = formatMessage({ id: 'user.userSetting.privacyPolicy', defaultMessage: '隐私政策' });

  return (
    <PageContainer title={formatMessage({ id: 'user.userSetting.aboutUs', defaultMessage: '关于我们' })}>
      <ScrollView contentContainerStyle={styles.page}>
        <Section isList>
          <View style={styles.app}>
            <CommonImage source={require('@/images/logo.png')} style={styles.logo} />
            <Text style={styles.version}>
              {formatMessage(
                { id: 'user.userSetting.versionNumber', defaultMessage: '版本号：{version}' },
                { version: getAppVersionName() },
              )}
            </Text>
          </View>
          <Row
            isTall
            label={agreement}
            onPress={() =>
              NavigationService.navigate('Article', { articleId: registrationId, title: agreement })
            }
          />
          <Row
            isTall
            label={privacy}
            onPress={() => NavigationService.navigate('Article', { articleId: privacyId, title: privacy })}
          />
        </Section>
        <Text style={styles.rights}>
          {formatMessage({ id: 'app.about.rights', defaultMessage: 'Korvana 版权所有' })}
          {'\n© 2026 Korvana'}
        </Text>
      </ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({
  page: { flexGrow: 1, justifyContent: 'space-between', padding: 12 },
  app: { alignItems: 'center', paddingTop: 24, paddingBottom: 30 },
  logo: { width: 150, height: 80 },
  version: { text: 'body', color: '$lightGray' },
  rights: { text: 'note', marginBottom: 4, lineHeight: 20, textAlign: 'center' },
});
