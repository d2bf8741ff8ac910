import { createStyle } from '@/utils/theme';

export const serviceStyles = createStyle({
  sheet: { height: 410 },
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  heading: { text: 'heading' },
  laterHeading: { marginTop: 20 },
  subheading: { text: 'body', marginTop: 12, lineHeight: 22 },
  text: { text: 'quiet', marginTop: 4, lineHeight: 22 },
  ruleText: { marginVertical: 20 },
  waiting: { minHeight: 200 },
});
