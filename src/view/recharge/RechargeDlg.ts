import { callHook } from '../../core/bridge/platform';
import { screens } from '../../defs/screens/screens';
import { RechargeDlgUI } from '../../ui/zel';

/** The code to scan, where the payment is made outside the game. */
export class RechargeDlg extends RechargeDlgUI {
  static url = screens.RechargeDlg.url;

  override onOpened({ url, name, userId }: { url: string; name: string; userId: number }): void {
    this.m_txt_Name.text = name;
    this.m_txt_UID.text = userId;
    this.m_img_QRCode.skin = url;
  }

  onClickQRCode(): void {
    callHook('previewImage', this.m_img_QRCode.skin);
  }
}
