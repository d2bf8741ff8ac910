import { Button, type ButtonProps } from '@/kit/button/button';
import type { FormStore } from '@/kit/form-builder/form-store';
import { Loading } from '@/kit/loading/loading';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

export interface SubmitProps<Values extends object, Name extends keyof Values>
  extends Omit<ButtonProps, 'onPress'> {
  form: FormStore<Values>;
  /** The rows that go out, all on show when absent. Of several wrong ones people read about the first named. */
  names?: readonly Name[];
  /** Sends what was filled in: once for each press, and only when every row is right. */
  onSubmit: (values: Pick<Values, Name>) => Promise<unknown>;
  /** What people read meanwhile. */
  busyText?: string;
}

/** The button that sends a form. */
export function Submit<Values extends object, Name extends keyof Values>({
  form,
  names,
  onSubmit,
  busyText,
  ...button
}: SubmitProps<Values, Name>) {
  const [submit, isSending] = useSubmit(async () => {
    const { values } = await form.submitFields(names);
    if (values) await onSubmit(values);
  });
  return (
    <>
      <SubmitButton {...button} onPress={submit} />
      <Loading toast visible={isSending} text={busyText} />
    </>
  );
}

/** The button that goes on from a page. */
export const SubmitButton = ({ style, ...button }: ButtonProps) => (
  <Button type="primary" size="large" {...button} capsule style={[styles.button, style]} />
);

const styles = createStyle({
  button: { marginTop: 36 },
});
