import type { ComponentProps } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { ScrollView } from '@/components/layout/scroll-view';
import { createStyle } from '@/utils/theme';

interface LoginLayoutProps extends ComponentProps<typeof PageContainer> {
  /** Puts the airline's sky behind the top of the page. */
  hasSky?: boolean;
}

/** The frame of the screens that hold an account form. */
export function LoginLayout({ hasSky, children, ...page }: LoginLayoutProps) {
  return (
    <PageContainer headerStyle={hasSky ? styles.clearHeader : undefined} isHideHome {...page}>
      {hasSky ? <TopImgBg source={require('@/images/top-bg/sky.png')} /> : null}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({
  clearHeader: { backgroundColor: 'transparent' },
  content: { paddingHorizontal: 12, paddingTop: 12, paddingBottom: 24 },
});
