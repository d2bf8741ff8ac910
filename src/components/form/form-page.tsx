import { type ComponentProps, cloneElement, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { ScrollView } from '@/components/layout/scroll-view';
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
      {foot ? <View style={styles.foot}>{cloneElement(foot, { style: styles.button })}</View> : null}
    </PageContainer>
  );
}

const styles = createStyle({
  content: { flexGrow: 1, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 24 },
  foot: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: '$white' },
  button: { marginTop: 0 },
});
