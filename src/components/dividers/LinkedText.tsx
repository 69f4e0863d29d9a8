import { Text, type TextProps } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { colors } from '@/theme/colors';

/** Web addresses and e-mail addresses. The last character is none that closes a sentence. */
const link = /((?:https?:\/\/|www\.)[^\s<>"]*[^\s<>".,;:!?)\]]|[\w.+-]+@[\w-]+(?:\.[\w-]+)+)/gi;

function addressOf(text: string) {
  if (/^https?:/i.test(text)) return text;
  return text.includes('@') && !text.startsWith('www.') ? `mailto:${text}` : `https://${text}`;
}

/** A text whose links can be pressed. */
export function LinkedText({ text, ...rest }: Omit<TextProps, 'children'> & { text: string }) {
  return (
    <Text {...rest}>
      {text.split(link).map((part, index) =>
        // The expression has one group, so every second part is a link.
        index % 2 === 0 ? (
          part
        ) : (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text keep their order.
            key={index}
            accessibilityRole="link"
            onPress={() => openExternal(addressOf(part))}
            style={{ color: colors.linkText }}
          >
            {part}
          </Text>
        ),
      )}
    </Text>
  );
}
