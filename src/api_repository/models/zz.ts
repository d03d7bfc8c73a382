import {MenuConfigList} from "./home"; export const q: string = new MenuConfigList({}).list![0]!.list![0]!.code!; export const z: number = new MenuConfigList({}).list![0]!
