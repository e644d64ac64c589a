/*
 * Drives the window UIEnums.FENGBEI as a player would and checks its mist animation, its texts,
 * the player's balance and the requests the test server received. Each test logs in with a
 * `standing`, opens the window and then works through node paths, which are looked up afresh on
 * each use, so the window has to be open first. The test server can refuse a request or hold back
 * its reply, which lets a test put a refresh or a page turn between a tap and its answer.
 * `game.pass` gives animations and replies their time.
 */
import { expect, test } from 'vitest'
import { Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Player } from '#server/Player.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const node = (path: string) => client.window(UIEnums.FENGBEI).need(path)
/**
 * The empty path takes the Skeleton on the node itself. This is a function because the animation
 * changes between checks.
 */
const mist = () => node('main/bg/zhongjing').need('', Skeleton).animation
/**
 * Gives `login` an edit that overwrites these two fields in the player's info, so a test can begin
 * at any monument or blessing level without playing up to it.
 */
const standing = (maxEpicExploitId: number, epicExploitLv = 0) => ({
  edit: ({ info }: Player) => void Object.assign(info, { maxEpicExploitId, epicExploitLv }),
})

async function claim(...tasks: number[]) {
  for (const task of tasks) {
    await game.tap(node(`main/leftkuang/items/task${task}/btn_lingqu_fengbei`))
    await game.pass(1)
    // The reward window is put away after each claim, so that the next tap isn't made with it
    // still open. This runs after a refused claim too, where no reward has come up.
    UIMgr.hide(UIEnums.GETITEMTIP)
  }
}

/**
 * Works only once all four tasks of the monument are claimed; with fewer, the tap on the area
 * leads to no unlock request.
 */
async function unlock() {
  await game.tap(node('main/bg/area'))
  await game.tap(node('jihuofengbeitishi/blackBg'))
  await game.pass(2)
}

test('claims lift the mist, and only the last one lets the monument be unlocked', async () => {
  await game.login({ grown: true }, standing(0))
  await game.open(UIEnums.FENGBEI)
  const { gold } = UserModel.instance
  await claim(1, 3)
  await game.tap(node('main/bg/area'))
  await game.tap(node('main/btn/fb2'))
  // Two claims of four take the mist to 50 and bring 30 gold together. The empty list shows that
  // the two taps before sent no 11102, so the client holds the unlock back by itself.
  expect([mist(), UserModel.instance.gold - gold, game.server.asked(11102)]).toEqual(['50daiji', 30, []])
  // These requests go past the window, to show that the server refuses on its own account: 8101
  // was claimed above, while 8201 isn't completed yet.
  await expect(game.ask(11102, {})).rejects.toThrow('请先领取')
  await expect(game.ask(11104, { id: 8101 })).rejects.toThrow('已领取')
  await expect(game.ask(11104, { id: 8201 })).rejects.toThrow('尚未完成')

  await claim(2, 4)
  await unlock()
  // After the unlock the window has moved on to the next monument, whose mist is still full.
  // Turning back to the first one then shows 0, as nothing is left to lift there.
  expect([mist(), client.read(node('main/leftkuang/title'))]).toEqual(['100daiji', '炼石补天'])
  await game.tap(node('main/btn/fb1'))
  await game.pass(0.5)
  expect([mist(), client.read(node('main/jinengxiangqing/title'))]).toEqual(['0daiji', '开天辟地'])
  game.expectInSync()
})

test('a refused claim can be made again, and a refresh lets its mist go in peace', async () => {
  await game.login({ grown: true }, standing(0))
  await game.open(UIEnums.FENGBEI)
  // Only the first claim is refused: the second tap on the same button goes through, which the
  // mist and the reward below confirm.
  game.server.refuse(11104)
  await claim(1)
  await game.tap(node('main/leftkuang/items/task1/btn_lingqu_fengbei'))
  MsgMgr.emit('AWAKE')
  await game.pass()
  // The refresh falls into the transition from 100 to 75. It must neither cut it short nor jump to
  // its end; a second later the resting animation of 75 plays.
  expect(mist()).toBe('100dao75')
  await game.pass(1)
  expect([mist(), UIMgr.isShow(UIEnums.GETITEMTIP)]).toEqual(['75daiji', true])
})

