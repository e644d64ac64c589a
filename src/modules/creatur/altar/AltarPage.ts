/*
 * Gives the altar windows their shared back button, rule tip, tabs, red dots and title placement.
 * It does so in `onLoad`, so a subclass that overrides that method must call this one too.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { moveToLeftEdge } from '../longScreen.ts'

/**
 * The order matches the nodes `menu/btn1` to `menu/btn3`.
 */
const PAGES = [UIEnums.CREATURLVUP, UIEnums.CREATURSTARUP, UIEnums.CREATURLIST]

/** Base of the three windows behind the altar's tabs; see `<Altar>` for their prefabs. */
export abstract class AltarPage extends UIBase {
  override onLoad(): void {
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnRule', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(1634 /* 获得在背包中孵化灵兽… */), this.need('btnRule')),
    )
    for (const [index, page] of PAGES.entries()) {
      // The tab of the window itself gets no tap. The others hand over `hide` as a callback to the
      // jump, and do not call it themselves.
      if (page !== this.uiname)
        this.tap(`menu/btn${index + 1}`, () => UIMgr.jumpPage(page, 0, this.whileOpen(this.hide)))
    }
    RedMgr.bindRed(RedMgr.CREATURLVUP, this.need('menu/btn1/red'), this.uiname)
    RedMgr.bindRed(RedMgr.CREATURSTARUP, this.need('menu/btn2/red'), this.uiname)
    moveToLeftEdge(this.need('title'), this.need('menu'), this.need('btnRule'))
  }

  override jump(): void {
    this.show()
  }
}
