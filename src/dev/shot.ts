import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Clock } from '../render/Clock.ts'
import { picturesLoaded } from '../render/pictures.ts'
import { casesOf, openCase } from './cases.ts'
import type { Shot } from './contract.ts'
import { layers } from './layers.ts'
import { login } from './login.ts'

/** Time in which every entrance and every countdown of a first look ends. */
const REST = 1.5

/** Shows one case of a prefab's sample data and answers which there are, once the picture is still. */
export async function show(id: string, index: number, clock: Clock): Promise<Shot> {
  ResMgr.init()
  await login(location.origin)
  layers()
  const cases = await casesOf(id)
  const sample = cases[index]
  if (!sample) throw new Error(`${id} has no case ${index}`)
  const root = await openCase(id, sample, arrived)
  clock.step(REST)
  sample.after?.(root)
  await arrived()
  clock.step(REST)
  await picturesLoaded()
  clock.step(0)
  return { cases: cases.map(one => one.name) }
}

/** Waits for what is on its way: prefabs, and fonts that the first texts asked for. */
async function arrived(): Promise<void> {
  do await new Promise(resolve => setTimeout(resolve, 20))
  while (Object.keys(UIMgr.loadtime).length)
  await document.fonts.ready
}
