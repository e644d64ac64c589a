/*
 * Sets the notes on the team's demands and bonuses from the model: the race or rule tip, the
 * competition or record panel, and the lines of added attributes. The refresh functions switch
 * nodes on or off as well as setting their text, so a rerun after a change of team leaves nothing
 * stale. raceProgress is the shared count: the tip shows it here, and fight.ts refuses a battle by
 * it.
 */
import { Label, RichText, Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { EmbattleModel } from '../EmbattleModel.ts'
import { raceCondition } from '../heroPool.ts'
import type { newEmbattle } from '../newEmbattle.ts'

// What the mode asks of the team, and what it grants.

const PANEL_WIDTH = { competition: 212, record: 360 }

/** How far the team on screen meets the demand of a race tower's floor. */
export function raceProgress(model: EmbattleModel): { placed: number; count: number; raceName: string } | undefined {
  const wanted = raceCondition(model.data)
  if (!wanted) return undefined
  const { race, count } = wanted
  const placed = model.curRoles.filter(role => role.racialType === race).length
  // The cap keeps the fraction from running past its goal: with five fitting heroes for a demand
  // of three it reads 3/3. refreshConditionTip also relies on it, since it tests for fulfilment
  // with an equality.
  return { placed: Math.min(placed, count), count, raceName: SceneModel.racialTypeName(race) ?? '' }
}

export function refreshConditionTip(editor: newEmbattle): void {
  const tip = editor.need('jobs', Sprite)
  const race = raceProgress(editor.model)
  const text = race
    ? DBMgr.getLang(2117 /* 已上阵…名…英雄 */, `${race.placed}/${race.count}`, race.raceName)
    : ruleText(editor.model)
  tip.node.active = !!text
  tip.need('lb', Label).text = text
  tip.src = `ui/embattle1#${race && race.placed === race.count ? 'dk_buzhen_jingyongdachen' : 'dk_buzhen_jingyong'}`
}

function ruleText({ data: { jobs, guide, daoyun }, curTeamIdx }: EmbattleModel): string {
  if (jobs) return jobs.desc
  // The || lets an empty rankstext fall through to the next rule. The line for daoyun appears from
  // the second team on, as curTeamIdx counts from 0.
  return guide?.rankstext || (daoyun && curTeamIdx > 0 ? DBMgr.getLang(2397 /* 第二队在后方助战，灵… */) : '')
}

/** The competition's race bonus, or the record of a Guixu floor. Whoever passes that record escapes the names in it. */
export function teamBuffTip(editor: newEmbattle): void {
  const { type, maxworld = '' } = editor.model.data
  const isCompetition = type === TeamEnums.TYPE5
  const panel = editor.need('maxworld')
  // With neither a competition nor a record the panel goes dark and the function stops, so its
  // children keep their last state.
  panel.active = isCompetition || !!maxworld
  if (!panel.active) return
  panel.width = isCompetition ? PANEL_WIDTH.competition : PANEL_WIDTH.record
  panel.need('lb_1', Label).text =
    `${isCompetition ? DBMgr.getLang(2077 /* 本期加成 */) : DBMgr.getLang(2076 /* 全服纪录 */)}:`
  panel.need('richtext').active = !isCompetition
  panel.need('richtext', RichText).text = maxworld
  panel.need('btn_bzjc').active = isCompetition
  const race = DBMgr.data.ArenaMultiBuffDB[SceneModel.multibuff]?.racialType
  if (isCompetition && race) panel.need('btn_bzjc', Sprite).src = `ui/public#dk_common_zhongzu${race}`
}

export function initAttGroup(editor: newEmbattle): void {
  const lines = editor.model.data.addInfo?.describe
  const group = editor.need('attGroup')
  group.active = !!lines
  // The loop runs over the labels and not over the lines. Labels without a line are blanked, and
  // lines beyond the last label are not shown.
  for (const [index, line] of group.children.entries()) {
    line.need('', RichText).text = lines?.[index] ? `·${lines[index]}` : ''
  }
}

export function attGroupHandler(): void {
  UIMgr.show(UIEnums.NEWHEROACTYTRIALADDINFO)
}

export function bindBonusDetails(editor: newEmbattle): void {
  editor.need('attGroup').on('touchend', editor.attGroupHandler)
  editor.need('maxworld/btn_bzjc').on('touchend', () => UIMgr.show(UIEnums.COMPETITIONADD))
}
