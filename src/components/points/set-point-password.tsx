/*
 * Shows the password form in a modal sheet, with a tip that no password exists yet. The form saves
 * the password itself and hands its digest to `onSaved`, which shows a toast. The toast gets
 * `onSet` as its callback, so the parent learns the digest by way of the toast and not directly
 * from the form.
 */
import { View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { showSavedToast } from '@/utils/dialogs';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { PointPasswordForm } from './point-password-form';

interface SetPointPasswordProps {
  visible: boolean;
  /**
   * Not called after a save: the parent has to hide the sheet itself in `onSet`.
   */
  onClose: () => void;
  /** Called with the digest of the new password. */
  onSet: (digest: string) => void;
}

/** Sheet to set the first password for paying with points. */
export function SetPointPassword({ visible, onClose, onSet }: SetPointPasswordProps) {
  const { formatMessage } = useIntl();
  // Leaves out `needsConfirm`, so the member types the password once and the form sends its digest
  // as the confirmation too.
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'member.pointPassword.setTitle', defaultMessage: '设置积分支付密码' })}
      onClose={onClose}
      useScrollView={false}
      style={styles.sheet}
      bodyStyle={styles.body}
    >
      <PointPasswordForm
        passwordText={{ id: 'member.pointPassword.set', defaultMessage: '请设置支付密码' }}
        submitText={formatMessage({ id: 'member.pointPassword.submit', defaultMessage: '提交' })}
        onSaved={digest =>
          showSavedToast(
            formatMessage({ id: 'member.pointPassword.isSet', defaultMessage: '初始化积分支付密码成功' }),
            2,
            () => onSet(digest),
          )
        }
      >
        <View style={styles.tip}>
          <Icon type="icon-tixingshixin" size={14} color={themes.$statusBasic} />
          <FormattedMessage
            id="member.pointPassword.missing"
            defaultMessage="您还没有设置过积分支付密码，请先初始化"
            style={styles.tipText}
          />
        </View>
      </PointPasswordForm>
    </CommonModal>
  );
}

/**
 * `flex: 1` makes a long tip wrap beside the icon instead of running out of the row.
 */
const styles = createStyle({
  sheet: { height: 'auto', backgroundColor: '$colorBackground' },
  body: { paddingHorizontal: 12, paddingBottom: 24 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 12 },
  tipText: { text: 'note', flex: 1 },
});
