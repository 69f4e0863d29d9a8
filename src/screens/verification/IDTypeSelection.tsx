/*
 * Lets the member pick the kind of document to photograph. Each time the page gains focus it
 * starts a new Vouched session and empties both pictures in the store, so a return from a later
 * page begins afresh. A choice puts the document type in the store first, then goes through the
 * camera check, and only from there on to the capture page, which reads the type from the store.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon } from '@/components/icons/Icon';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useFocusEffect, useNavigation } from '@/hooks/app/navigationHooks';
import { initVouchedIDSession } from '@/hooks/verification/useVouched';
import type { DocumentType } from '@/hooks/verification/vouchedSession';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { checkCameraAccess } from './cameraAccess';
import { SupportLine } from './SupportLine';

/**
 * "as const" keeps the route names as literals, which lets navigate check them, while "satisfies"
 * holds each type to DocumentType. The type also serves as the list key, so it may appear once
 * only.
 */
const options = [
  { optionName: 'Passport', type: 'PASSPORT', navigationRouteName: 'IDVerificationScreen' },
  { optionName: "Driver's License", type: 'DRIVER_LICENSE', navigationRouteName: 'IDVerificationScreen' },
  { optionName: 'Photo ID', type: 'GOVERNMENT_ID', navigationRouteName: 'IDVerificationScreen' },
] as const satisfies { optionName: string; type: DocumentType; navigationRouteName: string }[];

/** Whoever stands here again chooses anew: what was photographed before is of no more use to anybody. */
function forgetPictures(): void {
  // Both pictures go together: a selfie kept from the attempt before would otherwise stand beside
  // a new document.
  store.dispatch({ type: 'SET_ID_IMAGES', idImage: null });
  store.dispatch({ type: 'SET_SELFIE_IMAGES', selfieImage: null });
}

export function IDTypeSelection() {
  const navigation = useNavigation();

  // Runs on focus and not on mount, since this page can stay mounted beneath the capture pages and
  // would then miss the return. The empty dependency list keeps it from running again on every
  // render while focused, which would throw the pictures away.
  useFocusEffect(
    useCallback(() => {
      initVouchedIDSession();
      forgetPictures();
    }, []),
  );

  function choose({ type, navigationRouteName }: (typeof options)[number]) {
    // Stored before the camera is asked for, so the type stays chosen even if the callback below
    // never runs. Another choice simply replaces it.
    store.dispatch({ type: 'SET_DOCUMENT_TYPE', documentType: type });
    void checkCameraAccess(() => {
      // The answer on the camera can come late. If the member has left the page by then, or a
      // second tap has already led on, nothing is opened.
      if (navigation.isFocused()) navigation.navigate(navigationRouteName);
    });
  }

  return (
    <PlainPage alignment="center">
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Text center accessibilityRole="header" style={typo.b1}>
          We need a picture of your ID
        </Text>
        <Text center style={typo.p4}>
          Please select one of the following identity document types.
        </Text>
        <View style={styles.options}>
          {options.map((option) => (
            <Touchable key={option.type} onPress={() => choose(option)} style={styles.option}>
              <Text style={typo.p2}>{option.optionName}</Text>
              <Icon type="Feather" name="chevron-right" size={25} />
            </Touchable>
          ))}
        </View>
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <SupportLine center />
      </SafeAreaView>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  options: { marginTop: size.fixed.regular },
  option: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingVertical: size.fixed.regular,
    borderBottomWidth: 1,
    borderBottomColor: colors.black_500,
  },
  footer: { padding: size.fixed.regular },
});
