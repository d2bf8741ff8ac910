/*
 * A form row that shows a picture and replaces it. Picked files go through upload, and the address
 * that comes back goes to onChange, so the form holds an address and not a file. The new picture
 * appears when the parent passes that address back as value.
 */
import { View } from 'react-native';
import { RowLine } from '@/components/form/row-line';
import { Icon } from '@/components/icon/icon';
import { Avatar } from '@/components/image/avatar';
import { Upload } from '@/components/upload/upload';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import type { PickedFile } from '@/platform/image-picker';
import { upload } from '@/services/upload';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

interface LogoUploadProps {
  /** Address of the picture. */
  value?: string;
  /**
   * Called after the upload has finished, and not called with an empty address.
   */
  onChange: (address: string) => void;
}

/** Shows a shop's logo. A press replaces it. */
export function LogoUpload({ value, onChange }: LogoUploadProps) {
  const { formatMessage } = useIntl();
  // isChanging drives the loading toast below.
  const [change, isChanging] = useSubmit(async (pictures: PickedFile[]) => {
    const [address] = await upload(pictures);
    // Without an address the old logo stays.
    if (address) onChange(address);
  });
  return (
    <>
      <Upload mediaType="photo" quality={1} limit={2} onUpload={change}>
        <RowLine
          label={formatMessage({
            id: 'distribution.shopEdit.shopAvatar',
            defaultMessage: '店铺头像（请上传2Mb以内图片）',
          })}
        >
          <View style={styles.logo}>
            <Avatar shape="square" size={40} src={value} />
          </View>
          <Icon type="right" size={15} style={styles.arrow} />
        </RowLine>
      </Upload>
      <Loading toast visible={isChanging} />
    </>
  );
}

/**
 * Hiding the overflow clips the square picture to the rounded corners.
 */
const styles = createStyle({
  logo: { borderWidth: 0.5, borderRadius: 8, borderColor: '$colorBorder', overflow: 'hidden' },
  arrow: { marginLeft: 8, color: '$colorIconAssist' },
});
