import { ConfigGlobal } from './ConfigGlobal';

export class LocalCacheNames {
  /** A first certification; the forms of both business types share it. */
  static getCertificationCache(): string {
    return `cache_user_info${ConfigGlobal.currentUser?.id ?? ''}`;
  }

  /** The saved consultation-meeting application belongs to one doctor. */
  static getMeetingCommitCache(): string {
    return `meeting_commit_cache${ConfigGlobal.currentUser?.id ?? ''}`;
  }
}

export class CommonStrings {
  static shortString(text: string): string {
    return text.length < 10 ? text : `${text.slice(0, 10)}...`;
  }
}
