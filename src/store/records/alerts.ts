import type { ReactElement } from 'react';
import type { NotificationButtonDestinationType, ZeltoNotificationLevel } from '@/constants/appEnums';

export interface AlertButton {
  /** Also tells the buttons of one alert apart. */
  text: string;
  destination?: {
    type: NotificationButtonDestinationType;
    value: string;
    routeParams?: object;
  };
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface InAppAlert {
  level?: ZeltoNotificationLevel;
  icon?: ReactElement;
  title?: string;
  message?: string;
  onPress?: () => void;
  /** Called once it stands in front of the member: not behind another app, and not when another alert took its place before. */
  onSeen?: () => void;
  /** Told whether the member closed the alert. */
  onDismiss?: (byUser: boolean) => void;
  autoDismiss?: boolean;
  manualDismiss?: boolean;
  duration?: number;
  buttons?: AlertButton[];
  isTransparent?: boolean;
}

/** An alert as the store holds it: without its functions, which wait in the reference store under its id. */
export interface StoredAlert extends Omit<InAppAlert, 'onPress' | 'onSeen' | 'onDismiss' | 'buttons'> {
  id: string;
  buttons?: Omit<AlertButton, 'onPress'>[];
}

export interface DeclineAlert {
  /** Which remedy the sheet offers. */
  action: number;
  code: string;
  title: string;
  message: string;
}
