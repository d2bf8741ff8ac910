/*
 * Shows the personal data of the logged-in user and lets them change avatar, birthday and gender.
 * `UserInfo` waits for two records, and `Profile` then reads both: editable values come from the
 * user, certified ones from the member. Each change goes through `save`, which sends it and then
 * merges it into the shared user record. The rows read that record, so there is no local copy to
 * keep in step.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Avatar } from '@/components/image/avatar';
import { ScrollView } from '@/components/layout/scroll-view';
import { Upload } from '@/components/upload/upload';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { DatePicker } from '@/kit/date-picker/date-picker';
import type { ItemProps } from '@/kit/list/item';
import { List } from '@/kit/list/list';
import { Loading } from '@/kit/loading/loading';
import { Picker } from '@/kit/picker/picker';
import { Toast } from '@/kit/toast/toast';
import { chinaDate, storedDay } from '@/platform/china-time';
import type { PickedFile } from '@/platform/image-picker';
import { updateUserInfo } from '@/services/account';
import type { CurrentUser, MemberProfile } from '@/services/types/account';
import { upload } from '@/services/upload';
import { FORMAT } from '@/utils/constants/formats';
import { UPLOAD_LIMIT_SIZE } from '@/utils/constants/uploads';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hidePhone } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';

/** The index is the back end's code for the gender. */
const GENDERS = [
  { dict: 'OTHER', label: { id: 'user.userInfo.secret', defaultMessage: '保密' } },
  { dict: 'MALE', label: { id: 'user.userInfo.man', defaultMessage: '男' } },
  { dict: 'FEMALE', label: { id: 'user.userInfo.woman', defaultMessage: '女' } },
] as const;

export default function UserInfo() {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  const member = useCommonRecord('memberInfo');
  return (
    <PageContainer title={formatMessage({ id: 'user.userInfo.userInfo', defaultMessage: '个人资料' })}>
      <RecordView record={user}>
        {user => <RecordView record={member}>{member => <Profile user={user} member={member} />}</RecordView>}
      </RecordView>
    </PageContainer>
  );
}

/** Certified members can't change their certified data here. */
function Profile({ user, member }: { user: CurrentUser; member: MemberProfile }) {
  const { formatMessage } = useIntl();
  const { refresh } = useCommonData();

  // This string fills the date picker and is also sent back as it is when only the gender changes.
  // With a stored 1992-05-18 and gender 2, picking the year 1991 sends `{ birthday: '1991-05-18',
  // gender: 2 }`, because `change` is spread last and replaces just its own key.
  const birthday = storedDay(user.userDetail?.birthday);
  // A user without a gender counts as 0, the first entry of `GENDERS`. That 0 is also sent when
  // such a user changes only the birthday.
  const gender = user.userDetail?.gender ?? 0;
  const isCertified = member.verifyStatus === 'SUCCESS';
  // The position in `GENDERS` becomes `value`, which the picker returns and `save` sends, so
  // reordering that list would change what is stored: FEMALE at index 2 is sent as 2. `dict` is
  // kept for certified members, whose record holds the word instead of the number.
  const genders = GENDERS.map(({ dict, label }, value) => ({ dict, label: formatMessage(label), value }));
  const titles = {
    birthday: formatMessage({ id: 'user.userInfo.birthday', defaultMessage: '生日' }),
    gender: formatMessage({ id: 'user.userInfo.sex', defaultMessage: '性别' }),
  };

  // The order matters. If the request fails, the `await` throws, so there is no success message
  // and the shared record keeps its old value, which the rows go on showing. The merge at the end
  // is shallow: a nested object such as `userDetail` replaces the old one as a whole, so callers
  // must pass it complete.
  async function save(changes: Parameters<typeof updateUserInfo>[0]) {
    await updateUserInfo(changes);
    Toast.success(formatMessage({ id: 'user.userInfo.updateCompleted', defaultMessage: '更新成功' }), 2);
    await refresh('user', current => ({ ...current, ...changes }));
  }
  // The upload comes first because `save` needs its result. If it throws, the profile keeps the
  // old avatar. Only the first uploaded picture is used.
  const [changeAvatar, isChangingAvatar] = useSubmit(async (pictures: PickedFile[]) => {
    const [avatar] = await upload(pictures);
    await save({ avatar });
  });
  // Birthday and gender are always sent together, so they can't change at the same time.
  const [changeDetail, isChangingDetail] = useSubmit((change: { birthday?: string; gender?: number }) =>
    save({ userDetail: { birthday, gender, ...change } }),
  );

  // The two certified fields are locked by different rules. Gender is read-only as soon as the
  // member is certified, but the birthday also needs a `memberBirthdayDate`; a certified member
  // without one still gets the date picker, filled from the user record. Both dates are parsed and
  // formatted by date-fns in local time, so a day such as 1992-05-18 doesn't move with the time
  // zone.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <List listBodyStyle={styles.card}>
          <Row
            title={formatMessage({ id: 'app.profile.name', defaultMessage: '姓名' })}
            extra={<MemberName name={member.memberName} isCertified={isCertified} />}
          />
          <Upload mediaType="photo" quality={1} limit={UPLOAD_LIMIT_SIZE} onUpload={changeAvatar}>
            <Row
              arrow="horizontal"
              title={formatMessage({ id: 'user.userInfo.avatar', defaultMessage: '头像' })}
              extra={<Avatar src={user.avatar} size={40} />}
              style={styles.avatarRow}
            />
          </Upload>
          {isCertified && member.memberBirthdayDate ? (
            <Row
              title={titles.birthday}
              extra={format(
                parseISO(storedDay(member.memberBirthdayDate)),
                formatMessage({ id: 'app.profile.certifiedDate', defaultMessage: 'yyyy年MM月dd日' }),
              )}
            />
          ) : (
            <DatePicker
              mode="date"
              title={titles.birthday}
              value={parseISO(birthday)}
              maxDate={chinaDate()}
              format={formatMessage({ id: 'app.profile.date', defaultMessage: 'yyyy年 M月 d日' })}
              onConfirm={date => changeDetail({ birthday: format(date, FORMAT.dDate) })}
            >
              <Row arrow="horizontal" title={titles.birthday} />
            </DatePicker>
          )}
          {isCertified ? (
            <Row
              title={titles.gender}
              extra={genders.find(({ dict }) => dict === member.memberGenderDict)?.label}
            />
          ) : (
            <Picker
              title={titles.gender}
              data={genders}
              value={[gender]}
              onConfirm={([picked]) => changeDetail({ gender: picked })}
            >
              <Row arrow="horizontal" title={titles.gender} />
            </Picker>
          )}
          <Row
            title={formatMessage({ id: 'user.common.phoneNumber', defaultMessage: '手机号' })}
            extra={hidePhone(member.memberMobile)}
            lineWrapStyle={styles.lastLine}
          />
        </List>
      </ScrollView>
      <Loading toast visible={isChangingAvatar || isChangingDetail} />
    </>
  );
}

