import { Content } from '@/store/records/content';
import { toPlain } from '@/store/records/toPlain';

/** A content as a screen gets it from the store: without the keys that only the server knows. */
export const recordForm = (content: object) => toPlain(Content(content));
