/*
 * Takes a target level for the souls that a hero wears, sends the request and reports the outcome
 * as an event. The souls are cloned at the opening, so they still hold the old levels when the
 * answer arrives. While isSyncing is set, neither the confirm button nor hide does anything.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Answer, Events } from '#types'
import { LevelChooser } from './LevelChooser.ts'
import { wornSouls } from './owned.ts'
import { sendGuarded, updatePower } from './requests.ts'
import { isSoulLvFull } from './rules.ts'

type Hero = Events['HEROSOULONEFIRMUP'][0]

/** From this level on the player is warned of the cost. */
const COSTLY_LEVEL = 15

/** Enhances all souls of a hero towards one level. */
export class HeroSoulOneFirmUp extends LevelChooser {
  /** As they were when the window opened. */
  #souls: SoulRecord[] = []

  override init(): void {
    this.openOn('HEROSOULONEFIRMUP', hero => {
      this.#souls = structuredClone(wornSouls(hero.roleId))
      this.offerLevels(this.#souls)
      this.tap('btnConfirm', () => this.#confirm(hero))
    })
  }

  override hide(): void {
    if (!this.isSyncing) super.hide()
  }

  #confirm(hero: Hero): void {
    const { level } = this
    if (this.isSyncing) return
    if (!level) TipMgr.langTip(1999 /* 请先选择目标等级 */)
    else if (level >= COSTLY_LEVEL && SceneModel.heroSoulOneFirmUpTip)
      TipMgr.confirmTip(2010, () => this.#send(hero, level))
    else this.#send(hero, level)
  }

  #send({ roleId, fight }: Hero, lv: number): void {
    const souls = this.#souls
    const close = this.whileOpen(this.hide)
    const release = () => Object.assign(this, { isSyncing: false })
    const enhanced = ({ expendMap: given }: Answer<10517>) => {
      const expendMap = given ?? {}
      const soulMap = Object.fromEntries(souls.map(soul => [soul.id, soul]))
      // Only souls with an entry in the cost map are reported as enhanced. With souls 11 and 12
      // and costs for 11 alone, idList is [11], while soulMap holds both.
      const idList = souls.flatMap(({ id }) => (expendMap[id] ? id : []))
      // Has to come before close, since hide does nothing while isSyncing is set.
      release()
      MsgMgr.emit('HEROSOULONEFIRMUPREFRESH', { soulMap, roleId, fight, expendMap, idList })
      updatePower()
      close()
    }
    // For level 10, souls at 8, 10 and 12 leave just the first, provided that it is not full.
    const idList = souls.flatMap(soul => (soul.lv < lv && !isSoulLvFull(soul) ? soul.id : []))
    this.isSyncing = true
    sendGuarded(10517, { idList, lv }, enhanced, release)
  }
}
