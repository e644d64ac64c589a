import { SceneModel } from '#model/SceneModel.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import type { BattleMode } from './BattleMode.ts'
import { arenaEntrance } from './rivals.ts'

const TIME_LIMIT_SECONDS = 999_999

/** For developers: no waves and no end; the test panel brings the opponents. */
export function testFight(): BattleMode {
  return {
    plan: () => ({ time: TIME_LIMIT_SECONDS, backHangUp: true }),
    entrance: () => (SceneModel.testModelBg ? { scene: SceneModel.testModelBg } : arenaEntrance()),
    music: () => BOSS_THEME,
  }
}
