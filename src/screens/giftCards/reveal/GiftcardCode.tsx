/*
 * Offers a gift card's code in the form that suits it: a button to a web page for codes that are
 * links, otherwise the text of code and PIN with copy buttons and, if the card has one, a barcode.
 * The barcode is drawn twice from the same data, small in the page and large in an overlay, and
 * one visible flag opens and closes the latter. Sizes follow the window, so they are worked out
 * anew when its width changes. Code, PIN, barcode and payment link are wrapped in the props that
 * keep them out of session replays.
 */
import type { GiftCardMerchant } from '@zelto/backend-constants/giftCardAnswer';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { Barcode, type BarcodeProps } from '@/components/barcodes/Barcode';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { spelled } from '@/components/primitives/spelled';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { copySecret } from '@/hooks/app/copySecret';
import type { GCCode } from '@/hooks/giftCards/useRevealedCard';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { scaleHeight, scaleWidth } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { EnlargedBarcode } from './EnlargedBarcode';

interface Props {
  GCCodeObj: GCCode;
  merchant?: GiftCardMerchant | null;
  /**
   * Called for link codes only. It gets the address of the code page, or the code itself if there
   * is no such page.
   */
  openLinkedGC: (address: string) => void;
  setIsCode: (isCode: boolean) => void;
}

/** A code that is a page: the shop shows there what the cashier wants to see. */
const isLinkCode = ({ code, barcode_generator_url }: GCCode): boolean =>
  code ? code.includes('http') : code !== '' || !!barcode_generator_url?.includes('http');

/** Longer codes get thinner bars. */
function code128BarWidth(code: string): number {
  // Starts from 1.1 and takes off a twenty-fourth for each character beyond the scaled 20. Where
  // scaleWidth(20) gives 20, a code of 32 characters gets 1.1 - 12 / 24 = 0.6, and one of 16 gets
  // 1.1 + 4 / 24, about 1.27.
  const width = 1.1 - (code.length - scaleWidth(20)) / 24;
  return width || 1.1;
}

/** Share of the window that a code may take: the whole one when it stands alone for the scanner. */
const WIDEST = 0.92;

/**
 * Prepares the props for every known type and then picks one by name. Undefined comes back for a
 * type that is not in the table, and the caller draws nothing for it.
 */
function barcodeOf({ code, barcodeType }: GCCode, windowWidth: number, isLarge: boolean) {
  // A missing code becomes an empty text, which the caller tests before it draws.
  const value = code ?? '';
  const widest = windowWidth * WIDEST;
  // Small codes keep their own width unless it passes 92% of the window; large ones take that
  // share at once. In a window of 400 the limit is 368: a small code of 300 stays at 300, and the
  // large one gets 368.
  const widthOf = (width: number) => (isLarge ? widest : Math.min(width, widest));
  const drawn: Record<string, BarcodeProps> = {
    C128: {
      kind: 'CODE128',
      value,
      width: widest,
      height: scaleHeight(isLarge ? 200 : 90),
      barWidth: isLarge ? undefined : code128BarWidth(value),
    },
    QRCODE: { kind: 'QRCODE', value, width: widthOf(scaleWidth(windowWidth - scaleWidth(150))) },
    PDF417: {
      kind: 'PDF417',
      value,
      width: widthOf(scaleWidth(windowWidth - 100)),
      height: scaleWidth(isLarge ? 140 : 100),
    },
  };
  // Only keys of the table itself count. A plain lookup would also find inherited names such as
  // "toString" and return something that is no set of props.
  return Object.hasOwn(drawn, barcodeType ?? '') ? drawn[barcodeType ?? ''] : undefined;
}

