import { useEffect, useState } from 'react';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useRefreshOnFocus } from '@/app/shell/common-data/use-refresh-on-focus';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { SubmitButton } from '@/components/form/submit';
import type { IconName } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { searchConfigure } from '@/services/certification';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { IdentityRecord } from '../identity-record';
import { alertAndLeave } from './alert-and-leave';
import { ApplicationForm } from './application-form';

const ICONS: Partial<Record<string, IconName>> = {
  WAIT: 'shijian-xianxing',
  IN: 'shijian-xianxing',
  FAIL: 'warning',
};

/** Veterans and their families apply for benefits here, and see the status of their application. */
export default function ServiceCertification() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const member = useCommonRecord('memberInfo');
  const leave = useLeave();
  const [isReapplying, setIsReapplying] = useState(false);
  const { answer: configuration } = useRecord(searchConfigure, {}, { hasToast: true });
  const { id, verifyStatus, memberVerifyDO, memberSoldierIdentityDO: identity = {} } = member.answer ?? {};
  const { identityStatus = 'NOT_IDENTITY' } = identity;
  const isOpen = !configuration || !!configuration.needVerify;
  // A new application has arrived, even if its response was lost.
  if (isReapplying && identityStatus !== 'FAIL') setIsReapplying(false);
  const isForm = isReapplying || ['NOT_IDENTITY', 'INVALID'].includes(identityStatus);

  // Refetches on focus, because the review continues while the app is open.
  useRefreshOnFocus(['memberInfo']);

  const askForCertification = usePersistFn(() =>
    alertAndLeave(
      formatMessage({ id: 'member.veteran.certifyFirst', defaultMessage: '请先认证会员' }),
      leave,
    ),
  );
  const isUnverified = !!configuration?.needVerify && !!id && verifyStatus !== 'SUCCESS';
  useEffect(() => {
    if (isUnverified) return askForCertification();
  }, [isUnverified]);

  const states: Partial<Record<string, string>> = {
    SUCCESS: formatMessage(
      { id: 'member.veteran.accepted', defaultMessage: '已成为{name}' },
      {
        name:
          identity.soldierIdentityConfig?.name ||
          formatMessage({ id: 'member.veteran.card', defaultMessage: '优待证' }),
      },
    ),
    WAIT: formatMessage({ id: 'member.veteran.waiting', defaultMessage: '认证中，请等待' }),
    IN: formatMessage({ id: 'member.veteran.waiting', defaultMessage: '认证中，请等待' }),
    FAIL: formatMessage({ id: 'member.veteran.failed', defaultMessage: '认证失败' }),
  };

  function renderContent() {
    if (!isOpen) {
      return (
        <FormattedMessage
          id="member.veteran.closed"
          defaultMessage="优待证认证服务暂未开通，敬请期待"
          style={styles.closed}
        />
      );
    }
    if (!id) {
      return (
        <RecordView record={member} empty={null} style={styles.waiting}>
          {() => null}
        </RecordView>
      );
    }
    if (isForm) {
      return <ApplicationForm certified={memberVerifyDO} />;
    }
    return (
      <>
        <IdentityRecord
          state={states[identityStatus] ?? ''}
          icon={ICONS[identityStatus]}
          name={identity.realName}
          idNumber={identity.idNumber}
          mobile={identity.mobile || (identityStatus === 'FAIL' ? undefined : memberVerifyDO?.userMobile)}
        />
        {identityStatus === 'FAIL' ? (
          <SubmitButton onPress={() => setIsReapplying(true)} style={styles.again}>
            {formatMessage({ id: 'member.veteran.again', defaultMessage: '重新申请' })}
          </SubmitButton>
        ) : null}
      </>
    );
  }
  return (
    <PageContainer
      title={formatMessage({ id: 'member.veteran.title', defaultMessage: '退役军人或三属认证' })}
    >
      <ScrollView>{renderContent()}</ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({
  waiting: { marginTop: 100 },
  closed: {
    text: 'heading',
    fontSize: 18,
    marginTop: 100,
    marginHorizontal: 24,
    color: '$primaryColor',
    textAlign: 'center',
  },
  again: { marginTop: 30, marginHorizontal: 12 },
});
