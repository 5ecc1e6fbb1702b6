// biome-ignore lint/style/noRestrictedImports: the one place that gives it the store's type
import { useSelector } from 'react-redux';
import type { RootState } from './root-reducer';

/** Reads a value of the store and renders the component again when it changes. */
export const useAppSelector = useSelector.withTypes<RootState>();
