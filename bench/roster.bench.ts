import { ScrollView, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Bench, Figure } from '#src/dev/contract.ts'
import { client } from '#test/client.ts'
import { usePlayer } from '#test/player.ts'
import { packDb } from '../scripts/packDb.ts'

const PLAYERS = [
  { heroes: 20, items: 100 },
  { heroes: 200, items: 3000 },
] as const
const FIRST_HERO = 6000
const FIRST_ITEM = 1e6
const REPEATS = 30
/** The list is filled in this time after the opening. */
const OPENING_SECONDS = 0.4
/** As far as the short list goes. */
const SCROLL = { frames: 100, step: 11 }

client.begin()
DBMgr.parse(packDb())
const { data } = DBMgr
const patterns = Object.values(data.RoleDB).filter(({ objectType }) => objectType === 1)
const roles = Array.from({ length: 200 }, (_, n) => ({ ...patterns[n % patterns.length]!, id: FIRST_HERO + n }))
for (const role of roles) {
  data.RoleDB[role.id] = role
  data.atlasDB[role.id] = { ...Object.values(data.atlasDB)[0]!, id: role.id, heroId: role.id }
}
for (let id = FIRST_ITEM; id < FIRST_ITEM + 3000; id++) data.itemsDB[id] = { ...data.itemsDB[20500]!, id }

/** He has nothing to do for any hero, so that the badges have to look at all of them. */
function logIn({ heroes, items }: (typeof PLAYERS)[number]): void {
  const owned = roles.slice(0, heroes)
  const info = usePlayer({ heroMap: {}, mainHeroList: owned.slice(0, 3).map(({ id }) => id) })
  for (const { id, InitialStar } of owned) {
    info.heroMap[id] = { roleId: id, heroId: id, lv: 1, realmLv: 0, starLv: InitialStar, spSkillId: 11 }
  }
  for (let id = FIRST_ITEM; id < FIRST_ITEM + items; id++) info.itemNumMap[id] = 1
}

function timed(act: () => void): number {
  const start = performance.now()
  act()
  return performance.now() - start
}

/** Milliseconds for the sort, for the opening without it, and for scrolling down and up again. */
async function play(player: (typeof PLAYERS)[number]): Promise<number[]> {
  logIn(player)
  const sorts = timed(() => roles.slice(3, player.heroes).sort(SceneModel.heroSort))
  const opens = timed(() => {
    UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', 1)
    client.step(OPENING_SECONDS)
  })
  await client.loaded()
  const list = client.window(UIEnums.HEROLIST).need('herolist/list', ScrollView)
  const scrolls = timed(() => {
    for (let frame = 0; frame <= SCROLL.frames; frame++) {
      list.scrollTo({ y: SCROLL.step * Math.min(frame, SCROLL.frames - frame) })
      stage.step()
    }
  })
  // the roster itself refuses to close so soon
  UIBase.prototype.hide.call(UIMgr.allModuleInstance[UIEnums.HEROLIST]!)
  return [sorts, opens - sorts, scrolls]
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!

async function run(): Promise<Figure[]> {
  logIn(PLAYERS[1])
  await client.open(UIEnums.HEROLIST, 'HEROLIST', 1)
  const plays: number[][][] = [[], []]
  // the two players take turns, so that whatever else the machine does meets both
  for (let n = 0; n < REPEATS; n++) {
    for (const [k, player] of PLAYERS.entries()) {
      // the first opening only makes or ends the cells by which he differs from the other one
      await play(player)
      plays[k]!.push(await play(player))
    }
  }
  return ['sorts', 'opens', 'scrolls'].flatMap((act, n) =>
    PLAYERS.map(({ heroes }, k) => ({
      what: `the roster of ${heroes} heroes ${act}`,
      value: median(plays[k]!.map(times => times[n]!)),
      unit: `ms (${act})`,
    })),
  )
}

export default { name: 'roster', run } satisfies Bench
