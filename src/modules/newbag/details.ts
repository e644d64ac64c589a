/*
 * Writes an item's data into the detail panel that the bag has chosen. Ordinary items and pills go
 * through `showCounted`, which also arranges the buttons; equipment and souls have layouts of
 * their own and look up further tables by ids in `item.param`. Nothing is stored between calls:
 * counts, locks and attributes are read anew each time, so a change becomes visible when the bag
 * selects the entry again. As a panel is reused for one entry after another, parts that do not
 * apply have to be hidden or blanked.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, RichText, Sprite } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { countBadge, mainValueText, subValueText, suiteEffectText } from '#modules/HeroSoul/looks.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int, num } from '#utils/num.ts'
import { type Item, isChoiceChest, isUsedByCount, ownedCount, piecesPerResult } from './items.ts'

// The four panels beside the bag's grid.

export const SourcesX = { ALONE: -317, BESIDE_ACTION: -413 } as const
/** Language ids, to which the slot type or the element is added. */
const SLOT_NAMES = 1155
const ELEMENT_NAMES = 1657

/**
 * Keys are node paths below `panel`, each of which must lead to a label.
 */
function write(panel: Node, texts: Record<string, string>): void {
  for (const [path, text] of Object.entries(texts)) panel.need(path, Label).text = text
}

/**
 * Returns the view, so that souls can add their level and attribute count.
 */
function showIcon(panel: Node, { id }: Item): ItemView {
  const view = ItemView.in(panel.need('icon'))
  view.showtip = false
  view.id = id
  return view
}

/**
 * `actions` maps each action button's node name to whether it is shown.
 */
function showCounted(panel: Node, item: Item, colon: string, actions: Record<string, boolean>): void {
  showIcon(panel, item)
  write(panel, {
    name: item.name,
    num: `${DBMgr.getLang(1248 /* 拥有数量 */)}：${DBMgr.formatNum(ownedCount(item))}`,
    type: DBMgr.getLang(1174 /* 类型 */) + colon + item.type2text,
    info: item.desc,
  })
  for (const [button, shows] of Object.entries(actions)) panel.need(button).active = shows
  // Without an action the path button sits in the panel's centre, at -317; otherwise it moves left
  // to -413 to make room.
  panel.need('pulic_btn_path').x = Object.values(actions).includes(true) ? SourcesX.BESIDE_ACTION : SourcesX.ALONE
}

export function showItemInfo(panel: Node, item: Item): void {
  // A jump takes precedence: such an item offers `useBtn` and none of the other three.
  const jumps = Boolean(item.jump)
  showCounted(panel, item, ':', {
    pulic_btn_open: !jumps && (isUsedByCount(item) || isChoiceChest(item)),
    pulic_btn_conflate: !jumps && item.type === ItemTypeEnums.PIECES,
    pulic_btn_weapon: !jumps && item.type === ItemTypeEnums.WEAPON,
    useBtn: jumps,
  })
  // Set on each call, because the button may still be grey from the item shown before.
  panel.need('pulic_btn_conflate', Sprite).grey = ownedCount(item) < piecesPerResult(item)
}

export function showPillInfo(panel: Node, item: Item): void {
  showCounted(panel, item, '：', { useBtn: Boolean(item.jump) })
  // Elements whose value is 0 get no row.
  const elements = item.param3?.filter(([, value]) => num(value) !== 0) ?? []
  // Tests the unfiltered list, and its first pair must not be empty: `[[]]` hides the node.
  panel.need('attNode').active = Boolean(item.param3?.[0]?.length)
  // The element is an offset into the language ids: element 2 is named by 1657 + 2 = 1659.
  fillRows(panel.need('attNode'), elements, (row, [element, value]) => {
    row.need('', Label).text = `${DBMgr.getLang(ELEMENT_NAMES + int(element))}：${value}`
  })
}

export function showEquipInfo(panel: Node, item: Item): void {
  const equip = DBMgr.row('EquipDB', item.param[0] ?? 0)
  if (!equip) return
  showIcon(panel, item)
  write(panel, {
    lb_1: item.name,
    lb_2: `${DBMgr.getLang(1174 /* 类型 */)}：${DBMgr.getLang(SLOT_NAMES + equip.type)}`,
    lb_3: `${DBMgr.getLang(1169 /* 评分 */)}：${equip.score}`,
    lb_7: equip.baseAttribute.map(([key, value]) => AttMgr.formatAtt(key, value)).join('    '),
    lb_13: item.desc,
  })
  // A `SuitId` of 0 stands for no set, and then the whole set block is hidden.
  const suite = equip.SuitId > 0 ? DBMgr.row('EquipSuitDB', equip.SuitId) : undefined
  panel.need('dk_bag_xbt2').active = suite !== undefined
  for (const count of [2, 3, 4, 5, 6] as const) {
    // Only the first bonus of each step is shown; a step without one, or a missing set, gives
    // undefined.
    const [bonus] = suite?.[`suiteAttribute${count}`] ?? []
    const pieces = DBMgr.getLang(
      1165 /* …星…件 */,
      `${SceneModel.qualityName[equip.quality] ?? ''}${equip.star}`,
      count,
    )
    // Also written when there is no bonus, so that no line of the previous equipment stays behind.
    panel.need(`dk_bag_xbt2/lb_${count}`, Label).text = bonus ? `${AttMgr.formatAtt(...bonus)}(${pieces})` : ''
  }
}

export function showSoulInfo(panel: Node, item: Item, soul: SoulRecord): void {
  const view = showIcon(panel, item)
  view.lv = soul.lv
  view.soulInitAttrNum = soul.initAttrNum
  // The second parameter names the set; without a row for it, the set's name and description are
  // blanked.
  const suite = DBMgr.row('SoulSuiteDB', item.param[1] ?? 0)
  write(panel, {
    lb_name: item.name,
    lb_main_att: DBMgr.getLang(soul.attr),
    lb_main_val: mainValueText(soul),
    lb_suite_name: suite?.suitename ?? '',
    lb_2: `${Object.keys(UserModel.instance.soulMap).length}/${DBMgr.soulBagMax}`,
  })
  for (const name of ['lb_name', 'lb_suite_name'])
    panel.need(name).color = SceneModel.qualityColorBaidi[item.quality] ?? ''
  panel.need('lb_suite_des', RichText).text = suite ? suiteEffectText(suite.id, item.quality) : ''
  // Texts are written relative to the row, as `lb_name` below the panel itself is the title.
  fillRows(panel.need('attrs'), soul.subAttrList, (row, attribute) => {
    write(row, { lb_name: DBMgr.getLang(attribute), lb_num: subValueText(soul, attribute) })
    row.need('dk_shenhun_csbq', Sprite).src = countBadge(soul.subAttrMap[attribute])
  })
  // Button and symbol both follow the lock, so the bag calls this again after toggling it.
  panel.need('suo', Sprite).src = `ui/public2#${soul.lock ? 'dk_common_xiaoanniu2' : 'dk_common_xiaoanniu'}`
  panel.need('suo/icon', Sprite).src = `ui/public2#${soul.lock ? 'dk_common_suo1' : 'dk_common_suo2'}`
}
