import type { SkillRow } from '#db/SkillDB.ts'
import { Label, Node, Sprite, type SpriteMode } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Lifetime } from '#koru/ticker/Lifetime.ts'
import { SceneModel } from '#model/SceneModel.ts'

const SHOWN_MS = 1000
/** Pixels between two banners over one fighter. */
const STACK_GAP = 52
const SIZE = { w: 140, h: 39 }

/** The name of a skill over the fighter who used it. Older banners of his move up to make room. */
export class SkillShow extends Node {
  readonly #timers = this.use(Lifetime)
  readonly #baseHeight: number
  /** Its list in `SceneModel.skillnames`. */
  readonly #key: string

  constructor(skill: SkillRow, color: string | undefined, baseHeight: number, key: string) {
    super('SkillShow')
    this.#baseHeight = baseHeight
    this.#key = key
    const back = this.add(new Node('back'))
    Object.assign(back, { anchorX: 0, x: -SIZE.w / 2, height: SIZE.h })
    addPicture(back, 'ui/game#dk_zhandou_spjn', SIZE.w / 2, SIZE.w, SIZE.h, 'sliced')
    const icon = this.add(new Node('icon'))
    addPicture(icon, 'ui/game#dk_zhandou_xiaojineng', -50, 33, 33)
    addPicture(icon, `icon/${skill.skillIcon}`, -50, 31, 31)
    const label = this.add(new Node('name')).use(Label, { size: 22, lineHeight: 22, text: skill.skillName })
    ResMgr.loadFont('ttf/YankaiEG-Heavy-GB', label)
    label.node.x = 20
    if (color) label.node.color = color
  }

  static create(skill: SkillRow, color: string | undefined, baseHeight: number, key: string): SkillShow {
    const banner = new SkillShow(skill, color, baseHeight, key)
    banner.start()
    return banner
  }

  start(): void {
    const older = this.#others()
    for (const [i, banner] of older.entries()) banner.y = this.#baseHeight + STACK_GAP * (older.length - i)
    SceneModel.skillnames[this.#key] = [...older, this]
    this.y = this.#baseHeight
    this.#timers.after(SHOWN_MS, () => this.destroy())
  }

  /** Lifts the older banners of fighters who stand so near that this one would lie on them. Call it once this has its place. */
  clearNeighbours(): void {
    const placed: Node[] = [this, ...this.#others()]
    const neighbours = Object.values(SceneModel.skillnames)
      .flat()
      .filter(banner => banner.valid && !placed.includes(banner))
    for (const banner of neighbours.sort((one, other) => one.toWorld().y - other.toWorld().y)) {
      // Bounded: over a fighter who has shrunk to nothing, no lift would ever do.
      for (let lifts = 0; lifts < placed.length && placed.some(other => overlap(banner, other)); lifts++)
        banner.y += STACK_GAP
      placed.push(banner)
    }
  }

  override destroy(): void {
    if (SceneModel.skillnames[this.#key]) SceneModel.skillnames[this.#key] = this.#others()
    super.destroy()
  }

  #others(): Node[] {
    return SceneModel.skillnames[this.#key]?.filter(banner => banner.valid && banner !== this) ?? []
  }
}

function overlap(one: Node, other: Node): boolean {
  const [a, b] = [one.toWorld(), other.toWorld()]
  const scale = Math.abs(one.scale)
  return Math.abs(a.x - b.x) < SIZE.w * scale && Math.abs(a.y - b.y) < SIZE.h * scale
}

function addPicture(
  holder: Node,
  src: string,
  x: number,
  width: number,
  height: number,
  mode: SpriteMode = 'simple',
): void {
  const { node } = holder.add(new Node('picture')).use(Sprite, { natural: false, mode, src })
  node.resize(width, height)
  node.x = x
}
