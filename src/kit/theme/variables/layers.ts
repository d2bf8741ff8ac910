/** Overlays and full-screen components. */

const actionSheet = {
  action_sheet_border_radius: 8,
  action_sheet_operated_font_color: '#222222',
  action_sheet_assist_font_color: '#999999',
  action_sheet_main_font_color: '#CC342C',
};

const activityView = {
  activity_view_wrap_bottom: 0,
  activity_view_base_background_color: '#FFFFFF',
  activity_view_border_radius: 12,
  activity_view_margin_top: 8,
  activity_view_header_margin: 12,
  activity_view_title_font_size: 16,
  activity_view_title_padding_vertical: 16,
  activity_view_share_padding_vertical: 16,
  activity_view_underline_color: '#E5E5E5',
  activity_view_underline_width: 0.5,
  activity_view_image_margin_horizontal: 12,
  activity_view_image_width: 60,
  activity_view_image_height: 60,
  activity_view_image_border_radius: 30,
  activity_view_image_margin: 8,
  activity_view_share_title_font_size: 12,
  activity_view_share_title_font_color: '#666666',
  activity_view_cancel_padding_vertical: 12,
  activity_view_cancel_font_size: 16,
  activity_view_cancel_font_color: '#222222',
  activity_view_cancel_line_height: 24,
};

const drawer = {
  drawer_sidebar_default_width: '89.6%',
  drawer_sidebar_default_height: '100%',
  drawer_sidebar_background_color: '#FFFFFF',
};

const imageViewer = {
  image_view_desc_wrap_padding: 12,
  image_view_desc_wrap_padding_bottom: 24,
  image_viewer_header_top: 20,
  image_viewer_header_height: 40,
  image_viewer_page_num_font_family: 'PingFangSC-Regular',
  image_viewer_page_num_font_size: 14,
  image_viewer_page_num_color: '#FFFFFF',
  image_viewer_desc_font_size: 12,
  image_viewer_desc_font_family: 'PingFangSC-Regular',
  image_viewer_desc_text_color: '#FFFFFF',
  image_viewer_desc_line_height: 18,
  image_viewer_close_wrap_left: 12,
  image_viewer_close_wrap_top: 38,
  image_viewer_close_wrap_size: 35,
  image_viewer_operation_wrap_right: 12,
  image_viewer_operation_wrap_top: 38,
  image_viewer_operation_wrap_size: 35,
};

const modalAlert = {
  modal_alert_container_border_radius: 12,
  modal_alert_container_width: 270,
  modal_alert_container_fill: '#FFFFFF',
  modal_alert_title_font_size: 16,
  modal_alert_title_line_height: 24,
  modal_alert_title_font_color: '#222222',
  modal_alert_remark_font_color: '#666666',
  modal_alert_remark_line_height: 18,
  modal_alert_remark_font_size: 12,
  modal_alert_remark_margin_top: 8,
  modal_alert_header_margin_top: 20,
  modal_alert_header_padding_horizontal: 16,
  modal_alert_cancel_font_color: '#A1A1A1',
};

const scan = {
  scan_flash_icon_size: 30,
  scan_pick_image_right: -120,
  scan_pick_image_bottom: -190,
  scan_line_height: 5,
  scan_wrapper_background: '#000000',
  scan_border_container_size: 200,
  scan_border_container_transformY: 100,
  scan_border_corner_width: 40,
  scan_border_corner_height: 40,
  scan_border_corner_border_width: 2,
  scan_intro_text_bottom: -40,
  scan_intro_text_font_size: 14,
  scan_intro_text_color: '#FFFFFF',
};

const toast = {
  toast_icon_size: 36,
  toast_icon_gap: 8,
  toast_min_width: 108,
  toast_max_width: 248,
  toast_min_height: 'auto',
  toast_border_radius: 4,
  toast_text_font_size: 14,
  toast_text_line_height: 20,
};

const videoViewer = {
  video_viewer_container_background_color: '#000000',
  video_viewer_head_wrap_height: 40,
  video_viewer_head_wrap_top: 20,
  video_viewer_close_wrap_left: 12,
  video_viewer_page_num_font_size: 14,
  video_viewer_desc_wrap_bottom: 0,
  video_viewer_desc_wrap_padding_horizontal: 12,
  video_viewer_desc_wrap_padding_top: 12,
  video_viewer_desc_wrap_padding_bottom: 24,
  video_viewer_desc_font_size: 12,
  video_viewer_desc_text_color: '#FFFFFF',
};

export const layers = {
  ...actionSheet,
  ...activityView,
  ...drawer,
  ...imageViewer,
  ...modalAlert,
  ...scan,
  ...toast,
  ...videoViewer,
};
