/*
 * Creates the Redux store from the root reducer, then the persistor, which takes the finished
 * store; importing this runs both.
 */
import { legacy_createStore } from 'redux';
import { rootReducer } from './rootReducer';
import { createPersistor } from './saving/createPersistor';

export type { RootState } from './known';
export type { RootState as StoreState, StoreAction } from './rootReducer';

export const store = legacy_createStore(rootReducer);

export type AppDispatch = typeof store.dispatch;

export const persistor = createPersistor(store);
