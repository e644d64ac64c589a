import { CampEnums } from '#enums/CampEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Global } from '#src/Global.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { FighterData } from '../vos/FighterData.ts'

// A fighter's set-up and his frame.

/** Seconds in a step of the record's clock. */
const RECORD_STEP = 0.1
/** Milliseconds that a monster of the idle strip lives at most. */
const STRIP_MONSTER_LIFE = 8000
/** Milliseconds between two looks at where he stands. */
const MOVE_NOTICE_GAP = 200
/** Pixels that stay free between the two sides. */
const SIDES_GAP = 50
/** The second team stands a row further back, in the shade. */
const BACK_ROW = { y: 50, color: '#7D7D7D' }

export function init(fighter: RoleBase, data: FighterData): boolean {
  fighter.list = []
  fighter.vertigolist = []
  fighter.locked = false
  fighter.knockback.reset()
  if (!fighter.vo.init(data)) return false
  fighter.energy = 0
  fighter.idle()
  if (!fighter.isHangUp && fighter.isLive) {
    fighter.updateHp()
    fighter.skt.timeScale = Global.rate
  }
  fighter.health.hide()
  fighter.atkRange = fighter.vo.baseData.range
  fighter.on('position', noticeMove, fighter)
  fighter.body.load()
  if (fighter.isHangUp && !fighter.isOwn) fighter.timers.after(STRIP_MONSTER_LIFE, () => endStripMonster(fighter))
  return true
}

function endStripMonster(monster: RoleBase): void {
  if (monster.isDie) return
  monster.vo.hanguplife = 0
  monster.die()
}

function noticeMove(this: RoleBase): void {
  if (this.isAll || this.isHangUp || this.isDie) return
  this.off('position', noticeMove, this)
  this.vo.checkPassive61()
  this.updateHpBar()
  this.timers.after(MOVE_NOTICE_GAP, () => {
    // He may have come to rest since, and the bar must not stay at the height of a moment in between.
    this.updateHpBar()
    this.on('position', noticeMove, this)
  })
}

export function joinTeam(fighter: RoleBase, team: number): void {
  if (team > 1 && !SceneModel.isNewOperation) {
    fighter.minY = BACK_ROW.y
    fighter.skt.node.color = BACK_ROW.color
  }
  fighter.y += fighter.minY
  if (team === 1) fighter.z++
}

export function update(fighter: RoleBase, dt: number): void {
  if (!fighter.isHangUp && SceneModel.mode.duel?.isHeld()) return
  fighter.state?.update(dt)
  fighter._updatetime += dt
  if (fighter._updatetime >= RECORD_STEP) {
    fighter._updatetime %= RECORD_STEP
    fighter.vo.update(RECORD_STEP)
  }
  if (!fighter.valid) return
  fighter.knockback.update()
  if (keepsToHisSide(fighter)) clampToFrontLine(fighter)
  // Last, so that nothing that hangs over him lags a frame behind.
  fighter.health.follow()
  fighter.banners.follow()
  fighter.visuals.orbits.update()
}

function keepsToHisSide(fighter: RoleBase): boolean {
  if (fighter.isDie || fighter.isPet || fighter.locked || fighter.vo.moveSpeed === 0) return false
  return fighter.objectType !== CampEnums.SPBOSS || SceneModel.faceToBoss
}

function clampToFrontLine(fighter: RoleBase): void {
  const { front1, front2, left, right, fornt1High } = SceneModel
  const half = fighter.halfWidth
  const bounded = left !== 0 || right !== 0
  if (!fighter.isOwn) {
    if (bounded && fighter.x + half > right) fighter.x = right - half
    else fighter.x = Math.max(fighter.x, front2 + SIDES_GAP + half)
  } else if (!SceneModel.isNewOperation) {
    if (bounded && fighter.x - half < left) fighter.x = left + half
    else fighter.x = Math.min(fighter.x, front1 - SIDES_GAP - half)
  } else if (fornt1High) {
    // The two teams stand on both sides of the boss.
    if (fighter.dir > 0) fighter.x = Math.min(fighter.x, front1 - SIDES_GAP - half)
    else fighter.x = Math.max(fighter.x, front1 + (fornt1High[0] ?? 0) + SIDES_GAP + half)
  }
}
