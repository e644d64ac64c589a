import type { Node } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import type { Events } from '#types'
import { Enemy } from '../Enemy.ts'
import { RoleBase } from '../RoleBase.ts'
import { scaleForBattle } from './fighters.ts'

// Fighters that skills bring into a fight: summons and clones.

export type CloneOrder = [host: RoleBase, offsetX: number, y: number, seconds: number, share: number, most: number]

const SUMMON_Z = 500
/** How far right of the screen's middle a summon appears that has no place of its own. */
const SUMMON_DISTANCE = 1200
const CLONE_SLOT = 1

export function createEnemyByid(game: Game, order: Events['CREATEENEMYBYID'][0]): void {
  const role = SceneModel.running ? DBMgr.row('RoleDB', order.id) : undefined
  if (!role) return
  const isOwn = order.camp === CampEnums.SELFCAMP
  const summon = isOwn ? game._scene.left.add(new RoleBase()) : game._scene.right.add(Enemy.create())
  summon.isCall = !order.test
  summon.barnum = 1
  summon.z = SUMMON_Z
  // Before `init`, which picks the colour of its health bar by its name.
  summon.name = `${isOwn ? 'player' : 'enemy'}${summon.vo.tempid}`
  summon.init({ roleId: role.id, lv: order.lv, camp: isOwn ? CampEnums.SELFCAMP : CampEnums.ENEMYCAMP })
  if (order.hpbar) summon.hidehpbar = true

  if (order.test) summon.x = game._scene.cameraX
  else if (order.offset) summon.place(order.offset[0], order.offset[1])
  else summon.x = game._scene.cameraX + SUMMON_DISTANCE
  if (order.lifetime) summon.vo.lifetime = order.lifetime / 1000
  scaleForBattle(summon, role)
  if (order.startani) playEntrance(summon, order.startani)
  summon.vo.checkPassive30()
}

function playEntrance(summon: RoleBase, animation: string): void {
  summon.locked = true
  afterAnimation(summon, () => {
    summon.locked = false
    summon.idle()
  })
  summon.doAction(animation, false)
}

/** Calls back once, when the fighter's animation next comes to its end in a fight that still runs. */
export function afterAnimation(fighter: RoleBase, callback: () => void): void {
  fighter.skt.setCompleteListener(() => {
    fighter.skt.setCompleteListener(undefined)
    if (SceneModel.running) callback()
  })
}

export function createImage(game: Game, ...[host, share, offsetX, y, lifetime, most]: Events['CREATEIMAGE']): void {
  if (!SceneModel.running) return
  const order: CloneOrder = [host, offsetX, y, lifetime / 1000, share, most]
  if (host.camp === CampEnums.SELFCAMP) game.createPlayer(host.vo.resBase, CLONE_SLOT, 0, false, order)
  else game.createEnemyPlayer(host.vo.resBase, CLONE_SLOT, 0, false, order)
}

/** Makes a new fighter the clone of a host; the oldest of its kind gives way when there are too many. */
export function registerClone(
  clone: RoleBase,
  name: string,
  [host, offsetX, y, seconds, share, most]: CloneOrder,
): void {
  clone.name = name
  clone.vo.isImage = true
  clone.vo.imageTime = seconds
  clone.vo.imageHost = host
  clone.vo.imagePer = share
  clone.place(host.x + offsetX, y)
  clone.showLike(host)
  clone.z = host.z
  host.vo.images.push(clone)
  SceneModel.fenShenData[name] ??= []
  if (SceneModel.fenShenData[name].length >= most) clearClone(undefined, name)
  SceneModel.fenShenData[name].push(clone)
}

/** Forgets a clone that has ended; without one, ends the oldest of this name. */
export function clearClone(clone: Node | undefined, name = clone?.name ?? ''): void {
  const clones = SceneModel.fenShenData[name] ?? []
  if (!clone) clones.shift()?.destroy()
  else if (clones.includes(clone)) clones.splice(clones.indexOf(clone), 1)
}
