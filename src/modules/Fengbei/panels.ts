/*
 * Fills the parts that the monument panels, the blessing page and the unlock popup have in common,
 * finding nodes by name, so a panel passed in must contain the names used here.
 */
import { Label, type Node, RichText, Sprite } from '#engine'
import { SECOND_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Attr } from '#model/db.ts'
import { showPictures } from '#modules/hero/heroLooks.ts'
import { num } from '#utils/num.ts'
import { monumentSkill, monumentSkillIcon } from './monuments.ts'

export const frame = (name: string) => `ui/Fengbei1#${name}`

/** The first two attributes; `pathsOf` names the nodes of attribute 1 and 2. */
export function showAttributes(
  panel: Node,
  attributes: readonly Attr[],
  pathsOf: (n: number) => [icon: string, value: string, name: string],
): void {
  // Attributes past the second are dropped, because the panels have nodes for two. The index
  // starts at 0 and the node names at 1.
  for (const [index, [key, value]] of attributes.slice(0, 2).entries()) {
    const [icon, amount, name] = pathsOf(index + 1)
    panel.need(icon, Sprite).src = `ui/public#${AttMgr.attIcon[key]?.replace('sx', 'fx')}`
    panel.need(amount, Label).text = `+${value}`
    panel.need(name, Label).text = `${DBMgr.getLang(1149 /* 全体 */)}${AttMgr.attName[key]}`
  }
}

/** What a monument brings: its skill's name and icon, and its attributes. */
export function showGifts(panel: Node, monument: number): void {
  // A monument without a skill gets an empty title and an empty icon path.
  panel.need('title', Label).text = monumentSkill(monument)?.skillName ?? ''
  panel.need('icon', Sprite).src = monumentSkillIcon(monument)
  const attributes = DBMgr.data.EpicExploitDB[monument]?.baseAttribute ?? []
  showAttributes(panel, attributes, n => [`fx0${n}`, `att${n}`, `attn${n}`])
}

export function showSkill(panel: Node, monument: number): void {
  const skill = monumentSkill(monument)
  // Without a skill the panel keeps the texts it had.
  if (!skill) return
  panel.need('title', Label).text = skill.skillName
  panel.need('richtext', RichText).text = skill.skillDes
  // The first cooling time is divided by SECOND_MS, so the label counts in seconds.
  panel.need('lb_2', Label).text =
    `${DBMgr.getLang(1124 /* 冷却时间 */)}:${num(skill.CoolingTime[0]) / SECOND_MS}${DBMgr.getLang(1099 /* 秒 */)}`
}

export function showUnlocked(popup: Node, monument: number): void {
  const row = DBMgr.row('EpicExploitDB', monument)
  // Checked before the popup is activated, so an unknown monument opens nothing.
  if (!row) return
  popup.active = true
  showSkill(popup, monument)
  // The keys are the names of the popup's sprites.
  showPictures(popup, {
    icon_FBskill: monumentSkillIcon(monument),
    icon: `icon/${row.image}`,
    txt_name_fengbei: `icon/${row.nameArtFont}`,
  })
}
