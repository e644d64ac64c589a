import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { int, sameId } from '#utils/num.ts'

type Floor = Row<'RaceChapterDB'>

const COUNTDOWN = 6
const BACK_X = 283

/** How many heroes of its race a floor asks for. */
const demandOf = (floor: Floor | undefined) => floor?.condition[0]?.[1]

/** After a victory in a race tower: the button to the next floor, which starts by itself after a few seconds. */
export class NextFloor {
  readonly #right: Node
  readonly #label: Label
  nextRacreChapterTb: Floor | undefined
  /** Seconds until it starts; 0 where it isn't offered. */
  countdown = 0

  constructor(right: Node) {
    this.#right = right
    this.#label = right.need('nextLbl', Label)
  }

  offerAfter(cleared: Floor): void {
    const right = this.#right
    const next = DBMgr.data.RaceChapterDB[cleared.id + 1]
    this.nextRacreChapterTb = next
    this.#label.node.active = true
    right.need('btn_1').x = BACK_X
    right.need('btn_2').x = BACK_X
    right.need('btn_1', Sprite).src = 'ui/public#btn_common_zi'
    right.need('btn_1/lb_1').color = '#e9e3ed'
    right.need('btn_1/lb_1', Label).outline = '#3d3f5c'
    // a floor that asks for more of its race needs another line-up
    if (!next || !sameId(demandOf(DBMgr.data.RaceChapterDB[next.frontId]), demandOf(next))) return

    const open = RaceTowerModel.isUnlockRaceTower(next.pagodaId) && RaceTowerModel.isEnoughRaceCount(next)
    const offered = open && RaceTowerModel.todayPassStorey(next.pagodaId) < int(DBMgr.setting('RACETOWER_DAY_MAX'))
    right.need('btnNext').active = offered
    right.need('btnNextGray').active = !offered
    if (offered) this.showCountdown(COUNTDOWN)
    else this.#label.text = open ? DBMgr.getLang(2272 /* 今日层数已达上限 */) : DBMgr.getLang(2273 /* 无法继续挑战 */)
  }

  showCountdown(seconds: number): void {
    this.countdown = seconds
    if (seconds > 0) this.#label.text = DBMgr.getLang(2274 /* 下一层（{0}秒） */, seconds)
  }
}
