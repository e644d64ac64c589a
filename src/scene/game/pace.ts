import type { StepRow } from '#managers/guide/steps.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { WHOLE } from '../chance.ts'
import { ObjectKind } from '../skills/kinds.ts'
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

function skillObjects({ _scene: { bottom, hub, top } }: Game): SkillBase[] {
  return [bottom, hub, top].flatMap(container => container.children.filter(node => node instanceof SkillBase))
}

export function gamePause(game: Game): void {
  if (!SceneModel.running) return
  Global.pause = true
  for (const conveyor of game.conveyors) conveyor.stop = true
  for (const { skt } of [...allFighters(game), ...skillObjects(game)]) skt.timeScale = 0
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
  for (const fighter of allFighters(game)) fighter.restoreTimeScale()
  for (const skill of skillObjects(game)) {
    if (skill.kind === ObjectKind.Stance) skill.changeTimeScale(skill.source)
    else skill.skt.timeScale = Global.rate
  }
}

export function changeRate(game: Game, rate: number): void {
  Global.rate = Math.max(SLOWEST_RATE, rate)
  // In a pause everybody stays frozen, and takes the new rate when it ends.
  if (SceneModel.running && !Global.pause) restoreTimeScales(game)
}

const GuideHook = { wound: 8, dealCards: 9, holdCards: 10, refuseTaps: 12 } as const

const guideHooks: Record<number, (game: Game, values: readonly Num[]) => void> = {
  [GuideHook.wound](game, [lost]) {
    for (const id of game._battleList) {
      const hero = heroNode(game, id)
      if (!hero) continue
      hero.vo.curHp = (hero.vo.hp * (WHOLE - int(lost))) / WHOLE
      hero.updateHp()
    }
  },
  [GuideHook.dealCards](game, heroes) {
    for (const hero of heroes) game._skillcell.createIcon(int(hero))
  },
  [GuideHook.holdCards](game, [on]) {
    game._skillcell.locked = int(on) === 1
  },
  [GuideHook.refuseTaps](game, [on]) {
    game._skillcell.canclear = int(on) !== 1
  },
}

export function guideScene(game: Game, { fun, funparams }: Pick<StepRow, 'fun' | 'funparams'>): void {
  guideHooks[fun]?.(game, funparams)
}
