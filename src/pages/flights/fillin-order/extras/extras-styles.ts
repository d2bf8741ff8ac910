import { createStyle } from '@/utils/theme';

/** What the sections of the extras have in common. */
export const extrasStyles = createStyle({
  card: { padding: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  cardTitle: { color: '$colorText', fontSize: 14, fontWeight: '500', lineHeight: 20 },
  title: { flexShrink: 1, color: '$colorText', fontSize: 14, lineHeight: 20 },
  price: { color: '$primaryColorRed', fontSize: 14, lineHeight: 20 },
  panel: { gap: 12, marginTop: 12, padding: 12, borderRadius: '$radius_sm', backgroundColor: '#F7F8FA' },
  /** A row of a form: its words, then what is typed or chosen. */
  field: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { color: '$colorText', fontSize: 14, lineHeight: 20 },
  star: { color: '$primaryColorRed' },
  input: { flex: 1, minWidth: 0, height: 44, color: '$colorText', fontSize: 14, textAlign: 'right' },
  reminder: { color: '$primaryColorRed', fontSize: 12, lineHeight: 18 },
});
