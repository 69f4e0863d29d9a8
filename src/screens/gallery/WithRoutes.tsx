/*
 * Gives a section a navigation stack of its own, so that what navigates by route name has
 * somewhere to go. The section's page comes first, then the real screens from `routes`, then a
 * plain page with the route's name for each name left over from a fixed list. The store's provider
 * goes around it all, with Alerts beside the stack.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { Alerts } from '@/components/alerts/Alerts';
import { Text } from '@/components/primitives/Text';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

const Stack = createStackNavigator();

/**
 * A name that is neither here nor in `routes` has no screen in this stack, so navigating to it
 * from a section leads nowhere.
 */
const elsewhere = [
  'Support',
  'Wallet',
  'Invite',
  'VerifyCIPEntry',
  'PaymentMethodsLimitedList',
  'ACHIntroduction',
  'SelectAddress',
  'ChooseFundingSource',
  'UnavailableFundingSource',
  'AddNewFundingSource',
  'SelectFundingSource',
  'AccountsAndCards',
  'CardNumber',
  'CreatePin',
  'ACHLinkPlaid',
  'LimitsAndVerifications',
  'ReviewAndVerifications',
  'Party',
  'TabVoucher',
  'ChallengeDetailPage',
];

/** A section as the first screen of a stack, with the store, alerts and the routes that it opens. */
export function WithRoutes({
  Page,
  routes = {},
}: {
  /**
   * Pass a component that stays the same between renders; one made inline would be mounted anew
   * each time and lose its state.
   */
  Page: ComponentType;
  // biome-ignore lint/suspicious/noExplicitAny: screens take parameters of every shape
  routes?: Record<string, ComponentType<any>>;
}) {
  // A navigator refuses two screens of one name, so the filter lets `routes` win: with { Support:
  // X }, 'Support' opens X and the other names open Elsewhere. Document titles are off, or the
  // container would write route names into the browser's title.
  return (
    <Provider store={store}>
      <Alerts />
      <NavigationIndependentTree>
        <NavigationContainer ref={NavigationService.setTopLevelNavigator} documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: styles.card }}>
            <Stack.Screen name="Section" component={Page} />
            {Object.entries(routes).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
            {elsewhere
              .filter((name) => !(name in routes))
              .map((name) => (
                <Stack.Screen key={name} name={name} component={Elsewhere} />
              ))}
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </Provider>
  );
}

/** Stands for a screen of another feature. */
function Elsewhere({ route }: { route: { name: string } }) {
  return (
    <View style={[styles.card, layout.center]}>
      <Text style={typo.h5}>{route.name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1, backgroundColor: 'white' } });
