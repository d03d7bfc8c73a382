/*
 * Offers a new version and carries the update through. The dialog opens on the update log; its
 * update button hands the address to iOS, while elsewhere PackageDownload fetches the package, and
 * its observable fields switch the dialog to the progress bar and back. A forced version has no
 * cancel button.
 */
import { observer } from 'mobx-react-lite';
import type { VersionBody } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { launchUrl } from '@/platform/launchUrl';
import { isIos } from '@/platform/platform';
import { PackageDownload } from './PackageDownload';
import './DialogUpdateVersion.css';

interface Props {
  version: VersionBody;
  onCancel: () => void;
}

const forced = 1;

export const DialogUpdateVersion = observer(function DialogUpdateVersion({ version, onCancel }: Props) {
  const { updateLog = '', resourceUrl = '', isForceUpdate } = version;
  const isForced = isForceUpdate === forced;
  const route = useRoute();
  const transfer = useOwned(() => new PackageDownload());

  // Aborting comes first, so that late progress and the failure toast of the transfer are dropped
  // before the dialog goes.
  const cancel = () => {
    transfer.close();
    route.close();
    onCancel();
  };
  const downApkFunction = async () => {
    // A failed or aborted run gives false and leaves the dialog open for another try; a forced
    // update stays open even after success.
    if (isIos) launchUrl(resourceUrl);
    else if ((await transfer.run(resourceUrl)) && !isForced) route.close();
  };

  return (
    <section className="update-dialog" aria-label="版本更新">
      <h2>版本更新</h2>
      {transfer.downloading ? <Progress share={transfer.progress} /> : <UpdateLog text={updateLog} />}
      <footer>
        {!isForced && (
          <button type="button" className="update-dialog-cancel" onClick={cancel}>
            取消
          </button>
        )}
        {!transfer.downloading && (
          <button type="button" className="update-dialog-update" onClick={() => void downApkFunction()}>
            更新
          </button>
        )}
      </footer>
    </section>
  );
});

function UpdateLog({ text }: { text: string }) {
  return (
    <div className="update-dialog-log">
      {text.split('\n').map((line, index) => (
        <p key={index}>{line}</p>
      ))}
    </div>
  );
}

function Progress({ share }: { share: number }) {
  // Rounded down, so a share of 0.999 reads 99% and 100% waits for the full share.
  const percentage = Math.floor(share * 100);
  return (
    <div className="update-dialog-progress">
      <p>
        下载文件<span>({percentage}%)</span>
      </p>
      <div role="progressbar" aria-label="下载文件" aria-valuenow={percentage}>
        <div style={{ width: `${share * 100}%` }} />
      </div>
    </div>
  );
}
