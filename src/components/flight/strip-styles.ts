import { createStyle } from '@/utils/theme';

/** Shared by the date strips and sort bars of flight lists. */
export const stripStyles = createStyle({
  date: { text: 'tiny' },
  cleanText: { size: 'body', fontWeight: '600' },
  cleanPrice: { text: 'tiny', color: '$colorTextAssist' },
  cleanWrapperActive: { borderRadius: '$radius_common', backgroundColor: '$primaryColor' },
  cleanActive: { color: '$white' },
  afterSuffixContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 41,
    height: 56,
    backgroundColor: '$white',
    boxShadow: '-4px 4px 8px rgba(0, 0, 0, 0.06)',
  },
  afterSuffixText: { text: 'tiny', marginTop: 6, color: '$colorTextAssist' },
  sortOptionWrapper: { flexDirection: 'row', alignItems: 'center' },
  sortOptionItem: { width: '50%' },
  sortItemWrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  sortOptionText: { text: 'body', color: '$colorTextAssist' },
  sortActive: { color: '$primaryColor' },
  iconContainer: { marginLeft: 4 },
  transferTitle: { flexDirection: 'row', alignItems: 'center', marginVertical: 24 },
  transferDivide: { flex: 1, height: 1 },
  transferText: { text: 'body', marginHorizontal: 12, color: '$colorTextNote' },
  shadow: { backgroundColor: '$white', boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.06)' },
});
