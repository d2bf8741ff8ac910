/*
 * Decides from the shared distributor record whether the user sees the distributor's centre or the
 * state of an application. `RecordView` deals with the record until there is something to show,
 * and the flags computed from the same answer style the page around it. The centre then loads the
 * shop and hands its parts to the sections below.
 */
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useRefreshOnFocus } from '@/app/shell/common-data/use-refresh-on-focus';
import { Header } from '@/app/shell/header';
import { LightStatusBar } from '@/app/shell/light-status-bar';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useThemes } from '@/design/themes';
import { useIntl } from '@/i18n/intl';
import { getApiDistributeShopDetail } from '@/services/distribution';
import type { DistributorInfo } from '@/services/types/account';
import { DISTRIBUTOR_APPLY_STATUS } from '@/utils/constants/distribution';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { Application } from '../application';
import { Entries } from './entries';
import { GradeInfo } from './grade-info';
import { StoreInfo } from './store-info';

/** Start page of a distributor: the shop, the level and buttons for everything else. */
export default function DistributionProfile() {
  const { formatMessage } = useIntl();
  const { distributionBgUrl } = useThemes();
  useLoginOnly();
  const distributor = useCommonRecord('distributorInfo');
  // The level and the permissions change with the purchases of friends.
  useRefreshOnFocus(['distributorInfo']);
  const { id, status } = distributor.answer ?? {};
  // Needs both an id and a status other than frozen. A frozen distributor with id 7 is therefore
  // sent to the application, just like a user without an id.
  const isDistributor = !!id && status !== DISTRIBUTOR_APPLY_STATUS.frozen;
  // Not simply the opposite of `isDistributor`: both are false until there is an answer. This
  // keeps the application's title from appearing while it is still unknown which view will follow.
  const showsApplication = !!distributor.answer && !isDistributor;
  // The light status bar, the picture and the white header icons belong together and depend on the
  // same flag, since white icons need the picture behind them.
  return (
    <PageContainer trackTitle="分销员个人中心">
      {isDistributor ? (
        <>
          <LightStatusBar />
          <TopImgBg source={{ uri: distributionBgUrl }} />
        </>
      ) : null}
      <Header
        title={
          showsApplication &&
          formatMessage({ id: 'distribution.apply.applicationDetails', defaultMessage: '申请详情' })
        }
        headerStyle={styles.header}
        iconStyle={isDistributor && { color: themes.$white }}
      />
      <RecordView record={distributor}>
        {found => (isDistributor ? <Centre distributor={found} /> : <Application {...found} />)}
      </RecordView>
    </PageContainer>
  );
}

/**
 * A component of its own so that the shop is requested when the centre is shown, and not for users
 * who see the application.
 */
function Centre({ distributor: { levelId, distributorType } }: { distributor: DistributorInfo }) {
  const shop = useRecord(getApiDistributeShopDetail, {}, { showsCached: true });
  // `StoreInfo` gets the whole record because it shows the waiting state itself. `Entries` needs
  // just the id, which is undefined until the shop is there.
  return (
    <PageScroll contentStyle={styles.content}>
      <StoreInfo shop={shop} typeName={distributorType?.name} />
      <GradeInfo levelId={levelId} />
      <Entries shopId={shop.answer?.id} canInvite={!!distributorType?.enableInvite} />
    </PageScroll>
  );
}

const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  content: { paddingHorizontal: 12, paddingBottom: 24 },
});
