/*
 * Tests the upload service against recorded requests: each queued answer serves as a response, and
 * the recorded bodies show what was sent. The cases cover the order of the addresses, the time
 * limit of a large file and the answers that must be rejected.
 */
import { recordRequests } from '@test/record-requests';
import { Toast } from '@/kit/toast/toast';
import { getPrivateUploadUrl, upload } from './upload';

const photo = { uri: 'file:///cache/image.jpg', type: 'image/jpeg', name: 'image.jpg' };

test('sends all files in one form and returns their addresses in order', async () => {
  const { sent, answers } = recordRequests();
  // The keys are out of alphabetical order, which shows that the addresses follow the order of the
  // record and not its sorted keys.
  answers.push({ b: 'https://cdn/1.jpg', a: 'https://cdn/2.jpg' }, { url: 'https://cdn/private' });
  expect(await upload([photo, photo])).toEqual(['https://cdn/1.jpg', 'https://cdn/2.jpg']);

  expect(await getPrivateUploadUrl('signature.png')).toBe('https://cdn/private');
  const [pictures, question] = sent.map(({ body }) => body as FormData);
  // The response may name its results after the files.
  expect(pictures?.getAll('file')).toMatchObject([{ name: '0-image.jpg' }, { name: '1-image.jpg' }]);
  expect(question?.get('fileName')).toBe('signature.png');
});

test('a large video has enough time on a slow network', async () => {
  recordRequests();
  const video = new File([new Uint8Array(30_000_000)], 'video.mp4');
  jest.spyOn(jest.requireMock('@/platform/form-file'), 'toFormFile').mockResolvedValueOnce(video);
  const send = jest.spyOn(global, 'fetch').mockReturnValueOnce(new Promise(() => {}));
  jest.useFakeTimers();
  upload([photo]);
  // The limit is 60,000 + 30,000,000 / 100 = 360,000 ms, so the request must still be running
  // after 300,000 ms.
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  jest.useRealTimers();
  expect(send.mock.lastCall?.[1]?.signal?.aborted).toBe(false);
});

// One file needs exactly one string: the first answer has two values, the second has none, and the
// third has one that is null.
test.each([{ success: false, message: '图片不合规' }, {}, { 'image.jpg': null }])(
  'rejects the response %j',
  async answer => {
    const { answers } = recordRequests();
    const said = jest.spyOn(Toast, 'info').mockReturnValue(() => {});
    answers.push(answer);
    await expect(upload([photo])).rejects.toThrow();
    expect(said).toHaveBeenCalledWith(answer.message ?? '上传失败');
  },
);
