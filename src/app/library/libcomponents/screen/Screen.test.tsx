/*
 * Checks which edges are kept for each way of leaving some out. The results keep the order top,
 * bottom, left, right, as they are filtered from that list.
 */
import { edgesOf, type ScreenProps } from './Screen';

test.each<{ props: ScreenProps; edges: string[] }>([
  { props: {}, edges: ['top', 'bottom', 'left', 'right'] },
  { props: { excludeEdges: ['top'] }, edges: ['bottom', 'left', 'right'] },
  { props: { hiddenStatusBar: true }, edges: ['bottom', 'left', 'right'] },
  { props: { excludeEdges: 'all' }, edges: [] },
  { props: { unsafe: true }, edges: [] },
])('keeps the content of $props off $edges', ({ props, edges }) => {
  expect(edgesOf(props)).toEqual(edges);
});
