/*
 * Checks that ZeltoText with parseLink makes only web and e-mail addresses pressable, leaving out
 * the punctuation after them.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { system } from '@/platform/system';
import { ZeltoText } from './ZeltoText';

test('links in a text open, and nothing else does', async () => {
  const open = jest.spyOn(system, 'openUrl').mockResolvedValue(undefined);
  await render(
    <ZeltoText parseLink>
      {'See https://zelto.test/terms. Not javascript:alert(1), or help@zelto.test!'}
    </ZeltoText>,
  );
  // Presses run one after another, so the recorded calls keep the order of the text.
  for (const link of screen.getAllByRole('link')) await userEvent.press(link);
  expect(open.mock.calls.flat()).toEqual(['https://zelto.test/terms', 'mailto:help@zelto.test']);
});
