/*
 * Fills one list cell with a guild level: what the level brings, its first reward, and whether
 * that reward is ahead, open or claimed. The state is not stored but worked out on each read from
 * the guild level in UserModel and the claimed levels in GuildLvReward.data. A tap on the reward
 * claims it when it is open, and the reply then replaces the shared claims and tells listeners to
 * redraw.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component, Label, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GuildLvReward } from './GuildLvReward.ts'

const REACHED = { frame: 'ui/Guild#dk_sjdj_gou', scale: 0.35, color: '#629b19' } as const
const AHEAD = { frame: 'ui/public#img_common_dian2', scale: 1, color: '#464348' } as const

/** A level of the guild: what it brings, and its reward. */
export class GuildLvRewardItem extends Component implements ListCell<number> {
  private level = 0

  override onLoad(): void {
    onRequestTap(this.need('reward'), () => this.claim())
  }

  showItem(level: number): void {
    // Set before the getters are read, since both compare the shared data with this field, as does
    // a later tap.
    this.level = level
    const row = DBMgr.row('GuildLvDB', level)
    const { isReached, isClaimed } = this
    this.need('lv', Label).text = `${level}${DBMgr.getLang(1000 /* 级 */)}`
    this.need('', Sprite).src = `ui/public#${isReached ? 'dk_common_tiaomu' : 'dk_common_tiaomuhui'}`
    this.need('none').active = !row?.describe.length
    fillRows(this.need('lines'), row?.describe ?? [], (line, text) => this.showLine(line, text))
    // Just the first pair of gradeReward is shown; a level without a row or a reward falls back to
    // item 0, count 0.
    const [item = 0, count = 0] = row?.gradeReward[0] ?? []
    const cell = ItemView.in(this.need('reward/cell'))
    cell.showtip = false
    cell.id = item
    cell.num = count
    this.need('reward/claimed').active = isClaimed
    this.need('reward/light').active = isReached && !isClaimed
  }

  private get isReached(): boolean {
    return UserModel.instance.guildLv >= this.level
  }

  private get isClaimed(): boolean {
    // Claims that are not loaded yet count as not claimed.
    return GuildLvReward.data?.rewardList?.includes(this.level) ?? false
  }

  private showLine(line: Node, text: string): void {
    const { frame, scale, color } = this.isReached ? REACHED : AHEAD
    const bullet = line.need('dian', Sprite)
    bullet.src = frame
    bullet.node.scale = scale
    line.need('lb', Label).text = text
    line.need('lb').color = color
  }

  private claim(): void {
    if (this.isClaimed) return
    if (!this.isReached) {
      TipMgr.itemTip(DBMgr.row('GuildLvDB', this.level)?.gradeReward[0]?.[0] ?? 0)
      return
    }
    Http.send(14220, { lv: this.level }, ({ rewardList, rewardMap, shareResult }) => {
      // Stored before the event goes out, so that a listener that redraws at once already reads
      // the new claims.
      GuildLvReward.data = { rewardList }
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      MsgMgr.emit('GUILDLVREWARDREFRESH')
    })
  }
}
