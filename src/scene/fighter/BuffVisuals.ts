/*
 * Turns a fighter's effects into what is seen: a mark over his head, satellites that circle him,
 * or an animated node on him or on the stage. `show` and `hide` first call `#announce`, and the
 * key that it answers ties the parts of one effect together, so that `hide` finds them again. Stun
 * and shock have no key: each has a single node of its own.
 */
import { SktBase } from '#common/SktBase.ts'
import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import { Z_MIN } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RoleBase } from '../RoleBase.ts'
import { BEHIND_FIGHTERS } from '../skills/kinds.ts'
import { BuffMarks } from './BuffMarks.ts'
import { buffPlace, staysOnStage } from './buffPlaces.ts'
import { Orbits } from './Orbits.ts'
import { playOneOf } from './sounds.ts'

/** `vfxBuffType`. With any other value the effect plays once and holds its last pose. */
export const BuffLook = { Looping: 2, OpensThenLoops: 3, Once: 4, Orbit: 5 } as const
/** `mirroring1`. */
const MIRRORED_ON = { enemies: 1, own: 2 }
const FRONT_Z = 700

/** What shows on a fighter for the effects that he holds, and for being stunned or shocked. */
export class BuffVisuals {
  readonly #fighter: RoleBase
  readonly marks: BuffMarks
  readonly orbits: Orbits
  /** By key, whether they lie on him or on the stage: each bearer finds his own. */
  readonly #nodes = new Map<string, SktBase>()
  private _stun: SktBase | undefined
  private _vertigoeff: SktBase | undefined

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
    this.marks = new BuffMarks(fighter)
    this.orbits = new Orbits(fighter)
    // A node on the hub is no child of the fighter, so his end has to be passed on to it here.
    fighter.timers.onEnd(() => {
      for (const node of this.#nodes.values()) node.recovery()
    })
  }

  show(effect: SkillEffectRow, stacks: number): void {
    const key = this.#announce(effect, true, stacks)
    if (effect.vfxCommonBuff) this.marks.add(key, effect.vfxCommonBuff)
    if (!effect.vfxBuff) return
    if (effect.vfxBuffType === BuffLook.Orbit) {
      this.orbits.lay(effect, key, stacks)
      return
    }
    const shown = this.find(key)
    // An effect that also has a mark leaves its running node untouched when it is shown again: no
    // new animation, sound or scale.
    if (shown && effect.vfxCommonBuff) return
    const node = shown ?? this.#create(effect, key)
    if (!node) return
    const byStacks = effect.vfxparam ?? []
    // One animation name for each number of stacks, the last one for all higher numbers: with
    // three names, 2 stacks take index 1 and 5 stacks take index 2. A list with a single name is
    // not used.
    if (byStacks.length > 1) node.setAnimation(byStacks[Math.min(stacks, byStacks.length) - 1] ?? '', true)
    if (effect.vfxBuffVoiceID) playOneOf(effect.vfxBuffSoundID)
    this.#scale(node, effect)
  }

  hide(effect: SkillEffectRow): void {
    const key = this.#announce(effect, false)
    this.marks.remove(key)
    this.orbits.remove(key)
    this.find(key)?.recovery()
    this.#nodes.delete(key)
  }

  /**
   * `clear` destroys nodes without taking them out of the map. The check on `valid` keeps such a
   * leftover from passing for a shown effect, and the next `show` replaces it.
   */
  find(key: string): SktBase | undefined {
    const node = this.#nodes.get(key)
    return node?.valid ? node : undefined
  }

