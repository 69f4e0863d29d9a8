/*
 * Lays out a privacy form under a centred nav title: a heading, an optional grey text and then
 * whatever choices the caller passes as children, all in one scroll view. The way back and the
 * button are handed on to PlainPage as they came. The grey text has its own exported component,
 * which can be used apart from the page.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { NavBarTopProps } from '@/components/headers/NavBarTop';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface PrivacySettingsPageProps extends Pick<NavBarTopProps, 'goBackAction' | 'buttonAction'> {
  title: string;
  heading: string;
  /**
   * An empty string counts as missing, so no blank line is left under the heading.
   */
  text?: string;
  children: ReactNode;
}

/** A page on which the member says who sees something. */
export function PrivacySettingsPage({ title, heading, text, children, ...bar }: PrivacySettingsPageProps) {
  // Follows the window, so it changes when the width does: 359 is narrow, 360 is not.
  const isNarrow = useWindowDimensions().width < 360;
  return (
    <PlainPage
      alignment="center"
      title={title}
      // In the middle it would touch the button, which is wider than the way back.
      titleStyle={isNarrow && bar.buttonAction && styles.besideButton}
      {...bar}
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={typo.h7}>
            {heading}
          </Text>
          {text ? <GreyText text={text} /> : null}
        </View>
        {children}
      </ScrollView>
    </PlainPage>
  );
}

export const GreyText = ({ text }: { text: string }) => (
  <Text textColor={colors.secondaryText} style={typo.subtitle3}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  content: { gap: size.fixed.small, padding: size.fixed.regular, paddingBottom: size.fixed.large },
  head: { gap: size.fixed.extraSmall },
  besideButton: { marginRight: size.fixed.large },
});
