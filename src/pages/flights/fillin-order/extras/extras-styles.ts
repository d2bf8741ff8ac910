import { createStyle } from '@/utils/theme';

/** What the sections of the extras have in common. */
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
  /** A row of a form: its words, then what is typed or chosen. */
  field: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { text: 'body' },
  star: { color: '$primaryColorRed' },
  input: { flex: 1, minWidth: 0, height: 44, color: '$colorText', fontSize: 14, textAlign: 'right' },
  reminder: { text: 'small', color: '$primaryColorRed' },
});
