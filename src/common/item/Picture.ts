/*
 * Draws what an item's row decides in a cell that is used again for other items. The constructor
 * adds the fixed sprites once; each show then sets or hides every part that depends on the type,
 * so nothing of the item before stays behind. Pictures arrive later through a callback, which also
 * settles the icon's scale and the letter. Rarer parts come from the shared Layers, while wearer
 * and grey are set apart from show, which leaves both as they are.
 */
import { letterPictureOf } from '#art/itemLetters.ts'
import { Label, Node, Sprite } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { HOUR } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { showImage } from '#utils/showImage.ts'
import { SktBase } from '../SktBase.ts'
import type { Layers } from './Layers.ts'

const { ROLEDEBRIS, ROLE, GUBAODEBRIS, WEAPON, EQUIPMENT, SOUL, HOURGLASS } = ItemTypeEnums
const SHARDS: readonly number[] = [ROLEDEBRIS, GUBAODEBRIS, 13, 30]

/** Longer sides of the pictures that are made to fit, by type. */
const fits: Readonly<Record<number, number>> = { [ROLEDEBRIS]: 79, [ROLE]: 79, 18: 79, 35: 79, 36: 79, [SOUL]: 50 }

/** In their upper left corner something else shows: the time, the owner, the wearer. */
const WITHOUT_LETTER: readonly number[] = [HOURGLASS, WEAPON, SOUL]

/** A figure and a portrait look alike but for these. */
const badges: Readonly<Record<number, string>> = { 35: 'icon_common_xingxiang', 36: 'icon_common_touxiang' }

/** The part of a cell that follows from the item alone: frame, picture, and what its kind brings along. */
export class Picture {
  readonly #cell: Node
  readonly #layers: Layers
  readonly #frame: Sprite
  readonly #icon: Sprite
  readonly #soul: Sprite
  readonly #badge: Sprite
  #shine: SktBase | undefined
  /** Of equipment, from below. */
  readonly #stars: Node[] = []

  constructor(cell: Node, layers: Layers) {
    // Each call appends to the cell, so the order below is the drawing order: frame, icon, soul,
    // badge.
    const sprite = (name: string) => cell.add(new Node(name)).use(Sprite)
    this.#cell = cell
    this.#layers = layers
    this.#frame = sprite('frame')
    this.#icon = sprite('icon')
    this.#soul = sprite('soul')
    this.#badge = sprite('badge')
    this.#soul.node.scale = 0.62
    for (const rare of [this.#soul, this.#badge]) rare.node.active = false
  }

  show(item: Row<'itemsDB'>, shines: boolean): void {
    const { type, quality, param } = item
    this.#frame.src = `ui/public#${SceneModel.itemIconQuality[quality]}`
    this.#draw(`icon/${item.icon}`, fits[type], !WITHOUT_LETTER.includes(type))
    this.#play(shines ? item.effectPlay : '')
    // For other types the undefined hides the soul frame.
    put(this.#soul, type === SOUL ? SceneModel.souleQualityKuang[quality] : undefined)
    this.#soul.node.angle = SceneModel.soulAngle[param[0] ?? 0] ?? 0
    put(this.#badge, badges[type])
    // Anything but equipment passes 0, which hides stars left from an earlier item.
    this.#rate(type === EQUIPMENT ? (DBMgr.itemEquip(item.id)?.star ?? 0) : 0)
    this.#layers.show('shard', SHARDS.includes(type))
    const hours = this.#layers.show('hours', type === HOURGLASS)
    // The word is param[1] in hours: a value of twice HOUR reads as 2 and the unit.
    if (hours) hours.need('word', Label).text = `${(param[1] ?? 0) / HOUR}${DBMgr.getLang(1109 /* 小时 */)}`
    const owner = type === WEAPON ? DBMgr.data.RoleDB[param[0] ?? 0] : undefined
    this.#head('owner', owner, owner?.quality ?? 0)
  }

  /** The hero who wears the item. */
  wear(hero: Num, quality: number): void {
    // A hero id without a row hides the head. The index puts it right above the soul frame, but
    // counts only when the layer is first made.
    this.#head('wearer', DBMgr.data.RoleDB[hero], quality, this.#soul.node.index + 1)
  }

  set grey(grey: boolean) {
    Tool.changeGray(this.#frame, grey)
    Tool.changeGray(this.#icon, grey)
  }

  #draw(path: string, size: number | undefined, hasLetter: boolean): void {
    const { node, src } = this.#icon
    // the item before must not be seen until the new picture has come
    if (src !== path) this.#icon.frame = undefined
    // The letter depends on the loaded frame, so it stays hidden until the callback decides.
    this.#layers.show('letter', false)
    ResMgr.loadImage(path, this.#icon, frame => {
      // The icon may still have the scale of an earlier item; types without an entry in fits keep
      // 1.
      node.scale = 1
      if (size) Tool.scaleSp(node, size)
      const letter = hasLetter ? letterPictureOf(frame) : undefined
      const layer = this.#layers.show('letter', letter !== undefined, this.#badge.node.index + 1)
      if (layer && letter) layer.need('', Sprite).src = letter
    })
  }

  /** Rare items gleam as long as they are shown. */
  #play(animation: string): void {
    if (!animation) {
      this.#shine?.destroy()
      this.#shine = undefined
      return
    }
    const effect = animation === 'animation' ? 'uiEft_pinzhikuang' : 'uiEft_jianglitubiao'
    // Goes between icon and soul, which moves the later sprites up by one; hence indexes are read
    // from the nodes at each use and not stored.
    this.#shine ??= this.#cell.add(new SktBase(), this.#icon.node.index + 1)
    this.#shine.init(`effect/${effect}`, true, animation, false)
  }

  #rate(count: number): void {
    // Makes only the stars still lacking, six at most. A count of 3 adds stars at y -30, -20 and
    // -10 with z 9, 8 and 7; a later count of 1 makes none and leaves just the lowest active.
    for (let k = this.#stars.length + 1; k <= Math.min(count, 6); k++) {
      const star = this.#cell.add(new Node(`star${k}`))
      star.place(-30, 10 * (k - 1) - 30)
      star.z = 10 - k
      star.use(Sprite, { src: 'ui/public#img_common_starxiao' })
      this.#stars.push(star)
    }
    for (const [k, star] of this.#stars.entries()) star.active = k < count
  }

  #head(name: 'owner' | 'wearer', hero: Row<'RoleDB'> | undefined, quality: number, index?: number): void {
    const layer = this.#layers.show(name, hero !== undefined, index)
    if (!layer || !hero) return
    layer.need('ground', Sprite).src = `ui/public#${SceneModel.itemIconQuality2[quality]}`
    showImage(layer.need('head/icon', Sprite), `icon/${hero.icon}`)
  }
}

function put(sprite: Sprite, frame: string | undefined): void {
  sprite.node.active = frame !== undefined
  if (frame) sprite.src = `ui/public2#${frame}`
}
