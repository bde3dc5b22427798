/** Of all the library's lists. */
export const PAGE_SIZE = 20;

/** How many documents a reply holds. */
export const countDocuments = (reply: unknown) =>
  reply && typeof reply === 'object' && 'documents' in reply && Array.isArray(reply.documents)
    ? reply.documents.length
    : 0;
