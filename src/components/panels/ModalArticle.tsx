/*
 * Shows an optional picture and the caller's content in one scrolling column inside a modal
 * window. The caller owns `visible`; `close` merely asks for a change and reaches the window, the
 * cross and the content's top-level elements. The safe area provider sits inside the window, so
 * the insets are taken from there and not from the screen below.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '@/theme/colors';
import { ButtonClose } from '../buttons/ButtonClose';
import { ModalWindow } from '../modals/ModalWindow';
import { Image, type ImageProps } from '../primitives/Image';

export interface ModalArticleProps {
  visible?: boolean;
  /** Also handed to every child, so that the article's own buttons can close it. */
  close?: () => void;
  /** The header picture. */
  image?: ImageProps['source'];
  /** Not drawn: the content carries its own heading. */
  title?: string;
  subtitle?: string;
  children?: ReactNode;
}

/** A full-screen article that slides in from the bottom. */
export function ModalArticle({ visible = true, close, image, title, children }: ModalArticleProps) {
  // Text and other plain children pass unchanged, as they can't take props. Elements nested
  // deeper, also those in a fragment, don't get `close`. The cross comes last in the column so
  // that it lies over the picture, and it scrolls away with the content.
  return (
    <ModalWindow visible={visible} animationType="slide" onRequestClose={close} aria-label={title}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.page}>
          <ScrollView showsVerticalScrollIndicator={false}>
            <View style={styles.column}>
              {!!image && (
                <View style={styles.picture}>
                  <Image source={image} style={styles.image} resizeMode="cover" />
                </View>
              )}
              {Children.map(children, (child) =>
                isValidElement<{ close?: () => void }>(child) ? cloneElement(child, { close }) : child,
              )}
              <ButtonClose onPress={close} style={styles.close} />
            </View>
          </ScrollView>
        </SafeAreaView>
      </SafeAreaProvider>
    </ModalWindow>
  );
}

/**
 * `close` is placed from the column's top edge, where the padding of 40 keeps the content below
 * it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  column: { alignItems: 'center', paddingTop: 40, paddingHorizontal: '4%', backgroundColor: colors.white },
  close: { position: 'absolute', top: 0, right: 15 },
  picture: {
    width: '100%',
    height: 200,
    marginBottom: 20,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
  },
  image: { width: '100%', height: '100%' },
});
