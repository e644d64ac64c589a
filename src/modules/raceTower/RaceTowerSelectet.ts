/*
 * Offers the choice of a tower and shows for each whether it is open today and which layer the
 * player is at. Opening or refreshing asks for the summary first; its answer updates the badges
 * and buttons and lets taps through. A tap is matched to a tower by its outline, and then leads to
 * the Guixu window, to the race's tower or to a notice that it is closed.
 */
import { Label, type Node, type Point } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { isWithin } from './outline.ts'
import { RaceTowerModel } from './RaceTowerModel.ts'
import { COMMON_TOWER } from './rules.ts'

/**
 * The position ties things together: badge, button btn0, btn1 and so on, and row of
 * DBMgr.racePagodaArr share one index. A change of order in bindRedId would put badges on the
 * wrong towers.
 */
const BADGES = [RedMgr.GUIXUTIANZHU, ...RaceTowerModel.bindRedId.keys()]

/** The way to six towers: that of Guixu, and one for each race. */
export class RaceTowerSelectet extends UIBase {
  /** Where a tower can be tapped, around its middle; the prefab sets it. */
  outline: readonly Point[] = []
  private hasSummary = false

  override init(): void {
    this.fullScreen = true
    this.tap('title/btn_common_back', this.hide)
    // One node takes the taps for the whole screen, and tapTower works out which tower was meant.
    this.need('mask').on('touchend', touch => this.tapTower(touch), this)
    for (const [index, badge] of BADGES.entries()) {
      RedMgr.bindRed(badge, this.need(`btn${index}/red`), UIEnums.RACETOWERSELECTET)
    }
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    RaceTowerModel.rqstInfoData(
      this.whileOpen(() => {
        this.hasSummary = true
        // some towers are open on certain days only
        for (const badge of BADGES) RedMgr.updateRed(badge)
        for (const [index, { pagodaId }] of DBMgr.racePagodaArr.entries()) this.showTower(index, pagodaId)
      }),
    )
  }

  private showTower(index: number, tower: number): void {
    const button = this.need(`btn${index}`)
    const row = DBMgr.data.RacePagodaDB[tower]
    const isOpen = RaceTowerModel.isUnlockRaceTower(tower)
    button.need('name', Label).text = row?.name ?? ''
    button.need('lock').active = !isOpen
    button.need('lock/lb', Label).text = row?.conditionTxt ?? ''
    button.need('layer').active = isOpen
    button.need('layer/lb', Label).text = DBMgr.getLang(1580 /* 第…层 */, layerOf(tower))
    if (tower === COMMON_TOWER) GameTool.updateItems(button.need('rewards'), row?.rewardPreview)
  }

  private tapTower({ x, y }: Point): void {
    // Until the first summary has arrived, taps do nothing, as the tower's window would start
    // without any progress to draw.
    if (!this.hasSummary) return
    // The outline is given around a tower's middle, so the point is first turned into the button's
    // own coordinates. Where outlines overlap, the tower with the lowest index wins.
    const isHit = (button: Node) => isWithin(this.outline, button.toLocal({ x, y }))
    const index = DBMgr.racePagodaArr.findIndex((_, at) => isHit(this.need(`btn${at}`)))
    const tower = DBMgr.racePagodaArr[index]?.pagodaId
    if (tower === undefined) return
    if (!RaceTowerModel.isUnlockRaceTower(tower)) TipMgr.langTip(2125 /* 该塔今日未开放 */)
    else if (tower === COMMON_TOWER) UIMgr.show(UIEnums.GUIXU)
    else this.enter(tower, BADGES[index]!)
  }

  private enter(tower: number, badge: (typeof BADGES)[number]): void {
    UIMgr.dispatch(UIEnums.RACETOWER, 'RACETOWER', tower, () => {
      // The visit is stored before the badge is updated, so that a badge check that asks
      // isEnteredRaceTower already finds it.
      RaceTowerModel.markEntered(tower)
      RedMgr.updateRed(badge)
    })
  }
}

/** The floor that the player has to climb next. The Guixu tower shows his highest. */
function layerOf(tower: number): number {
  const { GuixuChapterDB, RaceChapterDB } = DBMgr.data
  if (tower !== COMMON_TOWER) return RaceChapterDB[RaceTowerModel.localCurStorey(tower)]?.layer ?? 1
  // Without any Guixu progress the highest floor is 0, and the first chapter stands in for it; if
  // that has no row either, layer 1 is shown.
  return GuixuChapterDB[UserModel.instance.maxGuiXuStorey || (DBMgr.guixuChapterIds[0] ?? 0)]?.layer ?? 1
}
