/*
 * Builds a table that gives each button theme name its main colour, text colour and, for some, a
 * border colour. A small helper makes each entry, so all have the same shape, and the type of
 * allowed names is read from the table's keys.
 */
import { colors } from '@/theme/colors';

/**
 * `borderColor` stays undefined for themes that name none, so code that reads it has to allow for
 * that.
 */
interface ButtonColours {
  mainColor: string;
  textColor: string;
  borderColor?: string;
}

const { basic, gray, primary, quarla, socialNetwork } = colors;
/**
 * This one `green` stands behind several themes, as main colour in some and as text or border in
 * others, so another value here recolours all of them.
 */
const { green, powder } = quarla.functional;

/**
 * Text is white unless given: `on(green)` is white on green with no border. The border comes
 * third, so a theme that wants one has to spell out its text colour too, as in
 * `on(colors.black_100, green, green)`.
 */
const on = (mainColor: string, textColor: string = basic.white, borderColor?: string): ButtonColours => ({
  mainColor,
  textColor,
  borderColor,
});

/** The legacy buttons' colours by name. */
export const buttonThemes = {
  primary1: on(primary.color1),
  primary2: on(green),
  primary3: on(colors.black_100),
  primary4: on(colors.purple_100),
  black: on(colors.black),
  green: on(green),
  red: on(colors.red_100),
  pending: on(basic.white, basic.yellow),
  success: on(basic.white, green),
  gray_on_white: on(basic.white, colors.black_300),
  gray: on(gray.dark),
  white: on(basic.white, primary.color1),
  disable: on(gray.medium),
  facebook: on(socialNetwork.facebook),
  twitter: on(socialNetwork.twitter),
  google: on(socialNetwork.google),
  youtube: on(socialNetwork.youtube),
  apple: on(socialNetwork.apple),
  whatsapp: on(socialNetwork.whatsapp),
  orange: on(colors.orange_100),
  yellow: on(colors.yellow_100),
  blue: on(colors.blue_100),
  purple: on(colors.purple_100),
  black_500: on(colors.black_500, colors.black_300),
  black_white: on(colors.white, colors.black_100),
  black_500_bg: on(colors.black_500, basic.black),
  orange_text: on(basic.white, colors.orange_100),
  party_live_join: on(green),
  party_live_pay: on(colors.black_100, green, green),
  party_upcoming_rsvp: on(colors.purple_100),
  party_upcoming_going: on(colors.black_100, colors.purple_100, colors.purple_100),
  quarla_party_upcoming_going: on(colors.black_100, powder, powder),
  party_watch: on(basic.white, colors.black_100),
  party_watching: on(colors.black_100, basic.white, basic.white),
  blue_100: on(colors.blue_100),
  black_green: on(colors.black_100, green),
  black_purple: on(colors.black_100, colors.purple_100, colors.purple_100),
  black_100: on(colors.black_100, colors.white),
  orange_100: on(colors.orange_100, colors.white),
  green_100: on(green, colors.white),
  fixed_denom_sort: on(colors.black_600, colors.black_100, colors.black_400),
  flash_denom_sort: on(colors.black_100, colors.black_600, colors.black_400),
};

/**
 * Follows the table by itself: a new entry becomes a valid name, and removing one makes typed uses
 * of that name fail to compile.
 */
export type ButtonThemeName = keyof typeof buttonThemes;
