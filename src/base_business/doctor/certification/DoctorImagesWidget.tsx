/*
 * Frames the uploader for one certificate with a heading, a note on how many pictures are needed
 * and a button for the example. Pictures pass straight through: additions and deletions are only
 * reported to the owner.
 */
import { UploadedPictures } from '../../files/image_upload/UploadedPictures';
import './DoctorImagesWidget.css';

interface Props {
  images: string[];
  /** The certificate's name. */
  title: string;
  onShowDemo: () => void;
  /**
   * Nothing appears until the owner passes the address back in `images`.
   */
  onPick: (address: string) => void;
  onDelete: (address: string) => void;
  /** False: the pictures can only be looked at. */
  editable: boolean;
}

/** The pictures of one certificate, which its owner holds. */
export function DoctorImagesWidget({ images, title, onShowDemo, onPick, onDelete, editable }: Props) {
  // The note asks for two pictures and `most` sets the same number, so the two have to change
  // together.
  return (
    <section className="doctor-images">
      <h3>{title}</h3>
      <div className="doctor-images-note">
        新旧版本均需上传2张
        <button type="button" aria-label={`查看${title}示例`} onClick={onShowDemo}>
          查看示例
        </button>
      </div>
      <UploadedPictures
        pictures={images}
        most={2}
        columns={3}
        label={title}
        icon="images/page_certify_card_common.png"
        caption={title}
        use="certificate"
        editable={editable}
        onAdd={onPick}
        onDelete={onDelete}
      />
    </section>
  );
}
