import type { PrefaceFight } from '#model/scene/modes.ts'
import { lentHero } from '#modules/embattle/heroPool.ts'
import type { BattleMode } from './BattleMode.ts'
import { lentTeam } from './rivals.ts'

const TIME_LIMIT_SECONDS = 999

/** The first fight of all. It has no result: a scroll ends it (game/prologue.ts). */
export function prologue({ hero, monsters, scene, sound }: PrefaceFight): BattleMode {
  return {
    lentTeam: lentTeam(lentHero(hero)),
    plan: () => ({ waves: monsters, time: TIME_LIMIT_SECONDS }),
    entrance: () => ({ scene }),
    music: () => sound,
  }
}
