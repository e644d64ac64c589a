import { UnforceGuide } from '#common/UnforceGuide.ts'
import { type Point, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ledTo } from '#src/dev/follow.ts'
import { touch } from './finger.ts'
import { MAIN_SCREEN, main, seen } from './screen.ts'

// The player reads every story and does whatever a guide asks. He knows no row of either, only what they put on the screen.

/** Seconds that he takes in what a hint has led him to; the guide's next step comes meanwhile. */
const LOOK_AROUND = 1.5

/** Side stories and a guide's frame go on at any tap; the formation editor has a hand of its own. */
function sideLead(): Point | undefined {
  const takesAnyTap = seen(`${UIEnums.SUBPLOT}:bg`) ?? seen(main('RectGuide'))
  return takesAnyTap
    ? { x: stage.width / 2, y: stage.height / 2 }
    : seen(`${UIEnums.NEWEMBATTLE}:guide/shou`)?.toWorld()
}

/** Takes the next step of the story or guide that holds the screen. False where none does. */
export async function followGuidance(): Promise<boolean> {
  const point = ledTo() ?? sideLead()
  if (point) await touch(point)
  return point !== undefined
}

/** Taps where the ring of a hint lies, if a finger gets through to its target. */
export async function followHint(): Promise<boolean> {
  const ring = seen(MAIN_SCREEN)?.children.find(node => node instanceof UnforceGuide && node.opacity > 0)
  if (!ring) return false
  await touch(ring.toWorld(), LOOK_AROUND)
  return !ring.valid
}
