import { type ReactNode, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { originOf, trustedSites, webAddress } from '@/app/env/web-sites';
import { choiceOf, sendChoice } from '@/app/shell/choice';
import { useEnv } from '@/app/shell/contexts';
import { openLogin } from '@/app/shell/login-intercept';
import { flag, needed, text, useRouteParams } from '@/app/shell/route-params';
import { isIOS } from '@/platform/flags';
import { NavigationService, useLeave } from '@/platform/navigation';
import { type PageMessage, pageBeforeReload, type ShownPage, type WebViewHandle } from '@/platform/web-view';
import { markOutdated } from '@/services/changes';
import { createStyle } from '@/utils/theme';
import { type MethodArgs, type MethodPool, receiveMessage } from './bridge';
import { deviceMethods } from './device-methods';
import { PageButton, PageHeader } from './page-header';
import { PageView } from './page-view';
import { paymentResultOf } from './payment-result';
import { SiteTitle } from './site-title';
import { HISTORY_CHANGED, PAGE_TITLE, startScript } from './start-script';
import { useSharing } from './use-sharing';

export const params = {
  url: needed(text),
  title: text,
  hideHeader: flag,
  /** Leaves room for the status bar when the header is hidden. */
  showTopInset: flag,
  debug: flag,
  grayMode: flag,
  /** Receives every address that the page navigates to. */
  handleUrlChange: choiceOf<string>(),
};

const returningTrue = (act: (args: MethodArgs) => void) => (args: MethodArgs) => {
  act(args);
  return true;
};

interface WebContainerProps {
  /** Landscape mode, which has no status bar. */
  landscape?: boolean;
}

/** Shows a web page. The airline's own pages can call the app. */
export function WebContainer(props: WebContainerProps) {
  const { url } = useRouteParams(params);
  // If the screen is already open, navigating to it opens another page.
  return <Container key={url} {...props} />;
}

function Container({ landscape = false }: WebContainerProps) {
  const { handleUrlChange, ...initial } = useRouteParams(params);
  const env = useEnv();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const leave = useLeave();
  const view = useRef<WebViewHandle>(null);
  // Anybody can create a link with any title, so the page's own title replaces it.
  const [titles, setTitles] = useState<{ set?: string; own?: string }>({});
  const title = titles.set ?? (titles.own || (initial.title ?? ''));
  const [isHeaderShown, setIsHeaderShown] = useState(!initial.hideHeader);
  const [buttons, setButtons] = useState<{ left?: ReactNode; right?: ReactNode }>({});
  const [address = ''] = useState(() => webAddress(initial.url ?? pageBeforeReload(), env.url));
  const [page, setPage] = useState<ShownPage>();
  const { share, openSharePanel, sheet } = useSharing();
  // A later change, such as after a rotation, would make Android load the page again.
  const [userAgent] = useState(() =>
    [
      isIOS ? 'iPhone' : 'Android',
      'ULVO',
      initial.debug ? 'ULVO_DEBUG' : '',
      `SafeTopInset=${landscape ? 0 : top}`,
      'SafeBottomInset=0',
    ].join(';'),
  );

  const { url: currentUrl, canGoBack, isGuess } = page ?? { url: address, canGoBack: false };
  const hostList = trustedSites(env);
  const isTrusted = !isGuess && hostList.includes(originOf(currentUrl) ?? '');
  // Links can also hide the header. Other sites keep it, so that users don't mistake them for the app.
  const hasHeader = isHeaderShown || !isTrusted;

  // The user may change any data on a web page, so other screens must refetch.
  useEffect(markOutdated, []);
  useEffect(() => {
    if (page?.url) sendChoice(handleUrlChange, page.url);
  }, [page?.url, handleUrlChange]);

  const button = (label: unknown, type: unknown, onPress: () => void) => (
    <PageButton label={text(label) ?? ''} isIcon={type === 'icon'} onPress={onPress} />
  );
  const methods: MethodPool = {
    ...deviceMethods,
    setTitle: returningTrue(args => setTitles({ set: text(args.title) ?? '' })),
    hideTitle: returningTrue(() => setIsHeaderShown(false)),
    showTitle: returningTrue(() => setIsHeaderShown(true)),
    setHeaderLeft: returningTrue(({ leftText, type, appendHandler }) => {
      const left = button(leftText, type, () => (appendHandler ? appendHandler() : leave()));
      setButtons(others => ({ ...others, left }));
    }),
    setHeaderRight: returningTrue(({ rightText, type, appendHandler }) => {
      const right = button(rightText, type, () => appendHandler?.());
      setButtons(others => ({ ...others, right }));
    }),
    closeWindow: returningTrue(() => leave()),
    navToLogin: returningTrue(() => leave(openLogin)),
    share,
    openSharePanel,
    goBack: () => leave(),
    navigateTo: ({ path }) => leave(() => NavigationService.replace({ path: text(path) ?? '' })),
  };

  function receive(message: PageMessage) {
    if (message.text === HISTORY_CHANGED) return setButtons({});
    if (message.text.startsWith(PAGE_TITLE)) {
      const own = message.text.slice(PAGE_TITLE.length);
      // Ignores the titles of frames.
      if (originOf(message.sender) === originOf(message.shown)) setTitles(last => ({ ...last, own }));
      return;
    }
    receiveMessage(message, {
      methods,
      hostList,
      run: script => view.current?.run(script),
    });
  }

  function mayOpen(next: string) {
    const payment = paymentResultOf(next);
    if (payment) leave(() => NavigationService.replace('TktCheckout', payment));
    return !payment;
  }

  return (
    // Other sites don't know that the phone's navigation bar could cover them.
    <View style={[styles.screen, { paddingRight: right, paddingBottom: bottom, paddingLeft: left }]}>
      {hasHeader ? (
        <PageHeader
          {...buttons}
          title={isTrusted || !address ? title : <SiteTitle title={title} address={currentUrl} />}
          isUnderStatusBar={!landscape}
          onBack={() => (canGoBack ? view.current?.goBack() : leave())}
          onClose={canGoBack ? () => leave() : undefined}
        />
      ) : null}
      {!hasHeader && initial.showTopInset ? <View style={{ height: top }} /> : null}
      <KeyboardAvoidingView behavior={isIOS ? undefined : 'height'} style={styles.page}>
        <PageView
          ref={view}
          url={address}
          userAgent={userAgent}
          script={startScript(initial.grayMode)}
          mayOpen={mayOpen}
          onMessage={receive}
          // Forms and redirects navigate without calling `mayOpen` first.
          onNavigate={next => mayOpen(next.url) && setPage(next)}
          onLoadStart={() => setButtons({})}
          // Without a page, only the header offers a way back.
          onError={() => setIsHeaderShown(true)}
          onHttpError={() => setIsHeaderShown(true)}
        />
      </KeyboardAvoidingView>
      {sheet}
    </View>
  );
}

const styles = createStyle({
  screen: { flex: 1, backgroundColor: '$white' },
  page: { flex: 1 },
});
