import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { type LocalFile, toFormFile } from '@/platform/form-file';
import { getMessage, request } from './request';
import { requestFailure } from './request-error';

/** Speed of a slow network, in bytes per millisecond. */
const MIN_SPEED = 100;

/** The image service returns a plain record whose values are in the order of the request. */
async function send(path: string, form: FormData, count: number, size = 0): Promise<string[]> {
  const answer = await request(path, {
    method: 'POST',
    body: form,
    timeout: 60_000 + size / MIN_SPEED,
    ignoreJudgeSuccess: true,
    ignoreConvertData: true,
  });
  const results = Object.values(answer ?? {});
  if (results.length === count && results.every(result => typeof result === 'string')) return results;
  const failure = requestFailure(getMessage(answer, translate('common.helper.uploadFail', '上传失败')));
  Toast.info(failure.message);
  throw failure;
}

async function sendFiles(path: string, files: LocalFile[]) {
  const form = new FormData();
  let size = 0;
  for (const [index, file] of files.entries()) {
    // The response may use the file names as keys, and a camera gives every photo the same name.
    const name = `${index}-${file.name}`;
    const part = await toFormFile({ ...file, name });
    form.append('file', part, name);
    size += part.size;
  }
  return send(path, form, files.length, size);
}

/** Uploads pictures or videos that anyone can see. Resolves with their addresses. */
export const upload = (files: LocalFile[]) => sendFiles('/api/basic/oss/image/upload-public', files);
/** Uploads pictures that prove the reason for a refund. */
export const refundImgUpload = upload;

/** Uploads files that only the user and the airline can see. Resolves with their names. */
export const privateUpload = (files: LocalFile[]) => sendFiles('/api/basic/oss/image/upload-private', files);

/** Returns an address at which the user can view a private file. */
export async function getPrivateUploadUrl(fileName: string): Promise<string | undefined> {
  const form = new FormData();
  form.append('fileName', fileName);
  const [address] = await send('/api/basic/oss/image/file-url-private', form, 1);
  return address;
}
