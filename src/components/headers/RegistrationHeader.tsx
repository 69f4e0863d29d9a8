import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/theme/colors';
import { HelpCircle } from './HelpCircle';
import { NavBarTop } from './NavBarTop';

/** The way back and the way to help, above the sign-in and sign-up screens. */
export function RegistrationHeader() {
  const navigation = useNavigation();
  // A sign-in screen can be all that is left of the history. The walkthrough is always behind it.
  function goBack() {
    // The second tap of a double tap.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else void NavigationService.reset('Entry');
  }
  return (
    <SafeAreaView edges={['top']} style={styles.header}>
      <NavBarTop goBackAction={goBack} accessoryRight={<HelpCircle />} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
});
