import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Icon } from '@/kit/icon/icon';
import { ImageViewer } from '@/kit/image-viewer/image-viewer';
import { PressArea } from '@/kit/press-area';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { type StyleOverrides, useStyles } from '@/kit/theme/use-styles';
import type { PickedFile } from '@/platform/image-picker';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { upload } from '@/services/upload';
import { useColumnWidth } from '@/utils/design-sizes';
import { useMountCheck } from '@/utils/hooks/use-mount-check';
import { cdnPath, formatImgOssPath } from '@/utils/image-address';
import { themes } from '@/utils/theme';
import { PureImage } from '../image/pure-image';
import { Spinner } from '../spinner/spinner';
import { Upload, type UploadProps } from './upload';
import { useDragOrder } from './use-drag-order';

/** Uploaded picture. */
export interface StoredPicture {
  url: string;
}

export interface ImagePickerProps
  extends Pick<UploadProps, 'quality' | 'limit' | 'fileTypes' | 'sourceType' | 'onTooMany' | 'onError'> {
  files?: StoredPicture[];
  /** Called with the whole list after each change. */
  onChange?: (files: StoredPicture[]) => void;
  /** Called when uploading starts and ends, so that a form can wait. */
  onUploading?: (running: boolean) => void;
  /** Maximum number of pictures. */
  maxLength?: number;
  /** Number of pictures per row. */
  rowNum?: number;
  /** Allows to select several pictures at once. */
  multiple?: boolean;
  /** Shows the upload button. */
  uploadable?: boolean;
  disableRemove?: boolean;
  /** A press on a picture opens it full screen. */
  preview?: boolean;
  /** Allows to reorder the pictures by dragging. */
  sortable?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
}

const REMOVE_SIZES: Record<number, number> = { 3: 24, 4: 20, 5: 16 };

/** Total margins of a row. */
const MARGINS = 64;

/** Grid to add, view and remove pictures. Uploads them immediately. */
export function ImagePicker({
  files = [],
  onChange,
  onUploading,
  maxLength = 9,
  rowNum = 4,
  multiple = false,
  uploadable = true,
  disableRemove = false,
  preview = true,
  sortable = false,
  style,
  styles: overrides,
  ...picking
}: ImagePickerProps) {
  const styles = useStyles(styleSheet, overrides);
  const { formatMessage } = useIntl();
  const { pending, add, change } = useUploads(files, onChange, onUploading);
  const [viewed, setViewed] = useState<number>();
  const room = maxLength - files.length - pending.length;
  const size = useColumnWidth(rowNum, MARGINS);

  const { cellProps, wasDragged } = useDragOrder({
    items: files,
    keyOf: ({ url }) => url,
    columns: rowNum,
    disabled: !sortable,
    onChange: change,
  });

  function remove(index: number) {
    setViewed(undefined);
    change(files.filter((_, place) => place !== index));
  }

  const cell = [styles.imageWrap, { width: `${100 / rowNum}%` } as const];
  const pictureLabel = formatMessage({ id: 'common.inputImage.image', defaultMessage: '图片' });
  const removeLabel = formatMessage({ id: 'common.action.delete', defaultMessage: '删除' });
  return (
    <View style={[styles.container, style]}>
      {files.map(({ url }, index) => {
        const { style: dragged, ...dragging } = cellProps(index);
        return (
          <Animated.View key={url} {...dragging} style={[cell, dragged]}>
            <PressArea
              disabled={!preview}
              onPress={() => wasDragged() || setViewed(index)}
              style={styles.frame}
            >
              <PureImage
                draggable={false}
                source={{ uri: cdnPath({ src: url, width: size, height: size }) }}
                resizeMode="cover"
                accessibilityLabel={`${pictureLabel} ${index + 1}`}
                style={styles.image}
              />
            </PressArea>
            {disableRemove ? null : (
              <PressArea
                aria-label={removeLabel}
                hitSlop={6}
                onPress={() => remove(index)}
                style={styles.closeIconWrap}
              >
                <Icon name="error" size={REMOVE_SIZES[rowNum]} color={[themes.$colorText, themes.$white]} />
              </PressArea>
            )}
          </Animated.View>
        );
      })}
      {pending.map(({ uri }) => (
        <View key={uri} style={cell}>
          <View style={styles.image}>
            <PureImage source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
            <View style={styles.progress}>
              <Spinner size={24} color={themes.$white} />
            </View>
          </View>
        </View>
      ))}
      {uploadable && room > 0 ? (
        <View style={cell}>
          <Upload
            {...picking}
            mediaType="photo"
            count={multiple ? room : 1}
            onUpload={add}
            style={styles.frame}
          >
            <View style={[styles.image, styles.uploadIconWrap]}>
              <Icon name="add-to" size={24} color={themes.$colorBtnText} accessibilityLabel={pictureLabel} />
            </View>
          </Upload>
        </View>
      ) : null}
      {viewed === undefined ? null : (
        <ImageViewer
          data={files.map(({ url }) => ({ url: formatImgOssPath(url) }))}
          index={viewed}
          onChange={setViewed}
          onClose={() => setViewed(undefined)}
          operation={
            disableRemove
              ? undefined
              : {
                  icon: (
                    <Icon
                      name="ashcan1"
                      color={[themes.$colorText, themes.$white]}
                      accessibilityLabel={removeLabel}
                    />
                  ),
                  onPress: () => remove(viewed),
                }
          }
        />
      )}
    </View>
  );
}

/** Uploads selected pictures. They are `pending` until they are in `files`. */
function useUploads(
  files: StoredPicture[],
  onChange: ImagePickerProps['onChange'],
  onUploading: ImagePickerProps['onUploading'],
) {
  const [pending, setPending] = useState<PickedFile[]>([]);
  const uploading = pending.length > 0;
  const reportUploading = usePersistFn((running: boolean) => onUploading?.(running));
  useEffect(() => {
    if (!uploading) return;
    reportUploading(true);
    return () => reportUploading(false);
  }, [uploading]);

  // A ref, because two uploads may finish before the next render.
  const latest = useRef(files);
  useLayoutEffect(() => {
    latest.current = files;
  }, [files]);
  const change = usePersistFn((next: StoredPicture[]) => {
    latest.current = next;
    onChange?.(next);
  });

  const isShown = useMountCheck();

  async function add(picked: PickedFile[]) {
    setPending(old => [...old, ...picked]);
    try {
      const urls = await upload(picked);
      if (isShown()) change([...latest.current, ...urls.map(url => ({ url }))]);
    } catch (error) {
      ignoreRequestError(error);
    } finally {
      setPending(old => old.filter(file => !picked.includes(file)));
    }
  }
  return { pending, add, change };
}

const styleSheet = createKitStyle({
  container: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    padding: '$image_picker_container_padding',
  },
  imageWrap: { alignItems: 'center', padding: '$image_picker_image_wrap_padding' },
  frame: { width: '100%', alignItems: 'center' },
  image: {
    width: '$image_picker_image_size',
    height: '$image_picker_image_size',
    borderRadius: '$image_picker_image_border_radius',
    overflow: 'hidden',
  },
  closeIconWrap: {
    position: 'absolute',
    top: '$image_picker_close_icon_wrap_top',
    right: '$image_picker_close_icon_wrap_right',
  },
  progress: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  uploadIconWrap: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$image_picker_upload_icon_wrap_border_radius',
    backgroundColor: '$image_picker_upload_icon_wrap_bg_color',
  },
});
