/*
 * Congratulates the member on the bonus and asks for a fresh balance as soon as the page opens.
 * Close and Done both lead to the tabs, and neither asks for a rating itself. That request hangs
 * on the page's unmounting, so it follows whichever way the page is closed, as long as the session
 * is still the one it opened with.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Icon } from '@/components/icons/Icon';
import { challengeImages } from '@/components/images/challenges';
import { CelebrationAnimation } from '@/components/overlays/CelebrationAnimation';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { openRateAppModal } from '@/hooks/appSheet/promptSheets';
import { useBalance } from '@/hooks/wallet/useBalance';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { DonePill } from './DonePill';

/**
 * Goes through NavigationService instead of the hook, so it can live outside the component and
 * serve both buttons as one unchanging handler.
 */
const goToTabs = () => void NavigationService.navigate('BottomTabNavigator');

/**
 * The caller is an effect's cleanup, which can't wait for a promise. A failure is therefore caught
 * and logged here, or it would end as an unhandled rejection. The await matters: without it the
 * catch would miss a promise that rejects later.
 */
async function askForRating() {
  try {
    await openRateAppModal();
  } catch (error) {
    logError(error, { fileName: 'FiveDollarChangeEndScreen', functionName: 'openRateAppModal' });
  }
}

const LARGEST_PICTURE = 260;
/** On a low phone the picture gives way to the words. */
const HEIGHT_OF_THE_REST = 420;

/** The account is set up, and the member has just been paid for it. */
export function FiveDollarChangeEndScreen() {
  const navigation = useNavigation();
  const { refreshBalance } = useBalance();
  const room = useWindowDimensions().height - HEIGHT_OF_THE_REST;
  // A window 800 high leaves 380, which is cut to 260. One of 600 gives a picture of 180, and one
  // of 400 would give -20, which becomes 0 because a size can't be negative.
  const picture = Math.max(0, Math.min(LARGEST_PICTURE, room));
  // Lets the effect below use the latest refreshBalance without depending on it. As a dependency,
  // a new function would rerun the effect, and its cleanup would ask for a rating while the page
  // is still open.
  const showPaid = useEffectEvent(() => void refreshBalance());

  useEffect(() => {
    showPaid();
    // Has to be read now and not in the cleanup, where it would be compared with itself and a
    // logout would go unnoticed.
    const session = currentSession();
    return () => {
      // A logout closes the page too, and the sign-in page rates nothing.
      if (session === currentSession()) void askForRating();
    };
  }, []);

  return (
    <GradientBackground theme="dual3" style={styles.page}>
      <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
        <NavBarTop
          alignment="center"
          containerStyle={styles.bar}
          accessoryLeft={
            <RoundedButton
              size="button3"
              presentation="subtle"
              buttonText="Help"
              onPress={() => navigation.navigate('Support')}
            />
          }
          accessoryRight={
            <CircleButton
              size="md"
              backgroundColor={colors.quarla.functional.black_100}
              accessibilityLabel="Close"
              onPress={goToTabs}
            >
              <Icon type="Zelto" name="Close" size={16} color={colors.white} />
            </CircleButton>
          }
        />
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <Image
            aria-hidden
            source={challengeImages.Dove}
            resizeMode="contain"
            style={{ width: picture, height: picture }}
          />
          <DonePill text="Challenge complete" />
          <Text center accessibilityRole="header" style={typo.h3}>
            You just earned $5
          </Text>
          <Text center style={typo.p2}>
            {'Congrats. You just earned a $5 bonus for completing account setup. '}
          </Text>
        </ScrollView>
        <View style={styles.footer}>
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="heavy"
            buttonText="Done"
            onPress={goToTabs}
          />
        </View>
      </SafeAreaView>
      <CelebrationAnimation />
    </GradientBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { backgroundColor: 'transparent' },
  content: {
    ...layout.column.hCenter,
    flexGrow: 1,
    justifyContent: 'center',
    gap: size.fixed.regular,
    padding: size.fixed.regular,
  },
  footer: { padding: size.fixed.regular },
});
