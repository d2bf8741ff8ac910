import { useRef, useState } from 'react';
import { Animated, PanResponder, type PanResponderGestureState, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { isWeb } from '@/kit/platform';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { BALLOON_SIZE, dragged, released } from './balloon-position';
import { useAppConfig, useEnv } from './contexts';
import { loggedInAddress } from './logged-in-pages';
import { useOnlineChat } from './online-chat';
import { useWithCheckedLogin } from './use-with-login';

/** Shorter movements count as a press, in pixels. */
const MIN_DRAG = 3;
const LOGIN_PREFIX = 'login:';

/** Opens the target from the remote settings: the chat, a web page, a web page with login, or a screen's path. */
function useBalloonTarget() {
  const { floatingBalloonUrl: target } = useAppConfig();
  const withLogin = useWithCheckedLogin();
  const { url: host = '' } = useEnv();
  const openChat = useOnlineChat();

  const open = withLogin(async () => {
    if (!target) return;
    if (target.startsWith('http')) return NavigationService.navigate('WebPage', { url: target });
    if (!target.startsWith(LOGIN_PREFIX)) return NavigationService.navigate({ path: target });

    const url = await loggedInAddress(target.slice(LOGIN_PREFIX.length), host);
    NavigationService.navigate('WebPage', { url });
  });
  return () => (target === 'ONLINECHAT' ? openChat() : open());
}

interface FloatingBalloonProps {
  tabBarHeight?: number;
}

/** A draggable button for customer service that floats over the page. */
export function FloatingBalloon({ tabBarHeight = 20 }: FloatingBalloonProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const open = useBalloonTarget();
  const [position] = useState(() => new Animated.ValueXY({ x: width - BALLOON_SIZE, y: 350 }));
  const [scale] = useState(() => new Animated.Value(1));
  const isDrag = useRef(false);

  const area = { width, height, top, bottom: tabBarHeight };
  const dock = (_: unknown, { moveX: x, moveY: y }: PanResponderGestureState) => {
    scale.setValue(1);
    if (!isDrag.current) return;
    const toValue = released({ x, y }, area);
    Animated.spring(position, { toValue, speed: 150, bounciness: 0, useNativeDriver: false }).start();
  };
  // Handles the touch itself instead of using a button, which a fast mouse would leave before the drag starts.
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant() {
      isDrag.current = false;
      scale.setValue(0.9);
    },
    onPanResponderMove(_, { dx, dy, moveX: x, moveY: y }) {
      isDrag.current ||= Math.hypot(dx, dy) > MIN_DRAG;
      if (isDrag.current) position.setValue(dragged({ x, y }, area));
    },
    onPanResponderRelease(event, gesture) {
      dock(event, gesture);
      if (!isDrag.current) open();
    },
    onPanResponderTerminate: dock,
  });

  return (
    <Animated.View
      {...panHandlers}
      accessible
      // The trailing space avoids a <button> element, which would offset the picture.
      role={isWeb ? ('button ' as 'button') : 'button'}
      aria-label={formatMessage({ id: 'app.service.chat', defaultMessage: '在线客服' })}
      style={[styles.balloon, { left: position.x, top: position.y, transform: [{ scale }] }]}
    >
      <CommonImage
        source={require('@/images/CustomerService.png')}
        draggable={false}
        style={styles.picture}
      />
    </Animated.View>
  );
}

const styles = createStyle({
  balloon: { position: 'absolute', zIndex: 9999, cursor: 'pointer' },
  picture: { width: BALLOON_SIZE, height: BALLOON_SIZE },
});
