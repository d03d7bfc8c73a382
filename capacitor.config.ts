import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  appId: 'com.nuvarel.doctor',
  appName: 'Nuvarel',
  webDir: 'dist',
  // Requests go out through the phone's own client, which knows no cross-origin rules.
  plugins: { CapacitorHttp: { enabled: true } },
};

export default config;
