/*
 * Lays out a page that asks for a permission: an optional bar, a scrolling middle with icon,
 * title, reason and extra content, and two buttons fixed below it. It keeps no state and asks the
 * phone for nothing; what the buttons do comes entirely from the accept and decline props.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MainButton } from '@/components/buttons/MainButton';
import { RoundedButton, type RoundedButtonProps } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface AskingPageProps {
  bar?: ReactNode;
  icon: ReactNode;
  title: string;
  subTitle: string;
  children?: ReactNode;
  /**
   * Both are full button props, so a caller can also set things such as a loading state or a
   * theme.
   */
  accept: RoundedButtonProps;
  decline: RoundedButtonProps;
}

/** A page that asks for one permission of the phone and says why. */
export function AskingPage({ bar, icon, title, subTitle, children, accept, decline }: AskingPageProps) {
  // The decline props are spread last and so win over the size, look and colour set here.
  return (
    <SafeAreaView style={styles.page}>
      {bar}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.icon}>{icon}</View>
        <Text center accessibilityRole="header" style={typo.h5}>
          {title}
        </Text>
        <Text center style={styles.subTitle}>
          {subTitle}
        </Text>
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        <MainButton {...accept} />
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="light-no-border"
          textColor={colors.quarla.functional.black_150}
          {...decline}
        />
      </View>
    </SafeAreaView>
  );
}

/**
 * Growing to the full height lets short content sit in the middle, while longer content scrolls.
 * The vertical padding overrides the general one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: size.fixed.small,
    padding: size.fixed.medium,
    paddingVertical: size.fixed.extraSmall,
  },
  icon: { alignItems: 'center' },
  subTitle: { ...typo.p2, color: colors.quarla.functional.black_150 },
  buttons: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
});
