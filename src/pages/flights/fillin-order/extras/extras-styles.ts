/*
 * Holds the styles shared by the rows of extras and the certificate form.
 */
import { createStyle } from '@/utils/theme';

/**
 * `flexShrink` lets a long title give way to what follows it, and `minWidth: 0` lets an input
 * shrink beside a long label.
 */
export const extrasStyles = createStyle({
  title: { text: 'body', flexShrink: 1 },
  price: { text: 'body', color: '$primaryColorRed' },
  panel: {
    gap: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: '$radius_sm',
    backgroundColor: '$panelBackground',
  },
  /** A form row: the label, then the input. */
  field: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { text: 'body' },
  star: { color: '$primaryColorRed' },
  input: { flex: 1, minWidth: 0, height: 44, color: '$colorText', fontSize: 14, textAlign: 'right' },
  reminder: { text: 'small', color: '$primaryColorRed' },
});
