import { Button, type ButtonProps } from '@/kit/button/button';
import type { FormStore } from '@/kit/form-builder/form-store';
import { Loading } from '@/kit/loading/loading';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

export interface SubmitProps<Values extends object, Name extends keyof Values>
  extends Omit<ButtonProps, 'onPress'> {
  form: FormStore<Values>;
  /** Values to validate and send, by default all visible rows. Shows the error of the first invalid one. */
  names?: readonly Name[];
  /** Called with the values if they are valid. */
  onSubmit: (values: Pick<Values, Name>) => Promise<unknown>;
  /** Text of the loading toast. */
  busyText?: string;
}

/** Submit button of a form. */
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

/** Button to continue from a page. */
export const SubmitButton = ({ style, ...button }: ButtonProps) => (
  <Button type="primary" size="large" {...button} capsule style={[styles.button, style]} />
);

const styles = createStyle({
  button: { marginTop: 36 },
});
