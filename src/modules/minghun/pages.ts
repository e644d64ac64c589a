/*
 * Fills the pages of the vessel window from the records handed in, and keeps no state of its own.
 * Levels, gains and prices come from the tables by way of vesselRules, while owned items and
 * pieces come from UserModel. The same nodes serve one vessel after another, so the functions also
 * switch off the parts that the present one does not need.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, SoulVesselRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { nameOf, PAGE_AFFIX, showPiece } from './pieceLooks.ts'
import { AWAKENINGS, levelRow, topLevel } from './vesselRules.ts'

// The three pages of the vessel window.

/** By type, from 1 on. */
export const VESSEL_TITLES = ['txt_mh_tianhun', 'txt_mh_dihun', 'txt_mh_shenghun', 'txt_mh_yuanhun'] as const
/** The attributes that vessels give, each with its icon and the label of its sum. */
export const VESSEL_ATTRIBUTES = [
  { attribute: 'atk', icon: 'yb_img_gongji', sum: 'lb_txt2' },
  { attribute: 'hp', icon: 'yb_img_shengming', sum: 'lb_txt4' },
  { attribute: 'physicsDef', icon: 'yb_img_wufang', sum: 'lb_txt6' },
  { attribute: 'magicDef', icon: 'yb_img_mofang', sum: 'lb_txt8' },
] as const
export const MATERIAL_SLOTS = [1, 2, 3] as const

const MATERIAL_SPACING = 136
const AWAKE = { frame: 'img_mh_jiachengkuang1', color: '#425D2C', y: 0 }
const ASLEEP = { frame: 'img_mh_jiachengkuang2', color: '#7B7B7B', y: 9 }
const HELD_COLORS = { enough: '#00ff00', short: '#ff0000' }

/**
 * Takes undefined too, since showNurture has no icon for a vessel without an attribute.
 */
export const frameOf = (name: string | undefined): string => (name ? `ui/minghun1#${name}` : '')
export const levelText = (level: number): string => `${DBMgr.getLang(1001 /* 等级 */)}${level}`

export function showDetails(page: Node, vessels: readonly SoulVesselRecord[], awakening: number): void {
  const sums: ById<number> = {}
  // Level 0 gives no attributes, although its row is read elsewhere for the price of the first
  // raise.
  for (const { type, lv } of vessels.filter(({ lv }) => lv > 0)) {
    // Two vessels that give atk 120 and 80 leave 200 under atk.
    for (const [key, value] of levelRow(type, lv)?.baseAttribute ?? []) sums[key] = (sums[key] ?? 0) + int(value)
  }
  for (const { attribute, sum } of VESSEL_ATTRIBUTES) page.need(sum, Label).text = sums[attribute] ?? 0
  for (const level of AWAKENINGS) showAwakening(page.need(`jx${level}`), level, awakening >= level)
}

function showAwakening(line: Node, level: number, isAwake: boolean): void {
  const { baseAttribute = [], soulVesselLevel = 0 } = DBMgr.row('SoulWakeDB', level) ?? {}
  const { frame, color, y } = isAwake ? AWAKE : ASLEEP
  const gains = baseAttribute.map(([attribute, value]) => `${nameOf(attribute)}+${value}`)
  const bonus = line.need('lb_txt5', Label)
  // The node keeps this name whichever of the two frames it shows.
  line.need('img_mh_jiachengkuang2', Sprite).src = frameOf(frame)
  bonus.text = `【${levelText(level)}】${gains.join('、')}`
  bonus.node.color = color
  bonus.node.y = y
  line.need('lb_txt4', Label).text = DBMgr.getLang(1069 /* 四魂均达到…级后觉醒 */, soulVesselLevel)
  line.need('lb_txt4').active = !isAwake
}

export function showNurture(page: Node, { type, lv }: SoulVesselRecord): void {
  const [row, next] = [levelRow(type, lv), levelRow(type, lv + 1)]
  // Only the first base attribute is shown. At level 0 the condition is false, so attribute is
  // undefined and value 0; the texts below then read as none, and both numbers as 0.
  const [attribute, value = 0] = (lv > 0 && row?.baseAttribute[0]) || []
  const none = DBMgr.getLang(1057 /* 无 */)
  const texts = {
    lv: `${levelText(lv)}/${topLevel(type)}`,
    lb_txt13: attribute ? `${nameOf(attribute)}+${value}` : none,
    'shuxinglan/lb_txt14': attribute ? nameOf(attribute) : none,
    'shuxinglan/lb_txt15': value,
    'shuxinglan/lb_txt16': (attribute && next?.baseAttribute[0]?.[1]) ?? 0,
  }
  for (const [path, words] of Object.entries(texts)) page.need(path, Label).text = words
  page.need('mhzs/txt_mh_shenghun', Sprite).src = frameOf(VESSEL_TITLES[type - 1])
  const icon = VESSEL_ATTRIBUTES.find(one => one.attribute === attribute)?.icon
  page.need('shuxinglan/yb_img_shengming', Sprite).src = frameOf(icon)
  // Without a row for the next level there is nothing to raise to, and the full mark takes the
  // button's place.
  page.need('btn_mh_yanglian').active = next !== undefined
  page.need('full').active = !next
  const cost = row?.requireLevelItemsID ?? []
  for (const slot of MATERIAL_SLOTS) {
    const holder = page.need(`cailiao${slot}`)
    const [item, count] = cost[slot - 1] ?? []
    // Centres the used slots around 0: one material stands at 0, two at -68 and 68, three at -136,
    // 0 and 136. Slots beyond the cost get a place as well but are hidden below.
    holder.x = MATERIAL_SPACING * (slot - (cost.length + 1) / 2)
    holder.active = count !== undefined
    if (holder.active) showMaterial(holder, int(item), int(count))
  }
}

function showMaterial(holder: Node, item: number, count: number): void {
  const user = UserModel.instance
  ItemView.in(holder).id = item
  holder.need('have', Label).text = user.getItemNumFormat(item)
  // Compares the plain number, not the formatted text of the label; owning exactly the needed
  // count is enough.
  holder.need('have').color = user.getItemNum(item) >= count ? HELD_COLORS.enough : HELD_COLORS.short
  holder.need('need', Label).text = `/${count}`
}

export function showEmbedded(page: Node, { type, equipId }: SoulVesselRecord): void {
  // An equipId that is not in the map leaves the empty part on view.
  const piece = UserModel.instance.itemEquipMap[equipId]
  page.need('pos', Sprite).src = frameOf(VESSEL_TITLES[type - 1])
  page.need('empty').active = !piece
  page.need('jiacheng').active = piece !== undefined
  if (piece) showPiece(page.need('jiacheng'), piece, PAGE_AFFIX)
}
