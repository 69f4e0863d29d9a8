import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getReferenceStoreByKey, ReferenceStoreKey } from '@/store/referenceStore';
import { type RootState, store } from '@/store/store';
import { Alert } from './Alert';

/** Shows the alert that the store holds, joined with its functions. Drawn once, at the root. */
export function Alerts() {
  const alert = useSelector((state: RootState) => state.alerts.alert);

  // What a closed or replaced alert left behind. Read anew: the next alert may be on its way already.
  useEffect(() => {
    const references = getReferenceStoreByKey(ReferenceStoreKey.ALERTS);
    const current = store.getState().alerts.alert?.id;
    for (const id of Object.keys(references)) if (id !== current) delete references[id];
  }, [alert]);

  if (!alert) return null;
  const references = getReferenceStoreByKey(ReferenceStoreKey.ALERTS)[alert.id];
  return (
    <Alert
      {...alert}
      onPress={references?.onPress}
      onSeen={references?.onSeen}
      onDismiss={references?.onDismiss}
      buttons={alert.buttons?.map((button) => ({
        ...button,
        onPress: references?.buttons[button.text]?.onPress,
      }))}
    />
  );
}
