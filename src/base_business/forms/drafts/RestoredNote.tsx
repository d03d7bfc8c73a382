/** Says that a form holds what its doctor wrote earlier. */
export const RestoredNote = ({ onClear }: { onClear: () => void }) => (
  <>
    已恢复上次未提交的内容
    <button type="button" className="route-note-action" onClick={onClear}>
      重新填写
    </button>
  </>
);
