/*
 * Shows an editable editor and a disabled one, with the latest reported HTML as the result. The
 * button swaps the first editor's content through its ref instead of through a prop.
 */
import { useRef, useState } from 'react';

import { Button } from '@/platform/kit/Button';
import { RichTextEditor } from '@/platform/RichTextEditor';
import type { RichTextEditorHandle } from '@/platform/types';

import { Section } from './Section';

export function EditorSection() {
  // Null until the editor is mounted, hence the optional call in the button.
  const editor = useRef<RichTextEditorHandle>(null);
  // Both editors write here, so the last one to report a change wins.
  const [html, setHtml] = useState('');
  return (
    <Section title="RichTextEditor" result={html}>
      <RichTextEditor
        ref={editor}
        onChange={setHtml}
        placeholder="Nhập vào đây"
        contentCss="font-size: 14px; padding: 8px"
        style={{ borderWidth: 1, borderColor: '#d9dce2' }}
      />
      <Button
        variant="outline"
        onPress={() =>
          editor.current?.replaceHtml(
            '<h1>Buổi 1</h1><p>Ôn <b>chương 1</b><img src=x onerror="parent.document.title=1"></p>',
          )
        }
      >
        Thay nội dung
      </Button>
      <RichTextEditor
        startHtml="<p>Chỉ để đọc</p>"
        isDisabled
        backgroundColor="#ebedf0"
        startHeight={50}
        onChange={setHtml}
      />
    </Section>
  );
}
