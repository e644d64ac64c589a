import { platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import { GiftTrigger } from '#modules/limitGift/GiftTrigger.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { Global } from '#src/Global.ts'
import { DBMgr } from '../DBMgr.ts'
import { LoginPopMgr } from '../LoginPopMgr.ts'
import { RedMgr } from '../RedMgr.ts'

declare module '#types' {
  interface Messages {
    /** The poster of the day for a channel. */
    12812: { ask: { channel: string }; answer: Poster }
  }
  interface Events {
    ACTIVITYGRAPH: [poster: Poster]
  }
}

/** A row of `ActivityPopDB` that shows from `startTime` until `endTime`, in milliseconds, and leads to `url`. */
export interface Poster {
  id: number
  url: string
  startTime: number
  endTime: number
}

/** Opens the window. */
type Open = () => void

export interface Popup {
  readonly window: WindowId
  /** Whoever has seen this window is spared. */
  readonly without?: WindowId
  /** How the window opens, if it is due. */
  check(): Open | undefined | Promise<Open | undefined>
}

const user = () => UserModel.instance
const today = () => String(new Date(user().servertime).getDay())
const todaysDate = () => new Date(user().servertime).toDateString()
/** Where the device keeps the weekday and the date on which the player has seen something. */
const POSTER_KEYS = ['ActivityGraph', 'ActivityGraphDate'] as const
const GIFT_KEYS = ['limimtGiftOpenDay', 'limimtGiftOpenDate'] as const

function rememberToday([weekday, date]: readonly [string, string]): void {
  const { uId } = user()
  platform.storage.set(`${weekday}${uId}`, today())
  platform.storage.set(`${date}${uId}`, todaysDate())
}

/** The weekday alone would also silence the same day of later weeks; it decides only where no date was stored. */
function wasToday([weekday, date]: readonly [string, string]): boolean {
  const { uId } = user()
  const storedDate = platform.storage.get(`${date}${uId}`)
  return platform.storage.get(`${weekday}${uId}`) === today() && (!storedDate || storedDate === todaysDate())
}

/** The player has seen enough of the poster for today. */
export const refusePoster = (): void => rememberToday(POSTER_KEYS)

/** What a player may be shown after his login, in this order. */
export const popups: readonly Popup[] = [
  { window: UIEnums.CELEBRATIONSIGNIN, check: celebrationSignIn },
  { window: UIEnums.FIRSTCHARGE, check: firstCharge },
  { window: UIEnums.SIGNINDAILY, without: UIEnums.CELEBRATIONSIGNIN, check: sign },
  { window: UIEnums.ACTIVITYWORLDBOSSPREVIEW, check: activityWorldBossPreview },
  { window: UIEnums.ACTIVITYGRAPH, check: activityGraph },
  { window: UIEnums.LIMITGIFT, check: limitGift },
]

/** At every login on the server's first day, and once a day afterwards. */
function celebrationSignIn(): Open | undefined {
  const { signInList, uId } = user()
  if (!SceneModel.checkEightSigin() || signInList.length >= Object.keys(DBMgr.data.SignInDB).length) return undefined
  const day = SceneModel.getOpenSeverDay()
  const key = `sigin_eight_time${uId}`
  if (day !== 1 && platform.storage.get(key) === String(day)) return undefined
  return () => {
    if (day !== 1) platform.storage.set(key, String(day))
    UIMgr.show(UIEnums.CELEBRATIONSIGNIN)
  }
}

function firstCharge(): Open | undefined {
  if (!Global.firstrecharge || Global.firstrechargeend) return undefined
  return () => {
    SceneModel.chargeEvt('1', '5')
    UIMgr.show(UIEnums.FIRSTCHARGE)
  }
}

function sign(): Open | undefined {
  return RedMgr.isRed(RedMgr.SIGNLNDAILY) ? () => UIMgr.show(UIEnums.SIGNINDAILY) : undefined
}

function activityWorldBossPreview(): Open | undefined {
  if (!ActivityModel.isOpeningAct(WORLD_BOSS_TEMPLATE) || !LoginPopMgr.isActBossPop) return undefined
  return () => UIMgr.show(UIEnums.ACTIVITYWORLDBOSSPREVIEW)
}

function activityGraph(): Promise<Open | undefined> {
  const { channel = 'local' } = Global.platform ?? {}
  return new Promise(answer => {
    Http.send(
      12812,
      { channel: channel === 'local' ? 'tarvogame' : channel },
      poster => {
        const { servertime } = user()
        const isDue =
          poster.startTime <= servertime &&
          servertime < poster.endTime &&
          SceneModel.funOpen(Feature.CHAOS_SECRET_AREA) &&
          !wasToday(POSTER_KEYS)
        answer(isDue ? () => UIMgr.dispatch(UIEnums.ACTIVITYGRAPH, 'ACTIVITYGRAPH', poster) : undefined)
      },
      0,
      () => answer(undefined),
    )
  })
}

function limitGift(): Open | undefined {
  if (wasToday(GIFT_KEYS)) return undefined
  const offers = Object.entries(user().limimtGift).filter(
    ([id]) => DBMgr.data.TimeLimitedGiftSetDB[id]?.triggerType[0] === GiftTrigger.LOGIN,
  )
  if (!offers.length) return undefined
  return () => {
    if (limitGiftModel.isSHow(Object.fromEntries(offers), true)) rememberToday(GIFT_KEYS)
  }
}
