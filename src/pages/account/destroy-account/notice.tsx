/*
 * Shows what is lost with the account and lets the user continue after agreeing. The agreement
 * isn't stored here: the checkbox and the button below the terms both call `agree`, which writes
 * it to the route parameters of `DestroyAccount`, and it returns as `isAgreed`. That value ticks
 * the checkbox and enables the next step.
 */
import { Text, View } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { SubmitButton } from '@/components/form/submit';
import { Icon } from '@/components/icon/icon';
import { Section } from '@/components/page/section';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { NavigationService } from '@/platform/navigation';
import { mobileWithSecret } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';

/**
 * Each text carries its own number, so adding or moving an entry means renumbering the texts.
 */
const LOSSES: MessageDescriptor[] = [
  { id: 'user.destroyAccount.unableToUseService', defaultMessage: '1.无法使用网上商城系列产品和服务' },
  { id: 'user.destroyAccount.lostIDInformation', defaultMessage: '2.身份、账号信息、会员及权益信息' },
  { id: 'user.destroyAccount.lostTradeInformation', defaultMessage: '3.交易记录及发票信息' },
  { id: 'user.destroyAccount.lostShopCard', defaultMessage: '4.购物卡、优惠群、虚拟资产等' },
];

/** Keeps the agreement in the screen's parameters, so that the button below the article can set it too. */
const agree = (isAgreed: boolean) =>
  NavigationService.navigate('DestroyAccount', { confirm: isAgreed ? 1 : 0 });

interface NoticeProps {
  /**
   * The full number. It is masked for the heading, where 13900001001 appears as 139****1001.
   */
  mobile: string;
  /**
   * Comes from the `confirm` parameter, so it changes after `agree` has navigated and not at the
   * moment of the press.
   */
  isAgreed: boolean;
  /**
   * Called from the button that is disabled without agreement, so the parent can switch stages
   * without checking again.
   */
  onContinue: () => void;
}

/** Lists what the user loses with the account, and asks for agreement. */
export function Notice({ mobile, isAgreed, onContinue }: NoticeProps) {
  const { formatMessage } = useIntl();
  // The article with the terms is chosen by the app's configuration, so its id isn't fixed here.
  const { destroyAccountId } = useAppConfig();

  // Opens the terms as an article and hands it a button that agrees. The link sits inside the
  // checkbox's label but has its own press handler, so reading the terms is separate from ticking
  // the box.
  const openTerms = () =>
    NavigationService.navigate('Article', {
      articleId: destroyAccountId,
      title: formatMessage({ id: 'user.destroyAccount.cancellationAgreement', defaultMessage: '注销须知' }),
      buttons: [
        {
          text: formatMessage({ id: 'common.privacy.agreement', defaultMessage: '同意' }),
          color: themes.$white,
          backgroundColor: themes.$primaryColor,
          // Navigating to `DestroyAccount` does two things at once: it leaves the article and sets
          // `confirm` to 1, so the user comes back to a ticked checkbox.
          onPress: () => agree(true),
        },
      ],
    });

  return (
    <>
      <View style={styles.head}>
        <Icon type="warning" size={48} color={themes.$red} />
        <Text style={styles.heading}>
          {formatMessage(
            { id: 'user.destroyAccount.bindAccountLogout', defaultMessage: '将{mobile}所绑定的账号注销' },
            { mobile: mobileWithSecret(mobile) ?? '' },
          )}
        </Text>
      </View>
      <Section style={styles.losses}>
        <Text style={styles.warning}>
          {formatMessage({
            id: 'user.destroyAccount.logoutWarning',
            defaultMessage: '注意，注销后以下信息将被清空并无法找回',
          })}
        </Text>
        {LOSSES.map(loss => (
          <Text key={loss.id} style={styles.loss}>
            {formatMessage(loss)}
          </Text>
        ))}
      </Section>
      <Checkbox checked={isAgreed} onChange={agree} style={styles.agreement}>
        <Text style={styles.agreementText}>
          {formatMessage({
            id: 'user.destroyAccount.applyLogoutAndAgreement',
            defaultMessage: '申请注销您自愿放弃账号内所有虚拟资产并同意',
          })}
          <Text role="link" onPress={openTerms} style={styles.link}>
            {formatMessage({
              id: '《user.destroyAccount.cancellationAgreement》',
              defaultMessage: '《注销须知》',
            })}
          </Text>
        </Text>
      </Checkbox>
      <SubmitButton disabled={!isAgreed} onPress={onContinue}>
        {formatMessage({ id: 'user.destroyAccount.nextStep', defaultMessage: '下一步' })}
      </SubmitButton>
    </>
  );
}

/**
 * `flex: 1` on the agreement text limits it to the width left beside the box, so that the long
 * sentence wraps there.
 */
const styles = createStyle({
  head: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  heading: { text: 'heading', textAlign: 'center' },
  losses: { marginBottom: 12 },
  warning: { text: 'title', color: '$primaryColor' },
  loss: { text: 'quiet' },
  agreement: { alignItems: 'flex-start', marginTop: 4 },
  agreementText: { text: 'note', flex: 1 },
  link: { color: '$primaryColor', fontWeight: '600' },
});
