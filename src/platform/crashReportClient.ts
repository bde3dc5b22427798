export { addBreadcrumb, captureException, init, setTag, setUser } from '@sentry/browser';
