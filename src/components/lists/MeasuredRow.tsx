import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { logError } from '@/api/logger';

/**
 * The view of one row. The list view may hear the size of a row that has just gone, and fails then, outside of any page that
 * could catch it.
 */
export function MeasuredRow({ onLayout, ...view }: ViewProps) {
  const measured = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch (error) {
      logError(error, { fileName: 'MeasuredRow', functionName: 'measured' });
    }
  };
  return <View {...view} onLayout={measured} />;
}
