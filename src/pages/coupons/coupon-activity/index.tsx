/*
 * Loads a campaign by the id from the route and lists its coupons, adding the period and the rules
 * while it is active. The page owns the record and passes its `refresh` down as `onReceive`, so
 * receiving a coupon reloads the campaign and the limits that come with it. One member check is
 * created per campaign and shared by its coupons. Without coupons, the campaign status decides
 * which empty message appears.
 */
import { View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Empty } from '@/app/shell/empty';
import { loginIntercept } from '@/app/shell/login-intercept';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { NoCoupons } from '@/components/coupon/no-coupons';
import { ScrollView } from '@/components/layout/scroll-view';
import { NoticeBox } from '@/components/page/notice-box';
import { Section } from '@/components/page/section';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { formatHtml } from '@/components/rich-text/page-templates';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { postApiPromotionWebCouponQueryCampaignCouponByPromotionId } from '@/services/promotion';
import type { CouponCampaign } from '@/services/types/promotion';
import { formatDate } from '@/utils/dates';
import { useRecord } from '@/utils/hooks/use-record';
import { formatContet, hasContent } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';
import { useCertificationCheck } from '../use-certification-check';
import { CampaignCoupon } from './campaign-coupon';

export const params = { promotionId: text };

const COUPON_CENTER = { id: 'member.coupon.center', defaultMessage: '卡券中心' } as const;

/** Lists the coupons of a campaign. */
export default function CouponActivity() {
  const { formatMessage } = useIntl();
  const { promotionId } = useRouteParams(params);
  // A missing or empty id gives no query at all, rather than a query without an id.
  const campaign = useRecord(
    postApiPromotionWebCouponQueryCampaignCouponByPromotionId,
    promotionId ? { promotionId } : undefined,
  );
  // `notFound` offers the way to the coupon center only if there is a reason to show with it.
  return (
    <PageContainer title={formatMessage({ id: 'member.coupon.activity', defaultMessage: '领券活动' })}>
      <RecordView
        record={campaign}
        empty={<NoCoupons size={160} />}
        notFound={reason => reason && <StartOver to="CouponCenter" text={reason} action={COUPON_CENTER} />}
      >
        {answer => <Campaign campaign={answer} promotionId={promotionId} onReceive={campaign.refresh} />}
      </RecordView>
    </PageContainer>
  );
}

interface CampaignProps {
  campaign: CouponCampaign;
  /**
   * Copied into the data of each coupon as `promotionCampaignID`, which the coupon passes on when
   * it is received.
   */
  promotionId?: string;
  onReceive: () => void;
}

function Campaign({ campaign, promotionId, onReceive }: CampaignProps) {
  const { formatMessage } = useIntl();
  // The defaults make an answer without coupons or info behave like an empty campaign that isn't
  // running and needs no certification.
  const { coupons = [], promotionCampaignInfo: info = {} } = campaign;
  // Controls the period and the rules only. Coupons are listed whatever the status is.
  const isRunning = info.promotionCampaignStatusDict === 'ACTIVE';
  const checkMember = useMemberCheck(info.verifyMemberJoinLimit);
  return (
    <>
      {isRunning ? (
        <NoticeBox icon="shijian-xianxing">
          {formatMessage(
            { id: 'member.coupon.activity.time', defaultMessage: '活动时间：{from} - {until}' },
            {
              from: formatDate(info.promotionCampaignStartTime),
              until: formatDate(info.promotionCampaignEndTime),
            },
          )}
        </NoticeBox>
      ) : null}
      <ScrollView contentContainerStyle={styles.content}>
        {coupons.map(coupon => (
          <CampaignCoupon
            key={coupon.coupon?.id ?? coupon.id}
            data={{ ...coupon, promotionCampaignID: promotionId }}
            checkMember={checkMember}
            onReceive={onReceive}
          />
        ))}
        {coupons.length ? null : (
          <View style={styles.nothing}>
            <NoOffers status={info.promotionCampaignStatusDict} />
          </View>
        )}
        {isRunning && hasContent(info.extraJson) ? (
          <Section title={formatMessage({ id: 'member.coupon.activity.rules', defaultMessage: '活动说明' })}>
            <HtmlContentView source={{ html: formatContet(info.extraJson) }} formatHtml={formatHtml} />
          </Section>
        ) : null}
      </ScrollView>
    </>
  );
}

/** Checks whether the user may receive a coupon. If not, it opens the login or offers the certification. */
function useMemberCheck(isForCertified?: boolean) {
  const { formatMessage } = useIntl();
  const { getOrFetch } = useCommonData();
  const isCertified = useCertificationCheck();
  return async () => {
    // Asked for at the time of the press, not taken from the last render, so the check waits for
    // the user data if necessary.
    const user = await getOrFetch('user');
    // No user object at all refuses without opening the login. Only a user object without an id
    // leads to it.
    if (!user) return false;
    if (!user.id) {
      await loginIntercept(true);
      // Refuses even after the login has been opened, so the press that led there doesn't receive
      // the coupon; the user has to press again.
      return false;
    }
    // The certification is looked at only if the campaign demands it; an undefined flag counts as
    // no demand. The text is the one given to the certification check for this page.
    return (
      !isForCertified ||
      isCertified(
        formatMessage({
          id: 'member.coupon.activity.certify',
          defaultMessage: '未认证会员无法领券，快去认证吧~',
        }),
      )
    );
  };
}

/**
 * Derived from the service type, so the compiler checks the status names compared below.
 */
type Status = NonNullable<CouponCampaign['promotionCampaignInfo']>['promotionCampaignStatusDict'];

function NoOffers({ status }: { status?: Status }) {
  const isOver = status === 'ENDED';
  // 'DRAFT' and 'INIT' share the text for a campaign that hasn't started. Other statuses except
  // 'ENDED', and a missing one, get the general picture: an 'ACTIVE' campaign without coupons ends
  // up here.
  if (!isOver && status !== 'DRAFT' && status !== 'INIT') return <NoCoupons size={160} />;
  return (
    <Empty
      imgOpt={{ img: require('@/images/coupon/empty.png'), width: 160, height: 160 }}
      emptyLabel={
        isOver ? (
          <FormattedMessage id="member.coupon.activity.ended" defaultMessage="活动已结束，敬请期待惊喜活动" />
        ) : (
          <FormattedMessage id="member.coupon.activity.later" defaultMessage="活动未开始，敬请期待！" />
        )
      }
    />
  );
}

/**
 * Both styles grow, so the empty message fills the height that is left. The minimum of 280 keeps
 * room for it when the rules follow below.
 */
const styles = createStyle({
  content: { flexGrow: 1, gap: 12, padding: 12 },
  nothing: { flexGrow: 1, minHeight: 280 },
});
