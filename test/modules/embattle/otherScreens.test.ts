/*
 * Covers the parts around the formation editor: a hero cell, the pickers of treasures and
 * creatures, the older window and the head of an enemy. Cells and heads are built from their
 * prefabs and fed directly, while the windows are opened through the game. The state they share,
 * such as the battle list, the team index and the stored teams, is set on the models before a node
 * is drawn or tapped. Results are then read from the models, the messages sent or the server's
 * record.
 */
import { expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { showItem } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { EnemyView } from '#modules/embattle/EnemyView.ts'
import type { HeroCellData } from '#modules/embattle/newEmbattleItem.ts'
import { makePrefab } from '#src/dev/screens.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { FIRST_TEAM, Hero } from './editor.ts'

const OLDER_WINDOW = 'prefab/embattle/Embattle'
/**
 * Spread over a case's hero, this turns him into a hired one: his own id is 900001, while his
 * roleId stays that of KUAFU.
 */
const HIRED = { typeTeam: TeamEnums.PL_PVE, id: 900001, mercenaryId: 1, currHp: 5000 }

/**
 * Puts a team straight into the client's model without asking the server; `more` comes last and
 * overrides the empty defaults.
 */
const stored = (teamType: number, more: object) =>
  UserModel.instance.setTeam(teamType, {
    teamType,
    teamHeroIdList: '',
    leaderHeroId: 0,
    gubaoId: 0,
    creaturId: 0,
    ...more,
  })

// The columns are the rules of the cell, the battle list before and after one tap, and the id of
// the message shown. The hero of the cell is KUAFU, 1004, and the list holds ids as strings.
test.each<[string, Partial<HeroCellData>, string[], string[], number?]>([
  ['adds its hero', {}, ['1003'], ['1003', '1004']],
  ['removes him', {}, ['1004', '1003'], ['1003']],
  ['refuses a fourth', {}, ['1', '2', '3'], ['1', '2', '3'], 1012],
  ['leaves a banned hero where he is', { ban: ['1'] }, ['1004'], ['1004']],
  ['ignores a hero of another team of the set', { isMultiType: 1 }, [], []],
  ['lists a hired hero by his own id', HIRED, [], ['900001']],
  ['refuses his twin', HIRED, ['1004'], ['1004'], 1332],
  ['ignores the fallen', { ...HIRED, currHp: 0 }, [], []],
])('a Kunlun cell %s', async (_, rules, before, after, toast) => {
  await game.login()
  const hero = { roleId: Hero.KUAFU, lv: 1, starLv: 1 }
  UserModel.instance.battleList = [...before]
  SceneModel.multiindex = 1
  SceneModel.penglaiHerolist = { [Hero.KUAFU]: hero }
  // This other team holds KUAFU in every case, but it blocks him only where isMultiType is 1.
  stored(TeamEnums.TYPE7, { teamHeroIdList: '1004' })
  const cell = stage.canvas.add(await makePrefab('prefab/embattle/newEmbattleItem'))
  showItem(cell, { ...hero, typeTeam: TeamEnums.PVE_KUNLUN, ban: [], raceBan: [], isMultiType: 0, ...rules }, 0)
  await game.tap(cell)
  cell.destroy()
  expect(UserModel.instance.battleList).toEqual(after)
  if (toast) expect(client.seesLang(toast)).toBe(true)
})

test('the pickers of a set name the right team when an earlier one is not stored, and announce the choice', async () => {
  await game.login({ grown: true })
  const [best, other] = SceneModel.haveScreaturList()
  const chosen = vi.fn()
  MsgMgr.on('NEWEMBATTLEUPDATEGUBAO', chosen)
  // One mock hears both messages, so its calls also show their order.
  MsgMgr.on('NEWEMBATTLECREATURSELECT', chosen)
  SceneModel.multiindex = 2
  stored(TeamEnums.TYPE7, { gubaoId: 2, creaturId: best?.id })

  const treasures = await game.open(UIEnums.NEWEMBATTLEGUBAO, 'NEWEMBATTLEGUBAO', { gubaoId: 0, isMultiType: 1 })
  const [taken, free] = treasures.need('ScrollView/view/content').children
  // The tag reads "third team". A treasure that another team wears stays in the list, but cannot
  // be equipped from here.
  expect([client.read(taken!.need('tag')), taken?.need('btn_zhuangpei').active]).toEqual(['三队', false])
  await game.tap(free!.need('btn_zhuangpei'))

  const creatures = await game.open(UIEnums.NEWEMBATTLECREATUR, 'NEWEMBATTLECREATUR', {
    creatudId: other?.id,
    isMultiType: 1,
  })
  const [own, foreign] = creatures.need('ScrollView/view/content').children
  expect(['btnUp', 'btnDown', 'imgDeployed'].map(name => foreign?.need(name).active)).toEqual([false, false, true])
  await game.tap(own!.need('btnDown'))
  // The free treasure is announced by its id, 1, and the creature that was taken off by an id of
  // 0. Both pickers close after the choice.
  expect([chosen.mock.calls, treasures.valid, creatures.valid]).toEqual([
    [[1], [{ creaturId: 0, state: 0 }]],
    false,
    false,
  ])
})

test('the older window stores a monument at once and a leader when it closes, under the opened type', async () => {
  await game.login({ grown: true })
  const cb = vi.fn()
  const window = await game.open(OLDER_WINDOW, 'EMBATTLE', { type: TeamEnums.GUILDBOSS, cb })
  const paths = ['btn_yb_add', 'fengbei/scrollview/view/content/monument2', 'fengbei/btn', 'fengbei/pulic_btn_close']
  // The first four taps choose monument 2 and close its panel. The second tap on `start` must not
  // call back again, and the last two taps pick the second hero as leader.
  for (const path of [...paths, 'start', 'start', 'set', 'heros/hero2']) await game.tap(window.need(path))
  // Only the monument has been sent so far; the new leader waits for the window to close.
  expect([game.server.asked(10105).length, cb.mock.calls.length]).toEqual([1, 1])
  // The message that follows a closing is sent by hand, and it is what makes the window save its
  // leader.
  MsgMgr.emit(`${OLDER_WINDOW}HIDE`)
  await game.settle()
  // The server keeps the heroes as one string, "1004,1003,1007".
  const team = { teamHeroIdList: FIRST_TEAM.join(), leaderHeroId: Hero.JINGWEI, epicExploitId: 2 }
  expect(game.player.info.teamMap[TeamEnums.GUILDBOSS]).toMatchObject(team)
})

test('an enemy head that is drawn again drops the tags and the overlay of the one before', async () => {
  await game.login()
  // The tags are written into the table, so the counts below do not depend on the game's data.
  // Going from three tags to one shows whether the surplus is hidden.
  DBMgr.data.RoleDB[3003]!.monsterTag = [1, 2, 3]
  DBMgr.data.RoleDB[2001]!.monsterTag = [2]
  const head = await makePrefab('prefab/embattle/EnemyHead')
  const view = new EnemyView(head)
  const shown = () => [head.need('dk_buzhen_gwtx').children.filter(tag => tag.active).length, head.need('kuang').active]
  view.updateView({ heroId: 3003, lv: 30 })
  expect(shown()).toEqual([3, true])
  view.updateView({ heroId: 2001, lv: 1 })
  expect(shown()).toEqual([1, false])
})
