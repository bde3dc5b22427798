import { type ReactNode, useState } from 'react';
import { FormPage, type FormPageProps } from './FormPage';
import { NextButton, type NextButtonProps } from './NextButton';
import { SField } from './SField';

interface FieldPageProps<Result>
  extends Omit<FormPageProps, 'children' | 'button'>,
    Pick<NextButtonProps<Result>, 'onRequestEnd' | 'option' | 'onOptionPress'> {
  placeholder: string;
  initialText?: string;
  onChangeText?: (text: string) => void;
  /** The button's press, with what was typed. */
  onPress: (text: string) => Promise<Result>;
  /** The same for the keyboard. */
  submit: (text: string) => unknown;
  /** How the names of the field and of the button begin. */
  testId: string;
  /** Below the field. */
  children?: ReactNode;
}

/** A page that asks for one text. */
export function FieldPage<Result>({
  placeholder,
  initialText = '',
  onChangeText,
  onPress,
  onRequestEnd,
  submit,
  option,
  onOptionPress,
  testId,
  children,
  ...page
}: FieldPageProps<Result>) {
  const contrast = page.color.getContrastColor();
  const [text, setText] = useState(initialText);
  return (
    <FormPage
      {...page}
      button={
        <NextButton
          color={page.color}
          disabled={!text}
          onPress={() => onPress(text)}
          onRequestEnd={onRequestEnd}
          option={option}
          onOptionPress={onOptionPress}
          testId={`${testId}__BUTTON`}
        />
      }
    >
      <SField
        content={text}
        color={contrast}
        secondaryColor={contrast}
        label={page.heading || placeholder}
        placeholder={placeholder}
        autoCapitalize="none"
        autoFocus
        blurOnSubmit={false}
        onChangeText={typed => {
          setText(typed);
          onChangeText?.(typed);
        }}
        onSubmitEditing={() => submit(text)}
        testId={`${testId}__FIELD`}
      />
      {children}
    </FormPage>
  );
}
