import type { RefObject } from 'react';
import type { TextInputProps, View } from 'react-native';

export const useFocusInside = (_dialog: RefObject<View | null>) => {};
export const useSpaceKey = () => {};
export const keepCaret: TextInputProps['onChange'] = undefined;
