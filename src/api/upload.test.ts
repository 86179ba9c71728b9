import { uploadPicture } from './upload';

jest.mock('../platform/compress', () => ({
  compress: async (picture: string) => {
    if (picture === 'no picture') throw {};
    return `small ${picture}`;
  },
}));
jest.mock('../platform/pictureFile', () => ({
  withPictureFile: (copy: string, name: string, send: (file: string) => unknown) =>
    send(`${copy} as ${name}`),
}));

const answer = (status: number, body: string) =>
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(body, { status }));

it('sends the compressed picture as the one part of a form, whose type the platform tells', async () => {
  const post = answer(200, 'slip.png');
  await uploadPicture('/src/upload/fundrequest', 'photo', ['filename'], 'Slip.png');
  const { body, headers } = post.mock.lastCall?.[1] ?? {};
  expect(body instanceof FormData && body.getAll('image')).toEqual(['small photo as Slip.png']);
  expect(headers).not.toHaveProperty('Content-Type');
});

it.each([
  ['a record', '{"data":{"filename":"a.png","url":"//x/a.png"}}', { filename: 'a.png', url: '//x/a.png' }],
  ['an address', '{"data":{"url":"//x/a.png?key=1"}}', { filename: 'a.png', url: '//x/a.png?key=1' }],
  ['a bare name', 'a.png', { filename: 'a.png' }],
  ['one with a line break', 'a.png\r\n', { filename: 'a.png' }],
  ['one in quotes, with a folder and a blank', '"2026/my slip.png"', { filename: '2026/my slip.png' }],
])('reads the stored name from %s', async (_, body, stored) => {
  answer(200, body);
  await expect(uploadPicture('/folder', 'photo', ['filename'])).resolves.toEqual(stored);
});

it.each([
  ['a page', 200, '<html>', { kind: 'unanswered' }],
  ['a record without a name', 200, '{"data":{}}', { kind: 'unanswered' }],
  ['nothing', 200, 'null', { kind: 'unanswered' }],
  ['an empty list', 200, '[]', { kind: 'unanswered' }],
  ['a plain no', 200, 'false', { kind: 'unanswered' }],
  ['a path from the root', 200, '/other/a.png', { kind: 'unanswered' }],
  ['a way out of the folder', 200, '{"data":{"filename":"..\\\\a.png"}}', { kind: 'unanswered' }],
  ['a refusal', 413, '{"message":"Too large"}', { message: 'Too large' }],
  ['a refusal in plain words', 413, 'Too large', { message: 'Too large' }],
  ['one with a good status', 200, 'The picture is too large.', { message: 'The picture is too large.' }],
  ['one in a record', 200, '{"code":413,"message":"Too large"}', { message: 'Too large' }],
])('fails on %s', async (_, status, body, error) => {
  answer(status, body);
  await expect(uploadPicture('/folder', 'photo', ['filename'])).rejects.toMatchObject(error);
});

it('stores what a folder tells, but only what is wanted back', async () => {
  const url = 'https://files/photos/?key=1';
  answer(200, JSON.stringify({ data: { url } }));
  await expect(uploadPicture('/folder', 'photo', ['url'])).resolves.toEqual({ url });
  await expect(uploadPicture('/folder', 'photo', ['filename'])).rejects.toMatchObject({ kind: 'unanswered' });
  answer(200, 'a.png');
  await expect(uploadPicture('/folder', 'photo', ['url', 'filename'])).rejects.toMatchObject({
    kind: 'unanswered',
  });
});

it('says of a picture that is unreadable, or was cut off, that it was not sent', async () => {
  await expect(uploadPicture('/folder', 'no picture', ['filename'])).rejects.toMatchObject({
    message: expect.stringContaining('can’t be read'),
  });
  jest.spyOn(global, 'fetch').mockRejectedValue(new TypeError());
  await expect(uploadPicture('/folder', 'photo', ['filename'])).rejects.toMatchObject({
    message: expect.stringContaining('nothing was filed'),
  });
});
