import { type ReactNode, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/theme/colors';
import { Ground, type GroundName, useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import { Icon } from '../icons/Icon';
import { useInsets } from './insets';
import { SlidingModal, type SlidingModalProps } from './SlidingModal';
import { TapArea } from './TapArea';

interface SheetProps {
  children?: ReactNode;
  withHandle?: boolean;
  /** Above and below the body; never scrolled. */
  fixedHeader?: ReactNode;
  fixedFooter?: ReactNode;
  /** May grow to the whole window instead of 90% of it, and has no handle. */
  coverScreen?: boolean;
  resetTop?: boolean;
  /** Cuts content that is too high instead of scrolling it. */
  setFixedView?: boolean;
  showScrollIndicator?: boolean;
  scrollContainerStyle?: StyleProp<ViewStyle>;
  safeAreaViewStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export interface BottomSheetProps extends SheetProps, Omit<Partial<SlidingModalProps>, 'children' | 'style'> {
  isVisible: boolean;
  /**
   * Called when the member closes the sheet, and once more when the sheet has left the screen, whatever hid
   * it. Two sheets that follow each other therefore need a state of their own each.
   */
  onClose: () => void;
  modalContainerStyle?: StyleProp<ViewStyle>;
  /** Its content has a button that closes it. */
  hasWayOut?: boolean;
  /** Changes nothing: a sheet can always be swiped away. */
  enablePanDownToClose?: boolean;
  /** Changes nothing: a sheet always slides. */
  animationType?: string;
  /** What it is painted with. A sheet is light, also over a dark page, unless this says otherwise. */
  ground?: GroundName;
}

/** A sheet as high as its content, which scrolls when it would not fit. */
export function BottomSheet({
  isVisible,
  onClose,
  modalContainerStyle,
  enablePanDownToClose: _always,
  animationType: _slides,
  hasClose = false,
  hasWayOut = hasClose,
  ground = 'light',
  'aria-label': label,
  children,
  ...rest
}: BottomSheetProps) {
  return (
    // The window and the sheet in it each take their own from the other properties.
    <SlidingModal
      isVisible={isVisible}
      backdropOpacity={0.5}
      animationOutTiming={150}
      onSwipeComplete={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      onModalHide={onClose}
      hasClose={hasWayOut}
      aria-label={label}
      style={modalContainerStyle}
      {...rest}
    >
      <Ground name={ground}>
        <Sheet {...rest} onClose={hasClose ? onClose : undefined}>
          {children}
        </Sheet>
      </Ground>
    </SlidingModal>
  );
}

/** Mounted anew each time the sheet opens, so that each time it is measured anew. */
function Sheet({
  onClose,
  children,
  withHandle = true,
  safeAreaViewStyle,
  fixedHeader,
  fixedFooter,
  coverScreen = false,
  resetTop = false,
  setFixedView = false,
  showScrollIndicator = false,
  scrollContainerStyle,
  containerStyle,
}: SheetProps & { onClose?: () => void }) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useInsets();
  const ground = useGround();
  const [measured, setMeasured] = useState(0);

  const limit = coverScreen ? height : 0.9 * height;
  const isScrolling = !setFixedView && measured >= limit;
  // Only a sheet over the whole window reaches the status bar.
  const statusBar = isScrolling && coverScreen ? top : 0;
  const inset = {
    padding: INSET,
    paddingTop: (resetTop ? 0 : INSET) + statusBar,
    paddingBottom: Math.max(INSET, bottom),
  };

  return (
    <View style={[{ backgroundColor: ground.page }, !coverScreen && styles.rounded, safeAreaViewStyle]}>
      {!coverScreen && withHandle && (
        <View style={[styles.handle, { backgroundColor: HANDLES[ground.name] }]} />
      )}
      <View
        onLayout={({ nativeEvent }) => {
          // It fills its limit from then on, so a scrolling sheet says nothing about its content.
          if (!isScrolling) setMeasured(nativeEvent.layout.height + 20);
        }}
        style={[
          inset,
          isScrolling && { height: limit },
          containerStyle,
          !isScrolling && { maxHeight: limit },
        ]}
      >
        <View>{fixedHeader}</View>
        {setFixedView ? (
          children
        ) : (
          // Also while everything fits: a content that moved into another tree would lose what has been typed in it.
          <ScrollView
            scrollEnabled={isScrolling}
            showsVerticalScrollIndicator={showScrollIndicator}
            style={coverScreen ? styles.fill : styles.body}
            contentContainerStyle={isScrolling && scrollContainerStyle}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
          >
            <TapArea>{children}</TapArea>
          </ScrollView>
        )}
        <View>{fixedFooter}</View>
      </View>
      {onClose && (
        <Icon
          type="AntDesign"
          name="close"
          size={18}
          color={colors.basic.white}
          containerStyle={[styles.close, { top: 20 + statusBar }]}
          aria-label="Close"
          onPress={onClose}
        />
      )}
    </View>
  );
}

const INSET = size.fixed.medium;
const HANDLES = { light: colors.gray.medium, dark: colors.quarla.functional.black_150 };

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  // Keeps the footer at the bottom of a sheet that is higher than its content.
  fill: { flexGrow: 1, flexShrink: 1 },
  rounded: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  handle: {
    alignSelf: 'center',
    width: '27%',
    height: 5,
    marginTop: 5,
    borderRadius: 10,
  },
  close: {
    position: 'absolute',
    right: 22,
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: colors.black_100,
  },
});
