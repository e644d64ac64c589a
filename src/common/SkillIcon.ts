import { marks, Node, Skeleton, Sprite, stopTweens, tween } from '#engine'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { tellOnce } from '#managers/db/notices.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { CARD_PITCH, type CardHero, ClearType, colorOfCard, isBorrowedCard, isTalentCard } from './conveyor/cards.ts'

type CardSkeleton = Extract<keyof typeof SceneModel, `JiNengAnNiu${string}`>

/** The colours as the skeletons' animations name them. */
const COLOR_NAMES = ['Lv', 'Lan', 'Huang'] as const
const START_SPEED = 6000
const BADGE = { x: -8.5, mirroredX: 7.5, y: 33.5 }
const PULSE = { scale: 1.5, seconds: 0.1 }

/**
 * One of the skill cards that a fight is played with. It is no node: its nodes lie side by side in their container, so
 * that all cards of a strip share one drawing order.
 */
export class SkillIcon {
  /** Cards of one type form runs. */
  type = 0
  camp = 0
  /** On the ascent of Kunlun, the hero in whose name the skill is cast. */
  tempId: Num | undefined
  speed = START_SPEED
  clearType: number = ClearType.ANY
  herodata: CardHero | undefined

  readonly #frame = layer('kuan', 0).use(Skeleton)
  readonly #link = layer('link', 20, false).use(Skeleton)
  readonly #ground = layer('bg', 40).use(Sprite)
  readonly #lightningBelow = layer('shandian1', 60, false).use(Skeleton)
  readonly touchNode = layer('TouchNode', 80)
  readonly #picture = layer('icon', 100).use(Sprite)
  readonly #lightningAbove = layer('shandian2', 120, false).use(Skeleton)
  readonly #badge = layer('cleartype', 140).use(Sprite)
  readonly #silence = layer('silent', 999, false).use(Sprite, { src: 'ui/game#dk_zhandou_chenmo' })
  /** The picture, at which the guides point. */
  readonly icon = this.#picture.node

