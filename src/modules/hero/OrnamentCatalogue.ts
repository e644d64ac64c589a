/*
 * Lists the ornament skills of one grade at a time, with a tab for each grade. Opening and
 * changing tabs are the same call: it recolours the tabs, fills the rows anew and makes the popup
 * visible. Handlers are bound once in the constructor.
 */
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { showPictures } from './heroLooks.ts'
import { openSkillTip, showSkillName } from './ornamentLooks.ts'
import type { OrnamentSkill } from './ornamentRules.ts'

export const CATALOGUE_GRADES = [3, 4, 5] as const
const CHOSEN_TAB = { frame: 'dk_common_sjfenlan2', color: '#a37524' }
const OTHER_TAB = { frame: 'dk_common_sjfenlan1', color: '#6e5a43' }

/** All skills that a recast can bring, by grade: a popup of the recast panel. */
export class OrnamentCatalogue {
  readonly #node: Node
  readonly #rows: BoundRows<OrnamentSkill>

  constructor(node: Node) {
    this.#node = node
    // The row passes a function rather than a skill, so the tap asks for the skill at that moment
    // instead of keeping one from an earlier grade.
    this.#rows = new BoundRows(node.need('scrollView/view/content'), (row, skill) =>
      row.on('touchend', () => openSkillTip(skill())),
    )
    for (const grade of CATALOGUE_GRADES) node.need(`btn${grade}`).on('touchend', () => this.open(grade))
  }

  /**
   * Without an argument it opens on grade 3, the first tab.
   */
  open(chosen: number = CATALOGUE_GRADES[0]): void {
    for (const grade of CATALOGUE_GRADES) {
      const tab = this.#node.need(`btn${grade}`)
      const { frame, color } = grade === chosen ? CHOSEN_TAB : OTHER_TAB
      tab.need('', Sprite).src = `ui/public#${frame}`
      tab.need('lab').color = color
    }
    // The comparison is strict, so a grade without skills gives an empty list.
    const skills = Object.values(DBMgr.data.ornamentsSkillDB).filter(({ Grade }) => Grade === chosen)
    this.#rows.fill(skills, (row, skill) => {
      showPictures(row, { icon: `icon/${skill.icon}`, quality: `ui/public#${SceneModel.itemIconQuality[chosen]}` })
      showSkillName(row.need('name', Label), skill, skill.name)
    })
    this.#node.active = true
  }
}
