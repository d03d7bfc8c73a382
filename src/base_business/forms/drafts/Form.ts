import { makeObservable, observableRef, runInAction } from 'mobx';
import type { Json, JsonObject } from '@/core/records';

interface RecordType {
  fromJson(json: Json): unknown;
}

/** A field that is a form of its own, such as a text or a list. */
interface Part {
  readonly content: unknown;
  fill(content: unknown): void;
}

const isPart = (value: unknown): value is Part => typeof value === 'object' && !!value && 'content' in value && 'fill' in value;

/**
 * What a doctor fills in. Its constructor names the fields once, when all are there; they can be observed, set and drafted then.
 *
 *     class RatingForm extends Form<RatingForm> {
 *       score = bestScore;
 *       readonly comment = new TextEditingController();
 *       constructor() {
 *         super();
 *         this.hold(['score', 'comment']);
 *       }
 *     }
 */
export abstract class Form<F> {
  #names: string[] = [];
  #records: Partial<Record<string, RecordType>> = {};

  /** `records`: the fields that hold a record, or several. */
  protected hold(names: (keyof F & string)[], records: { [K in keyof F]?: RecordType } = {}): void {
    this.#names = [...names, ...Object.keys(records)];
    this.#records = records;
    const values = this.#names.filter((name) => !isPart(this[name as never]));
    makeObservable(this as object, Object.fromEntries(values.map((name) => [name, observableRef])));
  }

  set(values: Partial<F>): void {
    runInAction(() => Object.assign(this, values));
  }

  get content(): Record<string, unknown> {
    const contentOf = (value: unknown) => (isPart(value) ? value.content : value);
    return Object.fromEntries(this.#names.map((name) => [name, contentOf(this[name as never])]));
  }

  fill(content: JsonObject): void {
    runInAction(() => {
      for (const name of this.#names) {
        const field: unknown = this[name as never];
        const value = this.#read(name, content[name]);
        if (isPart(field)) field.fill(value);
        else Object.assign(this, { [name]: value });
      }
    });
  }

  #read(name: string, json: Json = null): unknown {
    const record = this.#records[name];
    if (json === null) return undefined;
    if (!record) return json;
    return Array.isArray(json) ? json.map((one) => record.fromJson(one)) : record.fromJson(json);
  }
}
