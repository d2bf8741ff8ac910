/*
 * Frames a screen with safe area, optional header and optional floating balloon, and ties it to
 * tracking. Focus renews the scene id and reports a page view, and unmounting clears the tracked
 * element.
 */
import { type ReactNode, useEffect } from 'react';
import { isIOS } from '@/platform/flags';
import { useFocus } from '@/platform/navigation';
import { SessionManage } from '@/utils/tracking/session';
import { useAppConfig } from './contexts';
import { FloatingBalloon } from './floating-balloon';
import { Header, type HeaderProps } from './header';
import { usePageViewTrack } from './page-view';
import { SafeAreaView, type SafeAreaViewProps } from './safe-area-view';

interface PageContainerProps extends HeaderProps, Pick<SafeAreaViewProps, 'forceInset' | 'style'> {
  /** The page's name in tracking, by default its title. */
  trackTitle?: string;
  /**
   * Spread after `forceInset` and `style`, so its values win if both are given.
   */
  safeAreaViewProps?: SafeAreaViewProps;
  children?: ReactNode;
}

/**
 * The frame of every screen: `<PageContainer title="订单详情">…</PageContainer>`. It has a header if there is a title,
 * `leftContent` or `rightContent`.
 */
export function PageContainer({
  trackTitle,
  forceInset,
  style,
  safeAreaViewProps,
  children,
  ...header
}: PageContainerProps) {
  const { title, leftContent, rightContent } = header;
  const { showFloatingBalloon } = useAppConfig();

  useFocus(() => SessionManage.updateSceneId());
  // The empty dependency list delays the cleanup until the page is removed. Merely covering it
  // doesn't trigger this.
  useEffect(() => () => SessionManage.clearElement(), []);
  // A title that is an element can't serve as a name. Without `trackTitle`, such a page isn't
  // tracked.
  usePageViewTrack(trackTitle || (typeof title === 'string' ? title : undefined));

  return (
    <SafeAreaView forceInset={forceInset} style={style} {...safeAreaViewProps}>
      {title || leftContent || rightContent ? <Header {...header} /> : null}
      {showFloatingBalloon ? <FloatingBalloon tabBarHeight={isIOS ? 125 : 65} /> : null}
      {children}
    </SafeAreaView>
  );
}
