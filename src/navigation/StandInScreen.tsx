import { DrawerActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { setHasBottomNavbarAnimation } from '@/store/actions';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import type { MissingScreen } from './missingScreens';

interface Props {
  navigation: NavigationProp<ParamListBase>;
  route: { name: string };
}

/** Stands where a screen is still missing: says which, and leads on. */
function StandInScreen({ navigation, route }: Props) {
  const dispatch = useDispatch();
  const isTab = route.name.startsWith('Tab');

  useEffect(() => {
    // The home page brings the tab bar in once it has its data.
    if (route.name === 'TabHome') dispatch(setHasBottomNavbarAnimation(true));
  }, [dispatch, route.name]);

  return (
    <View style={styles.page}>
      <Text style={typo.h4}>{route.name}</Text>
      <Text style={[typo.p4, styles.note]}>This page is still to come.</Text>
      {isTab && (
        <RoundedButton onPress={() => navigation.dispatch(DrawerActions.openDrawer())}>Menu</RoundedButton>
      )}
      {!isTab && navigation.canGoBack() && (
        <RoundedButton onPress={() => navigation.goBack()}>Back</RoundedButton>
      )}
    </View>
  );
}

/** For a route table: the stand-in of a screen that `missingScreens` lists. */
export function missing(_name: MissingScreen) {
  return () => StandInScreen;
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: size.fixed.regular,
    backgroundColor: colors.quarla.functional.stone,
  },
  note: { color: colors.quarla.functional.black_200, marginVertical: size.fixed.regular },
});
