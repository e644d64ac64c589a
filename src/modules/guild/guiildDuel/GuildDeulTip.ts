/*
 * Tells how many active members the guild has against the number needed for the duel. With too few
 * the window keeps its notice; with enough it counts down, and on the next phase event closes and
 * hands over to the duel's main window.
 */
import { Label, RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'

const ENOUGH = { number: '#524c39', note: '#409a43' }
const TOO_FEW = { number: '#d95557', note: '#d95557' }

/** When the day's duel begins, and whether the guild has enough active members for it. */
export class GuildDeulTip extends UIBase {
  override init(): void {
    this.tap('btn_common_yulan', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(2291 /* 1.每日5点为各仙盟匹… */), this.need('btn_common_yulan')),
    )
  }

  override start(): void {
    const [active, needed] = [GuildDuelModel.activeInfo?.activeNum ?? 0, DBMgr.guildBattleActivenumber]
    // Reaching the number is enough: with 10 needed, 10 active members pass and 9 do not.
    const isEnough = needed <= active
    const colors = isEnough ? ENOUGH : TOO_FEW
    this.need('lab1', RichText).text = `公会活跃人数：<color=${colors.number}>${active}</c>/${needed}`
    this.need('lab2').color = colors.note
    // Stands for good if there are too few; otherwise countDown replaces it before start ends.
    this.need('lab2', Label).text = '未满足参战条件，无法参与本次对决'
    if (!isEnough) return
    this.schedule(this.countDown, 1)
    this.countDown()
    // Heard just by a guild with enough members, so for others a change of phase does not lead
    // from here to the duel.
    this.hear('GUILDDUELPHASE', this.openDuel)
  }

  readonly countDown = (): void => {
    this.need('lab2', Label).text = `${GuildDuelModel.getTime()}后开启`
  }

  private openDuel(): void {
    this.hide()
    UIMgr.dispatch(UIEnums.GUILDDUEL, 'GUILDDUEL')
  }
}
