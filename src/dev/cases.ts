import { type Node, stage } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { isUIBase, Layer, type WindowId } from '#koru/ui/window.ts'
import type { Sample, Wait } from './sample.ts'
import { makePrefab } from './screens.ts'

const files = import.meta.glob<{ default: readonly Sample[] }>('/assets/prefab/**/*.sample.ts')

/** Seconds in which every entrance and every countdown of a first look ends. */
const REST_SECONDS = 1.5

/** The cases of a prefab that are worth seeing. */
export async function casesOf(id: string): Promise<readonly Sample[]> {
  const file = await files[`/assets/${id}.sample.ts`]?.()
  return file?.default ?? [{ name: 'plain' }]
}

/** Plays a case for the player who is logged in, until its picture is still or its moment has come. Answers its root. */
export async function playCase(id: string, sample: Sample, wait: Wait): Promise<Node> {
  const root = await openCase(id, sample, wait)
  if (sample.moment) {
    await wait(sample.moment)
    return root
  }
  await wait(REST_SECONDS)
  await sample.after?.(root, wait)
  await wait(REST_SECONDS)
  return root
}

/** Opens a case as the game would: a window through its manager, anything else on the canvas. */
async function openCase(id: string, sample: Sample, wait: Wait): Promise<Node> {
  if (id === 'prefab/MainUI' && sample.main) return stage.root.need(Layer.MAIN)
  const root = await makePrefab(id)
  if (!root.components.some(isUIBase)) {
    await sample.open?.(wait)
    return stage.canvas.add(root)
  }
  root.destroy()
  if (sample.open) await sample.open(wait)
  else if (sample.event) UIMgr.dispatch(id as WindowId, sample.event, sample.payload)
  else UIMgr.show(id as WindowId)
  await wait()
  const window = UIMgr.allModuleInstance[id]
  if (!window?.isShow) throw new Error(`${id} did not open`)
  return window.node
}
