/*
 * Keeps a small panel in the guild hall up to date with the duel's phase and remaining time, and
 * offers the hall's button to the duel. Both read GuildDuelModel.activeInfo: start requests it,
 * each GUILDDUELPHASE event redraws the panel, and a timer renews the time every second.
 */
import { Component, Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { DUEL_OVER, GuildDuelModel } from './GuildDuelModel.ts'
import { Part, Phase } from './rules.ts'

const PART_TEXTS: Readonly<Record<number, string>> = { [Part.ABSENT]: '未参与', [Part.BYE]: '轮空胜利' }

/** What the guild's hall says of the day's duel: its phase and the time left, and whether the auctions are on. */
export class DuelSign extends Component {
  private readonly panel = this.need('guildduelState')

  override start(): void {
    if (!SceneModel.funOpen(Feature.GUILD_BUBBLE)) return
    MsgMgr.on('GUILDDUELPHASE', this.showPhase, this)
    // The listener has to go with the component, or later phases would still call it.
    this.atEnd(() => MsgMgr.off('GUILDDUELPHASE', this.showPhase, this))
    this.schedule(this.countDown, 1)
    GuildDuelModel.sendActiveInfo().then(() => this.showPhase())
  }

  private showPhase(): void {
    const { status = Phase.NONE, gStatus = Part.MATCHED } = GuildDuelModel.activeInfo ?? {}
    // The request in start may be answered after the hall has closed, when the nodes are gone.
    if (!this.valid) return
    this.panel.active = status !== Phase.NONE
    if (!this.panel.active) return
    GuildDuelModel.isShowAuction(isOn => {
      if (this.valid) this.need('AutionBubble').active = isOn
    })
    // Absence and a bye have their own texts; for other parts the model names the phase.
    this.panel.need('state', Label).text = PART_TEXTS[gStatus] ?? GuildDuelModel.getState() ?? ''
    this.countDown()
  }

  /**
   * An arrow field, so that the scheduler can call it without losing this.
   */
  private readonly countDown = (): void => {
    const time = GuildDuelModel.getTime()
    this.panel.need('time', Label).text = time
    if (time === DUEL_OVER) this.panel.active = false
  }
}

/** The hall's way to the duel. */
export function openDuel(): void {
  // The part has no default here: with no info loaded, status decides and the player reads that
  // the duel is not open yet.
  const { status = Phase.NONE, gStatus } = GuildDuelModel.activeInfo ?? {}
  if (!SceneModel.funOpen(Feature.GUILD_BUBBLE, true)) return
  if (gStatus === Part.ABSENT) TipMgr.showTip('未参与本次对决')
  else if (status === Phase.NONE) TipMgr.langTip(2032 /* 暂未开放，敬请期待 */)
  else UIMgr.dispatch(UIEnums.GUILDDUEL, 'GUILDDUEL')
}
