/*
 * Turns damage and heal packets into statistics, floating labels, hit sounds and effects. A packet
 * is counted first; then the target's column decides when its number may show, and a timer or a
 * direct call creates it. The columns share one map of show times, which hits and heals both
 * consult, so either can delay the other. As a number may appear later than its packet, the
 * creating methods test the fight and the target again.
 */
import { HurtLabel } from '#common/HurtLabel.ts'
import { SktBase } from '#common/SktBase.ts'
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { Z_MAX } from '#engine'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import { playOneOf } from '../fighter/sounds.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { DamagePacket, HealPacket } from '../vos/packets.ts'
import { countDamage, countHealing } from './tally.ts'

/** A column of the stage shows one number at a time, so that a burst of hits stays readable. */
const COLUMN_WIDTH = 50
/**
 * A booking at 1000 makes a hit at 1050 wait 70 ms and book 1120. Another at 1060 would wait 180
 * ms, more than the gap, and gets no number.
 */
const COLUMN_GAP_MS = 120
const LABEL_LIFT = 120
/** The world boss is so large that his middle is off the screen. */
const WORLD_BOSS_SHIFT = -350
/** `vfxHitPos` of a visual row. */
const HitPlace = { HEAD: 1, FEET: 3 }
/** Stores don't want to see it in their review. */
const BLOODY_EFFECT = 'shouji_li'

/** Every hit and heal: counted, and shown as a number with its sound and effect. */
export class Numbers {
  readonly #game: Game
  /** When each column's latest number shows, on the wall clock. */
  readonly _hurtlabelpos = new Map<number, number>()

  constructor(game: Game) {
    this.#game = game
  }

  hurtNum(packet: DamagePacket, skill?: SkillRow): void {
    const game = this.#game
    const [kind, damageType, value, attacker, target, parried] = packet
    if (!attacker.valid || !target.valid) return
    if (SceneModel.testModel) game._lockcamera = false
    // Counted before the column is asked, so a hit whose number is dropped still enters the
    // totals.
    countDamage(game, attacker, target, value, skill)
    const wait = this.#waitAt(target)
    // one number may wait in a column; any more are dropped
    if (wait > COLUMN_GAP_MS) return
    const visual = skill && DBMgr.data.SkillVFXDB[skill.action]
    // In the test model hits book nothing and so don't hold each other back.
    if (!SceneModel.testModel) this.#book(target, wait)
    after(wait, () => this.createNum(parried ? DamageEnums.PARRY : kind, damageType, value, target, visual))
    game.updateBossHurtBar()
    game.updateMyRankHurt()
  }

  treatmentNum(packet: HealPacket, skill?: SkillRow): void {
    const [amount, healer, target, , effective = amount] = packet
    if (!healer.valid || !target.valid) return
    // Only the effective part is counted, while the label shows the full amount; without an
    // effective part the two are equal.
    countHealing(this.#game, healer, effective, skill)
    const wait = this.#waitAt(target)
    // Heals have no limit like that of hits: a burst in one column queues up, each 120 ms behind
    // the one before.
    this.#book(target, wait)
    after(wait, () => this.creatCureNum(packet))
    this.#game.updateBossHurtBar()
  }

  #waitAt(target: RoleBase): number {
    // The stored time may lie in the future; an unused column gives no wait.
    const last = this._hurtlabelpos.get(columnOf(target))
    return last ? Math.max(0, last + COLUMN_GAP_MS - Date.now()) : 0
  }

  #book(target: RoleBase, wait: number): void {
    this._hurtlabelpos.set(columnOf(target), Date.now() + wait)
  }

  createNum(kind: number, damageType: number, value: number, target: RoleBase, visual?: SkillVFXRow): void {
    // The fight may have ended or the target gone while the number waited.
    if (!SceneModel.running || !target.valid) return
    this.#float(HurtLabel.create(kind, damageType, value, target), target, target.isWorldBoss ? WORLD_BOSS_SHIFT : 0)
    if (!visual) return
    playOneOf(visual.vfxHitSoundID)
    this.#showHit(target, visual)
  }

  #showHit(
    target: RoleBase,
    { vfxHit: [name, animation] = [], vfxHitPos, vfxHitScale, vfxHitRotate }: SkillVFXRow,
  ): void {
    const { _grid, _scene } = this.#game
    const x = target.hurtx
    // Any place other than head or feet falls back to the target's hurt point.
    const y = vfxHitPos === HitPlace.HEAD ? target.realHeight : vfxHitPos === HitPlace.FEET ? target.y : target.hurty
    if (!name || (Global.audit && name === BLOODY_EFFECT) || _grid?.check(x, y)) return
    const effect = SktBase.create(`effect/${name}`, false, animation)
    effect.hurt = true
    effect.place(x, y)
    effect.showLike(target)
    effect.scale = vfxHitScale || 1
    if (vfxHitRotate === 1) effect.angle = Math.random() * 360
    // Effects at the feet go to the bottom layer, the others to the hub.
    const layer = vfxHitPos === HitPlace.FEET ? _scene.bottom : _scene.hub
    layer.add(effect)
  }

  creatCureNum([amount, , target, kind]: HealPacket): void {
    if (!SceneModel.running || !target.valid) return
    const { _grid1, _scene } = this.#game
    this.#float(HurtLabel.create(kind, 0, amount, target), target, 0)
    // The number is already up here; this check leaves out only the effect.
    if (_grid1?.check(target.x, 0)) return
    const effect = _scene.hub.add(SktBase.create('effect/jiaxue'))
    effect.cure = true
    effect.place(target.x, 0)
    effect.showLike(target)
    effect.z = Z_MAX
  }

  #float(label: HurtLabel, target: RoleBase, shift: number): void {
    this.#game._scene.top.add(label).place(target.x + shift, target.y + LABEL_LIFT)
    label.showLike(target)
    label.start()
  }
}

/**
 * Rounds down, so x 149 is column 2, x 150 column 3 and x -10 column -1. Targets in one column
 * share its waiting time.
 */
const columnOf = (target: RoleBase) => Math.floor(target.x / COLUMN_WIDTH)

/**
 * Without a wait it runs at once, within the caller's own call.
 */
function after(wait: number, run: () => void): void {
  if (wait > 0) fightTimers.setTimeout(run, wait)
  else run()
}
