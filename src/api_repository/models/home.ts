import type { RecordClass } from "../../core/records/fields";
import { bool, int, list, record, required, text } from '../../core/records';

export class MenuConfigList extends record({
  code: text,
  menuName: text,
  expandIcon: text,
  list: list((): RecordClass<MenuConfigList> => MenuConfigList),
}) {}
