import { expect, test } from 'vitest'
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { seeded } from '#server/chance.ts'
import { game } from '#test/game.ts'
import { fight } from './fight.ts'

/** Hunter, mage and healer, who keep much the same distance. */
const TEAM = [1001, 1005, 1007]

async function start(): Promise<void> {
  await game.login({ level: 40, checkpoint: 206, heroes: TEAM, heroLevel: 25 }, { main: true })
  Math.random = seeded(7)
  await fight.start({ auto: true, heroes: TEAM })
}

/** Plays to the result, and tells where everybody stood and how he was. `shown` moves where they show. */
async function course(shown?: { shift: number; lift: number }): Promise<number[][]> {
  const moments: number[][] = []
  await fight.until(() => {
    const fighters = [...fight.heroes, ...fight.enemies]
    moments.push(fighters.flatMap(({ x, y, vo }) => [x, y, vo.curHp]))
    for (const fighter of fighters) Object.assign(fighter, shown)
    return UIMgr.isShow(UIEnums.NEWRESULT)
  })
  return moments
}

/** How high the heroes show on the screen, in the order in which they are drawn. */
function heights(): number[] {
  const heroes = new Set<Node>(fight.heroes)
  return fight.game._scene.left.drawOrder.filter(node => heroes.has(node)).map(hero => hero.toWorld().y)
}

const fromBackToFront = (all: readonly number[]) => [...new Set(all)].sort((one, other) => other - one)

test('heroes show one behind the other with their bars, and fight the same wherever they show', async () => {
  await start()
  await fight.untilContact()
  expect(heights()).toHaveLength(TEAM.length)
  expect(heights()).toEqual(fromBackToFront(heights()))
  for (const hero of fight.heroes) {
    const { bar } = hero.health
    expect(bar!.toWorld().y - hero.toWorld().y).toBeCloseTo(bar!.y - hero.y)
  }
  const asShown = await course()
  await start()
  await fight.untilContact()
  expect(await course({ shift: 300, lift: 200 })).toEqual(asShown)
})

test('a hero who is brought back stands behind and before the same ones as in the beginning', async () => {
  await start()
  await fight.untilContact()
  const shown = heights()
  for (const hero of fight.heroes) {
    hero.vo.curHp = 0
    hero.updateHp()
    fight.game.relifeHero(fight.heroes.find(one => one !== hero)!, 1, 5000)
    expect(heights()).toEqual(shown)
  }
})
