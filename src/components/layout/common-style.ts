import { createStyle } from '@/utils/theme';

/** Shared base styles: `row: { ...commonStyle.flexRow, height: 44 }`. */
export const commonStyle = createStyle({
  textCenter: { textAlign: 'center', marginLeft: 7 },
  textLeft: { textAlign: 'left' },
  flexCenter: { alignItems: 'center', justifyContent: 'center', textAlign: 'center' },
  container: { position: 'relative', display: 'flex', backgroundColor: '$colorBackground' },
  flexRow: { display: 'flex', flexDirection: 'row', alignItems: 'center' },
  tabWrap: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', borderWidth: 0 },
});
