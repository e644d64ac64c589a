/*
 * Lists the blessings of the run as icons, or shows another node in place of the list when there
 * are none. A tap on an icon opens the skill behind the blessing.
 */
import { type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { idsOf } from '../rules.ts'
import { Panel } from './Panel.ts'

/** The blessings that the run has brought so far. */
export class PenglaiQianghua extends Panel {
  private readonly rows = new BoundRows<string>(this.need('scrollView/view/content'), (row, id) =>
    this.tap(row, () => {
      // Goes from the blessing to its skillId and on to the skill; if either row is missing, the
      // tap does nothing.
      const skill = DBMgr.data.SkillDB[DBMgr.data.ExpeditionStrengthenDB[id()]?.skillId ?? 0]
      if (skill) TipMgr.showSkillTip(skill.skillID)
    }),
  )

  constructor(node: Node) {
    // The close button is directly under the panel's node here.
    super(node, ['blackBg', 'pulic_btn_close'])
  }

  updateView(strengthenIdList: string): void {
    const ids = idsOf(strengthenIdList)
    this.need('dk_common_juese').active = ids.length === 0
    this.need('scrollView').active = ids.length > 0
    this.rows.fill(ids, (row, id) => {
      const { quality = 1, icon = '' } = DBMgr.row('ExpeditionStrengthenDB', id) ?? {}
      row.need('', Sprite).src = `ui/public#quality0${quality}`
      row.need('icon', Sprite).src = `icon/${icon}`
    })
    this.show()
  }
}
