import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { Dialog } from './Dialog.ts'

/** Questions that the player may wish not to hear again, and the flags that keep it until the client restarts. */
const wishes = {
  2009: 'heroSoulOneDisboardTip',
  2010: 'heroSoulOneFirmUpTip',
  2066: 'summonWishCallConfirmTip',
  2186: 'isShowTipWish',
} as const
const isWish = (langId: number): langId is keyof typeof wishes => langId in wishes

/** The box and its text. */
const tick = ['dk_common_gouxuan', 'lab_1'] as const

/** Asks before something that can't be undone. */
export class ConfirmTip extends Dialog {
  protected override layer = Layer.POP
  private readonly mark = this.need('dk_common_gouxuan/img_common_gou')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('CONFIRMTIP', this.ask, true)
    this.tap('btn_common_zi', this.hide)
    for (const part of tick) this.tap(part, this.flip)
  }

  private flip(): void {
    this.mark.active = !this.mark.active
  }

  private ask({ langId, cb, setTip }: Events['CONFIRMTIP'][0]): void {
    this.write('rt1', DBMgr.getLang(langId))
    for (const part of tick) this.need(part).active = setTip
    this.tap('pulic_btn_yellow', () => {
      if (isWish(langId)) SceneModel[wishes[langId]] = !this.mark.active
      cb?.()
      this.hide()
    })
    this.show()
  }
}
