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

/** A finger is never quite still: shorter ways are a press. */
const SHORTEST_DRAG = 3;
const MEMBER_PAGE = 'login:';

/** Opens what the remote settings name: the chat, a web page, a member's web page or a screen by its path. */
function useBalloonTarget() {
  const { floatingBalloonUrl: target } = useAppConfig();
  const withLogin = useWithCheckedLogin();
  const { url: host = '' } = useEnv();
  const openChat = useOnlineChat();

  const open = withLogin(async () => {
    if (!target) return;
    if (target.startsWith('http')) return NavigationService.navigate('WebPage', { url: target });
    if (!target.startsWith(MEMBER_PAGE)) return NavigationService.navigate({ path: target });

    const url = await loggedInAddress(target.slice(MEMBER_PAGE.length), host);
    NavigationService.navigate('WebPage', { url });
  });
  return () => (target === 'ONLINECHAT' ? openChat() : open());
}

interface FloatingBalloonProps {
  /** The room to keep free at the bottom of the screen. */
  tabBarHeight?: number;
}

/** The customer service's picture, which floats over the page and can be dragged out of the way. */
export function FloatingBalloon({ tabBarHeight = 20 }: FloatingBalloonProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const open = useBalloonTarget();
  const [position] = useState(() => new Animated.ValueXY({ x: width - BALLOON_SIZE, y: 350 }));
  const [scale] = useState(() => new Animated.Value(1));
  const isDrag = useRef(false);

  const area = { width, height, top, bottom: tabBarHeight };
  const rest = (_: unknown, { moveX: x, moveY: y }: PanResponderGestureState) => {
    scale.setValue(1);
    if (!isDrag.current) return;
    const toValue = released({ x, y }, area);
    Animated.spring(position, { toValue, speed: 150, bounciness: 0, useNativeDriver: false }).start();
  };
  // The balloon takes the touch from the start: a quick mouse would leave a button inside before the drag begins.
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant() {
      isDrag.current = false;
      scale.setValue(0.9);
    },
    onPanResponderMove(_, { dx, dy, moveX: x, moveY: y }) {
      isDrag.current ||= Math.hypot(dx, dy) > SHORTEST_DRAG;
      if (isDrag.current) position.setValue(dragged({ x, y }, area));
    },
    onPanResponderRelease(event, gesture) {
      rest(event, gesture);
      if (!isDrag.current) open();
    },
    onPanResponderTerminate: rest,
  });

  return (
    <Animated.View
      {...panHandlers}
      accessible
      // With a blank behind it the role makes no <button> element, in whose middle the picture would begin.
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
