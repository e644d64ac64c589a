/*
 * Runs the guild hall: it binds the feature buttons, the red dots and the entry to alchemy, and
 * hosts the duel sign on the background. The shop button works at once, while the buttons under
 * btnNode are bound when the guild's skills have arrived. A bound button finds its action by its
 * node name in one table, after a check that the player still belongs to a guild. The alchemy
 * entry is redrawn on opening, on fresh data and when the guild's level changes.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { FunEnums } from '#enums/FunEnums.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { DuelSign, openDuel } from './guiildDuel/DuelSign.ts'
import { keepGuild, loadGuildSkills } from './membership.ts'
import { showYesterday } from './yesterday.ts'

const SHOP_TAB = 4
const TASKS_TAB = 3
const YESTERDAY_DELAY_SECONDS = 0.5

const BADGES = [
  ['GUILDBOSS', 'bg/name/boss/red'],
  ['GUILDINFO', 'bg/name/info/red'],
  ['GUILDSKILL', 'bg/name/skill/red'],
  ['GUILDBANQUET', 'bg/name/banque/red'],
  ['GUILDALCHEMY', 'bg/name/alchemy/red'],
  ['GUILDTASK', 'btn_gonghui_renwu/red'],
  ['GUILDAUCTION', 'bg/name/Auction/red'],
] as const

/** How the way to alchemy looks, open and locked. */
const ALCHEMY = {
  open: { frame: 'dk_gonghui_rukou', labelY: 7, color: '#805338', animation: '1' },
  locked: { frame: 'dk_gonghui_rukou2', labelY: 2, color: '#ededed', animation: '2' },
} as const

/** The hall of the player's guild, from which every feature of the guild is reached. */
export class GuildMainUI extends UIBase {
  /** By the names of the buttons. */
  private readonly ways: Readonly<Record<string, () => void>> = {
    btn_shop: () => UIMgr.jumpPage(UIEnums.SHOP, SHOP_TAB),
    btn_duel: openDuel,
    btn_Auction: () => UIMgr.show(UIEnums.AUCTION),
    btn_skill: () => UIMgr.show(UIEnums.GUILDSKILL),
    btn_boss: () => UIMgr.show(UIEnums.GUILDBOSS),
    btn_banQuest: () => UIMgr.show(UIEnums.GUILDBANQUET),
    btn_yizhen: () => this.openCouncil(),
    btn_alchemy: () => UIMgr.show(UIEnums.ALCHEMYSELECT),
  }

  override init(): void {
    this.popup = Entrance.POP
    const rules = this.need('title/btn_common_xq')
    placeTitle(this.need('title'))
    this.tap(rules, () => TipMgr.commonRuleTip(DBMgr.getLang(2422 /* 仙盟规则 */), rules))
    this.tap('title/btn_common_back', this.hide)
    this.tap('btn_gonghui_renwu', () => UIMgr.jumpPage(UIEnums.DAILY, TASKS_TAB))
    this.bindWay(this.need('btn_shop'))
    this.bindBadges()
    // Wrapped in whileOpen, so a reply that comes after the hall was closed binds nothing.
    loadGuildSkills(this.whileOpen(this.bindFeatures))
    this.scheduleOnce(showYesterday, YESTERDAY_DELAY_SECONDS)
    this.need('bg').use(DuelSign)
    this.showAlchemy()
    this.hear('GUILDLVCHANGE', this.showAlchemy)
  }

  override flushData(): void {
    loadGuildSkills()
    this.showAlchemy()
  }

  override hide(): void {
    super.hide()
    // Goes out after the window has closed, whether by the back button or by another call of hide.
    MsgMgr.emit('REFRESHGUILDBUBBLE')
  }

  /** The other features go by the guild's skills, so their buttons work once these are known. */
  private bindFeatures(): void {
    // Children of btnNode whose names lack the prefix are decoration to this loop and stay without
    // a handler.
    for (const button of this.need('btnNode').children) if (button.name.startsWith('btn_')) this.bindWay(button)
  }

  private bindWay(button: Node): void {
    this.tapRequest(button, () => {
      // Membership is read at the tap and not at binding, because the player can lose it while the
      // hall is open. A button with no entry in the table does nothing.
      if (UserModel.instance.guildMember) this.ways[button.name]?.()
      else leaveHall()
    })
  }

  private bindBadges(): void {
    // Each key must name both a dot of RedMgr and a path that exists in this window.
    for (const [key, path] of BADGES) RedMgr.bindRed(RedMgr[key], this.need(path), UIEnums.GUILDMAINUI)
    const auction = this.need('bg/name/Auction/red')
    if (auction.active) GameTool.setRedDotImgByType(GameEnum.RedDotTypeEnum.MARK, auction)
  }

  private openCouncil(): void {
    Http.send(12501, {}, reply => {
      // The reply is kept before the window is dispatched. A reply without a guild means the
      // player is no longer in one, so he gets a tip instead.
      keepGuild(reply)
      if (reply.guild) UIMgr.dispatch(UIEnums.GUILD, 'GUILDd', reply)
      else TipMgr.langTip(2209 /* 你已不在仙盟中 */)
    })
  }

  private showAlchemy(): void {
    const isOpen = SceneModel.checkFunction(UIEnums.ALCHEMYSELECT, false)
    // One flag picks the whole look, so frame, label height, colour and animation change together;
    // the lock and the condition show just while it is closed.
    const { frame, labelY, color, animation } = isOpen ? ALCHEMY.open : ALCHEMY.locked
    const entry = this.need('bg/name/alchemy')
    entry.need('', Sprite).src = `ui/Guild#${frame}`
    entry.need('dk_common_lock3').active = !isOpen
    entry.need('lb').y = labelY
    entry.need('lb').color = color
    const condition = entry.need('lab_1', Label)
    condition.node.active = !isOpen
    // An unmapped feature looks up row 0, and a missing row puts 0 into the text, so the label can
    // be filled in either state.
    const feature = DBMgr.data.FunctionUnlockDB[FunEnums.funMapping1.get(UIEnums.ALCHEMYSELECT) ?? 0]
    condition.text = DBMgr.getLang(2214 /* 仙盟…级开启 */, feature?.parameter[0] ?? 0)
    this.need('bg/liandanlu', Skeleton).setAnimation(0, animation, true)
  }
}

function leaveHall(): void {
  TipMgr.langTip(2209 /* 你已不在仙盟中 */)
  UIMgr.closeAllOpen()
}
