/*
 * Builds a list row with a left side, a column of texts and a right side, and an optional note
 * below it. ListItemAdvance works out which parts are present, since this decides the space under
 * the title and whether an account name may wrap, then hands everything to Row. SubTitle joins the
 * subtitle entries or splits them into blocks, and titleLines and subTitleLines turn the ellipsis
 * settings into text properties. There is no state here; what is drawn follows from the
 * properties.
 */
import { Fragment, type ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { AccountName, endsInDigits } from '@/components/primitives/AccountName';
import { Image, type ImageProps } from '@/components/primitives/Image';
import type { TouchableProps } from '@/components/primitives/Touchable';
import { replayTag } from '@/components/replayPrivacy';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Row } from './Row';
import { Slot } from './Slot';

/** `true` and a mode keep the text on one line. */
type Ellipsize = boolean | NonNullable<TextProps['ellipsizeMode']>;

export interface ListItemAdvanceProps extends Omit<TouchableProps, 'children'> {
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** The box around the title and its info icon, and around the subtitle and its own. */
  titleContainer?: StyleProp<ViewStyle>;
  /**
   * Left out, it counts as false and allows two lines, unlike the subtitle's setting, where left
   * out and false differ.
   */
  titleEllipsizeMode?: Ellipsize;
  /**
   * Puts an info icon by the title, but not in a horizontal row, where the title is drawn without
   * one.
   */
  titleInfoAction?: () => void;
  /** A list stands on one line with dots between. */
  subTitle?: ReactNode | ReactNode[];
  subTitleStyle?: StyleProp<TextStyle>;
  /** Gives way to the subtitle's own style. */
  subTitleContainer?: StyleProp<TextStyle>;
  subTitleEllipsizeMode?: Ellipsize;
  /**
   * The icon belongs to the subtitle's box, so without a visible subtitle there is no icon.
   */
  subTitleInfoAction?: () => void;
  /**
   * False also hides superSubTitle, while centerElement stays.
   */
  showSubtitle?: boolean;
  /** Stands under every subtitle entry. */
  message?: string | false;
  superTitle?: string;
  superTitleStyle?: StyleProp<TextStyle>;
  superTitleContainer?: StyleProp<ViewStyle>;
  superSubTitle?: string;
  superSubTitleStyle?: StyleProp<TextStyle>;
  superSubTitleContainer?: StyleProp<ViewStyle>;
  label?: string;
  leftThumbnail?: ImageProps['source'];
  leftThumbnailStyle?: StyleProp<ImageStyle>;
  leftElement?: ReactNode;
  leftElementContainer?: StyleProp<ViewStyle>;
  centerElement?: ReactNode;
  centerElementContainer?: StyleProp<ViewStyle>;
  rightElement?: ReactNode;
  rightElementContainer?: StyleProp<ViewStyle>;
  TextAreaContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** A selected row cannot be pressed. */
  isSelected?: boolean;
  /** Puts the title under the left element. */
  horizontal?: boolean;
  /** A note under the row, outside what can be pressed. */
  itemDefinition?: string;
  itemDefinitionContainer?: StyleProp<TextStyle>;
}

