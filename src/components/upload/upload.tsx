import { cloneElement, type ReactElement, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/kit/button/button';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import {
  CameraRefused,
  ImagePickerManager,
  type PickedFile,
  type PickOptions,
} from '@/platform/image-picker';
import { openAppSettings } from '@/utils/app-info';
import { onUploadError, showConfirmDialog } from '@/utils/dialogs';
import { checkFileSize, checkFileTypes, FILE_TYPES } from './file-checks';
import { type Source, SourceSheet } from './source-sheet';

export interface UploadProps extends PickOptions {
  /** A single source opens immediately. Otherwise the user selects one in a sheet. */
  sourceType?: Source[];
  /** Maximum size of a file, in megabytes. */
  limit?: number;
  /** Allowed file extensions. The default depends on `mediaType`. */
  fileTypes?: string[];
  /** Called with the selected files if they are valid. */
  onUpload: (files: PickedFile[]) => void;
  /** Called if the user selects more than `count` files, which some albums allow. By default the others are ignored. */
  onTooMany?: () => void;
  /** By default shows the error in a dialog. */
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
  /** Pressable content. */
  children: ReactElement<ButtonProps>;
}

/**
 * Lets the user take or select pictures or videos. It doesn't upload them:
 * `<Upload mediaType="photo" onUpload={files => upload(files).then(show).catch(ignoreRequestError)}>…</Upload>`.
 */
export function Upload({
  sourceType = ['album', 'camera'],
  mediaType,
  quality,
  count = 1,
  limit = 5,
  fileTypes = FILE_TYPES[mediaType ?? 'any'],
  onUpload,
  onTooMany,
  onError = error => onUploadError(error, limit, mediaType === 'video'),
  style,
  children,
}: UploadProps) {
  const texts = useComponentLocale('Upload');
  const [choosing, setChoosing] = useState(false);
  const [onlySource] = sourceType.length === 1 ? sourceType : [];

  async function pick(source: Source) {
    setChoosing(false);
    const launch = source === 'camera' ? 'launchCamera' : 'launchImageLibrary';
    let files: PickedFile[];
    try {
      files = await ImagePickerManager[launch]({ mediaType, quality, count });
    } catch (error) {
      if (error instanceof CameraRefused) {
        showConfirmDialog(texts.fail, texts.prompt, openAppSettings, {
          okText: texts.setting,
          cancelText: texts.cancel,
          activeOk: true,
        });
      } else {
        // The phone's error message is for developers.
        console.warn('No picture could be picked', error);
        onError(new Error('upload failed'));
      }
      return;
    }
    if (onTooMany && files.length > count) return onTooMany();
    files = files.slice(0, count);
    if (!files.every(({ size }) => checkFileSize(size, limit))) onError(new Error('file size exceeds limit'));
    else if (!files.every(({ name }) => checkFileTypes(name, fileTypes)))
      onError(new Error('file type does not match'));
    else if (files.length) onUpload(files);
  }

  const start = () => (onlySource ? pick(onlySource) : setChoosing(true));
  return (
    <>
      {children.type === Button ? (
        // A press on a `Button` wouldn't reach the `PressArea`.
        cloneElement(children, {
          onPress(event) {
            start();
            children.props.onPress?.(event);
          },
        })
      ) : (
        <PressArea onPress={start} style={style}>
          {children}
        </PressArea>
      )}
      <SourceSheet visible={choosing} onChoose={pick} onClose={() => setChoosing(false)} />
    </>
  );
}
