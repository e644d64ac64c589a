import { GuideAction } from '#managers/guide/kinds.ts'
import type { StepRow } from '#managers/guide/steps.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'
import { SkillBase } from '../skills/SkillBase.ts'
import { allFighters, heroNode } from './fighters.ts'

// Pause and speed, and what the tutorial may change in a fight.

declare module '#types' {
  interface Events {
    CHANGERATE: [rate: number]
    GUIDESCENE: [step: Pick<StepRow, 'fun' | 'funparams'>]
  }
}

const SLOWEST_RATE = 0.1

/** Fighters, and the skills on all three layers: their animations time their strikes. */
function animated(game: Game): (RoleBase | SkillBase)[] {
  const { bottom, hub, top } = game._scene
  const skills = [bottom, hub, top].flatMap(layer => layer.children.filter(node => node instanceof SkillBase))
  return [...allFighters(game), ...skills]
}

export function gamePause(game: Game): void {
  if (!SceneModel.running) return
  Global.pause = true
  for (const conveyor of game.conveyors) conveyor.stop = true
  for (const { skt } of animated(game)) skt.timeScale = 0
}

export function gameResume(game: Game): void {
  if (!SceneModel.running) return
  Global.pause = false
  // No more cards once the fight is decided.
  if (!SceneModel.readyResult && !SceneModel.ending) for (const conveyor of game.conveyors) conveyor.stop = false
  restoreTimeScales(game)
}

/** Hastened and slowed fighters keep their own pace, and so do their stances. */
function restoreTimeScales(game: Game): void {
  for (const node of animated(game)) node.restoreTimeScale()
}

export function changeRate(game: Game, rate: number): void {
  Global.rate = Math.max(SLOWEST_RATE, rate)
  // In a pause everybody stays frozen, and takes the new rate when it ends.
  if (SceneModel.running && !Global.pause) restoreTimeScales(game)
}

const guideHooks: Record<number, (game: Game, values: readonly Num[]) => void> = {
  [GuideAction.SET_REVIVAL](game, [lost]) {
    for (const id of game._battleList) {
      const hero = heroNode(game, id)
      if (!hero) continue
      hero.vo.curHp = (hero.vo.hp * (WHOLE - int(lost))) / WHOLE
      hero.updateHp()
    }
  },
  [GuideAction.DEAL_CARDS](game, heroes) {
    for (const hero of heroes) game._skillcell.createIcon(int(hero))
  },
  [GuideAction.LOCK_CONVEYOR](game, [on]) {
    game._skillcell.locked = int(on) === 1
  },
  [GuideAction.FORBID_CLEARS](game, [on]) {
    game._skillcell.canclear = int(on) !== 1
  },
}

export function guideScene(game: Game, { fun, funparams }: Pick<StepRow, 'fun' | 'funparams'>): void {
  guideHooks[fun]?.(game, funparams)
}
