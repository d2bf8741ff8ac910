import { createStyle } from '@/utils/theme';

/** Date strips and sort bars above lists of flights. */
export const stripStyles = createStyle({
  date: { fontSize: 10, color: '#6e6e6e' },
  cleanText: { fontSize: 14, fontWeight: '500' },
  cleanPrice: { fontSize: 10, color: '#a1a1a1' },
  cleanWrapperActive: { borderRadius: '$radius_common', backgroundColor: '$primaryColor' },
  cleanActive: { color: '#fff' },
  afterSuffixContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 41,
    height: 56,
    backgroundColor: '#fff',
    boxShadow: '-4px 4px 8px rgba(0, 0, 0, 0.06)',
  },
  afterSuffixText: { marginTop: 6, fontSize: 10, color: '#A1A1A1' },
  sortOptionWrapper: { flexDirection: 'row', alignItems: 'center' },
  sortOptionItem: { width: '50%' },
  sortItemWrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  sortOptionText: { fontSize: 14, color: '#A1A1A1' },
  sortActive: { color: '$primaryColor' },
  iconContainer: { marginLeft: 4 },
  transferTitle: { flexDirection: 'row', alignItems: 'center', marginVertical: 24 },
  transferDivide: { flex: 1, height: 1 },
  transferText: { marginHorizontal: 12, fontSize: 14, color: '#999' },
  shadow: { backgroundColor: '#fff', boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.06)' },
});
