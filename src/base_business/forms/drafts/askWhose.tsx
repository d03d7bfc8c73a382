import type { Route } from '@/core/navigation';
import { agrees } from '@/ui_kit/dialogs/askFirst';
import type { Contest, Draft, DraftedForm } from './Draft';
import './ask-whose.css';

/** Lets the doctor choose between what he wrote earlier and what the server has come to hold since, with both in sight. */
export async function askWhose(draft: Draft<DraftedForm>, route: Route): Promise<void> {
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

function Contests({ contests }: { contests: Contest[] }) {
  const theirs = linesOf(contests.map((contest) => contest.theirs));
  const own = linesOf(contests.map((contest) => contest.own));
  return (
    <dl className="contests">
      <dt>别处修改的</dt>
      <dd>
        <Marked lines={theirs} others={own} />
      </dd>
      <dt>我填写的</dt>
      <dd>
        <Marked lines={own} others={theirs} />
      </dd>
    </dl>
  );
}

const linesOf = (texts: string[]) => [...new Set(texts)].join('\n').split('\n').filter((line) => line.trim());
const piecesOf = (line: string) => line.split(/(?<=[\s：，。；、！？,])/);
const bare = (piece: string) => piece.replace(/[\s：，。；、！？,]$/, '');
const isAddress = (piece: string) => /^(blob:)?https?:/.test(piece);

/** All that stands on one side, with what differs from the other marked. Addresses without words are those of pictures. */
function Marked({ lines, others }: { lines: string[]; others: string[] }) {
  if (lines.length === 0) return '（无）';
  const differing = others.filter((line) => !lines.includes(line)).map(piecesOf);
  return lines.map((line, row) => {
    const pieces = piecesOf(line);
    // The same drug or field: another one may well have the same dose.
    const known = (others.includes(line) ? [pieces] : differing.filter(([start]) => start === pieces[0])).flat().map(bare);
    if (pieces.every(isAddress)) return pieces.map((piece, position) => <img key={`${row} ${position}`} src={bare(piece)} alt={piece} />);
    return (
      <p key={row}>
        {pieces.map((piece, position) => (known.includes(bare(piece)) ? piece : <mark key={position}>{piece}</mark>))}
      </p>
    );
  });
}
