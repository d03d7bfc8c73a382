import type { Database } from '@sqlite.org/sqlite-wasm';

/** Which downloaded pictures are held, how large each is and when it was last shown. */
export class PictureIndex {
  constructor(
    private readonly db: Database,
    private readonly sizeLimit: number,
  ) {
    db.exec('CREATE TABLE IF NOT EXISTS pictures (address TEXT PRIMARY KEY, size INTEGER NOT NULL, shown INTEGER NOT NULL) WITHOUT ROWID');
    db.exec('CREATE INDEX IF NOT EXISTS by_age ON pictures (shown)');
  }

  /** Takes note of a picture that has been shown. */
  note(address: string, size: number, time: number): void {
    this.db.exec('INSERT OR REPLACE INTO pictures VALUES (?, ?, ?)', { bind: [address, size, time] });
  }

  /** Forgets the pictures that have not been shown for longest, until the rest keeps to the limit, and names them. */
  dropOldest(): string[] {
    const oldest = `SELECT address FROM (
      SELECT address, sum(size) OVER (ORDER BY shown DESC, address) AS total FROM pictures
    ) WHERE total > ?`;
    return this.db.selectValues(`DELETE FROM pictures WHERE address IN (${oldest}) RETURNING address`, [this.sizeLimit]) as string[];
  }

  /** Follows what the browser really holds: it may have made room by itself. */
  reconcile(held: string[]): { unknown: string[] } {
    const known = new Set(this.db.selectValues('SELECT address FROM pictures') as string[]);
    const unknown = held.filter((address) => !known.delete(address));
    for (const address of known) this.db.exec('DELETE FROM pictures WHERE address = ?', { bind: [address] });
    return { unknown };
  }
}
