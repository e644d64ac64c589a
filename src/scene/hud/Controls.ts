import { isAutoOnly } from '#common/conveyor/permission.ts'
import { type Node, platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import { storeAutoFlag } from './autoFlags.ts'
import { fromLeft, fromRight, notch, showFrame } from './screen.ts'

const FAST = 1.5
/** Up to this checkpoint the player can't pause. */
const FIRST_CHECKPOINT = 101
/** How far the two-team layout moves the buttons inwards and up, and how high the cards' ground is with and without it. */
const TWO_TEAMS = { right: 90, rightUp: 16, left: 80, leftUp: 5, speedScale: 0.65, ground: 208 }
const GROUND = 185

/** The buttons around the cards: pause, auto battle, its settings, and speed. */
export class Controls {
  readonly #game: Game
  readonly #ui: Node
  readonly _btnPause: Node
  readonly _btnset: Node
  readonly _speedBtn: Node
  readonly #auto: Node
  /** Where the prefab has the three that the two-team layout moves. */
  readonly #heights: Readonly<Record<'pause' | 'set' | 'speed', number>>
  #speedUnlocked = false

  constructor(game: Game) {
    this.#game = game
    this.#ui = game.need('ui')
    const button = (path: string, run: () => void) => {
      const node = game.need(path)
      node.on('touchend', run, this)
      return node
    }
    this._btnPause = button('ui/pause', this.pauseHandler)
    this._btnset = button('ui/btnset', this.setHandler)
    this._speedBtn = button('ui/speedBtn', this.speedHandler)
    this.#auto = button('ui/auto', this.autoHandler)
    button('topui/dk_zhandou_time', this.timeHandler)
    this.#heights = { pause: this._btnPause.y, set: this._btnset.y, speed: this._speedBtn.y }
  }

  reset(): void {
    const twoTeams = SceneModel.isNewOperation
    const [right, rightUp, left, leftUp] = twoTeams
      ? [TWO_TEAMS.right + notch(), TWO_TEAMS.rightUp, TWO_TEAMS.left + notch(), TWO_TEAMS.leftUp]
      : [0, 0, 0, 0]
    this._btnPause.place(fromRight(30 + right), this.#heights.pause + rightUp)
    this._btnset.place(fromRight(74 + right), this.#heights.set + rightUp)
    this._speedBtn.place(fromLeft(43 + left), this.#heights.speed + leftUp)
    this._speedBtn.scale = twoTeams ? TWO_TEAMS.speedScale : 1
    this.#auto.x = fromLeft(43)
    this.#ui.need('btns').x = fromRight(82)
    this.#ui.need('btns').active = !twoTeams
    this.#ui.need('slots').active = !twoTeams
    this.#ui.need('newOperation').active = twoTeams
    this.#ui.need('dk_zhandou_skilldbg').height = twoTeams ? TWO_TEAMS.ground : GROUND

    const autoUnlocked = SceneModel.funOpen(Feature.AUTO_BATTLE)
    const hiddenWhileLocked = DBMgr.data.FunctionUnlockDB[Feature.AUTO_BATTLE]?.entranceDisplay === 0
    this.#auto.active = !twoTeams && (autoUnlocked || !hiddenWhileLocked)
    this.#auto.need('lock').active = !autoUnlocked
    this.#speedUnlocked = SceneModel.funOpen(Feature.BATTLE_SPEED)
    this._speedBtn.need('lock').active = !this.#speedUnlocked
    this.#showSpeed(this.#speedUnlocked ? storedSpeed() : 1)
  }

  prepare(): void {
    const { checkpoint, preface, auto, mode, isNewOperation } = SceneModel
    this._btnPause.active = checkpoint > FIRST_CHECKPOINT || (checkpoint === 0 && !preface)
    this._btnset.active = !isNewOperation && this.#game.hud.powers.hasButtons
    if (!this.#game._skillcell.auto && auto && !mode.startsByHand) this.autoHandler()
    this.#showAuto()
  }

  pauseHandler(): void {
    this.#showPausing(UIEnums.PAUSEVIEW)
  }

  /** In a test fight the countdown pauses too. */
  timeHandler(): void {
    if (SceneModel.testModel) this.pauseHandler()
  }

  setHandler(): void {
    this.#showPausing(UIEnums.AUTOVIEW)
  }

  /** Once a fight is decided its result comes, pause or not; the buttons are about to leave. */
  #showPausing(window: WindowId): void {
    if (!SceneModel.readyResult) UIMgr.show(window)
  }

  autoHandler(): void {
    if (SceneModel.funOpen(Feature.AUTO_BATTLE, true)) this.setAuto(!this.#game._skillcell.auto, true)
  }

  /** Lets the cards play themselves. Where a mode allows nothing else it stays on, and `announce` says why. */
  setAuto(wanted: boolean, announce = false): void {
    const on = isAutoOnly(announce) || wanted
    storeAutoFlag('auto', on)
    this.#game._skillcell.auto = on
    this.#showAuto()
  }

  #showAuto(): void {
    showFrame(this.#auto.need('img'), this.#game._skillcell.auto ? 'btn_zhandou_auto' : 'btn_zhandou_auto1')
  }

  /** The speed that the player chose last. */
  initSpeed(): void {
    if (!this._speedBtn.active || !this.#speedUnlocked) return
    Global.rate = storedSpeed()
    this.#keepSpeed()
  }

  speedHandler(): void {
    if (!this.#speedUnlocked) {
      SceneModel.funOpen(Feature.BATTLE_SPEED, true)
      return
    }
    this.#game.changeRate(Global.rate === 1 ? FAST : 1)
    this.#keepSpeed()
  }

  #keepSpeed(): void {
    this.#showSpeed(Global.rate)
    platform.storage.set(speedKey(), String(Global.rate))
  }

  #showSpeed(rate: number): void {
    showFrame(this._speedBtn.need('img'), rate === 1 ? 'btn_zhandou_cheng1' : 'btn_zhandou_shuangbei')
  }
}

const speedKey = () => `speed${Global.openId}`

/** Whatever else is stored would freeze or break every fight. */
const storedSpeed = () => (platform.storage.get(speedKey()) === '1' ? 1 : FAST)
