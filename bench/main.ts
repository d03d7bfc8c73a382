import { coldStart } from './coldStart';

const benches = { 'cold start': coldStart };

for (const [name, measure] of Object.entries(benches)) console.log(`${name}: ${await measure()}`);
