import { expect, test, vi } from 'vitest'
import { type GuideRow, rows as guides } from '#db/GuideDB.ts'
import { rows as sources } from '#db/ItemsGetWayDB.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideAction, GuideTrigger } from '#managers/guide/kinds.ts'
import { windowName } from '#managers/guide/windows.ts'
import { StepKind } from '#modules/taskguide/StepKind.ts'
import { casesOf, playCase } from '#src/dev/cases.ts'
import { game } from '#test/game.ts'

// Tables name controls by their paths, so renaming a node in a prefab can leave a guide pointing at nothing.
// The paths of the unlock rows are tested with the main screen.

type Path = string[]

const { FORCE_PAUSED, FORCE, HINT, FORCE_ANY_TAP, HINT_WITH_WORDS, PASSING_HINT } = GuideAction
const POINTING: number[] = [FORCE_PAUSED, FORCE, HINT, FORCE_ANY_TAP, HINT_WITH_WORDS, PASSING_HINT]

function pathsOfStep({ time, fun, funparams }: GuideRow): Path[] {
  const half = Math.ceil(funparams.length / 2)
  if (fun === GuideAction.DRAG) return [funparams.slice(0, half), funparams.slice(half)]
  if (fun === GuideAction.FRAME) return [funparams.slice(4, 5)]
  if (fun === GuideAction.FORCE_UNTIL_WINDOW) return [funparams.slice(0, -1)]
  if (!POINTING.includes(fun)) return []
  return time === GuideTrigger.HERO_OPENED ? funparams.map(path => [path]) : [funparams]
}

/** "{}" stands for a slot or a stronghold, "{2}" for a child. */
const pathOfSource = (path: string): Path =>
  path
    .replace('{}', '1')
    .split(/\/?\{(\d+)\}\/?/)
    .filter(Boolean)

const paths: Path[] = [
  ...Object.values(guides).flatMap(pathsOfStep),
  ...Object.values(sources)
    .flatMap(({ guide }) => guide)
    .flatMap(([, kind, path]) => (kind === StepKind.STRIP_BOX ? [] : [pathOfSource(`${path}`)])),
]

const rootOf = ([first = '']: Path) => first.split('/')[0] ?? ''

test.each([...new Set(paths.map(rootOf))])('every path below %s leads to a node', async root => {
  vi.stubEnv('GM_LOGIN', '1')
  let missing = paths.filter(path => rootOf(path) === root)
  const dropFound = () => {
    missing = missing.filter(path => !GuideMgr.getNode(path))
  }
  await game.login({ checkpoint: 102 }, { main: true })
  dropFound()
  // what a window makes while it runs may be there in only one of its cases
  for (const id of Object.values(UIEnums).filter(id => windowName(id).toLowerCase() === root.toLowerCase())) {
    for (const sample of await casesOf(id)) {
      if (!missing.length) break
      await game.login(sample.player, { main: sample.main })
      await playCase(id, sample, game.pass)
      dropFound()
    }
  }
  expect(missing).toEqual([])
})
