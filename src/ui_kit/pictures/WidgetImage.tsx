import type { CSSProperties, ReactElement } from 'react';
import { pictureOf } from '../images/pictureOf';
import { length, lengthIfGiven, type Size } from '../styles/size';
import { NetworkPicture } from './NetworkPicture';

interface AssetOptions {
  fit?: CSSProperties['objectFit'];
  height?: Size;
  width?: Size;
}

interface NetworkOptions {
  /** The app picture that is shown when the network has none. */
  errorPic?: string;
}

export class WidgetImage {
  /** A picture of the app, `images/common_to_right.png`. */
  static asset(name: string, { fit = 'contain', height, width }: AssetOptions = {}): ReactElement {
    return (
      <img src={pictureOf(name)} alt="" draggable={false} style={{ display: 'block', flex: 'none', maxWidth: '100%', objectFit: fit, height: lengthIfGiven(height), width: lengthIfGiven(width) }} />
    );
  }

  /** A picture of the app as a CSS background image. */
  static assetImage(name: string): string {
    return `url("${pictureOf(name)}")`;
  }

  /** A downloaded picture, stretched to the box. */
  static getImage(height: Size | undefined, address: string, width: Size, { errorPic }: NetworkOptions = {}): ReactElement {
    return <NetworkPicture address={address} errorPic={errorPic} style={{ flex: 'none', height: lengthIfGiven(height), width: length(width) }} />;
  }

  static getImageRect(radius: Size, height: Size | undefined, address: string, width: Size, { errorPic }: NetworkOptions = {}): ReactElement {
    return <NetworkPicture address={address} errorPic={errorPic} style={{ flex: 'none', height: lengthIfGiven(height), width: length(width), borderRadius: length(radius) }} />;
  }

  /** A round portrait; a white disc when there is neither a picture nor a substitute. */
  static getImageCircle(address: string, diameter: Size, { errorPic }: NetworkOptions = {}): ReactElement {
    const size = length(diameter);
    const disc = { flex: 'none', height: size, width: size, borderRadius: '50%', background: '#fff', objectFit: 'cover' } as const;
    return <NetworkPicture address={address} errorPic={errorPic} style={disc} />;
  }
}
