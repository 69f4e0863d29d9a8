import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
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
  /** At the foot of the page, the answer that helps the member first. */
  buttons: ReactNode;
}

/** A page that asks for one permission of the phone and says why. */
export function AskingPage({ bar, icon, title, subTitle, children, buttons }: AskingPageProps) {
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
      <View style={styles.buttons}>{buttons}</View>
    </SafeAreaView>
  );
}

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
