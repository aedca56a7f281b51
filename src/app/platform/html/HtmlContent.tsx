/*
 * Draws HTML as native views. The text is parsed into nodes, layOut parts these into paragraphs of
 * runs and elements with a drawer of their own, and drawBlocks draws both. Drawers that hold
 * content go back through Blocks with an adapted Around, so width, depth and text style are handed
 * down the tree, while the handlers and the table setting come by context. A small picture reports
 * its size once it has loaded, which starts the parsing again with that size known.
 */
import { createContext, memo, type ReactNode, useContext, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useOwnPress } from '../kit/ownPress';
import { PlainPressable } from '../kit/Pressable';
import type { HtmlViewProps } from '../types';
import { WebView } from '../WebView';
import { type Block, blocksOf, type Run } from './blocks';
import { gradually } from './gradually';
import { HtmlPicture, LinePicture } from './HtmlPicture';
import { HtmlTable } from './HtmlTable';
import { itemsOf } from './listItems';
import { type HtmlElement, type HtmlNode, type KnownSizes, parseSafeHtml } from './safeHtml';
import { isColumn } from './tableGrid';
import { type Around, linkStyleOf, textStyleOf, within } from './tagStyles';

type Options = Pick<HtmlViewProps, 'onLinkPress' | 'onPicturePress'> & {
  tableBorders: boolean;
  /**
   * Takes sizes by address, as they turn out after loading.
   */
  onSmallPicture: (sizes: KnownSizes) => void;
};

const OptionsContext = createContext<Options>({ tableBorders: true, onLinkPress: () => {}, onSmallPicture: () => {} });

/** Texts can be long: one is drawn anew only when something about it has changed. */
export const HtmlContent = memo(function HtmlContent(props: HtmlViewProps) {
  const { html, contentWidth: width, baseStyle, tagStyles, tableBorders = true, onLinkPress, onPicturePress } = props;
  const [sizes, setSizes] = useState<KnownSizes>({});
  const nodes = useMemo(() => parseSafeHtml(html, sizes), [html, sizes]);
  const options = useMemo(
    () => ({
      tableBorders,
      onLinkPress,
      onPicturePress,
      // Merged into the latest state, since several pictures may load before the next drawing. The
      // new object makes parseSafeHtml run again.
      onSmallPicture: (found: KnownSizes) => setSizes((before) => ({ ...before, ...found })),
    }),
    [tableBorders, onLinkPress, onPicturePress],
  );
  // Kept while its inputs stay the same, because Blocks and the drawers below compare it by
  // identity. The size 14 holds only where baseStyle gives none.
  const around = useMemo((): Around => {
    const style = { fontSize: 14, ...StyleSheet.flatten(baseStyle) };
    return { style, body: style, ground: 'white', width, depth: 0, tagStyles };
  }, [baseStyle, tagStyles, width]);
  return (
    <OptionsContext value={options}>
      <View style={{ width }}>
        <Blocks nodes={nodes} around={around} />
      </View>
    </OptionsContext>
  );
});

type BlockProps = { element: HtmlElement; around: Around };

function Blocks({ nodes, around }: { nodes: HtmlNode[]; around: Around }) {
  // Spares the work only if both props keep their identity; that is why List and Box memoize the
  // Around that they pass on.
  return useMemo(() => drawBlocks(layOut(nodes, around)), [nodes, around]);
}

/**
 * Defined once outside the components, so that HtmlTable can name it among the dependencies of its
 * memos.
 */
const layOut = (nodes: HtmlNode[], around: Around) => blocksOf(nodes, around, isOwn);

/** Without components of their own, paragraphs cost half as much: long tables have thousands. */
const drawBlocks = (all: Block[]) =>
  gradually(
    all.map((block, index, blocks) => {
      const above = blocks[index - 1];
      // Neighbouring margins overlap instead of adding up: 12 below one block and 8 above the next
      // leave 12, not 20. The first block gets none.
      const marginTop = above ? Math.max(above.below, block.above) : 0;
      if ('runs' in block) return drawParagraph(block.runs, block.around, marginTop, index);
      // Needs a drawer to exist: elements are laid out as blocks by isOwn, which asks the same
      // drawerOf.
      const Draw = drawers[drawerOf(block.element)!]!;
      return (
        <View key={index} style={{ marginTop }}>
          <Draw element={block.element} around={block.around} />
        </View>
      );
    }),
  );

