/*
 * Shows whether the member's paid membership is in force and until when, which rights go with it,
 * and a button to open or renew it. The page waits for the member's record, and Membership derives
 * the rest from the paid service record in it. Its status decides whose rights are loaded, while
 * hasPaidMembership decides on the texts, the badge and the place of the button. Opening and
 * renewing share one action, which looks up the service and then its item before it goes to the
 * item's page.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import type { CommonData } from '@/app/shell/common-data/items';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { LightStatusBar } from '@/app/shell/light-status-bar';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Avatar } from '@/components/image/avatar';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { PureImage } from '@/components/image/pure-image';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { RichTextBlock } from '@/components/rich-text/html-content-view';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiMemberWebProfilePaidQuery } from '@/services/member';
import { getItemInfo } from '@/services/member-cards';
import { formatDate } from '@/utils/dates';
import { hasPaidMembership } from '@/utils/has-paid-membership';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { formatHtmlString, hasContent } from '@/utils/rich-text';
import { createStyle, themes } from '@/utils/theme';
import { RightTiles } from '../right-tiles';
import { getRightTiles, type RightItem } from '../rights';

/** Shows the benefits and the expiry date of the paid yearly membership. */
export default function PayingMemberCenter() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const member = useCommonRecord('memberInfo');
  return (
    <PageContainer
      title={formatMessage({ id: 'user.member.payingMemberCenter', defaultMessage: '付费会员' })}
      headerStyle={styles.header}
      titleStyle={styles.light}
      iconStyle={styles.light}
    >
      <LightStatusBar />
      <RecordView record={member}>{profile => <Membership member={profile} />}</RecordView>
    </PageContainer>
  );
}

/**
 * Expects a loaded member. Name and avatar come from the separate user data, which may be missing,
 * hence the optional access to it below.
 */
