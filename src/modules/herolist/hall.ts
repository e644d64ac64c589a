import type { Node } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { UIBase } from '#koru/ui/UIBase.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroSound } from '#modules/hero/effects.ts'
import { Global } from '#src/Global.ts'

// What the windows of the heroes' hall share: the side tabs, the filter by occupation, and the way out.

export const HallTab = { ROSTER: 1, SKILLS: 2, ATLAS: 3, FORMATIONS: 4, SOULS: 5 } as const
export type HallTab = (typeof HallTab)[keyof typeof HallTab]

const pages = {
  [HallTab.SKILLS]: { feature: Feature.OCCUPATION_SKILLS, window: UIEnums.HEROSKILL },
  [HallTab.ATLAS]: { feature: Feature.HERO_ATLAS, window: UIEnums.HEROATLAS },
  [HallTab.FORMATIONS]: { feature: Feature.FORMATIONS, window: UIEnums.FORMATION },
} as const

/** On long screens the tabs move outwards by the screen's margin and this much. */
const LONG_SCREEN_SHIFT = 20

/** A feature that heroes open by their level has its page from the first of them on. */
const highestHeroLevel = () => Math.max(0, ...Object.values(UserModel.instance.info.heroMap).map(({ lv }) => lv))

/** Works a `<HallTabColumn>`: each tab opens its window in place of this one. */
export class HallTabs {
  readonly #window: UIBase
  readonly #column: Node
  readonly #own: HallTab
  #current: HallTab

  constructor(window: UIBase, column: Node, own: HallTab) {
    this.#window = window
    this.#column = column
    this.#own = own
    this.#current = own
    if (Global.isLong) column.x -= Global.longdis + LONG_SCREEN_SHIFT
    column.need(`btn${HallTab.ATLAS}`).active = !Global.audit
    for (const tab of Object.values(HallTab)) column.need(`btn${tab}`).on('touchend', () => this.choose(tab))
  }

  /** To be called at each opening of the window. */
  open(): void {
    this.#current = this.#own
    for (const [n, key] of [RedMgr.HEROPAGE, RedMgr.MIJICARD, RedMgr.HEROATLAS].entries()) {
      RedMgr.bindRed(key, this.#column.need(`btn${n + 1}/red`), this.#window.uiname)
    }
  }

  choose(tab: HallTab): void {
    const leave = () => this.#window.isShow && this.#window.hide()
    MsgMgr.emit('SOUND', HeroSound.TAB)
    if (tab === this.#current) return
    if (tab === HallTab.ROSTER) UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLISTBACK', tab, leave)
    else if (tab === HallTab.SOULS) {
      TipMgr.showHeroCultivate(GrowthTab.SOULS)
      if (SceneModel.checkFunction(UIEnums.HEROSOUL, false)) leave()
    } else if (SceneModel.funOpen(pages[tab].feature, true, highestHeroLevel())) UIMgr.show(pages[tab].window, leave)
    else return
    this.#current = tab
  }
}

export const ALL_OCCUPATIONS = 0
export const OCCUPATION_CHOICES = [ALL_OCCUPATIONS, 1, 2, 3, 4, 5] as const

/** Works an `<OccupationBar>`. */
export class OccupationFilter {
  readonly #bar: Node
  #occupation: number = ALL_OCCUPATIONS

  constructor(bar: Node, changed: () => void) {
    this.#bar = bar
    for (const occupation of OCCUPATION_CHOICES) {
      bar.need(`btn${occupation}`).on('touchend', () => {
        MsgMgr.emit('SOUND', HeroSound.TAB)
        if (occupation === this.#occupation) return
        this.choose(occupation)
        changed()
      })
    }
  }

  choose(occupation: number): void {
    this.#occupation = occupation
    this.#bar.need('selected').x = this.#bar.need(`btn${occupation}`).x
  }

  admits({ occupation }: { occupation: number }): boolean {
    return this.#occupation === ALL_OCCUPATIONS || occupation === this.#occupation
  }
}

/** Whoever came from the Guixu tower goes back there, unless the tutorial leads him. */
export function leaveHall(isGuided: boolean): void {
  if (!SceneModel.backGuixu) return
  SceneModel.backGuixu = false
  if (!isGuided) UIMgr.show(UIEnums.GUIXU)
}
