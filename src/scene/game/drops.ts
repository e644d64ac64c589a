import { FlyItem } from '#common/FlyItem.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'

// What flies out of a boss.

type GuildReward = Pick<Row<'GuildCopyRewardDB'>, 'reward' | 'icon'>

declare module '#types' {
  interface Events {
    /** The damage to the guild's boss has reached this reward. */
    GUILDBOSSDROP: [boss: RoleBase, reward: GuildReward]
  }
}

const DROP_GAP_MS = 100
const DROP_SPREAD = 100

/** The slow motion of a boss's death is over. */
export function slowEnd(game: Game, boss: RoleBase): void {
  if (!SceneModel.running) return
  game.changeRate(1)
  if (boss.isDie) {
    game.showItems(boss)
    return
  }
  // He has risen again: he drops nothing yet, and everybody goes on at the speed that the player chose.
  game.initSpeed()
  game.changeRate(Global.rate)
}

export function showItems(game: Game, boss: RoleBase): void {
  const { bossDrops } = game.mode
  const drops = SceneModel.enterdata?.dropItemInfo
  if (!bossDrops || !drops) return
  if (game._hidepass && game._bossdroptime > 0) dropOneByOne(game, boss, drops.hideDrop2?.[game._hidepass.id])
  else if (bossDrops.isShown) dropOneByOne(game, boss, drops.winItemMap)
}

/** Lets the items whose ids are the keys of a map fly out of the boss. */
export function dropOneByOne(game: Game, boss: RoleBase, items: object | null | undefined): void {
  const { x, hurty } = boss
  for (const [k, id] of Object.keys(items ?? {}).entries())
    fightTimers.setTimeout(drop, DROP_GAP_MS * k, game, id, x, hurty)
}

export function guildBossDrop(game: Game, boss: RoleBase, { reward, icon }: GuildReward): void {
  for (const [, count] of reward) for (let k = 0; k < int(count); k++) drop(game, icon, boss.x, boss.hurty)
}

function drop(game: Game, id: Num, x: number, y: number): void {
  const item = DBMgr.row('itemsDB', id)
  if (item) game.crateFlyItem(item, x + (Math.random() - 0.5) * DROP_SPREAD, y)
}

export function crateFlyItem(game: Game, item: Row<'itemsDB'>, x: number, y: number): void {
  if (!SceneModel.running) return
  const flying = game._scene.top.add(new FlyItem())
  flying.place(x, y)
  flying.start(item)
}
