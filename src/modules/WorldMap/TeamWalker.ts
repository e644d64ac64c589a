import { type Node, type Point, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { WorldMapScene } from './WorldMapScene.ts'

const SPEED = 100
const STEP_LENGTH = 60
/** A target that is nearer than three steps is no walk. */
const SHORTEST_WALK_STEPS = 3
const PAUSE_SECONDS = 0.7
const ARRIVAL_DISTANCE = 2
/** At most as high as a step is long, so that nobody hides who walks behind him. */
export const WALKER_SCALE = 0.45

interface Walker {
  node: Node
  /** The point that it last left; who follows it goes there next. */
  from: Point
  /** Absent while it stands. */
  to?: Point
}

const placeOf = ({ x, y }: Point): Point => ({ x, y })
const distance = (one: Point, other: Point) => Math.hypot(other.x - one.x, other.y - one.y)

/** Three heroes of an exploration team who wander, one behind the other, through the regions that they may enter. */
export class TeamWalker {
  readonly id: number
  readonly node: Node
  private readonly team: Row<'WorldTeamDB'> | undefined
  private readonly walkers: Walker[]
  private readonly waypoints: Point[] = []
  private readonly regions = new Set<number>()
  private readonly shownHeroes = [0, 0, 0]
  private route: Point[] = []
  private pause = 0

  constructor(id: number, node: Node) {
    this.id = id
    this.node = node
    this.team = DBMgr.data.WorldTeamDB[id]
    this.collectWaypoints()
    const start = this.randomWaypoint()
    this.walkers = [1, 2, 3].map((slot, place) => {
      const walker = node.need(`player${slot}`)
      if (start) walker.place(start.x + STEP_LENGTH * place, start.y)
      return { node: walker, from: placeOf(walker) }
    })
  }

  /** Shows the heroes while the team is out, and lets it into regions that were unlocked since. */
  refreshTeam(): void {
    const team = WorldMapScene.instance.exploreTeamMap[this.id]
    this.node.active = team?.dispatch === true
    if (!team || !this.node.active) return
    this.collectWaypoints()
    for (const [slot, hero] of [team.heroId1, team.heroId2, team.heroId3].entries()) this.showHero(slot, hero)
  }

  private showHero(slot: number, hero: number): void {
    if (this.shownHeroes[slot] === hero) return
    this.shownHeroes[slot] = hero
    const row = DBMgr.data.RoleDB[hero]
    const figure = this.node.need(`player${slot + 1}`, Skeleton)
    if (row) ResMgr.loadSpine(`role/${row.actorID}`, figure, () => figure.setAnimation(0, 'move', true))
  }

  private collectWaypoints(): void {
    for (const region of this.team?.area ?? []) {
      if (this.regions.has(region) || region > UserModel.instance.maxShId) continue
      this.regions.add(region)
      for (const [x, y] of DBMgr.data.WorldRegionDB[region]?.coordinates ?? []) {
        this.waypoints.push({ x: int(x), y: int(y) })
      }
    }
  }

  /** Never the last one, unless it is the only one. */
  private randomWaypoint(): Point | undefined {
    return this.waypoints[Math.floor(Math.random() * (this.waypoints.length - 1))] ?? this.waypoints[0]
  }

  walk(seconds: number): void {
    if (!this.node.active || !this.waypoints.length) return
    if (!this.route.length) {
      if (this.pause >= 0) this.pause -= seconds
      if (this.pause < 0 && !this.planWalk()) return
    }
    for (const [place, walker] of this.walkers.entries()) this.move(place, walker, SPEED * seconds)
  }

  /** Answers false where the target is too near; the next frame draws another one. */
  private planWalk(): boolean {
    const [leader] = this.walkers
    const target = this.randomWaypoint()
    if (!leader || !target) return false
    const start = placeOf(leader.node)
    const steps = Math.floor(distance(start, target) / STEP_LENGTH)
    if (steps < SHORTEST_WALK_STEPS) return false
    const [x, y] = [(target.x - start.x) / steps, (target.y - start.y) / steps]
    this.route = Array.from({ length: steps - 1 }, (_, step) => ({
      x: start.x + x * (step + 1),
      y: start.y + y * (step + 1),
    }))
    this.route.push(target)
    for (const place of this.walkers.keys()) this.takeNextPoint(place)
    this.pause = PAUSE_SECONDS
    return true
  }

  /** The leader takes the route's next point; the others go where the one before them last set out. */
  private takeNextPoint(place: number): void {
    const walker = this.walkers[place]
    if (!walker) return
    const ahead = this.walkers[place - 1]
    walker.from = walker.to ?? placeOf((ahead ?? walker).node)
    walker.to = ahead ? ahead.from : this.route.shift()
  }

  private move(place: number, { node, to }: Walker, way: number): void {
    if (!to) return
    const [x, y, left] = [to.x - node.x, to.y - node.y, distance(node, to)]
    if (x !== 0) node.scaleX = x > 0 ? WALKER_SCALE : -WALKER_SCALE
    if (left - way > ARRIVAL_DISTANCE) {
      node.place(node.x + (x / left) * way, node.y + (y / left) * way)
      return
    }
    node.place(to.x, to.y)
    this.takeNextPoint(place)
  }
}
