import { processColor } from 'react-native';

/** Returns a pale background of the same hue, on which text in the original colour is readable. */
export function paleTint(color: string) {
  const argb = Number(processColor(color) ?? 0);
  const red = ((argb >> 16) & 255) / 255;
  const green = ((argb >> 8) & 255) / 255;
  const blue = (argb & 255) / 255;
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const range = max - min;
  const lightness = (max + min) / 2;
  const saturation = range === 0 ? 0 : range / (1 - Math.abs(2 * lightness - 1));
  let hue = 0;
  if (range > 0) {
    if (max === red) hue = ((green - blue) / range + 6) % 6;
    else if (max === green) hue = (blue - red) / range + 2;
    else hue = (red - green) / range + 4;
  }
  // Doubling the lightness isn't enough for dark colours.
  const pale = Math.min(1, Math.max(lightness * 1.9, 0.92));
  const percent = (share: number) => `${Math.round(share * 100)}%`;
  return `hsl(${Math.round(hue * 60)}, ${percent(saturation)}, ${percent(pale)})`;
}
