import { assets, make, type Node, stage } from '#engine'
import { ResMgr } from '../koru/manager/ResMgr.ts'
import { UIMgr } from '../koru/manager/UIMgr.ts'
import { isUIBase, type WindowId } from '../koru/ui/window.ts'
import type { Clock } from '../render/Clock.ts'
import type { Shot } from './contract.ts'
import { layers } from './layers.ts'
import { login } from './login.ts'
import type { Sample } from './sample.ts'

const samples = import.meta.glob<{ default: readonly Sample[] }>('/assets/prefab/**/*.sample.ts')

/** Time in which every entrance and every countdown of a first look ends. */
const REST = 1.5

/** Shows one case of a prefab's sample data and answers which there are, once the picture is still. */
export async function show(id: string, index: number, clock: Clock): Promise<Shot> {
  ResMgr.init()
  await login()
  layers()
  const file = await samples[`/assets/${id}.sample.ts`]?.()
  const cases: readonly Sample[] = file?.default ?? [{ name: 'plain' }]
  const sample = cases[index]
  if (!sample) throw new Error(`${id} has no case ${index}`)
  const root = await open(id as WindowId, sample)
  clock.step(REST)
  sample.after?.(root)
  await arrived()
  clock.step(REST)
  return { cases: cases.map(one => one.name) }
}

async function open(id: WindowId, sample: Sample): Promise<Node> {
  const prefab = await new Promise<ReturnType<typeof assets.get<'prefab'>>>(done => assets.load('prefab', id, done))
  if (!prefab) throw new Error(`there is no ${id}`)
  const root = make(prefab.data, id)
  const isWindow = root.components.some(isUIBase)
  if (!isWindow) return stage.canvas.add(root)
  root.destroy()
  if (sample.event) UIMgr.dispatch(id, sample.event, sample.payload)
  else UIMgr.show(id)
  await arrived()
  const window = UIMgr.allModuleInstance[id]
  if (!window?.isShow) throw new Error(`${id} did not open`)
  return window.node
}

/** Waits for what is on its way: prefabs, and fonts that the first texts asked for. */
async function arrived(): Promise<void> {
  do await new Promise(resolve => setTimeout(resolve, 20))
  while (Object.keys(UIMgr.loadtime).length)
  await document.fonts.ready
}