function drawParagraph(runs: Run[], around: Around, marginTop = 0, key = 0) {
  const [first] = runs;
  // A single run without link or picture goes straight into the outer Text with its own style,
  // which saves a nested one.
  const isSimple = runs.length === 1 && !first!.href && !first!.picture;
  const style = isSimple ? first!.style : textStyleOf(around);
  return (
    <Text key={key} selectable style={marginTop ? [style, { marginTop }] : style}>
      {isSimple ? first!.text : runs.map((run, index) => <RunText key={index} run={run} />)}
    </Text>
  );
}

/**
 * A component rather than a function like drawParagraph, because it uses hooks and the number of
 * runs varies.
 */
function RunText({ run: { text, style, href, picture } }: { run: Run }) {
  const { onLinkPress } = useContext(OptionsContext);
  const onPress = useOwnPress(href ? () => onLinkPress(href) : undefined);
  return (
    <Text style={style} {...(href && { role: 'link', onPress })}>
      {picture ? <LinePicture {...picture} lineHeight={style.lineHeight} /> : text}
    </Text>
  );
}

const INDENT = 24;
const bullets = ['disc', 'circle', 'square'];

function List({ element, around }: BlockProps) {
  // Unordered lists change their bullet with depth: disc at 0, circle at 1, square from 2 on.
  const usual = element.tag === 'ol' ? '1' : bullets[Math.min(around.depth, 2)]!;
  const items = useMemo(() => {
    // Each level takes the mark's room from the width: 300 becomes 276, then 252 in a list within
    // it.
    const inner = { ...around, depth: around.depth + 1, width: around.width - INDENT };
    return itemsOf(element, usual).map(({ item, mark, nodes }, index) => {
      const own = item ? within(item, inner) : inner;
      return (
        <View key={index} style={styles.item}>
          <Text style={[textStyleOf(own), styles.mark]}>{mark}</Text>
          <View style={styles.fill}>
            <Blocks nodes={nodes} around={own} />
          </View>
        </View>
      );
    });
  }, [element, around, usual]);
  return gradually(items);
}

/** A link around a picture or whole paragraphs. */
function BlockLink({ element, around }: BlockProps) {
  const options = useContext(OptionsContext);
  const { href = '' } = element.attributes;
  // Pictures inside lose their own press handler, so that pressing one follows the link.
  return (
    <PlainPressable role="link" onPress={() => options.onLinkPress(href)}>
      <OptionsContext value={{ ...options, onPicturePress: undefined }}>
        <Blocks nodes={element.children} around={around} />
      </OptionsContext>
    </PlainPressable>
  );
}

function PictureBlock({ element, around }: BlockProps) {
  const { onPicturePress, onSmallPicture } = useContext(OptionsContext);
  return (
    <HtmlPicture
      {...element.attributes}
      room={around.width}
      textStyle={textStyleOf(around)}
      onPress={onPicturePress}
      onSmall={onSmallPicture}
    />
  );
}

function Table({ element, around }: BlockProps) {
  const { tableBorders } = useContext(OptionsContext);
  // The table gets both functions as props, as importing them from here would make the two modules
  // depend on each other.
  return <HtmlTable table={element} around={around} borders={tableBorders} layOut={layOut} draw={drawBlocks} />;
}

function Frame({ element, around }: BlockProps) {
  const { src = '', width, height } = element.attributes;
  // Android shows no PDF within a page.
  if (PDF.test(src)) return <Media element={element} around={around} />;
  const shown = Math.min(width ?? around.width, around.width);
  // With both measures the proportions stay: 800 by 400 in a room of 400 becomes 400 by 200. Known
  // video hosts and frames without a height get 16:9, so 400 by 225; others keep their height.
  const high = width && height ? (shown * height) / width : VIDEO.test(src) || !height ? (shown * 9) / 16 : height;
  return <WebView address={src} style={{ width: shown, height: high }} />;
}

