import type { Route } from '@/core/navigation';
import { agrees } from '@/ui_kit/dialogs/askFirst';
import type { Contest, Draft, DraftedForm } from './Draft';
import './ask-whose.css';

/** Lets the doctor choose between what he wrote earlier and what has been written elsewhere since, with both in sight. */
export async function askWhose<F extends DraftedForm>(draft: Draft<F>, route: Route): Promise<void> {
  const isOwn = await agrees('您上次填写的内容，已在别处被修改。使用哪一份？', {
    desc: <Contests contests={draft.contested} />,
    buttons: ['别处修改的', '我填写的'],
  });
  if (isOwn) draft.chooseOwn();
  else if (isOwn === false) draft.chooseTheirs();
  // Undecided, the form could put one over the other.
  else route.close();
  if (!draft.isChanged) route.setNote(undefined);
}

const Contests = ({ contests }: { contests: Contest[] }) => (
  <dl className="contests">
    <dt>别处修改的</dt>
    {contests.map(({ key, theirs, own }) => (
      <dd key={key}>
        <Beyond text={theirs} other={own} />
      </dd>
    ))}
    <dt>我填写的</dt>
    {contests.map(({ key, theirs, own }) => (
      <dd key={key}>
        <Beyond text={own} other={theirs} />
      </dd>
    ))}
  </dl>
);

const piecesOf = (line: string) => line.split(/(?<=[\s，。；、！？])/);

/** The lines of a text that the other one doesn't have, with what is different marked. Addresses are those of pictures. */
function Beyond({ text, other }: { text: string; other: string }) {
  const known = new Set(other.split('\n').flatMap(piecesOf));
  const lines = text.split('\n').filter((line) => piecesOf(line).some((piece) => !known.has(piece)));
  if (lines.length === 0) return '（无）';
  return lines.map((line, index) => (
    <p key={index}>
      {piecesOf(line).map((piece, position) => {
        if (/^(blob:)?https?:/.test(piece)) return <img key={position} src={piece.trim()} alt="" />;
        return known.has(piece) ? piece : <mark key={position}>{piece}</mark>;
      })}
    </p>
  ));
}
