import { ScrollView } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Bench, Figure } from '#src/dev/contract.ts'
import { client } from '#test/client.ts'
import { usePlayer } from '#test/player.ts'
import { packDb } from '../scripts/packDb.ts'
import { comparePlayers, RICH_PLAYER, scrollDownAndUp, timed, type Wealth } from './comparePlayers.ts'

const FIRST_HERO = 6000
const FIRST_ITEM = 1e6
/** The list is filled in this time after the opening. */
const OPENING_SECONDS = 0.4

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
function logIn({ heroes, items }: Wealth): void {
  const owned = roles.slice(0, heroes)
  const info = usePlayer({ heroMap: {}, mainHeroList: owned.slice(0, 3).map(({ id }) => id) })
  for (const { id, InitialStar } of owned) {
    info.heroMap[id] = { roleId: id, heroId: id, lv: 1, realmLv: 0, starLv: InitialStar, spSkillId: 11 }
  }
  for (let id = FIRST_ITEM; id < FIRST_ITEM + items; id++) info.itemNumMap[id] = 1
}

/** Milliseconds for the sort, for the opening without it, and for scrolling down and up again. */
async function play(player: Wealth): Promise<number[]> {
  logIn(player)
  const sorts = timed(() => roles.slice(3, player.heroes).sort(SceneModel.heroSort))
  const opens = timed(() => {
    UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', 1)
    client.step(OPENING_SECONDS)
  })
  await client.loaded()
  const list = client.window(UIEnums.HEROLIST).need('herolist/list', ScrollView)
  const scrolls = timed(() => scrollDownAndUp(list))
  // the roster itself refuses to close so soon
  UIBase.prototype.hide.call(UIMgr.allModuleInstance[UIEnums.HEROLIST]!)
  return [sorts, opens - sorts, scrolls]
}

async function run(): Promise<Figure[]> {
  logIn(RICH_PLAYER)
  await client.open(UIEnums.HEROLIST, 'HEROLIST', 1)
  return comparePlayers(play, ({ heroes }) => `the roster of ${heroes} heroes`)
}

export default { name: 'roster', run } satisfies Bench
