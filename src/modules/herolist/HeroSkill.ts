/*
 * Lists the secret skills that the occupation filter admits, in the order of their ids. Cells
 * report taps by an event, and the skill's state then decides between a request and the window
 * with its details. The list is built anew on opening, on a changed filter, on fresh data and
 * after a skill has gained a level.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { HallTab, HallTabs, leaveHall, OccupationFilter } from './hall.ts'
import { requestNextLevel } from './learning.ts'
import type { SecretSkill } from './secretSkills.ts'

/** The catalogue of secret skills. A tap unlocks one that is ready, and tells about any other. */
export class HeroSkill extends UIBase {
  private readonly list = this.need('skill', UIScrollView<SecretSkill>)
  private readonly tabs = new HallTabs(this, this.need('cebian'), HallTab.SKILLS)
  private readonly filter = new OccupationFilter(this.need('fenlan'), () => this.updateView())

  override init(): void {
    placeTitle(this.need('title'))
    this.hear('HEROSKILLBTNHANDLE', this.updateView)
    this.hear('HEROSKILLITEM', this.skillItemHandler)
    this.tap('title/btn_common_back', () => {
      this.hide()
      leaveHall(GuideMgr.guiding)
    })
  }

  override start(): void {
    // whoever has seen the list is not reminded of possible levels again
    if (RedMgr.isRed(RedMgr.MIJICARD)) SceneModel.heroOccbtnOnRedForceHide = true
    this.tabs.open()
    this.updateView()
  }

  override flushData(): void {
    this.updateView()
  }

  private updateView(): void {
    const skills = Object.values(DBMgr.data.OccupationSkillsDB).filter(skill => this.filter.admits(skill))
    // Sorts the array that filter has just made, so the table itself keeps its order.
    this.list.setDataList(skills.sort((one, other) => one.id - other.id))
  }

  private skillItemHandler(skill: SecretSkill): void {
    // A learnt skill that can gain a level goes this way too unless it counts as unlockable, so
    // levelling up happens in the other window.
    if (!SceneModel.isOccupationSkillCanUnlock(skill.id)) {
      UIMgr.dispatch(UIEnums.HEROSKILLTIP, 'HEROSKILLTIP', skill)
      return
    }
    // a second request would buy the second level
    this.lockDuring(this.list.node, () =>
      requestNextLevel(skill, () => {
        // The reply may come after the window is gone; the celebration opens all the same.
        if (this.valid) this.updateView()
        UIMgr.dispatch(UIEnums.HEROSKILLGETTIP, 'HEROSKILLGETTIP', skill)
      }),
    )
  }
}
