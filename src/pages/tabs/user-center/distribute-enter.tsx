import { useCommonData } from '@/app/shell/common-data/common-data';
import { Wrapper } from '@/components/layout/wrapper';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { getApiDistributeConfigDetail } from '@/services/distribution';
import { DISTRIBUTOR_APPLY_CONFIG, DISTRIBUTOR_APPLY_STATUS } from '@/utils/constants/distribution';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';

/** Opens the programme in which users earn points for recommendations. */
export function DistributeEnter({ isMovedDown }: { isMovedDown?: boolean }) {
  const { formatMessage } = useIntl();
  const { distributorInfo } = useCommonData();
  const { answer: programme } = useRecord(getApiDistributeConfigDetail, {}, { hasToast: true });
  const { id, status } = distributorInfo ?? {};
  if (!id && programme?.recruitStatus !== DISTRIBUTOR_APPLY_CONFIG.ON) return null;

  function open() {
    if (status === DISTRIBUTOR_APPLY_STATUS.frozen) {
      const text = formatMessage({
        id: 'distribution.distributor.privilegesHaveBeenFrozen',
        defaultMessage: '您的分销员权限已冻结',
      });
      return Toast.info(text);
    }
    const applied: (string | undefined)[] = [
      DISTRIBUTOR_APPLY_STATUS.audit,
      DISTRIBUTOR_APPLY_STATUS.auditFail,
    ];
    if (id) NavigationService.navigate('DistributionProfile');
    else NavigationService.navigate(applied.includes(status) ? 'DistributionAudit' : 'DistributionApply');
  }
  return (
    <PressArea onPress={open} style={isMovedDown ? styles.movedDown : styles.beside}>
      <Wrapper start={themes.$redStart} end={themes.$primaryColorRed} style={styles.tab}>
        <FormattedMessage
          id="distribution.share.shareAndMakeMoney"
          defaultMessage="推荐赚积分"
          style={styles.text}
        />
      </Wrapper>
    </PressArea>
  );
}

const styles = createStyle({
  beside: { alignSelf: 'flex-start', marginTop: 8 },
  movedDown: { position: 'absolute', top: 52, right: 0, zIndex: 1 },
  tab: {
    justifyContent: 'center',
    height: 31,
    paddingHorizontal: 12,
    borderTopLeftRadius: 18,
    borderBottomLeftRadius: 18,
  },
  text: { text: 'body', color: '$white' },
});
