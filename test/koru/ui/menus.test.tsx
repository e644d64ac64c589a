/*
 * Tests two kinds of tab menu. In the first, each window builds a menu that marks its own entry,
 * and a tap on another tab opens that window and closes the present one. In the second, one
 * controller follows numbered buttons and passes the choice on to text colours, icons and a
 * marker. Taps can start a load, so the tests wait for the client before they check.
 */
import { expect, test } from 'vitest'
import { Label, type Piece, Sprite, sources } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DynamicMenu, type MenuEntry } from '#koru/ui/DynamicMenu.ts'
import { MenuTool } from '#koru/ui/MenuTool.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { client } from '#test/client.ts'
import { show, tap } from '#test/engine/hands.ts'
import { openFeatures, useTables } from '#test/tables.ts'

client.begin()
useTables()

/** Three activities and the windows of their templates. */
const entries: MenuEntry[] = [
  { id: 1001, name: '新手礼包', label: '' },
  { id: 10001, name: '月卡', label: 'tag_hot' },
  { id: 4001, name: '闯关有礼', label: '' },
]

/**
 * Used five times for three entries, so two rows are left over and must show no text.
 */
const tab = (
  <node name="tab" w={200} h={50} ay={1}>
    <sprite name="selected" />
    <label name="nameLbl" outline="#000000" />
    <sprite name="tag1" />
    <node name="red" />
  </node>
)

class Hall extends UIBase {
  override init(): void {}
  override start(): void {
    // One class serves both windows, and the name it was opened under decides which tab is the
    // current one.
    const current = this.uiname === 'prefab/welfare/MonthCardActy' ? 10001 : 1001
    new DynamicMenu(this.need('menueScrv/view/content'), current, entries, false)
  }
}

const hall: Piece = (
  <node use={Hall}>
    <node name="menueScrv">
      <node name="view">
        <node name="content" layout={{ kind: 'column' }} w={200} h={400}>
          {[tab, tab, tab, tab, tab]}
        </node>
      </node>
    </node>
  </node>
)

test('a tab of the activity hall leads to its window and closes the one before', async () => {
  openFeatures(Feature.NEWBIE_GIFTS, Feature.PRIVILEGE_CARD)
  // Any path yields the same hall, so the two windows differ by their path alone.
  sources.prefab = async () => hall
  const packs = 'prefab/welfare/NewbieGiftActy'
  const cards = 'prefab/welfare/MonthCardActy'
  const menu = (await client.open(packs)).need('menueScrv/view/content')
  expect(client.texts(menu)).toEqual(['新手礼包', '月卡', '闯关有礼'])
  const looks = menu.children.slice(0, 3).map(row => {
    const label = row.need('nameLbl', Label)
    return [row.need('selected').active, label.node.color, label.rim?.color, row.need('tag1').active]
  })
  // The chosen row keeps its outline and the others lose theirs. The tag shows only on the second
  // row, whose entry has a label.
  expect(looks).toEqual([
    [true, '#ffeccf', '#000000', false],
    [false, '#dfe2e5', undefined, true],
    [false, '#dfe2e5', undefined, false],
  ])
  // A tap on the tab of the open window must leave that window open.
  client.tap(menu.children[0]!)
  await client.loaded()
  expect([UIMgr.isShow(packs), UIMgr.isShow(cards)]).toEqual([true, false])
  client.tap(menu.children[1]!)
  await client.loaded()
  expect([UIMgr.isShow(packs), UIMgr.isShow(cards)]).toEqual([false, true])
})

test('tabs show in every way which one is chosen', async () => {
  const root = show(
    <node>
      {[1, 2, 3].map(i => (
        <node name={`btn${i}`} x={i * 100} w={80} h={40}>
          <label name="lb" />
        </node>
      ))}
      {[1, 2, 3].map(i => (
        <node name={`text${i}`} />
      ))}
      {[1, 2, 3].map(i => (
        <sprite name={`icon${i}`} />
      ))}
      <node name="bar" />
    </node>,
  )
  const chosen: number[] = []
  // Gets the first button and a count, and finds the others by their numbers. Numbering starts at
  // 1, and the initial choice is not reported to the callback.
  const tabs = new MenuTool(root.need('btn1'), 3, index => chosen.push(index))
  // The two values are for tabs not chosen and for the chosen one, here colours and in the next
  // line frame names.
  tabs.addItem(0, 'text', '#111111', '#eeeeee')
  tabs.addItem(1, 'icon', 'off', 'on', 'ui/public')
  // A single node that takes over the x of the chosen button, 300 for the third.
  tabs.addItem(2, 'bar', 'x')
  expect([tabs.selectedIndex, chosen]).toEqual([1, []])
  tap(root.need('btn3'))
  // The icon frames arrive through a load, so they cannot be checked right after the tap.
  await client.loaded()
  const all = (name: string) => [1, 2, 3].map(i => root.need(name + i))
  expect(all('text').map(node => node.color)).toEqual(['#111111', '#111111', '#eeeeee'])
  expect(all('icon').map(node => node.get(Sprite)?.frame?.name)).toEqual(['off', 'off', 'on'])
  expect([root.need('bar').x, tabs.selectedIndex]).toEqual([300, 3])
  // Values outside 1 to 3 do not reach the callback.
  tabs.selectedIndex = 4
  tabs.selectedIndex = -1
  expect(chosen).toEqual([3])
})
