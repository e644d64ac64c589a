import { SktBase } from '#common/SktBase.ts'
import { type Node, stage, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { isWithin } from '#modules/raceTower/outline.ts'
import { HunDunModel as Model } from './HunDunModel.ts'
import { TYPE_OUTLINES } from './outlines.ts'

/** The clouds hide the change of windows; the first time the player may watch them longer. */
const CLOUD_SECONDS = { first: 1, later: 0.5 }

/** Five regions, one for each race whose keepers guard the area. */
export class HunDunTypeSelect extends UIBase {
  private isRead = false

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    this.tap('mask', this.choose)
    Model.rqstInfoData(
      this.whileOpen(({ first, sTypeMap }) => {
        Model.isFirst = first
        Model.randomBossMap = sTypeMap
        this.isRead = true
        if (Model.backState) UIMgr.show(UIEnums.HUNDUNDIFFICULTY)
      }),
    )
  }

  private get regions(): readonly Node[] {
    return this.need('regions').children
  }

  /** The stages need to know their keepers, so a tap before that does nothing. */
  private choose(touch: TouchInfo): void {
    const index = this.regions.findIndex((region, place) => isWithin(TYPE_OUTLINES[place] ?? [], region.toLocal(touch)))
    const type = Model.getTypeGroup()[index]?.type
    if (!this.isRead || type === undefined) return
    Model.secretareaType = type
    this.isRead = false
    stage.find(Layer.TOP)?.add(SktBase.create('effect/uiEft_hdmk_yuntuan', false, 'animation'))
    this.scheduleOnce(
      () => {
        this.isRead = true
        UIMgr.show(UIEnums.HUNDUNDIFFICULTY)
      },
      Model.isFirst ? CLOUD_SECONDS.first : CLOUD_SECONDS.later,
    )
  }
}
