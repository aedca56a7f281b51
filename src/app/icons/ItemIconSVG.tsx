import { type ComponentType, type PropsWithChildren, useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect, Svg } from 'react-native-svg';

import { Box } from '@/platform/kit/Box';
import { type ColorToken, colorOf } from '@/platform/kit/theme';

import { drawingFor } from './catalogue';
import type { Shape } from './drawing';

// The library's types for the browser leave out the children.
const Definitions = Defs as ComponentType<PropsWithChildren>;

type Props = {
  /** The text that the icon stands beside, as it is shown. */
  title?: string;
  color?: string;
  width?: number;
  height?: number;
};

/** The picture of a function, a button or a status, found by its text; a folder for a text without one. */
export function ItemIconSVG({ title, color, width, height }: Props) {
  const { size, viewBox, clip, topMargin, shapes, ...colors } = drawingFor(title);
  // In a browser the whole page shares its ids.
  const clipId = useId();

  const mainColor = colors.fixedColor ?? (color || colors.color);
  const parts = shapes.map((shape, index) => <Part key={index} shape={shape} mainColor={mainColor} />);
  const picture = (
    <Svg {...size(width, height)} viewBox={viewBox} fill="none">
      {clip ? <G clipPath={`url(#${clipId})`}>{parts}</G> : parts}
      {clip && (
        <Definitions>
          <ClipPath id={clipId}>
            <Rect x={clip[0]} y={clip[1]} width={clip[2]} height={clip[3]} />
          </ClipPath>
        </Definitions>
      )}
    </Svg>
  );
  return topMargin ? <Box mt={topMargin}>{picture}</Box> : picture;
}

function Part({ shape, mainColor = 'black' }: { shape: Shape; mainColor?: ColorToken }) {
  const paint = paintOf(shape, mainColor);
  if ('d' in shape) return <Path d={shape.d} {...paint} />;
  if ('circle' in shape) {
    const [cx, cy, r] = shape.circle;
    return <Circle cx={cx} cy={cy} r={r} {...paint} />;
  }
  const [x, y, width, height, rx] = shape.rect;
  return <Rect x={x} y={y} width={width} height={height} rx={rx} {...paint} />;
}

function paintOf({ line, edge, round, opacity, fillOpacity, ...colors }: Shape, mainColor: ColorToken) {
  const color = colorOf(colors.color ?? mainColor);
  const cap = round ? ('round' as const) : undefined;
  if (line) return { fill: 'none', stroke: color, strokeWidth: line, strokeLinecap: cap, strokeLinejoin: cap };
  const filled = { fill: color, fillOpacity, opacity };
  if (!edge) return filled;
  const stroke = colors.edgeColor ? colorOf(colors.edgeColor) : color;
  return { ...filled, stroke, strokeWidth: edge, strokeLinejoin: 'round' as const };
}
