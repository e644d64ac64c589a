/*
 * Adds to the tabbed page what the welfare group needs: badges on the tabs and the way from one
 * page to the next. A tapped tab reaches openPage, which jumps to the activity's window and then
 * either hides this page or, if the same window serves both, redraws its tabs.
 */
import type { Node } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ActivityGroup } from '#model/scene/activities.ts'
import { GameTool } from '#utils/GameTool.ts'
import { canShare } from './sharing.ts'
import { type TabEntry, TabGroupPage } from './TabGroupPage.ts'

declare module '#types' {
  interface Events {
    /** Another tab of the open welfare page was chosen. */
    REFRESHVIEW: [activityId: number]
  }
}

/** The tab that leads to the community's chat group; it is no activity. */
export const ADD_GROUP_ENTRY = 9999
export const DAILY_RESOURCES_ACTIVITY = 44001
const BADGE_GROUP = 'Welfare'

/** A page of the welfare group. */
export abstract class WelfareActivityBase extends TabGroupPage {
  protected readonly group = ActivityGroup.WELFARE

  override jump(page: number): void {
    // Page 0 names no activity and keeps the page's own. This must be set before the tabs are
    // drawn, as they mark the current one by it.
    if (page) this.curActivityId = page
    super.jump(page)
  }

  protected bindBadge({ id, activityId }: TabEntry, badge: Node): void {
    if (activityId === ADD_GROUP_ENTRY) {
      RedMgr.bindRed(RedMgr.ADDGROUP, badge, BADGE_GROUP)
      GameTool.setRedDotImgByType(GameEnum.RedDotTypeEnum.YELLOW, badge)
    } else if (id !== DAILY_RESOURCES_ACTIVITY) RedMgr.bindAtyRed(id, badge, BADGE_GROUP)
    else if (canShare()) {
      RedMgr.bindRed(RedMgr.RESOURCES, badge, BADGE_GROUP)
      GameTool.setRedDotImgByType(GameEnum.RedDotTypeEnum.GIFT, badge)
    }
  }

  protected openPage({ id, activityId }: TabEntry): void {
    const window = id === ADD_GROUP_ENTRY ? UIEnums.ADDGROUPACTY : SceneModel.activityUIMap[activityId]
    if (!window) return
    const leave = () => {
      if (window !== this.uiname) return this.hide()
      MsgMgr.emit('REFRESHVIEW', id)
      // Drawn after the event, so that its handlers can change curActivityId before the tabs read
      // it.
      this.scheduleOnce(() => this._initMenu())
    }
    UIMgr.jumpPage(window, id, this.whileOpen(leave))
  }

  override hide(): void {
    // Must run before the inherited hide, which clears the flag and, when no tab was chosen, also
    // jumpPreUISave. A change of tabs skips it, since the next page is already there.
    if (!this._isCkickMenu) SceneModel.showJumpPreUI(this.uiname as WindowId)
    super.hide()
  }
}
