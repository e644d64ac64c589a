import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { PASS_EXPERIENCE } from '#modules/heroWarOrderAct/kinds.ts'
import type { Wait } from './sample.ts'

/** The activity of the hero pass, and a hero who can be chosen for it. */
export const HERO_PASS = 16_001
export const PASS_HERO = 1001

/** A player with an open hero pass. */
export function passPlayer(experience = 0): PlayerSetup {
  const items = { [PASS_EXPERIENCE]: experience, 212: 1000 }
  return { checkpoint: 310, level: 25, heroes: [PASS_HERO, 1002, 1005, 1006], heroLevel: 25, items }
}

export async function choosePassHero(wait: Wait, heroId = PASS_HERO): Promise<void> {
  Http.send(14029, { heroId })
  await wait()
}

export async function buyPass(wait: Wait): Promise<void> {
  Http.send(14028, { activityId: HERO_PASS }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
  await wait()
}

/** As the button of the main screen does. */
export async function openPass(wait: Wait): Promise<void> {
  UIMgr.jumpPage(UIEnums.HEROWARORDERACTY, HERO_PASS)
  await wait(1)
}
