/**
 * Types `VITE_` variables as possibly undefined, so their readers need a fallback.
 */
interface ImportMetaEnv {
  readonly [key: `VITE_${string}`]: string | undefined;
}

declare const __APP_VERSION__: string;
