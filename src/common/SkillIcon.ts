import { marks, Node, Sprite } from '#engine'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'

/** Cards above this type show a skill of their own, the others their hero. */
const LAST_COMMON = 9

interface Part {
  readonly sprite: Sprite
  readonly x: number
  readonly y: number
}

/** One of the skill cards that a fight is played with. It is no node: its pieces lie side by side in their container. */
export class SkillIcon {
  readonly skillid: Num
  readonly type: number
  readonly roleid: Num
  readonly camp: number
  readonly #parts: readonly Part[]
  /** The picture, which is touched. */
  readonly icon: Node
  #x = 0
  #y = 0

  private constructor(skillid: Num, type: number, roleid: Num, camp: number) {
    this.skillid = skillid
    this.type = type
    this.roleid = roleid
    this.camp = camp
    const { SkillDB, RoleDB } = DBMgr.data
    const role = RoleDB[roleid]
    const common = type <= LAST_COMMON
    const color = type > 3 ? (type % 3) + 1 : type
    const picture = common ? role?.icon : SkillDB[skillid]?.skillIcon
    const badge = common ? SceneModel.clearType[role?.battleSymbol[0] ?? 0] : undefined
    const bg = part('bg', 40, common ? `ui/game#color${color}` : '')
    const icon = part('icon', 100, picture ? `icon/${picture}` : '')
    this.#parts = [bg, icon, part('cleartype', 140, badge ? `ui/game#${badge}` : '', -8.5, 33.5)]
    this.icon = icon.sprite.node
    marks(this.icon).guideres = this
  }

  static create(skillid: Num, type: number, roleid: Num, camp: number): SkillIcon {
    return (
      ObjectPool.shift<SkillIcon>(poolKey({ skillid, type, roleid, camp })) ??
      new SkillIcon(skillid, type, roleid, camp)
    )
  }

  /** The container; without one, the card is nowhere. */
  set parent(parent: Node | undefined) {
    for (const { sprite } of this.#parts) {
      if (parent) parent.add(sprite.node)
      else sprite.node.detach()
    }
  }

  get x(): number {
    return this.#x
  }

  set x(x: number) {
    this.#x = x
    this.#place()
  }

  get y(): number {
    return this.#y
  }

  set y(y: number) {
    this.#y = y
    this.#place()
  }

  #place(): void {
    for (const { sprite, x, y } of this.#parts) sprite.node.place(this.#x + x, this.#y + y)
  }

  /** Back to those who wait for their next use. */
  destroy(): void {
    this.icon.off('touchend')
    this.parent = undefined
    this.x = 0
    this.y = 0
    // one whose container was destroyed has ended with it
    if (this.icon.valid) ObjectPool.push(this, poolKey(this))
  }
}

function part(name: string, z: number, src: string, x = 0, y = 0): Part {
  const node = new Node(name)
  node.z = z
  node.place(x, y)
  return { sprite: node.use(Sprite, { src }), x, y }
}

/** A skill's card is the same at each use, but for those of single heroes. */
function poolKey({ skillid, type, roleid, camp }: Pick<SkillIcon, 'skillid' | 'type' | 'roleid' | 'camp'>): string {
  return `${camp}SkillIcon${skillid}${type > LAST_COMMON ? `:${roleid}` : ''}`
}
