import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { AlbumRefused, photoAlbum } from '@/platform/photo-album';
import { formatImgOssPath } from '@/utils/image-address';

/** Saves a picture to the phone's album, and shows the result in a toast. */
export const savePicture = (address: string) =>
  photoAlbum.save(formatImgOssPath(address)).then(
    () => Toast.info(translate('item.share.alreadyDownload', '已下载到相册')),
    error =>
      Toast.info(
        error instanceof AlbumRefused
          ? translate('app.share.albumRefused', '无法获取相册访问权限')
          : translate('item.share.saveFailed', '保存失败'),
      ),
  );
