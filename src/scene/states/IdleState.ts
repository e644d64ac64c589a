import { ActEnums } from '#enums/ActEnums.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import type { RoleBase } from '../RoleBase.ts'
import { State } from './State.ts'

/** How near a hero must come to wake a boss that waits. */
const BOSS_SIGHT = 640

/** He stands, and decides what to do next. */
export class IdleState extends State {
  /** Seconds that he still waits before he decides. */
  time = 0

  enter(): void {
    const fighter = this._source
    const [least = 0, most = least] = fighter.vo.baseData.AIWaiTime
    const rests = !fighter.isOwn && fighter.animationName !== ActEnums.MOVE
    this.time = rests ? Tool.getRandomNumber(least, most) / 1000 / fighter.atkTimeScale : 0
    fighter.doAction(fighter.vo.isVertigo ? ActEnums.STUN : ActEnums.IDLE)
  }

  override update(dt: number): void {
    const fighter = this._source
    if (this.#isPassive()) return
    if (SceneModel.starting && fighter.isOwn) {
      fighter.x += fighter.vo.moveSpeed * dt
      fighter.doAction(ActEnums.MOVE)
      return
    }
    if (fighter.isVertigo) return
    if (fighter.vertigolist.length || fighter.list.length) {
      this.#castWhatWaited()
      if (fighter.state !== this) return
    }
    this.time -= dt
    if (this.time <= 0) this.#decide()
    // Neither the walk-in nor a stun or a shock that is over may go on showing while he stands.
    if (fighter.state !== this) return
    fighter.changeVertigo()
    fighter.doAction(ActEnums.IDLE)
  }

  #isPassive(): boolean {
    const fighter = this._source
    if (SceneModel.readyResult || GuideMgr.pause) return true
    if (!fighter.isLive || fighter.isHangUp || fighter.isAll || fighter.locked) return true
    return !fighter.isOwn && SceneModel.testModel && SceneModel.testStand
  }

  #castWhatWaited(): void {
    const fighter = this._source
    for (const { data, source, target } of fighter.vertigolist.splice(0)) {
      MsgMgr.emit('EXESKILLNOW', data, source, target)
    }
    if (fighter.state === this && fighter.list.length) fighter.idle()
  }

  #decide(): void {
    const fighter = this._source
    SkillModel.findTarget(fighter)
    const { target, atkRange } = fighter
    if (!target?.valid || target.isDie) return
    const keepsWaiting = this.#waitsForHeroes(target)
    const gap = Math.abs(fighter.front - target.front)
    if (gap <= atkRange && (fighter.isMelee || gap >= atkRange / 2)) {
      const skill = fighter.canUseSkillid()
      if (skill) fighter.atk(skill)
    } else if (!keepsWaiting) fighter.move()
  }

  /** Wakes a waiting boss when the heroes come into sight; answers whether he waits on. */
  #waitsForHeroes(target: RoleBase): boolean {
    if (SceneModel.faceToBoss || this._source.objectType !== CampEnums.SPBOSS) return false
    if (Math.abs(this._source.x - target.x) > BOSS_SIGHT) return true
    SceneModel.faceToBoss = true
    MsgMgr.emit('BOSSPROFACE')
    return false
  }
}
