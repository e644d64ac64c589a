import { assets, make, type Node, stage } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { isUIBase, type WindowId } from '#koru/ui/window.ts'
import type { Sample } from './sample.ts'

const files = import.meta.glob<{ default: readonly Sample[] }>('/assets/prefab/**/*.sample.ts')

/** The prefabs that have sample data. */
export const sampleIds = Object.keys(files).map(file => file.slice('/assets/'.length, -'.sample.ts'.length))

/** The cases of a prefab that are worth seeing. */
export async function casesOf(id: string): Promise<readonly Sample[]> {
  const file = await files[`/assets/${id}.sample.ts`]?.()
  return file?.default ?? [{ name: 'plain' }]
}

/** Opens a case as the game would: a window through its manager, anything else on the canvas. */
export async function openCase(id: string, sample: Sample, arrived: () => Promise<void>): Promise<Node> {
  const prefab = await new Promise<ReturnType<typeof assets.get<'prefab'>>>(done => assets.load('prefab', id, done))
  if (!prefab) throw new Error(`there is no ${id}`)
  const root = make(prefab.data, id)
  if (!root.components.some(isUIBase)) return stage.canvas.add(root)
  root.destroy()
  if (sample.event) UIMgr.dispatch(id as WindowId, sample.event, sample.payload)
  else UIMgr.show(id as WindowId)
  await arrived()
  const window = UIMgr.allModuleInstance[id]
  if (!window?.isShow) throw new Error(`${id} did not open`)
  return window.node
}
