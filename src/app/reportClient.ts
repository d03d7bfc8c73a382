/** The part of the error-report client that the app uses; a chunk of its own, fetched when reporting starts. */
export { captureException, init, setUser } from '@sentry/browser';
