import type { PatientEntity } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { PatientChoice } from './PatientChoice';
import { PatientSelection } from './PatientSelection';

export interface MultiSelectArguments {
  /** Who is chosen already. */
  patients?: PatientEntity[];
  /** Gets the choice, and closes or replaces this page when it is done with it. */
  afterSelectEntity: (patients: PatientEntity[]) => void;
}

export function PagePatientListWithMultiSelect({ patients, afterSelectEntity }: MultiSelectArguments) {
  const selection = useOwned(() => new PatientSelection(patients));
  return <PatientChoice title="选择患者" selection={selection} onConfirm={afterSelectEntity} />;
}
