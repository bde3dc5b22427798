import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { UIconTouchable } from '../buttons/UIconTouchable';
import { SField } from './SField';

const icon = <UIconTouchable name="show" label="Show" />;

test('a field shows what its screen holds, and reports what is typed', async () => {
  const onChangeText = jest.fn();
  const ref = createRef<TextInputInstance>();
  await render(<SField ref={ref} content="Ada" placeholder="First name" onChangeText={onChangeText} />);
  const input = screen.getByLabelText('First name');
  await fireEvent.changeText(input, 'Adam');
  expect(onChangeText).toHaveBeenCalledWith('Adam');
  expect(input.props.value).toBe('Ada');
  expect(typeof ref.current?.focus).toBe('function');
});

test.each([
  ['ghost', '#ED253AFF', false],
  ['full', '#222A34FF', true],
] as const)('an error on a %s field', async (appearanceType, color, hasIcon) => {
  await render(<SField error icon={icon} appearanceType={appearanceType} placeholder="E-mail" />);
  expect(StyleSheet.flatten(screen.getByLabelText('E-mail').props.style).color).toBe(color);
  expect(screen.queryByRole('button', { name: 'Show' }) !== null).toBe(hasIcon);
});
