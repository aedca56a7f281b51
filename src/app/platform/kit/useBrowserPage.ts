import type { ViewProps } from 'react-native';

/** Phones have no page titles, and their screen readers find a new screen's heading by themselves. */
export const useBrowserPage = (_title: string): ViewProps => ({});