  /** Tells the displays that show icons of effects; answers the effect's key. */
  #announce(effect: SkillEffectRow, shown: boolean, stacks?: number): string {
    const fighter = this.#fighter
    const key = `buff${effect.id}`
    fighter.vo.effectType97()
    flog.log(shown ? 'addbuffeffect' : 'removebuffeffect', fighter.vo.baseData.name, key)
    const hasIcon = effect.vfxBuffIcon?.[0] || effect.vfxBigBuffIcon?.[0]
    const hasDisplay = fighter.isOwn || fighter.isBoss || fighter.name.includes('eplayer')
    if (hasIcon && hasDisplay) MsgMgr.emit('HPBARBUFF', effect, shown, fighter, stacks)
    return key
  }

  #create(effect: SkillEffectRow, key: string): SktBase | undefined {
    const parent = staysOnStage(effect) ? SceneModel.scene?.hub : this.#fighter
    if (!parent?.valid) return undefined
    const node = parent.add(playEffect(effect))
    const { x, y } = buffPlace(effect, this.#fighter)
    node.place(x, y)
    if (parent !== this.#fighter) node.showLike(this.#fighter)
    node.z = effect.tier === BEHIND_FIGHTERS ? Z_MIN : FRONT_Z
    // A node that plays once is not kept: `hide` leaves it alone, and a further `show` makes
    // another.
    if (effect.vfxBuffType !== BuffLook.Once) {
      node.name = key
      this.#nodes.set(key, node)
    }
    return node
  }

  #scale(node: SktBase, { vfxBufffixed, vfxBuffScale = 0, mirroring1 }: SkillEffectRow): void {
    const fighter = this.#fighter
    const bearerScale = Math.abs(fighter.scale)
    const ownScale = vfxBuffScale > 0 ? vfxBuffScale : 1
    // A fixed size has to cancel the bearer's scale when the node is his child: with a bearer at 2
    // and an own scale of 1 the node gets 0.5, which shows as 1. On the hub there is nothing to
    // cancel.
    if (vfxBufffixed !== 1) node.scale = bearerScale
    else node.scale = node.parent === fighter ? ownScale / bearerScale : ownScale
    if (mirroring1 === (fighter.isOwn ? MIRRORED_ON.own : MIRRORED_ON.enemies)) node.scaleX *= -1
  }

  /** What lies on the stage stays. */
  clear(): void {
    this.marks.clear()
    this.orbits.clear()
    // This also brings back the opacity of his figure; destroying the shock's node alone would
    // leave him unseen.
    this.showShock(false)
    for (const child of this.#fighter.children) if (child instanceof SktBase) child.destroy()
    // Its node went with the other children, so the next stun must create a new one.
    this._stun = undefined
  }

  showStun(shown: boolean): void {
    if (shown && !this._stun) {
      this._stun = this.#fighter.add(SktBase.create('effect/buff_xuanyun', true, '', false))
      this._stun.y = this.#fighter.realHeight
    }
    if (this._stun) this._stun.active = shown
  }

  /** The shock takes the place of his figure. */
  showShock(shown: boolean): void {
    if (shown === (this._vertigoeff !== undefined)) return
    const fighter = this.#fighter
    this._vertigoeff?.destroy()
    this._vertigoeff = shown ? fighter.add(SktBase.create('effect/Sb_qilin_hit', true, '', false)) : undefined
    // In ten-thousandths: 15,000 gives a scale of 1.5.
    if (this._vertigoeff) this._vertigoeff.scale = fighter.vo.baseData.Electricshock / 10_000
    // Unseen, not switched off: an attack or a death that begins now still needs its animation to run.
    fighter.skt.node.opacity = shown ? 0 : 255
  }
}

function playEffect({ vfxBuff, vfxBuffType }: SkillEffectRow): SktBase {
  const path = `effect/${vfxBuff}`
  if (vfxBuffType === BuffLook.OpensThenLoops) {
    const node = SktBase.create(path, false, 'chuxian', false)
    // A looping track completes after each round too; without the test on `loop` the animation
    // would be set anew every time.
    node.skt.setCompleteListener(track => track.loop || node.setAnimation('xunhuan', true))
    return node
  }
  const node = SktBase.create(path, vfxBuffType === BuffLook.Looping, '', vfxBuffType === BuffLook.Once)
  node.timeout = SktBase.NEVER
  return node
}
