/*
 * Asks for the points password in a sheet and has the server check it. An almost invisible input
 * collects the digits, while a row of boxes mirrors how many there are. The last digit starts the
 * check, which sends a digest and passes that same digest to `onPassed` on success. After a wrong
 * password or an error the field is emptied and focused for another try. The sheet doesn't close
 * itself on success, so the caller has to hide it.
 */
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { PlainInput } from '@/kit/text-input/plain-input';
import { Toast } from '@/kit/toast/toast';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { checkPassword } from '@/services/point-service';
import { md5 } from '@/utils/md5';
import { createStyle } from '@/utils/theme';
import { usePointGuide } from './use-point-guide';

/**
 * Sets the number of boxes, the input's maximum length and the length that triggers the check.
 * These must agree: with a shorter maximum the check would never start.
 */
const LENGTH = 6;

interface CheckPointPasswordProps {
  visible: boolean;
  memberId?: number;
  onClose: () => void;
  /** Called with the digest of the correct password. */
  onPassed: (digest: string) => void;
}

/** Sheet to enter the password for paying with points. Submits it after the last digit. */
export function CheckPointPassword({ visible, memberId, onClose, onPassed }: CheckPointPasswordProps) {
  const { formatMessage } = useIntl();
  const guide = usePointGuide();
  const [typed, setTyped] = useState('');
  const [isChecking, setIsChecking] = useState(false);
  const input = useRef<TextInput>(null);

  // The digits live in this component rather than in the sheet, so they are cleared here to keep
  // them from reappearing when it is shown again.
  function close() {
    setTyped('');
    onClose();
  }

  async function check(password: string) {
    setIsChecking(true);
    try {
      const secret = md5(password);
      // An empty response becomes `{}`, so `res` is undefined and the password counts as not
      // accepted.
      const { res } = (await checkPassword({ memberId, secret, channelCode: 'APP' })) ?? {};
      // `finally` still runs after this return, so the digits and the loading indicator are also
      // cleared on success. The focus call at the end is skipped.
      if (res) return onPassed(secret);
      Toast.info(
        formatMessage({ id: 'member.pointPassword.wrong', defaultMessage: '密码校验失败，请重新输入' }),
      );
    } catch (error) {
      ignoreRequestError(error);
    } finally {
      // Cleared, because only entering the last digit submits the password.
      setTyped('');
      setIsChecking(false);
    }
    // Reached after a wrong password or a caught error, so that the user can type again without
    // tapping the boxes.
    input.current?.focus();
  }

  // Input during a check is dropped, so the digits can't change under it. Comparing with `typed`
  // keeps a repeated event with the same text from starting a check. Going from "12345" to
  // "123456" reaches the length with a new text and submits.
  function type(password: string) {
    if (isChecking) return;
    setTyped(password);
    if (password.length === LENGTH && password !== typed) check(password);
  }

  // With two digits typed, places 0 and 1 show dots and place 2 has the highlighted border. With
  // all six typed, no box is highlighted.
  return (
    <>
      <CommonModal
        visible={visible}
        title={formatMessage({ id: 'member.pointPassword.checkTitle', defaultMessage: '验证密码' })}
        onClose={close}
        useScrollView={false}
        style={styles.sheet}
        bodyStyle={styles.body}
      >
        <FormattedMessage
          id="member.pointPassword.prove"
          defaultMessage="请输入您的积分支付密码, 以验证身份"
          style={styles.text}
        />
        <View style={styles.boxes}>
          {Array.from({ length: LENGTH }, (_, place) => (
            <View key={place} style={[styles.box, place === typed.length && styles.next]}>
              {place < typed.length ? <View style={styles.dot} /> : null}
            </View>
          ))}
          {/* Invisible input over the boxes, which show the entered digits. With an opacity of 0, Android would also
           hide it from screen readers. */}
          <PlainInput
            ref={input}
            aria-label={formatMessage({ id: 'member.pointPassword.name', defaultMessage: '积分支付密码' })}
            value={typed}
            onChangeText={type}
            maxLength={LENGTH}
            keyboardType="number-pad"
            autoComplete="off"
            secureTextEntry
            caretHidden
            style={styles.input}
          />
        </View>
        <PressArea
          hitSlop={8}
          onPress={() => {
            onClose();
            guide.open();
          }}
          style={styles.link}
        >
          <FormattedMessage
            id="member.pointPassword.handbook"
            defaultMessage="《Korvana会员积分手册》"
            style={styles.linkText}
          />
        </PressArea>
      </CommonModal>
      <Loading toast visible={isChecking} />
    </>
  );
}

/**
 * The input is stretched over the whole row of boxes, so a tap on any of them focuses it. Six
 * boxes of 44 and five gaps of 8 make the row 304 wide, which has to fit between the sheet's
 * paddings.
 */
const styles = createStyle({
  sheet: { height: 'auto' },
  body: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  text: { text: 'quiet', textAlign: 'center' },
  boxes: { flexDirection: 'row', gap: 8, marginTop: 24 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderColor: '$colorBorder',
    borderRadius: '$radius_sm',
    backgroundColor: '$white',
  },
  next: { borderColor: '$primaryColor' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '$colorText' },
  input: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.01 },
  link: { marginTop: 24 },
  linkText: { text: 'small', color: '$primaryColor' },
});
