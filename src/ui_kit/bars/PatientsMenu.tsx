/*
 * Shows a button that opens and closes a short menu and hands the position of the tapped item to
 * the caller. The open state lives in PatientsMenu and changes through setOpen, whether the
 * button, Escape, the barrier, the back handler or a choice asks for it. Items is mounted only
 * while the menu is open, and its back handler with it.
 */
import { useState } from 'react';
import { useBackHandler } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { WidgetImage } from '../pictures/WidgetImage';

const items = ['邀请患者', '新建分组', '消息群发'];

/** The menu of the patients bar; reports the position of the chosen item. */
export function PatientsMenu({ onSelect }: { onSelect: (value: number) => void }) {
  const [isOpen, setShown] = useState(false);
  const setOpen = (open: boolean) => {
    overlay.settle();
    setShown(open);
  };
  // Closes the menu before the caller hears of the choice. The value is the index in items, so
  // 新建分组 arrives as 1 and a new order there changes what callers receive.
  const select = (value: number) => {
    setOpen(false);
    onSelect(value);
  };
  return (
    <div className="app-bar-menu" onKeyDown={(event) => event.key === 'Escape' && setOpen(false)}>
      <button type="button" className="app-bar-control" aria-label="更多操作" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        {WidgetImage.asset('images/bank_card_add.png')}
      </button>
      {isOpen && <Items onSelect={select} onClose={() => setOpen(false)} />}
    </div>
  );
}

function Items({ onSelect, onClose }: { onSelect: (value: number) => void; onClose: () => void }) {
  useBackHandler(() => {
    onClose();
    return true;
  });
  return (
    <>
      <div className="app-bar-menu-barrier" onClick={onClose} />
      <div className="app-bar-menu-items" role="menu">
        {items.map((item, value) => (
          <button key={item} type="button" role="menuitem" onClick={() => onSelect(value)}>
            {item}
          </button>
        ))}
      </div>
    </>
  );
}
