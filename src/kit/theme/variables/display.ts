/** Components that display content. */

const according = {
  according_line_height: 56,
  according_content_text_color: '#666666',
  according_content_text_font_size: 14,
  according_border_color_base: '#E5E5E5',
};

const avatar = {
  avatar_size_xs: 24,
  avatar_size_sm: 32,
  avatar_size_md: 48,
  avatar_size_lg: 60,
  avatar_size_xl: 72,
};

const badge = {
  badge_height: 14,
  badge_line_height: 14,
  badge_border_radius: 10,
  badge_border_color: '#FFFFFF',
  badge_background_color: '#DF3409',
  badge_font_size: 10,
};

const card = {
  card_border_radius: 10,
  card_padding_horizontal: 12,
  card_padding_vertical: 12,
  card_background_color: '#FFFFFF',
  card_header_padding_bottom: 12,
  card_header_image_size: 36,
  card_header_image_border_radius: 20,
  card_header_image_margin_right: 8,
  card_header_title_color: '#222222',
  card_header_font_size: 16,
  card_body_min_height: 48,
  card_body_margin_bottom: 12,
  card_body_border_color: '#E5E5E5',
  card_footer_font_size: 12,
  card_color: '#666666',
};

const carousel = {
  carousel_pagination_height_x: 30,
  carousel_pagination_width_y: 30,
  carousel_point_size: 8,
  carousel_point_border_radius: 8,
  carousel_point_background_color: '#CCCCCC',
  carousel_point_active_background_color: '#888888',
  carousel_point_space_margin_horizontal: 3,
  carousel_point_space_margin_vertical: 3,
};

const emptyState = {
  empty_state_image_size: 160,
  empty_state_title_line_height: 24,
  empty_state_title_color: '#6E6E6E',
  empty_state_assist_line_height: 20,
  empty_state_assist_font_color: '#A1A1A1',
  empty_state_assist_font_family: 'PingFangSC-Regular',
  empty_state_assist_font_width: 248,
};

const icon = {
  icon_size_xxs: 15,
  icon_size_xs: 18,
  icon_size_sm: 21,
  icon_size_md: 22,
  icon_size_lg: 36,
};

const indexList = {
  index_list_letter_color: '#666666',
  index_list_letter_font_size: 14,
};

const list = {
  list_title_height: 30,
  list_font_size_base: 14,
  list_h_spacing: 12,
  list_v_spacing: 8,
  list_header_footer_font_color: '#888888',
  list_item_height: 44,
  list_item_arrow_fill: '#C2C2C2',
  list_item_font_size_head: 16,
  list_item_brief_font_size: 14,
  list_item_brief_font_color: '#888888',
  list_item_thumb_width: 48,
  list_item_thumb_height: 48,
  list_item_thumb_border_radius: 4,
  list_item_h_spacing: 12,
  list_item_v_spacing: 12,
};

const notice = {
  notice_normal_text_color: '#FEAB00',
  notice_normal_bg_color: '#FFF6E5',
  notice_alert_bg_color: '#FCEBE7',
  notice_alert_text_color: '#DF3409',
};

const progress = {
  progress_outer_background_color: '#EBEBEB',
  progress_bar_background_color: '#09BB07',
};

const skeleton = {
  skeleton_text_color: '#F0F0F0',
  skeleton_icon_fill_color: '#E5E5E5',
  skeleton_image_bg_color: '#F5F5F5',
};

const steps = {
  step_icon_wrap_size: 24,
  step_line_height_h: 1,
  step_line_width_v: 1,
  step_line_height_v: 50,
  step_line_background_color: '#E5E5E5',
  step_wait_top_line_bg_color: '#E5E5E5',
  step_wait_bottom_line_bg_color: '#E5E5E5',
  step_desc_wrap_margin_left: 50,
  step_title_font_size: 12,
  step_title_text_color: '#222222',
  step_wait_title_text_color: '#A1A1A1',
  step_error_title_text_color: '#DF3409',
  step_error_desc_text_color: 'green',
  step_desc_font_size: 12,
  step_desc_text_color: '#999999',
};

const tabs = {
  tabs_bar_width: 98,
  tabs_bar_background_color: '#FFFFFF',
  tabs_bar_background_color_v: '#F7F7F7',
  tabs_bar_padding_horizontal_s: 12,
  tabs_bar_padding_vertical_s: 6,
  tabs_bar_border_radius: 4,
  tabs_underline_border_bottom_color: '#C2C2C2',
  tabs_underline_border_bottom_width: 1,
  tab_bar_more_margin_horizontal: 12,
  tab_bar_image_more_margin_horizontal: 8,
  tab_height_v: 56,
  tab_padding_horizontal_v: 12,
  tab_padding_vertical_v: 8,
  tab_active_background_color_v: '#FFFFFF',
  tab_active_text_color_s: '#FFFFFF',
  tab_line_width_v: 2,
  tab_line_height_v: 28,
  tab_line_width_h: 24,
  tab_line_height_h: 2,
  tab_text_font_size: 14,
  tab_text_color: '#6E6E6E',
  tab_text_font_size_image: 10,
  tab_image_size: 40,
  // A border radius, in spite of its name. Half the size makes a circle.
  tab_image_border_color: 20,
  tab_chip_wrap_padding: 4,
  tab_chip_background_color: '#E5E5E5',
  tab_chip_text_color: '#6E6E6E',
};

const tag = {
  tag_normal_wrap_bg_color: '#FFECEB',
  tag_normal_wrap_height: 16,
  tag_normal_wrap_border_radius: 2,
  tag_normal_wrap_padding_horizontal: 4,
  tag_normal_text_font_size: 12,
  tag_subscript_image_height: 50,
  tag_subscript_image_width: 38,
  tag_banner_wrap_bg_color: '#E07670',
  tag_banner_wrap_height: 24,
  tag_banner_wrap_padding_horizontal: 8,
  tag_banner_text_font_size: 12,
  tag_banner_text_color: '#FFFFFF',
};

export const display = {
  ...according,
  ...avatar,
  ...badge,
  ...card,
  ...carousel,
  ...emptyState,
  ...icon,
  ...indexList,
  ...list,
  ...notice,
  ...progress,
  ...skeleton,
  ...steps,
  ...tabs,
  ...tag,
};
