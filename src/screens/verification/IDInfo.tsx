/*
 * Introduces the identity check with a logo, two facts and a consent line, and lets the member go
 * on or turn back. Nothing is sent or stored until Continue is pressed; that marks the KYC flow in
 * the store and then opens the choice of document type.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { LabelButton } from '@/components/buttons/LabelButton';
import { logos } from '@/components/images/logos';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Each entry is spread into ListItemAdvance, so its field names must be props of that component.
 * The title is also the React key, so no two entries may share one.
 */
const facts = [
  {
    title: 'Fast and secure',
    subTitle: 'Verification usually takes less than a few minutes and is encrypted.',
  },
  {
    title: 'How we verify you',
    subTitle:
      'To learn how our service provider uses data you provide and device data, see their privacy statement.',
  },
];

/** Begins the identity check by photographs. */
export function IDInfo() {
  const navigation = useNavigation();
  // The logo is sized from the window and follows it when it changes: 400 by 800 gives a logo box
  // 160 wide and 240 high.
  const { width, height } = useWindowDimensions();

  function begin() {
    // Dispatched before navigating, because a dispatch takes effect at once and the next page then
    // finds the flag set from its first render. Leaving by the back button does not touch the
    // flag.
    store.dispatch({ type: 'SET_IS_KYC_FLOW', isKYCFlow: true });
    navigation.navigate('IDTypeSelection');
  }

  // The footer lies outside the ScrollView, so the consent line and Continue stay in view on a low
  // screen while the facts scroll.
  return (
    <SafeAreaView style={styles.page}>
      {/* Members come here from a notification, and may not want to begin now. */}
      <BackButton size="md" style={styles.back} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View aria-hidden style={styles.logo}>
          <logos.Zelto
            style={{ width: width * 0.4, height: height * 0.3, color: colors.quarla.functional.black_100 }}
          />
        </View>
        <View>
          <Text center style={typo.p1}>
            To continue, we need to
          </Text>
          <Text center accessibilityRole="header" style={typo.h6}>
            verify your identity
          </Text>
        </View>
        <View style={styles.facts}>
          {facts.map((fact) => (
            <ListItemAdvance
              key={fact.title}
              {...fact}
              titleStyle={typo.t6}
              subTitleStyle={typo.cb3}
              subTitleEllipsizeMode={false}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Text center style={typo.l5}>
          {'By selecting “Continue” you agree to the '}
          <Text style={typo.l5}>Privacy Policy</Text>
        </Text>
        <LabelButton isFullWidth presentation="subtle" buttonText="Continue" onPress={begin} />
      </View>
    </SafeAreaView>
  );
}

/**
 * flexGrow lets the content fill the space above the footer when it is short and still scroll when
 * it is longer.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  back: { alignSelf: 'flex-start', margin: size.fixed.small },
  content: { flexGrow: 1, gap: size.fixed.regular, paddingHorizontal: size.fixed.regular },
  logo: { alignItems: 'center' },
  facts: { gap: size.fixed.small },
  footer: { gap: size.fixed.small, padding: size.fixed.regular },
});
