/*
 * Shows where an application to become a distributor stands, as a picture with an optional
 * heading, tip and footer button. The status picks one State record from a table, and that record
 * decides which of these parts appear. The refusal reason is the exception, because it comes from
 * the props. The button leads either to the application form or to the distribution home, whose
 * address is requested on press. Pulling the page down refreshes the shared distributor record;
 * the component keeps no copy of the status, so it shows whatever its parent passes next.
 */
import { Text } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonImage } from '@/components/image/common-image';
import type { PictureSource } from '@/components/image/pure-image';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getApiDistributeConfigDetailAll } from '@/services/distribution';
import type { DistributorInfo } from '@/services/types/account';
import { DISTRIBUTOR_APPLY_STATUS } from '@/utils/constants/distribution';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

/**
 * Describes the screen for one status. A part that is absent here is left out of the page: frozen
 * has no next, so it gets no footer at all, and auditFail has no tip, which leaves that place to
 * the reason from the back end.
 */
interface State {
  picture: PictureSource;
  title?: MessageDescriptor;
  tip?: MessageDescriptor;
  /** Button for the next step. */
  next?: { text: MessageDescriptor; to: 'apply' | 'home' };
}

/**
 * Also the fallback for a status that has no entry in STATES.
 */
const NOT_APPLIED: State = {
  picture: require('@/images/empty/content.png'),
  title: { id: 'distribution.apply.notApplied', defaultMessage: '您还不是分销员' },
  tip: { id: 'distribution.apply.whyApply', defaultMessage: '加入后，好友通过您的推荐下单，您就能获得奖励' },
  next: {
    text: { id: 'distribution.apply.immediatelyToJoin', defaultMessage: '立即加入' },
    to: 'apply',
  },
};

/**
 * Partial makes a lookup possibly undefined for the type checker, so the fallback at the point of
 * use can't be dropped unnoticed.
 */
const STATES: Partial<Record<string, State>> = {
  [DISTRIBUTOR_APPLY_STATUS.audit]: {
    picture: require('@/images/audit/waiting.png'),
    title: { id: 'distribution.apply.isAuditing', defaultMessage: '审核中' },
    tip: {
      id: 'distribution.apply.pleaseBePatientWhileYourApplicationIsBeingAudited',
      defaultMessage: '您的申请正在审核中，请耐心等待',
    },
  },
  [DISTRIBUTOR_APPLY_STATUS.hasAudited]: {
    picture: require('@/images/audit/passed.png'),
    tip: {
      id: 'distribution.apply.PleaseClickTheButtonToEnterTheHomepageOfDistribution',
      defaultMessage: '分销员申请已通过，请点击下方按钮进入分销首页',
    },
    next: {
      text: { id: 'distribution.apply.EnterTheHomepageOfDistribution', defaultMessage: '进入分销首页' },
      to: 'home',
    },
  },
  [DISTRIBUTOR_APPLY_STATUS.auditFail]: {
    picture: require('@/images/audit/refused.png'),
    title: { id: 'distribution.apply.auditFailure', defaultMessage: '审核失败' },
    next: { text: { id: 'distribution.apply.applyAgain', defaultMessage: '重新申请' }, to: 'apply' },
  },
  [DISTRIBUTOR_APPLY_STATUS.frozen]: {
    picture: require('@/images/audit/refused.png'),
    title: {
      id: 'distribution.distributor.privilegesHaveBeenFrozen',
      defaultMessage: '您的分销员权限已冻结',
    },
  },
};

/** Shows the status of the user's application to become a distributor, and the next step. */
export function Application({ status, reason }: DistributorInfo) {
  const { formatMessage } = useIntl();
  const { forceRefresh } = useCommonData();
  // A status without an entry ends at NOT_APPLIED, so the destructuring gets an object in every
  // case and the user is offered the form.
  const { picture, title, tip, next } = STATES[status ?? ''] ?? NOT_APPLIED;

  const leave = useLeave();
  const [openNext, isLoading] = useSubmit(async () => {
    // Ends here for a first or repeated application, because only the way to the home needs the
    // configuration below.
    if (next?.to === 'apply') return NavigationService.replace('DistributionApply');
    // Requested on each press, so the target follows the current configuration. With a
    // distributeIndexUrl the user goes to Activity with that path, otherwise to
    // DistributionProfile.
    const { distributeIndexUrl } = await getApiDistributeConfigDetailAll();
    // The address is known before leave is called, so its callback can navigate at once without
    // waiting for a request.
    leave(() => {
      if (distributeIndexUrl) NavigationService.navigate('Activity', { path: distributeIndexUrl });
      else NavigationService.navigate('DistributionProfile');
    });
  });
  // For auditFail this gives the heading, the reason if there is one, and a button back to the
  // form. For audit it gives the heading and tip without a button, as there is nothing to do but
  // wait.
  return (
    <>
      <PageScroll onRefresh={() => forceRefresh(['distributorInfo'])} contentStyle={styles.page}>
        <Section isFull style={styles.card}>
          <CommonImage source={picture} style={styles.picture} />
          {title ? (
            <Text role="heading" style={styles.title}>
              {formatMessage(title)}
            </Text>
          ) : null}
          {tip ? <Text style={styles.tip}>{formatMessage(tip)}</Text> : null}
          {status === DISTRIBUTOR_APPLY_STATUS.auditFail && reason ? (
            <Text style={styles.reason}>{reason}</Text>
          ) : null}
        </Section>
      </PageScroll>
      {next ? (
        <FootBar>
          <Button type="primary" onPress={openNext}>
            {formatMessage(next.text)}
          </Button>
        </FootBar>
      ) : null}
      <Loading toast visible={isLoading} />
    </>
  );
}

/**
 * The minimum height keeps the card from collapsing when a status has little text, such as frozen
 * with its title alone.
 */
const styles = createStyle({
  page: { flexGrow: 1, padding: 12 },
  card: { alignItems: 'center', gap: 8, minHeight: 320, paddingVertical: 40, paddingHorizontal: 24 },
  picture: { width: 160, height: 160, marginBottom: 8 },
  title: { text: 'heading', textAlign: 'center' },
  tip: { text: 'quiet', textAlign: 'center' },
  reason: { text: 'body', color: '$undone', textAlign: 'center' },
});
