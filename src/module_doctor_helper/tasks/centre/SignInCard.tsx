/*
 * Draws the seven days of a sign-in week and the button for today. What the button says and
 * whether it works follows from signInWindow, which is asked again every second, while isDaySigned
 * decides between a tick and a reward for each day. The sign-in itself is left to the parent.
 */
import { useEffect, useState } from 'react';
import { TaskHomeSignInModel } from '@/api_repository/models';
import { WidgetImage } from '@/ui_kit';
import { Button } from '@/ui_kit/buttons/Button';
import { isDaySigned, signInWindow } from './signInWindow';

interface Props {
  signIn?: TaskHomeSignInModel;
  onSignIn: () => void;
}

/**
 * The literal types let the compiler check the field names that are built from the day,
 * mcqdAmountDay1 to mcqdAmountDay7.
 */
const week = [1, 2, 3, 4, 5, 6, 7] as const;

/** The daily sign-in, with what each day of a week brings. */
export function SignInCard({ signIn = new TaskHomeSignInModel({}), onSignIn }: Props) {
  const now = useSignInWindow(signIn);
  const { days = 0, rewardUnit = 'INTEGRAL' } = signIn;
  const labels = { early: '本场签到未开始', over: '本场签到已结束', done: `已连续签到${days}天`, open: '签到' };
  const sign = rewardUnit === 'INTEGRAL' ? '+' : '¥';
  // After 8 days in a row day 1 is ticked and days 2 to 7 show their rewards, cut to whole
  // numbers. The tap asks signInWindow once more, because the label can be a second old and the
  // time may just have run out.
  return (
    <section className="detail-card sign-in">
      <ol>
        {week.map((day) => (
          <li key={day} aria-label={isDaySigned(day, days) ? `第${day}天，已签到` : undefined}>
            {isDaySigned(day, days) ? (
              WidgetImage.asset('images/common_ok.png')
            ) : (
              <span style={{ backgroundImage: WidgetImage.assetImage('images/common_bubble_icon.png') }}>
                {sign + Math.trunc(signIn[`mcqdAmountDay${day}`] ?? 0)}
              </span>
            )}
            {day}天
          </li>
        ))}
      </ol>
      <Button onTap={now === 'open' ? () => signInWindow(signIn) === 'open' && onSignIn() : undefined}>{labels[now]}</Button>
    </section>
  );
}

/** Opens and closes under the eyes of a doctor who waits for it. */
function useSignInWindow(signIn: TaskHomeSignInModel) {
  // The count is never read; changing it is what makes the card render again.
  const [, setSeconds] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setSeconds((seconds) => seconds + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  return signInWindow(signIn);
}
