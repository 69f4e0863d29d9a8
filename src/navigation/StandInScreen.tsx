/*
 * Supplies one placeholder page for all screens that are still missing. A route table calls
 * `missing` with a screen's name and gets a function that returns the component; the title then
 * comes from the route under which it is shown, not from that argument.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageHeader } from '@/components/headers/PageHeader';
import { heroImages } from '@/components/images';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import type { MissingScreen } from './missingScreens';

/**
 * Only the route's name is read, so the page fits under any route whatever its parameters.
 */
interface Props {
  navigation: NavigationProp<ParamListBase>;
  route: { name: string };
}

/** Stands where a screen is still missing: says which, and leads on. */
function StandInScreen({ navigation, route }: Props) {
  const { Onboarding } = heroImages;
  return (
    <View style={styles.page}>
      <PageHeader isGoBack navigationTitle={route.name} backAction={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <Onboarding style={styles.drawing} />
        <Text style={typo.h7}>This page is still to come.</Text>
      </ScrollView>
    </View>
  );
}

/** For a route table: the stand-in of a screen that `missingScreens` lists. */
export function missing(_name: MissingScreen) {
  // The name serves the type check alone: one that MissingScreen lacks does not compile. The same
  // component comes back each time, so React has no cause to mount it anew.
  return () => StandInScreen;
}

/**
 * `flexGrow` lets short content fill the height and sit in the middle, while taller content can
 * still scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.quarla.functional.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size.fixed.regular },
  drawing: { width: 120, height: 120, color: colors.quarla.functional.black_200 },
});
