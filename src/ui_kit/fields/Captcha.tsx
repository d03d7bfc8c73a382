import { useState } from 'react';
import { ClearableField } from './ClearableField';
import type { TextEditingController } from './TextEditingController';
import './Captcha.css';

interface CaptchaProps {
  imageUrl: string;
  controller: TextEditingController;
}

/** The input for the code in a captcha picture, and the picture. */
export function Captcha({ imageUrl, controller }: CaptchaProps) {
  return (
    <div className="captcha">
      <ClearableField controller={controller} inputMode="numeric" placeholder="请输入图形验证码" aria-label="图形验证码" />
      <CaptchaPicture key={imageUrl} imageUrl={imageUrl} />
    </div>
  );
}

/** Asks for a new picture when it appears and on each tap, and never while the doctor is typing the code. */
function CaptchaPicture({ imageUrl }: { imageUrl: string }) {
  const [index, setIndex] = useState(() => Date.now());
  const [hasFailed, setHasFailed] = useState(false);
  const refresh = () => {
    setIndex((last) => Math.max(last + 1, Date.now()));
    setHasFailed(false);
  };
  return (
    <button type="button" className="captcha-picture" aria-label="换一张图形验证码" onClick={refresh}>
      {hasFailed ? (
        <span className="captcha-failed">点击重试</span>
      ) : (
        // The browser answers a known address from its memory, so each picture needs one of its own.
        <img
          key={index}
          src={`${imageUrl}${imageUrl.includes('?') ? '&' : '?'}t=${index}`}
          alt="图形验证码"
          onError={() => setHasFailed(true)}
        />
      )}
    </button>
  );
}
