import { renderApp } from '@test/render-app';
import { screen, waitFor } from '@testing-library/react-native';

test('the back end can turn the whole app grey', async () => {
  await renderApp({
    prepare({ appConfig }) {
      appConfig.openGrayMode = 'true';
    },
  });
  await waitFor(() => expect(screen.root).toHaveStyle({ filter: [{ grayscale: 1 }] }));
});
