import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PureImage } from '@/components/image/pure-image';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { maskName } from '@/utils/identity';
import { createStyle } from '@/utils/theme';

/** Opens the invitation programme, and shows who has invited the user. */
export function InviterRow() {
  const { memberInfo } = useCommonData();
  const inviter = maskName(memberInfo?.inviterMemberName);
  return (
    <View style={styles.row}>
      <PressArea
        role="link"
        onPress={() => NavigationService.push({ path: '/FXYLXGZY' })}
        style={styles.programme}
      >
        <FormattedMessage id="app.member.inviting" defaultMessage="Korvana邀请人" style={styles.title} />
      </PressArea>
      <View style={styles.line} />
      <View style={styles.inviter}>
        {inviter ? (
          <>
            <FormattedMessage id="app.member.inviter" defaultMessage="我的邀请人" style={styles.label} />
            <Text numberOfLines={1} style={styles.name}>
              {inviter}
            </Text>
          </>
        ) : (
          <PureImage source={require('@/images/default-avatar.png')} style={styles.nobody} />
        )}
      </View>
    </View>
  );
}

const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  programme: { flex: 1 },
  title: { text: 'heading' },
  line: { width: 1, height: 32, backgroundColor: '$colorTextAssist' },
  inviter: { flex: 1, alignItems: 'center', minWidth: 0, paddingLeft: 12 },
  label: { text: 'note' },
  name: { text: 'title', maxWidth: '100%', marginTop: 2 },
  nobody: { width: 38, height: 38, borderRadius: 19 },
});
