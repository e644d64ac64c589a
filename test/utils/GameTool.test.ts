/*
 * Calls GameTool's display helpers on a bare node tree and reads back what they left there. A new
 * `row` stands ready before each test, and `parts` gives it the children that a helper looks up by
 * path. Several tests call a helper twice on the same row, so that leftovers would show in the
 * second result.
 */
import { beforeEach, expect, test } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { Node, Sprite, stage } from '#engine'
import { GameTool } from '#utils/GameTool.ts'
import type { ItemList } from '#utils/itemCells.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()
usePlayer()

let row: Node
beforeEach(() => {
  row = new Node('row')
})

/**
 * Children that exist are reused, so 'daoju1/icon' and 'daoju1/suo' share one 'daoju1'. The sprite
 * goes to the last node of a path alone: 'daoju2/head' gets none.
 */
const parts = (...names: string[]) => {
  for (const path of names) {
    let at = row
    for (const name of path.split('/')) at = at.find(name) ?? at.add(new Node(name))
    at.use(Sprite)
  }
}

test.each<[string, ItemList | null | undefined, [number, number][]]>([
  ['null', null, []],
  [
    'pairs',
    [
      [3, 100],
      [4, '5'],
    ],
    [
      [3, 100],
      [4, 5],
    ],
  ],
  [
    'a flat list',
    [3, 100, 4, 5],
    [
      [3, 100],
      [4, 5],
    ],
  ],
  [
    'a map',
    { 3: 100, 4: 5 },
    [
      [3, 100],
      [4, 5],
    ],
  ],
  ['no drop', 0, []],
  ['nothing', undefined, []],
])('rewards given as %s', (_, rewards, expected) => {
  const cells = () => row.children.flatMap(cell => (cell instanceof ItemView ? [[cell.id, Number(cell.num)]] : []))
  // This cell must be gone after the next call, even where the rewards are null, 0 or undefined.
  GameTool.updateItems(row, [[3, 1]])
  GameTool.updateItems(row, rewards)
  expect(cells()).toEqual(expected)
  // With `false` the new cell joins those already there instead of replacing them.
  GameTool.updateItems(row, [[4, 7]], false, { scale: 0.5 })
  expect(cells()).toEqual([...expected, [4, 7]])
  expect(row.children.at(-1)?.scale).toBe(0.5)
})

test('a team shows its heroes, and what it has no treasure or creature for is locked or empty', () => {
  parts('yincang', 'content', 'daoju1/icon', 'daoju1/suo', 'daoju1/stars', 'daoju2/head/icon', 'daoju2/quality')
  const shown = () => ['yincang', 'daoju1/icon', 'daoju1/suo', 'daoju2/head'].filter(path => row.need(path).active)
  GameTool.updateTeaminfo(row)
  expect(row.need('yincang').active).toBe(true)

  // Hero 7 is known and 8 is not, so the list '7,8' gives one child.
  const heroes = { 7: { roleId: 1004, lv: 3, starLv: 1 } }
  GameTool.updateTeaminfo(row, heroes, { teamHeroIdList: '7,8', gubaoId: 0 })
  expect(row.need('content').children).toHaveLength(1)
  expect(shown()).toEqual(['daoju1/suo'])

  GameTool.updateTeaminfo(row, heroes, { teamHeroIdList: '7', gubaoId: 1 }, { creaturNo: 101, quality: 3 })
  expect(row.need('content').children).toHaveLength(1)
  expect(shown()).toEqual(['daoju1/icon', 'daoju2/head'])
})

test('stars change their colour from the seventh on, and missing ones are grey', () => {
  parts(...'abcdef')
  // A '-' would mark a hidden star; grey counts before the frame, whose name ends in '2' for the
  // second colour.
  const look = () =>
    row.children.map(star => {
      const { frame, grey } = star.need('', Sprite)
      return `${star.active ? '' : '-'}${grey ? 'grey' : frame?.name.at(-1) === '2' ? 'second' : 'first'}`
    })
  // Six nodes stand for eight stars: the 8 - 6 = 2 beyond the sixth recolour the first two.
  GameTool.heroStar(row, 8)
  expect(look()).toEqual(['second', 'second', 'first', 'first', 'first', 'first'])
  GameTool.heroStar2(row, 5)
  expect(look()).toEqual(['first', 'first', 'first', 'first', 'first', 'grey'])
})

test('icons over a health bar come, count and go by their effect', () => {
  // Icons are named by key and index, 'buff7' and 0 giving 'buff70'. Adding the key again makes no
  // second pair but writes the count.
  const effect = { vfxBuffIcon: ['buff_a', 'buff_b'] }
  GameTool.addHpbuff(true, row, effect, 'buff7')
  GameTool.addHpbuff(true, row, effect, 'buff7', 3)
  GameTool.addHpbuff(true, row, effect, 'buff8')
  expect(row.children.map(icon => icon.name)).toEqual(['buff70', 'buff71', 'buff80', 'buff81'])
  expect(client.read(row.need('buff70/num'))).toBe('3')
  GameTool.addHpbuff(false, row, effect, 'buff7')
  expect(row.children.map(icon => icon.name)).toEqual(['buff80', 'buff81'])
})

test('the cover keeps touches from everything below it until it is taken off, or the login screen comes back', () => {
  const button = stage.canvas.add(new Node('below'))
  button.resize(100, 100)
  button.on('touchend', () => {})
  GameTool.allMask = true
  expect(() => client.tap(button)).toThrow('lies over')
  GameTool.allMask = false
  client.tap(button)
  // Without changeServer this cover would make the tap below throw.
  GameTool.allMask = true
  GameTool.changeServer()
  client.tap(button)
  button.destroy()
})

// Units are rounded down: 3599 / 60 is 59.98 and gives 59, while 86,400 is the first second of a
// full day.
test.each([
  [3599, '59分钟前'],
  [86_399, '23小时前'],
  [86_400, '1天前'],
])('%i seconds ago', (seconds, text) => {
  expect(GameTool.timestampToFormar(seconds)).toBe(text)
})
