/*
 * Draws buttons that call straight into the shared call line, with the log it has gathered below
 * them. That log is a plain array React doesn't watch, so a timer redraws the page every two
 * seconds and new entries show up with that delay.
 */
import { useEffect, useReducer } from 'react';
import { S } from '@/core/screen';
import { NvrAppBar, WidgetButton, WidgetText } from '@/ui_kit';
import { CallVideoServiceManager } from './CallVideoServiceManager';
import { newRequestId } from './requests';
import './TestMe.css';

const redrawMs = 2000;

const red = (text: string, onTap: () => void) =>
  WidgetButton.getBtnNormal('var(--red)', WidgetText.getTextNormal(text, { fontSize: S(14) }), onTap, { radius: 8 });

/** Developers drive the line to the call service by hand here, and read what goes over it. */
export function TestMe() {
  const line = CallVideoServiceManager._getInstance();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(redraw, redrawMs);
    return () => clearInterval(timer);
  }, []);

  // Empties the array in place because the manager goes on pushing to that same one. If this
  // doctor's line is already open, `connect` returns at once.
  const connect = () => {
    line.logLines.length = 0;
    line.connect();
  };
  const register = () => line.sendMessage({ method: 'register', id: newRequestId(), uid: line.getUid });
  // Without a callback, the patient's answer or refusal shows only in the log.
  const call = () =>
    line.sendMessage({
      method: 'call',
      id: newRequestId(),
      conferenceNo: '859407965',
      fromUid: line.getUid,
      fromName: 'test caller',
      toUid: '123321',
      toName: 'test callee',
    });
  const hangUp = () => line.sendMessage({ method: 'hangUp', id: newRequestId(), reason: 10001 });

  return (
    <div className="call-test">
      {NvrAppBar.getTitleAppBarNormal({ title: 'test' })}
      <main>
        <div className="call-test-actions">
          {red('connect', connect)}
          {red('disconnect', () => line.cancel())}
          {red('register', register)}
          {red('call', call)}
        </div>
        {red('hangUp', hangUp)}
        <ol>
          {line.logLines.map((text, index) => (
            <li key={index}>{text}</li>
          ))}
        </ol>
      </main>
    </div>
  );
}
