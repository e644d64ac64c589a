/*
 * Fills one row of the guild list and reports taps on it. The list hands over an entry through
 * `showItem`, which keeps it and writes the texts and the state markers. A tap emits the kept
 * guild as `guildShoose`; the row doesn't mark itself as selected but shows what `chooseId` says
 * at the next `showItem`.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { memberLimit } from '#modules/guild/rules.ts'
import type { GuildEntry } from './messages.ts'

/** A guild in the list; a tap selects it. */
export class GuildListItem extends Component implements ListCell<GuildEntry> {
  private entry: GuildEntry | undefined

  override onLoad(): void {
    // `entry` is read when the tap comes, so a row that was given another guild emits the one it
    // shows now; before the first `showItem` a tap does nothing.
    this.node.on('touchend', () => this.entry && MsgMgr.emit('guildShoose', this.entry.guild))
  }

  showItem(entry: GuildEntry): void {
    this.entry = entry
    const { guild, chooseId, applyList } = entry
    const { id, name, memberNum, joinLowestLv, lv } = guild
    const limit = joinLowestLv > 0 ? `${joinLowestLv}${DBMgr.getLang(1000 /* 级 */)}` : DBMgr.getLang(1057 /* 无 */)
    const texts = { name, pro: `${memberNum}/${memberLimit(guild)}`, limit, lv }
    // The keys of `texts` are also the paths of the labels, so renaming a key breaks the lookup.
    for (const [label, text] of Object.entries(texts)) this.need(label, Label).text = text
    this.need('dk_gonghui_shenqingzhong').active = applyList.includes(id)
    this.need('dk_gonghui_xuanzhong').active = id === chooseId
    this.need('dk_common_tiaomu').active = id !== chooseId
  }
}
