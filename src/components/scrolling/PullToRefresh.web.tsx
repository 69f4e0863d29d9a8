import { type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';

/** The indicator follows the finger at half its speed, and lets go at this height. */
const ENOUGH = 50;

interface PullToRefreshProps extends Pick<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** These two come from the scroll view, which draws itself inside. */
  style?: ViewStyle;
  children?: ReactNode;
}

const heightOf = (event: unknown) =>
  (event as { nativeEvent: TouchEvent }).nativeEvent.touches[0]?.pageY ?? 0;

/** Whether nothing between the finger and the scroll view has been scrolled down. */
function isAtTop(event: unknown): boolean {
  const { target, currentTarget } = event as { target: Element; currentTarget: Element };
  for (let element: Element | null = target; element && element !== currentTarget; ) {
    if (element.scrollTop > 0) return false;
    element = element.parentElement;
  }
  return true;
}

/** What phones do by themselves. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: PullToRefreshProps) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  function letGo() {
    start.current = undefined;
    setPulled(0);
    if (pulled >= ENOUGH) onRefresh?.();
  }

  const isShown = refreshing || pulled > 0;
  return (
    <View
      style={style}
      onTouchStart={(event) => {
        start.current = isAtTop(event) ? heightOf(event) : undefined;
      }}
      onTouchMove={(event) => {
        if (start.current === undefined) return;
        setPulled(Math.min(ENOUGH, Math.max(0, (heightOf(event) - start.current) / 2)));
      }}
      onTouchEnd={letGo}
      onTouchCancel={() => {
        start.current = undefined;
        setPulled(0);
      }}
    >
      {children}
      {isShown && (
        <View style={[styles.indicator, { top: refreshing ? ENOUGH / 2 : pulled / 2 }]}>
          <ActivityIndicator animating={refreshing || pulled >= ENOUGH} color={colors.secondaryText} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  indicator: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
});
