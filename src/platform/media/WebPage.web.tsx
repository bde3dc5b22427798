import type { WebPageProps } from '../contracts';

export const WebPage = (_: WebPageProps) => null;
