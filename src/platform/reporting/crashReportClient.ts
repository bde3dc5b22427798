// Named one by one, so that a bundler can leave the rest of the library out.
export { addBreadcrumb, captureException, init, setTag, setUser } from '@sentry/browser';
