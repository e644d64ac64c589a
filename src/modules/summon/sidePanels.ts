import { Label, type Node, ProgressBar, RichText, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { CallActivityModel, type CallTask } from '#modules/activity/CallActivityModel.ts'
import { heroOfItem } from './rules.ts'
import { SummonModel } from './SummonModel.ts'

/** In the order of trend heroes, a day outweighs any quality. */
const DAY_WEIGHT = 10

/** Fills a `<Privilege>`. */
export function showPrivilege(panel: Node, row: Row<'PrivilegeExhibitionDB'> | undefined, caption = 'rt'): void {
  panel.active = !!row && SceneModel.funOpen(row.unlockId)
  if (!row || !panel.active) return
  const isOwned = UserModel.instance.isHadGubao(row.gubaoId)
  panel.need('desc').active = !isOwned
  panel.need(`desc/${caption}`, RichText).text = row.describe
  panel.need('btnPrivilege', Sprite).src = `ui/public2#${row.icon}${isOwned ? '' : '2'}`
}

/** Fills a `<TaskStrip>` with the first of the summon activity's tasks. */
export function showCallTasks(strip: Node, tasks: readonly CallTask[]): void {
  const [task] = tasks
  strip.active = !!task && !CallActivityModel.isGetedRewardAll(tasks)
  if (!task) return
  const { progress, parameter, describe2 } = task
  strip.need('descLbl', RichText).text = DBMgr.getLang(describe2, parameter)
  strip.need('progressBar', ProgressBar).progress = Math.min(1, progress / parameter)
  strip.need('progressLbl', Label).text = `${Math.min(progress, parameter)}/${parameter}`
  strip.need('boxSkt').active = progress >= parameter
}

/** The hero who joins the pool next; of several on one day, the best. */
export function nextTrendHero(): { role: Row<'RoleDB'>; day: number } | undefined {
  const coming = SummonModel.getCallTrendsRoleList().flatMap(({ itemId, day }) => {
    const role = heroOfItem(itemId)
    return role ? { role, day, rank: DAY_WEIGHT * day - role.quality } : []
  })
  return coming.sort((a, b) => a.rank - b.rank)[0]
}
