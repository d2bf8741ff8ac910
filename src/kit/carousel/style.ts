import { createKitStyle } from '../theme/create-kit-style';

const arrow = {
  position: 'absolute',
  top: '50%',
  marginTop: -22,
  alignItems: 'center',
  justifyContent: 'center',
  width: 44,
  height: 44,
} as const;

export const styleSheet = createKitStyle({
  pagination: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  paginationX: {
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    height: '$carousel_pagination_height_x',
  },
  paginationY: {
    top: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'column',
    width: '$carousel_pagination_width_y',
  },
  pointStyle: {
    width: '$carousel_point_size',
    height: '$carousel_point_size',
    borderRadius: '$carousel_point_border_radius',
    backgroundColor: '$carousel_point_background_color',
  },
  pointActiveStyle: { backgroundColor: '$carousel_point_active_background_color' },
  spaceStyle: {
    marginHorizontal: '$carousel_point_space_margin_horizontal',
    marginVertical: '$carousel_point_space_margin_vertical',
  },
  prev: { ...arrow, left: 0 },
  next: { ...arrow, right: 0 },
  pressed: { opacity: 0.8 },
});
