/*
 * Fills the nodes of a `TreasureRow` from the tables: the treasure is found by its id, its skill
 * by the star, and the description is made to scroll only if it is too long.
 */
import { Label, type Node, RichText, ScrollView, Sprite } from '#engine'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SkillBuffTip } from '#modules/tips/SkillBuffTip.ts'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { showImage } from '#utils/showImage.ts'

export interface OwnedTreasure {
  id: number
  star: number
}

/** A longer description scrolls. */
const DESCRIPTION_HEIGHT = 90

/** Draws a treasure with the skill of its star. With an affix card, the terms in the description can be tapped. */
export function showTreasure(row: Node, { id, star }: OwnedTreasure, affixCard?: Node): void {
  const treasure = DBMgr.data.ActiveGubaoDB[id] ?? DBMgr.row('GubaoDB', id)
  // Each star has a skill row of its own, in sequence from star 1: with `skill` 500, star 3 reads
  // row 502.
  const skill = treasure && DBMgr.row('SkillDB', treasure.skill + star - 1)
  // Without both rows nothing is drawn, and the node keeps what it showed before.
  if (!treasure || !skill) return
  showImage(row.need('icon_fb', Sprite), `icon/${treasure.img}`)
  GameTool.gubaoStar(row.need('stars'), star)
  row.need('lb_skill', Label).text = skill.skillName
  row.need('lb_time', Label).text = `${DBMgr.getLang(1124 /* 冷却时间 */)}:${num(skill.CoolingTime[0]) / SECOND_MS}秒`

  const area = row.need('scrollView', ScrollView)
  const description = area.content.need('lb_skill_des', RichText)
  if (affixCard) description.need('', SkillBuffTip).init(skill.skillDes, affixCard)
  else description.text = skill.skillDes
  // A reused row may have been left scrolled down, and a short text could then no longer be moved
  // back.
  area.scrollTo('top')
  area.enabled = description.node.height > DESCRIPTION_HEIGHT
}