  readonly #backdrops = [this.#frame, this.#link, this.#ground, this.#lightningBelow, this.#lightningAbove].map(
    part => part.node,
  )
  readonly #nodes = [...this.#backdrops, this.touchNode, this.icon, this.#badge.node, this.#silence.node]
  #skillid = 0
  #roleid = 0
  #x = 0
  #y = 0
  #iconScale = 1

  private constructor() {
    this.touchNode.resize(CARD_PITCH, CARD_PITCH)
    marks(this.icon).guideres = this
    marks(this.touchNode).guideres = this
  }

  static create(skillid: number, type: number, roleid: number, camp: number, tempId?: Num): SkillIcon {
    const pooled = ObjectPool.shift<SkillIcon>(poolKey({ skillid, type, roleid, camp }))
    const card = pooled ?? new SkillIcon()
    // a test fight changes its line-up while cards of the old one wait in the pool
    if (!pooled || pooled.type !== type || !sameId(pooled.roleid, roleid))
      card.init(skillid, type, roleid, camp, tempId)
    card.speed = START_SPEED
    return card
  }

  init(skillid: number, type: number, roleid: number, camp: number, tempId?: Num): void {
    this.#skillid = skillid
    this.#roleid = roleid
    this.type = type
    this.camp = camp
    this.tempId = tempId
    const skill = DBMgr.data.SkillDB[skillid]
    if (!skill) tellOnce(`找不到技能ID${skillid}`)
    const hero = DBMgr.data.RoleDB[roleid]
    const borrowed = isBorrowedCard(type)
    const badge = SceneModel.clearType[(borrowed ? ClearType.ANY : hero?.battleSymbol[0]) ?? 0]
    const picture = borrowed || isTalentCard(type) ? skill?.skillIcon : hero?.icon

    this.#badge.node.active = !isTalentCard(type)
    this.#badge.src = badge ? `ui/game#${badge}` : ''
    this.icon.active = false
    if (picture) {
      ResMgr.loadImage(`icon/${picture}`, this.#picture, () => {
        this.icon.active = true
      })
    }
    fightTimers.setTimeout(() => this.#drawFrame(), 1)
  }

  #drawFrame(): void {
    if (!this.icon.valid) return
    const talent = isTalentCard(this.type)
    this.#ground.src = talent ? '' : `ui/game#color${colorOfCard(this.type)}`
    if (talent) loop(this.#frame, 'JiNengAnNiuYuan', this.#colorName)
    else loop(this.#frame, 'JiNengAnNiuFang', `2Xiao_${this.#colorName}`)
  }

  get #colorName(): string {
    return COLOR_NAMES[colorOfCard(this.type) - 1] ?? ''
  }

  get skillid(): number {
    return this.#skillid
  }

  get roleid(): number {
    return this.#roleid
  }

  /** The container; without one, the card is nowhere. */
  set parent(parent: Node | undefined) {
    for (const node of this.#nodes) {
      if (parent) parent.add(node)
      else node.detach()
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
    for (const node of this.#nodes) node.place(this.#x, this.#y)
    this.#link.node.x += CARD_PITCH / 2
    this.#badge.node.place(this.#x + (this.#iconScale < 0 ? BADGE.mirroredX : BADGE.x), this.#y + BADGE.y)
  }

  /** -1 mirrors picture and badge. */
  get iconScale(): number {
    return this.#iconScale
  }

  set iconScale(scale: number) {
    this.#iconScale = scale
    this.icon.scaleX = scale
    this.#badge.node.scaleX = scale
    this.#place()
  }

  /** The card belongs to the run of its right neighbour. */
  get link(): boolean {
    return this.#link.node.active
  }

  set link(linked: boolean) {
    if (linked === this.link) return
    this.#link.node.active = linked
    if (linked) loop(this.#link, 'JiNengAnNiuLianJie', this.#colorName)
  }

  /** Lightning marks the middle of a run of three. */
  set shandian(shown: boolean) {
    if (shown === this.#lightningBelow.node.active) return
    this.#lightningBelow.node.active = shown
    this.#lightningAbove.node.active = shown
    if (!shown) return
    loop(this.#lightningBelow, 'JiNengAnNiuShanDianXia', this.#colorName)
    loop(this.#lightningAbove, 'JiNengAnNiuShanDianShang', this.#colorName)
  }

  /** The hero has fallen. */
  get gray(): boolean {
    return this.#picture.grey
  }

  set gray(gray: boolean) {
    this.#picture.grey = gray
  }

  set silent(silenced: boolean) {
    this.#silence.node.active = silenced
  }

  /** The card swells for a moment: its run of three is complete. */
  showEffect(): void {
    this.#eachPulsing((node, sign) =>
      tween(node)
        .to(PULSE.seconds, { scaleX: PULSE.scale * sign, scaleY: PULSE.scale })
        .to(PULSE.seconds, { scaleX: sign, scaleY: 1 })
        .start(),
    )
  }

  #eachPulsing(run: (node: Node, sign: number) => void): void {
    for (const node of this.#backdrops) if (node.active) run(node, 1)
    run(this.icon, Math.sign(this.#iconScale))
    run(this.#badge.node, Math.sign(this.#iconScale))
  }

  /** Back to the pool, as plain as it came. */
  destroy(): void {
    this.icon.off('touchend')
    this.touchNode.off('touchend')
    this.link = false
    this.shandian = false
    this.gray = false
    this.silent = false
    // auto play clears a run in the middle of its pulse, which would go on at the card's next use
    for (const node of this.#nodes) {
      stopTweens(node)
      node.scale = 1
    }
    this.#x = 0
    this.#y = 0
    this.iconScale = 1
    this.parent = undefined
    // one whose container was destroyed has ended with it
    if (this.icon.valid) ObjectPool.push(this, poolKey(this))
  }

  /** Ends a card of the pool for good, and lets its picture go. */
  realDestroy(): void {
    this.#picture.frame = undefined
    for (const node of this.#nodes) node.destroy()
  }
}

function layer(name: string, z: number, active = true): Node {
  const node = new Node(name)
  node.z = z
  node.active = active
  return node
}

/** All cards share the data of their skeletons, which is loaded once. */
function loop(skeleton: Skeleton, name: CardSkeleton, animation: string): void {
  const play = () => skeleton.setAnimation(0, animation, true)
  if (SceneModel[name]) {
    skeleton.data = SceneModel[name]
    play()
    return
  }
  ResMgr.loadSpine(`effect/${name}`, skeleton, () => {
    SceneModel[name] = skeleton.data
    play()
  })
}

/** A skill's card is the same at each use, but for the talents of single heroes. */
function poolKey({ skillid, type, roleid, camp }: Pick<SkillIcon, 'skillid' | 'type' | 'roleid' | 'camp'>): string {
  return `${camp}SkillIcon${skillid}${isTalentCard(type) ? `:${roleid}` : ''}`
}