function Membership({ member }: { member: CommonData['memberInfo'] }) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  // The empty default lets a member without a paid service record pass through the destructuring
  // of the next line.
  const { id = 0, retailFormatId = 1, currentLevel, paidServiceRecord = {} } = member;
  const { paidServiceRecordStatusDict: status = '', expiredAt, desc } = paidServiceRecord;
  // The helper is asked instead of comparing the status here, because the status occurs in two
  // spellings, ENABLED and ENABLE, that both count as in force. An expired membership doesn't,
  // though its status differs from one that was never paid.
  const isInForce = hasPaidMembership(member);
  // Before the first payment, these are the benefits on offer. Afterwards, they are those of the member's level.
  const levelId = status === 'DISABLED' ? undefined : currentLevel?.id;
  // With the status EXPIRED and a level, the owner is that level. With DISABLED, or if the member
  // has no level, the owner is the member's id with the type PAID_SERVICE.
  const rights = useRecord(getRightTiles, {
    retailFormatId,
    ...(levelId
      ? { ownerId: levelId, ownerTypeDict: 'LEVEL' }
      : { ownerId: id, ownerTypeDict: 'PAID_SERVICE' }),
  });

  // Used for the found rights and, with an empty list, for the empty state, so the title stays in
  // both cases. The level id is undefined for the benefits on offer and otherwise tells the tiles
  // whose rights they show. The link to all rights appears only while the membership is in force;
  // otherwise the value is false and React draws nothing.
  const tiles = (found: RightItem[]) => (
    <RightTiles
      title={
        isInForce
          ? formatMessage({ id: 'user.member.rights.introduction', defaultMessage: '权益介绍' })
          : formatMessage({ id: 'user.member.selected.rights', defaultMessage: '精选权益' })
      }
      rights={found}
      levelId={levelId}
      all={
        isInForce && (
          <FormattedMessage id="user.member.paying.rights" defaultMessage="全部付费权益" style={styles.all} />
        )
      }
    />
  );

  const leave = useLeave();
  // Whichever of the two buttons is shown runs this and takes its loading state from isLooking.
  const [buy, isLooking] = useSubmit(async () => {
    // The two requests must run one after the other, since the id of the enabled service found
    // here is what the item is looked up by.
    const service = await postApiMemberWebProfilePaidQuery({
      paidServiceStatusDict: 'ENABLED',
      retailFormatId,
    });
    const { item, shop } = await getItemInfo({ id: service?.id ?? 1, retailFormatId: 1 });
    // The item may be missing even if the service exists. The member then stays on this page and
    // sees a message. Otherwise the item's id becomes the shopItemId of the detail page.
    if (item) leave(() => NavigationService.push('ItemDetail', { shopItemId: item.id, shopId: shop?.id }));
    else
      Toast.fail(
        formatMessage({
          id: 'user.member.payingMemberProductNotFound',
          defaultMessage: '未查询到付费会员商品信息',
        }),
      );
  });

  // The foot bar has to stay outside the scrolling part, so a fragment holds both. A member who
  // can open the membership finds the button in the page below the rights, and one who can renew
  // it finds it in the foot bar. The conditions are opposites, so there is exactly one button at a
  // time. The description appears only if it has content.
  return (
    <>
      <PageScroll>
        <View style={styles.dark}>
          <CommonImageBackground
            source={require('@/images/member-card/vip.png')}
            contentFit="cover"
            style={styles.card}
          >
            <View style={styles.owner}>
              <Avatar
                src={user?.avatar}
                size={40}
                style={[styles.avatar, status === 'EXPIRED' && styles.expired]}
              />
              <Text numberOfLines={1} style={styles.name}>
                {user?.nickname || user?.username}
              </Text>
              {isInForce ? (
                <PureImage source={require('@/images/member-card/vip-black-icon.png')} style={styles.badge} />
              ) : null}
            </View>
            <Text style={styles.until}>
              {isInForce ? (
                <FormattedMessage
                  id="user.member.period.validity"
                  defaultMessage="有效期至：{date}"
                  values={{ date: formatDate(expiredAt, 'day') }}
                />
              ) : (
                <FormattedMessage id="user.member.notPayingMember" defaultMessage="暂未开通付费会员" />
              )}
            </Text>
          </CommonImageBackground>
          <RecordView
            record={rights}
            inline={{ color: themes.$white }}
            style={styles.waiting}
            empty={tiles([])}
          >
            {tiles}
          </RecordView>
        </View>
        {isInForce ? null : (
          <Button type="primary" capsule loading={isLooking} onPress={buy} style={styles.open}>
            {formatMessage({ id: 'user.member.payingMemberOpenNow', defaultMessage: '立即开通' })}
          </Button>
        )}
        {hasContent(desc) ? (
          <Section style={styles.about}>
            <RichTextBlock content={formatHtmlString(desc)} />
          </Section>
        ) : null}
      </PageScroll>
      {isInForce ? (
        <FootBar>
          <Button type="primary" capsule loading={isLooking} onPress={buy}>
            {formatMessage({ id: 'user.member.payingMemberRenewNow', defaultMessage: '我要续费' })}
          </Button>
        </FootBar>
      ) : null}
    </>
  );
}

/**
 * The expired style follows the avatar's in the style array and so replaces only its border
 * colour. The fixed height for waiting holds the place of the tiles while they load, and the dark
 * area has a minimum height so that it doesn't shrink with few rights.
 */
const styles = createStyle({
  header: { backgroundColor: '$vipBackground' },
  light: { color: '$white' },
  dark: { minHeight: 340, backgroundColor: '$vipBackground' },
  card: {
    justifyContent: 'space-between',
    height: 140,
    margin: 16,
    marginBottom: 0,
    padding: 16,
    borderRadius: '$radius_common',
    overflow: 'hidden',
  },
  owner: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { borderWidth: 1, borderColor: '$roseGold', borderRadius: 20 },
  expired: { borderColor: '$white' },
  waiting: { height: 160, alignItems: 'center', justifyContent: 'center' },
  name: { text: 'heading', flexShrink: 1, color: '$roseGold' },
  badge: { width: 29, height: 16 },
  until: { text: 'small', color: '$roseGold' },
  all: { text: 'body', color: '$white' },
  open: { margin: 12, marginBottom: 0 },
  about: { margin: 12 },
});
