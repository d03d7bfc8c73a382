/*
 * Runs the benches one after another, so that none slows another, and prints a line for each; a
 * failure ends the run.
 */
import { coldStart } from './coldStart';
import { openChat } from './openChat';
import { openPatients } from './openPatients';
import { readFrames } from './readFrames';

const benches = { 'cold start': coldStart, 'opening a chat': openChat, 'opening and scrolling all patients': openPatients, 'reading frames': readFrames };

for (const [name, measure] of Object.entries(benches)) console.log(`${name}: ${await measure()}`);
