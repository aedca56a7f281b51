/*
 * Draws an empty view to keep things apart; numbers go through `sizeScale`, while strings such as
 * '50%' are used as they are.
 */
import { memo } from 'react';
import { type DimensionValue, View } from 'react-native';

import { sizeScale } from '@/core/utils/sizing';

export type SpacerProps = { width?: DimensionValue; height?: DimensionValue };

const scaled = (size: DimensionValue) => (typeof size === 'number' ? sizeScale(size) : size);

export const Spacer = memo(function Spacer({ width = 0, height = 0 }: SpacerProps) {
  return <View style={{ width: scaled(width), height: scaled(height) }} />;
});
