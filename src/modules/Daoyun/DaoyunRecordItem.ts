import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Component, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { FightCounts } from '#model/scene/modes.ts'
import type { FighterInfo } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import type { FoughtTeam, RealmFight } from './messages.ts'
import { getBossInfo, getPercent, realmRowOf } from './rules.ts'

const HERO = 1

/** One fight against a beast: both teams, and what each did. */
export class DaoyunRecordItem extends Component implements ListCell<RealmFight> {
  private fight: RealmFight | undefined

  override onLoad(): void {
    for (const index of [0, 1] as const) {
      this.need(`team${index + 1}/btnStatistics`).on('touchend', () => this.fight && showStatistics(this.fight[index]))
    }
  }

  showItem(fight: RealmFight): void {
    const [{ copyId, hard, damage, recordTime }] = fight
    const boss = getBossInfo(realmRowOf(copyId, hard)?.id)
    const role = DBMgr.row('RoleDB', boss?.heroMap[0]?.[0] ?? 0)
    this.fight = fight
    this.need('icon', Sprite).src = role ? `icon/${role.icon}` : ''
    this.need('hardImg', Sprite).src = `ui/Daoyun#${boss?.rewardDb.hardPicture}`
    this.need('nameLbl', Label).text = `${role?.alias ?? ''}——${DaoyunModel.getTime(recordTime * SECOND_MS)}`
    this.need('hurtLbl', Label).text = `${getPercent(damage, boss?.hp ?? 0, hard)}%`
    for (const [index, team] of fight.entries()) showTeamStrip(this.need(`team${index + 1}/info`), team)
  }
}

function showStatistics({ fightData }: FoughtTeam): void {
  const counts: FightCounts = { hurtlist: {}, injuredlist: {}, treatmentlist: {} }
  const list: FighterInfo[] = []
  for (const key of ['gubao1', 'gubao2', 'gubao1hurts', 'gubao2hurts', 'gubao1treatment', 'gubao2treatment'] as const)
    SceneModel[key] = {}
  for (const { roleType, roleId, damage, bear, cure } of fightData.dataList) {
    if (roleType === HERO) {
      const name = `player${roleId}`
      const hero = UserModel.instance.heroMap[roleId]
      counts.hurtlist[name] = damage
      counts.injuredlist[name] = bear
      counts.treatmentlist[name] = cure
      if (hero) list.push({ roleId: hero.roleId, lv: hero.lv, star: hero.starLv })
    } else {
      SceneModel.gubao1 = { 1: roleId }
      SceneModel.gubao1hurts = { [roleId]: damage }
      SceneModel.gubao1treatment = { [roleId]: cure }
    }
  }
  UIMgr.dispatch(UIEnums.STATISTICS, 'STATISTICS', { isPVP: false, datas: [{ win: true, counts, list, list1: [] }] })
}
