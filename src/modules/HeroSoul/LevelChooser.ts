/*
 * Offers the levels that a set of souls can be enhanced to and forecasts what the picked one would
 * bring. offerLevels fills the options and binds their taps; each tap stores a level and redraws
 * both the options and the forecast. Subclasses share the picked level and can freeze it through
 * isSyncing.
 */
import { Label, RichText, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { fillRows } from '#utils/fillRows.ts'
import { soulFrame, writeColored } from './looks.ts'
import { forecast, soulEnhancemaxChang } from './rules.ts'

const CHOSEN = { frame: 'dk_shenhun_yjqh2', color: '#863c19' }
const UNCHOSEN = { frame: 'dk_shenhun_yjqh1', color: '#464348' }

/** Lets the player pick the level that some souls are to reach, and tells what their sub attributes get on the way. */
export abstract class LevelChooser extends UIBase {
  private readonly options = this.need('levels')
  /**
   * Undefined means no pick yet: the forecast then runs with 0 and the note is shown.
   */
  protected level: number | undefined
  /** While it is set, the choice stands. */
  protected isSyncing = false

  protected offerLevels(souls: readonly SoulRecord[]): void {
    const levels = soulEnhancemaxChang(souls)
    const show = () => {
      fillRows(this.options, levels, (option, level) => {
        const { frame, color } = level === this.level ? CHOSEN : UNCHOSEN
        option.need('', Sprite).src = soulFrame(frame)
        writeColored(option.need('lb', Label), `+${level}`, color)
      })
      this.#showForecast(souls)
    }
    show()
    this.tap('btnCancel', this.hide)
    // Options and levels are matched by position, so the k-th child sets levels[k].
    for (const [k, option] of this.options.children.entries()) {
      this.tap(option, () => {
        // A tap during syncing still redraws, but with the old level.
        if (!this.isSyncing) this.level = levels[k]
        show()
      })
    }
  }

  #showForecast(souls: readonly SoulRecord[]): void {
    const { level = 0 } = this
    const { gained, enhanced } = forecast(souls, level)
    this.need('note').active = !level
    this.need('hints/gained').active = gained > 0
    this.need('hints/gained', RichText).text = DBMgr.getLang(1959 /* 强化到…级，将新增… */, level, gained)
    this.need('hints/enhanced').active = enhanced > 0
    this.need('hints/enhanced', RichText).text = DBMgr.getLang(1960 /* 强化到…级，副属性将… */, level, enhanced)
  }
}
