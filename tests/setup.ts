// A test stands on stand-ins of the phone's services, which it can fill, read and fail.
jest.mock('@/platform/reporting/analyticsSdk');
jest.mock('@/platform/config/buildSettings');
jest.mock('@/platform/system/connectivity');
jest.mock('@/platform/reporting/crashReportSdk');
jest.mock('@/platform/system/device');
jest.mock('@/platform/storage/documentFiles');
jest.mock('@/platform/storage/fileUpload');
jest.mock('@/platform/media/imageCache');
jest.mock('@/platform/media/YouTubePlayer');
jest.mock('@/platform/storage/keyStore');
jest.mock('@/platform/media/Lottie');
jest.mock('@/platform/system/notificationService');
jest.mock('@/platform/storage/persistStorage');
jest.mock('@/platform/media/picturePicker');
jest.mock('@/platform/system/scriptUpdates');
jest.mock('@/platform/media/WebPage');
jest.mock('@/platform/display/windowMetrics');

// As a phone says; without it the navigation takes itself to be on a server, and runs its effects in another order.
Object.assign(globalThis, { navigator: { product: 'ReactNative' } });

// For what hangs only: on a new or a busy machine the first tests wait for the toolkit to be translated.
jest.setTimeout(120_000);

export {};
