/*
 * Defines the picker's styles and the two row measures they are computed from. The wheel viewport,
 * the centre band, the fades and the focus frame all derive their height or offset from `ROW` and
 * `ROWS_AROUND`, so they stay lined up with the rows when either measure changes.
 */
import { createKitStyle } from '../theme/create-kit-style';

/**
 * Height of one row. With two rows on each side, the viewport is (2 * 2 + 1) * 44 = 220 high and
 * the centre band starts at 88.
 */
export const ROW = 44;
/** Number of rows above and below the centred one. */
export const ROWS_AROUND = 2;

/**
 * `middle` repeats the 12 of the padding in `wheels`, because an absolutely positioned child isn't
 * moved by its parent's padding. `focus` ignores touches so that they reach what lies under it.
 */
export const styleSheet = createKitStyle({
  pickerFlex: { position: 'absolute', bottom: 0, width: '100%', opacity: 0.96 },
  pickerWrap: { width: '100%', alignItems: 'center', zIndex: 33 },
  pickerOperation: {
    width: '100%',
    backgroundColor: '$fill_base',
    borderTopLeftRadius: '$picker_border_radius',
    borderTopRightRadius: '$picker_border_radius',
    overflow: 'hidden',
  },
  pickerToolLine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    backgroundColor: '#F5F5F5',
    borderTopLeftRadius: '$picker_border_radius',
    borderTopRightRadius: '$picker_border_radius',
  },
  toolButton: { minWidth: 52, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  toolButtonPressed: { opacity: 0.5 },
  cancelText: { color: '#A1A1A1', fontSize: 14 },
  sureText: { color: '$color_primary', fontSize: 14, fontWeight: 'bold', textAlign: 'right' },
  titleText: { flexShrink: 1, maxWidth: 200, color: '#1E2026', fontWeight: '500' },
  wheels: { flexDirection: 'row', height: (2 * ROWS_AROUND + 1) * ROW, paddingHorizontal: 12 },
  middle: {
    position: 'absolute',
    top: ROWS_AROUND * ROW,
    left: 12,
    right: 12,
    height: ROW,
    borderRadius: 8,
    backgroundColor: '$fill_grey',
  },
  fade: { position: 'absolute', left: 0, right: 0, height: ROWS_AROUND * ROW },
  focus: {
    position: 'absolute',
    top: ROWS_AROUND * ROW,
    width: '100%',
    height: ROW,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: '$color_primary',
    pointerEvents: 'none',
  },
  row: {
    height: ROW,
    color: '$color_text_base',
    fontSize: 17,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
});
