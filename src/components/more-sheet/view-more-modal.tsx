import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { DialogBox } from '@/kit/overlay/dialog-box';
import { Overlay } from '@/kit/overlay/overlay';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';
import { IconButton } from '../icon/icon-button';
import { UnreadIcon } from '../unread-badge/unread-badge';

interface MoreButton {
  icon?: IconName;
  /** Replaces the icon. */
  iconRender?: () => ReactNode;
  text: MessageDescriptor;
  onPress: () => void;
}

const opener = (route: PlainRouteName) => () => NavigationService.navigate(route);

const PRESETS = {
  message: {
    iconRender: () => <UnreadIcon style={styles.icon} />,
    text: { id: 'common.viewMoreModal.messageBtn', defaultMessage: '消息' },
    onPress: opener('MessageCenter'),
  },
  home: {
    icon: 'user-home',
    text: { id: 'common.viewMoreModal.homeBtn', defaultMessage: '首页' },
    onPress: opener('Home'),
  },
  collect: {
    icon: 'favorite',
    text: { id: 'common.viewMoreModal.collectBtn', defaultMessage: '我的收藏' },
    onPress: opener('MyCollection'),
  },
  history: {
    icon: 'browse-footprint',
    text: { id: 'common.viewMoreModal.recordBtn', defaultMessage: '浏览记录' },
    onPress: opener('BrowseRecord'),
  },
  cart: {
    icon: 'cart',
    text: { id: 'common.viewMoreModal.cartBtn', defaultMessage: '购物车' },
    onPress: opener('Cart'),
  },
} satisfies Record<string, MoreButton>;

type Preset = keyof typeof PRESETS;

interface ViewMoreModalProps {
  visible: boolean;
  onClose: () => void;
  /** Number of buttons per row. */
  rowNum?: number;
  /** Names of presets, modified presets as `{ type: 'home', onPress }`, or custom buttons. */
  btns: (Preset | ({ type: Preset } & Partial<MoreButton>) | MoreButton)[];
}

/**
 * Sheet at the top of a page for its "more" button. It belongs to the page, so it stays open there when a button opens
 * another screen: `<ViewMoreModal visible={open} onClose={close} btns={['message', 'home', 'cart']} />`.
 */
export function ViewMoreModal({ visible, onClose, rowNum = 5, btns }: ViewMoreModalProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const buttons = btns.map((button): MoreButton => {
    if (typeof button === 'string') return PRESETS[button];
    return 'type' in button ? { ...PRESETS[button.type], ...button } : button;
  });
  return (
    <Overlay
      portal={false}
      visible={visible}
      opacity={0.3}
      onPress={onClose}
      styles={{ wrapper: styles.layer }}
    >
      <DialogBox style={[styles.panel, { paddingTop: top }]}>
        <View style={styles.header}>
          <FormattedMessage
            id="common.viewMoreModal.viewMore"
            defaultMessage="更多"
            role="heading"
            style={styles.title}
          />
          <IconButton
            icon="cross"
            size={24}
            label={formatMessage({ id: 'common.modal.closeBtn', defaultMessage: '关闭' })}
            onPress={onClose}
            style={styles.close}
            iconStyle={styles.icon}
          />
        </View>
        <View style={styles.buttons}>
          {buttons.map(({ icon, iconRender, text, onPress }) => (
            <PressArea
              key={text.id}
              onPress={onPress}
              style={[styles.button, { width: `${Math.floor(100 / rowNum)}%` }]}
            >
              <View style={styles.holder}>
                {iconRender?.() ?? (icon ? <Icon type={icon} size={24} style={styles.icon} /> : null)}
              </View>
              <Text style={styles.text}>{formatMessage(text)}</Text>
            </PressArea>
          ))}
        </View>
      </DialogBox>
    </Overlay>
  );
}

const styles = createStyle({
  layer: { zIndex: 99 },
  panel: {
    width: '100%',
    paddingHorizontal: 16,
    paddingBottom: 24,
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    backgroundColor: '$white',
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  title: { text: 'heading' },
  close: { marginRight: -8 },
  icon: { color: '$darkGray' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { alignItems: 'center', marginTop: 8, paddingHorizontal: 2 },
  holder: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '$lightGrayBg',
  },
  text: { text: 'note', marginTop: 8, textAlign: 'center' },
});
