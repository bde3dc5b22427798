import type { SystemAlert } from '../contracts';

const show = (title: string, text: string) => window.alert(text ? `${title}\n${text}` : title);

export const systemAlert: SystemAlert = {
  show,
  async ask(title, text) {
    show(title, text);
    return false;
  },
};
