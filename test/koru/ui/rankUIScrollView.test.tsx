/*
 * Tests a ranking that shows any number of entries with five row nodes. Rows are 65 high and 67
 * apart; one that leaves the view moves to the other end and is drawn again through a callback.
 * Another part opens a row to make it higher, which has to move the rows below and survive the
 * reuse of the node.
 */
import { expect, test } from 'vitest'
import { Label, type Node } from '#engine'
import { rankUIScrollView } from '#koru/ui/rankUIScrollView.ts'
import { frames, press, show } from '#test/engine/hands.ts'

/** A ranking in a view of 240, with the names that its rows are given. */
function open(names: readonly string[]) {
  const root = show(
    <node w={300} h={240} scroll use={rankUIScrollView}>
      <node name="view" w={300} h={240} mask>
        <node name="content" ay={1} y={120} w={300}>
          <node name="row" w={300} h={65} ay={1} button>
            <label name="name" />
            <node name="team" active={false} />
          </node>
        </node>
      </node>
    </node>,
  )
  const ranking = root.need('', rankUIScrollView)
  let draws = 0
  // Set before the data, because the rows are drawn through it once listData is given.
  ranking.updateRankListItem = (row, index) => {
    row.need('name', Label).text = names[index] ?? 'free'
    draws++
  }
  ranking.listData = names
  frames(20)
  const rows = root.need('view/content').children
  const shown = () => rowsOf(root).map(row => `${row.need('name', Label).text} ${row.y}`)
  return { root, ranking, rows, shown, draws: () => draws }
}

const rowsOf = (root: Node) =>
  root
    .need('view/content')
    .children.filter(row => row.active)
    .sort((a, b) => a.z - b.z)

const names = Array.from({ length: 30 }, (_, i) => `hero ${i}`)

test('five rows carry a ranking of any length', () => {
  const { root, shown, ranking, draws } = open(names)
  expect(shown()).toEqual(['hero 0 0', 'hero 1 -67', 'hero 2 -134', 'hero 3 -201', 'hero 4 -268'])
  press(root).move(0, 100).lift()
  frames(1)
  // A drag of 100 passes the 67 of row 0, whose node goes below as row 5 at -5 * 67 = -335. That
  // is one draw on top of the first five.
  expect([shown()[0], shown()[4], draws()]).toEqual(['hero 1 -67', 'hero 5 -335', 6])
  press(root).move(0, 5000, 20).lift()
  frames(60)
  expect(shown().at(-1)).toBe('hero 29 -1943')
  // From the far end to three entries: the list has to return to its top and hide two of its five
  // nodes.
  ranking.listData = names.slice(0, 3)
  frames(20)
  expect(shown()).toEqual(['hero 0 0', 'hero 1 -67', 'hero 2 -134'])
})

test('an open row moves those below it and is still open when it comes back', () => {
  const { root, ranking, shown } = open(names)
  const open2 = (opens: boolean) => {
    // The flag is stored first, then the positions are worked out from row 2 on, and last the rows
    // are moved to them.
    ranking.openList[2] = opens
    ranking.initPosList(2, opens)
    ranking.setItmePos()
  }
  const { height } = root.need('view/content')
  open2(true)
  // An open row is 72 higher, so row 3 goes from -201 to -273 and the content grows by the same
  // amount.
  expect([shown()[3], root.need('view/content').height]).toEqual(['hero 3 -273', height + 72])
  const details = () => rowsOf(root).map(row => row.children[1]?.active)
  press(root).move(0, 2000, 10).lift()
  frames(60)
  // The node that showed row 2 now carries another entry and must have closed its details.
  expect(details()).not.toContain(true)
  // Further than the way down, so that the list surely ends at its top.
  press(root).move(0, -2500, 10).lift()
  frames(120)
  expect(details()).toEqual([false, false, true, false, false])
  open2(false)
  expect(shown()[3]).toBe('hero 3 -201')
})
