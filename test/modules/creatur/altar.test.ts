/*
 * Covers how creatures are hatched, fed, given stars, listed and released, mostly by tapping the
 * windows and then comparing the client's user data with the server's player. The helper owned
 * reads the server side, while user is the client's copy, so a test that looks at both proves that
 * the reply was applied correctly. Rules that the window enforces are in places also put to the
 * server directly, because a request can reach it without the window. AWAKE and GAMEDAYREADY are
 * emitted to force refreshes in the middle of an action.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { CreaturModel } from '#modules/creatur/CreaturModel.ts'
import { creatureAt } from '#src/dev/creatures.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { at, cells } from './screen.ts'

const { CREATURLVUP: LEVEL, CREATURSTARUP: STARS, CREATURSTARUPSELECT: MATERIALS, CREATURLIST: LIST } = UIEnums
const { CREATURBATHRELEASE: BATCH, CREATURRELEASETIP: WARNING } = UIEnums
const user = UserModel.instance
/**
 * Object keys are strings, hence the conversion to numbers. A player without creatures yields an
 * empty list.
 */
const owned = () => Object.keys(game.player.info.creaturMap ?? {}).map(Number)

test('eggs hatch one at a time or several at once, and never beyond the limit', async () => {
  await game.login({ checkpoint: 610, items: { 7020: 60 } })
  const { creatur } = await game.ask(13471, { dropId: 7020 })
  expect(creatur.quality).toBeGreaterThanOrEqual(4)
  // One creature is there already, so 50 more would make 51 against a limit of 50. The whole
  // request is refused and takes no eggs, as the counts below show.
  await expect(game.ask(10301, { itemId: 7020, itemNum: 50 })).rejects.toThrow('上限')
  await game.ask(10301, { itemId: 7020, itemNum: 49 })
  // Of 60 eggs one was hatched alone and 49 together, which leaves 10 eggs and 50 creatures.
  expect([owned().length, user.getItemNum(7020), user.creaturFeedMap]).toEqual([50, 10, { lv: 1, exp: 0 }])
  game.expectInSync()
})

test('feeding takes what the button shows, and stops at a breakthrough until that is paid', async () => {
  await game.login({ grown: true, items: { 5001: 100, 5003: 10 } })
  await game.open(LEVEL)
  // The two feedings cost 45 and 50, which leaves 5 of the 100. Reading the price before each tap
  // ties what is shown to what is taken.
  for (const price of ['45', '50']) {
    expect(client.read(at(LEVEL, 'feedGroup/btnLvUp/cost/num'))).toBe(price)
    await game.tap(at(LEVEL, 'feedGroup/btnLvUp'))
  }
  await game.tap(at(LEVEL, 'breakGroup/btnBreak'))
  expect(client.read(at(UIEnums.CREATURBREAK, 'cap/after'))).toBe('11/15')
  client.tap(at(UIEnums.CREATURBREAK, 'btnBreak'))
  await game.settle()
  // The rise has to start with a digit from 1 to 9, so a plus sign followed by zero would fail.
  expect(client.read(at(LEVEL, 'strongest/attributes/hp/rise'))).toMatch(/^\+[1-9]/)
  await game.tap(at(LEVEL, 'feedGroup/btnLvUp'))
  // The breakthrough took the ten of item 5003. The feeding after it could use just the 5 left of
  // item 5001, which shows as 5 experience at level 11.
  expect([user.creaturFeedMap, user.getItemNum(5001), user.getItemNum(5003)]).toEqual([{ lv: 11, exp: 5 }, 0, 0])
})

