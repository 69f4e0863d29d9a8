export type Sensor = 'FaceID' | 'TouchID' | 'Biometrics';

export interface Biometrics {
  /** Null when none can be used. Rejects when the question itself fails. */
  sensor(): Promise<Sensor | null>;
  /** Cancelling and not matching both answer false. Rejects only when the facility breaks. */
  prompt(message: string): Promise<{ success: boolean }>;
}
