import { clone, type Node, type TouchInfo } from '#engine'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { GameTool } from '#utils/GameTool.ts'
import { dropOneByOne } from '../game/drops.ts'
import type { RoleBase } from '../RoleBase.ts'
import { showBuffsOf } from './buffLookup.ts'
import { DamageCounter } from './DamageCounter.ts'
import { LayerBar, layersOf } from './LayerBar.ts'
import { fromRight, showFrame } from './screen.ts'

declare module '#types' {
  interface Events {
    /** An effect came to the guild's boss or left it; its own bar shows that. */
    GUILDBOSSBUFF: Events['HPBARBUFF']
    /** The world boss's own bar was tapped. */
    SHOWWORLDBOSSBUFF: [touch: TouchInfo]
  }
}

type Place = readonly [x: number, y: number]
type Look = { frame: string; length: number } & Record<'layers' | 'energy' | 'count', Place>

/** The bar alone, and under a strip of the damage done. */
const LOOKS: Readonly<Record<'plain' | 'withShare', Look>> = {
  plain: { frame: 'dk_zhandou_boss', length: 380, layers: [96, 3.5], energy: [96.3, -9.5], count: [-265, 5.8] },
  withShare: { frame: 'dk_dymj_bossxuetiao', length: 441, layers: [98, -2.5], energy: [100, -15.4], count: [-261, -1] },
}
const STACK = { top: 300, step: 100 }
/** Its boss comes without the warning. */
const QUIET_CHECKPOINT = 9

/** The health of bosses: one large bar, a stack of them, or none where the mode has a bar window of its own. */
export class BossBars {
  readonly #game: Game
  readonly #usual: LayerBar
  readonly #duel: LayerBar
  readonly damage: DamageCounter
  readonly _mBossHp: Node
  /** The stacked bars, from the top. */
  _mBossHpList: LayerBar[] = []
  /** The single bar of this mode. */
  singleBar: LayerBar
  _boss: RoleBase | undefined
  /** Bosses whose bars went when they fell. One who rises again gets his back. */
  readonly #fallen = new WeakSet<RoleBase>()

