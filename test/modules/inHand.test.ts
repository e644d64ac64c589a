/*
 * Brings open windows up to date while the player is scrolling or typing, and checks that his
 * position or input survives. Each test logs in a grown player, opens a window, changes something
 * by hand, then calls refresh and compares. The typing test runs over several windows that share
 * this rule.
 */
import { expect, test } from 'vitest'
import { activityGoods } from '#assets/data/activities.ts'
import { EditBox } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import type { EventName } from '#types'

// What the player is doing when an open window is brought up to date stays his.

const { ACTIVITYSHOPBUYTIP, GUBAOUPGRADEITEMCAST, SOULCAST, SOULCASTTRANSFORM, WORKSHOPCOMPOSE } = UIEnums
const { ACTIVITYTEMPLATE, STOREACTIVITY } = UIEnums

const LABYRINTH_PASS = 27_001

/**
 * Emits the event that makes an open window redraw, then lets time pass so that work done a little
 * later is also included.
 */
async function refresh(event: EventName = 'AWAKE'): Promise<void> {
  MsgMgr.emit(event)
  await game.pass(0.5)
}

test('the great reward of a pass stays beside the steps that the player has scrolled to', async () => {
  await game.login({ grown: true })
  await game.open(ACTIVITYTEMPLATE, 'ACTIVITYTEMPLATE', LABYRINTH_PASS)
  const greatReward = () => client.read(`${ACTIVITYTEMPLATE}:right/item/lab`)
  client.drag(`${ACTIVITYTEMPLATE}:scrollView`, -100, 0)
  // Lets the scrolling come to rest, so that a later difference can come only from the refresh.
  await game.pass(4)
  // Checked before the refresh as well, to prove that the drag has moved the display to this step.
  expect(greatReward()).toBe('120次')
  await refresh()
  expect(greatReward()).toBe('120次')
})

test('the ranking of the store event stays where the player has scrolled to', async () => {
  const list = `${STOREACTIVITY}:rank/scrollView`
  await game.login({ grown: true })
  await game.open(STOREACTIVITY)
  await game.tap(`${STOREACTIVITY}:menuGroup/scrollView/view/content/item4`)
  client.drag(list, 0, 600)
  await game.pass(4)
  const { content } = client.get(list, UIScrollView)
  // Remembered only after the list has stopped, and compared exactly.
  const place = content.y
  await refresh()
  expect(content.y).toBe(place)
})

const showGoods = () =>
  UIMgr.dispatch(ACTIVITYSHOPBUYTIP, 'ACTIVITYSHOPBUYTIP', {
    actid: 1001,
    shopdata: activityGoods(1, 1001, [3, 5000], [4, 10]),
  })

test('the price follows the count while it is typed', async () => {
  await game.login({ grown: true })
  showGoods()
  await game.pass(1)
  const box = client.get(`${ACTIVITYSHOPBUYTIP}:editbox`, EditBox)
  box.focus()
  box.type('7')
  // Seven pieces at 10 each. The box still has the focus, so the price must not wait for the input
  // to end.
  expect(client.read(`${ACTIVITYSHOPBUYTIP}:btnBuy/num`)).toBe('70')
})

// The fourth entry is for a window that needs data to open; the others are simply shown by their
// id.
test.each<[window: WindowId, box: string, change: EventName, open?: () => void]>([
  [ACTIVITYSHOPBUYTIP, 'editbox', 'AWAKE', showGoods],
  [GUBAOUPGRADEITEMCAST, 'fill/num', 'AWAKE'],
  [SOULCAST, 'rightpanel/infos/num', 'AWAKE'],
  [SOULCASTTRANSFORM, 'fill/num', 'AWAKE'],
  [WORKSHOPCOMPOSE, 'equip/num', 'COMMONITEMCHANGE'],
])('%s keeps the count that is being typed', async (window, path, change, open = () => UIMgr.show(window)) => {
  await game.login({ grown: true })
  open()
  await game.pass(1)
  const box = client.get(`${window}:${path}`, EditBox)
  box.focus()
  box.type('2')
  await refresh(change)
  expect(box.text).toBe('2')
  // Leaving the box must not bring back an older count that the refresh may have set behind it.
  box.blur()
  expect(box.text).toBe('2')
})
