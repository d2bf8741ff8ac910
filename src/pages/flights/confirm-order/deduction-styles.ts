import { createStyle } from '@/utils/theme';

/** The rows that lower the price. */
export const deductionStyles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginTop: 8,
    paddingTop: 8,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
  words: { flex: 1, gap: 2 },
  label: { text: 'body' },
  note: { text: 'hint' },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  value: { text: 'quiet', flexShrink: 1, textAlign: 'right' },
  saved: { color: '$primaryColorRed', fontWeight: '600' },
});