  constructor(game: Game) {
    this.#game = game
    this.#usual = new LayerBar(game.need('bossHp'))
    this.#duel = new LayerBar(game.need('topui/bossHp2'))
    this.damage = new DamageCounter(game)
    this._mBossHp = game.need('mBossHp')
    this.singleBar = this.#usual
    for (const { bosshp } of [this.#usual, this.#duel]) bosshp.on('touchend', this.bossHpHandler, this)
  }

  reset(): void {
    this.clear()
    this.damage.reset()
  }

  clear(): void {
    for (const bar of [this.#usual, this.#duel]) {
      bar.bosshp.active = false
      bar.role = undefined
      bar.bossbuff.clear()
    }
    this._boss = undefined
    this._mBossHp.clear()
    this._mBossHpList = []
  }

  get _bosshp(): Node {
    return this.singleBar.bosshp
  }

  /** Whether the single bar is on show. */
  get isShown(): boolean {
    return this._bosshp.active
  }

  set isShown(shown: boolean) {
    this._bosshp.active = shown
  }

  /** A bar that came before the rest of the HUD shows with it. */
  reveal(): void {
    this._bosshp.opacity = 255
  }

  /** Chooses the bar and its look for this mode. */
  changeBossHp(): void {
    this.singleBar = SceneModel.mode.duel ? this.#duel : this.#usual
    const node = this._bosshp
    node.x = fromRight(SceneModel.mode.duel ? 267 : 180)
    if (SceneModel.mode.duel) return
    const { frame, length, layers, energy, count } = this.damage._isShowBossHurtBar ? LOOKS.withShare : LOOKS.plain
    showFrame(node.need('dk_zhandou_boss'), frame)
    this.singleBar.arrange(length, ...layers)
    node.need('progress3').place(...energy)
    node.need('num').place(...count)
    this.damage.updateBossHurtBar(false)
  }

  showBossHp(boss: RoleBase): void {
    const game = this.#game
    this._boss = boss
    const { bossWindow } = game.mode
    bossWindow?.bossCame?.(boss)
    if (bossWindow && !bossWindow.isAnnounced) return
    if (game._isMBoss) this.createBossHp(boss)
    else {
      this.isShown = !game.bossProPass && !bossWindow
      this._bosshp.opacity = game.hud.isShown ? 255 : 0
      this.singleBar.bind(boss)
      this.updateBossHp(boss)
    }
    if (game._isMBoss || this.isShown) game.hud.progress.hideWaves()
    if (SceneModel.checkpoint !== QUIET_CHECKPOINT && !game.bossProPass) game.bossComeShow()
  }

  createBossHp(boss: RoleBase): void {
    const bar = new LayerBar(this._mBossHp.add(clone(this._bosshp)), true)
    bar.bosshp.name = `bossHp${boss.vo.baseData.id}`
    bar.bosshp.active = true
    bar.bosshp.opacity = 255
    bar.bosshp.on('touchend', this.bossHpHandler, this)
    bar.bind(boss)
    this._mBossHpList.push(bar)
    this.#stack()
    bar.draw()
  }

  /** A boss has fallen: his bar goes, and the others of a stack close up. */
  removeBar(boss: RoleBase): void {
    this.#fallen.add(boss)
    if (!this.#game._isMBoss) this.isShown = false
    this.#stackedBar(boss)?.bosshp.destroy()
    this._mBossHpList = this._mBossHpList.filter(bar => bar.role !== boss)
    this.#stack()
  }

  #restoreBar(boss: RoleBase): void {
    if (!this.#game._isMBoss) {
      this.isShown = true
      return
    }
    this.createBossHp(boss)
    for (const { base, superpositionNum } of boss.vo.heldEffects) {
      if (base.vfxBuffIcon?.[0] || base.vfxBigBuffIcon?.[0]) this.showBuff(base, true, boss, superpositionNum)
    }
  }

  #stack(): void {
    for (const [index, { bosshp }] of this._mBossHpList.entries()) bosshp.y = STACK.top - STACK.step * index
  }

  /** Found by the fighter, since two bosses may be of one kind. */
  #stackedBar(boss: RoleBase): LayerBar | undefined {
    return this._mBossHpList.find(bar => bar.role === boss)
  }

  updateBossHp(boss: RoleBase): void {
    if (!boss.valid || !boss.parent) return
    const { bossWindow } = this.#game.mode
    if (bossWindow) {
      bossWindow.healthChanged?.(boss)
      return
    }
    if (!boss.isDie && this.#fallen.delete(boss)) this.#restoreBar(boss)
    const { curHp, hp } = boss.vo
    if (this.#game._isMBoss) this.updateBossHp2(boss)
    else if (boss === this.singleBar.role) {
      this.singleBar.draw()
      if (this.#game._hidepass) this.hidePassDrop(layersOf(curHp, hp, boss.barnum).left, boss)
    }
  }

  updateBossHp2(boss: RoleBase): void {
    this.#stackedBar(boss)?.draw()
  }

  updateBossEnergy(boss: RoleBase): void {
    if (!this.#game.mode.bossWindow) (this.#stackedBar(boss) ?? this.singleBar).showEnergy(boss.energy)
  }

  /** The hidden wave's boss drops a batch of items for every few layers that he loses. */
  hidePassDrop(layersLeft: number, boss: RoleBase): void {
    const game = this.#game
    const { id = 0, droptime = 0 } = game._hidepass ?? {}
    const batches = droptime > 0 ? Math.floor((game._prevbossnum - layersLeft) / droptime) : 0
    if (batches <= 0) return
    const drops = SceneModel.enterdata?.dropItemInfo?.hideDrop1?.[id] ?? []
    for (const batch of drops.slice(game._bossdroptime, game._bossdroptime + batches)) dropOneByOne(game, boss, batch)
    game._prevbossnum -= batches * droptime
    game._bossdroptime += batches
  }

  showBuff(effect: Row<'SkillEffectDB'>, shown: boolean, boss: RoleBase, stacks: number): void {
    const { bossWindow } = this.#game.mode
    if (bossWindow) {
      bossWindow.effectChanged?.(effect, shown, boss, stacks)
      return
    }
    const row = (this.#game._isMBoss ? this.#stackedBar(boss) : this.singleBar)?.bossbuff
    for (const icons of ['vfxBigBuffIcon', 'vfxBuffIcon'] as const) {
      GameTool.addHpbuff(shown, row, effect, `buff${effect.id}`, stacks, icons, true)
    }
  }

  bossHpHandler({ target }: TouchInfo): void {
    const boss = this._mBossHpList.find(bar => bar.bosshp === target)?.role ?? this._boss
    showBuffsOf(boss, 'name', target, -60, -50)
  }
}
