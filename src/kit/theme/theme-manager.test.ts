import { createKitStyle } from './create-kit-style';
import { ThemeManager } from './theme-manager';

// Made before any variable is known, as the sheets of components are.
const sheet = createKitStyle({
  row: {
    color: '$form_builder_require_font_color',
    fontSize: '$list_item_font_size_head + 1',
    marginRight: '$input_item_label_margin_right / 2',
    width: '50%',
  },
});

beforeEach(() => {
  ThemeManager.inject();
});

test('sheets show the variables in force, also those that name another variable or calculate', () => {
  expect(sheet.row).toEqual({ color: '#CC342C', fontSize: 17, marginRight: 12, width: '50%' });
  ThemeManager.replace({ color_primary: '#0F2063', $list_item_font_size_head: 20 });
  expect(sheet.row).toMatchObject({ color: '#0F2063', fontSize: 21 });
});

test('a name with and without "$" is the same variable', () => {
  ThemeManager.inject({ $radius_sm: 5, radius_sm: 4, brand: 'navy' });
  expect(ThemeManager.get('radius_sm')).toBe(5);
  expect(ThemeManager.get('$radius_sm')).toBe(5);
  expect(ThemeManager.get('$brand')).toBe('navy');
});

test('inject turns what it does not name back to the default', () => {
  ThemeManager.replace({ color_primary: '#0F2063', radius_sm: 9 });
  ThemeManager.inject({ radius_sm: 6 });
  expect(ThemeManager.get('color_primary')).toBe('#CC342C');
  expect(ThemeManager.get('radius_sm')).toBe(6);
});

test('inject skips an empty value, replace writes it', () => {
  ThemeManager.replace({ color_primary: '#0F2063' });
  ThemeManager.inject({ color_primary: null });
  expect(ThemeManager.get('color_primary')).toBe('#0F2063');
  ThemeManager.replace({ color_primary: null });
  expect(ThemeManager.all()).toHaveProperty('$color_primary', null);
});

test('without a rebuild the sheets stay as they were', () => {
  ThemeManager.inject({ color_primary: '#0F2063' }, false);
  expect(sheet.row.color).toBe('#CC342C');
  ThemeManager.replace();
  expect(sheet.row.color).toBe('#0F2063');
});
