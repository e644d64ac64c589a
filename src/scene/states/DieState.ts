import { type Tween, tween } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { TimerId } from '#koru/ticker/TimeMgr.ts'
import type { RoleBase } from '../RoleBase.ts'
import { State } from './State.ts'

const DYING_LEVEL = 8
/** Milliseconds after which he has fallen even if the animation never says so. */
const FALL_TIMEOUT = 5000
/** Milliseconds in which his health bar runs empty. */
const BAR_DELAY = 200
const LYING_SECONDS = 1
const FADE_SECONDS = 1

/** He falls, lies and fades. A hero stays on the stage unseen; anybody else is destroyed. */
export class DieState extends State {
  override level = DYING_LEVEL
  #fallTimer: TimerId | undefined
  #barTimer: TimerId | undefined
  #fade: Tween<RoleBase> | undefined

  enter(): void {
    const fighter = this._source
    fighter.y = fighter.minY
    fighter.visuals.showShock(false)
    MsgMgr.emit(fighter.isOwn ? 'PLAYERREADYDIE' : 'ENEMYREADYDIE', fighter)
    fighter.doAction(ActEnums.DIE, false)
    fighter.skt.setCompleteListener(() => this.actCompleted())
    if (fighter.isBoss) MsgMgr.emit('BOSSDIE', fighter)
    this.#fallTimer = fighter.timers.after(FALL_TIMEOUT, () => this.actCompleted())
    this.#barTimer = fighter.timers.after(BAR_DELAY, () => fighter.destroyHpbar())
  }

  actCompleted(): void {
    const fighter = this._source
    fighter.timers.cancel(this.#fallTimer)
    if (!fighter.valid) return
    fighter.skt.setCompleteListener(undefined)
    MsgMgr.emit(fighter.isOwn ? 'PLAYERDIE' : 'ENEMYDIE', fighter)
    // A listener may have ended the fight, or raised him.
    if (!fighter.valid || fighter.state !== this) return
    this.#fade = tween(fighter)
      .delay(LYING_SECONDS)
      .to(FADE_SECONDS, { opacity: 0 })
      .call(() => this.tweenCompleted())
      .start()
  }

  tweenCompleted(): void {
    this.exit()
    if (!this._source.isPlayer) this._source.destroy()
  }

  override exit(): void {
    const { skt, timers } = this._source
    skt.setCompleteListener(undefined)
    timers.cancel(this.#fallTimer)
    timers.cancel(this.#barTimer)
  }

  /** The only way out of this state. */
  rise(): void {
    const fighter = this._source
    this.#fade?.stop()
    fighter.opacity = 255
    if (fighter.state === this) {
      this.exit()
      fighter.state = undefined
    }
    fighter.idle()
  }
}
