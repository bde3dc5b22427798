const ORIGINS = ['API_ORIGIN', 'WEB_ORIGIN', 'IMAGE_ORIGIN', 'STORAGE_ORIGIN', 'CENTRAL_ORIGIN'];

let isTold = false;

/** A name that is misspelt or forgotten would show only when the app finds no server. */
export function tellOfUnsetOrigins() {
  const unset = ORIGINS.filter(name => !process.env[name]);
  if (unset.length && !isTold)
    console.log(`Not set, so that the app asks example hosts: ${unset.join(', ')}.`);
  isTold = true;
}
