/*
 * Plays the gathering of ores: creatures are stationed in a camp, sent to a point of the player's
 * own or another home, and can be driven off by a visitor's creature. The order matters, since
 * 13703 stations a creature and 13706 can send it out only after that. Two players take turns in
 * the robbery test, and time is skipped so that work comes to its end. The last tests hold, change
 * or block the answers to 13700, which describes a home, to see what the map draws and how often
 * it asks.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'
import { oreOf } from '#modules/creatur/gathering/looks.ts'
import { LogType, POINTS, yieldOf } from '#modules/creatur/gathering/rules.ts'
import { creatureAt } from '#src/dev/creatures.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { at, cells } from './screen.ts'

const { CREATURGATHERMAP: MAP, CREATURGATHERINFOS: POINT, CREATURGATHERCAMP: CAMP } = UIEnums
const user = UserModel.instance

/**
 * The map has to be open already. The number is the creature's cell in the point's window, which
 * need not be its slot in the camp.
 */
async function sendToPoint(cell: number): Promise<void> {
  await game.tap(at(MAP, 'lane1/point'))
  await game.tap(at(POINT, `creatures/creature${cell}`))
  await game.tap(at(POINT, 'btnGather'))
}

test('a stationed creature gathers an ore, which is handed over once', async () => {
  await game.login({ grown: true })
  await game.open(MAP, 'CREATURGATHERMAP', user.uId)
  await game.tap(at(MAP, 'own/btnCamp'))
  await game.tap(at(CAMP, 'slots/slot1/btnAdd'))
  await game.tap(cells(UIEnums.CREATURIDLESELECT)[0]!.need('btnSelect'))
  // The second slot was filled while the first stayed empty, so the figure must stand in the slot
  // that was tapped.
  expect([0, 1].map(slot => at(CAMP, `slots/slot${slot}/figure`).active)).toEqual([false, true])
  await game.tap(at(CAMP, 'pulic_btn_close'))
  await sendToPoint(0)
  // The label counts idle creatures: none of the one that is stationed, as it is out at work.
  expect([at(MAP, 'lane1/gatherer').active, client.read(at(MAP, 'own/countLbl'))]).toEqual([true, '空闲灵兽：0/1'])

  const { oreId, finishTime } = (await game.ask(13700, { uId: user.uId })).oreMap![1]!
  const [item, count] = yieldOf(oreOf(oreId)!)
  const before = user.getItemNum(item)
  await game.skipTo(finishTime!)
  // Skipping only moves the clock to the finish. The open map then needs some seconds to notice it
  // and fetch the result.
  await game.pass(11)
  // The yield may come with a fifth more, so a count of 10 allows 10 or 12. Anything above that
  // would mean that the ore was handed over twice.
  expect([count, Math.round(count * 1.2)]).toContain(user.getItemNum(item) - before)
  expect([at(MAP, 'lane1/gatherer').active, creatureAt(0).workState]).toEqual([false, 1])
  game.expectInSync()
})

test('only a creature of at least the same aptitude robs, and the victim reads who it was', async () => {
  await game.login({ grown: true })
  const victim = user.uId
  await game.ask(13703, { creaturId: creatureAt(5).id, point: 0 })
  await game.ask(13706, { creaturId: creatureAt(5).id, collectUId: victim, collectPoint: 1 })

  await game.switchTo('robber', { grown: true })
  // The name contains markup, which the record has to show as plain characters further down.
  await game.edit(({ info }) => Object.assign(info.baseInfo, { name: '<b>盗</b>' }))
  // The robber stations a weaker creature at point 0 and one of the victim's own rank at point 1.
  // The first is refused for its aptitude, while equal aptitude is enough.
  for (const [point, rank] of [11, 5].entries()) await game.ask(13703, { creaturId: creatureAt(rank).id, point })
  await expect(game.ask(13706, { creaturId: creatureAt(11).id, collectUId: victim, collectPoint: 1 })).rejects.toThrow(
    '资质',
  )
  await game.open(MAP, 'CREATURGATHERMAP', user.uId)
  // The map opened on the robber's own home, and this message leads it to the victim's.
  MsgMgr.emit('CREATURGATHERSBMAP', victim)
  await game.settle()
  await sendToPoint(1)
  expect([at(MAP, 'lane1/pirate').active, at(MAP, 'lane1/gatherer').active]).toEqual([true, false])

  await game.switchTo('tester')
  // Driven off, the creature is back in its state of being stationed and idle.
  expect(creatureAt(5).workState).toBe(1)
  await game.skipTo(game.now + 10 * MINUTE_MS)
  await game.ask(13700, { uId: victim })
  const { campCollectRecordList: log } = await game.ask(13711, {})
  // The newest entry comes first: the ore taken by the visitor after ten minutes, then the robbery
  // itself. The second cell below is therefore the robbery.
  expect(log?.map(({ type }) => type)).toEqual([LogType.TAKEN_BY_VISITOR, LogType.ROBBED])
  await game.open(UIEnums.CREATURGATHERRECORD)
  expect(client.texts(cells(UIEnums.CREATURGATHERRECORD)[1]).join()).toContain('<b>盗</b>赶走了')
})

test('the creature that the player has chosen for a point stays marked', async () => {
  await game.login({ grown: true })
  for (const point of [0, 1]) await game.ask(13703, { creaturId: creatureAt(point).id, point })
  await game.open(MAP, 'CREATURGATHERMAP', user.uId)
  await game.tap(at(MAP, 'lane1/point'))
  await game.tap(at(POINT, 'creatures/creature1'))
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  // The second creature is chosen because a refresh that fell back to a default would most likely
  // mark the first and go unnoticed otherwise.
  expect([0, 1].map(cell => at(POINT, `creatures/creature${cell}/selected`).active)).toEqual([false, true])
})

test('the map draws only the home that it shows, even one without ores', async () => {
  await game.login({ grown: true })
  await game.open(MAP, 'CREATURGATHERMAP', user.uId)
  const [neighbour] = (await game.ask(13704, {})).campUserOreResultList!
  // The neighbour's answer is kept back until the player has gone home, where the ores are null.
  // Arriving late, it must not draw its points over the home now shown.
  const deliver = game.server.hold(13700)
  MsgMgr.emit('CREATURGATHERSBMAP', neighbour!.uId)
  await game.settle()
  game.server.amend(13700, { oreMap: null })
  await game.tap(at(MAP, 'other/btnHome'))
  deliver()
  await game.settle()
  expect(POINTS.filter(point => at(MAP, `lane${point}/point`).active)).toEqual([])
})

test('while the answers with a home get lost, it is asked for one at a time', async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(MAP, 'CREATURGATHERMAP', user.uId)
  game.server.blocked.add(13700)
  const before = game.server.asked(13700).length
  await game.pass(30)
  // Over 30 seconds fewer than twelve requests may go out. Asking again without waiting for the
  // lost answer to be given up would pile up more.
  expect(game.server.asked(13700).length - before).toBeLessThan(12)
})
