/*
 * Builds a popup from two cards, one with a row per action and one with the cancel row. Visibility
 * belongs to the caller: a pressed row runs its callback and nothing more, so that callback must
 * also hide the popup if it is to close. An empty list of actions drops the first card, and a
 * missing onCancel drops the second.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { Modal, type ModalProps } from './Modal';

interface Action {
  /**
   * Also the React key of the row, so two actions in one popup must not share a title.
   */
  title: string;
  action: () => void;
  style?: 'success' | 'danger';
}

export interface ModalPopupProps extends ModalProps {
  actions?: Action[];
  /** Also for the backdrop and the system's back action. Without it only the caller can close the popup. */
  onCancel?: () => void;
  cancelTitle?: string;
}

/**
 * A danger action gets color1 here; one without a style never looks here and is drawn in
 * black_100.
 */
const titleColors = { success: colors.primary.color2, danger: colors.primary.color1 };

/** A list of choices above a separate cancel row. */
export function ModalPopup({
  actions = [],
  onCancel,
  cancelTitle = 'Cancel',
  visible = false,
  ...rest
}: ModalPopupProps) {
  // The rest comes last, so a caller's onBackgroundPress or onRequestClose replaces onCancel on
  // that path, but not in the cancel row.
  return (
    <Modal visible={visible} onBackgroundPress={onCancel} onRequestClose={onCancel} {...rest}>
      <View style={styles.column}>
        {actions.length > 0 && (
          <View style={[styles.card, styles.actions]}>
            {actions.map(({ title, action, style }, index) => (
              <Touchable
                key={title}
                onPress={() => action()}
                style={[styles.row, index > 0 && styles.separated]}
              >
                <Text center style={[typo.button2, { color: style ? titleColors[style] : colors.black_100 }]}>
                  {title}
                </Text>
              </Touchable>
            ))}
          </View>
        )}
        {onCancel && (
          <View style={styles.card}>
            <Touchable onPress={() => onCancel()} style={styles.row}>
              <Text center style={[typo.button2, styles.cancel]}>
                {cancelTitle}
              </Text>
            </Touchable>
          </View>
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  column: {
    alignSelf: 'stretch',
    justifyContent: 'flex-end',
    marginHorizontal: '3%',
    marginBottom: IS_IOS ? '3%' : '1.5%',
  },
  card: { width: '100%', borderRadius: 8, backgroundColor: colors.basic.white },
  actions: { marginBottom: '3%' },
  row: { padding: 20 },
  separated: { borderTopWidth: 1, borderTopColor: colors.gray.regular },
  cancel: { fontWeight: '800' },
});
