import type { ReactNode } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { createStyle } from '@/utils/theme';

interface SkyPageProps {
  title: string;
  children: ReactNode;
}

/** Page frame with clouds at the top, for the pages about sign-ups. */
export const SkyPage = ({ title, children }: SkyPageProps) => (
  <PageContainer title={title} isHideChat isHideHome headerStyle={styles.header}>
    <TopImgBg source={require('@/images/top-bg/clouds.png')} />
    {children}
  </PageContainer>
);

const styles = createStyle({ header: { backgroundColor: 'transparent' } });