const PDF = /\.pdf(\?|#|$)/i;
const VIDEO = /youtube|vimeo|dailymotion|facebook\.com\/plugins\/video/;
const mediaNames: Record<string, string> = { video: 'Xem video', audio: 'Nghe âm thanh' };

/** Players and documents open outside the text, apart from the videos of which the player is known. */
function Media({ element, around }: BlockProps) {
  const { src = '' } = element.attributes;
  // Takes the id from the usual forms of address: "youtu.be/abc?t=5" gives "abc".
  const video = /(?:youtu\.be\/|youtube\.com\/(?:watch\?v=|shorts\/|embed\/))([\w-]+)/.exec(src)?.[1];
  if (video) {
    // Only the address is kept, so the player fills the width at 16:9. An id has no point in it,
    // so Frame can't take this for a PDF and send it back here.
    const player = { ...element, attributes: { src: `https://www.youtube.com/embed/${video}` } };
    return <Frame element={player} around={around} />;
  }
  const text = PDF.test(src) ? 'Xem tài liệu' : (mediaNames[element.tag] ?? src);
  const link = { text, href: src, style: linkStyleOf(around) };
  return src ? drawParagraph([link], around) : null;
}

/** A block with a colour of its own, or one that is moved in. */
function Box({ element, around }: BlockProps) {
  const { backgroundColor, paddingLeft = 0 } = element.style;
  // Indentation takes at most a fifth of the width: at 400, a padding of 120 becomes 80. With a
  // colour, 12 more on both sides leave 296 for the content.
  const left = Math.min(Number(paddingLeft), around.width / 5);
  const padding = backgroundColor ? BOX_PADDING : 0;
  const inner = useMemo(() => ({ ...around, width: around.width - left - padding * 2 }), [around, left, padding]);
  return (
    <View style={{ backgroundColor, padding, paddingLeft: left + padding }}>
      <Blocks nodes={element.children} around={inner} />
    </View>
  );
}

const BOX_PADDING = 12;

const drawers: Record<string, (props: BlockProps) => ReactNode> = {
  a: BlockLink,
  box: Box,
  ul: List,
  ol: List,
  // One outside of any list.
  li: ({ element, around }) => <List element={{ ...element, tag: 'ul', children: [element] }} around={around} />,
  table: Table,
  img: PictureBlock,
  iframe: Frame,
  video: Media,
  audio: Media,
  embed: Media,
  object: Media,
  oembed: Media,
  hr: () => <View style={styles.rule} />,
  // The 15 are the quote's border of 3 and its left padding of 12.
  blockquote: ({ element, around }) => (
    <View style={styles.quote}>
      <Blocks nodes={element.children} around={{ ...around, width: around.width - 15 }} />
    </View>
  ),
};

/** Nothing for what only holds other things. */
function drawerOf(element: HtmlElement) {
  const { backgroundColor, paddingLeft } = element.style;
  // A table that is merely a column gets no grid; its content is laid out like other text, or in a
  // box if it has a colour or padding.
  const isPlain = element.tag === 'table' && isColumn(element);
  // The tag's drawer goes before the box, so a coloured list is still drawn as a list.
  if (!isPlain && element.tag in drawers) return element.tag;
  return backgroundColor || paddingLeft ? 'box' : undefined;
}

const isOwn = (element: HtmlElement) => !!drawerOf(element);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', marginTop: 4 },
  fill: { flex: 1 },
  mark: { minWidth: INDENT, paddingRight: 6, textAlign: 'right' },
  rule: { height: 1, backgroundColor: '#C4C4C4' },
  quote: { borderLeftWidth: 3, borderLeftColor: '#C4C4C4', paddingLeft: 12 },
});
