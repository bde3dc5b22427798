import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollViewInstance, TextInput, type ViewInstance } from 'react-native';
import { keyboard } from '@/platform/display/keyboard';

/**
 * When the keyboard makes a scrolling page lower, brings the field in use into view, with `roomBelow` of what follows
 * it. An iPhone would leave it under the keyboard, and Android its button.
 */
export function useFieldInView(roomBelow: number) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const offset = useRef(0);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (keyboard.height() === 0 || !content.current) return;
    // The field of another page cannot be measured against this one, and calls nothing.
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_x, top, _width, height) => {
      const y = Math.min(top, top + height + roomBelow - layout.height);
      if (y > offset.current) scrollView.current?.scrollTo({ y });
    });
  };
  const setOffset = (y: number) => {
    offset.current = y;
  };

  return { scrollView, content, onLayout, setOffset };
}
