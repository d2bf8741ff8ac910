import { type ComponentProps, cloneElement, type ReactElement, type ReactNode } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import type { ButtonProps } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';
import { FootBar } from '../page/foot-bar';

interface FormBodyProps {
  /** The button that stays at the page's foot. */
  foot?: ReactElement<ButtonProps>;
  children?: ReactNode;
}

interface FormPageProps extends ComponentProps<typeof PageContainer>, FormBodyProps {
  /** Stays between the header and the form. */
  top?: ReactNode;
}

/** A screen with a form: `<FormPage title="新建地址" foot={<form.Submit onSubmit={save}>保存</form.Submit>}>`. */
export function FormPage({ top, foot, children, ...page }: FormPageProps) {
  return (
    <PageContainer {...page}>
      {top}
      <FormBody foot={foot}>{children}</FormBody>
    </PageContainer>
  );
}

/** The same below the header, for a form that waits for its record. */
export const FormBody = ({ foot, children }: FormBodyProps) => (
  <>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    {foot ? <FootBar>{cloneElement(foot, { style: styles.button })}</FootBar> : null}
  </>
);

const styles = createStyle({
  content: { flexGrow: 1, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 24 },
  button: { marginTop: 0 },
});
