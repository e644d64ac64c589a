/*
 * Lists guilds beside a panel with the details of the selected one. The rows come from the offer
 * that opened the window or, while a search counts, from `found`; `refresh` chooses between them
 * and `showList` filters, selects and draws. Applying and withdrawing change `applyList` inside
 * the offer and then refresh, so rows and buttons follow the same list of applications. A reload
 * replaces the offer but keeps search and selection.
 */
import { EditBox, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { enterGuild } from '#modules/guild/membership.ts'
import { isFull, memberLimit } from '#modules/guild/rules.ts'
import type { Answer } from '#types'
import { int } from '#utils/num.ts'
import { isCooling, type Way, waysInto } from './joining.ts'
import type { GuildEntry, GuildOffer } from './messages.ts'

const CREATE_X = { beside: 277, alone: 361 } as const
const WAYS: Readonly<Record<Way, string>> = {
  join: 'anniu/jiaru',
  full: 'anniu/full',
  apply: 'anniu/shenqing',
  withdraw: 'anniu/quanxiao',
}

/** The guilds that a player can join; members may only look around. */
export class GuildList extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<GuildEntry>)
  private readonly box = this.need('sousuo/edit/EditBox', EditBox)
  private readonly panel = this.need('gonghuixiangqing')
  private readonly create = this.need('anniu/chuangjian')
  private offer: GuildOffer = {}
  private selected: GuildRecord | undefined
  /**
   * Not reset by `open`, so the player's choice outlasts a new offer.
   */
  private showsFull = true
  /** What a search has found, while it counts. */
  private found: GuildRecord[] | undefined
  /**
   * The very objects handed to the scroll view; `select` changes them in place.
   */
  private entries: GuildEntry[] = []

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('GUILDLIST', this.open)
    this.hear('guildShoose', this.select)
    // an officer may approve of the player while he is looking around, and the last place go to another one
    for (const event of ['GUILDADD', 'OUTDATED'] as const) this.hear(event, this.reload)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('sousuo/dk_common_gouxuan', this.switchFull)
    this.tapRequest('sousuo/btn_gonghui_shousuo', this.search)
    this.box.node.on('editreturn', this.search, this)
    this.tap('sousuo/btn_gonghui_shanchu', this.endSearch)
    this.tap(this.create, this.openCreation)
    this.tapRequest(WAYS.apply, this.apply)
    this.tapRequest(WAYS.withdraw, this.withdraw)
    this.tapRequest(WAYS.join, this.join)
    this.tap(WAYS.full, () => TipMgr.langTip(1440 /* 该仙盟人数已满 */))
    this.tapRequest(this.panel.need('btn_gonghui_gonghuichengyuan'), this.showMembers)
  }

  private open(offer: GuildOffer): void {
    this.offer = offer
    this.selected = undefined
    this.found = undefined
    this.box.text = ''
    this.showList(offer.guildList)
  }

  private reload(): void {
    if (!this.isShow) return
    const keep = (offer: Answer<12502>) => {
      this.offer = offer
      // Found guilds take their fresh records from the new offer. One that the offer does not
      // contain keeps its old record, so the search result loses no row.
      this.found = this.found?.map(guild => offer.guildList.find(({ id }) => id === guild.id) ?? guild)
      this.refresh()
    }
    askFor(Reason.REFRESH, () => this.request(12502, {}, keep))
  }

  /** Those of a member have ended. */
  private get applications(): number[] {
    if (UserModel.instance.inGang) return []
    // The new array is stored in the offer and not just returned, since `apply` pushes into what
    // this getter gives and the entry would otherwise be lost.
    this.offer.applyList ??= []
    return this.offer.applyList
  }

  private showList(guilds: readonly GuildRecord[] = []): void {
    const { applications } = this
    const shown = guilds.filter(guild => this.showsFull || !isFull(guild))
    // Looked up again by id, as a reload brings new records. The search covers all guilds and not
    // just those shown, so a selected guild that the filter hides stays selected.
    this.selected = this.selected && guilds.find(({ id }) => id === this.selected?.id)
    // If the filter hides every guild, the first hidden one is taken, so the panel has something
    // to show; with no guilds at all the selection stays undefined.
    this.selected ??= shown[0] ?? guilds[0]
    const chooseId = this.selected?.id ?? 0
    this.entries = shown.map(guild => ({ guild, chooseId, applyList: applications }))
    this.list.setDataList(this.entries)
    const index = shown.findIndex(({ id }) => id === chooseId)
    // At 0 the row is already at the top, and -1 means that the filter hides it; neither needs a
    // move.
    if (index > 0) this.scheduleOnce(() => this.list.moveTo(index))

    this.need('fenlan').active = guilds.length > 0
    this.need('sousuo/img_common_gou').active = !this.showsFull
    this.need('sousuo/btn_gonghui_shanchu').active = this.box.text !== ''
    this.need('wu').active = !guilds.length
    this.panel.active = guilds.length > 0
    this.create.x = guilds.length ? CREATE_X.beside : CREATE_X.alone
    // With nothing selected `showGuild` does not run, and buttons from the last guild would stay
    // visible.
    for (const button of Object.values(WAYS)) this.need(button).active = false
    this.create.active = !UserModel.instance.inGang
    if (this.selected) this.showGuild(this.selected)
  }

  private select(guild: GuildRecord): void {
    this.selected = guild
    this.showGuild(guild)
    // Marks the choice in the existing entries instead of running `showList`, which would set the
    // data anew and move the list.
    for (const entry of this.entries) entry.chooseId = guild.id
    this.list.flush()
  }

  private showGuild(guild: GuildRecord): void {
    const { name, flag, cdrName, memberNum, lv, notice, joinLowestLv } = guild
    const condition =
      joinLowestLv > 0 ? DBMgr.getLang(2320 /* …级以上可申请 */, joinLowestLv) : DBMgr.getLang(1057 /* 无 */)
    const texts = {
      guildName: name,
      userName: cdrName,
      pro: `${memberNum}/${memberLimit(guild)}`,
      lv,
      lab5: notice,
      condition,
    }
    for (const [label, text] of Object.entries(texts)) this.panel.need(label, Label).text = text
    this.panel.need('icon_gonghui_ghtb', Sprite).src = `icon/${DBMgr.row('GuildIconDB', flag)?.icon}`
    const ways = UserModel.instance.inGang ? [] : waysInto(guild, this.applications)
    for (const [way, button] of Object.entries(WAYS)) this.need(button).active = ways.includes(way as Way)
  }

  private switchFull(): void {
    this.showsFull = !this.showsFull
    this.refresh()
  }

  private refresh(): void {
    // An empty search result still counts, as only undefined falls back to the offer; the window
    // then shows `wu`.
    this.showList(this.found ?? this.offer.guildList)
  }

  private search(): void {
    if (!this.box.text) {
      this.endSearch()
      return
    }
    this.request(12503, { searchGuild: this.box.text }, ({ guild }) => {
      // the search may have been ended meanwhile
      if (!this.box.text) return
      // No guilds in the answer becomes an empty list; undefined would mean that no search is on
      // and bring back the whole offer.
      this.found = guild ?? []
      this.refresh()
    })
  }

  private endSearch(): void {
    this.box.text = ''
    this.found = undefined
    this.refresh()
  }

  private openCreation(): void {
    if (UserModel.instance.inGang) TipMgr.langTip(1346 /* 你已加入仙盟 */)
    else UIMgr.show(UIEnums.GUILDCREATE)
  }

  private apply(): void {
    const { selected } = this
    if (!selected || isCooling(this.offer.exitTime)) return
    // Reaching the limit is enough to stop: with a limit of 3, a fourth application is not sent.
    if (this.applications.length >= int(DBMgr.setting('GUILD_APPLY_QUANTITY_LIMIT_GUILD'))) {
      TipMgr.langTip(1347 /* 申请的仙盟已达上限 */)
      return
    }
    this.request(12506, { gId: selected.id }, () => {
      this.applications.push(selected.id)
      this.refresh()
    })
  }

  private withdraw(): void {
    // Held for the answer, because the player may select another guild before it comes.
    const gId = this.selected?.id
    if (!gId) return
    this.request(12519, { gId }, () => {
      this.offer.applyList = this.applications.filter(id => id !== gId)
      this.refresh()
    })
  }

  private join(): void {
    // Leaving a guild recently can bar joining as well as applying, so both ask `isCooling` with
    // the offer's `exitTime` first.
    if (this.selected && !isCooling(this.offer.exitTime)) enterGuild(this.selected.id, this.whileOpen(this.hide))
  }

  private showMembers(): void {
    if (!this.selected) return
    Http.send(12511, { gId: this.selected.id }, ({ guildMemberMap }) => TipMgr.showGuildMember(guildMemberMap))
  }
}
