import { Component, clone, inRect, Label, type Node, ScrollView, Skeleton, Sprite, stage } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuixuModel } from './GuixuModel.ts'
import { IDS_PER_PAGODA, type Storey, storeyOf } from './rules.ts'
import { StoreyType } from './StoreyType.ts'

const STOREYS_PER_BLOCK = 5
/** In world coordinates; somewhat larger than the screen. */
const SIGHT = { x: 0, y: -150, width: 1600, height: 1020 }
/** Where the current storey stands above the screen's lower edge. */
const CURRENT_HEIGHT = 123
const FIRST_FILL_SECONDS = 0.1
const [TO_SUMMIT_SECONDS, TO_STOREY_SECONDS] = [0.7, 0.5]

interface Place {
  slot: Node
  storey: Storey
  isFilled: boolean
}

/** A pagoda as a mountain that one climbs: blocks of five storeys with the summit on top. Only what is in sight has figures. */
export class GuixuMountain extends Component {
  /** The landscape behind, which follows the climb more slowly. */
  background: Node | undefined

  private readonly scroll = this.need('', ScrollView)
  private readonly summit = this.need('view/content/summit')
  private readonly pattern = this.need('view/content/block')
  private places: Place[] = []

  override onLoad(): void {
    this.pattern.detach()
    this.node.on('scrolling', this.scrollingHandler, this)
    this.node.on('scrollend', this.scrollEndHandler, this)
  }

  /** Builds the pagoda of a storey anew, and shows that storey. */
  initShan(shown: Storey): void {
    const { content } = this.scroll
    const { summit } = this
    const layers = DBMgr.data.GuixuPagodaDB[shown.pagodaId]?.layer ?? 0
    for (const block of content.children.filter(one => one !== summit)) block.destroy()
    const blocks = Array.from({ length: Math.ceil((layers - 1) / STOREYS_PER_BLOCK) }, () => {
      const block = clone(this.pattern)
      content.add(block, summit.index + 1)
      return block
    })
    const slots = blocks.flatMap(block => block.need('slots').children)
    for (const slot of [...slots, summit]) slot.opacity = 0
    this.places = [...slots.slice(0, layers - 1), summit].flatMap((slot, index) => {
      const storey = storeyOf(IDS_PER_PAGODA * shown.pagodaId + index + 1)
      return storey ? { slot, storey, isFilled: false } : []
    })
    const current = this.placeOf(shown.id)
    if (isSummit(shown)) this.scroll.scrollTo('top')
    else if (current) this.scrollToSlot(current.slot)
    this.bgupdate()
    this.updateShanview()
  }

  /** Marks a storey as cleared, and moves on towards the one that is shown next. */
  passStorey(cleared: number, next: Storey): void {
    const place = this.placeOf(cleared)
    if (place?.isFilled) showCleared(place.slot, true)
    if (isSummit(next)) this.scroll.scrollTo('top', TO_SUMMIT_SECONDS)
    else if (place) this.scrollToSlot(place.slot, TO_STOREY_SECONDS)
  }

  /** Marks what was cleared since the slots were filled, such as by a late reply. */
  markCleared(highest: number): void {
    for (const { slot, storey, isFilled } of this.places) if (isFilled && storey.id <= highest) showCleared(slot, true)
  }

  private placeOf(id: number): Place | undefined {
    return this.places.find(({ storey }) => storey.id === id)
  }

  private scrollToSlot(slot: Node, seconds = 0): void {
    const { content } = this.scroll
    const depth = content.box.y + content.box.height - heightWithin(content, slot)
    this.scroll.scrollTo({ y: depth + CURRENT_HEIGHT - stage.height }, seconds)
  }

  /** Fills what is in sight, one storey after the other; until then nobody scrolls. */
  private updateShanview(): void {
    const visible = this.places.filter(isInSight)
    this.unschedule()
    this.scroll.enabled = false
    for (const [index, place] of visible.entries()) {
      const isLast = index === visible.length - 1
      this.scheduleOnce(
        () => {
          this.refreshPosItem(place)
          if (isLast) this.scroll.enabled = true
        },
        FIRST_FILL_SECONDS * (index + 1),
      )
    }
  }

  private refreshPosItem(place: Place): void {
    const { slot, storey, isFilled } = place
    slot.opacity = 255
    if (isFilled) return
    place.isFilled = true
    const isCleared = storey.id <= GuixuModel.instance.maxStorey
    const frame = storey.type === StoreyType.BOSS ? 'dk_pata_xiaoboss' : 'dk_pata_censhu'
    slot.need('plate', Sprite).src = `ui/guixu#${frame}`
    slot.need('plate/lb', Label).text = DBMgr.getLang(1580 /* 第…层 */, storey.layer)
    if (!isCleared) this.placeFigure(slot, storey)
    showCleared(slot, isCleared)
    slot.need('marker').active = !isCleared && storey.type !== StoreyType.PLAIN
  }

  /** He faces the middle of the mountain. */
  private placeFigure(slot: Node, { actorID, proportion }: Storey): void {
    const figure = slot.need('role', Skeleton)
    const scale = proportion / 100
    figure.src = `role/${actorID}`
    figure.setAnimation(0, 'wait', true)
    figure.node.scaleX = slot.x > 0 ? -scale : scale
    figure.node.scaleY = scale
  }

  private scrollingHandler(): void {
    this.bgupdate()
    if (this.scroll.enabled) this.scrollEndHandler()
  }

  private scrollEndHandler(): void {
    if (!this.scroll.enabled) return
    for (const place of this.places) {
      if (isInSight(place)) this.refreshPosItem(place)
      else place.slot.opacity = 0
    }
  }

  private bgupdate(): void {
    const { background, scroll } = this
    if (!background) return
    const { offset, maxOffset } = scroll
    const climbed = maxOffset.y ? 1 - offset.y / maxOffset.y : 0
    background.y = -(background.height - stage.height) * climbed - stage.height / 2
  }
}

/** The window may still be growing in, so world coordinates won't do. */
function heightWithin(holder: Node, node: Node | undefined): number {
  return node && node !== holder ? node.y + heightWithin(holder, node.parent) : 0
}

const isSummit = ({ layer, pagodaId }: Storey): boolean => layer === DBMgr.data.GuixuPagodaDB[pagodaId]?.layer

function isInSight({ slot }: Place): boolean {
  const { x, y } = slot.toWorld()
  return inRect(SIGHT, x, y)
}

function showCleared(slot: Node, isCleared: boolean): void {
  slot.need('cleared').active = isCleared
  slot.need('role').active = !isCleared
  if (isCleared) slot.need('marker').active = false
}
