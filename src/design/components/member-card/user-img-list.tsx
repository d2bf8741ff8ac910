import { useEffect, useState } from 'react';
import { Image, Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Avatar } from '@/components/image/avatar';
import { CommonImage } from '@/components/image/common-image';
import { PureImage } from '@/components/image/pure-image';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';

interface UserImgListProps {
  isShowId?: boolean;
  /** In place of the member's own. */
  name?: string;
  avatarBg?: string;
  /** Of name and number. */
  color?: string;
  /** Asks for the certification in place of the badges. */
  isShowVerify?: boolean;
  gotoUserInfo?: () => void;
}

/** Who the member is: picture, name, number and badges. */
export function UserImgList({
  isShowId = true,
  name,
  avatarBg = '',
  color = '#333333',
  isShowVerify = false,
  gotoUserInfo,
}: UserImgListProps) {
  const { user, memberInfo = {} } = useCommonData();
  const isCertified = memberInfo.verifyStatus === 'SUCCESS';
  const isPaying = memberInfo.paidServiceRecord?.paidServiceRecordStatusDict === 'ENABLE';
  return (
    <View style={styles.userWrapper}>
      <PressArea role="img" disabled={!gotoUserInfo} onPress={gotoUserInfo}>
        <Avatar
          src={user?.avatar}
          size={40}
          style={[styles.avatar, !!avatarBg && { backgroundColor: avatarBg }]}
        />
      </PressArea>
      <View style={styles.nickNameWrap}>
        <PressArea
          role={gotoUserInfo ? 'button' : 'none'}
          disabled={!gotoUserInfo}
          onPress={gotoUserInfo}
          style={styles.row}
        >
          <Text numberOfLines={1} style={[styles.nickName, { color }, isPaying && styles.vip]}>
            {name || memberInfo.memberName || memberInfo.memberMobile}
          </Text>
          {isShowVerify ? null : (
            <PureImage
              source={
                isCertified
                  ? require('@/images/user/certified.png')
                  : require('@/images/user/no-certified.png')
              }
              style={[styles.certified, isCertified ? null : styles.notCertified]}
            />
          )}
        </PressArea>
        {isShowVerify && !isCertified ? <Certification /> : null}
        {isShowId && memberInfo.memberCode ? (
          <Text style={[styles.memberId, { color }]}>会员卡号：{memberInfo.memberCode}</Text>
        ) : null}
        {isShowVerify ? null : <Badges />}
      </View>
    </View>
  );
}

/** Invites to become a certified member. */
function Certification() {
  const certify = useOneTap(() => NavigationService.navigate({ path: '/certification/create' }));
  return (
    <View style={[styles.row, styles.verify]}>
      <Text style={styles.verifyDesc}>成为认证会员，享更多服务</Text>
      <PressArea
        reach={8}
        onPress={certify}
        style={({ pressed }) => [styles.verifyBtn, pressed && styles.pressed]}
      >
        <Text style={styles.verifyBtnText}>前往认证</Text>
      </PressArea>
    </View>
  );
}

function Badges() {
  const { memberInfo = {} } = useCommonData();
  const {
    plusMemberRecordList = [],
    memberSoldierIdentityDO,
    jointMemberRecordList = [],
    memberIdentity,
  } = memberInfo;
  const [plus] = plusMemberRecordList;
  return (
    <View style={[styles.row, styles.badges]}>
      {plus ? (
        <PureImage
          source={
            plus.cardType === 'YEAR'
              ? require('@/images/user/pluse-year.png')
              : require('@/images/user/plus-month.png')
          }
          style={styles.plus}
        />
      ) : null}
      <SoldierIdentity status={memberSoldierIdentityDO?.identityStatus} />
      {jointMemberRecordList
        .filter(({ status }) => status === 'ENABLED')
        .map(({ jointMemberCardProductWebVO }, index) => (
          <PartnerBadge key={index} icon={jointMemberCardProductWebVO?.icon} />
        ))}
      {memberIdentity === 'LITTLE_FLYING_MAN' ? <Tag text="小飞人" /> : null}
    </View>
  );
}

const Tag = ({ text }: { text: string }) => (
  <View style={styles.tag}>
    <Text style={styles.tagText}>{text}</Text>
  </View>
);

const SOLDIER_STATES: Record<string, string | undefined> = {
  WAIT: '优待证申请中',
  IN: '优待证申请中',
  FAIL: '优待证认证失败',
  INVALID: '优待证已失效',
};

/** How far a veteran's identity has been certified. */
function SoldierIdentity({ status = '' }: { status?: string }) {
  if (status === 'SUCCESS') {
    return <PureImage source={require('@/images/user/preference.png')} style={styles.preference} />;
  }
  const text = SOLDIER_STATES[status];
  return text ? <Tag text={text} /> : null;
}

/** A partner's mark, 16 high and as wide as its picture asks. */
function PartnerBadge({ icon }: { icon?: string }) {
  const [rate, setRate] = useState(0);
  useEffect(() => {
    if (!icon) return;
    Image.getSize(
      formatImgOssPath(icon),
      (width, height) => setRate(width / height),
      () => setRate(0),
    );
  }, [icon]);
  return icon && rate ? (
    <CommonImage source={{ uri: icon }} style={{ width: 16 * rate, height: 16, marginRight: 4 }} />
  ) : null;
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center' },
  userWrapper: { flexDirection: 'row', alignItems: 'flex-start', marginLeft: 12 },
  avatar: {
    width: 40,
    height: 40,
    borderWidth: 2,
    borderColor: '$white',
    borderRadius: 22,
    backgroundColor: '$white',
  },
  nickNameWrap: { flexShrink: 1, marginLeft: 8 },
  nickName: { flexShrink: 1, fontSize: 16, fontWeight: '500', lineHeight: 24 },
  vip: { color: '$vipColor' },
  certified: { width: 46, height: 16, marginLeft: 4 },
  notCertified: { width: 32 },
  memberId: { marginVertical: 4, fontSize: 12 },
  verify: { marginTop: 4 },
  verifyDesc: { color: 'rgba(255, 255, 255, 0.8)', fontSize: 10, lineHeight: 14 },
  verifyBtn: {
    justifyContent: 'center',
    height: 24,
    marginLeft: 4,
    paddingHorizontal: 8,
    borderRadius: 30,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  verifyBtnText: { color: '#FFFFFF', fontSize: 10, lineHeight: 14 },
  badges: { flexWrap: 'wrap', rowGap: 4, marginTop: 2 },
  plus: { width: 68, height: 16, marginRight: 4 },
  preference: { width: 36, height: 16, marginRight: 4 },
  tag: {
    justifyContent: 'center',
    height: 17,
    marginRight: 6,
    paddingHorizontal: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  tagText: { color: '#303441', fontSize: 8, fontWeight: '500' },
  pressed: { opacity: 0.6 },
});
