import { ConfigGlobal } from '@/core/config';

/** Addresses and signs of the instant-messaging service. The addresses stay the same for the whole run. */
export class IMConst {
  static #addresses: { socketApi: string; sendMessageUrl: string } | undefined;

  private static get addresses() {
    return (this.#addresses ??= {
      socketApi: ConfigGlobal.imSocketUrl,
      // The service knows this path with both slashes.
      sendMessageUrl: `${ConfigGlobal.imBaseUrl}/live//message`,
    });
  }

  static get socketApi(): string {
    return this.addresses.socketApi;
  }

  static get sendMessageUrl(): string {
    return this.addresses.sendMessageUrl;
  }

  /** An emoji travels in a text as its code; the pictures, in the order of the panel. */
  static readonly imEmojis: Record<string, string> = {
    '[Happy]': 'images/emoji_0.png',
    '[Laugh]': 'images/emoji_01.png',
    '[Beckoning]': 'images/emoji_02.png',
    '[Handshake]': 'images/emoji_03.png',
    '[Flower]': 'images/emoji_04.png',
    '[Nice]': 'images/emoji_05.png',
    '[Applause]': 'images/emoji_06.png',
    '[Mask]': 'images/emoji_07.png',
    '[Sadness]': 'images/emoji_08.png',
    '[Puzzled]': 'images/emoji_09.png',
  };

  static readonly imEmojisTitle: Record<string, string> = {
    '[Happy]': '微笑',
    '[Laugh]': '大笑',
    '[Beckoning]': '爱心',
    '[Handshake]': '握手',
    '[Flower]': '送花',
    '[Nice]': '点赞',
    '[Applause]': '鼓掌',
    '[Mask]': '戴口罩',
    '[Sadness]': '难过',
    '[Puzzled]': '疑问',
  };
}
