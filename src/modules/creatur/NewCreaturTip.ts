/*
 * Shows the name, aptitudes, skills and talents of one creature that arrives with the
 * `NEWCREATURTIP` event. `showHandler` merely stores the event's data, `start` draws from it, and
 * `hide` reads it once more to decide which events to send. The count in `eggBatch` tells whether
 * more eggs of a batch are in play.
 */
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { eggBatch } from '#modules/newbag/eggs.ts'
import type { Events } from '#types'
import { showSkillRow } from './CreaturSkillItem.ts'
import { showTalentRow } from './CreaturTalentItem.ts'
import { showAptitudes, showSigns } from './cards.ts'
import { aptitudeSum, kindOf } from './rules.ts'

type NewCreaturTipData = Events['NEWCREATURTIP'][0]

const TALENTS_GAP = 20

/** Presents a creature that has just hatched. */
export class NewCreaturTip extends UIBase {
  protected override undisturbed = true
  private news: NewCreaturTipData | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('NEWCREATURTIP', this.showHandler)
    this.tap('dk_common_menhei80', this.hide)
  }

  showHandler(news: NewCreaturTipData): void {
    this.news = news
  }

  override start(): void {
    const creature = this.news?.creaturData
    const kind = creature && kindOf(creature)
    // Without data, or with a kind that is not found, the nodes keep what they showed before.
    if (!creature || !kind) return
    for (const [path, text] of Object.entries({ nameLbl: kind.name, zzLbl: aptitudeSum(creature) })) {
      this.need(path, Label).text = text
      this.need(path).color = SceneModel.citiaocolor3[creature.quality] ?? '#ffffff'
    }
    showSigns(this.node, creature)
    this.need('drawing', Sprite).src = `roleBig/${kind.drawing}`
    showAptitudes(this.need('aptitudes'), creature)
    this.updateSkillView()
  }

  updateSkillView(): void {
    if (!this.news) return
    const [skills, talents] = [this.need('skillGroup'), this.need('talentGroup')]
    showSkillRow(skills, this.news.creaturData)
    showTalentRow(talents, this.news.creaturData)
    // Must follow the drawing of the skills, whose width it uses: skills at x 40 with a width of
    // 300 put the talents at x 360.
    talents.x = skills.x + skills.width + TALENTS_GAP
  }

  override hide(): void {
    const { state, dropId = 0 } = this.news?.fromData ?? {}
    // Goes out just for eggs opened from the bag while the batch count is above 0, and carries the
    // drop id, or 0 if there was none.
    if (state === 'bag' && eggBatch.openCount > 0) MsgMgr.emit('NEWCREATURTIPCLOSE', dropId)
    MsgMgr.emit('NEWCREATURGET')
    // The fight value is left alone while a batch runs and is updated when the count stands at 0.
    if (eggBatch.openCount === 0) AttMgr.updateFight()
    super.hide()
  }
}
