/*
 * Shows the lines of the plan's template and lets the doctor change them by swiping or tapping.
 * The changes run through `composing`, which gets the plan and the keyed line and updates the
 * plan's `lines`. With a template of the doctor's own there is no `systemTemplate`, so the heading
 * falls back to a fixed text and the cycle and income are left out.
 */
import { observer } from 'mobx-react-lite';
import { usageWordOf } from '@/base_business/care/prescriptions/drug_line/usages';
import { DrugLineCard } from '@/base_business/care/prescriptions/DrugLineCard';
import { HerbalRecipe } from '@/base_business/care/prescriptions/HerbalRecipe';
import { SwipeRow, SwipeRows } from '@/ui_kit';
import { editHerbs, editLine, removeLine } from './composing';
import type { IpmIllnessPlanningBloc } from './IpmIllnessPlanningBloc';
import './builder.css';

/** The template that the plan follows, with its drugs. */
export const TemplateDrugs = observer(function TemplateDrugs({ plan, income }: { plan: IpmIllnessPlanningBloc; income: string }) {
  const { systemTemplate, lines } = plan;
  // The first line decides for all: category 002 gives one recipe that is edited as a whole, any
  // other gives each drug its own row. Without lines this is false and no row is drawn.
  const isHerbal = lines.entries[0]?.value.categoryCode === '002';
  return (
    <section className="plan-template">
      <h3>{systemTemplate ? systemTemplate.name : '暂无管理计划'}</h3>
      <SwipeRows>
        {isHerbal && (
          <SwipeRow actions={[{ key: 'edit', text: <span className="plan-edit">编辑</span>, color: '#fff', onClick: () => void editHerbs(plan) }]}>
            <HerbalRecipe herbs={lines.entries} />
          </SwipeRow>
        )}
        {!isHerbal &&
          lines.entries.map((entry) => (
            <SwipeRow key={entry.key} actions={[{ key: 'delete', text: '删除', color: '#fff', onClick: () => removeLine(plan, entry) }]}>
              <DrugLineCard line={entry.value} usageWord={usageWordOf(entry.value)} onTap={() => void editLine(plan, entry)} />
            </SwipeRow>
          ))}
      </SwipeRows>
      {systemTemplate && (
        <p className="plan-cycle">
          <span>管理周期：{systemTemplate.managementCycle}天</span>
          <strong>管理服务收入：¥{income}</strong>
        </p>
      )}
    </section>
  );
});
