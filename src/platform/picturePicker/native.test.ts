// Checks that what the native `cut` returns can be uploaded by React Native's own form. The image
// libraries are mocked, so the test is about the shape of the result and not its pixels.
jest.mock('expo-image-picker', () => ({}));
jest.mock('expo-image-manipulator', () => {
  // Each step returns the same object, as the calls are chained.
  const picture = {
    crop: () => picture,
    resize: () => picture,
    renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///cache/square.jpg' }) }),
  };
  return { ImageManipulator: { manipulate: () => picture }, SaveFormat: { JPEG: 'jpeg' } };
});
const { picturePicker }: typeof import('./index.native') = jest.requireActual('./index.native');
type Form = FormData & { getParts(): unknown[] };
const { default: PhoneForm }: { default: new () => Form } = jest.requireActual(
  'react-native/Libraries/Network/FormData',
);

test('a phone finds the bytes of a picture that is uploaded', async () => {
  const area = { originX: 0, originY: 0, width: 10, height: 10 };
  const form = new PhoneForm();
  form.append(
    'file',
    await picturePicker.cut({ uri: 'file:///p.jpg', width: 10, height: 10 }, area, 5, 'me'),
  );
  // The form must recognise the part as a file by its `uri` and take the content type from `type`.
  expect(form.getParts()).toEqual([
    expect.objectContaining({
      fieldName: 'file',
      uri: 'file:///cache/square.jpg',
      headers: expect.objectContaining({ 'content-type': 'image/jpeg' }),
    }),
  ]);
});
