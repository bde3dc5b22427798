import { type ComponentProps, useState } from 'react';
import { t } from '@/i18n';
import { UIconToggle } from '../buttons/UIconToggle';
import { SField } from './SField';

interface PasswordFieldProps extends Omit<ComponentProps<typeof SField>, 'icon' | 'secureTextEntry'> {
  iconTestId?: string;
}

/** Hides what is typed until its icon is switched on. */
export function PasswordField({ iconTestId, ...field }: PasswordFieldProps) {
  const [isShown, setIsShown] = useState(false);
  const label = field.label ?? t('authentication:forgotten_password.header');
  return (
    <SField
      autoCapitalize="none"
      blurOnSubmit={false}
      {...field}
      label={label}
      secureTextEntry={!isShown}
      icon={<UIconToggle name="show" label={label} onPress={setIsShown} testId={iconTestId} />}
    />
  );
}
