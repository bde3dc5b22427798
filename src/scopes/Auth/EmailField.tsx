import type { ComponentProps } from 'react';
import { SField } from '@/components/forms/SField';
import { t } from '@/i18n';

export const EmailField = (field: ComponentProps<typeof SField>) => (
  <SField
    placeholder={t('common:field.placeholder.email')}
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    blurOnSubmit={false}
    {...field}
  />
);
