import { Text } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface AgreementProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** Checkbox to accept the terms before logging in, with links to the articles. */
export function Agreement({ checked, onChange }: AgreementProps) {
  const { formatMessage } = useIntl();
  const { registrationId, privacyId, cookiesId } = useAppConfig();
  const articles = [
    [registrationId, { id: 'app.login.registrationNotice', defaultMessage: '注册须知' }],
    [privacyId, { id: 'user.userSetting.privacyPolicy', defaultMessage: '隐私政策' }],
    [cookiesId, { id: 'app.login.cookiesPolicy', defaultMessage: 'Cookies政策' }],
  ] as const;

  return (
    <Checkbox checked={checked} onChange={onChange} style={styles.row}>
      <Text style={styles.text}>
        {formatMessage({
          id: 'user.login.haveAgreement',
          defaultMessage: '未注册的用户登录时将自动注册为Korvana会员，并代表您已同意注册须知，点击查看',
        })}
        {articles.map(([articleId, name]) => {
          const title = formatMessage(name);
          return (
            <Text
              key={name.id}
              role="link"
              onPress={() => NavigationService.navigate('Article', { title, articleId })}
              style={styles.link}
            >
              {formatMessage({ id: 'app.login.articleTitle', defaultMessage: '《{title}》' }, { title })}
            </Text>
          );
        })}
      </Text>
    </Checkbox>
  );
}

const styles = createStyle({
  row: { alignItems: 'flex-start', marginTop: 16 },
  text: { text: 'note', flex: 1 },
  link: { color: '$primaryColor', fontWeight: '600' },
});
