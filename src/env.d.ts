interface ImportMetaEnv {
  readonly [key: `VITE_${string}`]: string | undefined;
}
