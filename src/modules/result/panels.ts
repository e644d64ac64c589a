/*
 * Chooses and fills the panel on the right side of the result. `showPanel` switches the panels,
 * hands the arena, the realm boss and the damage fights to their own functions, and passes back
 * the node for the drops, or undefined where there is none. The realm panel also compares the
 * fight with the stored one and then replaces it. `showGuildBoss` stands apart and is called
 * separately, once a victory's panel is up.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { Label, type Node, RichText, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ArenaFight, RealmBossFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'
import { lastRealmResult, storeRealmResult } from './realmRecord.ts'

// The right side of the result, by the mode.

const LIST = 'ScrollView/view/items'
const GUILD_BAR_WIDTH = 509
const BADGE = { delay: 1.5, seconds: 0.3, x: 624 }

const write = (panel: Node, path: string, text: Num) => {
  panel.need(path, Label).text = text
}

/** Shows the one panel that tells of this fight, and answers its list for the drops, if it has one. */
export function showPanel(right: Node, won: boolean): Node | undefined {
  const { pvp, daoyun, guildDuel, worldSrongHold, ActivityWorldBoss, trial, sage } = SceneModel
  const panels = right.need('tiaozhan')
  // Switches off all the siblings, so exactly the named panel is left visible.
  const only = (name: string) => {
    for (const panel of panels.children) panel.active = panel.name === name
    return panels.need(name)
  }
  panels.active = !pvp
  right.need('jingji').active = pvp !== undefined
  // Arena, realm and damage fights are tested before the outcome, because they use the same panel
  // for victory and defeat. A lost stronghold fight falls through to the defeat panels.
  if (pvp) return showArena(right.need('jingji'), pvp, won)
  if (daoyun) return showRealm(only('win3'), daoyun)
  if (ActivityWorldBoss || trial) return showDamage(only('win2'))
  if (won && worldSrongHold) {
    const panel = only('win1')
    panel.need('num1', RichText).text = DBMgr.getLang(1654 /* 总伤害 {0} */, int(worldSrongHold.alldamage))
    write(panel, 'num2', `-${int(worldSrongHold.worlddamage)}`)
    return panel.need(LIST)
  }
  if (won) {
    write(only('win'), 'lb_1', sage ? DBMgr.getLang(2278 /* 登席成功 */) : DBMgr.getLang(1253 /* 挑战成功 */))
    return panels.need(`win/${LIST}`)
  }
  // A lost guild duel still has a list for its drops, unlike the plain defeat below.
  if (guildDuel) return only('fail2').need(LIST)
  write(only('fail'), 'lb_1', DBMgr.getLang(1258 /* 胜败乃兵家常事，提升实力后再来吧 */))
  return undefined
}

function showArena(panel: Node, { base }: ArenaFight, won: boolean): Node {
  const user = UserModel.instance
  // A negative rival id marks a robot, whose name, picture and level come from its table row. The
  // row's values go before those sent with the fight.
  const robot =
    int(base.rivalId) < 0 ? DBMgr.row('RobotRanksDB', GameTool.getRobotBaseID(int(base.rivalId))) : undefined
  const [own, rival] = [panel.need('tx1/PlayerAvatar', PlayerAvatar), panel.need('tx2/PlayerAvatar', PlayerAvatar)]
  write(panel, 'lb_1', DBMgr.getLang(1254 /* 斗法胜利 */))
  // the title speaks of a victory
  panel.need('lb_1').active = won
  panel.need('lb_lost').active = !won
  write(panel, 'tx1/lb_2', user.name)
  write(panel, 'tx2/lb_2', robot?.name ?? base.rivalName ?? '')
  own.updateView(user.uId, user.userPicId, user.userLv, user.userPicFrame, 0, false, user.userHeadsFrameExt)
  rival.updateView(base.uId ?? 0, robot?.image ?? base.rivalPic, robot?.leaderGrade ?? base.rivalLv, '1', 0, false)
  return panel.need('items')
}

function showRealm(panel: Node, { data, hp, hard }: RealmBossFight): Node {
  const { rank = 0, damage = 0 } = data ?? {}
  const figures = panel.need('putong')
  // The larger of the two as divisor keeps the share at 100% or less: rank 5 of 200 gives 2.5, and
  // rank 210 of 200 gives 100.0.
  const topShare = ((rank / Math.max(DaoyunModel.rankNum, rank)) * 100).toFixed(1)
  // Ranks up to `showNumRank` appear as a number, later ones as a share.
  write(figures, 'num1', rank <= DaoyunModel.showNumRank ? rank : `${topShare}%`)
  write(figures, 'num2', DBMgr.formatNum(damage))
  write(figures, 'num3', `${DaoyunModel.getPercent(damage, hp, hard)}%`)

  // Has to be read before `storeRealmResult` below, or the fight would be compared with itself.
  const last = lastRealmResult()
  // Damage 30 against 120 hp is 25; more damage than hp still counts as 100.
  const percent = Math.min(100, (damage / hp) * 100)
  // In the order of the badges: rank, damage, percent. A smaller rank is better, so 8 after 12 is
  // a record, and a stored 0 means there was no rank yet. Equal values are no record.
  const records = [last.rank === 0 || last.rank > rank, last.damage < damage, last.percent < percent]
  for (const [k, isRecord] of records.entries()) {
    const badge = figures.need(`xinjilu${k + 1}`)
    badge.active = isRecord
    tween(badge).delay(BADGE.delay).to(BADGE.seconds, { x: BADGE.x, opacity: 255 }).start()
  }
  // Stored whether better or not, so the next comparison is with this fight and not with the best
  // one.
  storeRealmResult({ rank, damage, percent })
  return panel.need('wujing/content')
}

/** The world boss and the trial of a new hero count damage, whoever fell. */
function showDamage(panel: Node): Node | undefined {
  const { ActivityWorldBoss: boss, enterdata } = SceneModel
  // A trial always counts; a world boss fight does only with `validState`, and otherwise `lb_3`
  // takes the place of the figure.
  const counts = !boss || Boolean(enterdata?.validState)
  const damage = (boss ? boss.hp : enterdata?.hurt) ?? 0
  // Matching the old value is a record in the trial but not against the boss.
  const isRecord = boss ? damage > boss.damage : damage >= (enterdata?.harm ?? 0)
  write(panel, 'num2', damage)
  panel.need('num2').active = counts
  panel.need('bq_gonghuiboss_xinjilu').active = counts && isRecord
  panel.need('lb_3').active = !counts
  for (const name of ['lb_1', 'img_common_zs01', 'img_common_zs02']) panel.need(name).active = boss !== undefined
  // Only the boss panel has a list, so a trial shows no drops.
  return boss && panel.need(LIST)
}

/** How far the damage to the guild's boss has come towards the next reward. */
export function showGuildBoss(panel: Node): void {
  const { guildBoss } = SceneModel
  panel.active = guildBoss !== undefined
  if (!guildBoss) return
  // The share is capped at 1: 0.25 gives a width of 127.25, and 1.4 gives the full 509.
  panel.need('bar').width = GUILD_BAR_WIDTH * Math.min(1, guildBoss.bbp ?? 0)
  write(panel, 'lb_4', guildBoss.bbpn ?? '')
  write(panel, 'num', guildBoss.bbd ?? '')
  panel.need('newRecord').active = guildBoss.isNewRocord === true
}
