/*
 * Draws the form row for the business licence: a label, a hint and an image picker that holds a
 * single picture. The form supplies value and onChange, while onUploading tells the page when to
 * block submitting.
 */
import { View } from 'react-native';
import { rowStyles } from '@/components/form/row-styles';
import { useIsWrong } from '@/components/form/rules';
import { ImagePicker, type StoredPicture } from '@/components/upload/image-picker';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { FieldLabel } from '@/kit/form-builder/field-label';
import { createStyle } from '@/utils/theme';

/** In megabytes. */
const MAX_PICTURE_SIZE = 5;

interface LicenceProps {
  label: MessageDescriptor;
  isNeeded: boolean;
  /**
   * A list because the image picker works with lists, though maxLength keeps it to one picture.
   */
  value?: StoredPicture[];
  onChange: (pictures: StoredPicture[]) => void;
  onUploading: (isUploading: boolean) => void;
}

/** Uploads the scan of the business licence. */
export function Licence({ label, isNeeded, value, onChange, onUploading }: LicenceProps) {
  const { formatMessage } = useIntl();
  // The field name is fixed here and must match the one in MERCHANT_SECTIONS, or the label
  // wouldn't turn red on an error.
  const isWrong = useIsWrong('companyAttachment');
  // The hint states the 5 MB in its own text, so it has to change along with MAX_PICTURE_SIZE.
  return (
    <View style={[rowStyles.row, styles.row]}>
      <FieldLabel required={isNeeded} style={[rowStyles.label, isWrong && rowStyles.wrong]}>
        {formatMessage(label)}
      </FieldLabel>
      <FormattedMessage
        id="merchant.apply.info.companyAttachmentMaxLimit"
        defaultMessage="请上传小于5MB的PNG或JPG的图片"
        style={styles.hint}
      />
      <ImagePicker
        files={value}
        onChange={onChange}
        onUploading={onUploading}
        maxLength={1}
        limit={MAX_PICTURE_SIZE}
        rowNum={3}
        style={styles.pictures}
        styles={{ image: styles.picture }}
      />
    </View>
  );
}

const styles = createStyle({
  row: { gap: 4, paddingVertical: 12 },
  hint: { text: 'hint' },
  pictures: { marginTop: 4, marginHorizontal: -4, padding: 0 },
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
});
