import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native';

import type { HtmlViewProps } from '../types';
import { WebView } from '../WebView';
import { splitBlocks } from './blocks';
import { HtmlPicture } from './HtmlPicture';
import { HtmlTable } from './HtmlTable';
import { type HtmlElement, type HtmlNode, parseSafeHtml } from './safeHtml';
import { needSpace, textStyleOf } from './tagStyles';

type Options = Pick<HtmlViewProps, 'tagStyles' | 'onLinkPress' | 'onPicturePress'> & {
  width: number;
  tableBorders: boolean;
};

const OptionsContext = createContext<Options>({ width: 0, tableBorders: true, onLinkPress: () => {} });

/** More than any notice has, and few enough for a slow phone. */
const MOST_ELEMENTS = 5000;

export function HtmlContent(props: HtmlViewProps) {
  const { html, contentWidth: width, baseStyle, tagStyles, tableBorders = true, onLinkPress, onPicturePress } = props;
  const nodes = useMemo(() => parseSafeHtml(html, MOST_ELEMENTS), [html]);
  const options = useMemo(
    () => ({ width, tagStyles, tableBorders, onLinkPress, onPicturePress }),
    [width, tagStyles, tableBorders, onLinkPress, onPicturePress],
  );
  return (
    <OptionsContext value={options}>
      <View style={{ width }}>
        <Blocks nodes={nodes} style={{ fontSize: 14, ...StyleSheet.flatten(baseStyle) }} />
      </View>
    </OptionsContext>
  );
}

type BlockProps = { element: HtmlElement; style: TextStyle };

/** Text styles don't pass from view to view, so each level hands its own on. */
function Blocks({ nodes, style, space = 10 }: { nodes: HtmlNode[]; style: TextStyle; space?: number }) {
  const { tagStyles } = useContext(OptionsContext);
  return splitBlocks(nodes).map((block, index, blocks) => {
    const marginTop = needSpace(blocks[index - 1], block) ? space : 0;
    if (Array.isArray(block)) {
      return (
        <Text key={index} style={[style, { marginTop }]}>
          <Line nodes={block} style={style} />
        </Text>
      );
    }
    const Draw = drawers[block.tag] ?? Plain;
    return (
      <View key={index} style={{ marginTop }}>
        <Draw element={block} style={{ ...style, ...textStyleOf(block, style, tagStyles) }} />
      </View>
    );
  });
}

function Line({ nodes, style }: { nodes: HtmlNode[]; style: TextStyle }): ReactNode {
  const { tagStyles, onLinkPress } = useContext(OptionsContext);
  return nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    if (node.tag === 'br') return '\n';
    const { href } = node.attributes;
    const own = textStyleOf(node, style, tagStyles);
    return (
      <Text key={index} style={own} {...(href && { role: 'link', onPress: () => onLinkPress(href) })}>
        <Line nodes={node.children} style={{ ...style, ...own }} />
      </Text>
    );
  });
}

const Plain = ({ element, style }: BlockProps) => <Blocks nodes={element.children} style={style} />;

function List({ element, style }: BlockProps) {
  const { start = 1 } = element.attributes;
  const items = element.children.filter((node) => typeof node !== 'string');
  return items.map((item, index) => (
    <View key={index} style={styles.item}>
      <Text style={[style, styles.mark]}>{element.tag === 'ol' ? `${start + index}.` : '•'}</Text>
      <View style={styles.fill}>
        <Blocks nodes={item.tag === 'li' ? item.children : [item]} style={style} space={4} />
      </View>
    </View>
  ));
}

/** A link around a picture or whole paragraphs. */
function BlockLink({ element, style }: BlockProps) {
  const options = useContext(OptionsContext);
  const { href = '' } = element.attributes;
  return (
    <Pressable role="link" onPress={() => options.onLinkPress(href)}>
      <OptionsContext value={{ ...options, onPicturePress: undefined }}>
        <Plain element={element} style={style} />
      </OptionsContext>
    </Pressable>
  );
}

function PictureBlock({ element, style }: BlockProps) {
  const { onPicturePress } = useContext(OptionsContext);
  return <HtmlPicture {...element.attributes} textStyle={style} onPress={onPicturePress} />;
}

function Table({ element, style }: BlockProps) {
  const { width, tableBorders, tagStyles } = useContext(OptionsContext);
  return (
    <HtmlTable
      table={element}
      width={width}
      borders={tableBorders}
      drawCell={(cell) => <Blocks nodes={cell.children} style={{ ...style, ...textStyleOf(cell, style, tagStyles) }} />}
    />
  );
}

function Frame({ element }: BlockProps) {
  const { src, width = 16, height = 9 } = element.attributes;
  return src ? <WebView address={src} style={{ aspectRatio: width / height }} /> : null;
}

const drawers: Record<string, (props: BlockProps) => ReactNode> = {
  a: BlockLink,
  ul: List,
  ol: List,
  table: Table,
  img: PictureBlock,
  iframe: Frame,
  hr: () => <View style={styles.rule} />,
  blockquote: ({ element, style }) => (
    <View style={styles.quote}>
      <Blocks nodes={element.children} style={style} />
    </View>
  ),
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  item: { flexDirection: 'row', marginTop: 4 },
  mark: { minWidth: 20, marginRight: 4, textAlign: 'left' },
  rule: { height: 1, backgroundColor: '#C4C4C4' },
  quote: { borderLeftWidth: 3, borderLeftColor: '#C4C4C4', paddingLeft: 12 },
});
