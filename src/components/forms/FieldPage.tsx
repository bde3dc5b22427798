import type { ReactNode } from 'react';
import { FormPage, type FormPageProps } from './FormPage';
import { NextButton, type NextButtonProps } from './NextButton';
import { SField } from './SField';

interface FieldPageProps<Result>
  extends Omit<FormPageProps, 'children' | 'button'>,
    Pick<NextButtonProps<Result>, 'loading' | 'onPress' | 'onRequestEnd' | 'option' | 'onOptionPress'> {
  placeholder: string;
  content: string;
  onChangeText: (text: string) => void;
  /** The button's press, for the keyboard. */
  submit: () => unknown;
  /** How the names of the field and of the button begin. */
  testId: string;
  /** Below the field. */
  children?: ReactNode;
}

/** A page that asks for one text. */
export function FieldPage<Result>({
  placeholder,
  content,
  onChangeText,
  loading,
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
  return (
    <FormPage
      {...page}
      button={
        <NextButton
          color={page.color}
          disabled={!content}
          loading={loading}
          onPress={onPress}
          onRequestEnd={onRequestEnd}
          option={option}
          onOptionPress={onOptionPress}
          testId={`${testId}__BUTTON`}
        />
      }
    >
      <SField
        content={content}
        color={contrast}
        secondaryColor={contrast}
        label={page.heading || placeholder}
        placeholder={placeholder}
        autoCapitalize="none"
        autoFocus
        blurOnSubmit={false}
        onChangeText={onChangeText}
        onSubmitEditing={submit}
        testId={`${testId}__FIELD`}
      />
      {children}
    </FormPage>
  );
}
