/*
 * Fills one cell of the list of fights from an `ArenaReport`. `showItem` is the entry: it sets the
 * pictures and the age, then has the rival and the change of rank drawn. Both `same` and `change`
 * are switched each time, so a cell that is given another report shows only one of them.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { ArenaReport } from './messages.ts'
import { robotOf } from './rules.ts'

const OUTCOMES = {
  won: { row: 'dk_jjc_chenggong', tag: 'wz_jjc_cg' },
  lost: { row: 'dk_jjc_shibai', tag: 'wz_jjc_sb' },
} as const
const RISEN = { color: '#629b19', arrow: 'icon_common_jtlv' } as const
const FALLEN = { color: '#c24f4f', arrow: 'icon_common_jthong' } as const
const NAME_SIZE = 22

/** One fight: against whom, when, and what it did to the player's rank. */
export class ArenaHistoryItem extends Component implements ListCell<ArenaReport> {
  showItem(report: ArenaReport): void {
    const { row, tag } = report.isWin ? OUTCOMES.won : OUTCOMES.lost
    this.need('', Sprite).src = `ui/Arena#${row}`
    this.need('outcome', Sprite).src = `ui/Arena#${tag}`
    // The server's time is in milliseconds, `addTime` in seconds: at 100,500 ms a report from
    // second 40 is 60 seconds old.
    const age = Math.floor(UserModel.instance.servertime / SECOND_MS) - report.addTime
    this.need('time', Label).text = GameTool.timestampToFormar(age)
    this.showRival(report)
    // The sign is turned, since `cRank` is below 0 after a rise: -3 becomes 3 places gained.
    this.showRankChange(-report.cRank)
  }

  private showRival(report: ArenaReport): void {
    const { uId, rivalPic, rivalLv, userHeadsFrame, userHeadsFrameExt } = report
    // For a robot the picture, level, name and power come from its own row; otherwise they come
    // from the report.
    const robot = robotOf(report)
    const avatar = this.need('PlayerAvatar', PlayerAvatar)
    if (robot) avatar.updateView(uId, robot.image, robot.leaderGrade, '1')
    else avatar.updateView(uId, rivalPic, rivalLv, userHeadsFrame, null, true, userHeadsFrameExt)
    const name = this.need('TouXian', TouXian)
    name.updateView(report.rivalTianDaoId, robot?.name ?? report.rivalName ?? '')
    name.userNameFontSize = NAME_SIZE
    this.need('fight/power', Label).text = robot?.fightingCapacity ?? report.fightValue
  }

  private showRankChange(places: number): void {
    const hasRisen = places > 0
    // No change also lands on `FALLEN`, but goes unseen because `change` is hidden then. After a
    // fall `places` keeps its minus sign in the text.
    const { color, arrow } = hasRisen ? RISEN : FALLEN
    const label = this.need('change/lb', Label)
    this.need('same').active = places === 0
    this.need('change').active = places !== 0
    label.text = hasRisen ? DBMgr.getLang(1567 /* 排名上升…名 */, places) : DBMgr.getLang(1568 /* 排名变动 … */, places)
    label.node.color = color
    this.need('change/arrow', Sprite).src = `ui/public#${arrow}`
  }
}
