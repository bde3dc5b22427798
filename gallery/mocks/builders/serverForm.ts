const CREATED_AT = '2018-05-21T09:12:45.120Z';

export const DATES = { createdAt: CREATED_AT, updatedAt: CREATED_AT };

/** An entry of one of the server's fixed tables, as it stands beside the id that points to it. */
export const labelled = (id: number, label: string) => ({ label, id, createdAt: null, updatedAt: null });

let lastId = 100_000;

/** For whatever a mock or a test gives no id of its own. */
export const nextId = () => ++lastId;
