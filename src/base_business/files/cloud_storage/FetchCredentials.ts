/** The short-lived keys of one registration, as the storage client asks for them. */
export class FetchCredentials {
  constructor(
    readonly secretId: string,
    readonly secretKey: string,
    readonly sessionToken: string,
    /** In seconds, like the expiry. */
    readonly startTime: number,
    readonly expiredTime: number,
  ) {}

  fetchSessionCredentials() {
    return {
      TmpSecretId: this.secretId,
      TmpSecretKey: this.secretKey,
      SecurityToken: this.sessionToken,
      StartTime: this.startTime,
      ExpiredTime: this.expiredTime,
    };
  }

  isValidFor(ms: number): boolean {
    return this.expiredTime * 1000 > Date.now() + ms;
  }
}
