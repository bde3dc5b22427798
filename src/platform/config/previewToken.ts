/** Contents are previewed in the browser only. */
export const previewToken: string = '';
