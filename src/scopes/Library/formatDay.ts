import { t } from '@/i18n';

export const formatDay = (date: Date) => t('library:library_dashboard.date', { date });
