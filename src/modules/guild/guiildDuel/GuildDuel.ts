/*
 * Runs the main window of the guild duel. The GUILDDUEL event makes it load the active info if
 * needed, decide by phase and part what to open, and then draw the standing from the reply of
 * sendMutualInfo. Two flags carry the decision into the drawing: whether the star race shows and
 * whether the phase's button may. Later phase events either refresh the drawing or go through the
 * whole decision again, and the window closes when the countdown is over.
 */
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { editDefence } from './defence.ts'
import { DUEL_OVER, GuildDuelModel } from './GuildDuelModel.ts'
import { showSlot } from './holders.ts'
import type { DuelSides, DuelStrongholdRecord } from './messages.ts'
import { hasWon, Part, Phase } from './rules.ts'
import { showStarRace } from './starRace.ts'

const GUILD_SHOP_PAGE = 4
const VICTORY_X = 360
/** What stays of the top bar for a guild without a rival. */
const NOTICE_NODES = ['wz_xmdj_duijue', 'time', 'state', 'dk_common_xiaoheidi3']
/** The button of each phase that has one. */
const PHASE_BUTTONS = [
  ['btn1', Phase.FIGHTING],
  ['btn2', Phase.SETTLING],
  ['btn3', Phase.PREPARING],
] as const

/** The home of the duel: how it stands, its phase, and the ways to the battlefield, the rewards and the auction. */
export class GuildDuel extends UIBase {
  private readonly top = this.need('top')
  /** Whether the race for stars shows. */
  private _isActive = false
  /** The strongholds are drawn and the countdown runs. */
  private _isInit = false
  /** Whether the button of the phase shows. */
  private isShowBtn = false

  override init(): void {
    this.popup = Entrance.POP
    this.hear('GUILDDUEL', this.showHandler)
    this.hear('GUILDDUELPHASE', this.phaseChanged)
    this.hear('GUILDDUELGONE', this.hide)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btn1', this.enterBattlefield)
    this.tap('btn2', this.enterBattlefield)
    this.tap('btn3', () => (GuildDuelModel.isChangeTeam() ? editDefence() : TipMgr.showTip('当前防守阵容已锁定')))
    this.tap('bottom/btn1', () => UIMgr.jumpPage(UIEnums.SHOP, GUILD_SHOP_PAGE))
    this.tap('bottom/btn2', () => UIMgr.show(UIEnums.GUILDDUELREWARD))
    this.tap('bottom/btn3', () => UIMgr.show(UIEnums.GUILDDUELACHIEVE))
    this.tap('bottom/btn4', () => UIMgr.show(UIEnums.AUCTION))
    this.tap('bottom/btn5', editDefence)
  }

  override start(): void {
    placeTitle(this.need('title'))
    this.need('bottom').x += edgeShift()
    RedMgr.bindRed(RedMgr.GUILDDUELTASK, this.need('bottom/btn3/red'), UIEnums.GUILDDUEL)
  }

  /** Whoever comes past the guild's hall has not asked for the phase yet. */
  showHandler(): void {
    // Without the info no decision is possible, so it is fetched first and the event sent again,
    // which leads back here with the info in place.
    if (!GuildDuelModel.activeInfo) {
      GuildDuelModel.sendActiveInfo().then(() => MsgMgr.emit('GUILDDUEL'))
      return
    }
    // This also sets isShowBtn, so it has to run before initProgress starts the drawing that reads
    // both flags.
    this._isActive = this.btnGuildDuel()
    this.initProgress()
    this.show()
  }

  /** Opens what the phase and the guild's part in it call for. Answers whether the race for stars shows. */
  btnGuildDuel(): boolean {
    const { status = Phase.NONE, gStatus = Part.ABSENT, activeNum = 0 } = GuildDuelModel.activeInfo ?? {}
    const hasEnough = DBMgr.guildBattleActivenumber <= activeNum
    if (status === Phase.NONE) return false
    // Tested ahead of the bye, so that a guild without a rival also gets its result window once
    // the duel is being settled.
    if (status === Phase.SETTLING) {
      if (gStatus === Part.ABSENT) TipMgr.showTip('仙盟没有成员参与本次对决，无法获得奖励')
      else UIMgr.show(UIEnums.GUILDDUELRESULT)
      return false
    }
    if (gStatus === Part.BYE) {
      TipMgr.alert('恭喜你们本次对决轮空，激战结束后可获得奖励！')
      return false
    }
    if (status < Phase.PREPARING || !hasEnough) {
      UIMgr.show(UIEnums.GUILDDUELTIP)
      // A guild with enough members is just early, so the race shows behind the notice; one with
      // too few gets the notice alone.
      return hasEnough
    }
    this.isShowBtn = true
    // Reached from PREPARING on, with enough members and no bye. The button is allowed even for an
    // absent guild, which gets no star race.
    return gStatus !== Part.ABSENT
  }

