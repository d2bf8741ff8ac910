/*
 * Styles the service sheet and the rules in it. The sheet has a fixed height, so it keeps its size
 * when the tab changes, and `page` fills the space below the tabs.
 */
import { createStyle } from '@/utils/theme';

export const serviceStyles = createStyle({
  sheet: { height: 410 },
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  heading: { text: 'heading' },
  laterHeading: { marginTop: 20 },
  subheading: { text: 'body', marginTop: 12, lineHeight: 22 },
  text: { text: 'quiet', marginTop: 4, lineHeight: 22 },
  ruleText: { marginBottom: 20 },
  // `text` has its own `marginTop`, which `marginVertical` wouldn't override.
  refundText: { marginTop: 20, marginBottom: 20 },
  waiting: { minHeight: 200 },
});
