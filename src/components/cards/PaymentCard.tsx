/*
 * Draws a payment card whose wording, gradient and dot come from one table of states. It holds no
 * state of its own: the eye calls `onReveal` or `onHide`, and the caller answers by setting or
 * clearing `details`, which shows or hides number, expiry and code together. CardNumber and Figure
 * pick between the real value and dots, and word each for screen readers. While the card is
 * waiting, a placeholder stands in for the number and the eye.
 */
import { Image, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { deviceWidth, size } from '@/theme/size';
import type { ThemeName } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { GradientBackground } from '../gradients/GradientBackground';
import { PlaceholderGraidnet } from '../gradients/PlaceholderGraidnet';
import { icons } from '../icons/icons';
import { logos } from '../images/logos';
import { ZeltoLogo } from '../images/ZeltoLogo';
import { Spinner } from '../panels/Spinner';
import { platformShadow } from '../primitives/platformShadow';
import { spelledOut } from '../primitives/spelled';
import { Text } from '../primitives/Text';
import { reachAround, Touchable } from '../primitives/Touchable';
import { replayPrivate } from '../replayPrivacy';

const { black_100, blue, green, pure_black, red, white } = colors.quarla.functional;

/**
 * `satisfies` checks the shape of each row but keeps the exact keys, and the `state` prop takes
 * its type from them. A new row is thus a new state that callers can pass.
 */
const states = {
  /** It is being made, or made anew. */
  waiting: { text: 'Getting ready', theme: 'card2', dot: blue },
  active: { text: 'Ready to use', theme: 'multi2', dot: green },
  used: { text: 'Used', theme: 'simple5', dot: black_100 },
  declined: { text: 'Declined', theme: 'simple3', dot: red },
  /** Cancelled, expired, refunded: say which. */
  ended: { text: 'Ended', theme: 'simple5', dot: black_100 },
} satisfies Record<string, { text: string; theme: ThemeName; dot: string }>;

export interface PaymentCardProps {
  state?: keyof typeof states;
  /** In place of the state's own words. */
  stateText?: string;
  /** The shop that it is for, or whose it is. */
  title?: string | null;
  /**
   * Stands after the dots while the number is hidden. Null or empty gives a fourth group of dots.
   */
  lastDigits?: string | null;
  /** Number and code are hidden without them. Keep them in the page's own state, and only while it shows. */
  details?: { number: string; expiry: string; code: string; name?: string } | null;
  /** A third figure beside expiry and code. */
  amount?: string;
  amountLabel?: string;
  /**
   * Whatever is not 'VISA' is drawn and read out as Mastercard.
   */
  network?: 'MASTERCARD' | 'VISA';
  /** The eye: absent without a handler. */
  onReveal?: () => void;
  /**
   * Puts a spinner in place of the eye's drawing. It shows only where the eye itself does, so a
   * handler is needed as well.
   */
  isRevealing?: boolean;
  /**
   * Takes over the eye's press once `details` are set. Without it the eye vanishes as soon as they
   * show.
   */
  onHide?: () => void;
  /** A tap on the number, while it shows. */
  onCopy?: (number: string) => void;
}

/** "5412753490124821" as it stands on plastic. */
const inGroups = (digits: string) => digits.replace(/\D/g, '').replace(/(.{4})(?=.)/g, '$1 ');

/** A card to pay with, at the size of a real one as far as the page allows. */
export function PaymentCard({
  state = 'active',
  stateText,
  title,
  lastDigits,
  details,
  amount,
  amountLabel = 'Limit',
  network = 'MASTERCARD',
  onReveal,
  isRevealing = false,
  onHide,
  onCopy,
}: PaymentCardProps) {
  // `state` has to be a key of the table. Another string at run time would find undefined, and
  // taking it apart would throw.
  const { text, theme, dot } = states[state];
  // Waiting swaps the dot for a spinner and the middle row for a placeholder. Expiry and code
  // below do not look at it; they follow `details` alone.
  const isWaiting = state === 'waiting';
  // The shadow has a View of its own, because `overflow: 'hidden'` on the card would clip it on
  // iOS. An empty code falls back to dots and counts as hidden, as `||` is used for it; the expiry
  // shows dots only when `details` are missing. The amount is not tied to `details` and shows
  // whenever it is given.
  return (
    <Ground name="light">
      <View style={styles.shadow}>
        <GradientBackground theme={theme} angleDegree={115} style={styles.card}>
          <View style={styles.row}>
            <View style={styles.owner}>
              <ZeltoLogo width={46} height={24} style={styles.logo} />
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
            </View>
            <View style={styles.state}>
              {isWaiting ? (
                <Spinner type="Circle" size={10} color={dot} />
              ) : (
                <View style={[styles.dot, { backgroundColor: dot }]} />
              )}
              <Text style={typo.caption1}>{stateText ?? text}</Text>
            </View>
          </View>

          {isWaiting ? (
            <PlaceholderGraidnet style={styles.placeholder} />
          ) : (
            <View style={styles.row}>
              <CardNumber
                number={details?.number}
                name={details?.name}
                lastDigits={lastDigits}
                onCopy={onCopy}
              />
              <Eye isOpen={!!details} isBusy={isRevealing} onPress={details ? onHide : onReveal} />
            </View>
          )}

          <View style={styles.row}>
            <View style={styles.figures}>
              <Figure label="Expires" value={details?.expiry ?? '••/••'} isHidden={!details} />
              <Figure
                label="Code"
                value={details?.code || '•••'}
                said={details ? spelledOut(details.code) : undefined}
                isHidden={!details?.code}
              />
              {amount ? <Figure label={amountLabel} value={amount} /> : null}
            </View>
            <Image
              accessibilityLabel={network === 'VISA' ? 'Visa' : 'Mastercard'}
              source={network === 'VISA' ? logos.Visa : logos.Mastercard}
              resizeMode="contain"
              style={styles.network}
            />
          </View>
        </GradientBackground>
      </View>
    </Ground>
  );
}

interface NumberProps {
  number?: string;
  /** As shops ask for it. */
  name?: string;
  lastDigits?: string | null;
  onCopy?: (number: string) => void;
}

/**
 * Shows dots or the real number, depending on `number` alone. Groups are for the eye only:
 * "5412753490124821" is drawn as "5412 7534 9012 4821", while `onCopy` receives the string just as
 * it came in. The plain number and the name sit in a View marked with `replayPrivate`, which has
 * to stay around both.
 */
function CardNumber({ number, name, lastDigits, onCopy }: NumberProps) {
  // An empty number counts as hidden too. With '4821' as last digits the line ends in 4821 and is
  // read out as "Card ending in 4821", so a screen reader does not meet the dots.
  if (!number) {
    return (
      <Text
        accessibilityLabel={lastDigits ? `Card ending in ${lastDigits}` : 'Card number hidden'}
        numberOfLines={1}
        style={styles.number}
      >
        {`•••• •••• •••• ${lastDigits || '••••'}`}
      </Text>
    );
  }
  // The kit's pressable hands no such mark on to the phone.
  return (
    <View {...replayPrivate}>
      <Touchable
        accessibilityLabel={`Card number ${spelledOut(number)}`}
        accessibilityHint={onCopy ? 'Copies it' : undefined}
        hitSlop={size.fixed.extraSmall}
        onPress={onCopy && (() => onCopy(number))}
      >
        <Text numberOfLines={1} style={styles.number}>
          {inGroups(number)}
        </Text>
      </Touchable>
      <Text numberOfLines={1} style={typo.caption1}>
        {name}
      </Text>
    </View>
  );
}

function Eye({ isOpen, isBusy, onPress }: { isOpen: boolean; isBusy: boolean; onPress?: () => void }) {
  // No handler means no button at all, not a disabled one.
  if (!onPress) return null;
  // The drawing shows what a press will do, so an open card gets the closed eye. The capital
  // letter is needed, since JSX takes a lower-case name for a built-in element.
  const Drawing = isOpen ? icons.securityAndPrivacy.CloseEye : icons.securityAndPrivacy.Eye;
  // The touch area is worked out from EYE, the same constant that sizes the button, so the two
  // change together.
  return (
    <Touchable
      accessibilityLabel={isOpen ? 'Hide card details' : 'Show card details'}
      busy={isBusy}
      hitSlop={reachAround(EYE)}
      onPress={onPress}
      style={styles.eye}
    >
      {isBusy ? <Spinner type="Circle" size={16} /> : <Drawing width={18} height={18} />}
    </Touchable>
  );
}

interface FigureProps {
  label: string;
  value: string;
  /** The value as it is read out. */
  said?: string;
  /**
   * Changes only what is read out; the caller has to pass the dots as `value` itself.
   */
  isHidden?: boolean;
}

/**
 * `accessible` joins label and value into one stop for screen readers. A hidden code is read as
 * "Code: hidden" instead of its dots, and `said` falls back to `value` when it is not given, as
 * for the expiry.
 */
function Figure({ label, value, said = value, isHidden }: FigureProps) {
  return (
    <View accessible accessibilityLabel={`${label}: ${isHidden ? 'hidden' : said}`} {...replayPrivate}>
      <Text style={styles.label}>{label}</Text>
      <Text style={typo.title4}>{value}</Text>
    </View>
  );
}

/**
 * The components above may use these constants because they run only after the module has loaded.
 * `styles` reads them at once, so they must stay above it.
 */
const EYE = 32;
/** On a narrower phone the number would push the eye off the card. */
const ROOM_FOR_NUMBER = 360;
/**
 * The 99 is an alpha of 153 in 255, or 60 percent, added to a six-digit hex colour.
 */
const glass = `${white}99`;

/**
 * The ratio is width to height, so at the full 400 the card is about 252 high. The number's style
 * is chosen once, when the module loads: a device width of 359 gets title4, 360 gets title2, and a
 * later change of width does not alter it. Tabular figures give the digits equal widths.
 */
const styles = StyleSheet.create({
  shadow: {
    ...platformShadow({ color: `${pure_black}26`, y: 8, radius: 12, elevation: 6 }),
    alignSelf: 'center',
    width: '100%',
    // It lines up with what stands below it also on the widest phones.
    maxWidth: 400,
    borderRadius: 18,
  },
  card: {
    justifyContent: 'space-between',
    aspectRatio: 1.586,
    padding: size.fixed.regular,
    borderRadius: 18,
    overflow: 'hidden',
  },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    gap: size.fixed.extraSmall,
  },
  owner: { ...layout.row.init, ...layout.row.vCenter, flexShrink: 1, gap: size.fixed.extraSmall },
  // The drawing has a margin of its own.
  logo: { flexShrink: 0, marginLeft: -5 },
  title: { ...typo.h9, flexShrink: 1 },
  state: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: size.fixed.extraSmall,
    borderRadius: 20,
    backgroundColor: glass,
  },
  dot: { width: 7, height: 7, borderRadius: 4 },
  number: {
    ...(deviceWidth < ROOM_FOR_NUMBER ? typo.title4 : typo.title2),
    fontVariant: ['tabular-nums'],
    letterSpacing: 0.5,
  },
  placeholder: { width: '80%', height: 20, borderRadius: 10 },
  eye: { ...layout.center, width: EYE, height: EYE, borderRadius: EYE / 2, backgroundColor: glass },
  figures: { ...layout.row.init, gap: size.fixed.regular },
  label: typo.caption4,
  network: { width: 40, height: 28 },
});
