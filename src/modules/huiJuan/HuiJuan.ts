import { stage, type TouchInfo } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Global } from '#src/Global.ts'
import { HuiJuanModel } from './HuiJuanModel.ts'

/** From the screen's left edge to the title bar's anchor. */
export const TITLE_INSET = 621

const { godGraph, zandorStory, monsterMagazine } = GameEnum.huiJuanEnum

/** By button: its page, and the kind of entries whose news light its badge. */
const PAGES: Record<string, { window: UIEnums; kind?: number }> = {
  btn1: { window: UIEnums.HUIJUANSHENHUA },
  btn2: { window: UIEnums.HUIJUANSHENBING, kind: godGraph },
  btn3: { window: UIEnums.HUIJUANZANDOR, kind: zandorStory },
  btn4: { window: UIEnums.HUIJUANMONSTER, kind: monsterMagazine },
}

/** The hub of the picture scrolls, which leads to their four pages. */
export class HuiJuan extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.hear('UPDATEHUIJUANRED', this.updateRed)
    this.tap('title/bar/btn_common_back', this.hide)
    for (const button of Object.keys(PAGES)) this.tap(button, this.btnHandle)
    this.autoUI()
    this.updateRed()
  }

  autoUI(): void {
    if (Global.isLong) this.need('title').x = -stage.width / 2 + TITLE_INSET + Global.longdis
  }

  updateRed(): void {
    for (const [button, { kind }] of Object.entries(PAGES)) {
      if (kind) this.need(`${button}/red`).active = HuiJuanModel.isShowRed(kind)
    }
  }

  btnHandle({ currentTarget }: TouchInfo): void {
    const page = PAGES[currentTarget.name]
    if (page) UIMgr.show(page.window)
  }
}
