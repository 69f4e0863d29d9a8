import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { useByClock } from '@/hooks/app/useByClock';
import { timeLeftUntil } from '@/hooks/generic/useCountDownTimer';
import { typo } from '@/theme/typo';
import type { DateInput } from '@/utils/dates';
import { type CountdownControls, countdownDefaults, countdownTexts } from './countdownTexts';

export interface CountDownTimerProps
  extends Partial<Pick<CountdownControls, 'noLeadingZero' | 'displayActiveUnitsOnly'>> {
  /** Without one nothing shows. The ticking starts when it arrives. */
  targetDate?: DateInput | null;
  textToPrepend?: string;
  textToAppend?: string;
  directionType?: 'row' | 'column';
  intervalMs?: number;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  displayControls?: Partial<CountdownControls>;
  /** Chooses the parts anew at every tick, so that the last hour can look unlike the last week. */
  displayControlFunction?: (target: DateInput) => Partial<CountdownControls>;
  usePageContainer?: boolean;
}

/** In no part, and so the parts can be one text, which is compared at each tick. */
const BETWEEN = '\n';

/** Not `flex: 1`, which on phones has no height in a column that takes its own from what it holds. */
const fill: ViewStyle = { flexGrow: 1, flexShrink: 1 };

export function CountDownTimer({ targetDate, ...rest }: CountDownTimerProps) {
  const end = targetDate ? new Date(targetDate.valueOf()).getTime() : Number.NaN;
  if (!targetDate || Number.isNaN(end)) return null;
  return <Countdown key={end} targetDate={targetDate} {...rest} />;
}

function Countdown({
  targetDate,
  textToPrepend,
  textToAppend,
  directionType = 'row',
  intervalMs = 1000,
  textColor,
  textStyle,
  containerStyle,
  displayControls,
  displayControlFunction,
  usePageContainer = true,
  noLeadingZero = countdownDefaults.noLeadingZero,
  displayActiveUnitsOnly = countdownDefaults.displayActiveUnitsOnly,
}: CountDownTimerProps & { targetDate: DateInput }) {
  const shown = useByClock(() => {
    const own = { ...countdownDefaults, noLeadingZero, displayActiveUnitsOnly };
    const controls = { ...own, ...displayControls, ...displayControlFunction?.(targetDate) };
    return countdownTexts(timeLeftUntil(targetDate), controls).join(BETWEEN);
  }, intervalMs);

  const texts = [textToPrepend, ...shown.split(BETWEEN), textToAppend].filter(Boolean);
  // A phone gives a text no room for a plain blank at its end.
  const content = texts.map((text, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a text is its place; it changes every second
    <Text key={index} style={[typo.c2, textStyle, !!textColor && { color: textColor }]}>
      {text?.replace(/ $/, '\u00a0')}
    </Text>
  ));
  const direction: ViewStyle = { flexDirection: directionType };
  return usePageContainer ? (
    <PageContainer reset accessibilityRole="timer" style={[fill, direction, containerStyle]}>
      {content}
    </PageContainer>
  ) : (
    <View accessibilityRole="timer" style={direction}>
      {content}
    </View>
  );
}
