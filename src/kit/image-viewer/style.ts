import { createKitStyle } from '../theme/create-kit-style';

const button = { position: 'absolute', alignItems: 'center', justifyContent: 'center' } as const;

export const styleSheet = createKitStyle({
  // Otherwise the next pictures would be visible on wide screens.
  content: { flex: 1, alignSelf: 'stretch', overflow: 'hidden', backgroundColor: '#000000' },
  close: {
    ...button,
    top: '$image_viewer_close_wrap_top',
    left: '$image_viewer_close_wrap_left',
    width: '$image_viewer_close_wrap_size',
    height: '$image_viewer_close_wrap_size',
  },
  operation: {
    ...button,
    top: '$image_viewer_operation_wrap_top',
    right: '$image_viewer_operation_wrap_right',
    width: '$image_viewer_operation_wrap_size',
    height: '$image_viewer_operation_wrap_size',
  },
  pressed: { opacity: 0.8 },
  pageNum: {
    position: 'absolute',
    top: '$image_viewer_close_wrap_top',
    alignSelf: 'center',
    color: '$image_viewer_page_num_color',
    fontSize: '$image_viewer_page_num_font_size',
    lineHeight: '$image_viewer_close_wrap_size',
    pointerEvents: 'none',
  },
  desc: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexGrow: 0,
    maxHeight: '33%',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  descContent: {
    padding: '$image_view_desc_wrap_padding',
    paddingBottom: '$image_view_desc_wrap_padding_bottom',
  },
  descText: {
    color: '$image_viewer_desc_text_color',
    fontSize: '$image_viewer_desc_font_size',
    lineHeight: '$image_viewer_desc_line_height',
  },
});
