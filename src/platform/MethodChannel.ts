import { registerPlugin, type PluginListenerHandle } from '@capacitor/core';
import { isPhone } from './platform';

type Handler = (argument: unknown, method: string) => unknown;

interface NativeChannels {
  invoke(call: { channel: string; method: string; argument: unknown }): Promise<{ result: unknown }>;
  addListener(event: 'call', listener: (call: Call & { id: string }) => void): Promise<PluginListenerHandle>;
  /** Answers a call by its id. */
  reply(answer: { id: string; result?: unknown; error?: string }): Promise<void>;
}

interface Call {
  channel: string;
  method: string;
  argument: unknown;
}

/** The phone's side of a channel, played by the browser. */
export interface WebChannel {
  invoke(method: string, argument: unknown): unknown;
}

const native = registerPlugin<NativeChannels>('NativeChannels');
const webChannels = new Map<string, WebChannel>();
const listeners = new Map<string, Map<string, Handler[]>>();

if (isPhone) void native.addListener('call', (call) => void answerCall(call));

async function answerCall({ id, ...call }: Call & { id: string }): Promise<void> {
  try {
    await native.reply({ id, result: (await receiveCall(call)) ?? null });
  } catch (error) {
    await native.reply({ id, error: error instanceof Error ? error.message : String(error) });
  }
}

/** The newest listener of the called method gets the call; "*" takes what no other one wants. */
export function receiveCall({ channel, method, argument }: Call): unknown {
  const methods = listeners.get(channel);
  const handler = methods?.get(method)?.at(-1) ?? methods?.get('*')?.at(-1);
  return handler?.(argument, method);
}

/** Lets the browser answer the calls that a phone's native side would take. Returns how to stop. */
export function provideWebChannel(name: string, channel: WebChannel): () => void {
  webChannels.set(name, channel);
  return () => webChannels.delete(name);
}

/** Named calls to and from the phone's native side. */
export class MethodChannel {
  constructor(readonly name: string) {}

  /** Fails when the native side has nobody for the channel. */
  async invoke(method: string, argument: unknown = null): Promise<unknown> {
    if (isPhone) return (await native.invoke({ channel: this.name, method, argument })).result;
    const channel = webChannels.get(this.name);
    if (!channel) throw new Error(`nobody answers on the channel "${this.name}"`);
    return channel.invoke(method, argument);
  }

  /** Several features may listen at once, each to its own method. Returns how to stop. */
  listen(method: string, handler: Handler): () => void {
    const methods = listeners.get(this.name) ?? new Map<string, Handler[]>();
    listeners.set(this.name, methods);
    methods.set(method, [...(methods.get(method) ?? []), handler]);
    return () => methods.set(method, (methods.get(method) ?? []).filter((other) => other !== handler));
  }
}

/** The app's own channel to the Android host: calls, meetings, signing, installing. */
export const androidBridge = new MethodChannel('bridge');
/** The video layer's channel on iOS. */
export const meetingChannel = new MethodChannel('meeting');
