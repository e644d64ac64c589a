import { type Node, stage, stopTweens, tween } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import type { Game } from '#src/Game.ts'
import { int } from '#utils/num.ts'
import { restoreFigure } from '../effects/handlers/looks.ts'
import { Player } from '../Player.ts'
import { heroNode, SLOT_GAP } from './fighters.ts'
import { stepAside } from './spacing.ts'

/** Seconds that the colour takes to come, stays, and takes to go. */
type Timings = readonly [rise: number, hold: number, fall: number]
type Callback = () => void

declare module '#types' {
  interface Events {
    BLACKSCREEN: [restore?: boolean, end?: Callback, middle?: Callback, color?: string, timings?: Timings]
  }
}

const QUICK: Timings = [0.2, 0.7, 0.2]

/** Covers the screen with a colour for a moment; behind it the heroes may be put back to their start. */
export class Fade {
  private readonly game: Game
  private running: { cover: Node; restore: boolean; end?: Callback; middle?: Callback } | undefined

  constructor(game: Game) {
    this.game = game
  }

  /** Dropped while another fade runs. */
  blackScreen(restore = true, end?: Callback, middle?: Callback, color = '#000000', timings = QUICK): void {
    const cover = stage.find('Canvas/MainUI/black')
    if (this.running || !cover) return
    this.running = { cover, restore, end, middle }
    this.game._scene.lookAt = undefined
    cover.active = true
    cover.color = color
    cover.opacity = 1
    const [rise, hold, fall] = timings
    tween(cover)
      .to(rise, { opacity: 255 })
      .call(() => this.blackCmp())
      .delay(hold)
      .to(fall, { opacity: 0 })
      .call(() => this.blackEnd())
      .start()
  }

  blackCmp(): void {
    if (this.running?.restore) restoreHeroes(this.game)
    this.running?.middle?.()
  }

  blackEnd(): void {
    this.running?.end?.()
    this.cancel()
  }

  /** Takes the colour away at once, and calls nobody back. */
  cancel(): void {
    if (!this.running) return
    stopTweens(this.running.cover)
    this.running.cover.active = false
    this.running = undefined
  }
}

/** Every hero of the fight stands in its slot again, unhurt; creatures and summons are gone. */
function restoreHeroes(game: Game): void {
  const { left } = game._scene
  for (const [slot, id] of [...game._allrole.entries()].reverse()) {
    const hero = heroNode(game, id) ?? standIn(left, int(id), slot)
    stopTweens(hero)
    hero.opacity = 255
    hero.revive = hero.vo.hp
    hero.idle()
    hero.x = game._scene.cameraX - SLOT_GAP * (slot + 1)
    hero.destroyHpbar()
    hero.vo.clearBuffs()
    hero.clearAllEffect()
    restoreFigure(hero)
  }
  game.refreshHpBuff()
  for (const node of left.children) if (!(node instanceof Player)) node.destroy()
}

function standIn(container: Node, roleId: number, slot: number): Player {
  const hero = container.add(Player.create())
  hero.name = `player${roleId}`
  hero.init({ roleId, star: 1, lv: 1, camp: CampEnums.SELFCAMP })
  stepAside(hero, slot)
  return hero
}
