import { register } from 'tsx/esm/api';

/** In this very process, so that whoever ends the command ends the hospital too. */
register();
await import('../hospital/main.ts');
