/*
 * Shows a sliding panel with the ways to check a gift card's balance: written steps, a web page
 * and a phone number, each only if the merchant has it. The parent owns the open state and gets
 * every closing through onClose. If hasBalanceCheck finds nothing to offer, the component renders
 * nothing, even when it is told to be open.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { Button } from '@/components/buttons/Button';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton, type RoundedButtonProps } from '@/components/buttons/RoundedButton';
import { PageDivider } from '@/components/dividers/PageDivider';
import { ZeltoText } from '@/components/dividers/ZeltoText';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { SlidingModal } from '@/components/modals/SlidingModal';
import { Text } from '@/components/primitives/Text';
import { useWindowEdges } from '@/platform/safeArea';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { hasBalanceCheck } from './balanceCheck';

/**
 * The details may be missing, null or empty; all three count as absent, and their section is left
 * out.
 */
interface Props {
  isOpen: boolean;
  onClose: () => void;
  balanceCheckSteps?: string | null;
  balanceCheckPhoneNumber?: string | null;
  balanceCheckUrl?: string | null;
  merchantName?: string | null;
}

/** How the merchant tells what is really left on a card. */
export function CheckBalanceModal({ isOpen, onClose, merchantName, ...check }: Props) {
  const { height } = useWindowDimensions();
  // Zero when no window edges are known, so that the padding below can still be computed.
  const bottom = useWindowEdges()?.bottom ?? 0;
  const { balanceCheckSteps, balanceCheckUrl, balanceCheckPhoneNumber } = check;
  // This return has to stay below the hooks, since React needs them to run in the same order at
  // each render. "check" holds the props left over after the open state, the handler and the
  // merchant's name are taken out.
  if (!hasBalanceCheck(check)) return null;
  // onClose may run twice for one closing: first from the backdrop, the back button, the cross or
  // "Got it", and again from onModalHide when the panel has gone. The parent's handler must bear
  // being repeated, so it should set a state and not toggle it. In a window 800 points high the
  // panel grows to 600 at most, and its bottom padding is 20, or 34 where the window's edge takes
  // 34.
  return (
    <SlidingModal
      isVisible={isOpen}
      backdropOpacity={0.5}
      animationOutTiming={150}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      onModalHide={onClose}
      hasClose
      aria-label="Check Balance"
    >
      <View style={[styles.panel, { maxHeight: height * 0.75, paddingBottom: Math.max(20, bottom) }]}>
        <View style={styles.top}>
          <Text center accessibilityRole="header" style={typo.title3}>
            Check Balance
          </Text>
          <CircleButton
            size={ButtonSize.md}
            hasBackground
            accessibilityLabel="Close"
            onPress={onClose}
            style={styles.close}
          >
            <icons.navigation.Close width="100%" height="100%" color={colors.quarla.functional.black_100} />
          </CircleButton>
        </View>
        <ScrollView style={styles.body}>
          {balanceCheckSteps ? (
            <Section>
              <ZeltoText parseLink style={typo.p3}>
                {balanceCheckSteps}
              </ZeltoText>
            </Section>
          ) : null}
          {balanceCheckUrl ? (
            <Section
              title="Online"
              text="To check your balance, click the link below and enter your gift card details when prompted."
            >
              <SectionButton
                buttonText="Balance checker"
                rightElement={<Icon type="Feather" name="arrow-right" size={12} />}
                onPress={() => void openExternal(balanceCheckUrl)}
              />
            </Section>
          ) : null}
          {balanceCheckPhoneNumber ? (
            <Section
              title="By phone"
              text={`To check your balance, call ${merchantName ?? ''}’s support line and have your gift card details ready.`}
            >
              <SectionButton
                buttonText={`Call: ${balanceCheckPhoneNumber}`}
                onPress={() => void openExternal(`tel:${balanceCheckPhoneNumber}`)}
              />
            </Section>
          ) : null}
        </ScrollView>
        <Button theme="black_500_bg" title="Got it" onPress={onClose} />
      </View>
    </SlidingModal>
  );
}

interface SectionProps {
  title?: string;
  text?: string;
  children: ReactNode;
}

/**
 * The divider stands outside the padded view but belongs to the section, so a section that is left
 * out takes its line along.
 */
function Section({ title, text, children }: SectionProps) {
  return (
    <>
      <View style={styles.section}>
        {title ? <Text style={typo.title5}>{title}</Text> : null}
        {text ? <Text style={[typo.p3, styles.text]}>{text}</Text> : null}
        {children}
      </View>
      <PageDivider />
    </>
  );
}

/**
 * The props are spread last, so a caller can override the theme, size or presentation set here.
 */
const SectionButton = (props: RoundedButtonProps) => (
  <RoundedButton theme="multi2" size="button4" presentation="gradient-horizontal" {...props} />
);

/**
 * With flexGrow 0 the scrolling body is only as tall as its content, so a short text makes a short
 * panel; a long one scrolls while the title and "Got it" stay in view. The close button is
 * positioned absolutely, which keeps it from pushing the title off centre.
 */
const styles = StyleSheet.create({
  panel: {
    padding: size.fixed.regular,
    gap: size.fixed.small,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.white,
  },
  top: { ...layout.vCenter, minHeight: 30 },
  close: { position: 'absolute', right: 0, padding: 7 },
  body: { flexGrow: 0 },
  section: { alignItems: 'flex-start', gap: 8, paddingVertical: 5 },
  text: { color: colors.secondaryText },
});
