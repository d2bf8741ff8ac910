/*
 * Passes its props on to `FormPage` and can put a sky picture at the top, with a transparent
 * header so that the picture shows through. The caller's props come last, so an own `headerStyle`
 * or `top` wins.
 */
import type { ComponentProps } from 'react';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { createStyle } from '@/utils/theme';
import { FormPage } from '../form/form-page';

interface LoginLayoutProps extends ComponentProps<typeof FormPage> {
  /** Shows the sky picture behind the header. */
  showsSky?: boolean;
}

/** Page of all account forms. */
export const LoginLayout = ({ showsSky, ...page }: LoginLayoutProps) => (
  <FormPage
    headerStyle={showsSky ? styles.clearHeader : undefined}
    top={showsSky ? <TopImgBg source={require('@/images/top-bg/sky.png')} /> : null}
    {...page}
  />
);

const styles = createStyle({
  clearHeader: { backgroundColor: 'transparent' },
});
