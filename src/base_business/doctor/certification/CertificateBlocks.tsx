/*
 * Draws one picture block for each certificate from a single table and turns added and deleted
 * pictures into changes of the whole record. It holds no pictures itself: they come in through the
 * props and go back as functions for the owner to apply.
 */
import type { CertificateField, Certificates } from './certificates';
import { DoctorImagesWidget } from './DoctorImagesWidget';
import { DoctorInfoDemo } from './DoctorInfoDemo';

/**
 * The order here is the order on the page. The demo calls are wrapped in functions because those
 * static methods use `this`, which a bare reference would lose.
 */
const blocks: { field: CertificateField; title: string; onShowDemo: () => void }[] = [
  { field: 'practiceCertificateUrls', title: '医师执业证', onShowDemo: () => DoctorInfoDemo.showPracticeCertificateDemoDialog() },
  { field: 'qualificationUrls', title: '医师资格证', onShowDemo: () => DoctorInfoDemo.showQualificationDemoDialog() },
  {
    field: 'practicingQualificationCertificateUrls',
    title: '专业技术资格证',
    onShowDemo: () => DoctorInfoDemo.showPracticingQualificationCertificateDemoDialog(),
  },
];

interface Props {
  certificates: Certificates;
  editable: boolean;
  /** Told how to change the present pictures: an upload may end after another one. */
  onChanged: (change: (present: Certificates) => Certificates) => void;
}

/** The picture blocks of a doctor's three certificates. */
export function CertificateBlocks({ certificates, editable, onChanged }: Props) {
  // Both changes start from `present`, not from the `certificates` of this render. If a and b are
  // uploaded together, the list goes from [] to [a] to [a, b]; built from the render's list, the
  // second would drop the first. Deleting goes by address, so equal addresses would vanish
  // together.
  return blocks.map(({ field, title, onShowDemo }) => (
    <DoctorImagesWidget
      key={field}
      images={certificates[field]}
      title={title}
      onShowDemo={onShowDemo}
      onPick={(address) => onChanged((present) => ({ ...present, [field]: [...present[field], address] }))}
      onDelete={(address) => onChanged((present) => ({ ...present, [field]: present[field].filter((other) => other !== address) }))}
      editable={editable}
    />
  ));
}
