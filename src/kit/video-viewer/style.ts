import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  container: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    backgroundColor: '$video_viewer_container_background_color',
  },
  head: {
    position: 'absolute',
    top: '$video_viewer_head_wrap_top',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: '$video_viewer_head_wrap_height',
  },
  close: {
    position: 'absolute',
    left: '$video_viewer_close_wrap_left',
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
  },
  pressed: { opacity: 0.8 },
  pageNum: { color: '#FFFFFF', fontSize: '$video_viewer_page_num_font_size' },
  desc: {
    position: 'absolute',
    right: 0,
    bottom: '$video_viewer_desc_wrap_bottom',
    left: 0,
    flexGrow: 0,
    maxHeight: '33%',
  },
  descContent: {
    paddingHorizontal: '$video_viewer_desc_wrap_padding_horizontal',
    paddingTop: '$video_viewer_desc_wrap_padding_top',
    paddingBottom: '$video_viewer_desc_wrap_padding_bottom',
  },
  descText: {
    color: '$video_viewer_desc_text_color',
    fontSize: '$video_viewer_desc_font_size',
    lineHeight: 18,
  },
});