/**
 * Gives the rows one look while passing other props on, so whatever a wrapping component injects
 * reaches the item. The position of the spread decides what a caller can override: `disabled` yes,
 * `extraStyle` and the arrow colour no. Caller styles come last in their arrays and win, so the
 * avatar row is at least 56 high instead of 45.
 */
const Row = ({ title, style, lineWrapStyle, ...item }: { title: string } & ItemProps) => (
  <List.Item
    disabled={false}
    {...item}
    extraStyle={styles.value}
    arrowIconProps={{ color: themes.$colorTextPlaceholder }}
    style={[styles.row, style]}
    lineWrapStyle={[styles.line, lineWrapStyle]}
  >
    {title}
  </List.Item>
);

/**
 * A long name gives way to the badge: the text is held to one line and may shrink, while the badge
 * has `flexShrink: 0` and stays whole.
 */
function MemberName({ name, isCertified }: { name?: string; isCertified: boolean }) {
  return (
    <View style={styles.name}>
      <Text numberOfLines={1} style={styles.nameText}>
        {name}
      </Text>
      {isCertified ? (
        <FormattedMessage id="app.profile.certified" defaultMessage="已认证" style={styles.badge} />
      ) : null}
    </View>
  );
}

/**
 * `overflow: 'hidden'` on the card clips the rows to its rounded corners. The last row drops its
 * border, as no row follows it.
 */
const styles = createStyle({
  page: { padding: 12 },
  card: { borderRadius: '$radius_common', overflow: 'hidden' },
  row: { minHeight: 45, paddingRight: 12 },
  avatarRow: { minHeight: 56 },
  line: { paddingRight: 0, paddingVertical: 0, borderBottomColor: '$colorBorder' },
  lastLine: { borderBottomWidth: 0 },
  value: { text: 'body', maxWidth: '60%' },
  name: { maxWidth: '80%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  nameText: { text: 'body', flexShrink: 1 },
  badge: {
    text: 'tiny',
    flexShrink: 0,
    paddingHorizontal: 8,
    borderRadius: 9,
    color: '$white',
    backgroundColor: 'rgba(15, 32, 99, .6)',
    overflow: 'hidden',
  },
});