test('after the last monument comes the blessing, which rises up to its last level', async () => {
  // One step before the end on both counts: the last monument isn't unlocked, so 11103 is refused,
  // and one more blessing takes level 9 to 10.
  await game.login({ grown: true, heroLevel: 40 }, standing(7, 9))
  await game.open(UIEnums.FENGBEI)
  await expect(game.ask(11103, {})).rejects.toThrow('解锁全部')
  await claim(1, 2, 3, 4)
  await unlock()
  // Read after the claims and the unlock, so that the difference further down is the price of the
  // blessing alone.
  const { coin } = UserModel.instance
  expect(node('tujian/btn_jiachi_fengbei/red').activeInTree).toBe(true)
  await game.tap(node('tujian/btn_jiachi_fengbei'))
  await game.pass(1)
  expect([
    client.read(node('tujian/lb_1')),
    coin - UserModel.instance.coin,
    node('tujian/btn_jiachi_fengbei').active,
  ]).toEqual(['10', 50_000, false])
  await expect(game.ask(11103, {})).rejects.toThrow('最高等级')
})

test('a blessing during a refresh counts, and the next one costs what stands beside it', async () => {
  await game.login({ grown: true }, standing(8))
  await game.open(UIEnums.FENGBEI)
  // The reply waits until `arrive` is called. The refresh thus runs while the blessing is still
  // unanswered, and the level must come out as 1 all the same.
  const arrive = game.server.hold(11103)
  await game.tap(node('tujian/btn_jiachi_fengbei'))
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  arrive()
  await game.pass(1)
  expect([client.read(node('tujian/lb_2')), client.read(node('tujian/props').children[1]!.need('lb'))]).toEqual([
    '1级',
    '195/10',
  ])
})

test('a blessing that the player cannot pay asks nothing', async () => {
  // Four pieces of item 20500 don't suffice for the first level, so the tap stops in the client
  // and the red mark stays off.
  await game.login({ items: { 20500: 4 } }, standing(8))
  await game.open(UIEnums.FENGBEI)
  await game.tap(node('tujian/btn_jiachi_fengbei'))
  expect([game.server.asked(11103), node('tujian/btn_jiachi_fengbei/red').active]).toEqual([[], false])
})

test('after a turn to an older monument, a claim still shows its reward and an unlock leads to the next one', async () => {
  await game.login({ grown: true }, standing(2))
  await game.open(UIEnums.FENGBEI)
  // Lets a reply arrive while another monument is in view: it is held, the page is turned to the
  // first monument, and only after a second is it let go.
  const turnDuring = async (id: 11102 | 11104, button: string) => {
    const arrive = game.server.hold(id)
    await game.tap(node(button))
    await game.tap(node('main/btn/fb1'))
    await game.pass(1)
    arrive()
    await game.pass(0.1)
  }
  await turnDuring(11104, 'main/leftkuang/items/task1/btn_lingqu_fengbei')
  // The mist belongs to the monument in view, which is finished, and not to the one the claim was
  // for.
  expect([UIMgr.isShow(UIEnums.GETITEMTIP), mist()]).toEqual([true, '0daiji'])
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.tap(node('main/btn/fb3'))
  await game.pass(1)
  await claim(2, 3, 4)

  await turnDuring(11102, 'main/bg/area')
  // This reply is never let go, so the left frame has to come back without any answer to 11101.
  game.server.hold(11101)
  await game.tap(node('jihuofengbeitishi/blackBg'))
  await game.pass(2)
  expect(node('main/leftkuang').active).toBe(true)
})
