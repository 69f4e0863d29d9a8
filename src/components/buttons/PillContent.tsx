/*
 * Lays out the inside of a pill-shaped button as a single row. Text and children go through the
 * same helper, which wraps plain text in a one-line label and leaves other nodes as they are. Side
 * elements get their own box, and while loading two equal weights at the ends keep the label in
 * the middle.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Spinner } from '../panels/Spinner';
import { isPlainText } from '../primitives/isPlainText';
import { Text } from '../primitives/Text';

/**
 * The style props come after the built-in ones in each style array, so a caller's value wins
 * wherever both set the same key.
 */
interface PillContentProps {
  text?: ReactNode;
  textStyle: StyleProp<TextStyle>;
  leftElement?: ReactNode;
  leftElementStyle?: ViewStyle;
  rightElement?: ReactNode;
  rightElementStyle?: ViewStyle;
  loading?: boolean;
  spinnerColor: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One row: element, text, children, element. While loading, a spinner at the end and as much room at the start. */
export function PillContent({
  text,
  textStyle,
  leftElement,
  leftElementStyle,
  rightElement,
  rightElementStyle,
  loading,
  spinnerColor,
  style,
  children,
}: PillContentProps) {
  // Plain text is the label, whether it comes as `text` or between the tags.
  const written = (content: ReactNode) =>
    isPlainText(content) && content !== '' ? (
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {content}
      </Text>
    ) : (
      content
    );
  // The order of children is the order on screen. The `!!` turns an element of 0 or '' into false,
  // which draws nothing, where a bare 0 or '' would itself become a child of the row.
  return (
    <View style={[styles.row, style]}>
      {loading && <View style={styles.counterweight} />}
      {!!leftElement && <View style={[styles.element, leftElementStyle]}>{leftElement}</View>}
      {written(text)}
      {written(children)}
      {!!rightElement && <View style={[styles.element, rightElementStyle]}>{rightElement}</View>}
      {loading && (
        <View style={styles.spinner}>
          <Spinner type="Circle" size={10} color={spinnerColor} />
        </View>
      )}
    </View>
  );
}

/**
 * The auto margins share out the free space. The counterweight is 10 wide because the spinner's
 * size is 10: change one without the other and the label moves off centre while loading.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  element: { justifyContent: 'center' },
  text: { textAlign: 'center', marginHorizontal: 'auto', flexShrink: 1 },
  counterweight: { width: 10, height: 10, marginRight: 'auto' },
  spinner: { marginLeft: 'auto' },
});
