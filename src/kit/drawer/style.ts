import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  sidebar: {
    width: '$drawer_sidebar_default_width',
    height: '$drawer_sidebar_default_height',
    backgroundColor: '$drawer_sidebar_background_color',
  },
  right: { position: 'absolute', right: 0 },
});
