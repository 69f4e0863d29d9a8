export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface System {
  /** Hands an address to the phone. Callers go through `openExternal`, which checks the scheme. */
  openUrl(url: string): Promise<void>;
  /** Whether an app on the phone takes the address. Schemes other than the web's must be named in the app's configuration. */
  canOpenUrl(url: string): Promise<boolean>;
  /** The address that started the app, if one did. */
  launchUrl(): Promise<string | null>;
  /** Addresses of the app's own schemes that reach the app while it runs. */
  onAddress(handler: (url: string) => void): () => void;
  openSettings(): Promise<void>;
  /** The phone's notification settings for the app; on Android those of one channel. */
  openNotificationSettings(channelId?: string): Promise<void>;
  dialog(
    title: string | undefined,
    message: string | undefined,
    buttons?: DialogButton[],
    options?: { cancelable?: boolean; onDismiss?: () => void },
  ): void;
  /** Whether the member has the app in front of them, and not another one. */
  isActive(): boolean;
  /** By the time the handler hears of it, `isActive` says the same. */
  onAppState(handler: (state: 'active' | 'background' | 'inactive') => void): () => void;
  /** Android's back button; the handler answers whether it took the press. */
  onHardwareBack(handler: () => boolean): () => void;
  dismissKeyboard(): void;
}
