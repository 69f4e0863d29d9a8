import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { intercom } from '@/api/helpCentre';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/theme/colors';
import { ButtonSize, CircleButton } from '../buttons/CircleButton';
import { icons } from '../icons/icons';
import { NavBarTop } from './NavBarTop';

/** The way back and the way to help, above the sign-in and sign-up screens. */
export function RegistrationHeader() {
  const navigation = useNavigation();
  // A sign-in screen can be all that is left of the history. The walkthrough is always behind it.
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : void NavigationService.reset('Entry'));
  return (
    <SafeAreaView edges={['top']} style={styles.header}>
      <NavBarTop
        goBackAction={goBack}
        accessoryRight={
          <CircleButton
            size={ButtonSize.md}
            accessibilityLabel="Help"
            backgroundColor={colors.white}
            onPress={intercom.showMessenger}
            style={styles.help}
          >
            <icons.navigation.Question width="100%" height="100%" />
          </CircleButton>
        }
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  help: { padding: 7 },
});
