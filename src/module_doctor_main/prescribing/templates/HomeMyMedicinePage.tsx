import { useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { CategoryPages } from './CategoryPages';
import { MyMedicineHomeTabPage } from './MyMedicineHomeTabPage';
import { MyRpHomeTabPage } from './MyRpHomeTabPage';
import { SystemRpHomeTabPage } from './SystemRpHomeTabPage';

export interface MedicineBoxArguments {
  /** 0 drugs, 1 the doctor's own templates, 2 those of the system. */
  selectedTabIndex?: number;
  /** Closes with the record that the doctor taps. */
  isEnableItemClick?: boolean;
  /** Shows the templates of the system alone. */
  isHiddenMedicineTab?: boolean;
}

/** What a doctor likes to have at hand: drugs and templates. */
export function HomeMyMedicinePage({ selectedTabIndex = 0, isEnableItemClick = false, isHiddenMedicineTab = false }: MedicineBoxArguments) {
  const route = useRoute();
  const onPick = isEnableItemClick ? route.close : undefined;
  const systemTemplates = <CategoryPages>{(code) => <SystemRpHomeTabPage categoryCode={code} onPick={onPick} />}</CategoryPages>;
  const tabs = [
    { label: '全部药品', page: <CategoryPages>{(code) => <MyMedicineHomeTabPage categoryCode={code} onPick={onPick} />}</CategoryPages> },
    { label: '常用处方', page: <CategoryPages>{(code) => <MyRpHomeTabPage categoryCode={code} onPick={onPick} />}</CategoryPages> },
    { label: '系统处方', page: systemTemplates },
  ];
  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '我的药箱' })}
      {isHiddenMedicineTab ? systemTemplates : <TabPages tabs={tabs} first={selectedTabIndex} canSwipe={false} />}
    </div>
  );
}
