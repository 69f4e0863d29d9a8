// biome-ignore lint/style/noRestrictedImports: this is the one that the others import
import { useDispatch as useAnyDispatch } from 'react-redux';
import type { AppDispatch } from './store';

/** Knows the store's actions: one that is misspelt, or lacks a field, does not compile. */
export const useDispatch = useAnyDispatch.withTypes<AppDispatch>();
