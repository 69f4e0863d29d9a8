/*
 * Wraps a row in a popover that opens by itself to explain one funding problem. Two timers lead up
 * to it, one started by the problem and its situation, the other by the page gaining focus. Their
 * results are combined with the caller's permission and the kinds already closed according to the
 * store. An effect then turns each change of that visibility into a toggle of the popover.
 * Following the tip hides it for now, whereas dismissing it records its kind in the store for this
 * transaction type.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { innerAction } from '@/components/lists/innerAction';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { Popover, type PopoverHandle } from '@/components/tooltips/Popover';
import type { TransactionType } from '@/constants/appEnums';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import type { TransactionValidationError } from '@/hooks/funding/transactionValidations';
import { useAnnouncement } from '@/hooks/generic/useAnnouncement';
import { setValidationErrorShown } from '@/store/slices/validationErrors';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Both timers use this wait and run side by side, so the tip follows the later of the two and not
 * their sum.
 */
const SETTLED_AFTER_MS = 500;

interface FundingProblemTipProps {
  transactionType: TransactionType;
  problem?: TransactionValidationError;
  isAllowed: boolean;
  /** The tip that the member has followed comes back when one of these changes. */
  situation: unknown[];
  position: 'top' | 'bottom';
  onPress: (problem: TransactionValidationError) => void;
  /** What the problem's further button does, if it has one. */
  onButtonPress: (problem: TransactionValidationError) => void;
  children: ReactNode;
}

/** Explains what is wrong with the funding, beside the row that shows it. Each kind of problem can be closed for good. */
export function FundingProblemTip({
  transactionType,
  problem,
  isAllowed,
  situation,
  position,
  onPress,
  onButtonPress,
  children,
}: FundingProblemTipProps) {
  const isFocused = useIsFocused();
  // May be undefined for a transaction type, which counts as nothing closed so far.
  const shownBefore = useSelector(
    ({ validationErrors }: RootState) => validationErrors.validationErrorsShown[transactionType],
  );
  const [isWanted, setIsWanted] = useState(false);
  const [isSettled, setIsSettled] = useState(false);
  const popover = useRef<PopoverHandle>(null);
  // The popover is driven by toggle alone, so its present side has to be remembered here. A ref
  // does that without causing a render.
  const isOpen = useRef(false);

  // Watches the kind of problem and not the object, so a new object of the same kind does not
  // restart the wait. The entries of situation are spread into the dependencies: their number must
  // stay the same between renders, and an object built anew on each render would restart the timer
  // each time. isWanted is not reset when the problem goes away, which is why isVisible tests for
  // the problem again.
  useEffect(() => {
    if (!isAllowed || !problem) return;
    const timer = setTimeout(() => setIsWanted(true), SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isAllowed, problem?.type, ...situation]);

  useEffect(() => {
    // Losing focus hides the tip at once; coming back starts a fresh wait.
    if (!isFocused) return setIsSettled(false);
    // A page that slides in would leave the tip beside its row.
    const timer = setTimeout(() => setIsSettled(true), SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);

  const isVisible = isWanted && isSettled && isAllowed && !!problem && !shownBefore?.includes(problem.type);
  useAnnouncement(isVisible ? [problem.title, problem.message].filter(Boolean).join('. ') : '');
  // On the first run both sides are false, so nothing is toggled. Without the comparison a toggle
  // would open a popover that should be shut.
  useEffect(() => {
    if (isVisible === isOpen.current) return;
    isOpen.current = isVisible;
    popover.current?.toggle();
  }, [isVisible]);

  // Clearing isOpen first keeps the two sides equal when isVisible turns false, so the effect does
  // not toggle the dismissed popover again.
  function dismiss() {
    isOpen.current = false;
    setIsWanted(false);
    store.dispatch(setValidationErrorShown(transactionType, problem?.type));
  }
  // Leaves isOpen as it is, unlike dismiss, so the effect sees a difference and toggles the
  // popover shut. Nothing is stored, so the same kind of problem can show again.
  const follow = (open: () => void) => () => {
    setIsWanted(false);
    open();
  };

  // A label alone is not enough here: the problem must also carry a buttonLocation.
  const hasButton = !!problem?.button && !!problem.buttonLocation;

  return (
    <Popover
      ref={popover}
      position={position}
      offset={24}
      backgroundColor={black_100}
      containerStyle={styles.box}
      onDismiss={dismiss}
      popover={
        problem && (
          <Touchable
            {...(hasButton &&
              innerAction(
                problem.button ?? '',
                follow(() => onButtonPress(problem)),
              ))}
            onPress={follow(() => onPress(problem))}
            style={styles.row}
          >
            <View style={styles.texts}>
              {!!problem.title && <Text style={styles.title}>{problem.title}</Text>}
              <Text style={styles.message}>{problem.message}</Text>
              {hasButton && (
                <View style={styles.button}>
                  <RoundedButton
                    size="button3"
                    presentation="light"
                    buttonText={problem.button ?? ''}
                    onPress={follow(() => onButtonPress(problem))}
                  />
                </View>
              )}
            </View>
            <Icon type="FontAwesome" name="angle-right" size={24} color={black_350} />
          </Touchable>
        )
      }
    >
      {children}
    </Popover>
  );
}

/**
 * The component above can use these names because it reads them only when it renders, after the
 * module has run. The style sheet reads them at once and so has to stay below.
 */
const { black_100, black_350, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  box: { paddingVertical: size.fixed.small, paddingHorizontal: size.fixed.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.small },
  texts: { flex: 1 },
  title: { ...typo.title5, color: white, marginBottom: 3 },
  message: { ...typo.subtitle4, color: black_350 },
  button: { marginTop: size.fixed.extraSmall },
});
