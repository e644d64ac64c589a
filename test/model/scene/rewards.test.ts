/*
 * Feeds modifyRewardData with the forms a reward list can take, together with the server's gain
 * results, and compares the rows it builds. A row holds the item and its count, then the fragments
 * that a repeated copy turned into, then the id of a soul.
 */
import { beforeEach, expect, test } from 'vitest'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult, RewardRow, Rewards } from '#model/scene/rewards.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'

useTables()
beforeEach(() => void usePlayer())

/** Cards of an orange and of a purple hero with their heroes, a treasure's card, a soul, an orange artifact. */
const [HOUYI, houyi, JINGWEI, jingwei, CAULDRON, cauldron] = [91001, 1001, 91003, 1003, 1000101, 101]
const [BELL, bell] = [23001, 1]
const [SOUL, BOW] = [260141, 15001]

// Hero cards are split into rows of one: two of HOUYI give a whole one and one worth 40 fragments,
// and the row says 40 even where the server's answer says 25. A map comes out in ascending order
// of its ids, because JavaScript enumerates integer keys that way.
test.each<
  [name: string, rewards: Rewards | null | undefined, result: GainResult | null | undefined, rows: RewardRow[]]
>([
  ['null from the server', null, null, []],
  [
    'pairs',
    [
      [3, '100'],
      [HOUYI, 2],
    ],
    undefined,
    [
      [3, '100'],
      [HOUYI, 1],
      [HOUYI, 1, 40],
    ],
  ],
  [
    'a map in the order of the items',
    { [HOUYI]: 1, 4: 5 },
    undefined,
    [
      [4, 5],
      [HOUYI, 1],
    ],
  ],
  [
    'maps of one item, one of them unknown',
    [{ 4: 5 }, { 999999: 1 }, { 3: 7 }],
    undefined,
    [
      [4, 5],
      [3, 7],
    ],
  ],
  [
    'a hero whom the player had',
    [[HOUYI, 1]],
    { addHeroRetList: [{ roleId: houyi, additemNumMap: { 31001: 25 } }] },
    [[HOUYI, 1, 40]],
  ],
  [
    'the first copy of what is new as itself, and the second as fragments',
    [
      [JINGWEI, 2],
      [BELL, 2],
    ],
    {
      addHeroRetList: [{ roleId: jingwei }, { roleId: jingwei, additemNumMap: { 31003: 20 } }],
      addActiveGubaoResultList: [{ id: bell, addActiveGubao: {} }, { id: bell }],
    },
    [
      [JINGWEI, 1],
      [JINGWEI, 1, expect.any(Number)],
      [BELL, 1],
      [BELL, 1, expect.any(Number)],
    ],
  ],
  [
    'souls by the id of each, as many as came',
    [[SOUL, 3]],
    { addSoulResultList: [{ soul: { id: 7, itemId: SOUL } }, { soul: { id: 8, itemId: SOUL } }] },
    [
      [SOUL, 1, 0, 7],
      [SOUL, 1, 0, 8],
    ],
  ],
  ['souls alone', undefined, { addSoulResultList: [{ soul: { id: 7, itemId: SOUL } }] }, [[SOUL, 1, 0, 7]]],
])('shows %s', (_, rewards, result, rows) => {
  expect(SceneModel.modifyRewardData(rewards, result).rewardList).toEqual(rows)
})

test('what is new gets a window of its own: orange heroes and artifacts, and treasures', () => {
  const data = SceneModel.modifyRewardData([], {
    addHeroRetList: [{ roleId: houyi }, { roleId: jingwei }],
    addGubaoResultList: [{ id: cauldron, addGubao: { id: cauldron } }, { id: 103 }],
    addActiveGubaoResultList: [{ id: 1, addActiveGubao: {} }],
    addFirstItemIdList: [BOW, 3],
  })
  // Jingwei stays out of the list because that hero is purple, and item 3 is dropped too. Entry
  // 103 has no addGubao, so it does not count as new and is listed under its card's id, 1000103.
  expect(data).toMatchObject({
    newHeroList: [houyi],
    newGubaoList: [cauldron],
    newActiveGubaoList: [1],
    newWeaponList: [BOW],
    fromDebris: [1000103],
  })
})

test('a second list goes on where the first one ended', () => {
  const data = SceneModel.modifyRewardData([[JINGWEI, 1]], {}, [
    [JINGWEI, 1],
    [CAULDRON, 1],
  ])
  // The first list has already used up the new copy of JINGWEI, so this one turns into fragments,
  // while CAULDRON appears for the first time and stays whole.
  expect(data.specialRewardList).toEqual([
    [JINGWEI, 1, expect.any(Number)],
    [CAULDRON, 1],
  ])
})