test('a star takes exactly the chosen creature and cores, even one that is at work', async () => {
  await game.login({ grown: true }, { edit: ({ info }) => Object.assign(info.creaturStarMap, { 101: { star: 2 } }) })
  const { id } = creatureAt(3)
  await game.ask(13703, { creaturId: id, point: 0 })
  // The creature is stationed first and then sent to an ore of the player's own home, so it is at
  // work when the star claims it.
  await game.ask(13706, { creaturId: id, collectUId: user.uId, collectPoint: 1 })
  const before = owned()
  await game.open(STARS)
  await game.tap(at(STARS, 'upGroup/btnUpStar'))
  const [first, second, cores] = cells(MATERIALS)
  for (const choice of [cores!.need('state2/btnAdd'), first!.need('state1'), second!.need('state1')])
    await game.tap(choice)
  await game.tap(at(MATERIALS, 'btnSelect'))
  await game.tap(at(STARS, 'upGroup/btnUpStar'))
  expect(UIMgr.isShow(UIEnums.CREATURSTARUPTIP)).toBe(true)
  // Star 2 becomes 3. Two creatures were tapped, but the price is one of them, the working one,
  // and ten cores, so 190 of 200 remain.
  expect([user.getCreaturStarLv(101), user.getItemNum(5010), owned()]).toEqual([
    3,
    190,
    before.filter(one => one !== id),
  ])
  // The ore must be free again and no result may be waiting, otherwise the work would still point
  // to a creature that no longer exists.
  expect((await game.ask(13700, { uId: user.uId })).oreMap![1]?.collectUId).toBeFalsy()
  expect((await game.ask(13702, {})).robbedResultList).toEqual([])
})

test('a refresh leaves the list where the player has scrolled to', async () => {
  await game.login({ grown: true, items: { 7020: 20 } })
  // More creatures make the list long enough to scroll.
  await game.ask(10301, { itemId: 7020, itemNum: 20 })
  await game.open(LIST)
  const place = () => at(LIST, 'content/scrollView/view/content').y
  const start = place()
  client.drag(at(LIST, 'content/scrollView'), 0, 200)
  // Gives the list time to come to rest, since a position read while it still glides would differ
  // later without any refresh.
  await game.pass(2)
  const scrolled = place()
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  // The first value proves that the drag has moved the list at all. Without it, a list that never
  // left its start would pass.
  expect([scrolled === start, place()]).toEqual([false, scrolled])
})

test('a release warns of a mythic creature, refuses a stationed one, and a batch gives what it promised', async () => {
  await game.login({ grown: true })
  await game.open(LIST)
  await game.tap(at(LIST, 'content/details/btnRelease'))
  expect(at(WARNING, 'qualityState').active).toBe(true)
  await game.tap(at(WARNING, 'btnCancel'))
  await game.ask(13703, { creaturId: creatureAt(0).id, point: 0 })
  await game.tap(at(LIST, 'content/details/btnRelease'))
  // The server is asked directly as well, so the refusal does not depend on the window.
  await expect(game.ask(13461, { creaturIdList: [creatureAt(0).id] })).rejects.toThrow('不能放生')

  await game.tap(at(LIST, 'content/btnBatch'))
  for (const path of ['btnOpen', 'filterGroup/content/item4']) await game.tap(at(BATCH, path))
  // These are the amounts promised for the filtered choice. A grown player starts with 200 of each
  // item, so the gains checked below are the holdings less 200.
  expect(client.texts(at(BATCH, 'wupin'))).toEqual(['150', '9', '10', '5'])
  await game.tap(at(BATCH, 'btnRelease'))
  expect([5001, 5003, 5010, 5050].map(item => user.getItemNum(item) - 200)).toEqual([150, 9, 10, 5])
  expect(client.read(at(LIST, 'content/countLbl'))).toBe('9/50')
  // Client and server must agree on who is left, not just on the number.
  expect(Object.keys(user.creaturMap).map(Number)).toEqual(owned())
})

/** Leaves the player the first of his creatures. */
const keep = (count: number) =>
  game.edit(({ info }) => {
    // Entries are cut off after the first count in key order, and the edit reaches the client's
    // copy too, which the windows then show.
    info.creaturMap = Object.fromEntries(Object.entries(info.creaturMap ?? {}).slice(0, count))
  })

test('one creature has to stay', async () => {
  await game.login({ grown: true })
  await keep(2)
  await game.open(LIST)
  await game.tap(at(LIST, 'content/btnBatch'))
  // Both remaining creatures are chosen, so the release would leave none. The window answers with
  // the message itself and sends no request.
  for (const cell of cells(BATCH).slice(0, 2)) await game.tap(cell)
  await game.tap(at(BATCH, 'btnRelease'))
  expect([client.seesLang(2047 /* 至少要留下一只灵兽 */), game.server.asked(13461)]).toEqual([true, []])
})

