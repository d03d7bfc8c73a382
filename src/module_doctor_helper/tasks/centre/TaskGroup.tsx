/*
 * Shows the tasks of one kind, folded to the first few until the parent says that the group is
 * expanded. The parent keeps that flag, so a tap on the button merely reports the wish. A task
 * offers its rules in a dialog and a button that leaves the task centre.
 */
import type { TaskHomeItemModel } from '@/api_repository/models';
import { useRoute } from '@/core/navigation';
import { CommonButton, WidgetDialog, WidgetImage } from '@/ui_kit';

interface Props {
  name: string;
  icon: string;
  tasks?: TaskHomeItemModel[];
  isExpanded: boolean;
  onExpand: () => void;
}

const foldedLength = 2;

export function TaskGroup({ name, icon, tasks = [], isExpanded, onExpand }: Props) {
  // A group without tasks leaves no empty card with a heading behind.
  if (tasks.length === 0) return null;
  // Three tasks show two and the button; two tasks show both and no button, as there is nothing
  // more to unfold.
  const isFolded = !isExpanded && tasks.length > foldedLength;
  return (
    <section className="detail-card task-group">
      <h2>{name}</h2>
      {tasks.slice(0, isFolded ? foldedLength : undefined).map((task, position) => (
        <Task key={position} icon={icon} task={task} />
      ))}
      {isFolded && (
        <button type="button" className="task-group-more" onClick={onExpand}>
          点击查看更多任务
          {WidgetImage.asset('images/common_select_down.png')}
        </button>
      )}
    </section>
  );
}

function Task({ icon, task: { taskName, taskDesc, taskRule } }: { icon: string; task: TaskHomeItemModel }) {
  // The route that this task is drawn in: its confirm button closes the whole task centre, not
  // just the card.
  const centre = useRoute();
  const showRule = () => WidgetDialog.showOKAlert((dialog) => dialog.close(), taskRule, '任务规则说明', { isHtml: true });
  return (
    <article className="task">
      {WidgetImage.asset(icon)}
      <div>
        <h3>
          {taskName}
          <button type="button" aria-label="任务规则说明" onClick={showRule}>
            {WidgetImage.asset('images/common_help_icon.png')}
          </button>
        </h3>
        {taskDesc && <p>{taskDesc}</p>}
      </div>
      {CommonButton.singleConfirmButton(() => centre.close(), { text: '去完成', height: 28, fontSize: 12 })}
    </article>
  );
}
