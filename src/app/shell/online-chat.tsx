/*
 * Offers customer service as a button that either opens the chat directly or shows a menu with the
 * chat, the hotline, feedback and contact details. `useOnlineChat` supplies the chat to both
 * variants and also works on its own. A single state decides whether the menu or the contact sheet
 * is visible, so the two can't be open together. A menu entry closes the menu before it runs its
 * action, which may then open the contact sheet.
 */
import { useState } from 'react';
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '@/components/icon/icon';
import { IconButton } from '@/components/icon/icon-button';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { DialogBox } from '@/kit/overlay/dialog-box';
import { Overlay } from '@/kit/overlay/overlay';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { openAddress } from '@/platform/system';
import { getCookieForUrl } from '@/utils/cookies';
import { createStyle } from '@/utils/theme';
import { ContactSheet, SERVICE_PHONE } from './contact-sheet';
import { useAppConfig, useEnv } from './contexts';
import { useWithCheckedLogin } from './use-with-login';

/**
 * Returns a function that opens the chat with customer service. Visitors have to log in first.
 */
export function useOnlineChat() {
  const { formatMessage } = useIntl();
  const withLogin = useWithCheckedLogin();
  // Without the defaults, a missing chat address would put the word "undefined" into the URL.
  const { loginCookieKey = '', olchatUrlApp = '' } = useEnv();
  return withLogin(async (pageParams?: { showTopInset: boolean }) => {
    // The cookie is read at each press, so the chat gets the user who is logged in at that moment.
    // The id is appended with "&", so the configured address must already contain a "?".
    // `pageParams` comes last and can override the values above it.
    NavigationService.navigate('WebPage', {
      url: `${olchatUrlApp}&userId=${await getCookieForUrl(loginCookieKey)}`,
      title: formatMessage({ id: 'app.service.chat', defaultMessage: '在线客服' }),
      hideHeader: true,
      ...pageParams,
    });
  });
}

interface OnlineChatProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the default colour, so a screen can override it.
   */
  iconStyle?: StyleProp<TextStyle>;
  /** Shows a label below the icon. A press then opens the chat directly, without the menu. */
  isShow?: boolean;
}

/** The customer service button, with a menu of ways to contact the airline. */
export function OnlineChat({ style, iconStyle, isShow = false }: OnlineChatProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { oldSystemFeedbackUrl } = useAppConfig();
  const openChat = useOnlineChat();
  // Undefined means that both the menu and the contact sheet are closed.
  const [open, setOpen] = useState<'menu' | 'contact'>();
  const close = () => setOpen(undefined);

  const label = formatMessage({ id: 'app.service.label', defaultMessage: '联系客服' });
  // The hooks stay above this return, because React needs the same hooks in the same order even if
  // `isShow` changes.
  if (isShow) {
    return (
      <PressArea onPress={() => openChat({ showTopInset: true })} style={[styles.labelled, style]}>
        <Icon type="customer-service" size={20} style={[styles.icon, iconStyle]} />
        <Text style={styles.label}>{label}</Text>
      </PressArea>
    );
  }

  // Each entry holds an icon, a text and an action. The text's id also serves as the React key, so
  // it must be unique within the menu.
  const entries: [IconName, MessageDescriptor, () => unknown][] = [
    [
      'customer-service',
      { id: 'app.service.chat', defaultMessage: '在线客服' },
      () => openChat({ showTopInset: true }),
    ],
    [
      'telephone',
      { id: 'app.service.hotline', defaultMessage: '客服热线' },
      // A device that can't make calls shows the number instead.
      () => openAddress(`tel:${SERVICE_PHONE}`).catch(() => setOpen('contact')),
    ],
    [
      'edit',
      { id: 'app.service.feedback', defaultMessage: '旅客反馈' },
      () => NavigationService.navigate('WebPage', { url: oldSystemFeedbackUrl }),
    ],
    ['information', { id: 'app.service.contact', defaultMessage: '联系我们' }, () => setOpen('contact')],
  ];
  // The menu hangs 42 points below the top inset: with an inset of 47 it starts at 89. The contact
  // sheet sits outside the menu's overlay, so it can open after the menu has closed.
  return (
    <>
      <IconButton
        icon="customer-service"
        label={label}
        onPress={() => setOpen('menu')}
        style={style}
        iconStyle={[styles.icon, iconStyle]}
      />
      <Overlay visible={open === 'menu'} opacity={0.2} onPress={close}>
        <DialogBox role="menu" style={[styles.menu, { top: top + 42 }]}>
          {entries.map(([icon, text, onPress]) => (
            <PressArea
              key={text.id}
              role="menuitem"
              onPress={() => {
                // Must come before the action. The contact entry sets the state to 'contact', and
                // a later `close` would reset it in the same update, so the sheet wouldn't appear.
                // The hotline sets it later, once the call has failed.
                close();
                onPress();
              }}
              style={({ pressed }) => [styles.entry, pressed && styles.entryPressed]}
            >
              <Icon type={icon} size={18} style={styles.entryIcon} />
              <Text style={styles.entryText}>{formatMessage(text)}</Text>
            </PressArea>
          ))}
        </DialogBox>
      </Overlay>
      <ContactSheet visible={open === 'contact'} onClose={close} />
    </>
  );
}

const styles = createStyle({
  icon: { color: '$darkGray' },
  labelled: { minWidth: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center', gap: 2 },
  label: { text: 'tiny', color: '$darkGray' },
  menu: {
    position: 'absolute',
    right: 20,
    paddingVertical: 6,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 30, paddingHorizontal: 16 },
  entryPressed: { backgroundColor: '$lightGrayBg' },
  entryIcon: { color: '$primaryColor' },
  entryText: { text: 'body' },
});
