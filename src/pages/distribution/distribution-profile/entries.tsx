/*
 * Shows a panel of icon buttons, most of which open another page. The invitation is different: it
 * looks up the member when pressed and then opens the share dialog with a QR address made for that
 * member. The icons come from the theme, and `Entry` translates the titles, so `Entries` just
 * passes message descriptors.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useEnv } from '@/app/shell/contexts';
import { CommonImage } from '@/components/image/common-image';
import { DISTRIBUTE_TYPE } from '@/components/share/share-request';
import { useOpenShareModal } from '@/components/share/use-open-share-modal';
import { useThemes } from '@/design/themes';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface EntriesProps {
  /**
   * May be undefined, for instance while the shop isn't loaded. It is handed on to the shop page
   * as it is.
   */
  shopId?: number;
  /**
   * Hides the button for new invitations but not the one for the invitation records.
   */
  canInvite: boolean;
}

/** Buttons for everything that a distributor can do. */
export function Entries({ shopId, canInvite }: EntriesProps) {
  const themed = useThemes();
  // Called even if `canInvite` is false, because hooks must run in the same order in every render.
  // The returned function does nothing until it is pressed.
  const invite = useInvitation();
  return (
    <View style={styles.panel}>
      <Entry
        icon={themed.distributionPromoteUrl}
        title={{ id: 'distribution.promote.title', defaultMessage: '推广卖货' }}
        onPress={() => NavigationService.navigate('DistributionSearch')}
      />
      <Entry
        icon={themed.distributionMyShopUrl}
        title={{ id: 'distribution.shop.myShop', defaultMessage: '我的店铺' }}
        onPress={() => NavigationService.navigate('DistributionShop', { shopId })}
      />
      <Entry
        icon={themed.distributionOrderUrl}
        title={{ id: 'distribution.order.title', defaultMessage: '推荐订单' }}
        onPress={() => NavigationService.navigate('DistributionOrders')}
      />
      {canInvite ? (
        <Entry
          icon={themed.distributionInviteScanUrl}
          title={{ id: 'distribution.profile.invite', defaultMessage: '邀请扫码' }}
          onPress={invite}
        />
      ) : null}
      <Entry
        icon={themed.distributionInviteRecordUrl}
        title={{ id: 'member.invite.records', defaultMessage: '邀请记录' }}
        onPress={() => NavigationService.navigate('InviteRecord')}
      />
    </View>
  );
}

/** Shares a QR code with which a friend can become a certified member. */
function useInvitation() {
  const { url } = useEnv();
  const { getOrFetch } = useCommonData();
  const { openShareModal } = useOpenShareModal();
  return async () => {
    // Waits for the member at the time of the press, so the button works even if the member's data
    // wasn't there when the panel was rendered.
    const member = await getOrFetch('memberInfo');
    // Without a member there is no id to put in the address, so the press ends here and no dialog
    // opens.
    if (!member) return;
    const { id: memberId, memberName } = member;
    // The member's id is what ties the invitation to the sender: for id 42 the address ends in
    // "memberId=42".
    const qrUrl = `${url}/invite-certification?memberId=${memberId}`;
    openShareModal({ type: DISTRIBUTE_TYPE.PERSON, shareInfo: { memberName, memberId, qrUrl } });
  };
}

interface EntryProps {
  icon: string;
  title: MessageDescriptor;
  onPress: () => void;
}

function Entry({ icon, title, onPress }: EntryProps) {
  const { formatMessage } = useIntl();
  return (
    <PressArea onPress={onPress} style={styles.entry}>
      <CommonImage source={{ uri: icon }} style={styles.icon} />
      <Text style={styles.title}>{formatMessage(title)}</Text>
    </PressArea>
  );
}

/**
 * At a width of 25% four entries fill a row, and with `canInvite` the fifth wraps to a second one.
 * A column gap would push the fourth entry off the first row too, so the space between entries is
 * padding inside them.
 */
const styles = createStyle({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 16,
    marginTop: 12,
    paddingVertical: 16,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  entry: { width: '25%', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  icon: { width: 40, height: 40 },
  title: { text: 'small', textAlign: 'center' },
});
