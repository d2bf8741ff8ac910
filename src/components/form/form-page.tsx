import { type ComponentProps, cloneElement, type ReactElement, type ReactNode } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import type { ButtonProps } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';
import { FootBar } from '../page/foot-bar';

interface FormBodyProps {
  /** Button in the bottom bar. */
  foot?: ReactElement<ButtonProps>;
  children?: ReactNode;
}

interface FormPageProps extends ComponentProps<typeof PageContainer>, FormBodyProps {
  /** Fixed content between the header and the form. */
  top?: ReactNode;
}

/** Screen with a form: `<FormPage title="新建地址" foot={<form.Submit onSubmit={save}>保存</form.Submit>}>`. */
export function FormPage({ top, foot, children, ...page }: FormPageProps) {
  return (
    <PageContainer {...page}>
      {top}
      <FormBody foot={foot}>{children}</FormBody>
    </PageContainer>
  );
}

/** `FormPage` without the page and its header, for a form within a `RecordView`. */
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
