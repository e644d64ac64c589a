import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { askOrFail } from '#koru/net/askOrFail.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Answer, Ask, MessageId } from '#types'
import { SoulChange } from './kinds.ts'
import { ownedSoul } from './owned.ts'

// Requests about souls. What follows from a reply for the rest of the game happens here, whatever became of the window.

/** A request that begins with this count is repeated once less often. */
const START_COUNT = 1

/** Sends a request that a window waits for. `failed` runs when it is refused, or lost for good. */
export function sendGuarded<K extends MessageId>(
  id: K,
  params: Ask<K>,
  done: (reply: Answer<K>) => void,
  failed?: () => void,
): void {
  askOrFail<[Answer<K>]>(
    answered => Http.send(id, params, answered, START_COUNT),
    done,
    () => failed?.(),
  )
}

/** After worn souls have changed. While the hero's soul window is open, that shows the rise. */
export function updatePower(): void {
  AttMgr.updateFight(!UIMgr.isShow(UIEnums.HEROSOUL))
}

/** A soul's level or sub attributes have changed. */
export function reportSoulChange(soulId: number): void {
  if (UIMgr.isShow(UIEnums.HEROSOUL)) MsgMgr.emit('SOULLISTUPDATE', { soulId, type: SoulChange.ATTRIBUTES })
  if (ownedSoul(soulId).useHeroId > 0) updatePower()
}

const afterDressing = (hero: number, done: () => void) => () => {
  RedMgr.updateRed(RedMgr.HEROSOUL, hero)
  done()
  updatePower()
}

export function requestWear(heroId: number, equipIdList: number[], done: () => void): void {
  Http.send(10501, { heroId, equipIdList }, afterDressing(heroId, done))
}

/** Without a slot, of all his souls. */
export function requestTakeOff(slot: Ask<10502>, done: () => void): void {
  Http.send(10502, slot, afterDressing(slot.heroId, done))
}

export function requestLockToggle(id: number, done: () => void): void {
  Http.send(ownedSoul(id).lock ? 10515 : 10514, { id }, () => {
    MsgMgr.emit('SOULLISTUPDATE', { type: SoulChange.LOCK, roleId: ownedSoul(id).useHeroId, soulId: id })
    done()
  })
}
