import { UnforceGuide } from '#common/UnforceGuide.ts'
import { marks, type Node, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { middle } from '#src/dev/nodes.ts'
import { game } from '#test/game.ts'
import { BEAT, drag, touch } from './finger.ts'
import { controlsIn, descendants, MAIN_SCREEN, main, openWindows, seen } from './screen.ts'

// The player reads every story and does whatever a guide asks. He knows no row of either, only what they put on the screen.

const STORIES: readonly string[] = [UIEnums.PLOT, UIEnums.SUBPLOT]
/** These would cut a story short. */
const SHORTCUTS = ['pass', 'auto']
const centre = () => ({ x: stage.width / 2, y: stage.height / 2 })

/** Takes the next step of the story or guide that holds the screen. False where none does. */
export async function followGuidance(): Promise<boolean> {
  const story = openWindows().find(({ id }) => STORIES.includes(id))
  const layer = seen(main('guide'))
  const editorsHand = seen(`${UIEnums.NEWEMBATTLE}:guide/shou`)
  const signature = seen(`${UIEnums.RENAME}:rename/btn`)
  if (signature) await touch(signature)
  else if (story) await readOn(story.node)
  else if (layer && seen(main('guide/blackBg'))) await obey(layer)
  else if (seen(main('RectGuide'))) await touch(centre())
  else if (editorsHand) await touch(editorsHand.toWorld())
  else return false
  return true
}

/** Takes the first choice that is offered, or else taps the scene. */
async function readOn(story: Node): Promise<void> {
  const choice = controlsIn(story).find(({ name }) => name !== 'bg' && !SHORTCUTS.includes(name))
  await touch(choice ?? centre())
}

/** A forced step shows copies of its targets over the cover. Of two, the first is dragged if it hears moves. */
async function obey(layer: Node): Promise<void> {
  const [target, goal] = descendants(layer).filter(node => marks(node).res)
  if (!target) await game.pass(BEAT)
  else if (goal && target.hears('touchmove')) await drag(middle(target), middle(goal))
  else await touch(target)
}

/** Taps where the ring of a hint lies, if a finger gets through there. */
export async function followHint(): Promise<boolean> {
  const ring = seen(MAIN_SCREEN)?.children.find(node => node instanceof UnforceGuide && node.opacity > 0)
  if (!ring) return false
  await touch(ring.toWorld())
  return !ring.valid
}
