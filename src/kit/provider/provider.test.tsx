import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useComponentLocale } from '../locale/use-component-locale';
import { createKitStyle } from '../theme/create-kit-style';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { Provider } from './provider';

const sheet = createKitStyle({ label: { color: '$color_primary', fontSize: '$font_size_base' } });

interface LabelProps {
  locale?: { confirm?: string };
  styles?: StyleOverrides<typeof sheet>;
}
function Label({ locale, styles }: LabelProps) {
  const { cancel, confirm } = useComponentLocale('Picker', locale);
  return <Text style={useStyles(sheet, styles).label}>{`${cancel} ${confirm}`}</Text>;
}

test.each([
  ['zh-cn', '取消 确定'],
  [undefined, '取消 确定'],
  ['en-us', 'Cancel Confirm'],
  ['fr-fr', 'Cancel Confirm'],
])('under the language %s a component shows "%s"', (locale, texts) => {
  render(<Label />, { wrapper: props => <Provider locale={locale} {...props} /> });
  expect(screen.getByText(texts)).toBeVisible();
});

test('a component’s `locale` replaces single texts, and the default language is Chinese', () => {
  render(<Label locale={{ confirm: 'Choose' }} />);
  expect(screen.getByText('取消 Choose')).toBeVisible();
});

test('a new theme and language update mounted components', () => {
  const label = <Label styles={{ label: { fontSize: 20 } }} />;
  render(<Provider theme={{ color_primary: '#0F2063' }}>{label}</Provider>);
  expect(screen.getByText('取消 确定')).toHaveStyle({ color: '#0F2063', fontSize: 20 });
  screen.rerender(
    <Provider theme={{ $color_primary: '#EC008C' }} locale="en-us">
      {label}
    </Provider>,
  );
  expect(screen.getByText('Cancel Confirm')).toHaveStyle({ color: '#EC008C', fontSize: 20 });
});
