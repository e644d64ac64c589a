import { SktBase } from '#common/SktBase.ts'
import { Label, type Node, type Skeleton, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { skinOf } from '#modules/hero/heroLooks.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { pickOne } from '#utils/pickOne.ts'
import { Bolt } from './Bolt.ts'

// Blows on the path, where no fight runs: a hero strikes a guard and sends him flying.

const PROJECTILE = 2
/** `vfxHitPos` of a visual row. */
const HitPlace = { HEAD: 1, FEET: 3 } as const
const FLIGHT = { seconds: 0.7, scale: 0.1, turn: 1800 }

function visualOf(role: Num) {
  const skill = DBMgr.data.SkillDB[DBMgr.data.RoleDB[role]?.baseSkillLvGroupId[0] ?? 0]
  return skill && DBMgr.data.SkillVFXDB[skill.action]
}

export function atkAnimName(role: Num): string {
  return visualOf(role)?.action ?? ''
}

/** What a hero's plain attack sends out, if it does; whoever shows it moves it on with `update`. */
export function createAtk(role: Num, figure: Node): Bolt | undefined {
  const visual = visualOf(role)
  if (visual?.vfxAttackType !== PROJECTILE || !visual.vfxAttack) return undefined
  const [x = 0, y = 0] = visual.pos ?? []
  const bolt = new Bolt(num(visual.vfxparam[0] ?? 0))
  bolt.init(`effect/${visual.vfxAttack}`, true)
  bolt.scale = visual.vfxAttackScale || 1
  bolt.place(x, y)
  return figure.add(bolt)
}

export function createHitEffect(attacker: Num, target: Num, figure: Node): void {
  const visual = visualOf(attacker)
  const body = DBMgr.data.RoleDB[target]
  if (!visual || !body) return
  const sound = visual.vfxHitSoundID && pickOne(visual.vfxHitSoundID)
  if (sound !== undefined) MsgMgr.emit('SOUND', sound)
  const [name, animation] = visual.vfxHit ?? []
  if (!name) return
  const [dx = 0, dy = 0] = body.hitPosOffset
  const height = body.high[1] ?? 0
  const { HEAD, FEET } = HitPlace
  const y = { [HEAD]: height, [FEET]: figure.y }[visual.vfxHitPos ?? 0] ?? figure.y + height / 2 + dy
  const effect = SktBase.create(`effect/${name}`, false, animation)
  effect.scale = visual.vfxHitScale || 1
  effect.place(figure.x + dx, y)
  if (visual.vfxHitRotate === 1) effect.angle = Math.random() * 360
  figure.parent?.add(effect)
}

/** The player's artifact changes how its hero looks. */
export function dressFigure(role: Num, figure: Skeleton): void {
  const weapon = UserModel.instance.weaponMap[role]
  if (weapon) figure.skin = skinOf(int(weapon.starLv))
}

/** A beaten guard flies off; 90 degrees is straight up. */
export function flyAction(figure: Node, degrees: number, distance = 100): void {
  for (const label of ['lab', 'lab2']) figure.need(label, Label).text = ''
  figure.need('di').active = false
  const angle = (degrees * Math.PI) / 180
  tween(figure)
    .by(FLIGHT.seconds, { x: distance * Math.cos(angle), y: distance * Math.sin(angle) })
    .start()
  tween(figure).to(FLIGHT.seconds, { scale: FLIGHT.scale }).start()
  tween(figure).by(FLIGHT.seconds, { angle: FLIGHT.turn }).start()
}
