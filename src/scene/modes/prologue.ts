import type { PrefaceFight } from '#model/scene/modes.ts'
import type { BattleMode } from './BattleMode.ts'

const TIME = 999

/** The first fight of all. It has no result: a scroll ends it (game/prologue.ts). */
export function prologue({ monsters, scene, sound }: PrefaceFight): BattleMode {
  return {
    plan: () => ({ waves: monsters, time: TIME }),
    entrance: () => ({ scene }),
    music: () => sound,
  }
}
