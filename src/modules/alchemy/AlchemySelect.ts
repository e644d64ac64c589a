import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { edgeShift } from '#utils/screenEdges.ts'

/** The way into the alchemy. Whoever was here has seen the news: its badge stays off for the rest of the run. */
export class AlchemySelect extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    RedMgr.isShowGuildAlchemyRed = false
    RedMgr.updateRed(RedMgr.GUILDALCHEMY)
    this.need('title').x -= edgeShift()
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnSelect', () => UIMgr.show(UIEnums.ALCHEMYLIST))
  }
}
