export { TimeUtil } from './TimeUtil';
