/*
 * Draws the agreement as notices, numbered sections and closing paragraphs, in that order, from
 * the texts in `walletAgreementTexts`. Each paragraph goes through `Paragraph`, which cuts it at
 * its marks and draws the pieces bold, italic or as links. Every link opens the one address in the
 * settings, whatever its words are.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { fontFamilies } from '@/theme/fonts';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { closing, notices, sections } from './walletAgreementTexts';

const limits: ImageSourcePropType = require('../../../assets/wallet/cash_balance_terms_conditions/transaction_limitations.jpg');

/**
 * The lazy `.+?` ends a mark at the nearest closing sign, so two bold words in one paragraph stay
 * two marks. Another capturing group would add parts to the split and upset the count that
 * `Paragraph` relies on.
 */
const marks = /(\*\*_.+?_\*\*|\*\*.+?\*\*|_.+?_|\[.+?\])/;

/** One paragraph with its marks drawn. The expression has one group, so every second part is marked. */
function Paragraph({ text }: { text: string }) {
  return (
    <Text style={styles.text}>
      {text.split(marks).map((part, index) => {
        // "Pay **now** or [here]" splits into "Pay ", "**now**", " or ", "[here]" and "": the
        // marked parts have the indexes 1 and 3. A text that begins with a mark gets an empty
        // first part, so the count holds there too.
        if (index % 2 === 0) return part;
        const isLink = part.startsWith('[');
        const isBold = part.startsWith('**');
        // Later styles win, so the bold italic font replaces the one that `bold` has set. The
        // underscore is searched for anywhere in the part because a bold italic one begins with
        // asterisks.
        const looks = [
          isBold && styles.bold,
          part.includes('_') && (isBold ? styles.boldItalic : styles.italic),
          isLink && styles.link,
        ];
        // The signs are cut from both ends before drawing: "**_now_**" becomes "now".
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text keep their order.
            key={index}
            accessibilityRole={isLink ? 'link' : undefined}
            onPress={isLink ? () => void openExternal(settings.walletAgreementUrl) : undefined}
            style={[styles.text, looks]}
          >
            {part.replace(/^[*_[]+|[*_\]]+$/g, '')}
          </Text>
        );
      })}
    </Text>
  );
}

/** The whole agreement on the wallet account. */
export function WalletAgreement() {
  // The texts serve as keys, so no two paragraphs of one list and no two section titles may be
  // equal. Section numbers come from the position: moving a section renumbers those after it, and
  // references within the texts do not follow.
  return (
    <View style={styles.box}>
      {notices.map((notice) => (
        <Paragraph key={notice} text={notice} />
      ))}
      {sections.map(({ title, text, hasLimits }, index) => (
        <View key={title} style={styles.section}>
          <Text
            accessibilityRole="header"
            style={[styles.text, styles.bold]}
          >{`${index + 1}. ${title}`}</Text>
          {text.map((paragraph) => (
            <Paragraph key={paragraph} text={paragraph} />
          ))}
          {hasLimits && (
            <Image
              source={limits}
              accessibilityLabel="The limits of deposits and withdrawals"
              resizeMode="contain"
              style={styles.limits}
            />
          )}
        </View>
      ))}
      {closing.map((paragraph) => (
        <Paragraph key={paragraph} text={paragraph} />
      ))}
    </View>
  );
}

/**
 * The picture gets the full width and this fixed height; `contain` fits it inside without cutting
 * off any figures.
 */
const LIMITS_HEIGHT = 400;

const styles = StyleSheet.create({
  box: {
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: size.fixed.small,
    backgroundColor: colors.quarla.functional.black_500,
  },
  section: { gap: size.fixed.extraSmall },
  text: { ...typo.p5, color: colors.quarla.functional.black_150 },
  bold: { ...typo.p5Bold, color: colors.quarla.functional.black_150 },
  // Fonts of their own: iPhones do not slant an upright one.
  italic: { fontFamily: fontFamilies.area.italic },
  boldItalic: { fontFamily: fontFamilies.area['medium-italic'] },
  link: { textDecorationLine: 'underline' },
  limits: { width: '100%', height: LIMITS_HEIGHT },
});
