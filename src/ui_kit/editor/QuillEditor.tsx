import { useLayoutEffect, useRef } from 'react';
import type { QuillController } from './QuillController';
import './QuillEditor.css';

interface QuillEditorProps {
  controller: QuillController;
  placeholder: string;
  /** What a screen reader calls the field. */
  label?: string;
}

/** Fills its place and scrolls inside it. */
export function QuillEditor({ controller, placeholder, label = placeholder }: QuillEditorProps) {
  const host = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    controller.describe(label, placeholder);
    host.current!.append(controller.element);
    return () => controller.element.remove();
  }, [controller, label, placeholder]);
  return <div ref={host} className="quill-editor" />;
}
