import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { StepperButton } from '@/components/buttons/StepperButton';
import { icons } from '@/components/icons/icons';
import { useNavigation } from '@/hooks';
import { layout } from '@/theme/layout';

interface Props {
  goBackButton: boolean;
  goNextButton: boolean;
  percent: number;
  isBusy: boolean;
  isRunning: boolean;
  isReady: boolean;
  onNext: () => void;
}

/** The round buttons that lead from one step to its neighbours. */
export function StepButtons({
  goBackButton,
  goNextButton,
  percent,
  isBusy,
  isRunning,
  isReady,
  onNext,
}: Props) {
  const navigation = useNavigation();
  if (!goBackButton && !goNextButton) return null;
  return (
    <View style={styles.row}>
      {goBackButton && (
        <StepperButton
          accessibilityLabel="Back"
          disabled={isBusy}
          onPress={() => navigation.goBack()}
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
            buttonTheme="dual6"
            onPress={onNext}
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
