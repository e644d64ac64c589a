import { type Node, stopTweens } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { BossBars } from './BossBars.ts'
import { Controls } from './Controls.ts'
import { Countdown } from './Countdown.ts'
import { Heads } from './Heads.ts'
import { Matchup } from './Matchup.ts'
import { Numbers } from './Numbers.ts'
import { Panels } from './Panels.ts'
import { Powers } from './Powers.ts'
import { Progress } from './Progress.ts'
import { RageBars } from './RageBars.ts'
import { slide } from './screen.ts'
import { TestTools } from './TestTools.ts'

declare module '#types' {
  interface Events {
    /** The HUD slides in; a mode's own bars come with it. */
    SHOWUI: []
  }
}

/** The y of the HUD's groups: before they come, on the screen, and after they have left. */
const PLACES = {
  top: { parked: 700, shown: 330, gone: 1000 },
  heads: { parked: 600, shown: 315, gone: 600 },
  bottom: { parked: -280, shown: 0, gone: -280 },
} as const

/** All that lies over a fight, in pieces with one job each. It reads the state of `Game` and draws it. */
export class Hud {
  readonly _topui: Node
  readonly _ui: Node
  /** Where cards lie: the usual strip, and those of the two-team layout. */
  readonly strip: Node
  readonly strip1: Node
  readonly strip2: Node
  readonly clock: Countdown
  readonly controls: Controls
  readonly powers: Powers
  readonly progress: Progress
  readonly matchup: Matchup
  readonly heads: Heads
  readonly boss: BossBars
  readonly rage: RageBars
  readonly panels: Panels
  readonly numbers: Numbers
  /** Players' builds have none. */
  readonly tools: TestTools | undefined
  readonly #game: Game
  readonly #groups: readonly [Node, (typeof PLACES)[keyof typeof PLACES]][]

  constructor(game: Game) {
    this.#game = game
    this._topui = game.need('topui')
    this._ui = game.need('ui')
    this.strip = game.need('ui/content')
    this.strip1 = game.need('ui/newOperation/content1')
    this.strip2 = game.need('ui/newOperation/content2')
    this.clock = new Countdown(this._topui)
    this.controls = new Controls(game)
    this.powers = new Powers(game)
    this.progress = new Progress(game)
    this.matchup = new Matchup(game)
    this.heads = new Heads(game)
    this.boss = new BossBars(game)
    this.rage = new RageBars(this._topui)
    this.panels = new Panels(game)
    this.numbers = new Numbers(game)
    this.tools = import.meta.env.MODE !== 'production' ? new TestTools(game) : undefined
    this.#groups = [
      [this._topui, PLACES.top],
      [game.need('hps'), PLACES.heads],
      [game.need('hps1'), PLACES.heads],
      [this._ui, PLACES.bottom],
    ]
  }

  /** A fight is being set up: everything is out of view, empty, and in its place for this screen and layout. */
  reset(): void {
    for (const [node, { parked }] of this.#groups) {
      stopTweens(node)
      node.y = parked
    }
    for (const piece of [this.controls, this.progress, this.heads, this.boss, this.rage, this.panels]) piece.reset()
    this.matchup.initMultiResult()
  }

  /** Mode, teams and waves are known. */
  prepare(): void {
    for (const piece of [this.clock, this.powers, this.controls, this.panels, this.tools]) piece?.prepare()
    this.matchup.initKezhi()
    this.progress.initWavePro()
  }

  /** The player's heroes are on the stage. */
  heroesCreated(): void {
    this.heads.updatePlayerHps()
    if (SceneModel.testModel) this.tools?.showHeroes()
    else for (const team of [1, 2]) this.panels.rewriteTeam(team)
  }

  /** Slides in; the cards come when it is there. */
  showUI(): void {
    if (!SceneModel.running || this.#game._showresult) return
    this.panels.reopen()
    const { bossWindow } = this.#game.mode
    if (bossWindow?.comesWithHud) UIMgr.show(bossWindow.id)
    MsgMgr.emit('SHOWUI')
    for (const [node, { shown }] of this.#groups) {
      slide(node, { y: shown }, node === this._ui ? () => this.#arrive() : undefined)
    }
  }

  #arrive(): void {
    const { _skillcell, _skillcell2, _eskillcell } = this.#game
    for (const conveyor of SceneModel.preface ? [_eskillcell] : [_skillcell, _skillcell2, _eskillcell])
      conveyor?.start()
    this.tools?.show()
    this.panels.initRankUI()
    this.controls.initSpeed()
    this.boss.reveal()
  }

  get isShown(): boolean {
    return this._ui.y === PLACES.bottom.shown
  }

  hideUI(): void {
    for (const [node, { gone }] of this.#groups) slide(node, { y: gone })
  }

  /** One frame, in seconds of game time. */
  update(dt: number): void {
    this.rage.update(dt)
  }

  /** The fight is over: nothing of it stays or goes on. */
  clear(): void {
    for (const [node] of this.#groups) stopTweens(node)
    for (const piece of [this.clock, this.heads, this.boss, this.rage, this.panels, this.tools]) piece?.clear()
  }
}
