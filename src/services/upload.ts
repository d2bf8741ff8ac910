import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { type LocalFile, toFormFile } from '@/platform/form-file';
import { getMessage, request } from './request';
import { requestFailure } from './request-error';

/** The image store answers a bare record, whose values are the results in the order of what was sent. */
async function send(path: string, form: FormData, count: number): Promise<string[]> {
  const answer = await request(path, {
    method: 'POST',
    body: form,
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
  for (const [index, file] of files.entries()) {
    // The answer may name its results by the files, and a camera calls every photo the same.
    const name = `${index}-${file.name}`;
    form.append('file', await toFormFile({ ...file, name }), name);
  }
  return send(path, form, files.length);
}

/** Stores pictures or videos for everybody. Resolves with their addresses. */
export const upload = (files: LocalFile[]) => sendFiles('/api/basic/oss/image/upload-public', files);
/** The pictures that prove why a ticket is refunded. */
export const refundImgUpload = upload;

/** Stores what only the user and the airline may see. Resolves with the names under which it is kept. */
export const privateUpload = (files: LocalFile[]) => sendFiles('/api/basic/oss/image/upload-private', files);

/** An address at which the user can look at a privately stored file. */
export async function getPrivateUploadUrl(fileName: string): Promise<string | undefined> {
  const form = new FormData();
  form.append('fileName', fileName);
  const [address] = await send('/api/basic/oss/image/file-url-private', form, 1);
  return address;
}
