/** The build settings that lead the app to the company at an origin. */
export const settingsFor = (origin: string) => ({
  API_ORIGIN: origin,
  WEB_ORIGIN: origin,
  IMAGE_ORIGIN: origin,
  STORAGE_ORIGIN: origin,
  CENTRAL_ORIGIN: origin,
});
