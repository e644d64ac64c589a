import { expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { Http } from '#koru/net/Http.ts'
import { type Poster, popups } from '#managers/loginpop/popups.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()
usePlayer()

test('a poster comes until the player wants no more of it today', async () => {
  const poster: Poster = { id: 1, url: '', startTime: 0, endTime: Number.MAX_SAFE_INTEGER }
  vi.spyOn(Http, 'send').mockImplementation((_, __, hear = () => {}) => void Reflect.apply(hear, undefined, [poster]))
  vi.spyOn(SceneModel, 'funOpen').mockReturnValue(true)
  const isDue = async () => Boolean(await popups.find(({ window }) => window === UIEnums.ACTIVITYGRAPH)?.check())
  const seen: boolean[] = []
  for (const ticks of [0, 1]) {
    const window = await client.open(UIEnums.ACTIVITYGRAPH, 'ACTIVITYGRAPH', poster)
    for (let k = 0; k < ticks; k++) client.tap(window.need('gou'))
    client.tap(window.need('pulic_btn_close3'))
    seen.push(await isDue())
  }
  UserModel.instance.servertime += 86_400_000
  expect([...seen, await isDue()]).toEqual([true, false, true])
})
