// Fills the pieces of growthPieces.tsx.
import { SktBase } from '#common/SktBase.ts'
import { Label, type Node, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { CultivationTab } from './messages.ts'

/** How far from the middle what is before stands, while there is something after it. */
export const STEP_OFFSET = 110

const CHOSEN_TAB = { frame: 'dk_yxxq_cebian1', color: '#685A40' }
const OTHER_TAB = { frame: 'dk_yxxq_cebian', color: '#DEDAE1' }

/** Without `next` there are no arrows and no second values. */
export function showRises(rows: Node, now: Readonly<ById<number>>, next?: Readonly<ById<number>>): void {
  fillRows(rows, Object.entries(now), (row, [key, value]) => {
    const [name, before, arrow, after] = row.children
    if (!name || !before || !arrow || !after) throw new Error(`"${row.name}" is no attribute row`)
    name.need('', Label).text = AttMgr.attName[key] ?? ''
    before.need('', Label).text = AttMgr.formatValue(key, value)
    arrow.active = after.active = next !== undefined
    after.need('', Label).text = AttMgr.formatValue(key, next?.[key] ?? value)
  })
}

/** At the last step, what is before stands alone in the middle. */
export function showStep(before: Node, arrow: Node, after: Node, goesOn: boolean): void {
  before.x = arrow.x - (goesOn ? STEP_OFFSET : 0)
  arrow.active = after.active = goesOn
}

export function showStarStep(panel: Node, star: number, goesOn: boolean): void {
  GameTool.gubaoStar(panel.need('stars1'), star)
  GameTool.gubaoStar(panel.need('stars2'), star + 1)
  showStep(panel.need('stars1'), panel.need('arrow'), panel.need('stars2'), goesOn)
}

export function showTabs(tabs: Node, chosen: number): void {
  for (const tab of Object.values(CultivationTab)) {
    const { frame, color } = tab === chosen ? CHOSEN_TAB : OTHER_TAB
    tabs.need(`btn${tab}`, Sprite).src = `ui/hero#${frame}`
    tabs.need(`btn${tab}/lb`).color = color
  }
}

/** A `<GrowthButton>` carries a lock until treasures may be cultivated. */
export function showGrowthButton(button: Node, goesOn: boolean): void {
  button.active = goesOn
  button.need('dk_common_lock2').active = !SceneModel.funOpen(Feature.TREASURE_CULTIVATION)
}

export function playGrowthEffect(holder: Node, animation: string): SktBase {
  return holder.add(SktBase.create('effect/uiEft_gubao_lhzl', false, animation))
}
