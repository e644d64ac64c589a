import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import type { Dungeon } from './BattleMode.ts'

// What the channel's analytics hear of a fight.

export const BATTLE_TYPE = '0'

export const DungeonType = {
  mainLine: 1,
  dailyDungeon: 2,
  guixuTower: 3,
  labyrinth: 4,
  worldBoss: 5,
  arena: 6,
  guildBoss: 7,
  stronghold: 8,
  escort: 9,
  expedition: 10,
  competition: 11,
  raceTower: 12,
  realmBoss: 13,
} as const

interface Details {
  /** Types of the saved teams to describe; the fight's own unless named. */
  teams?: readonly number[]
  damage?: number
  /** The fight was started by a countdown. */
  auto?: boolean
}

export function reportFight(game: Game, { type, id }: Dungeon, win: boolean, details: Details = {}): void {
  const { teams = [game._teamType], damage = game._allhurt, auto = false } = details
  const seconds = game._alltime - game._gametime
  SceneModel.postFight(type, teams, BATTLE_TYPE, id, SceneModel.enterName, win, damage, seconds, 0, false, auto)
}

/** Both reports of a mode that is named alike in them. */
export function reportedAs(dungeon: Dungeon, details?: Details) {
  return { dungeon: () => dungeon, report: (game: Game, win: boolean) => reportFight(game, dungeon, win, details) }
}
