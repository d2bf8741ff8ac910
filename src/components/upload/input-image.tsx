import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { FieldLabel } from '@/kit/form-builder/field-label';
import { InputItem } from '@/kit/input-item/input-item';
import { UPLOAD_LIMIT_SIZE } from '@/utils/constants/uploads';
import { createStyle } from '@/utils/theme';
import { rowStyles } from '../form/row-styles';
import { ImagePicker, type ImagePickerProps, type StoredPicture } from './image-picker';

interface Content {
  text: string;
  images: string[];
}

interface InputImageProps extends Pick<ImagePickerProps, 'limit' | 'quality' | 'multiple' | 'onUploading'> {
  initial?: Content;
  onChange?: (content: Content) => void;
  /** Maximum number of pictures. */
  imageLength?: number;
  textTitle?: string;
  /** Marks the text as required. */
  isRequired?: boolean;
  placeholder?: string;
  styles?: { wrap?: StyleProp<ViewStyle> };
}

/** Aligns the character counter with the pictures below. */
const AT_EDGE = { countText: { right: 0 } };

/** Form for a text with pictures, such as a comment or complaint. */
export function InputImage({
  initial = { text: '', images: [] },
  onChange,
  imageLength = 6,
  limit = UPLOAD_LIMIT_SIZE,
  multiple = true,
  textTitle,
  isRequired,
  placeholder,
  styles: { wrap } = {},
  ...uploading
}: InputImageProps) {
  const { formatMessage } = useIntl();
  const [content, setContent] = useState({
    text: initial.text,
    files: initial.images.map((url): StoredPicture => ({ url })),
  });
  const change = (changed: Partial<typeof content>) => {
    const next = { ...content, ...changed };
    setContent(next);
    onChange?.({ text: next.text, images: next.files.map(({ url }) => url) });
  };

  const title = textTitle ?? formatMessage({ id: 'common.inputImage.describe', defaultMessage: '描述' });

  return (
    <View style={[styles.box, wrap]}>
      <InputItem
        inline={false}
        rows={7}
        count={500}
        aria-label={title}
        value={content.text}
        onChange={text => change({ text })}
        placeholder={
          placeholder ?? formatMessage({ id: 'common.inputImage.content', defaultMessage: '请输入您的内容' })
        }
        style={styles.input}
        styles={AT_EDGE}
      >
        <FieldLabel required={isRequired} style={[rowStyles.label, styles.label]}>
          {title}
        </FieldLabel>
      </InputItem>
      <View style={styles.heading}>
        <FormattedMessage id="common.inputImage.image" defaultMessage="图片" style={styles.title} />
        <Text style={styles.counter}>
          {formatMessage(
            { id: 'common.inputImage.uploadImage', defaultMessage: '请上传图片{length}/{imageLength}' },
            { length: content.files.length, imageLength },
          )}
        </Text>
      </View>
      <ImagePicker
        {...uploading}
        files={content.files}
        onChange={files => change({ files })}
        maxLength={imageLength}
        limit={limit}
        multiple={multiple}
        rowNum={3}
        style={styles.pictures}
        styles={{ image: styles.picture }}
      />
    </View>
  );
}

const styles = createStyle({
  box: {
    width: '100%',
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '$colorBorder',
  },
  input: { paddingHorizontal: 0, paddingTop: 0 },
  label: { marginBottom: 8 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12, marginBottom: 4 },
  title: { text: 'quiet' },
  counter: { text: 'hint' },
  pictures: { marginHorizontal: -4, paddingHorizontal: 0 },
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
});
