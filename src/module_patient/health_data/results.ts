/**
 * Turns a numeric result code into the word, colour and icon a measurement is shown with: 0, 1 and
 * 2 have entries of their own, and another code falls back to `unknown`.
 */
interface Result {
  word: string;
  color: string;
  icon: string;
}

const unknown: Result = { word: '未知结果', color: '#FF4D4F', icon: 'images/patient_health_icon_result_normal.png' };

const results: Record<number, Result> = {
  0: { word: '偏低', color: '#FF8200', icon: 'images/patient_health_icon_result_low.png' },
  1: { word: '正常', color: '#1AB370', icon: 'images/patient_health_icon_result_normal.png' },
  2: { word: '偏高', color: '#FF4D4F', icon: 'images/patient_health_icon_result_high.png' },
};

/** What the server's judgement of a measurement means. */
export const resultOf = (code: number): Result => results[code] ?? unknown;
