import { Text, useWindowDimensions, View } from 'react-native';
import { webAddress } from '@/app/env/web-sites';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { isNative } from '@/platform/flags';
import { NavigationService } from '@/platform/navigation';
import { fetchJointMemberCardList } from '@/services/member-cards';
import type { JointMemberCard } from '@/services/types/member-cards';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';

/** Lists the membership cards of the airline's partners. */
export default function JointMemberCardList() {
  const { formatMessage } = useIntl();
  const cards = useRecord(fetchJointMemberCardList, {});
  return (
    <PageContainer title={formatMessage({ id: 'member.partner.cards', defaultMessage: '联名卡列表' })}>
      <RecordView record={cards} empty={null}>
        {found => (
          <PageScroll contentStyle={styles.content}>
            {found.map(card => (
              <CardItem key={card.cardName} card={card} />
            ))}
          </PageScroll>
        )}
      </RecordView>
    </PageContainer>
  );
}

function CardItem({ card }: { card: JointMemberCard }) {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  const { cardName, icon, appJumpUrl, h5JumpUrl } = card;
  // In a browser, a "javascript:" URL would run on the app's own site.
  const url = isNative ? appJumpUrl : webAddress(h5JumpUrl, window.location.href);
  const leave = () => {
    if (!url) return;
    if (isNative) NavigationService.navigate('WebPage', { url });
    else window.location.assign(url);
  };
  const open = () =>
    showConfirmDialog(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage(
        { id: 'member.partner.leaving', defaultMessage: '点击确认您将跳转至{name}页面' },
        { name: cardName },
      ),
      leave,
      {
        okText: formatMessage({ id: 'member.partner.go', defaultMessage: '确认' }),
        activeOk: true,
      },
    );
  return (
    <PressArea onPress={open}>
      <CommonImageBackground
        source={require('@/images/joint-member/cardimage.png')}
        contentFit="cover"
        style={[styles.card, { minHeight: width * 0.33 }]}
      >
        <View style={styles.names}>
          <CommonImage source={{ uri: icon }} style={styles.icon} />
          <Text numberOfLines={1} style={styles.name}>
            {cardName}
          </Text>
          <Icon type="icon-cross" size={14} color={themes.$colorTextNote} />
          <CommonImage
            source={require('@/images/logo.png')}
            accessibilityLabel="Korvana"
            style={styles.airline}
          />
        </View>
        <View style={styles.join}>
          <FormattedMessage
            id="member.partner.join"
            defaultMessage="立即成为联名会员"
            style={styles.joinText}
          />
          <Icon type="icon-right" size={12} color={themes.$vipColorDark} />
        </View>
      </CommonImageBackground>
    </PressArea>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12 },
  card: {
    justifyContent: 'space-between',
    padding: 20,
    borderRadius: '$radius_common',
    borderWidth: 0.5,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  names: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 18, height: 18 },
  name: { text: 'heading', flexShrink: 1 },
  airline: { width: 84, height: 18 },
  join: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minWidth: 136,
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: '$goldBackground',
  },
  joinText: { text: 'small', color: '$vipColorDark' },
});
