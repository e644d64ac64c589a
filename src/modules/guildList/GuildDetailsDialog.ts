/*
 * Looks a guild up by its id and shows it with the buttons that fit the player. `open` asks for
 * the search, the player's applications and his own guild in one merged call, and shows the window
 * only after all of it is drawn. From then on the buttons act on the guild kept in `gId`, and
 * applying or withdrawing just swaps one button for the other.
 */
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { enterGuild } from '#modules/guild/membership.ts'
import { memberLimit } from '#modules/guild/rules.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { type Way, waysInto } from './joining.ts'

const WAYS: Readonly<Record<Way, string>> = {
  join: 'bg/btnJoin',
  full: 'bg/btnFull',
  apply: 'bg/btnApply',
  withdraw: 'bg/btnCancel',
}
const HEIGHT = { ofMember: 445, withButtons: 503 } as const

/** One guild, for whoever taps its name in a ranking. */
export class GuildDetailsDialog extends UIBase {
  /**
   * 0 until a guild has been shown, which keeps `flushData` from searching for nothing.
   */
  private gId = 0

  override init(): void {
    this.layer = Layer.TOP
    this.popup = Entrance.ZOOM
    this.followOthers()
    this.hear('GUILDDETAILS', this.open)
    this.tapRequest('bg/group/btnList', () =>
      Http.send(12511, { gId: this.gId }, ({ guildMemberMap }) => TipMgr.showGuildMember(guildMemberMap)),
    )
    // The answer to the request is enough to know the new state, so only the buttons change and
    // the guild is not fetched again.
    this.tapRequest(WAYS.apply, () => this.request(12506, { gId: this.gId }, () => this.showWays(['withdraw'])))
    this.tapRequest(WAYS.withdraw, () => this.request(12519, { gId: this.gId }, () => this.showWays(['apply'])))
    this.tapRequest(WAYS.join, this.join)
    this.tap(WAYS.full, () => TipMgr.langTip(1440 /* 该仙盟人数已满 */))
    this.tap('bg/group/btnClose', this.hide)
    this.tap('mask', this.hide)
  }

  override flushData(): void {
    if (this.gId) this.open(this.gId)
  }

  private open(id: Num): void {
    // In the order of the message numbers below: only the search takes a parameter, and it takes
    // text, hence the string.
    const params = [{ searchGuild: `${id}` }, {}, {}] as const
    Http.mergeSend([12503, 12502, 12501], params, replies => {
      if (!this.valid) return
      // the search finds names too, and a guild may be called like another one's id
      const guild = replies[2503].guild?.find(one => sameId(one.id, id))
      // The guild is no longer found, so there is nothing to show and the window is removed.
      if (!guild) return this.destorybase()
      // Set only together with the drawing, so that the buttons never act on a guild that is still
      // being fetched.
      this.gId = int(guild.id)
      this.showGuild(guild)
      const isMember = !!replies[2501].guild
      // A member of any guild gets no way in, so the box shrinks from 503 to 445 and the dividing
      // line goes too.
      this.need('bg').height = isMember ? HEIGHT.ofMember : HEIGHT.withButtons
      this.need('bg/dk_common_fgx').active = !isMember
      this.showWays(isMember ? [] : waysInto(guild, replies[2502].applyList ?? []))
      this.show()
    })
  }

  private showGuild(guild: GuildRecord): void {
    const { name, lv, cdrName, memberNum, joinLowestLv, notice, flag } = guild
    const texts = {
      lblGuildName: name,
      lblGuildLv: lv,
      lblLeaderName: cdrName,
      lblSum: `${memberNum}/${memberLimit(guild)}`,
      lblCondition: joinLowestLv > 0 ? `等级大于${joinLowestLv}级` : '无',
      lblNotice: notice,
    }
    for (const [label, text] of Object.entries(texts)) this.need(`bg/group/${label}`, Label).text = text
    this.need('bg/group/imgGuildIcon', Sprite).src = `icon/${DBMgr.row('GuildIconDB', flag)?.icon}`
  }

  private showWays(ways: readonly Way[]): void {
    // Sets all four buttons each time; an empty list hides them all.
    for (const [way, button] of Object.entries(WAYS)) this.need(button).active = ways.includes(way as Way)
  }

  private join(): void {
    enterGuild(
      this.gId,
      this.whileOpen(() => {
        MsgMgr.emit('REFRESHRANK')
        this.hide()
      }),
    )
  }
}
