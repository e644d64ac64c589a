/*
 * Shared helpers for the guide tests: they open a sheet of targets inside the main screen, build a
 * step for one of them and find its copy in the guide layer.
 */
import { marks, type Node, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import type { GuideStep, GuideTarget, StepRow } from '#managers/guide/steps.ts'
import { guideHost } from '#src/dev/guides.tsx'
import { client } from '../client.ts'

/** The sheet full of targets, as a window of the main screen. */
export async function openTargets(): Promise<Node> {
  const pop = guideHost().need('pop')
  // Whatever an earlier test left open goes first.
  pop.clear()
  const sheet = await new Promise<Node>(done =>
    ResMgr.loadPrefab('prefab/dev/Guides', prefab => done(ResMgr.instantiatePrefab(prefab))),
  )
  pop.add(sheet)
  client.step(0.1)
  return sheet
}

export const layer = (): Node => stage.root.need('Canvas/MainUI/guide')

export const stepAt = (node: GuideTarget, data: Partial<StepRow> = {}): GuideStep => ({
  node,
  data: { id: 7, group: 3, fun: 2, lb: '点这里', funparams: ['window'], ...data },
})

/** The copy that stands for a target. */
export function copyFor(target: GuideTarget): Node {
  // Matched by identity, so the very object given to the step is needed, for instance the card and
  // not its icon.
  const copy = layer().children.find(node => marks(node).res === target)
  if (!copy) throw new Error('nothing stands for the target')
  return copy
}
