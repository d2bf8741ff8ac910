import type { ComponentProps } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { ScrollView } from '@/components/layout/scroll-view';
import { createStyle } from '@/utils/theme';

/** The frame of the screens on which people log in, under the airline's sky. */
export function LoginLayout({ children, ...page }: ComponentProps<typeof PageContainer>) {
  return (
    <PageContainer headerStyle={styles.header} isHideHome {...page}>
      <TopImgBg source={require('@/images/top-bg/sky.png')} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
});
