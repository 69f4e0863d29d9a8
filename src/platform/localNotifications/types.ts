export interface LocalNotification {
  channelId: string;
  title?: string;
  body?: string;
  /** Shown as an attachment on iOS, which opens large, and small at the side on Android. */
  picture?: string;
  smallIcon: string;
  pressActionId: string;
  data: Record<string, string>;
}

export interface LocalNotifications {
  /** May be called again for a channel that exists. Resolves to the channel's id. */
  ensureChannel(id: string, name: string): Promise<string>;
  display(notification: LocalNotification): Promise<void>;
  /** Also a tap that came before anybody listened, such as the one that started the app. */
  onPress(handler: (data?: Record<string, string>) => void): () => void;
  /** Takes the app's notifications from the phone's list, the push service's too. */
  dismissAll(): Promise<void>;
  /** On iPhones' icons; Android's go by the notifications in its list. */
  setBadge(count: number): Promise<void>;
}
