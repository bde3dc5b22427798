/** Names the content that this page was opened to preview. Read at once: the address changes with the screens. */
export const previewToken: string = new URLSearchParams(window.location.search).get('token') ?? '';
