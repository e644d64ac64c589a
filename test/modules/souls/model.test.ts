/*
 * Tests how the client's model filters, sorts, chooses and foretells souls. The ids from withSouls
 * stand in the order of the wishes, so expectations are written as indices and translated to ids.
 */
import { expect, test } from 'vitest'
import { newFilter, type SoulFilterRecord } from '#modules/HeroSoul/lists.ts'
import { suiteEffectText } from '#modules/HeroSoul/looks.ts'
import { forecast } from '#modules/HeroSoul/rules.ts'
import { SoulModel } from '#modules/HeroSoul/SoulModel.ts'
import { HOUYI, KUAFU, PENDING, type Wanted, wholeSuite } from './fixture.ts'
import { saved, withSouls } from './play.ts'

test('each condition of a filter leaves out its own souls', async () => {
  const ids = await withSouls([
    { wearer: HOUYI },
    { wearer: KUAFU },
    { quality: 3, born: 1, set: { resetSubAttrList: [], attr: 'def', subAttrMap: { crit: 0 } } },
    { suite: 3, slot: 2, set: { ...PENDING, subAttrMap: { crit: 0, hit: 1 } } },
  ])
  // The numbers are indices into the four souls above. Worn souls are left out by default; with
  // HOUYI's id just his own stay hidden, while the one KUAFU wears is offered. Two sub attributes
  // must both be present, so soul 2 with crit alone fails.
  const cases: [Partial<SoulFilterRecord>, number[]][] = [
    [{}, [2, 3]],
    [{ isUseHero: true, roleId: HOUYI }, [1, 2, 3]],
    [{ fQuality: 3 }, [2]],
    [{ initAttrNum: [0, 1] }, [2]],
    [{ soulType: [2] }, [3]],
    [{ suite: [3] }, [3]],
    [{ mainAttr: 'def' }, [2]],
    [{ subAttrList: ['crit', 'hit'] }, [3]],
    [{ refine: true }, [2]],
  ]
  for (const [given, passing] of cases) {
    expect(SoulModel.filter(newFilter(given), [99]), JSON.stringify(given)).toEqual(passing.map(k => ids[k]))
  }
})

test('souls are sorted by quality, level or age, in either direction', async () => {
  const ids = await withSouls([
    { slot: 4, set: { addTime: 3 } },
    { slot: 1, set: { addTime: 1 } },
    { quality: 2, lv: 5, set: { addTime: 2 } },
  ])
  // Writes the order as indices: '102' puts the two of quality 5 first, slot 1 before slot 4. A
  // key such as 'size' leaves the order as it was.
  const order = (key: string, reverse = false) => {
    const sorted = [...ids]
    SoulModel.sort(sorted, key, reverse)
    return sorted.map(id => ids.indexOf(id)).join('')
  }
  expect([order('quality'), order('quality', true), order('lv'), order('time'), order('size')]).toEqual([
    '102',
    '201',
    '210',
    '021',
    '012',
  ])
})

// Equal suites go by number and not by position, so suite 2 wins although it was given second.
// Without a suite, born 3 beats level 9 for slot 2, and the answer lists slot 1 first.
test.each<[string, Wanted[], number[]]>([
  [
    'the recommended suite, even beside a better one',
    [...wholeSuite(1), ...wholeSuite(9, { quality: 1 })],
    [4, 5, 6, 7],
  ],
  ['of two other suites the better', [...wholeSuite(2, { quality: 4 }), ...wholeSuite(4)], [2, 3]],
  ['of two equal suites the first', [...wholeSuite(4), ...wholeSuite(2)], [2, 3]],
  [
    'without a suite the best of each slot',
    [{ slot: 2, born: 2, lv: 9 }, { suite: 3, slot: 2, born: 3 }, { slot: 1 }],
    [2, 1],
  ],
  ['his own souls, but not those of others', [{ wearer: KUAFU }, { slot: 2, wearer: HOUYI }], [1]],
])('one key chooses %s', async (_, souls, chosen) => {
  const ids = await withSouls(souls)
  expect(SoulModel.getOneWear(HOUYI)).toEqual(chosen.map(k => ids[k]))
})

test('what levels do to sub attributes is foretold within each quality’s limit', async () => {
  const souls = (await withSouls([{ born: 2 }, { quality: 2, born: 3, lv: 3 }, { quality: 1, born: 0 }])).map(saved)
  expect(souls.map(SoulModel.soulSubAttrMaxNum)).toEqual([4, 4, 1])
  expect([2, 3, 4].map(row => SoulModel.soulSubArrUnlockCondition(souls[0]!, row))).toEqual([0, 3, 6])
  expect([SoulModel.soulEnhancemaxChang(souls.slice(1, 2)), SoulModel.soulEnhancemaxChang([])]).toEqual([[6], []])
  // Levels 3, 6 and 9 bring a step each: the first two fill the places up to four, the third
  // enhances.
  expect(forecast(souls.slice(0, 1), 9)).toEqual({ gained: 2, enhanced: 1 })
  // Up to 15 the first soul gains 2 and enhances 3. The second already has its four at level 3 and
  // enhances once more at 6. The third, of quality 1, gains its single attribute. Together that is
  // 3 gained and 4 enhanced.
  expect(forecast(souls, 15)).toEqual({ gained: 3, enhanced: 4 })
})

test('a suite tells the effect of the quality that is asked for', async () => {
  await withSouls([])
  expect([suiteEffectText(1, 1), suiteEffectText(1, 6)]).toEqual(['生命提高2%', '生命提高12%'])
  expect([suiteEffectText(2, 1), suiteEffectText(2, 6)]).toEqual([
    expect.stringContaining('20%'),
    expect.stringContaining('80%'),
  ])
})
