// A test stands on stand-ins of the phone's services, which it can fill, read and fail.
jest.mock('@/platform/analytics');
jest.mock('@/platform/buildSettings');
jest.mock('@/platform/connectivity');
jest.mock('@/platform/crashReports');
jest.mock('@/platform/device');
jest.mock('@/platform/documentFiles');
jest.mock('@/platform/imageCache');
jest.mock('@/platform/keyStore');
jest.mock('@/platform/push');
jest.mock('@/platform/savedState');
jest.mock('@/platform/scriptUpdates');
jest.mock('@/platform/windowMetrics');

// On a new machine the first tests also wait for the toolkit to be translated.
jest.setTimeout(20_000);

export {};