/** The rich list row. Its texts follow the phone's text-size setting, unlike most of the kit. */
export function ListItemAdvance({
  title,
  titleStyle,
  titleContainer,
  titleEllipsizeMode = false,
  titleInfoAction,
  subTitle,
  subTitleStyle,
  subTitleContainer,
  subTitleEllipsizeMode,
  subTitleInfoAction,
  showSubtitle = true,
  message = false,
  superTitle,
  superTitleStyle,
  superTitleContainer,
  superSubTitle,
  superSubTitleStyle,
  superSubTitleContainer,
  label,
  leftThumbnail,
  leftThumbnailStyle,
  leftElement,
  leftElementContainer,
  centerElement,
  centerElementContainer,
  rightElement,
  rightElementContainer,
  TextAreaContainerStyle,
  containerStyle,
  isSelected = false,
  horizontal = false,
  itemDefinition,
  itemDefinitionContainer,
  ...rest
}: ListItemAdvanceProps) {
  // In a horizontal row the title is drawn here, as plain text without the ellipsis settings, and
  // the column below skips it so that it does not appear twice.
  const left = (
    <>
      {horizontal ? (
        <View style={styles.stack}>
          <Slot style={[styles.stackedElement, leftElementContainer]}>{leftElement}</Slot>
          {title ? <Text style={[typo.cardTitle1, styles.stackedTitle, titleStyle]}>{title}</Text> : null}
        </View>
      ) : (
        <Slot style={leftElementContainer}>{leftElement}</Slot>
      )}
      {leftThumbnail ? <Image source={leftThumbnail} style={[styles.thumbnail, leftThumbnailStyle]} /> : null}
    </>
  );

  // A single subtitle becomes a list of one and an empty value an empty list, so the code below
  // deals with arrays alone. The entries of a given array are not checked: an empty one after the
  // first still gets its dot.
  const subTitles = Array.isArray(subTitle) ? subTitle : subTitle ? [subTitle] : [];
  // Tells whether anything follows below the title. With showSubtitle false a subtitle does not
  // count, yet a centerElement still does.
  const hasMore = (showSubtitle && (subTitles.length > 0 || !!superSubTitle)) || !!centerElement;
  // A padding of 5 separates the title from what follows or from its info icon; titleStyle comes
  // last and can override it.
  const titleLook = [styles.title, (hasMore || !!titleInfoAction) && styles.aboveMore, titleStyle];
  // The order of Row's properties matters, as a later one wins. A caller can replace activeOpacity
  // and the radio properties through rest, but not isPressable, so a selected row is passed as
  // unpressable even when it has an onPress. A title that ends in digits and has an ellipsis
  // setting goes to AccountName instead of titleLines, and may wrap only if nothing follows below
  // it.
  return (
    <>
      <Row
        {...replayTag('Container')}
        // It cannot be pressed, and only this tells that it is the chosen one.
        {...(isSelected && { accessible: true, role: 'radio', 'aria-checked': true })}
        activeOpacity={1}
        {...rest}
        isPressable={!isSelected}
        containerStyle={containerStyle}
        columnStyle={TextAreaContainerStyle}
        left={left}
        right={<Slot style={rightElementContainer}>{rightElement}</Slot>}
      >
        {label ? (
          <StatusLabel theme="green" size="extraSmall" isLessRounded value={label} style={styles.label} />
        ) : null}
        {superTitle ? (
          <View style={superTitleContainer}>
            <Text style={[styles.superTitle, superTitleStyle]}>{superTitle}</Text>
          </View>
        ) : null}
        {title && !horizontal ? (
          <View style={titleContainer}>
            {titleEllipsizeMode !== false && endsInDigits(title) ? (
              <AccountName as={Text} name={title} canWrap={!hasMore} style={titleLook} />
            ) : (
              <Text {...titleLines(titleEllipsizeMode)} style={titleLook}>
                {title}
              </Text>
            )}
            {titleInfoAction ? (
              <InfoIcon about={title} color={colors.black_100} onPress={titleInfoAction} />
            ) : null}
          </View>
        ) : null}
        {showSubtitle && subTitles.length > 0 ? (
          <View style={titleContainer}>
            <SubTitle
              entries={subTitles}
              message={message}
              lines={subTitleLines(subTitleEllipsizeMode)}
              style={subTitleStyle}
              lineStyle={subTitleContainer}
            />
            {subTitleInfoAction ? (
              <InfoIcon
                about={subTitle}
                color={colors.quarla.functional.black_250}
                onPress={subTitleInfoAction}
              />
            ) : null}
          </View>
        ) : null}
        {showSubtitle && superSubTitle ? (
          <View style={superSubTitleContainer}>
            <Text style={[styles.superSubTitle, superSubTitleStyle]}>{superSubTitle}</Text>
          </View>
        ) : null}
        <Slot style={centerElementContainer}>{centerElement}</Slot>
      </Row>
      {itemDefinition ? (
        <Text style={[styles.definition, itemDefinitionContainer]}>{itemDefinition}</Text>
      ) : null}
    </>
  );
}

