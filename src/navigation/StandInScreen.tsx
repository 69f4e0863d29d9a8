import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageHeader } from '@/components/headers/PageHeader';
import { heroImages } from '@/components/images';
import { Text } from '@/components/primitives/Text';
import { DigitalWalletCardWrapper } from '@/components/virtualCards/DigitalWalletCard';
import { setHasBottomNavbarAnimation } from '@/store/actions';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import type { MissingScreen } from './missingScreens';

interface Props {
  navigation: NavigationProp<ParamListBase>;
  route: { name: string };
}

/** The first pages of the tabs: there is nothing to go back to, and the member's menu opens from them. */
const tabPages = new Map([['TabHome', 'Home']]);

/** Stands where a screen is still missing: says which, and leads on. */
function StandInScreen({ navigation, route }: Props) {
  const dispatch = useDispatch();
  const tabTitle = tabPages.get(route.name);
  const { Onboarding } = heroImages;

  useEffect(() => {
    // The home page brings the tab bar in once it has its data.
    if (route.name === 'TabHome') dispatch(setHasBottomNavbarAnimation(true));
  }, [dispatch, route.name]);

  return (
    <View style={styles.page}>
      {tabTitle ? (
        <PageHeader title={tabTitle} />
      ) : (
        <PageHeader isGoBack navigationTitle={route.name} backAction={() => navigation.goBack()} />
      )}
      <ScrollView contentContainerStyle={styles.content}>
        {route.name === 'TabHome' && <DigitalWalletCardWrapper />}
        <View style={styles.body}>
          <Onboarding style={styles.drawing} />
          <Text style={typo.h7}>This page is still to come.</Text>
        </View>
      </ScrollView>
    </View>
  );
}

/** For a route table: the stand-in of a screen that `missingScreens` lists. */
export function missing(_name: MissingScreen) {
  return () => StandInScreen;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.quarla.functional.white },
  content: { flexGrow: 1, paddingBottom: size.bottomNavTab },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size.fixed.regular },
  drawing: { width: 120, height: 120, color: colors.quarla.functional.black_200 },
});
