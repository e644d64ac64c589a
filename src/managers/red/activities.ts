/*
 * Tells whether the dots of activities, welfare and offers are lit. Entrances join their parts
 * with "or", so one lit part is enough. allActivity ties a root key to the rows of activityDB, and
 * anyActivity asks it for several roots. Two answers rest on marks in the device's storage, which
 * are kept per player.
 */
import { platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { canShare, SHARE_FLAGS } from '#modules/welfare/sharing.ts'
import { Global } from '#src/Global.ts'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key, type RedDotKey } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { anyFlag, anyRed, flag } from './terms.ts'

// Activities, welfare and offers.

const activities = () => Object.values(DBMgr.data.activityDB)

/** One of the activities of a template is on, and the server says that there is something. */
export function allActivity(root: RedDotKey): boolean {
  // A row whose redTipId is empty or 0 is flagged under its own id. Validity is asked last, only
  // for rows of this root whose flag is on; a flag alone doesn't light the dot.
  return activities().some(
    ({ id, redTipId }) => RedMgr.rootAtyId(id) === root && flag(redTipId || id) && ActivityModel.activityIsValid(id),
  )
}

const anyActivity = (...roots: RedDotKey[]) => roots.some(allActivity)

export function rookieGift(): boolean {
  // Once all is bought the dot stays off, whatever the flags say.
  if (!SceneModel.funOpen(Feature.NEWBIE_GIFTS) || SceneModel.isBuyAllNewBag()) return false
  // The thousands of the id pick the group: 1205 gives 1 and counts, 2001 gives 2 and doesn't.
  return activities().some(({ id }) => Math.floor(id / 1000) === 1 && flag(id))
}

export function activityRed(): boolean {
  return (
    SceneModel.funOpen(Feature.ACTIVITY_HALL) &&
    anyActivity(
      Key.ACTIVITYTREASUREHUNTING,
      Key.BAFANGACT,
      Key.GUIXURANKACT,
      Key.HEROCOLLECTACT,
      Key.WEEKLYDCARDACT,
      Key.COMBATPOWERACTV,
      Key.CALLACT,
      Key.ACTIVITYRECHARGEREWARDRED,
    )
  )
}

export function everyDayResourceRed(): boolean {
  const { OSTRASHARETYPE_WECHAT, OSTRASHARETYPE_QQ, TAPTAP } = SHARE_FLAGS
  // Where sharing isn't possible, no flag counts, not even the one for TapTap.
  if (!canShare()) return false
  return anyFlag(OSTRASHARETYPE_WECHAT, OSTRASHARETYPE_QQ) || (Global.platform?.channel === 'taptap' && flag(TAPTAP))
}

export function welfareRed(): boolean {
  return (
    anyActivity(
      Key.WARORDERACT,
      Key.PERMANENTCARDACT,
      Key.HEROWARORDERACT,
      Key.TENTHOUSANDLOTTERYACT,
      Key.LAXXINACTY,
    ) || everyDayResourceRed()
  )
}

export function discountActRed(): boolean {
  return anyActivity(Key.MONTHCARDACT, Key.PRIVILEGECARDACT, Key.DAILYMUSTBUYACTY) || anyRed(Key.FREEREWARDACT)
}

export function CelebrationRed(): boolean {
  return anyActivity(Key.CELEBRATIONGROWTASK, Key.CELEBRATIONCHALLENGE)
}

export function payAddBtnRed(): boolean {
  return anyFlag(Key.PAYGIFTPACK, Key.PAYREWARD) || anyActivity(Key.GUIXUFUNDACT, Key.GRADEFUNDACT)
}

/** The player has seen the page of the first recharge on this device. */
export function knowsFirstCharge(): boolean {
  return platform.storage.get(`firstCharge${UserModel.instance.uId}`) === '1'
}

export function getFirstChargeRed(): boolean {
  // Lit without any flag until the mark is stored; from then on the flag alone decides.
  return !knowsFirstCharge() || flag(Key.FIRSTRECHARGE)
}

/** The player hasn't joined the community's group from this device. */
export function addgroup(): boolean {
  return platform.storage.get(`addgroup1${Global.playerId}`) !== '1'
}

export function limitGiftRed(): boolean {
  return limitGiftModel.getAllGiftRedPoint()
}

export function storeActSubTaskRed(): boolean {
  return anyFlag(Key.STOREACTSUBTASKGET, Key.STOREACTSUBHUOYUETGET)
}

export function storeActTaskRed(): boolean {
  // The subtasks count here too, so that their dot also lights the way that leads to them.
  return anyFlag(Key.STOREACTTASKGET, Key.STOREACTWHEELREWARDGET, Key.STOREACTGIFT) || storeActSubTaskRed()
}

export function newHeroActyEntranceRed(): boolean {
  return (
    newHeroActyPackageRed() ||
    anyActivity(Key.NEWHEROACTYSIGIN, Key.NEWHEROACTYSTAR, Key.NEWHEROACTYTRIAL, Key.NEWHEROACTYSHOP)
  )
}

export function newHeroActyPackageRed(): boolean {
  return anyActivity(Key.NEWHEROACTYWEEKLYCARD, Key.NEWHEROACTYWEALFARE)
}
