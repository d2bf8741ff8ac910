import { parseISO } from 'date-fns/parseISO';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { loginIntercept } from '@/app/shell/login-intercept';
import { PageContainer } from '@/app/shell/page-container';
import { Avatar } from '@/components/image/avatar';
import { ScrollView } from '@/components/layout/scroll-view';
import { Upload } from '@/components/upload/upload';
import { useIntl } from '@/i18n/intl';
import { DatePicker } from '@/kit/date-picker/date-picker';
import { List } from '@/kit/list/list';
import { Loading } from '@/kit/loading/loading';
import { Picker } from '@/kit/picker/picker';
import type { PickerTriggerProps } from '@/kit/picker/picker-sheet';
import { Toast } from '@/kit/toast/toast';
import type { PickedFile } from '@/platform/image-picker';
import { useFocus } from '@/platform/navigation';
import { updateUserInfo } from '@/services/account';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { upload } from '@/services/upload';
import { UPLOAD_LIMIT_SIZE } from '@/utils/constants/uploads';
import { formatDate } from '@/utils/dates';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hidePhone } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';

/** In the order of the numbers that stand for them. */
const GENDERS = [
  { dict: 'OTHER', label: { id: 'user.userInfo.secret', defaultMessage: '保密' } },
  { dict: 'MALE', label: { id: 'user.userInfo.man', defaultMessage: '男' } },
  { dict: 'FEMALE', label: { id: 'user.userInfo.woman', defaultMessage: '女' } },
];

/** A birthday without a time is that day in every time zone. */
const toDate = (birthday?: string | number) =>
  birthday ? (typeof birthday === 'string' ? parseISO(birthday) : new Date(birthday)) : undefined;

/** The user's own data. What a certified member was certified with can't be changed here. */
export default function UserInfo() {
  const { formatMessage } = useIntl();
  const { user, memberInfo: member = {}, refresh } = useCommonData();
  useFocus(() => {
    if (!user?.id) loginIntercept();
  });

  const birthday = toDate(user?.userDetail?.birthday);
  const gender = user?.userDetail?.gender ?? 0;
  const isCertified = member.verifyStatus === 'SUCCESS';
  const genders = GENDERS.map(({ dict, label }, value) => ({ dict, label: formatMessage(label), value }));
  const titles = {
    birthday: formatMessage({ id: 'user.userInfo.birthday', defaultMessage: '生日' }),
    gender: formatMessage({ id: 'user.userInfo.sex', defaultMessage: '性别' }),
  };

  async function save(changes: Parameters<typeof updateUserInfo>[0]) {
    await updateUserInfo(changes);
    Toast.success(formatMessage({ id: 'user.userInfo.updateCompleted', defaultMessage: '更新成功' }), 2);
    await refresh('user', current => ({ ...current, ...changes }));
  }
  /** Both go out together: the back end replaces the whole record. */
  const saveDetail = (change: { birthday?: Date; gender?: number }) => {
    const detail = { birthday, gender, ...change };
    const userDetail = { ...detail, birthday: formatDate(detail.birthday?.getTime(), 'day') };
    return save({ userDetail }).catch(ignoreRequestError);
  };
  const [changeAvatar, isChangingAvatar] = useSubmit(async (pictures: PickedFile[]) => {
    const [avatar] = await upload(pictures);
    await save({ avatar });
  });

  return (
    <PageContainer title={formatMessage({ id: 'user.userInfo.userInfo', defaultMessage: '个人资料' })}>
      <ScrollView contentContainerStyle={styles.page}>
        <List listBodyStyle={styles.card}>
          <Row title={formatMessage({ id: 'app.profile.name', defaultMessage: '姓名' })}>
            <View style={styles.name}>
              <Text numberOfLines={1} style={styles.value}>
                {member.memberName}
              </Text>
              {isCertified ? (
                <Text style={styles.badge}>
                  {formatMessage({ id: 'app.profile.certified', defaultMessage: '已认证' })}
                </Text>
              ) : null}
            </View>
          </Row>
          <Upload mediaType="photo" quality={1} limit={UPLOAD_LIMIT_SIZE} onUpload={changeAvatar}>
            <Row
              opens
              title={formatMessage({ id: 'user.userInfo.avatar', defaultMessage: '头像' })}
              style={styles.avatarRow}
            >
              <Avatar src={user?.avatar} size={40} />
            </Row>
          </Upload>
          {isCertified && member.memberBirthdayDate ? (
            <Row title={titles.birthday}>
              {formatDate(
                member.memberBirthdayDate,
                'custom',
                formatMessage({ id: 'app.profile.dateFormat', defaultMessage: 'yyyy年MM月dd日' }),
              )}
            </Row>
          ) : (
            <DatePicker
              mode="date"
              title={titles.birthday}
              value={birthday}
              maxDate={new Date()}
              onConfirm={date => saveDetail({ birthday: date })}
            >
              <RenderItemList title={titles.birthday} />
            </DatePicker>
          )}
          {isCertified ? (
            <Row title={titles.gender}>
              {genders.find(({ dict }) => dict === member.memberGenderDict)?.label}
            </Row>
          ) : (
            <Picker
              title={titles.gender}
              data={genders}
              value={[gender]}
              onConfirm={([picked]) => saveDetail({ gender: picked })}
            >
              <RenderItemList title={titles.gender} />
            </Picker>
          )}
          <Row last title={formatMessage({ id: 'user.common.phoneNumber', defaultMessage: '手机号' })}>
            {hidePhone(member.memberMobile)}
          </Row>
        </List>
      </ScrollView>
      <Loading toast visible={isChangingAvatar} />
    </PageContainer>
  );
}

interface RowProps {
  title: string;
  /** Shows that a press opens something. */
  opens?: boolean;
  onPress?: () => void;
  last?: boolean;
  style?: object;
  /** What the row says. */
  children?: ReactNode;
}

const Row = ({ title, opens, onPress, last, style, children }: RowProps) => (
  <List.Item
    extra={children}
    extraStyle={styles.value}
    arrow={opens ? 'horizontal' : undefined}
    arrowIconProps={{ color: themes.$colorTextPlaceholder }}
    disabled={false}
    onPress={onPress}
    style={[styles.row, style]}
    lineWrapStyle={[styles.line, last && styles.lastLine]}
  >
    {title}
  </List.Item>
);

/** The row that opens a picker and shows what was picked. */
function RenderItemList({ title, result, onPress }: PickerTriggerProps & { title: string }) {
  const { formatMessage } = useIntl();
  return (
    <Row opens title={title} onPress={onPress}>
      {result?.replaceAll(':', '') ||
        formatMessage({ id: 'user.userInfo.pleaseChoose', defaultMessage: '请选择' })}
    </Row>
  );
}

const styles = createStyle({
  page: { padding: 12 },
  card: { borderRadius: '$radius_common', overflow: 'hidden' },
  row: { minHeight: 45, paddingRight: 12 },
  avatarRow: { minHeight: 56 },
  line: {
    paddingVertical: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '$colorBorder',
  },
  lastLine: { borderBottomWidth: 0 },
  value: { maxWidth: '60%', color: '$colorTextBase', fontSize: 14 },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 24 },
  badge: {
    paddingHorizontal: 8,
    borderRadius: 9,
    color: '$white',
    fontSize: 10,
    lineHeight: 18,
    backgroundColor: 'rgba(15, 32, 99, .6)',
    overflow: 'hidden',
  },
});
