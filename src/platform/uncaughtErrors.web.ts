import type * as native from './uncaughtErrors';

export const catchUncaught: typeof native.catchUncaught = (report) => {
  const onError = ({ error }: ErrorEvent) => void report(error);
  const onRejection = ({ reason }: PromiseRejectionEvent) => void report(reason);
  window.addEventListener('error', onError);
  window.addEventListener('unhandledrejection', onRejection);
  return () => {
    window.removeEventListener('error', onError);
    window.removeEventListener('unhandledrejection', onRejection);
  };
};
