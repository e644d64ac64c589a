import { platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { FirstRecharge } from '#modules/mainui/firstrecharge.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

type Rule = Row<'GiftsShowSetDB'>

const System = { MAIN_LINE: 1, GUIXU_TOWER: 2 } as const
const Outcome = { WIN: 1, LOSS: 2 } as const
/** The kind of condition in `FunctionUnlockDB` that asks for a checkpoint. */
const AFTER_CHECKPOINT = 2

/** What the analytics call the first recharge, and where the player was led to it from. */
const FIRST_RECHARGE = '1'
const Source = { MAIN_LINE_LOSS: '2', TOWER_WIN: '3', TOWER_LOSS: '4' } as const

/** Of several rules for the same moment the last one holds. */
function ruleFor(system: number, win: boolean): Rule | undefined {
  const outcome = win ? Outcome.WIN : Outcome.LOSS
  return Object.values(DBMgr.data.GiftsShowSetDB).findLast(
    ({ showSystemId, showType }) => showSystemId === system && showType === outcome,
  )
}

const dayKey = () => `${UserModel.instance.uId}FcPopMgr`
const offersKey = ({ id }: Rule) => `${UserModel.instance.uId}-${id}`

function takesPlaceAt({ showSystemId, checkPoint1Id, checkPoint2Id }: Rule, place: number): boolean {
  if (showSystemId === System.GUIXU_TOWER) return checkPoint1Id.includes(place)
  return checkPoint2Id.some(([first, last]) => int(first) <= place && place <= int(last))
}

/** Offers the first recharge after some fights: to a winner, or to comfort a loser. */
export class FcPopMgr {
  private static _chargetdata: FirstRecharge | undefined

  /** Learns which tiers the player has reached. Before that nothing is offered. */
  static init(record: FirstRecharge): void {
    const isFirst = !this._chargetdata
    this._chargetdata = record
    if (isFirst) this.checkLocal()
  }

  /** For another player. */
  static forget(): void {
    this._chargetdata = undefined
  }

  /** The player is back from a checkpoint of the main line, or has passed it without a fight. */
  static pass(win: boolean, checkpointId: number): void {
    const isOffered = this.check(ruleFor(System.MAIN_LINE, win), checkpointId)
    if (isOffered) {
      if (!win) SceneModel.chargeEvt(FIRST_RECHARGE, Source.MAIN_LINE_LOSS)
      UIMgr.show(UIEnums.FIRSTCHARGE)
    } else if (win) this.checkSiginEight(checkpointId)
  }

  /** The player is back from a storey of the Guixu tower. */
  static guixu(win: boolean, storeyId: number): void {
    if (!this.check(ruleFor(System.GUIXU_TOWER, win), storeyId)) return
    SceneModel.chargeEvt(FIRST_RECHARGE, win ? Source.TOWER_WIN : Source.TOWER_LOSS)
    UIMgr.show(UIEnums.FIRSTCHARGE)
  }

  /** Whether a rule offers something after this fight; if so, that counts as done. */
  static check(rule: Rule | undefined, id: number): boolean {
    if (!rule || SceneModel.getOpenSeverDay() > rule.showDays) return false
    if (!this._chargetdata || this._chargetdata.payAwardMap?.[rule.BuyId]) return false
    const made = platform.storage.get(offersKey(rule))?.split(',').filter(Boolean) ?? []
    const offer = `${rule.id}-${id}`
    if (made.length >= rule.showtTimesMax || made.includes(offer) || !takesPlaceAt(rule, id)) return false
    platform.storage.set(offersKey(rule), [...made, offer].join(','))
    return true
  }

  /** Opens the eight days' sign-in after the victory that unlocks it, and once more at a later checkpoint. */
  static checkSiginEight(checkpointId: Num): boolean {
    const { condition, parameter } = DBMgr.data.FunctionUnlockDB[Feature.EIGHT_DAY_SIGN_IN] ?? {}
    const isUnlocked = condition?.[0] === AFTER_CHECKPOINT && parameter?.[0] === checkpointId
    const isReminded = int(DBMgr.setting('POP_UP_CHECKPOINT')) === checkpointId && SceneModel.checkEightSigin()
    if (!isUnlocked && !isReminded) return false
    SceneModel.fcNotChapter = isReminded
    UIMgr.show(UIEnums.CELEBRATIONSIGNIN)
    return true
  }

  /** Forgets the offers of another day. */
  static checkLocal(): void {
    const today = new Date(UserModel.instance.servertime).getDate()
    if (int(platform.storage.get(dayKey())) === today) return
    platform.storage.set(dayKey(), `${today}`)
    for (const rule of Object.values(DBMgr.data.GiftsShowSetDB)) platform.storage.set(offersKey(rule), '')
  }
}

onOtherPlayer(() => FcPopMgr.forget())
