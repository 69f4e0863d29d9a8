/*
 * Asks for access to the location and explains its benefits. Either answer ends in leave, which
 * marks the permission check as completed in the store and goes back; accepting puts the phone's
 * own question before that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { setPushAndLocationPermissionCheckCompleted } from '@/store/actions';
import { useDispatch } from '@/store/useDispatch';
import { size } from '@/theme/size';
import { theming } from '@/theme/theming';
import { AskingPage } from './AskingPage';
import { LocationAccessBenefit } from './LocationAccessBenefit';

/**
 * Declared as const so that each icon's set and name keep their literal types, as the props of
 * LocationAccessBenefit require. The titles serve as keys and must differ.
 */
const benefits = [
  {
    iconType: 'Zelto',
    iconName: 'Bell',
    title: 'Never miss cashback earnings.',
    subtitle:
      'Sometimes we forget. Allow location access to get  reminders about offers when it matters most.',
  },
  {
    iconType: 'MaterialCommunityIcons',
    iconName: 'lock',
    title: 'Your location data stays private.',
    subtitle:
      'Location data will only be used to send you in-store reminders. Your data will never be sold. Ever.',
  },
] as const;

export function EnableLocationAccess() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { requestLocationPermission } = usePermissions();
  const [isAsking, setIsAsking] = useState(false);

  // The check is marked as completed even if the page is no longer in front; only going back
  // depends on that, since it would otherwise close some other page.
  function leave() {
    dispatch(setPushAndLocationPermissionCheckCompleted(true));
    // The member may have swiped the page away while the phone was asking.
    if (navigation.isFocused()) navigation.goBack();
  }

  // What the member answers is not looked at here: a refusal settles the question just as a grant
  // does. The button shows as loading from the press onwards.
  async function allow() {
    setIsAsking(true);
    await requestLocationPermission();
    leave();
  }

  return (
    <AskingPage
      icon={<Icon type="Zelto" name="Pin" size={47} />}
      title="Get in-store cashback reminders."
      subTitle="Zelto needs 'always in use' access to your location to support in-store cashback reminders."
      accept={{
        buttonText: 'Allow Location Access',
        theme: theming.useMulti2Theme(),
        fullLoading: isAsking,
        onPress: allow,
      }}
      decline={{ buttonText: 'Maybe later', onPress: leave }}
    >
      <View style={styles.benefits}>
        {benefits.map((benefit) => (
          <LocationAccessBenefit key={benefit.title} {...benefit} />
        ))}
      </View>
    </AskingPage>
  );
}

const styles = StyleSheet.create({ benefits: { gap: 40, marginTop: size.fixed.medium } });
