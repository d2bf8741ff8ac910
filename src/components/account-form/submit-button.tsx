/*
 * Renders the large primary button of a form. Callers can override `type` and `size`, but not the
 * styles, which come after their props.
 */
import { Button, type ButtonProps } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

/** Ends an account form. */
export function SubmitButton(props: ButtonProps) {
  return <Button type="primary" size="large" {...props} style={styles.button} textStyle={styles.text} />;
}

const styles = createStyle({
  button: { height: 40, marginTop: 36, borderRadius: 20 },
  text: { fontSize: 16 },
});
