/*
 * Draws a bordered box with a bell picture on one side and, next to it, a red dot with a status
 * line, a sentence of explanation and a button. The button does no more than open the
 * EnablePushNotifications route: no permission is read or changed here. The wording is fixed to
 * the disabled state, so whoever renders the banner has to decide when it applies.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Offers to switch push notifications on again. */
export function EnablePushNotificationsBanner() {
  const navigation = useNavigation();
  return (
    <View style={styles.box}>
      <Image source={require('../../../assets/images/security/red-bell.png')} style={styles.bell} />
      <View style={styles.texts}>
        <View style={[layout.row.init, layout.row.vCenter]}>
          <View style={styles.dot} />
          <Text style={styles.state}>Push Notifications Disabled</Text>
        </View>
        <Text style={typo.cb3}>
          We can’t let you know about amazing offers & ways to earn without notifications enabled.
        </Text>
        <RoundedButton
          presentation="light"
          size="button4"
          textColor={colors.red_100}
          buttonText="Enable notifications"
          onPress={() => navigation.navigate('EnablePushNotifications')}
        />
      </View>
    </View>
  );
}

/**
 * The height is fixed, so longer wording does not make the box grow. The bell keeps its 90 by 90,
 * and flex: 1 gives the texts the width that is left.
 */
const styles = StyleSheet.create({
  box: {
    ...layout.row.init,
    ...layout.row.vCenter,
    height: 175,
    marginTop: size.fixed.regular,
    padding: size.fixed.small,
    gap: size.fixed.small,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.quarla.functional.black_400,
  },
  bell: { width: 90, height: 90 },
  texts: { flex: 1, gap: size.fixed.extraSmall, alignItems: 'flex-start' },
  dot: { width: 9, height: 9, borderRadius: 9, marginRight: 6, backgroundColor: colors.red_100 },
  state: { ...typo.c1, color: colors.secondaryText },
});
