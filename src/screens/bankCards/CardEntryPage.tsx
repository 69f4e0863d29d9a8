/*
 * Draws the frame that the card steps share: a header, a scrolling area with the title and the
 * step's rows, and a footer with the Next button. It keeps no state of its own; the step decides
 * through its props when the button works and what it does.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MainButton } from '@/components/buttons/MainButton';
import { PageHeader } from '@/components/headers/PageHeader';
import { Icon } from '@/components/icons/Icon';
import { AwayCover } from '@/components/overlays/AwayCover';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  /** The rows of this step. */
  children: ReactNode;
  /**
   * Only disables the button. Rows that submit from the keyboard bypass it, so a step has to check
   * its input again in its own handler.
   */
  isReady: boolean;
  onNext: () => void;
}

/** One step of typing in a bank card. */
export function CardEntryPage({ children, isReady, onNext }: Props) {
  // The "handled" setting lets a tap on a link or button among the rows work while the keyboard is
  // open, instead of only closing it. The footer stands outside the ScrollView, so it stays in
  // place while the rows scroll.
  return (
    <Page>
      <PageHeader isGoBack hasDrawer={false} hasFiveDollar={false} />
      <KeyboardRoom>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Text center accessibilityRole="header" style={[typo.h6, styles.title]}>
            Enter card details
          </Text>
          {children}
        </ScrollView>
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <View style={styles.promise}>
            <Icon type="Feather" name="shield" size={18} />
            <Text style={typo.p3Bold}>256-bit encrypted</Text>
          </View>
          <MainButton theme="multi2" buttonText="Next" disabled={!isReady} onPress={onNext} />
        </SafeAreaView>
      </KeyboardRoom>
      <AwayCover />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: size.fixed.regular },
  title: { marginBottom: size.fixed.large },
  footer: { gap: size.fixed.small, padding: size.fixed.regular },
  promise: { ...layout.row.init, ...layout.center, gap: size.fixed.extraSmall },
});
