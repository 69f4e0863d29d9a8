/*
 * Draws the bottom of the support page: a button that opens the chat messenger, and below it the
 * running app version. When the version hook reports a newer release, a link to the store page
 * appears beside the version.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { intercom } from '@/api/helpCentre';
import { openStorePage } from '@/api/storePage';
import { Button } from '@/components/buttons/Button';
import { PageFooter } from '@/components/page/PageFooter';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useAppVersion } from '@/hooks/support/useAppVersion';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** The way to a person, and the version that the person will ask for. */
export function SupportFooter() {
  // Both values come from one hook, so the version text and the update link rest on the same
  // source.
  const { version, hasUpdate } = useAppVersion();
  // The bottom inset can be 0 on phones without a home indicator. Taking the larger of inset and
  // small spacing keeps a gap there, without adding the two together elsewhere.
  const { bottom } = useSafeAreaInsets();
  return (
    <PageFooter
      hasGradient
      containerStyle={[styles.footer, { paddingBottom: Math.max(bottom, size.fixed.small) }]}
    >
      <Text style={typo.title6}>{'Connect with a human '}</Text>
      <Button
        theme="green"
        size="medium"
        title="Chat with us"
        onPress={() => void intercom.showMessenger()}
        containerStyle={styles.chat}
      />
      <View style={styles.version}>
        <Text style={styles.versionText}>{`ZELTO V${version}`}</Text>
        {hasUpdate && (
          <Touchable hitSlop={size.fixed.extraSmall} onPress={() => void openStorePage()}>
            <Text style={styles.update}>Update</Text>
          </Touchable>
        )}
      </View>
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: size.fixed.extraSmall },
  chat: { width: 160, alignSelf: 'center' },
  version: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  versionText: { ...typo.caption2, color: colors.quarla.functional.black_150 },
  update: { ...typo.caption1, color: colors.orange_100 },
});