/** The card's code in every form in which it can be handed over. */
export function GiftcardCode({ GCCodeObj, merchant, openLinkedGC, setIsCode }: Props) {
  const { width } = useWindowDimensions();
  const [visible, setVisible] = useState(false);
  const { code, pin, barcodeType, barcode_generator_url: codePage } = GCCodeObj;
  // With neither a code nor a page there is nothing to hand over. The test stands below the hooks,
  // which must run on every render.
  if (!code && !codePage) return null;

  // A code that is there decides by itself, through "http" in its text. If it is null or
  // undefined, the test above has made sure of a page, and the card counts as a link. For an empty
  // code the address of the page has to contain "http".
  if (isLinkCode(GCCodeObj)) {
    return (
      <View {...replayPrivate} style={styles.link}>
        <Text center style={typo.title3}>{`Ready to shop at ${merchant?.name ?? ''}?`}</Text>
        <RoundedButton
          presentation="heavy"
          buttonText="Show payment code"
          onPress={() => openLinkedGC(codePage || (code ?? ''))}
        />
        <Text center style={styles.small}>
          <Text style={styles.star}>*</Text>
          You will be directed out of the Zelto app.
        </Text>
      </View>
    );
  }

  // A missing type and the type "NONE" both mean no barcode. The row of actions then shows the
  // "Encrypted" mark in place of the button that enlarges.
  const hasBarcode = !!barcodeType && barcodeType !== 'NONE';
  // Not one that turns it about: a hasty second tap must not close the barcode again.
  const enlarge = () => setVisible(true);
  // Gives null for an unknown type or an empty value, so Barcode is not asked to draw without
  // data.
  const draw = (isLarge: boolean) => {
    const barcode = barcodeOf(GCCodeObj, width, isLarge);
    return barcode?.value ? <Barcode {...barcode} /> : null;
  };
  // The notice is passed to copySecret as a callback and not given here, which leaves it to that
  // helper when the member is told.
  const copy = (text: string, isCode: boolean) => copySecret(text, () => setIsCode(isCode));
  return (
    <View style={styles.page}>
      <Secret caption="GIFT CARD CODE #" testID="coupon-code" onCopy={() => copy(code ?? '', true)}>
        {code}
      </Secret>
      {pin ? (
        <Secret caption="PIN" testID="securityPin-block" onCopy={() => copy(pin, false)}>
          {pin}
        </Secret>
      ) : null}
      {hasBarcode && (
        <View {...replayPrivate} style={styles.barcode}>
          <Touchable aria-label="Barcode" activeOpacity={1} onPress={enlarge}>
            {draw(false)}
          </Touchable>
        </View>
      )}
      <View style={styles.actions}>
        {hasBarcode ? (
          <Touchable onPress={enlarge}>
            <StatusLabel theme="white" size="medium" hasShadow textStyle={styles.expand}>
              Expand barcode
            </StatusLabel>
          </Touchable>
        ) : (
          <View style={styles.encrypted}>
            <Icon type="Feather" name="shield" size={14} />
            <Text style={typo.cardBody2}> Encrypted</Text>
          </View>
        )}
        <Touchable
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => {
            // The merchant's name stays on show without a website; the tap then does nothing.
            if (merchant?.websiteUrl) void openExternal(merchant.websiteUrl);
          }}
          style={styles.site}
        >
          <Text right numberOfLines={1} style={typo.cardBody2}>
            {'Go to: '}
            <Text style={styles.siteName}>{merchant?.name}</Text>
          </Text>
        </Touchable>
      </View>
      <EnlargedBarcode visible={visible} pin={pin} onClose={() => setVisible(false)}>
        {hasBarcode ? draw(true) : null}
      </EnlargedBarcode>
    </View>
  );
}

interface SecretProps {
  /**
   * Shown above the value and also compared with "PIN" to word the label of the copy button, so a
   * change of that caption changes what a screen reader says.
   */
  caption: string;
  testID: string;
  onCopy: () => void;
  /**
   * Plain text and not any node, because its length sets the size of the type and it is passed on
   * to be spelled out.
   */
  children?: string | null;
}

/**
 * Share of the row that the text of a code takes, the rest being for the copy button. Both the
 * measuring of the room and the width in the styles use it; if they differed, the type would be
 * sized for a width it does not have.
 */
const CODE_SHARE = 0.6;

/** Large enough to be read out, small enough to stay on one line as long as that can be read. */
function codeSize(code: string, room: number): number {
  // Estimated width of a digit as a share of the font size.
  const widthOfDigit = 0.64;
  // With a room of 200, a code of 16 digits gets 200 / (16 * 0.64), about 19.5, unless title2 is
  // smaller. One of 30 digits would come to 10.4 and is held at 15, so it may wrap. An empty code
  // divides by zero, which gives Infinity, and the size of title2 is what remains.
  return Math.max(15, Math.min(typo.title2.fontSize, room / (code.length * widthOfDigit)));
}

/**
 * Draws one value that can be selected and copied, for the code and the PIN alike. The button only
 * calls back, so the caller decides what is copied and which notice follows.
 */
function Secret({ caption, testID, onCopy, children }: SecretProps) {
  const { width } = useWindowDimensions();
  // Takes the padding of the page off both sides before the share is applied. With a window of 390
  // and a padding of 20 that makes (390 - 40) * 0.6 = 210.
  const room = (width - 2 * size.fixed.regular) * CODE_SHARE;
  return (
    <View {...replayPrivate}>
      <Text style={[typo.caption1, styles.caption]}>{caption}</Text>
      <View style={styles.secret}>
        <Text
          selectable
          testID={testID}
          {...spelled(children)}
          style={[typo.title2, styles.code, { fontSize: codeSize(children ?? '', room) }]}
        >
          {children}
        </Text>
        <RoundedButton
          presentation="light"
          size="button3"
          buttonText="Copy"
          aria-label={`Copy ${caption === 'PIN' ? 'PIN' : 'code'}`}
          onPress={onCopy}
        />
      </View>
    </View>
  );
}

const { black_100 } = colors.quarla.functional;

/**
 * The negative margin of the barcode cancels the side padding of the page, so the barcode can use
 * its 92% of the window instead of being squeezed between the paddings.
 */
const styles = StyleSheet.create({
  page: { gap: size.fixed.small, padding: size.fixed.regular },
  link: { alignItems: 'center', gap: size.fixed.small, padding: size.fixed.large },
  small: { ...typo.cardBody3, color: colors.secondaryText },
  star: { color: colors.orange_100 },
  caption: { color: colors.secondaryText, letterSpacing: 0.6 },
  secret: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  code: { width: `${CODE_SHARE * 100}%`, letterSpacing: 0.2 },
  barcode: { ...layout.center, marginHorizontal: -size.fixed.regular },
  actions: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  expand: { color: black_100 },
  encrypted: { ...layout.row.init, ...layout.row.vCenter },
  site: { flexShrink: 1, marginLeft: size.fixed.small },
  siteName: { ...typo.cardTitle3, color: colors.primary.color1, textDecorationLine: 'underline' },
});
