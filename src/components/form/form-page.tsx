import { type ComponentProps, cloneElement, type ReactElement, type ReactNode } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import type { ButtonProps } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

interface FormPageProps extends ComponentProps<typeof PageContainer> {
  /** Stays between the header and the form. */
  top?: ReactNode;
  /** The button that stays at the page's foot. */
  foot?: ReactElement<ButtonProps>;
}

/** A screen with a form: `<FormPage title="新建地址" foot={<form.Submit onSubmit={save}>保存</form.Submit>}>`. */
export function FormPage({ top, foot, children, ...page }: FormPageProps) {
  return (
    <PageContainer {...page}>
      {top}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {foot ? <FootBar>{cloneElement(foot, { style: styles.button })}</FootBar> : null}
    </PageContainer>
  );
}

const styles = createStyle({
  content: { flexGrow: 1, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 24 },
  button: { marginTop: 0 },
});
