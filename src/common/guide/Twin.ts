import { type Component, clone, marks, type Node, Skeleton, Sprite, Widget } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import type { GuideTarget } from '#managers/guide/steps.ts'
import { UserModel } from '#model/UserModel.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { ItemView } from '../ItemView.ts'
import { SkillIcon } from '../SkillIcon.ts'
import { SktBase } from '../SktBase.ts'
import { Aim, nodeOf } from './Aim.ts'

/** From so many stars on, a weapon gives its hero another look. */
const STARS = 3

/** Touchable side of a target that has no size of its own. */
const FINGER = 90

/** A live copy of a step's target, over everything else. */
export class Twin extends Aim {
  readonly #card: SkillIcon | undefined

  /** `path` is where the step looked for its target. */
  constructor(target: GuideTarget, layer: Node, path = '') {
    const card = target instanceof SkillIcon ? twinOf(target) : undefined
    super(target, layer, card?.icon ?? copyOf(nodeOf(target)))
    const { node } = this
    this.#card = card
    if (card) card.parent = layer
    else {
      trim(node, nodeOf(target), path)
      layer.add(node)
      if (!node.width || !node.height) node.resize(FINGER, FINGER)
    }
    marks(node).res = target
    this.#place()
  }

  #place(): void {
    const { x, y } = this.spot
    if (this.#card) Object.assign(this.#card, { x, y })
    else this.node.place(x, y)
  }

  override look(): ReturnType<Aim['look']> {
    const found = super.look()
    if (found === 'moved') this.#place()
    return found
  }

  override end(): void {
    if (this.#card) this.#card.destroy()
    else this.node.destroy()
  }
}

const twinOf = ({ skillid, type, roleid, camp }: SkillIcon) => SkillIcon.create(skillid, type, roleid, camp)

/** Some copies show less than their originals. */
function trim(copy: Node, { name, parent }: Node, path: string): void {
  if (name === 'zandorActivity') copy.opacity = 1
  if (name !== 'item1') {
    const back = path.includes('HeroList/herolist/') ? copy.children[0] : undefined
    if (back) back.active = false
  } else if (parent?.parent?.name === 'ChaosLabyrinthSelect') for (const child of copy.children) child.active = false
}

/** A copy that looks like the node at this moment, wherever it hangs. */
export function copyOf(node: Node): Node {
  const copy = clone(node)
  const widget = copy.get(Widget)
  if (widget) widget.enabled = false
  copy.active = true
  copy.opacity = 255
  follow(node, copy)
  return copy
}

/** Walks both in step and brings over what the copy can't know: whom cells show, and pictures that came later. */
function follow(from: Node, to: Node): void {
  if (from instanceof ItemView && to instanceof ItemView) {
    const { id, num, scale, showtip, cb } = from
    Object.assign(to, { id, num, scale, showtip, cb })
    return
  }
  if (from instanceof RoleHeadView && to instanceof RoleHeadView) {
    to.show(from.id, from.lv, from.starLv)
    to.data = from.data
    return
  }
  if (from instanceof SktBase && to instanceof SktBase) {
    to.init(from.url, from.skt.loop, from.skt.animation, false)
    return
  }
  // a copy may be copied again, when it is dragged
  const { base } = marks(from)
  if (base) marks(to).base = base
  for (const [k, component] of from.components.entries()) hand(component, to.components[k], base)
  load(from, to)
  for (const [k, child] of from.children.entries()) {
    const twin = to.children[k]
    if (twin) follow(child, twin)
  }
}

/** Cards of the hero list draw their record, and know by `guide` that they only stand for another one. */
interface HeroCard {
  guide: boolean
  showItem(hero: object): void
}

/** Slots of a formation work with their record. */
interface Slot {
  _data: unknown
}

const isCard = (component: Component): component is Component & HeroCard =>
  'guide' in component && 'showItem' in component
const isSlot = (component: Component): component is Component & Slot => '_data' in component

function hand(from: Component, to: Component | undefined, base: object | undefined): void {
  if (!to) return
  if (isCard(to) && base) {
    to.guide = true
    to.showItem(base)
  }
  if (isSlot(from) && isSlot(to)) to._data = from._data
}

function load(from: Node, to: Node): void {
  const { Image, Spine } = marks(from)
  const sprite = to.get(Sprite)
  const skeleton = to.get(Skeleton)
  if (Image && sprite) ResMgr.loadImage(Image, sprite)
  else if (Spine && skeleton) ResMgr.loadSpine(Spine, skeleton, () => play(skeleton, Spine, marks(from).heroid))
}

function play(skeleton: Skeleton, path: string, hero: string | number = 0): void {
  if (path.startsWith('role')) {
    const { starLv = 0 } = UserModel.instance.weaponMap[hero] ?? {}
    skeleton.skin = starLv > STARS ? 'yibao' : 'yuanshi'
    skeleton.setAnimation(0, 'wait', true)
  } else skeleton.setAnimation(0, '', true)
}
