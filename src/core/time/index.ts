export { TimeUtil } from '../utils/TimeUtil';
