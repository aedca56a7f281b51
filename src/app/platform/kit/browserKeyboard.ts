import type { RefObject } from 'react';
import type { View } from 'react-native';

export const useFocusInside = (_dialog: RefObject<View | null>) => {};
export const useSpaceKey = () => {};
