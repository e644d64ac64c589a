/*
 * Shows an owned ornament with its score and up to two skills, and lets the player lock or unlock
 * it through the server. The record handed in by the event is kept by the lock button and updated
 * from each answer, so picture and next request agree with the server. Closing the window runs the
 * opener's callback once.
 */
import { Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { OrnamentRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { layoutCard } from './cards.ts'
import { Dialog } from './Dialog.ts'
import { showKind, showSkill } from './ornaments.ts'

type Lock = { ask: { id: number }; answer: { ornaments: OrnamentRecord } }

declare module '#types' {
  interface Events {
    ORNAMENTTIP: [ornament: OwnedOrnament]
  }
  interface Messages {
    /** Locks an ornament, so that it can't be used up, and unlocks it. */
    11809: Lock
    11810: Lock
  }
}

interface OwnedOrnament {
  data: OrnamentRecord
  /** 2: it is only told about. */
  type: number
  /** Runs when the window closes. */
  callBack?: () => void
}

/** The card stands a little lower than the middle of the screen. */
const BELOW_MIDDLE = 8

/** Tells about one of the player's ornaments and lets him lock it. */
export class OrnamentTip extends Dialog {
  private readonly card = this.need('info')
  private callBack: OwnedOrnament['callBack']

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('ORNAMENTTIP', this.showOrnament, true)
    this.tap('bg', this.hide)
  }

  private showOrnament({ data, callBack }: OwnedOrnament): void {
    const kind = DBMgr.row('ornamentsDB', data.configId)
    if (!kind) return
    const { card } = this
    this.callBack = callBack
    showKind(card, kind)
    // The score is that of the kind plus that of the skills shown: 100 with skills of 30 and 20
    // makes 150. The same call fills the skill rows.
    card.need('quality/score', Label).text = `${kind.score + this.showSkills(data)} `
    this.showLock(data)
    this.tap('info/quality/lock', () => this.toggleLock(data))
    layoutCard(card, card.need('skills/skill1/texts/describe'), card.need('skills/skill2/texts/describe'))
    card.y -= BELOW_MIDDLE
    this.show()
  }

  /** Answers what they add to the score. */
  private showSkills({ skillList }: OrnamentRecord): number {
    // The ids are parted by commas. Unknown ones drop out and those behind them move up, so the
    // first row is never left empty before a filled second one.
    const skills = skillList.split(',').flatMap(id => DBMgr.data.ornamentsSkillDB[id] ?? [])
    const block = this.card.need('skills')
    block.active = skills.length > 0
    for (const k of [1, 2]) {
      const row = block.need(`skill${k}`)
      const skill = skills[k - 1]
      row.active = skill !== undefined
      if (!skill) continue
      showSkill(skill, row.need('texts/name', Label), row.need('img'))
      row.need('texts/describe', Label).text = skill.describe
      row.need('img').on('touchend', () => UIMgr.dispatch(UIEnums.ORNAMENTSKILLTIP, 'ORNAMENTSKILLTIP', skill))
    }
    // Counts just the two skills that have a row on the card.
    return skills.slice(0, 2).reduce((sum, { skillScore }) => sum + skillScore, 0)
  }

  private showLock({ isLock }: OrnamentRecord): void {
    this.card.need('quality/lock', Sprite).src = `ui/public#icon_common_xiaosuo${isLock ? 1 : 2}`
  }

  private toggleLock(shown: OrnamentRecord): void {
    // The lock is read at the tap: a locked ornament sends 11810 to unlock it, an unlocked one
    // 11809.
    Http.send(shown.isLock ? 11810 : 11809, { id: shown.id }, ({ ornaments }) => {
      UserModel.instance.updateOrnament(ornaments)
      // Without this the next tap would send the same request again. It is done even if the window
      // has closed, while the picture is drawn only if it is still there.
      shown.isLock = ornaments.isLock
      if (this.valid) this.showLock(shown)
    })
  }

  override hide(): void {
    const { callBack } = this
    // Cleared before the call, so that a callback which closes this window again does not run a
    // second time.
    this.callBack = undefined
    callBack?.()
    super.hide()
  }
}
