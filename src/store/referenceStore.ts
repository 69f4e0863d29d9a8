/** Functions cannot stand in the state store; they wait here, under the id of the record they belong to. */
export const ReferenceStoreKey = { ALERTS: 'ALERTS' } as const;
export type ReferenceStoreKey = (typeof ReferenceStoreKey)[keyof typeof ReferenceStoreKey];

export interface AlertReferences {
  onPress?: () => void;
  onSeen?: () => void;
  onDismiss?: (byUser: boolean) => void;
  /** By the button's text. */
  buttons: Record<string, { onPress?: () => void }>;
}

interface ReferenceStores {
  ALERTS: Record<string, AlertReferences>;
}

const stores: ReferenceStores = { ALERTS: {} };

/** The mutable record of an area, the same one for as long as the app runs. */
export const getReferenceStoreByKey = <Key extends ReferenceStoreKey>(key: Key): ReferenceStores[Key] =>
  stores[key];
