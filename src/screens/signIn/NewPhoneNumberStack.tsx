import { createStackNavigator } from '@react-navigation/stack';
import { colors } from '@/theme/colors';
import { UpdatePhoneNumberConfirm } from './UpdatePhoneNumberConfirm';
import { UpdatePhoneNumberEnter, type UpdatePhoneNumberEnterParams } from './UpdatePhoneNumberEnter';

const Stack = createStackNavigator();

const options = {
  headerShown: false,
  gestureEnabled: false,
  cardStyle: { flex: 1, backgroundColor: colors.white },
};

/** A second link brings another number, and a page of its own. */
const tokenOf = ({ params }: { params?: object }) =>
  (params as UpdatePhoneNumberEnterParams | undefined)?.data?.jwtToken;

/** What a phone-change link opens: confirm the new number, then prove it with a code. */
export function NewPhoneNumberStack() {
  return (
    <Stack.Navigator initialRouteName="UpdatePhoneNumberEnter" screenOptions={options}>
      <Stack.Screen name="UpdatePhoneNumberEnter" component={UpdatePhoneNumberEnter} getId={tokenOf} />
      <Stack.Screen name="UpdatePhoneNumberConfirm" component={UpdatePhoneNumberConfirm} />
    </Stack.Navigator>
  );
}
