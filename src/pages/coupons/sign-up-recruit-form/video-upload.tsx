/*
 * Holds one video of a form: shows an upload tile while there is none, and otherwise the video
 * with a delete button. The video itself belongs to the parent, which learns of changes through
 * `onChange`; the only state here is whether an upload is running, and the parent is told that as
 * well.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { IconButton } from '@/components/icon/icon-button';
import { Upload } from '@/components/upload/upload';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Video } from '@/kit/video/video';
import type { PickedFile } from '@/platform/image-picker';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { upload } from '@/services/upload';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';

/** In megabytes. */
const MAX_VIDEO_SIZE = 100;

/** An uploaded video, with the data of the original file. */
export interface StoredVideo extends Partial<PickedFile> {
  url: string;
}

interface VideoUploadProps {
  video?: StoredVideo;
  /**
   * Called without a video to remove the current one.
   */
  onChange: (video?: StoredVideo) => void;
  onUploading: (running: boolean) => void;
}

/** Uploads, shows and removes a single video. */
export function VideoUpload({ video, onChange, onUploading }: VideoUploadProps) {
  const { formatMessage } = useIntl();
  const [isRunning, setIsRunning] = useState(false);
  // Keeps the loading toast and the parent's count in step. The form adds one at a start and
  // subtracts one at an end, so each start needs exactly one end.
  function run(running: boolean) {
    setIsRunning(running);
    onUploading(running);
  }
  async function add([file]: PickedFile[]) {
    // Leaves before `run`, so an empty selection doesn't touch the parent's count.
    if (!file) return;
    run(true);
    try {
      const [url] = await upload([file]);
      // Without an address nothing is stored and the tile stays. `url` comes after the spread to
      // win over one in the file's own data.
      if (url) onChange({ ...file, url });
    } catch (error) {
      ignoreRequestError(error);
    } finally {
      // Runs after failures as well; otherwise the form's submit button would stay disabled.
      run(false);
    }
  }
  // A second video can't be added here: the tile returns only after the first is deleted.
  if (video) {
    return (
      <View>
        <Video
          src={formatImgOssPath(video.url)}
          muted
          controls={false}
          width="100%"
          height={150}
          style={styles.video}
        />
        <IconButton
          icon="delete"
          label={formatMessage({ id: 'common.action.delete', defaultMessage: '删除' })}
          onPress={() => onChange()}
          style={styles.remove}
          iconStyle={styles.removeIcon}
        />
      </View>
    );
  }
  return (
    <View style={styles.empty}>
      <Upload mediaType="video" limit={MAX_VIDEO_SIZE} onUpload={add}>
        <View style={styles.tile}>
          <Icon
            type="plus"
            size={24}
            style={styles.plus}
            accessibilityLabel={formatMessage({ id: 'coupons.recruit.video', defaultMessage: '上传视频' })}
          />
        </View>
      </Upload>
      <FormattedMessage id="coupons.recruit.mp4" defaultMessage="仅支持MP4格式" style={styles.hint} />
      <Loading toast visible={isRunning} />
    </View>
  );
}

const styles = createStyle({
  empty: { alignItems: 'flex-start', gap: 8, paddingTop: 4 },
  tile: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_sm',
    backgroundColor: '$lightGrayBg',
  },
  plus: { color: '$colorBtnText' },
  hint: { text: 'hint' },
  video: { borderRadius: '$radius_sm', overflow: 'hidden' },
  remove: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '$shade',
  },
  removeIcon: { color: '$white' },
});
