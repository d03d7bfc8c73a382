/*
 * Shows one self-assessment, with its result, score and analysis above and the answered questions
 * below. The upper part is drawn from the test that is passed in; only the questions are loaded,
 * by PatientTestDetailCubit under the test's questionUserRefId. isAnxietyTest decides the wording
 * and the background together, so both fit the same questionnaire.
 */
import type { PatientTestDetailItemModel, PatientTestItemModel } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { TitleWidget } from '@/ui_kit/bars/TitleWidget';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { PatientTestDetailCubit } from '../patientCubits';
import { isAnxietyTest } from './isAnxietyTest';
import './patient-test.css';

/**
 * The test may be undefined. The page then reads as a depression test with a score of 0 and an
 * empty analysis, and the cubit gets the id 0.
 */
export function PatientTestDetail({ testResult: test }: { testResult?: PatientTestItemModel }) {
  const name = isAnxietyTest(test) ? '焦虑' : '抑郁';
  const background = isAnxietyTest(test) ? 'images/test_bg_1.png' : 'images/test_bg_2.png';
  const cubit = useOwned(() => new PatientTestDetailCubit(test?.questionUserRefId ?? 0));
  return (
    <div className="page patient-test">
      <TitleWidget title={`${name}测评`} />
      <main>
        {WidgetImage.asset(background, { width: '100%', fit: 'cover' })}
        <div className="patient-test-cards">
          <section>
            <h2 className="patient-test-result">{test?.result}</h2>
            <ScoreBar score={test?.totalScore ?? 0} />
            <p className="patient-test-hint">提示：分值越高，{name}程度越严重</p>
            <h3>结果分析</h3>
            <SafeHtml className="patient-test-analysis" html={`<p>${(test?.detail ?? '').replaceAll('\n', '<br/>')}</p>`} />
          </section>
          <section>
            <h3>自评详情</h3>
            <AnswerView cubit={cubit}>{({ data }) => data?.data?.map((question, index) => <Question key={question.id} number={index + 1} question={question} />)}</AnswerView>
          </section>
          <p className="patient-test-note">{test?.illustrate}</p>
        </div>
      </main>
    </div>
  );
}

/** Scores go from 0 to 100. */
function ScoreBar({ score }: { score: number }) {
  // The score serves directly as a percentage because the scale ends at 100: a score of 62 sets
  // the marker's left offset to 62%. Another scale would need a division here and a new
  // aria-valuemax.
  return (
    <div className="patient-test-score" role="meter" aria-label="分值" aria-valuemin={0} aria-valuemax={100} aria-valuenow={score}>
      {WidgetImage.asset('images/test_score_bg.png', { width: '100%', fit: 'fill' })}
      <span style={{ left: `${score}%` }} />
    </div>
  );
}

/**
 * React writes booleans on data attributes as text, so an option that was not chosen carries
 * data-selected="false". A style has to match the value, not the mere presence of the attribute.
 */
function Question({ number, question: { content, options } }: { number: number; question: PatientTestDetailItemModel }) {
  return (
    <div className="patient-test-question">
      <h4>
        {number}、{content}
      </h4>
      <ul>
        {options.map((option) => (
          <li key={option.id} data-selected={option.selected === 1}>
            {option.content}
          </li>
        ))}
      </ul>
    </div>
  );
}
