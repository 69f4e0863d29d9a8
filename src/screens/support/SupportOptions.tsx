/*
 * Lists the contact channels as menu rows, built from one array of titles, subtitles and handlers.
 * The email handler also gets the user name from the store.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { intercom } from '@/api/helpCentre';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { settings } from '@/constants/settings';
import { callZelto, emailZelto, textZelto, whatsappZelto } from '@/hooks/support/contactZelto';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

/** The ways to reach customer service. */
export function SupportOptions() {
  const userName = useSelector(({ user }: RootState) => user.user.userName);
  // Titles serve as React keys and must stay distinct.
  const options = [
    { title: 'Help center', subtitle: 'Get answers anytime', onPress: intercom.showHelpCenter },
    { title: 'Call us', subtitle: 'Speak with an agent', onPress: callZelto },
    { title: 'Text Us', subtitle: 'Message us via SMS', onPress: textZelto },
    { title: 'WhatsApp', subtitle: 'Message us via WhatsApp', onPress: whatsappZelto },
    {
      title: 'Email us',
      subtitle: `Email us at ${settings.supportEmail}`,
      // Wrapped because it needs an argument; the other handlers are passed bare.
      onPress: () => emailZelto(userName),
    },
  ];
  // Handlers are called without arguments and detached from their object, so one that relies on
  // `this` needs a wrapper. `void` drops whatever they return.
  return (
    <View style={styles.list}>
      {options.map(({ onPress, ...option }) => (
        <MenuButtonItem key={option.title} {...option} onPress={() => void onPress()} style={styles.option} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: size.fixed.small },
  option: {
    paddingHorizontal: size.fixed.small,
    borderRadius: size.fixed.small,
    backgroundColor: colors.quarla.functional.black_500,
  },
});
