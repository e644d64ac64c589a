import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { middle } from '#src/dev/nodes.ts'
import { lineage } from '#src/engine/lineage.ts'
import { game } from '#test/game.ts'
import { scrollTowards, stuck, touch } from './finger.ts'
import { followGuidance, followHint } from './guidance.ts'
import {
  cellsOf,
  controlsIn,
  isInReach,
  main,
  openWindows,
  seen,
  type Target,
  touchedAt,
  type Window,
  windowOf,
} from './screen.ts'

// How the player gets around: he closes what lies in his way, scrolls to what is out of sight, and waits for what is coming.

/** Seconds that he tries one thing, not counting stories and guides. */
const ATTEMPT_TIMEOUT_SECONDS = 40
/** No story or guide has so many steps. */
const MAX_GUIDED_STEPS = 400
/** Seconds for which the main screen has to stay clear: popups and guides come with a delay. */
const CALM_SECONDS = 1.2
const GLANCE_SECONDS = 0.2
const WAY_OUT = /close|back|fanhui|guanbi|btnConfirm$/i
const CORNER = { x: 4, y: 4 }
/** Windows that are left by another button than a cross, an arrow or the ground around them. */
const EXITS: Partial<Record<string, string>> = {
  [UIEnums.CONFIRMTIP]: 'pulic_btn_yellow',
  [UIEnums.SUMMON]: 'title/btn',
  [UIEnums.GUIXU]: 'title/btn_pulic_houtui',
  [UIEnums.SUMMONRESULT]: 'btn1',
  [UIEnums.COMPETITIONCARD]: 'btn',
  [UIEnums.CELEBRATIONSIGNIN]: 'btn_yxzl_guanbi',
  [UIEnums.CELEBRATIONCHALLENGE]: 'tiitle/btn_kaifuqindian',
}

const glance = () => game.pass(GLANCE_SECONDS)

/** Repeats a step until its end is reached. Stories and guides go first. */
export async function persist(
  what: string,
  isDone: () => unknown,
  step: () => Promise<void>,
  seconds = ATTEMPT_TIMEOUT_SECONDS,
): Promise<void> {
  let deadline = game.now + seconds * SECOND_MS
  for (let guided = 0; game.now < deadline && guided < MAX_GUIDED_STEPS; ) {
    if (await followGuidance()) {
      guided++
      deadline = game.now + seconds * SECOND_MS
    } else if (isDone()) return
    else await step()
  }
  throw stuck(`The player can't ${what}`)
}

export const waitFor = (isThere: () => unknown, seconds?: number) =>
  persist(`wait for ${isThere}`, isThere, glance, seconds)

/** Taps these one after the other. */
export async function tap(...targets: Target[]): Promise<void> {
  for (const target of targets) {
    await persist(
      `reach ${target}`,
      () => isInReach(seen(target)),
      () => makeWayTo(seen(target)),
    )
    await touch(seen(target)!)
  }
}

/** The same for paths in one window. */
export const tapIn = (window: string, ...paths: string[]) => tap(...paths.map(path => `${window}:${path}`))

export async function tapIfShown(target: Target): Promise<void> {
  if (seen(target)) await tap(target)
}

export const tapWhileShown = (target: Target) =>
  persist(
    `be done with ${target}`,
    () => !seen(target),
    () => tap(target),
  )

/** Taps a control that only shows once the popups before it are closed. These windows stay open meanwhile. */
export async function tapPastPopups(target: Target, staying: readonly string[]): Promise<void> {
  const closePopup = ([front] = openWindows()) => (front && !staying.includes(front.id) ? close(front) : glance())
  await persist(`see ${target}`, () => seen(target), closePopup)
  await tap(target)
}

/** Scrolls down a list until he sees the cell that he wants. Lists reuse their cells, so the answer is a look for it. */
export async function findIn(list: string, isWanted: (cell: Node) => unknown): Promise<() => Node | undefined> {
  const look = () => cellsOf(list).find(isWanted)
  await persist(`find ${isWanted} in ${list}`, look, () => makeWayTo(cellsOf(list).at(-1)))
  return look
}

async function makeWayTo(node: Node | undefined): Promise<void> {
  if (!node) return glance()
  const cover = windowOf(touchedAt(middle(node)))
  const [front] = openWindows()
  if (front && cover && cover.id !== windowOf(node)?.id) await close(front)
  else if (!(await scrollTowards(node))) await glance()
}

/** Tries its way out once. */
export async function close({ id, node }: Window): Promise<void> {
  const exit = controlsIn(node).findLast(one => (EXITS[id] ? one === node.find(EXITS[id]) : WAY_OUT.test(one.name)))
  if (exit) await touch(exit)
  else if (lineage(touchedAt(CORNER)).includes(node)) await touch(CORNER)
  else await glance()
}

/** Follows the hints and closes whatever has come up over a window, or over the main screen, until all stays calm. */
export async function returnTo(window?: string): Promise<void> {
  let calmGlances = 0
  const clear = async () => {
    const [front] = openWindows()
    const isCalm = front?.id === window && !SceneModel.funopenshow
    calmGlances = isCalm ? calmGlances + 1 : 0
    if (await followHint()) calmGlances = 0
    else await (front && front.id !== window ? close(front) : glance())
  }
  await persist(`return to ${window ?? 'the main screen'}`, () => calmGlances * GLANCE_SECONDS >= CALM_SECONDS, clear)
}

export async function goHome(): Promise<void> {
  if (openWindows().length || SceneModel.funopenshow) await returnTo()
}

/** Goes back to the main screen, and there to the city or the idle strip. */
export async function goTo(view: 'city' | 'strip'): Promise<void> {
  await goHome()
  if (Boolean(seen(main('bottom/btnfight'))) !== (view === 'strip')) await tap(main('bottom/right/change'))
}

/** Taps a button that both views of the main screen have. */
export async function enter(button: string): Promise<void> {
  await goHome()
  await tap(main(button))
}
