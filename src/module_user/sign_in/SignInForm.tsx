import type { ReactNode } from 'react';
import './SignInForm.css';

interface Props {
  submitText: string;
  onSubmit: () => void;
  /** A grey button says that something is missing; it can be tapped all the same. */
  isReady?: boolean;
  children: ReactNode;
}

/** Fields above one wide button, which the keyboard's own "go" key presses too. */
export function SignInForm({ submitText, onSubmit, isReady = true, children }: Props) {
  return (
    <form
      className="sign-in-form"
      noValidate
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit();
      }}
    >
      {children}
      <button type="submit" className="sign-in-submit" data-ready={isReady}>
        {submitText}
      </button>
    </form>
  );
}
