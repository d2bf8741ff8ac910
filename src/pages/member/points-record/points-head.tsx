/*
 * Shows the available points on a card, a notice about points that expire soon and a sheet with
 * the account details. Two independent requests feed it: the account fills both the card and the
 * sheet, and the expiring count controls the notice. The sheet opens through local state and
 * reuses the account already loaded, without a request of its own.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { Icon } from '@/components/icon/icon';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { Fact } from '@/components/page/section';
import { usePointGuide } from '@/components/points/use-point-guide';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { getFrozenPointsInfo, getMemberPointAccount } from '@/services/point-service';
import type { PointAccount } from '@/services/types/member';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';

/** Shows the points balance, and the points that expire soon. */
export function PointsHead() {
  const { formatMessage } = useIntl();
  const guide = usePointGuide();
  // The whole record object is kept, because RecordView needs it to choose between its states
  // while the sheet reads just the answer.
  const account = useRecord(getMemberPointAccount, {}, { isOnShow: true });
  const { memberInfo } = useCommonData();
  // The 30 days are also written into the text of the notice, so both must change together. The
  // answer is the count itself: 0 or no answer hides the notice. Until memberInfo is there, the
  // query carries an undefined retailFormatId.
  const expiring = useRecord(
    getFrozenPointsInfo,
    { retailFormatId: memberInfo?.retailFormatId, day: 30 },
    { isOnShow: true, hasToast: true },
  );
  const [isOpen, setOpen] = useState(false);
  // The fallback object keeps this line from failing while there is no answer yet.
  const { availableAmt } = account.answer ?? {};
  // Built once and used for both the loaded and the empty state, so a member without an account
  // sees 0 and can still open the sheet.
  const amounts = (
    <View style={styles.amounts}>
      <Text style={styles.amount}>{availableAmt || 0}</Text>
      <Button type="secondary" size="small" capsule onPress={() => setOpen(true)}>
        {formatMessage({ id: 'member.points.account', defaultMessage: '积分账户详情' })}
      </Button>
    </View>
  );

  // The sheet is a sibling of the card and not its child, since the card has a small height and
  // clips its overflow. The guide link appears once usePointGuide supplies an articleId.
  return (
    <>
      {expiring.answer ? (
        <View style={styles.notice}>
          <Icon type="icon-notice" size={16} color={themes.$undone} />
          <FormattedMessage
            id="member.points.expiring"
            defaultMessage="您有{count}积分，将于30天内过期，请尽快使用"
            values={{ count: expiring.answer }}
            style={styles.noticeText}
          />
        </View>
      ) : null}
      <CommonImageBackground
        source={require('@/images/points/points-bg.png')}
        contentFit="cover"
        style={styles.card}
      >
        <FormattedMessage id="user.member.currentPoints" defaultMessage="当前积分" style={styles.label} />
        {/* A member who never had points has no account. */}
        <RecordView record={account} inline style={styles.amounts} empty={amounts}>
          {() => amounts}
        </RecordView>
        {guide.articleId ? (
          <PressArea role="link" hitSlop={8} onPress={guide.open} style={styles.guide}>
            <Text style={styles.guideText}>{guide.title}</Text>
            <Icon type="icon-right" size={12} color={themes.$white} />
          </PressArea>
        ) : null}
      </CommonImageBackground>
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'member.points.account', defaultMessage: '积分账户详情' })}
        onClose={() => setOpen(false)}
        style={styles.sheet}
      >
        <Account account={account.answer} />
      </CommonModal>
    </>
  );
}

/**
 * Without an account the default object turns every figure into 0. The figures are printed as
 * delivered and not calculated from each other, so the available amount is not derived here from
 * total and held points. The minus sign of the held points is added for display: a frozenAmt of
 * 200 reads "-200".
 */
function Account({ account = {} }: { account?: PointAccount }) {
  const { formatMessage } = useIntl();
  const { totalAmt, frozenAmt, availableAmt, willExpiredAmt } = account;
  return (
    <View style={styles.facts}>
      <Fact label={formatMessage({ id: 'member.points.total', defaultMessage: '积分总余额' })}>
        {totalAmt || 0}
      </Fact>
      <Fact label={formatMessage({ id: 'member.points.held', defaultMessage: '锁定积分' })}>
        {`-${frozenAmt || 0}`}
      </Fact>
      <Fact label={formatMessage({ id: 'member.points.available', defaultMessage: '当前可用积分' })}>
        {availableAmt || 0}
      </Fact>
      <Fact
        label={
          <FormattedMessage
            id="member.points.expiringSoon"
            defaultMessage="即将过期积分"
            style={styles.expiring}
          />
        }
      >
        <Text style={styles.expiring}>{willExpiredAmt || 0}</Text>
      </Fact>
      <FormattedMessage
        id="member.points.heldNote"
        defaultMessage="锁定积分说明：订单未完成支付时，所需支付的积分将被锁定。如您取消支付，或在30分钟内未完成支付，则积分退回原账户。"
        style={styles.note}
      />
    </View>
  );
}

/**
 * RecordView and the row of amounts share the amounts style, whose minimum height of 44 limits
 * jumps in the card while the balance loads. The guide sits flush with the right edge, so just its
 * left corners are rounded.
 */
const styles = createStyle({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: '#FCEBE7',
  },
  noticeText: { text: 'small', flex: 1, color: '$undone' },
  card: {
    minHeight: 118,
    margin: 12,
    marginBottom: 0,
    padding: 16,
    borderRadius: '$radius_common',
    overflow: 'hidden',
  },
  label: { text: 'body', color: '$primaryColor' },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    minHeight: 44,
  },
  amount: { text: 'display', color: '$primaryColor', fontSize: 32, lineHeight: 42 },
  guide: {
    position: 'absolute',
    top: 14,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 4,
    paddingLeft: 10,
    paddingRight: 6,
    borderTopLeftRadius: 14,
    borderBottomLeftRadius: 14,
    backgroundColor: '$primaryColor',
  },
  guideText: { text: 'small', color: '$white' },
  sheet: { height: '50%' },
  facts: { gap: 16, padding: 16 },
  expiring: { text: 'body', color: '$undone' },
  note: { text: 'hint', marginTop: 8 },
});
