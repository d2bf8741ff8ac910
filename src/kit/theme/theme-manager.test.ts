import { createKitStyle } from './create-kit-style';
import { ThemeManager } from './theme-manager';

// Created before the theme is built, as in components.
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

test('style sheets resolve variables, also with references and calculations', () => {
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

test('inject resets all other variables to their defaults', () => {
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
