import { StyleSheet, View } from 'react-native';
import { intercom } from '@/api/helpCentre';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import type { VirtualCardDeclineType } from '@/constants/appEnums';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { declineTypesMapper } from './declineTexts';

interface Props {
  /** Closed without one. */
  type: VirtualCardDeclineType | undefined;
  onAction: () => void;
  onClose: () => void;
}

/** What went wrong with a card, and the way on. */
export function DeclineSheet({ type, onAction, onClose }: Props) {
  const copy = type && declineTypesMapper(type);
  function act() {
    onClose();
    onAction();
  }
  return (
    <BottomSheet isVisible={!!copy} onClose={onClose} aria-label={copy?.title ?? 'Card'}>
      {copy && (
        <View style={styles.content}>
          <Text center accessibilityRole="header" style={typo.h7}>
            {copy.title}
          </Text>
          <Text center style={styles.text}>
            {`${copy.text} `}
            <Text accessibilityRole="link" style={styles.link} onPress={intercom.showMessenger}>
              {copy.link.text}
            </Text>
          </Text>
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="gradient-horizontal"
            theme="multi2"
            buttonText={copy.actionButton.text}
            onPress={act}
          />
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="light"
            buttonText={copy.secondaryActionButton.text}
            onPress={onClose}
          />
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular },
  text: { ...typo.p3, color: colors.secondaryText },
  link: { ...typo.p3Bold, color: colors.linkText },
});
