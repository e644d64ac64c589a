/*
 * Draws one record of an attack: its time, stars, both players and an arrow for the side that
 * attacked. The record holds only ids, so names, pictures and guilds are looked up in the user map
 * of the model's record list.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { UserModel } from '#model/UserModel.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { sameId } from '#utils/num.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'
import { nameOfHolder, showStars } from './holders.ts'
import type { DuelBattleRecord } from './messages.ts'

const WON = 'bq_sjdj_shenli'
const LOST = 'bq_sjdj_shibai'
/** The own guild's attacks point to the right, those of the rival to the left. */
const ARROWS = { own: ['dk_xmdj_jiantou1', 22], rival: ['dk_xmdj_jiantou2', -23.2] } as const

/** One attack of the duel. */
export class GuildDuelNoticeItem extends Component implements ListCell<DuelBattleRecord> {
  showItem({ recordTime, starNum, win, uId, shId, uGId }: DuelBattleRecord): void {
    const players = GuildDuelModel.recordList?.userInfoMap ?? {}
    this.need('time', Label).text = DaoyunModel.getTime(recordTime, '-')
    showStars(this.need('starNode'), starNum)
    // The flag `win` belongs to the attacker, so the holder gets its opposite: a won attack puts
    // WON beside uId and LOST beside shId.
    for (const [side, icon, id, hasWon] of [
      ['self', 'icon1', uId, win],
      ['other', 'icon2', shId, !win],
    ] as const) {
      this.need(icon, Sprite).src = `ui/GuildDuel#${hasWon ? WON : LOST}`
      this.need(`${side}/head/icon`, Sprite).src = `icon/${UserModel.instance.userHead(players[id]?.pic ?? 0)}`
      this.need(`${side}/name`, Label).text = nameOfHolder(id, players[id]?.name)
    }
    // Image and offset are both set for either direction, so nothing remains of a record shown in
    // this cell before.
    const [arrow, x] = sameId(players[uId]?.gId, uGId) ? ARROWS.own : ARROWS.rival
    this.need('jinatou', Sprite).src = `ui/GuildDuel#${arrow}`
    this.need('jinatou').x = x
  }
}
