/*
 * Offers one button per prompt sheet and opens the chosen one through a shared ref. The buttons,
 * the alerts and the sheet host sit under one store provider, so they read the same state.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { Alerts } from '@/components/alerts/Alerts';
import { BottomSheetV2 } from '@/components/appSheet/BottomSheetV2';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { type BottomSheetName, bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { store } from '@/store/store';
import { size } from '@/theme/size';

/**
 * Each entry is a sheet name and, if needed, the props for it. Where they are left out, open
 * receives undefined as its second argument.
 */
const sheets: [BottomSheetName, object?][] = [
  ['MoveFasterWithBiometrics'],
  ['RateApp'],
  ['NotificationPrompt', { textKey: 'BeOnTime' }],
];

/**
 * The ref is read at the moment of the press, and the optional chain makes a press do nothing
 * while the ref is empty.
 */
export function PromptSheets() {
  return (
    <Provider store={store}>
      <View style={styles.page}>
        <View style={styles.buttons}>
          {sheets.map(([name, props]) => (
            <RoundedButton
              key={name}
              presentation="light"
              buttonText={name}
              onPress={() => bottomSheetRef.current?.open(name, props)}
            />
          ))}
        </View>
        <Alerts />
        <BottomSheetV2 />
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { alignItems: 'center', gap: size.fixed.regular, padding: size.fixed.regular },
});
