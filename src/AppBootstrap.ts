import { crashReporter } from '@/platform/crashReporter';
import { push } from '@/platform/push';
import { loadTexts } from '@/scopes/App/loadTexts';
import { VelmApp } from '@/scopes/App/VelmApp';
import { initExceptionHandler } from '@/store/errors';

/** Nothing waits for these, and none of them may keep the app from starting. */
initExceptionHandler();
Promise.allSettled([crashReporter.init(), loadTexts(), push.configure()]);

export default VelmApp;