  initProgress(): void {
    this.top.active = this._isActive
    GuildDuelModel.sendMutualInfo().then(this.whileOpen(this.showProgress))
  }

  override flushData(): void {
    // showProgress draws the strongholds just the first time, so fresh data has to draw them here
    // as well.
    const show = (sides: DuelSides) => {
      this.showProgress(sides)
      this.updateView(sides)
    }
    GuildDuelModel.sendMutualInfo().then(this.whileOpen(show))
  }

  private showProgress(sides: DuelSides): void {
    const { status = Phase.NONE, gStatus = Part.MATCHED } = GuildDuelModel.activeInfo ?? {}
    if (this.top.active) showStarRace(this.top, sides)
    // isShowBtn is set before settling at the latest, so btn2 appears for a window that was open
    // when settling began; one opened during settling shows the result window instead.
    for (const [name, phase] of PHASE_BUTTONS) this.need(name).active = this.isShowBtn && status === phase
    // Follows the star race, because it hides most of the top bar again and turns the bar on even
    // if the race was off.
    if (gStatus === Part.ABSENT || gStatus === Part.BYE) this.showNotice(gStatus === Part.BYE)
    this.showVictory(sides)
    GuildDuelModel.isShowAuction(
      this.whileOpen(isOn => {
        this.need('bottom/btn4').active = isOn
      }),
    )
    this.need('bottom/btn5').active = status === Phase.FIGHTING
    const partTexts = { [Part.ABSENT]: '活跃人数不足无法参与对决', [Part.BYE]: '对决结束后可获得奖励' }
    this.top.need('state', Label).text = partTexts[gStatus as keyof typeof partTexts] ?? GuildDuelModel.getState() ?? ''
    // Progress is drawn many times in a window's life; this keeps the timer from being scheduled
    // more than once.
    if (this._isInit) return
    this._isInit = true
    this.updateView(sides)
    this.schedule(this.countDown, 1)
    this.countDown()
  }

  private showNotice(isBye: boolean): void {
    for (const part of this.top.children) part.active = NOTICE_NODES.includes(part.name)
    this.top.active = true
    this.top.need('wz_xmdj_duijue', Sprite).src = `ui/GuildDuel#${isBye ? 'wz_xmdj_lunkong' : 'wz_xmdj_weicanyu'}`
  }

  private showVictory(sides: DuelSides): void {
    const { status, gStatus } = GuildDuelModel.activeInfo ?? {}
    const isBye = gStatus === Part.BYE
    const mark = this.top.need('shengli')
    mark.active = isBye || (status === Phase.SETTLING && gStatus !== Part.ABSENT)
    if (!mark.active) return
    // The own guild stands on the left, as in updateView. A win or a bye puts the mark at -360, a
    // defeat at 360 on the rival's side.
    mark.x = isBye || hasWon(sides) ? -VICTORY_X : VICTORY_X
    MsgMgr.emit('REFRESHLAB')
  }

  /** The foremost strongholds of both guilds. */
  updateView({ selfSHList, rivalSHList }: DuelSides): void {
    const fill = (group: Node, strongholds: readonly DuelStrongholdRecord[]) => {
      // The slots in the scene set how many strongholds show; a slot beyond the end of the list is
      // passed undefined.
      for (const [index, slot] of group.children.entries()) showSlot(slot, strongholds[index])
    }
    fill(this.need('left'), selfSHList ?? [])
    // Without a rival's list the right side stays as it is, whereas a missing own list still goes
    // through the left slots.
    if (rivalSHList) fill(this.need('right'), rivalSHList)
  }

  readonly countDown = (): void => {
    const time = GuildDuelModel.getTime()
    if (time === DUEL_OVER) {
      this.hide()
      return
    }
    this.top.need('time', Label).text = `剩余时间:${time}`
  }

  private phaseChanged(phase: number): void {
    if (!this.isShow) return
    // a guild without a rival was told so already
    const hasNews = GuildDuelModel.activeInfo?.gStatus !== Part.BYE || phase === Phase.SETTLING
    // Once the phase's button is allowed, a new phase needs just a redraw. The same goes for a
    // guild with a bye until settling, which spares it the same alert at each phase; at settling
    // it goes to showHandler and gets its result.
    if (this.isShowBtn || !hasNews) this.initProgress()
    // the notice that counts down to the match repeats the check by itself
    else if (!UIMgr.isShow(UIEnums.GUILDDUELTIP)) this.showHandler()
  }

  private enterBattlefield(): void {
    UIMgr.show(UIEnums.GUILDDUELBATTLE)
    this.hide()
  }
}
