/*
 * Shows a guild's record with its members, and lets the player act on them. A whole reply comes in
 * through `open`, called by events, or through `flushData`, which fetches it again; both keep it
 * in `info`, from which `draw` fills the card, the list and the menu. Narrower events and the
 * replies to office changes and removals edit `info` in place without fetching, so it must be
 * consistent before the next `draw`. Leaving goes its own way and ends by closing the windows.
 */
import { Label, type Node, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GuildInfoRecord, GuildMemberRecord, GuildRecord } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { byOffice } from '#modules/guildList/GuildMember.ts'
import type { MemberRow } from './GuildMemberRow.ts'
import { GuildDuelModel } from './guiildDuel/GuildDuelModel.ts'
import { forgetGuild } from './membership.ts'
import { OfficeMenu } from './OfficeMenu.ts'
import { extraPlaces, memberLimit, Office } from './rules.ts'

const EXP_BAR_WIDTH = 214
/** Phases of the duel in which who leaves loses something. */
const DUEL_PHASES = [3, 4]

/** The council hall: the guild's card and its members, and what officers do with both. */
export class Guild extends UIBase {
  private readonly card = this.need('gonghui')
  private readonly list = this.need('scrollView', UIScrollView<MemberRow>)
  private readonly menu = new OfficeMenu(this.need('tip'))
  /**
   * Empty until `open` or `flushData` brings a guild, hence the checks for `info.guild` in the
   * handlers.
   */
  private info: GuildInfoRecord = {}

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.hear('GUILDd', this.open)
    // The list of applicants sends this with a fresh 12501 reply after taking someone in, so the
    // new member appears here.
    this.hear('GUILDAPPLYLISTHANDLE', this.open)
    this.hear('GUILDSETMEMBERSETTING', this.openMenu)
    this.hear('GUILDSETTINGHANDLE', this.replaceRecord)
    this.hear('GUILDFLAGCHANGEHANDLE', this.showFlag)
    this.hear('GUILDRENAMEHANDLE', ({ guild }) => this.showName(guild.name))
    for (const event of ['UPDATECOIN', 'UPDATEGOLD', 'UPDATEGONGHUIBI'] as const) this.hear(event, this.showCurrencies)
    this.bindCard()
    this.bindMenu()
    // The nodes are numbered from 1, and this order must match the one of the counts in
    // `showCurrencies`.
    for (const [index, item] of [ItemEnums.COIN, ItemEnums.GOLD, ItemEnums.GONGHUIBI].entries()) {
      this.tap(`huobi/btn_common_huobijia${index + 1}`, () => TipMgr.getItem(item))
    }
    this.tap('title/btn_common_back', this.hide)
  }

  private bindCard(): void {
    const { card } = this
    this.tapRequest(card.need('btn3'), () =>
      Http.send(12502, {}, reply => UIMgr.dispatch(UIEnums.GUILDLIST, 'GUILDLIST', reply)),
    )
    this.tap(card.need('btn2'), () => UIMgr.show(UIEnums.GUILDJOURNAL))
    this.tap(card.need('btn1'), () => UIMgr.show(UIEnums.GUILDAPPLYLIST))
    this.tap(card.need('btn_gonghui_shezhi1'), () => {
      if (this.info.guild) UIMgr.dispatch(UIEnums.GUILDSETTING, 'GUILDSETTING', this.info.guild)
    })
    this.tap(card.need('btn_gonghui_sjjl'), () => UIMgr.show(UIEnums.GUILDLVREWARD))
    const help = this.need('fenlan/btn_common_xq')
    this.tap(help, () => TipMgr.describeTip(DBMgr.getLang(2167 /* 仙盟活跃的说明 */), help.toWorld()))
  }

  private bindMenu(): void {
    const { menu } = this
    this.tap('tip', () => menu.close())
    this.tapRequest(menu.button(1), () => this.setOffice(Office.MEMBER))
    this.tapRequest(menu.button(2), () => this.setOffice(Office.VICE_LEADER))
    this.tapRequest(menu.button(3), () => this.setOffice(Office.LEADER))
    this.tapRequest(menu.button(4), this.removeMember)
    // A plain tap, since `leave` may ask a question first and locks the button itself, just around
    // its request.
    this.tap(menu.button(5), this.leave)
  }

  /**
   * Creates the map inside `info` if a reply came without one, so that a lookup or a `delete`
   * works on the stored data itself. An unknown id gives undefined.
   */
  private get members(): Record<string, GuildMemberRecord | undefined> {
    this.info.guildMemberMap ??= {}
    return this.info.guildMemberMap
  }

  private open(info: GuildInfoRecord): void {
    if (!info.guild) return
    this.info = info
    MsgMgr.emit('GUILDADD', info)
    RedMgr.bindRed(RedMgr.GUILDINFO, this.card.need('btn1/red'), UIEnums.GUILD)
    this.draw()
    this.showCurrencies()
    this.show()
  }

  /**
   * Redraws without emitting `GUILDADD` or calling `show`; if the reply has no guild, the old data
   * stays.
   */
  override flushData(): void {
    this.request(12501, {}, info => {
      if (!info.guild) return
      this.info = info
      this.draw()
    })
  }

  private draw(): void {
    const { guild } = this.info
    if (!guild) return
    this.showFacts(guild)
    this.showFlag(guild.flag)
    this.showExperience(guild)
    const own = this.members[UserModel.instance.uId]
    // A lower number is a higher office, which the comparison below relies on. A player missing
    // from the map counts as a plain member.
    const office = own?.position ?? Office.MEMBER
    this.card.need('btn_gonghui_shezhi1').active = office === Office.LEADER
    this.card.need('btn1').active = office <= Office.VICE_LEADER
    const members = Object.values(this.members).flatMap(member => member ?? [])
    // With the player's own record as `one` this is 0 - 1 = -1, which puts it first; as `other` it
    // gives 1. Between two others it is 0, and `byOffice` decides.
    const ownFirst = (one: GuildMemberRecord, other: GuildMemberRecord) => Number(other === own) - Number(one === own)
    members.sort((one, other) => ownFirst(one, other) || byOffice(one, other))
    this.list.setDataList(members.map(info => ({ myInfo: own ?? info, info })))
    // The menu may still be on a member when the data changes: it is offered anew with the current
    // records, or closed if he or the player is no longer among them.
    const chosen = this.members[this.menu.chosenId]
    if (own && chosen) this.menu.offer(chosen, own)
    else this.menu.close()
  }

  private showFacts(guild: GuildRecord): void {
    const level = DBMgr.row('GuildLvDB', guild.lv)
    const limit = memberLimit({ lv: guild.lv, expandLimit: extraPlaces(UserModel.instance.guildSkillMap) })
    // The keys are paths of labels under the card, looked up by the loop below, so they must match
    // the nodes.
    const texts = {
      name: guild.name,
      lv: `${DBMgr.getLang(1001 /* 等级 */)}：${guild.lv}`,
      id: guild.id,
      'huoyue/lab_huoyue': `${guild.contribute}/${level?.activeLimitGuild ?? 0}`,
      leader: guild.cdrName,
      renshu: `${guild.memberNum}/${limit}`,
      condition: `${guild.joinLowestLv}${DBMgr.getLang(1000 /* 级 */)}`,
      passCondition: DBMgr.getLang(guild.joinCheck ? 1342 /* 需要审批 */ : 1341 /* 自由加入 */),
      lab2: guild.notice,
    }
    for (const [label, text] of Object.entries(texts)) this.card.need(label, Label).text = text
  }

  private showExperience({ lv, exp }: GuildRecord): void {
    // Undefined at the last level, which has no next row; the bar is then full. Otherwise 50 of
    // 200 gives 0.25 * 214 = 53.5, and `Math.min` keeps surplus experience from stretching the bar
    // past its full width.
    const need = DBMgr.data.GuildLvDB[lv + 1] && DBMgr.row('GuildLvDB', lv)?.experience
    this.card.need('bar').width = need ? Math.min(1, exp / need) * EXP_BAR_WIDTH : EXP_BAR_WIDTH
    this.card.need('jingyan', Label).text = need ? `${exp}/${need}` : DBMgr.getLang(1191 /* （已满级） */)
  }

  private showCurrencies(): void {
    const user = UserModel.instance
    const counts = [user.formatCoin, user.formatGold, user.getItemNumFormat(ItemEnums.GONGHUIBI)]
    for (const [index, count] of counts.entries()) this.need(`huobi/num${index + 1}`, Label).text = count
    this.need('huobi/icon3', Sprite).src = `icon/${DBMgr.row('itemsDB', ItemEnums.GONGHUIBI)?.icon}_xiao`
  }

  private replaceRecord(guild: GuildRecord): void {
    this.info.guild = guild
    this.draw()
  }

  /**
   * Serves both `draw` and the flag event. The event's flag must also go into the record, or the
   * next `draw` would bring the old one back.
   */
  private showFlag(flag: number): void {
    if (this.info.guild) this.info.guild.flag = flag
    this.card.need('icon_gonghui_ghtb', Sprite).src = `icon/${DBMgr.row('GuildIconDB', flag)?.icon}`
  }

  private showName(name: string): void {
    if (this.info.guild) this.info.guild.name = name
    this.card.need('name', Label).text = name
  }

  // --- the menu of a member

  private openMenu(button: Node, member: GuildMemberRecord): void {
    const own = this.members[UserModel.instance.uId]
    if (own) this.menu.open(button, member, own)
  }

  private setOffice(position: number): void {
    // Read before the request, because the menu may be on another member by the time the reply
    // comes.
    const memberId = this.menu.chosenId
    this.request(12512, { memberId, position }, () => {
      const own = this.members[UserModel.instance.uId]
      const member = this.members[memberId]
      if (position === Office.LEADER) this.stepDown(own, member)
      if (member) member.position = position
      this.menu.close()
      this.draw()
    })
  }

  /**
   * The player's office is kept both in the member map and in the user model, and the leader's
   * name is a separate field of the guild, so a handover has to touch all three.
   */
  private stepDown(own: GuildMemberRecord | undefined, successor: GuildMemberRecord | undefined): void {
    if (own) own.position = Office.MEMBER
    if (UserModel.instance.guildMember) UserModel.instance.guildMember.position = Office.MEMBER
    if (this.info.guild && successor) this.info.guild.cdrName = successor.name
  }

  private removeMember(): void {
    const memberId = this.menu.chosenId
    this.request(12513, { memberId }, () => {
      delete this.members[memberId]
      // The count is a field of its own, not the size of the map; the card and `leave` read it.
      if (this.info.guild) this.info.guild.memberNum--
      this.menu.close()
      this.draw()
    })
  }

  private leave(): void {
    // A leader can leave only as the last member: with a `memberNum` of 1 he passes, with 2 he
    // just gets the tip.
    const isLeader = this.members[UserModel.instance.uId]?.position === Office.LEADER
    if (isLeader && (this.info.guild?.memberNum ?? 0) > 1) {
      TipMgr.langTip(1340 /* 仙盟中还有其他成员，请… */)
      return
    }
    const leave = () => this.lockDuring(this.menu.button(5), () => Http.send(12514, {}, this.afterLeaving))
    // Without duel data the status counts as 0, which is not among the phases, so the player
    // leaves without being asked.
    if (!DUEL_PHASES.includes(GuildDuelModel.activeInfo?.status ?? 0)) leave()
    else TipMgr.alert(DBMgr.getLang(2415 /* 仙盟对决正在进行，现在… */), ok => ok && leave())
  }

  /**
   * An arrow field, because it is handed to `Http.send` as a bare function and would otherwise
   * lose `this`. The guild is forgotten first, whether or not this window still exists.
   */
  private readonly afterLeaving = (): void => {
    forgetGuild()
    if (this.valid) this.hide()
    if (UIMgr.isShow(UIEnums.GUILDMAINUI)) UIMgr.hide(UIEnums.GUILDMAINUI)
  }
}
