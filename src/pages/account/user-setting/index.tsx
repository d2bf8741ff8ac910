/*
 * Lists the account settings, opens what lies behind each row and logs the user out. Platform
 * flags and the app configuration decide which rows exist. The logout is a chain: `askToLeave`
 * shows a question, confirming it runs `leaveAccount`, and the loading overlay stays visible while
 * that is pending. The language choice is the one piece of state the page keeps itself.
 */
import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useAppConfig, useEnv } from '@/app/shell/contexts';
import { Select } from '@/app/shell/language-select';
import { openEnglishSite } from '@/app/shell/logged-in-pages';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useSession } from '@/app/shell/session';
import { ScrollView } from '@/components/layout/scroll-view';
import { Row, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { isHarmony, isNative, isWechat } from '@/platform/flags';
import { NavigationService } from '@/platform/navigation';
import { unbindSocialAccount } from '@/services/account';
import { showConfirmDialog } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { Policies } from './policies';

export default function UserSetting() {
  const { formatMessage } = useIntl();
  // Read directly instead of through a `RecordView`, so the rows appear without waiting for the
  // member, who may still be undefined. Only a loaded member with a status other than SUCCESS,
  // such as UNVERIFIED, goes straight to `CreateCertification`.
  const { memberInfo } = useCommonData();
  // Taken as a record because the logout button below is drawn by a `RecordView`, which shows it
  // only once the user is known.
  const user = useCommonRecord('user');
  const { openEnglish } = useAppConfig();
  const { url = '' } = useEnv();
  const { logOut } = useSession();
  const [isChoosingLanguage, setIsChoosingLanguage] = useState(false);
  const showEnglishSite = useOneTap(() => openEnglishSite(url));

  // In WeChat the two requests depend on each other: if unlinking fails, the `await` throws and
  // the logout doesn't run. The user then stays logged in and can try again, instead of being
  // logged out with the link still in place.
  const [leaveAccount, isLeaving] = useSubmit(async () => {
    // Otherwise WeChat would log the user in again.
    if (isWechat) await unbindSocialAccount({ thirdAccountType: 'wechat_mp' });
    await logOut();
  });
  // Nothing is sent before the user confirms. The wording differs in WeChat because `leaveAccount`
  // also removes the link there, which ends the service notifications, and the user has to know
  // that beforehand.
  const askToLeave = () =>
    showConfirmDialog(
      formatMessage({ id: 'app.logout.title', defaultMessage: '温馨提示' }),
      isWechat
        ? formatMessage({
            id: 'app.logout.questionInWechat',
            defaultMessage: '退出登录将解除您的账号与微信的绑定，无法接收相关服务通知，是否仍要退出?',
          })
        : formatMessage({ id: 'app.logout.question', defaultMessage: '确定退出登录?' }),
      leaveAccount,
      {
        okText: formatMessage({ id: 'app.logout.confirm', defaultMessage: '确定退出' }),
        cancelText: formatMessage({ id: 'app.logout.stay', defaultMessage: '保持登录' }),
        activeOk: true,
      },
    );

  // Used twice: as the title of this page and as the label of the row that opens `AppSetting`.
  const settings = formatMessage({ id: 'user.userSetting.setting', defaultMessage: '设置' });
  // Visitors can open this page too, so the logout button needs a user with an `id`; a loaded user
  // without one gets no button. The language rows need `openEnglish` to be exactly 'on', so a
  // missing setting hides them. The password row is left out on Harmony, and the row for
  // `AppSetting` appears only in the native and Harmony apps.
  return (
    <PageContainer title={settings}>
      <ScrollView contentContainerStyle={styles.page}>
        <Section isList>
          <Row
            isTall
            label={formatMessage({ id: 'user.userInfo.userInfo', defaultMessage: '个人资料' })}
            onPress={() => NavigationService.navigate('UserInfo')}
          />
          <Row
            isTall
            label={formatMessage({ id: 'user.userSetting.userCertification', defaultMessage: '实名认证' })}
            // If the member isn't loaded yet, `UserCertification` checks the status.
            onPress={() =>
              NavigationService.navigate(
                !memberInfo || memberInfo.verifyStatus === 'SUCCESS'
                  ? 'UserCertification'
                  : 'CreateCertification',
              )
            }
          />
          {isHarmony ? null : (
            <Row
              isTall
              label={formatMessage({ id: 'user.userSetting.modifyPassword', defaultMessage: '修改密码' })}
              onPress={() => NavigationService.navigate('UpdatePassword')}
            />
          )}
          <Row
            isTall
            label={formatMessage({ id: 'user.userSetting.cancelAccount', defaultMessage: '注销账号' })}
            onPress={() => NavigationService.navigate('Cancellation')}
          />
        </Section>
        <Section isList>
          <Row
            isTall
            label={formatMessage({ id: 'user.userSetting.addressManage', defaultMessage: '地址管理' })}
            onPress={() => NavigationService.navigate('AddressManage')}
          />
        </Section>
        {openEnglish === 'on' ? (
          <Section isList>
            <Row
              isTall
              label={formatMessage({ id: 'user.userSetting.chooseLanguage', defaultMessage: '选择语言' })}
              onPress={() => setIsChoosingLanguage(true)}
            />
            <Row
              isTall
              label={formatMessage({
                id: 'app.settings.englishSite',
                defaultMessage: '切换到英文版(English)',
              })}
              onPress={showEnglishSite}
            />
          </Section>
        ) : null}
        {isNative || isHarmony ? (
          <Section isList>
            <Row isTall label={settings} onPress={() => NavigationService.navigate('AppSetting')} />
          </Section>
        ) : null}
        <RecordView record={user} inline style={styles.placeholder}>
          {({ id }) =>
            id ? (
              <Button size="large" onPress={askToLeave} style={styles.logout} textStyle={styles.logoutText}>
                {formatMessage({ id: 'user.userSetting.signOut', defaultMessage: '退出登录' })}
              </Button>
            ) : null
          }
        </RecordView>
        <Policies />
      </ScrollView>
      <Select visible={isChoosingLanguage} onClose={() => setIsChoosingLanguage(false)} />
      <Loading toast visible={isLeaving} />
    </PageContainer>
  );
}

/**
 * The placeholder has the same height and top margin as the logout button, 44 and 12, so the
 * policies below don't jump when the button takes its place. `flexGrow` on the page stretches
 * short content to the full height, which the foot in `Policies` needs to reach the bottom.
 */
const styles = createStyle({
  page: { flexGrow: 1, gap: 12, padding: 12 },
  placeholder: { height: 44, marginTop: 12 },
  logout: { height: 44, marginTop: 12, borderWidth: 0, borderRadius: '$radius_common' },
  logoutText: { text: 'large' },
});
