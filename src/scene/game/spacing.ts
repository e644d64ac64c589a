import { type Node, stage } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { fightersIn } from '../fighter/sides.ts'
import type { GameScene } from '../GameScene.ts'
import type { RoleBase } from '../RoleBase.ts'
import { castDirection } from '../skills/behaviours.ts'

// Fighters of one side keep much the same distance to their foes, and would stand in each other. So each has his own depth,
// and whoever would cover one before him shows further back. That only shows, by `lift` and `shift`: whom they reach and
// hit depends on where they stand.

/** The first one stands on the line of his foes, the next one behind it, the last one before it. */
const DEPTHS = [0, 44, -38]
/** The place of those who would vanish behind a boss. */
export const BEFORE_BOSS = 2
/** The second team's row is near the end of the ground already. */
const BACK_ROW_DEPTHS = [0, -16, -32]
/** Between two teams in `z`: the whole second one is drawn behind the first, and each fighter by his depth. */
const TEAM_Z = 100

/** Pixels that are left between two figures, so that both can be seen. */
const ROOM = 55
/** For three and more on one spot. */
const MAX_SHIFT = 2 * ROOM
/** Whoever is so far ahead of another shows ahead of him. To go on showing there, less is enough, or he would waver. */
const AHEAD = { toPass: 35, toStay: 20 }
/** Pixels a second at which he steps aside. Who walks up only seems to stop earlier. */
const SPEED = { walking: 260, standing: 120 }
/** How long he slows down when he steps aside. */
const BRAKING_SECONDS = 0.2
/** From the middle of a figure to the screen's edge. */
const EDGE = 70

/** Gives a fighter his depth by his place in the line-up. He makes room for those of a lower `rank`. */
export function stepAside(fighter: RoleBase, place: number, rank = place): void {
  const depths = fighter.minY > 0 ? BACK_ROW_DEPTHS : DEPTHS
  fighter.lift = depths[place % depths.length] ?? 0
  fighter.z = fighter.z * TEAM_Z - fighter.lift
  fighter.rank = rank
}

/** Moves all who make room a frame further. */
export function spaceFighters({ left, right, cameraX, node }: GameScene, dt: number): void {
  const halfScreen = stage.width / 2 / node.scale - EDGE
  for (const fighter of rowOf(left)) makeRoom(fighter, rowOf(left), cameraX, halfScreen, dt)
  for (const fighter of rowOf(right)) makeRoom(fighter, rowOf(right), cameraX, halfScreen, dt)
}

function makeRoom(fighter: RoleBase, row: readonly RoleBase[], middle: number, halfScreen: number, dt: number): void {
  if (fighter.isDie) return
  const back = -castDirection(fighter)
  const toEdge = halfScreen - (fighter.x - middle) * back
  const wanted = Math.max(0, Math.min(wayBack(fighter, row, back), MAX_SHIFT, toEdge)) * back
  const way = wanted - fighter.shift
  const speed = walks(fighter) ? SPEED.walking : Math.min(SPEED.standing, Math.abs(way) / BRAKING_SECONDS)
  if (Math.abs(way) < Math.max(speed * dt, 0.5)) fighter.shift = wanted
  else fighter.shift += Math.sign(way) * speed * dt
}

const walks = (fighter: RoleBase) => fighter.animationName === ActEnums.MOVE

/** How far he has to go back to show behind all whom he would cover. */
function wayBack(fighter: RoleBase, row: readonly RoleBase[], back: number): number {
  let way = 0
  for (const other of row) {
    if (other === fighter) break
    // Who stands doesn't give way to one who only walks past him.
    const passesBy = walks(other) && !walks(fighter) && fighter.shift === 0
    if (other.isDie || passesBy) continue
    const behind = (fighter.x - other.x - other.shift) * back
    const ahead = behind + fighter.shift * back > 0 ? AHEAD.toPass : AHEAD.toStay
    if (behind + way > -ahead) way += Math.min(ROOM, Math.max(0, ROOM - behind - way))
  }
  return way
}

const rows = new WeakMap<readonly Node[], readonly RoleBase[]>()

/** Those of a side who make room for each other, the first team and its first one first. Bosses and summons stay. */
function rowOf(side: Node): readonly RoleBase[] {
  let row = rows.get(side.children)
  if (!row) {
    row = fightersIn(side)
      .filter(fighter => fighter.rank !== undefined)
      .sort((one, other) => one.minY - other.minY || (one.rank ?? 0) - (other.rank ?? 0))
    rows.set(side.children, row)
  }
  return row
}
