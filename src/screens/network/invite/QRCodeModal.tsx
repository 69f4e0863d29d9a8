import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Barcode } from '@/components/barcodes/Barcode';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { Icon } from '@/components/icons/Icon';
import { useInsets } from '@/components/modals/insets';
import { ModalWindow } from '@/components/modals/ModalWindow';
import { Collapse } from '@/components/panels/Collapse';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { scaleWidth } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface QRCodeModalProps {
  visible: boolean;
  close: () => void;
  url: string;
}

/** The invitation for somebody who stands beside the member. */
export function QRCodeModal({ visible, close, url }: QRCodeModalProps) {
  return (
    <ModalWindow visible={visible} animationType="slide" onRequestClose={close} aria-label="Invite QR Code">
      <Code close={close} url={url} />
    </ModalWindow>
  );
}

function Code({ close, url }: Omit<QRCodeModalProps, 'visible'>) {
  const { top, bottom } = useInsets();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={styles.page}
      contentContainerStyle={{ paddingBottom: Math.max(bottom, size.fixed.regular) }}
    >
      <View style={[styles.block, { paddingTop: top + size.fixed.regular }]}>
        <View style={styles.bar}>
          <Text accessibilityRole="header" style={typo.h7}>
            Invite QR Code
          </Text>
          <CircleButton
            size={ButtonSize.md}
            accessibilityLabel="Close"
            backgroundColor={colors.quarla.functional.black_100}
            onPress={close}
          >
            <Icon type="Feather" name="x" size={16} color={colors.white} />
          </CircleButton>
        </View>
        <Text center style={typo.subtitle3}>
          Present QR code for your invite to scan
        </Text>
        <View style={styles.paper}>
          <Barcode
            kind="QRCODE"
            value={url}
            width={scaleWidth(200)}
            height={scaleWidth(200)}
            label="QR code of your invitation"
            failure="We can’t draw this code. Please share your link."
          />
        </View>
      </View>
      <MoreInfoDrawer />
    </ScrollView>
  );
}

function MoreInfoDrawer() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.info}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.infoHead}>
        <Text style={typo.title4}>More Info</Text>
        <Icon type="Feather" name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} />
      </Touchable>
      <Collapse collapsed={!isOpen} style={styles.infoBody}>
        <Entry title="iOS" text="QR codes can be scanned using your invite’s default ‘camera’ app." />
        <Entry
          title="Android"
          text="Android users need an app like QR Code Reader to scan your invite URL."
        />
      </Collapse>
    </View>
  );
}

const Entry = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.entry}>
    <Text style={typo.title5}>{title}</Text>
    <Text style={typo.cardBody1}>{text}</Text>
  </View>
);

const { black_500 } = colors.quarla.functional;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  block: {
    alignSelf: 'center',
    alignItems: 'center',
    width: '95%',
    gap: size.fixed.regular,
    padding: size.fixed.regular,
    paddingBottom: size.fixed.large,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: black_500,
  },
  bar: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    alignSelf: 'stretch',
  },
  paper: { padding: size.fixed.regular, borderRadius: 12, backgroundColor: colors.white },
  info: { padding: size.fixed.regular },
  infoHead: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingVertical: size.fixed.extraSmall,
  },
  infoBody: { gap: size.fixed.small, paddingTop: size.fixed.extraSmall },
  entry: { gap: 4 },
});
