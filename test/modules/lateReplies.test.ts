/*
 * Checks that a window ends up with the true state when the reply to its own request comes late.
 * Both table tests hold a reply with `game.server.hold`, tap the button that asks for it, disturb
 * the window, and then call the function that `hold` returned to let the reply in. The first test
 * closes and reopens the window meanwhile and compares its texts with a fresh opening. The second
 * plays the same claim twice, with and without a refresh in between, and compares the two
 * readings.
 */
import { expect, test } from 'vitest'
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Rank } from '#modules/rank/Rank.ts'
import { openFor, smith } from '#src/dev/artifacts.ts'
import { leaderSoul, showLeader } from '#src/dev/souls.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import type { MessageId } from '#types'
import { type Reading, readWindow } from '../staysTrue/reading.ts'

const { HEROSOUL, SOULUPGRADE, SOULCAST, RACETOTEM, GUBAOCALL } = UIEnums
const { ACTIVEGUBAO, ACTIVEGUBAOSTARIP, YIBAOQIANGHUA, YIBAOJINGCU, YIBAOCHONGZHU } = UIEnums

const SEAL = 1
const collector = { checkpoint: 610, items: { 33001: 90, 231: 50, 3: 99_999 } }

/**
 * Gives back a closure because the table below is built while the module loads, before a player
 * has logged in. `openFor` must run only once the test calls `open`.
 */
const artifact = (window: WindowId, event: Parameters<typeof openFor>[1]) => () => openFor(window, event)
const enhance = () => UIMgr.dispatch(SOULUPGRADE, 'SOULUPGRADE', { id: leaderSoul(2).id })

const takeOff = () => {
  SceneModel.heroSoulOneDisboardTip = false
  showLeader()
}
const showStars = () => {
  // Counts on the seal that the test's login edit puts into `activeGubaoMap`. Without it
  // `findIndex` gives -1 and the `!` hands `undefined` to the window.
  const idx = DBMgr.activeGuBaoArr.findIndex(({ id }) => id === SEAL)
  UIMgr.dispatch(ACTIVEGUBAOSTARIP, 'ACTIVEGUBAOSTARUP', { activeGubaoTb: DBMgr.activeGuBaoArr[idx]!, idx })
}

// biome-ignore format: one window to a line
const windows: [window: WindowId, id: MessageId, buttons: string, player: PlayerSetup, open?: () => void][] = [
  [RACETOTEM, 14210, 'panel/consume/btnup', { grown: true }],
  [YIBAOQIANGHUA, 10203, 'up/btn', smith, artifact(YIBAOQIANGHUA, 'YIBAOQIANGHUA')],
  [YIBAOJINGCU, 10204, 'next/btnJingCui', smith, artifact(YIBAOJINGCU, 'YIBAOJINGCU')],
  [YIBAOCHONGZHU, 10205, 'main/btn_gaizao_yb', smith, artifact(YIBAOCHONGZHU, 'YIBAOCHONGZHU')],
  [SOULUPGRADE, 10516, 'rightpanel/infos/consume/btn2', { grown: true }, enhance],
  [HEROSOUL, 10502, 'rightpanel/infos/btn_takeoff', { grown: true }, takeOff],
  [ACTIVEGUBAO, 14803, 'panel/btnUpgrade', collector],
  [ACTIVEGUBAOSTARIP, 14804, 'right/upStarGroup/btnLianhua', collector, showStars],
  [SOULCAST, 10518, 'forge/soulType3 rightpanel/infos/btn_zhuhun', { grown: true }],
  [GUBAOCALL, 12902, 'an_soushen_dcsh', { grown: true }],
]

// A row without a fifth entry falls back to plain `UIMgr.show`; the others need an event or an
// argument to open on the right item.
test.each(windows)(
  '%s is up to date when the reply to %i comes after it was closed and reopened',
  async (window, id, buttons, player, open = () => UIMgr.show(window)) => {
    const enter = async () => {
      open()
      await game.pass(1)
    }
    const shown = () => client.texts(client.window(window))
    await game.login(player, {
      edit: ({ info }) => Object.assign(info.activeGubaoMap, { [SEAL]: { id: SEAL, star: 1 } }),
    })
    await enter()
    const before = shown()
    // The hold has to stand before the tap, or the reply could arrive while the window is still
    // open.
    const arrive = game.server.hold(id)
    // Several buttons are parted by a space and tapped in turn: the SOULCAST row taps
    // `forge/soulType3` first, then `rightpanel/infos/btn_zhuhun`.
    for (const button of buttons.split(' ')) await game.tap(`${window}:${button}`)
    UIMgr.hide(window)
    await enter()
    arrive()
    await game.pass(1)
    const late = shown()
    // One more opening, now with the reply already in, gives the texts that `late` has to match.
    UIMgr.hide(window)
    await enter()
    expect(late).toEqual(shown())
    // Guards against an empty success: if the tap had changed nothing, all three readings would be
    // equal and the line above would pass.
    expect(late).not.toEqual(before)
  },
)

const { CELEBRATIONCHALLENGE, CELEBRATIONGROWTASK, ACTICITYTREASUREHUNTINGTASK, FENGBEI, RANKREWARD } = UIEnums

const firstRow = (window: Node) => window.need('scrollView/view/content').children[0]!
const showMilestones = () => {
  Rank.rankTypeIndex = 2
  UIMgr.show(RANKREWARD)
}

test.each<[window: WindowId, id: MessageId, button: (window: Node) => Node, open?: () => void]>([
  [CELEBRATIONGROWTASK, 13691, window => firstRow(window).need('pulic_btn_yellow')],
  [CELEBRATIONGROWTASK, 13696, window => window.need('reward').children[0]!.need('content')],
  [CELEBRATIONCHALLENGE, 13693, window => firstRow(window).need('pulic_btn_yellow')],
  [ACTICITYTREASUREHUNTINGTASK, 10814, window => firstRow(window).need('get')],
  [FENGBEI, 11104, window => window.need('main/leftkuang/items/task1/btn_lingqu_fengbei')],
  [RANKREWARD, 12804, window => firstRow(window).need('btnReward'), showMilestones],
])('%s shows what %i has claimed, also if it was brought up to date meanwhile', async (id, claim, button, open) => {
  const readings: Reading[] = []
  // The first run leaves the window alone and gives the reference; the second differs only by the
  // AWAKE event.
  for (const isRefreshed of [false, true]) {
    await game.login(
      { grown: true, day: 5 },
      {
        edit({ info, notes }) {
          notes.celebrationGrowth.growth = 100
          info.maxEpicExploitId = 0
          // The daily tasks are wrapped in an object with `tasks` so that one loop can raise the
          // progress in both places.
          for (const { tasks } of [notes.celebrationChallenge, { tasks: notes.treasureHunt.daily }]) {
            for (const task of Object.values(tasks)) task.progress = 9999
          }
        },
      },
    )
    if (open) open()
    else UIMgr.show(id)
    await game.pass(1)
    const arrive = game.server.hold(claim)
    await game.tap(button(client.window(id)))
    if (isRefreshed) MsgMgr.emit('AWAKE')
    await game.pass(0.5)
    arrive()
    await game.pass(1)
    readings.push(readWindow(client.window(id)))
  }
  expect(readings[1]).toEqual(readings[0])
})
