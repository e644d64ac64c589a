import type { GuideRow } from '#db/GuideDB.ts'
import { FORCED_CHAIN, GuideAction, GuideSave, GuideTrigger } from '#managers/guide/kinds.ts'
import type { Num } from '#types'

// A guide is written as a list of steps; `forcedRows` and `sideRows` give them their ids, groups and saving points.

export type Step = Partial<GuideRow> & Pick<GuideRow, 'fun'>

export interface Guide {
  name: string
  steps: Step[]
}

/** A node's path, as `GuideMgr.getNode` reads it. */
type Path = string | readonly string[]

const pointing =
  (fun: GuideAction) =>
  (path: Path, lb = ''): Step => ({ fun, funparams: [path].flat(), lb })

/** The screen darkens, and only the node can be tapped. */
export const tap = pointing(GuideAction.FORCE)
/** The screen darkens around the node, and any tap goes on; it reaches the node too. */
export const look = pointing(GuideAction.FORCE_ANY_TAP)
/** A ring and words at the node, which the player may ignore; passed when he taps it. */
export const hint = pointing(GuideAction.HINT_WITH_WORDS)

/** Any other action, with its parameters. */
export const act = (fun: GuideAction, funparams: readonly Num[] = [], lb = ''): Step => ({
  fun,
  funparams: funparams.map(String),
  lb,
})

/** Makes a step wait for a moment, in place of following the step before it at once: `when(WINDOW_READY, 'Hero')(tap(…))`. */
export const when =
  (time: GuideTrigger, ...params: Num[]) =>
  (step: Step): Step => ({ ...step, time, params: params.map(String) })

export const after = (ms: number) => when(GuideTrigger.AFTER_DELAY, ms)

/** Places a step's words, counted from the middle of the screen, where they would cover what is worth seeing. */
export const wordsAt =
  (...coordinates: [x: number, y: number]) =>
  <S extends object>(step: S): S => ({ ...step, coordinates })
/** The same in the formation editor. */
export const aboveHeroes = wordsAt(340, 130)

/** Progress is saved when this step has passed, not only after the guide's last one: for a step that spends something. */
export const saving = (step: Step): Step => ({ ...step, end: GuideSave.WHEN_PASSED })

/** Marks words in what a step says. */
export const stress = (words: string) => `<color=#c03a2b>${words}</c>`

function guideRows({ name, steps }: Guide, firstId: number, group: number, type: number): GuideRow[] {
  const plain = { name, group, type, time: GuideTrigger.AT_ONCE, params: [], funparams: [], lb: '', sound: '' }
  const savesEarlier = steps.some(({ end }) => end)
  return steps.map((step, index) => {
    const end = index === steps.length - 1 && !savesEarlier ? GuideSave.WHEN_PASSED : GuideSave.NEVER
    return { id: firstId + index, ...plain, end, ...step }
  })
}

/** The forced tutorial; each guide is one of its groups. */
export function forcedRows(groups: readonly Guide[]): GuideRow[] {
  const rows: GuideRow[] = []
  for (const [index, group] of groups.entries())
    rows.push(...guideRows(group, rows.length + 1, index + 1, FORCED_CHAIN))
  return rows
}

/** A side guide. Devices store its `type` once it is finished, so it must never be given to another one. */
export const sideRows = (type: number, guide: Guide): GuideRow[] => guideRows(guide, 1000 + 20 * type + 1, 0, type)
