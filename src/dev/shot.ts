import { Http } from '#koru/net/Http.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Clock } from '../render/Clock.ts'
import { pools } from '../render/Pool.ts'
import { picturesAreComing, picturesLoaded } from '../render/pictures.ts'
import { casesOf, playCase } from './cases.ts'
import type { Shot } from './contract.ts'
import { enter } from './enter.ts'
import { forgetLogin, logout } from './login.ts'
import { quiet, wait } from './traffic.ts'

/** Shows one case of a prefab's sample data and answers which there are, once the picture is still. */
export async function show(id: string, index: number, clock: Clock): Promise<Shot> {
  const cases = await casesOf(id)
  const sample = cases[index]
  if (!sample) throw new Error(`${id} has no case ${index}`)
  await enter(sample.player, sample.main ?? false)
  await playCase(id, sample, wait)
  await draw(clock)
  await leaveGuild()
  return { cases: cases.map(one => one.name) }
}

/** The same once more, for a new player on a device that has stored nothing. A new page takes several times as long. */
export async function showNext(id: string, index: number, clock: Clock): Promise<Shot> {
  logout()
  forgetLogin()
  localStorage.clear()
  return show(id, index, clock)
}

/** Guilds are small, and a run through all prefabs has hundreds of players. What is drawn stays as it is. */
async function leaveGuild(): Promise<void> {
  if (!UserModel.instance.guildMember) return
  Http.send(12514, {}, undefined, 0, () => {})
  await quiet()
}

/** The first drawing asks for fonts and pictures, the next one has them, unless the screen was painted anew meanwhile. */
export async function draw(clock: Clock): Promise<void> {
  clock.step(0)
  await document.fonts.ready
  do {
    await picturesLoaded()
    clock.step(0)
  } while (picturesAreComing())
}

export const textureCount = (): number => pools.size
