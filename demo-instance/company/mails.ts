import { randomUUID } from 'node:crypto';
import type { Call } from '../http/http.ts';

/** What the link in a mail does, and what its page then says. */
export type FollowLink = () => string;

/** Nothing is sent: whoever runs the demo reads the mails where it was started. */
export function sendMail({ world, origin }: Call, to: string, subject: string, follow: FollowLink) {
  const token = randomUUID();
  world.mails.set(token, follow);
  world.postman(`Mail to ${to}: ${subject} ${origin}/mails/${token}`);
}
