import express from 'express';
import { fileURLToPath } from 'node:url';
import type { Hospital } from '../Hospital';

/** Films that the hospital has itself; those of doctors lie in the storage. */
export function films({ app }: Hospital): void {
  app.use('/films', express.static(fileURLToPath(new URL('../films', import.meta.url))));
}
