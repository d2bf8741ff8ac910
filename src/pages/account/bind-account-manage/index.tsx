/*
 * Shows a row for each social channel that the phone can use, with a button to link or unlink it.
 * The linked accounts come from the back end as a list of codes, and `bindChannels` connects those
 * codes to the phone's channels. Linking first gets an authorisation from the social app and then
 * sends its credentials; unlinking asks for confirmation first. Both end with a refresh, so a row
 * changes when the back end's list does.
 */
import { LoadFailed } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { Row, Section } from '@/components/page/section';
import { Spinner } from '@/components/spinner/spinner';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { isIOS } from '@/platform/flags';
import { LoginHandler } from '@/platform/social-login';
import { bindSocialAccount, getBindType, unbindSocialAccount } from '@/services/account';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { type BindChannel, bindChannels } from './bind-channels';

/** Links social accounts, which the user can then log in with. */
export default function BindAccountManage() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  // The empty default lets the rows read `bound` before an answer exists. A load error replaces
  // the whole page only while `bound` is empty; with links still held, the rows stay usable.
  const { answer: bound = [], loading, error, refresh } = useRecord(getBindType, {});
  const channels = useShownChannels();

  // Two steps that fail differently: a failed authorisation is handled here with a toast, while a
  // failed link request rejects and is left to `useSubmit`. In both cases `refresh` is skipped.
  const [bind, isBinding] = useSubmit(async ({ channel, backendCode, authInfo }: BindChannel) => {
    const authorisation = await LoginHandler.login({ channel }).catch(() => {
      Toast.fail(formatMessage({ id: 'app.bindAccount.failed', defaultMessage: '授权失败，请稍后重试' }));
      return undefined;
    });
    // The `catch` above turns a failure into `undefined`, so nothing is sent without credentials.
    if (!authorisation) return;
    // `bind: true` is sent next to the channel's own fields. For WeChat, `authInfo` becomes `{
    // bind: true, code }`.
    await bindSocialAccount({ type: backendCode, authInfo: { bind: true, ...authInfo(authorisation) } });
    refresh();
  });
  // Takes the back end's code, such as `weibo`, and not the phone's channel name.
  const [unbind, isUnbinding] = useSubmit(async (thirdAccountType: string) => {
    await unbindSocialAccount({ thirdAccountType });
    refresh();
  });
  // The request sits in the dialog's confirm callback, so pressing the button in the row changes
  // nothing yet. The channel's name is the title, which tells the user which account is meant.
  const askToUnbind = ({ name, backendCode }: BindChannel) =>
    showConfirmDialog(
      formatMessage(name),
      formatMessage({ id: 'user.bindAccountManage.unbind', defaultMessage: '解除绑定?' }),
      () => unbind(backendCode),
      { okText: formatMessage({ id: 'common.ask.unlink', defaultMessage: '确定' }), activeOk: true },
    );

  return (
    <PageContainer title={formatMessage({ id: 'user.userSetting.bindAccount', defaultMessage: '账号绑定' })}>
      {error && !bound.length ? (
        <LoadFailed error={error} onRetry={refresh} />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <Section isList>
            {channels.map(each => (
              <Row
                isTall
                key={each.channel}
                label={
                  <>
                    <Icon type={each.icon} size={24} />
                    <FormattedMessage {...each.name} style={styles.name} />
                  </>
                }
                value={
                  loading ? (
                    <Spinner size={16} />
                  ) : bound.includes(each.backendCode) ? (
                    <Button size="small" capsule onPress={() => askToUnbind(each)}>
                      {formatMessage({ id: 'user.bindAccountManage.haveBind', defaultMessage: '已绑定' })}
                    </Button>
                  ) : (
                    <Button type="secondary" size="small" capsule onPress={() => bind(each)}>
                      {formatMessage({ id: 'user.bindAccountManage.addBind', defaultMessage: '+绑定' })}
                    </Button>
                  )
                }
              />
            ))}
          </Section>
          <FormattedMessage
            id="user.bindAccountManage.bindInformation"
            defaultMessage="账号关联之后，用户可以用QQ、微信、新浪微博账号快速登录“网上商城”"
            style={styles.note}
          />
        </ScrollView>
      )}
      <Loading toast visible={isBinding || isUnbinding} />
    </PageContainer>
  );
}

/**
 * A failed query gives an empty list, so it is treated like a phone that reports no channels.
 */
const getPhoneChannels = () => LoginHandler.getChannelInfo().catch(() => []);

/** Returns the channels whose apps are installed. If the phone doesn't report any, it returns all but Apple on Android. */
function useShownChannels() {
  // `phone` is empty until the first answer, so the fallback below decides which rows are drawn at
  // first.
  const { answer: phone = [] } = useRecord(getPhoneChannels, {}, { showsCached: true });
  // Filtering `bindChannels` keeps its order, whatever order the phone reports. With nothing
  // reported, iOS shows all four channels, and Android shows QQ, WeChat and Weibo.
  return bindChannels.filter(({ channel }) => {
    const info = phone.find(each => each.channel === channel);
    // Decided per channel: one that is missing from a partly filled list gets the same fallback.
    if (!info) return isIOS || channel !== 'apple';
    // A reported channel needs all three flags. An installed app that doesn't support login gets
    // no row.
    return info.isChannelAppInstall && info.isChannelSupport && info.isSupportLogin;
  });
}

const styles = createStyle({
  page: { padding: 12 },
  name: { text: 'body', marginLeft: 4 },
  note: { text: 'hint', paddingVertical: 12 },
});
