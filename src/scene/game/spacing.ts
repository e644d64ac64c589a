import { type Node, stage } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import type { GameScene } from '../GameScene.ts'
import type { RoleBase } from '../RoleBase.ts'
import { castDirection } from '../skills/behaviours.ts'

// Fighters of one side keep much the same distance to their foes, and would stand in each other. So each has his own depth,
// and whoever walks up to where another stands stops some way behind him. That only shows, by `lift` and `shift`: whom they
// reach and hit depends on where they stand.

/** The first one stands on the line of his foes, the next one behind it, the last one before it. */
const DEPTHS = [0, 44, -38]
/** The place of those who would vanish behind a boss. */
export const BEFORE_BOSS = 2
/** The second team's row is near the end of the ground already. */
const BACK_ROW_DEPTHS = [0, -16, -32]
/** Between two teams in `z`: the whole second one is drawn behind the first, and each fighter by his depth. */
const TEAM_Z = 100

/** Figures with fewer pixels between their middles than this cover each other. */
const TOO_NEAR = 35
/** One of them shows so many pixels behind the other then. */
const ROOM = 55
/** Nobody shows further from his place than this, so that a crowd still covers each other. */
const MAX_WAY_BACK = 2 * ROOM
/** Pixels a second at which he drops back or catches up. */
const SPEED = { walking: 200, standing: 120 }
/** From the middle of a figure to the screen's edge. */
const EDGE = 70

/** Where a fighter shows who makes room for others. */
interface Stand {
  readonly fighter: RoleBase
  /** Of two who both stand or both walk, the one with the higher rank makes room. */
  readonly rank: number
  walks: boolean
  /** The x at which he stands, or will stop when he has walked up to somebody. */
  goal: number
  /** So many pixels behind it he has room. */
  wayBack: number
}

const stands = new WeakMap<Node, Stand>()

/** Gives a fighter his depth by his place in the line-up, and lets him make room. Bosses and summons have neither. */
export function stepAside(fighter: RoleBase, place: number, rank = place): void {
  const depths = fighter.minY > 0 ? BACK_ROW_DEPTHS : DEPTHS
  fighter.lift = depths[place % depths.length] ?? 0
  fighter.z = fighter.z * TEAM_Z - fighter.lift
  // The second team comes after the first.
  stands.set(fighter, { fighter, rank: fighter.minY + rank, walks: false, goal: fighter.x, wayBack: 0 })
}

/** Moves all who make room a frame further. */
export function spaceFighters(scene: GameScene, dt: number): void {
  spaceRow(rowOf(scene.left), scene, dt)
  spaceRow(rowOf(scene.right), scene, dt)
}

function spaceRow(row: readonly Stand[], scene: GameScene, dt: number): void {
  for (const stand of row) {
    const walks = stand.fighter.animationName === ActEnums.MOVE
    // Who comes to a stop doesn't go on closing up.
    if (stand.walks && !walks) stand.wayBack = Math.max(stand.wayBack, Math.abs(stand.fighter.shift))
    stand.walks = walks
    stand.goal = goalOf(stand)
  }
  for (const stand of row) {
    if (stand.fighter.isDie) continue
    // Who stands stays where he shows, unless he covers somebody.
    if (stand.walks || coveredBy(stand, row, stand.wayBack)) stand.wayBack = findRoom(stand, row)
    show(stand, scene, dt)
  }
}

function goalOf({ fighter, walks }: Stand): number {
  const { x, target } = fighter
  if (!walks || !target?.valid) return x
  const back = backwards(fighter)
  const stop = target.x + back * (fighter.atkRange + fighter.halfWidth + target.halfWidth)
  // He may be nearer already.
  return back > 0 ? Math.min(x, stop) : Math.max(x, stop)
}

/** How far behind his goal he covers nobody. */
function findRoom(stand: Stand, row: readonly Stand[]): number {
  let way = 0
  for (let other = coveredBy(stand, row, way); other; other = coveredBy(stand, row, way)) {
    way = wayTo(other, stand) + ROOM
    if (way >= MAX_WAY_BACK) return MAX_WAY_BACK
  }
  return way
}

/** Whom he would cover so far behind his goal, and has to make room for. */
const coveredBy = (stand: Stand, row: readonly Stand[], way: number) =>
  row.find(other => Math.abs(way - wayTo(other, stand)) < TOO_NEAR && goesFirst(other, stand) && !other.fighter.isDie)

/** Who walks makes room for all who stand. */
const goesFirst = (other: Stand, stand: Stand) => (other.walks === stand.walks ? other.rank < stand.rank : stand.walks)

/** How far behind his goal another one shows. */
const wayTo = (other: Stand, { goal, fighter }: Stand) => (other.goal - goal) * backwards(fighter) + other.wayBack

/** 1 for those whose foes are to the left, -1 for the others. */
const backwards = (fighter: RoleBase) => -castDirection(fighter)

/** Brings him nearer to where he has room, but not off the screen. */
function show({ fighter, walks, wayBack }: Stand, { cameraX, node }: GameScene, dt: number): void {
  const back = backwards(fighter)
  const toEdge = stage.width / 2 / node.scale - EDGE - (fighter.x - cameraX) * back
  const missing = Math.max(0, Math.min(wayBack, toEdge)) * back - fighter.shift
  const step = dt * (walks ? SPEED.walking : SPEED.standing)
  fighter.shift += Math.sign(missing) * Math.min(Math.abs(missing), step)
}

const rows = new WeakMap<readonly Node[], readonly Stand[]>()

/** Those of a side who make room. A node's list of children is replaced whenever it changes. */
function rowOf(side: Node): readonly Stand[] {
  let row = rows.get(side.children)
  if (!row) {
    row = side.children.flatMap(node => stands.get(node) ?? [])
    rows.set(side.children, row)
  }
  return row
}
