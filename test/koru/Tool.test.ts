/*
 * Checks the helpers of `Tool`: a table of finished calls for numbers, times, lists and geometry,
 * then single tests for what needs a figure, the item tables or a moving node. The table compares
 * with `toEqual`, so a number and a numeric string are told apart there.
 */
import { expect, test, vi } from 'vitest'
import { Node, parseSpine, SpriteFrame, stage } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { packDb } from '../../scripts/packDb.ts'

// `formatNum` rounds and `formatNumFloor` cuts off: 25000 becomes `3万`, but 19999 only `1万`. The
// unit is chosen before rounding, so 99995000 is 9999.5万 and ends as `10000万`, not as 1亿.
// `timeTransitionString` drops whole days: 90061 seconds are a day and 3661 seconds, of which
// `01:01:01` is left.
test.each<[made: unknown, wanted: unknown]>([
  [Tool.formatNum(9999), '9999'],
  [Tool.formatNum(12345, 1), '1.2万'],
  [Tool.formatNum(25000), '3万'],
  [Tool.formatNum(10050, 2), '1.01万'],
  [Tool.formatNum(120000, 2), '12万'],
  [Tool.formatNum(99995000), '10000万'],
  [Tool.formatNum(123456789, 2), '1.23亿'],
  [Tool.formatNum('3e12'), '3兆'],
  [Tool.formatNumFloor(19999), '1万'],
  [Tool.formatNumFloor(19999, 1), '1.9万'],
  [Tool.formatNumFloor(2e16), '2京'],
  [
    [0, 9, 10, 15, 20, 40, 99, 100].map(Tool.numberToChinese),
    ['零', '九', '十', '十五', '二十', '四十', '九十九', '100'],
  ],
  [Tool.timeTransitionString(90061), '01:01:01'],
  [Tool.timeTransitionString(-1), '00:00:00'],
  [Tool.timeTransitionString1(6005), '100:05'],
  [Tool.formatDate(90061000), '1天01时'],
  [Tool.formatDate(3661000), '01:01:01'],
  [Tool.formatName('齐天大圣孙悟空'), '齐天大圣孙...'],
  [
    Tool.formatReward('1001:5&1002:1'),
    [
      ['1001', '5'],
      ['1002', '1'],
    ],
  ],
  [
    Tool.str2Array('[a,b][c,d]'),
    [
      ['a', 'b'],
      ['c', 'd'],
    ],
  ],
  [Tool.str2Array('[5]'), [['5']]],
  [Tool.str2Array(''), []],
  [
    Tool.mergeSameItems([
      [1001, '5'],
      [1002, 1],
      [1001, 3],
    ]),
    [
      [1001, 8],
      [1002, 1],
    ],
  ],
  [
    Tool.mergeSameItems({ 1002: 1, 1001: 8 }),
    [
      ['1001', 8],
      ['1002', 1],
    ],
  ],
  [Tool.getArrayIntervalIndex(5, [9, 1, 5]), 1],
  [Tool.getTowBezierPointList(1, { x: 100, y: 0 }, { x: 300, y: 0 }, 50)[1], { x: 200, y: 50 }],
  [Tool.getTwoPointAngle({ x: 1, y: 1 }, { x: 1, y: 5 }), 90],
])('%j is %j', (made, wanted) => expect(made).toEqual(wanted))

test("a figure's picture is found by skin and slot", () => {
  const slot = ['head', 'sword'].map(name => ({ name, parent: 'root' }))
  // Both skins fill the same slot with pictures of different names, so a mix-up of skins would
  // show. Neither has anything in `head`.
  const skin = ['day', 'night'].map(name => ({
    name,
    slot: [{ name: 'sword', display: [{ name: `sword of ${name}` }] }],
  }))
  const file = { armature: [{ bone: [{ name: 'root' }], slot, skin }] }
  const figure = parseSpine(file, 'figure', name => new SpriteFrame(name, { width: 1, height: 1 }))
  expect(Tool.getSpineAttachment(figure, 'night', 'sword')?.name).toBe('sword of night')
  expect(Tool.getSpineAttachment(figure, 'night', 'head')).toBeUndefined()
})

test('items of one type split into single pieces, the others stay', () => {
  // The items' types come from the tables, so these are read before the split.
  DBMgr.parse(packDb())
  const { COIN, EXPDAN } = ItemEnums
  expect(
    Tool.splitSameItems(
      [
        [EXPDAN, 2],
        [COIN, 2],
      ],
      ItemTypeEnums.CURRENCY,
    ),
  ).toEqual([
    [EXPDAN, 2],
    [COIN, 1],
    [COIN, 1],
  ])
})

test('a deep copy shares nothing with its source and takes "__proto__" as a plain name', () => {
  // `JSON.parse` makes `__proto__` a member of its own, where an object literal would set the
  // prototype. If the copy simply assigned it, `bad` would be inherited and the last check would
  // find it.
  const source = { list: [{ a: 1 }], none: null, odd: JSON.parse('{"__proto__":{"bad":1}}') }
  const copy = Tool.deepClone(source)
  expect(copy).toEqual(source)
  expect(copy.list[0]).not.toBe(source.list[0])
  expect('bad' in copy.odd).toBe(false)
})

test('a shake swings less and less and ends where it began', () => {
  const node = stage.canvas.add(new Node('shaken'))
  // A start away from 0 tells a return to the old place from a reset.
  node.place(3, 100)
  const done = vi.fn()
  Tool.shake(node, 1, 10, done)
  const heights: number[] = []
  for (let i = 0; i < 32; i++) {
    // Checked before each of the 32 steps, so `done` may come with the last one only.
    expect(done).not.toHaveBeenCalled()
    stage.step(0.03)
    heights.push(node.y)
  }
  // The swing goes up and down by 10, then by 9.375: each pair of steps loses a sixteenth of the
  // strength. The last two steps already rest at 100.
  expect(heights.slice(0, 3)).toEqual([110, 90, 109.375])
  expect(heights.slice(-4)).toEqual([101.25, 98.75, 100, 100])
  expect(done).toHaveBeenCalledOnce()
  node.destroy()
})
