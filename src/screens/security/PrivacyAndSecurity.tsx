import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { PlainPage } from '@/components/page/PlainPage';
import { ChangePinModal } from '@/components/pin/ChangePinModal';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { Text } from '@/components/primitives/Text';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { CheckPinModal } from './CheckPinModal';
import { type MenuEntry, usePrivacyAndSecurityMenuOptions } from './usePrivacyAndSecurityMenuOptions';

interface PrivacyAndSecurityProps {
  navigation: PinNavigation;
  route: RouteProp<{ PrivacyAndSecurity: { wasChangePinModalOpen?: boolean } | undefined }>;
}

export function PrivacyAndSecurity({ navigation, route }: PrivacyAndSecurityProps) {
  const { wasChangePinModalOpen = false } = route.params ?? {};
  const [isChangingPin, setIsChangingPin] = useState(false);
  const [isCheckingPin, setIsCheckingPin] = useState(false);
  const closeCheckPinModal = () => setIsCheckingPin(false);

  const { securityOptions, privacyOptions, onPinProven } = usePrivacyAndSecurityMenuOptions({
    openChangePinModal: () => setIsChangingPin(true),
    openCheckPinModal: () => setIsCheckingPin(true),
    closeCheckPinModal,
  });

  useEffect(() => riskifiedLogRequest(RISKIFIED_VIEW.PRIVACY_SECURITY), []);

  // The page may still have been open below the PIN reset.
  useEffect(() => {
    if (wasChangePinModalOpen) setIsChangingPin(true);
  }, [route.params]);

  return (
    <PlainPage title="Privacy & Security" alignment="center">
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <MenuSection title="Security" entries={securityOptions} />
        <MenuSection title="Privacy" entries={privacyOptions} />
      </ScrollView>
      <ChangePinModal
        isOpen={isChangingPin}
        navigation={navigation}
        onRequestModalClose={() => setIsChangingPin(false)}
      />
      <CheckPinModal
        isOpen={isCheckingPin}
        navigation={navigation}
        onRequestModalClose={closeCheckPinModal}
        onSuccess={onPinProven}
        onFailure={closeCheckPinModal}
      />
    </PlainPage>
  );
}

function MenuSection({ title, entries }: { title: string; entries: MenuEntry[] }) {
  return (
    <View>
      <Text accessibilityRole="header" style={typo.h7}>
        {title}
      </Text>
      {entries.map(({ id, rightElement, ...entry }) => (
        <MenuButtonItem
          key={entry.title}
          {...entry}
          borderBottom
          rightElement={rightElement}
          showRightActionIcon={!rightElement}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.large, padding: size.fixed.regular, paddingBottom: size.fixed.extraLarge },
});
