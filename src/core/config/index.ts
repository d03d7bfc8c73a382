export { ConfigGlobal } from './ConfigGlobal';
export { NvrSharePreference } from './NvrSharePreference';
export { session } from './session';
export { CommonStrings, LocalCacheNames } from './texts';
