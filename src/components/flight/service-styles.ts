import { createStyle } from '@/utils/theme';

/** The sheet with a fare's service rules. */
export const serviceStyles = createStyle({
  sheet: { height: 410 },
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  heading: { color: '$colorText', fontSize: 16, fontWeight: '500', lineHeight: 24 },
  laterHeading: { marginTop: 20 },
  subheading: { marginTop: 12, color: '$colorText', fontSize: 14, lineHeight: 22 },
  text: { marginTop: 4, color: '$colorBtnText', fontSize: 14, lineHeight: 22 },
  ruleText: { marginVertical: 20 },
  waiting: { minHeight: 200 },
});
