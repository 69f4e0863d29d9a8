import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { layout } from '@/theme/layout';
import { icons } from '../icons/icons';
import { onFirstTap } from './onFirstTap';
import { StepperButton } from './StepperButton';

interface Props {
  goBackButton?: boolean;
  goNextButton?: boolean;
  /** How far the form has come, from 0 to 100. */
  percent: number;
  isBusy?: boolean;
  /** Shows that the last press on "next" is at work. */
  isRunning?: boolean;
  /** Whether the step may be left forwards. */
  isReady: boolean;
  onNext: () => void;
  /** What "back" does instead of going back one step. */
  onBack?: () => void;
}

/** The round buttons that lead from one step of a form to its neighbours. */
export function StepButtons({
  goBackButton = true,
  goNextButton = true,
  percent,
  isBusy = false,
  isRunning = false,
  isReady,
  onNext,
  onBack,
}: Props) {
  const navigation = useNavigation();
  if (!goBackButton && !goNextButton) return null;
  return (
    <View style={styles.row}>
      {goBackButton && (
        <StepperButton
          accessibilityLabel="Back"
          disabled={isBusy}
          onPress={onFirstTap(onBack ?? navigation.goBack)}
          icon={<icons.navigation.ArrowLeft width="100%" height="100%" />}
        />
      )}
      {goNextButton && (
        <View style={styles.next}>
          <StepperButton
            accessibilityLabel="Next"
            disabled={!isReady || isBusy}
            percent={percent}
            progressTheme="multi2"
            buttonTheme="multi2"
            onPress={onFirstTap(onNext)}
            icon={
              isRunning ? <ActivityIndicator /> : <icons.navigation.ArrowRight width="100%" height="100%" />
            }
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter },
  next: { marginLeft: 'auto' },
});
