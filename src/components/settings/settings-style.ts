import { createStyle } from '@/utils/theme';

/** What the settings and the other screens of an account look like: white cards with rows on a grey page. */
export const settingsStyle = createStyle({
  page: { flexGrow: 1, padding: 12 },
  card: {
    marginBottom: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
});
