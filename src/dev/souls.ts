import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { OneFirmUpData } from '#modules/HeroSoul/events.ts'
import type { FilterEvent } from '#modules/HeroSoul/listControls.ts'
import { newFilter, type SoulFilterRecord } from '#modules/HeroSoul/lists.ts'
import { wornSoul, wornSouls } from '#modules/HeroSoul/owned.ts'
import type { EventName, Events } from '#types'
import type { Sample, Wait } from './sample.ts'

// For the sample cases of the soul windows. A grown player's leader wears six souls: those of odd slots were born with
// four sub attributes.

type SoulWindow = Extract<EventName, keyof typeof UIEnums & `${string}SOUL${string}`>

export const leader = (): number => UserModel.instance.info.mainHeroList?.[0] ?? 0
export const leaderSoul = (slot: number): SoulRecord => wornSoul(leader(), slot)!

/** A grown player's case of the window that has the name of its event. */
export function soulCase<K extends SoulWindow>(
  name: string,
  event: K,
  payload: (wait: Wait) => Events[K][0] | Promise<Events[K][0]>,
  after?: Sample['after'],
): Sample {
  const window: WindowId = UIEnums[event]
  const open = async (wait: Wait) => UIMgr.dispatch(window, event, await payload(wait))
  return { name, player: { grown: true }, open, after }
}

export function filterCase(name: string, event: FilterEvent, given: Partial<SoulFilterRecord>): Sample {
  return soulCase(name, event, () => newFilter(given))
}

export function showLeader(): void {
  SceneModel.panelheroid = leader()
  UIMgr.show(UIEnums.HEROSOUL)
}

/** Enhances the leader's souls of these slots to a level. */
export async function enhanced(slots: readonly number[], lv: number, wait: Wait): Promise<OneFirmUpData> {
  const roleId = leader()
  const soulMap = Object.fromEntries(structuredClone(wornSouls(roleId)).map(soul => [soul.id, soul]))
  const idList = slots.map(slot => leaderSoul(slot).id)
  const data = { soulMap, roleId, idList, fight: AttMgr.myHeroFight(roleId), expendMap: {} }
  Http.send(10517, { idList, lv }, ({ expendMap }) => Object.assign(data, { expendMap }))
  await wait()
  return data
}
