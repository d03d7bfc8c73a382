import { ConfigGlobal } from './ConfigGlobal';

export class LocalCacheNames {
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
