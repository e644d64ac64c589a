import { clone, Label, type Node, Skeleton, Sprite } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { type Role, raceBadgeOf, skinOf } from '#modules/hero/heroLooks.ts'
import { type FightsLeft, showFightsLeft } from '../fightLimits.ts'
import { TEAM_SIZE } from '../teamTypes.ts'

const FIRST_SLOT_X = 475
const SLOT_DISTANCE = 260
/** The entry of `roleScale` for line-ups, in ten-thousandths. */
const LINE_UP_SCALE = 2
/** The light under a hero is numbered from the quality after this one. */
const QUALITIES_WITHOUT_LIGHT = 2

/** One of the three places on the editor's backdrop. */
export class HeroSlot {
  readonly node: Node
  /** Marks the empty place, and takes the taps. */
  readonly place: Node
  /** Says that the hero lacks an occupation skill. It hangs in the window, not on the backdrop. */
  readonly skillBadge: Node
  readonly #number: number
  readonly #figure: Skeleton
  readonly #info: Node

  static makeAll(window: Node): HeroSlot[] {
    return Array.from({ length: TEAM_SIZE }, (_, index) => new HeroSlot(window, index + 1))
  }

  private constructor(window: Node, number: number) {
    this.#number = number
    // hidden in the window until there is a backdrop, so that it ends with the window in any case
    this.node = window.add(clone(window.need('role')))
    this.place = this.node.need('role_img')
    this.skillBadge = window.need(`tip${number}`)
    this.#figure = this.node.need('role/sp_role', Skeleton)
    this.#info = this.node.need('role/info')
  }

  standOn(layer: Node): void {
    layer.add(this.node)
    this.node.name = `role${this.#number}`
    this.node.place(FIRST_SLOT_X - SLOT_DISTANCE * (this.#number - 1), 0)
    this.node.active = true
    this.skillBadge.x = layer.x + this.node.x
  }

  set filled(filled: boolean) {
    this.place.need('', Sprite).enabled = !filled
    this.node.need('role').active = filled
  }

  showInfo(role: Role, marks: { isGuest: boolean; isLeader: boolean; fights: FightsLeft | undefined }): void {
    const info = this.#info
    info.need('zhuzhan').active = marks.isGuest
    info.need('icon_captain').active = marks.isLeader
    info.need('racial', Sprite).src = raceBadgeOf(role)
    info.need('lab_1', Label).text = role.heroSymbol[1] ?? ''
    showFightsLeft(info.need('use_pro'), marks.fights, '#F4F4F4')
    this.node.need('role/light', Skeleton).setAnimation(0, `${role.quality - QUALITIES_WITHOUT_LIGHT}`, true)
  }

  showFigure(role: Role, weaponStars: number): void {
    const figure = this.#figure
    const scale = role.roleScale[LINE_UP_SCALE]
    if (scale !== undefined) figure.node.scale = scale / 10_000
    ResMgr.loadSpine(`role/${role.actorID}`, figure, () => {
      if (figure.animation !== ActEnums.IDLE) figure.setAnimation(0, ActEnums.IDLE, true)
      figure.skin = skinOf(weaponStars)
    })
  }

  resonate(): void {
    const effect = this.node.need('uiEft_gongmingyingxiong', Skeleton)
    effect.node.active = true
    effect.scheduleOnce(() => effect.setAnimation(0, 'uiEft_gongmingyingxiong2', false))
  }

  /** Leaves only the hero. */
  clearMarks(): void {
    this.place.need('', Sprite).enabled = false
    this.skillBadge.active = false
    this.#info.active = false
  }

  walk(): void {
    this.#figure.setAnimation(0, ActEnums.MOVE, true)
  }
}