/**
 * An ellipsis setting means one line. For a title, true cuts in the middle, so both ends stay
 * readable, while 'head' gives one line cut at its start.
 */
function titleLines(mode: Ellipsize): Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'> {
  if (mode === false) return { numberOfLines: 2, ellipsizeMode: 'tail' };
  return { numberOfLines: 1, ellipsizeMode: mode === true ? 'middle' : mode };
}

/**
 * Differs from titleLines in two cases: false lifts the line limit, and true cuts at the end
 * instead of the middle.
 */
function subTitleLines(mode?: Ellipsize): Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'> {
  if (mode === undefined) return { numberOfLines: 2, ellipsizeMode: 'tail' };
  if (mode === false) return { ellipsizeMode: 'tail' };
  return { numberOfLines: 1, ellipsizeMode: mode === true ? 'tail' : mode };
}

interface SubTitleProps {
  entries: ReactNode[];
  message: string | false;
  lines: Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'>;
  style: StyleProp<TextStyle>;
  lineStyle: StyleProp<TextStyle>;
}

function SubTitle({ entries, message, lines, style, lineStyle }: SubTitleProps) {
  // The dot belongs to the entry after it: ['A', 'B'] reads 'A • B' when joined, and 'A' and ' •
  // B' as blocks. It stays outside the entry's own Text, so the caller's style does not reach it.
  const texts = entries.map((entry, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two entries may read the same
    <Fragment key={`list-sub-title-${entry}-${index}`}>
      {index > 0 ? ' • ' : ''}
      <Text style={[styles.subTitle, style]}>{entry}</Text>
    </Fragment>
  ));
  // Without a message the entries are nested in one Text, so they flow as one run and share its
  // line limit. With one, the limit applies to each block by itself.
  if (!message) {
    return (
      <Text {...lines} style={[lineStyle, styles.subTitle]}>
        {texts}
      </Text>
    );
  }
  // A text inside a text cannot stand under it, so entries with a message are blocks of their own.
  return (
    <View style={styles.blocks}>
      {texts.map((text) => (
        <View key={text.key}>
          <Text {...lines} style={[lineStyle, styles.subTitle]}>
            {text}
          </Text>
          <Text style={styles.message}>{message}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The label names the text that the icon explains: a title 'Fees' is read as 'About Fees'. A list
 * or an element is not a string, so it gets 'About this'.
 */
function InfoIcon({ about, ...rest }: { about: ReactNode; color: string; onPress: () => void }) {
  return (
    <Icon
      type="Zelto"
      name="InfoOutline"
      aria-label={typeof about === 'string' ? `About ${about}` : 'About this'}
      size={12}
      {...rest}
      containerStyle={styles.infoIcon}
    />
  );
}

const styles = StyleSheet.create({
  title: typo.cardTitle1,
  aboveMore: { paddingBottom: 5 },
  subTitle: { ...typo.cardBody1, color: colors.black_200 },
  blocks: { ...layout.row.init, flexWrap: 'wrap' },
  message: { ...typo.cardBody3, color: colors.black_200, paddingTop: 10, paddingRight: 5 },
  superTitle: { ...typo.title7, color: colors.primary.color1 },
  superSubTitle: { ...bodyFont, fontSize: 13, lineHeight: 12, letterSpacing: -0.24, color: colors.gray.dark },
  label: { width: 80, marginBottom: 5, justifyContent: 'center' },
  thumbnail: { marginRight: 10 },
  stack: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' },
  stackedElement: { marginRight: 10 },
  stackedTitle: { fontSize: 13, letterSpacing: -0.33, textAlign: 'center', marginTop: 3 },
  infoIcon: { paddingBottom: 5, paddingLeft: 2 },
  definition: { ...bodyFont, marginTop: -5, marginBottom: 10 },
});
