import { isObject } from '../records/fields';

const secretKeys =
  'pwd|confirmPassword|payPwd|pwdToken|token|tmpSecretId|tmpSecretKey|sessionToken|checkCode';
const isSecretKey = new RegExp(`^(${secretKeys})$`, 'i');
const secretInText = new RegExp(`((?:^|[^\\w])"?(?:${secretKeys})"?\\s*[=:]\\s*)("(?:[^"\\\\]|\\\\.)*"|[^&\\s,;}"'#]+)`, 'gi');
const mask = '******';

/** Hides the values of secret keys in any text: an address, a form, a JSON text, an error message. */
export function maskText(text: string): string {
  return text.replace(secretInText, (_, key: string, value: string) => key + (value.startsWith('"') ? `"${mask}"` : mask));
}

/** The same at any depth of a value; what it returns is only for printing. */
export function maskValue(value: unknown): unknown {
  if (typeof value === 'string') return maskText(value);
  if (typeof value === 'bigint') return value.toString();
  if (Array.isArray(value)) return value.map(maskValue);
  if (value instanceof Object && 'toJson' in value && typeof value.toJson === 'function') {
    return maskValue((value.toJson as () => unknown)());
  }
  if (!isObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [key, isSecretKey.test(key) && inner !== null ? mask : maskValue(inner)]),
  );
}
