import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { logError } from '@/api/logger';

/** The list view may hear the size of a row that has just gone, and fails then, outside of any page that could catch it. */
function tellSize(event: LayoutChangeEvent, onLayout: ViewProps['onLayout']) {
  try {
    onLayout?.(event);
  } catch (error) {
    logError(error, { fileName: 'MeasuredRow', functionName: 'tellSize' });
  }
}

/** The view of one row in a list. */
export const MeasuredRow = ({ onLayout, ...view }: ViewProps) => (
  <View {...view} onLayout={(event) => tellSize(event, onLayout)} />
);
