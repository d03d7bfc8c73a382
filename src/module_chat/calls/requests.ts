/*
 * Defines the three requests of the call line and turns them into text: `requestText` builds the
 * envelope, `dataOf` picks the content by method, and `spaced` writes the JSON.
 */
import { stringifyJson } from '@/core/records';

/** How a call goes on, as the page that placed it hears it. */
export type CallCallback = (code: number, message: string) => void;

interface Request {
  id: number;
}

interface Register extends Request {
  method: 'register';
  uid: string;
}

export interface Call extends Request {
  method: 'call';
  conferenceNo: string;
  fromUid: string;
  fromName: string;
  toUid: string;
  toName: string;
  /** 1 voice, 2 video. */
  message?: number;
  callback?: CallCallback;
}

export interface HangUp extends Request {
  method: 'hangUp';
  reason: number;
}

export type CallVideoRequestModel = Register | Call | HangUp;

/**
 * Gives whole numbers from 0 to 9,999,998. The manager finds the request an answer belongs to by
 * this id.
 */
export const newRequestId = (): number => Math.floor(Math.random() * 9_999_999);

export function requestText(request: CallVideoRequestModel, sessionId: string): string {
  const { id, method } = request;
  return spaced({ request: true, id, method, data: dataOf(request, sessionId) });
}

function dataOf(request: CallVideoRequestModel, sessionId: string): object {
  switch (request.method) {
    case 'register':
      return { uid: request.uid };
    case 'call': {
      // Members are picked by name, which keeps the callback out of the text. A missing `message`
      // is sent as null.
      const { conferenceNo, fromUid, fromName, toUid, toName, message = null } = request;
      return { conferenceNo, fromUid, fromName, toUid, toName, metaData: { message } };
    }
    case 'hangUp':
      return { sessionId, reason: String(request.reason) };
  }
}

/** JSON as the service reads it: a blank after each colon, none after commas. */
function spaced(value: unknown): string {
  if (typeof value !== 'object' || value === null) return stringifyJson(value);
  // Members are written recursively, so `{ uid: 'a', id: 5 }` becomes `{"uid": "a","id": 5}`.
  const members = Object.entries(value).map(([key, member]) => `${stringifyJson(key)}: ${spaced(member)}`);
  return `{${members.join(',')}}`;
}
