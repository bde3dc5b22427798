import type { ComponentProps, ReactNode } from 'react';
import { SContainer } from '../layout/SContainer';
import { ModalFrame } from './ModalFrame';

interface SModalProps {
  visible?: boolean;
  onDismiss?: (() => void) | null;
  /** A press beside the card asks to be dismissed too, as the back button always does. */
  dismissOnPressOut?: boolean;
  onModalHide?: () => void;
  containerType?: ComponentProps<typeof SContainer>['type'];
  contentStyle?: ComponentProps<typeof SContainer>['style'];
  children?: ReactNode;
}

export function SModal({
  visible = false,
  onDismiss,
  dismissOnPressOut = false,
  onModalHide,
  containerType,
  contentStyle,
  children,
}: SModalProps) {
  const dismiss = () => onDismiss?.();
  return (
    <ModalFrame
      visible={visible}
      onBackButton={dismiss}
      onBackdropPress={dismissOnPressOut ? dismiss : undefined}
      onHide={onModalHide}
    >
      <SContainer type={containerType} style={contentStyle}>
        {children}
      </SContainer>
    </ModalFrame>
  );
}
