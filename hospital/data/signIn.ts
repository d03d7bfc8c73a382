/** What the hospital remembers between the steps of a sign-in, by mobile number unless said otherwise. */
export function createSignIn() {
  return {
    codes: new Map<string, string>(),
    sentCodes: new Map<string, number>(),
    captchas: new Map<string, string>(),
    /** From here on a number gets its next code only for a captcha. */
    codesWithoutCaptcha: 3,
    /** Whose password each token may set. */
    passwordTokens: new Map<string, string>(),
  };
}

/** The businesses that each tenant offers to its new doctors. */
export function createTenantBusinessTypes(): Record<number, string[]> {
  return { 1: ['ZXZL', 'WLZS'], 2: ['ZXZL'] };
}