test('the last creature is not given up for a star', async () => {
  await game.login({ grown: true })
  await keep(1)
  await game.open(STARS)
  await game.tap(at(STARS, 'upGroup/btnUpStar'))
  await game.tap(cells(MATERIALS)[0]!.need('state1'))
  await game.tap(at(MATERIALS, 'btnSelect'))
  await game.tap(at(STARS, 'upGroup/btnUpStar'))
  expect([client.seesLang(2047 /* 至少要留下一只灵兽 */), game.server.asked(13458)]).toEqual([true, []])
  // The same rule is kept by the server for a request that does not come from the window.
  await expect(game.ask(13458, { creaturNo: 101, costIdList: owned() })).rejects.toThrow('至少要留下一只灵兽')
})

test('a release removes those that were sent, whatever is chosen when the reply comes', async () => {
  await game.login({ grown: true })
  const { id } = creatureAt(1)
  const rest = owned().filter(one => one !== id)
  await game.open(LIST)
  await game.tap(at(LIST, 'content/btnBatch'))
  await game.tap(cells(BATCH)[1]!)
  // The choice is changed between request and reply. If the client removed what is chosen on
  // arrival, it would drop the wrong creature or one too many, and its map would no longer match
  // the server's.
  const deliver = game.server.hold(13461)
  await game.tap(at(BATCH, 'btnRelease'))
  await game.tap(cells(BATCH)[2]!)
  deliver()
  await game.settle()
  expect([owned(), Object.keys(user.creaturMap).map(Number)]).toEqual([rest, rest])
})

test('the star-up page shows the materials that it would take, also where their window was only closed', async () => {
  await game.login({ grown: true })
  await game.open(STARS)
  await game.tap(at(STARS, 'upGroup/btnUpStar'))
  await game.tap(cells(MATERIALS)[0]!.need('state1'))
  await game.tap(at(MATERIALS, 'pulic_btn_close'))
  // The window was left with its close button and not confirmed, yet the chosen creature still
  // counts as one.
  expect(client.read(at(STARS, 'upGroup/consume/curLbl'))).toBe('1')
})

// The rows with 20 and 19 cores mark the price at star 4. The second kind can rise from star 2
// without a creature to give up, but at star 5 not even 99 cores help. A kind with no star yet can
// gain one too.
test.each([
  { kind: 101, star: 4, cores: 20, isLit: true },
  { kind: 101, star: 4, cores: 19, isLit: false },
  { kind: 201, star: 2, cores: 20, isLit: true },
  { kind: 201, star: 5, cores: 99, isLit: false },
  { kind: 201, star: undefined, cores: 20, isLit: true },
])('kind $kind at star $star with $cores cores can gain a star: $isLit', async ({ kind, star, cores, isLit }) => {
  // Of the first kind a grown player has two creatures to give up, of the second none.
  await game.login({ grown: true, items: { 5010: cores, 5020: cores } })
  await game.edit(({ info }) => Object.assign(info.creaturStarMap, { [kind]: { star } }))
  expect(CreaturModel.isCanStarUpCreatur(kind)).toBe(isLit)
})

test('creatures on the mountain walk on when it is brought up to date, and leave when they are released', async () => {
  // One egg gives exactly one creature, so the layer must hold a single figure.
  await game.login({ checkpoint: 610, items: { 7020: 1 } })
  await game.ask(13471, { dropId: 7020 })
  await game.open(UIEnums.CREATURMAINUI)
  const figures = at(UIEnums.CREATURMAINUI, 'movingLayer')
  const [walker] = figures.children
  MsgMgr.emit('GAMEDAYREADY')
  await game.pass(1)
  // Comparing the node itself, and not just the number, shows that the figure was kept. A rebuilt
  // one would start its walk anew.
  expect([figures.children.length, figures.children[0] === walker]).toEqual([1, true])
  await game.edit(({ info }) => {
    info.creaturMap = {}
  })
  MsgMgr.emit('CREATURRELEASESUCESS')
  await game.pass(1)
  expect(figures.children).toEqual([])
})
