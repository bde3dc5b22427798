import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollViewInstance, TextInput, type ViewInstance } from 'react-native';
import { keyboard } from '@/platform/display/keyboard';

/**
 * While the keyboard makes a scrolling page lower, brings the field in use into view, with `roomBelow` of what follows
 * it. An iPhone would leave it under the keyboard, and Android its button.
 */
export function useFieldInView(roomBelow: number) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const view = useRef({ offset: 0, height: 0 }).current;

  const showField = () => {
    if (keyboard.height() === 0 || view.height === 0 || !content.current) return;
    // The field of another page cannot be measured against this one, and calls nothing.
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_x, top, _width, height) => {
      const y = Math.min(top, top + height + roomBelow - view.height);
      if (y > view.offset) scrollView.current?.scrollTo({ y });
    });
  };

  // An iPhone's page shrinks while the keyboard slides in, and cannot be scrolled far enough before that has ended.
  const onKeyboardOpened = useEffectEvent(showField);
  useEffect(() => keyboard.onOpened(() => onKeyboardOpened()), []);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    view.height = nativeEvent.layout.height;
    showField();
  };
  const setOffset = (y: number) => {
    view.offset = y;
  };

  return { scrollView, content, onLayout, onFocus: showField, setOffset };
}
