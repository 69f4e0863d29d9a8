/*
 * Shows a small box over a dimmed backdrop: logo, title, text and one button, from top to bottom.
 * The caller owns `visible`, and the notice keeps no state of its own. Whether there is a logo
 * decides both the cross and the space at the top of the box.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { backdrops } from '@/theme/shades';
import { typo } from '@/theme/typo';
import { Button } from '../buttons/Button';
import { ButtonClose } from '../buttons/ButtonClose';
import type { ButtonThemeName } from '../buttons/buttonThemes';
import { ModalWindow } from '../modals/ModalWindow';
import { Image, type ImageProps } from '../primitives/Image';
import { Text } from '../primitives/Text';

export interface ModalNoticeProps {
  /**
   * Left out, it means hidden, unlike in `ModalArticle`, where it means shown.
   */
  visible?: boolean;
  title?: string;
  /** In place of the title. */
  titleComponent?: ReactNode;
  /**
   * Its line is drawn even without a text, so the margin above the button stays.
   */
  text?: string;
  /** With a logo there is no cross: only the button closes the notice. */
  logo?: ImageProps['source'];
  /**
   * Applied after the default 54 by 54, so it can change the size.
   */
  logoImageStyle?: StyleProp<ImageStyle>;
  logoContainerStyle?: StyleProp<ViewStyle>;
  buttonText?: string;
  buttonTheme?: ButtonThemeName;
  /**
   * The button, the cross and the window's own request to close all call this. It has to make the
   * caller clear `visible`, or the notice stays.
   */
  close?: () => void;
}

/** A centred notice with a single button. */
export function ModalNotice({
  visible,
  title = 'Redemption Notice',
  titleComponent,
  text,
  logo,
  logoImageStyle,
  logoContainerStyle,
  buttonText = 'Got it',
  buttonTheme = 'primary3',
  close,
}: ModalNoticeProps) {
  // The cross begins 4 from the top with a size of 28, and 4 + 28 = 32, so the larger padding
  // starts the title below it. With a logo there is no cross to clear and 22 is enough.
  return (
    <ModalWindow visible={!!visible} transparent animationType="none" onRequestClose={close}>
      <View style={styles.backdrop}>
        <View style={[styles.box, { paddingTop: logo ? 22 : 32 }]}>
          {!!logo && (
            <View style={[styles.logo, logoContainerStyle]}>
              <Image source={logo} style={[styles.logoPicture, logoImageStyle]} />
            </View>
          )}
          {titleComponent || <Text style={[typo.label1, styles.title]}>{title}</Text>}
          <Text center style={styles.text}>
            {text}
          </Text>
          <Button size="medium" theme={buttonTheme} title={buttonText} onPress={close} />
          {!logo && <ButtonClose size={28} onPress={close} style={styles.close} />}
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * A logo radius of 100 is far more than half of 54, so the picture is cut to a circle.
 */
const styles = StyleSheet.create({
  backdrop: { ...layout.center, flex: 1, paddingVertical: '4%', backgroundColor: backdrops.notice },
  box: {
    width: '85%',
    alignItems: 'center',
    paddingHorizontal: '8%',
    paddingBottom: 24,
    borderRadius: 14,
    borderWidth: 1,
    backgroundColor: colors.white,
  },
  logo: { borderRadius: 100, overflow: 'hidden', marginBottom: 14 },
  logoPicture: { width: 54, height: 54 },
  title: { marginBottom: 14 },
  text: { ...bodyFont, fontSize: 15, lineHeight: 20, marginBottom: 18 },
  close: { position: 'absolute', top: 4, right: 4 },
});
