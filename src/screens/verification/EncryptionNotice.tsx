/*
 * Draws a lock beside a fixed sentence on encryption, with no props and no state, so it can be
 * placed on a page as it is.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Stands where documents are asked for. */
export const EncryptionNotice = () => (
  <View style={styles.row}>
    <Icon type="MaterialCommunityIcons" name="lock" size={23} color={colors.black_300} />
    <Text style={styles.text}>
      We use AES 256 encryption and Transport Layer Security to help keep your sensitive data safe.
    </Text>
  </View>
);

/**
 * flex: 1 gives the sentence the width that the lock leaves, so that it wraps inside the row.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    marginBottom: size.fixed.small,
  },
  text: { ...typo.p6, flex: 1, color: colors.black_300 },
});
