/*
 * Fills the nodes of ornament prefabs from an ornament's record or from a skill's row.
 * `showOrnamentSummary` draws the picture through `showOrnament` and then adds the texts.
 * `showSkillPlace` and `showEmptyPlace` give one place its two states, and both go through
 * `writePlace`, which sets the parts of either state, so a place can be filled again whatever it
 * showed before. Nothing is stored here: the tips ask for their ornament at the moment of the tap.
 */
import { Label, type Node, RichText, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { OrnamentRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ornamentItem } from '#modules/EquipCompose/rules.ts'
import { showPictures } from './heroLooks.ts'
import { kindOf, type OrnamentSkill, skillsOf, totalScore } from './ornamentRules.ts'

/** Numbers of the nodes "skill1" and "skill2". */
export const SKILL_PLACES = [1, 2] as const

/** The tip without its buttons. */
const PLAIN_TIP = 2
/**
 * Also the name colour in `showSkillPlace` for a grade that has no entry in `SKILL_COLORS`.
 */
const EMPTY_PLACE_COLOR = '#523f19'
/**
 * A grade without an entry, such as 1 or 2, gets an empty `src` for its frame.
 */
const SKILL_FRAMES: Readonly<Record<number, string>> = {
  3: 'dk_zhuangbei_jnpz_lan',
  4: 'dk_zhuangbei_jnpz_zi',
  5: 'dk_zhuangbei_jnpz_cheng',
}
/** By grade, from 1 on. */
const SKILL_COLORS = ['#d5d5d5', '#63dc4f', '#d1f3ff', '#f6d1ff', '#ffeeaa', '#ff5454']

/** Fills an `<OrnamentPicture>`. */
export function showOrnament(holder: Node, ornament: OrnamentRecord): void {
  // The icon comes from the item that `ornamentItem` gives for the kind, the frame from the
  // quality of the kind itself. A kind without a row is framed as quality 1.
  showPictures(holder, {
    icon: `icon/${DBMgr.row('itemsDB', ornamentItem(ornament.configId))?.icon}`,
    quality: `ui/public#${SceneModel.itemIconQuality[kindOf(ornament)?.quality ?? 1]}`,
  })
}

/** The picture, with name, score and the names of the skills beside it. */
export function showOrnamentSummary(holder: Node, ornament: OrnamentRecord): void {
  const skills = skillsOf(ornament.skillList)
  showOrnament(holder, ornament)
  holder.need('name', Label).text = kindOf(ornament)?.name ?? ''
  holder.need('score', Label).text = `${DBMgr.getLang(1169 /* 评分 */)}：${totalScore(ornament)}`
  for (const place of SKILL_PLACES) {
    const label = holder.need(`skill${place}`, Label)
    const skill = skills[place - 1]
    // An ornament with one skill hides `skill2`, and a later one with two skills brings it back.
    label.node.active = skill !== undefined
    if (skill) showSkillName(label, skill)
  }
}

/** Taps on a summary tell about the ornament and its skills. */
export function bindOrnamentTips(holder: Node, shown: () => OrnamentRecord | undefined): void {
  holder.need('icon').on('touchend', () => {
    // Asked at the tap and not when binding, so one binding serves whatever ornament the holder
    // shows by then.
    const data = shown()
    if (data) UIMgr.dispatch(UIEnums.ORNAMENTTIP, 'ORNAMENTTIP', { data, type: PLAIN_TIP })
  })
  for (const place of SKILL_PLACES) {
    // `skillsOf` turns a missing list into an empty one, so a tap without an ornament or without
    // that skill reaches `openSkillTip` as undefined and opens nothing.
    holder.need(`skill${place}`).on('touchend', () => openSkillTip(skillsOf(shown()?.skillList)[place - 1]))
  }
}

export function openSkillTip(skill: OrnamentSkill | undefined): void {
  if (skill) UIMgr.dispatch(UIEnums.ORNAMENTSKILLTIP, 'ORNAMENTSKILLTIP', skill)
}

/**
 * A caller can pass other words as `name` and still get the colour of the skill's grade.
 */
export function showSkillName(label: Label, skill: OrnamentSkill, name = `【${skill.name}】`): void {
  label.text = name
  label.node.color = SceneModel.qualityColorBaidi[skill.Grade] ?? ''
}

/** Fills a `<SkillPlace>`. */
export function showSkillPlace(place: Node, skill: OrnamentSkill): void {
  const frame = SKILL_FRAMES[skill.Grade]
  writePlace(place, true, skill.name, skill.describe)
  // Grades count from 1 and the array from 0: grade 3 takes index 2, '#d1f3ff'.
  place.need('name').color = SKILL_COLORS[skill.Grade - 1] ?? EMPTY_PLACE_COLOR
  place.need('icon/mask/icon', Sprite).src = `icon/${skill.icon}`
  place.need('quality', Sprite).src = frame ? `ui/hero#${frame}` : ''
}

export function showEmptyPlace(
  place: Node,
  { isLocked, name, about }: { isLocked: boolean; name: string; about: string },
) {
  writePlace(place, false, name, about)
  place.need('name').color = EMPTY_PLACE_COLOR
  // Exactly one of the two signs is active, so both are set on each call.
  place.need('kong/suo').active = isLocked
  place.need('kong/wenhao').active = !isLocked
}

function writePlace(place: Node, hasSkill: boolean, name: string, about: string): void {
  place.need('icon').active = hasSkill
  place.need('quality').active = hasSkill
  place.need('kong').active = !hasSkill
  place.need('name', Label).text = name
  place.need('des', RichText).text = about
}
