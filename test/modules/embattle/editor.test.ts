/*
 * Drives the formation editor in its many uses: the normal team, several teams at once, lent
 * heroes, lessons, the prologue, race floors, locked defences and the competition. A case logs in,
 * opens the editor with the options of that use, and changes the line-up by taps or by the message
 * of a recommended team. It then presses the fight button and checks three things as needed: the
 * callback, the team kept by the user model, and the requests sent, where 10105 saves one team and
 * 10107 saves several. Teams, locks and table rows are shared state, so some cases also check or
 * clean up what they leave behind.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { TeamEnumMulti, TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'
import type { EmbattleOptions } from '#modules/embattle/EmbattleOptions.ts'
import { startLesson } from '#modules/FightGuide/startLesson.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { stages } from '#src/dev/stages.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { editor, FIRST_TEAM, Hero } from './editor.ts'

const { HOUYI, XINGTIAN, JINGWEI, KUAFU, CHANGE, ZHONGKUI, NVJIAO } = Hero
const BOSS_TEAMS = { type: 11, isMulti: true, teamList: TeamEnumMulti.actBossMulti }
const BEASTS = 4

const row = (window: string, index: number) => client.node(`${window}:ScrollView/view/content`).children[index]!
const confirm = () => game.tap(`${UIEnums.EMBATTLEREPLACETIP}:btnConfirm`)
const listed = () => client.cells(editor.node('role_list/ScrollView')).length

function placeLineUp(heroList: number[], captain: number) {
  // Any table row serves as a base, since only its captain is replaced. The row is copied, so the
  // table keeps its own captain.
  const recommendTeamTb = { ...Object.values(DBMgr.data.RecommendTeamDB)[0]!, captain }
  MsgMgr.emit('RECOMMENDTEAMSETONEKEY', { recommendTeamTb, heroList, skillList: [] })
}

test('heroes, leader, treasure and creature that are picked by taps are stored, and go into the fight', async () => {
  await game.login({ grown: true }, { main: true })
  SceneModel.startFight()
  await game.pass(2)
  // Empties the first slot, so the fight button has to refuse with a notice until another hero
  // fills the gap.
  await editor.tapSlot(1)
  await editor.fight()
  expect(client.seesLang(1241)).toBe(true)
  await editor.tapCard(XINGTIAN)
  await editor.tap('right/btn_setcaptain')
  // Going back in the middle of the choice does not end it: the tap on slot 3 still names the
  // leader instead of taking that hero off.
  await editor.tap('dk_common_menhei/btn_common_back')
  await editor.tapSlot(3)
  await editor.tap('right/btn_fb')
  await game.tap(row(UIEnums.EMBATTLEACTIVEGUBAO, 1).need('btn_zhuangpei'))
  await game.tap(`${UIEnums.EMBATTLEACTIVEGUBAO}:pulic_btn_close`)
  // Measured with heroes and treasure in place, so that the rise afterwards comes from the
  // creature alone.
  const heroesPower = SceneModel.curFight
  await editor.tap('right/btnCreatur')
  await game.tap(row(UIEnums.EMBATTLECREATUR, 0).need('btnUp'))
  await game.tap(`${UIEnums.EMBATTLECREATUR}:pulic_btn_close`)
  expect(SceneModel.curFight).toBeGreaterThan(heroesPower)

  // Kept before the fight button closes the editor, to be compared with the stored team after the
  // reload.
  const { creaturId } = editor.team
  await editor.fight()
  await fight.until(() => SceneModel.running && fight.heroes.length > 0, 10)
  expect(editor.isOpen).toBe(false)
  // The order in the battle list does not matter here. The plain sort compares the ids as text,
  // which works because they all have four digits.
  expect([fight.game._battleList.map(Number).sort(), Number(SceneModel.captainid)]).toEqual([
    [XINGTIAN, JINGWEI, NVJIAO],
    NVJIAO,
  ])
  expect([fight.game._gubaodata?.id, fight.game._pet?.valid]).toEqual([2, true])
  // The reload makes the comparison run against what the server stored, not against what the
  // client still remembers.
  await game.reload()
  expect(UserModel.instance.getTeam(1)).toMatchObject({
    teamHeroIdList: '1002,1003,1007',
    leaderHeroId: NVJIAO,
    gubaoId: 2,
    creaturId,
  })
})

test('several teams: a short one is shown, heroes and treasures move after a question, and one request stores all', async () => {
  await game.login({ grown: true })
  // The window is closed by the callback here, so that the check for a closed editor also depends
  // on the callback having run.
  const cb = vi.fn(() => UIMgr.hide(UIEnums.NEWEMBATTLE))
  await editor.open({ ...BOSS_TEAMS, save: true, cb })
  for (const hero of [HOUYI, XINGTIAN, CHANGE]) await editor.tapCard(hero)
  editor.team.setGubao(1)
  await editor.fight()
  // The first team is full and the second is empty, so the fight button names the second and
  // switches to it instead of saving.
  expect([client.seesLang(2175, '第二队'), editor.team.teamId]).toEqual([true, 12])

  // HOUYI stands in the first team. The question is therefore asked, and agreeing moves the hero
  // over.
  await editor.tapCard(HOUYI)
  await confirm()
  editor.team.setGubao(2)
  await editor.tap('right/btn_fb')
  // Treasure 1 belongs to the first team and the second already has 2, so the replacement swaps
  // them: the first team ends with 2, the second with 1.
  await game.tap(row(UIEnums.EMBATTLEACTIVEGUBAO, 0).need('btn_replace'))
  await confirm()
  UIMgr.hide(UIEnums.EMBATTLEACTIVEGUBAO)
  // These are the editor's own team objects and not copies, so the changes made further down show
  // through them.
  const [first, second] = EmbattleModel.instance.teams
  expect([first?.teamHeroIdList, first?.gubaoId, second?.teamHeroIdList, second?.gubaoId]).toEqual([
    [XINGTIAN, CHANGE],
    2,
    [HOUYI],
    1,
  ])

  // A whole line-up takes its heroes from other teams without a question: CHANGE leaves the first
  // team, which keeps only XINGTIAN and must be filled up before the save.
  placeLineUp([CHANGE, HOUYI, ZHONGKUI], CHANGE)
  expect([first?.teamHeroIdList, second?.leaderHeroId]).toEqual([[XINGTIAN], CHANGE])
  for (const hero of [KUAFU, JINGWEI]) first?.addHero(hero)
  await editor.fight()
  expect([cb.mock.calls.length, editor.isOpen, game.server.asked(10107).length]).toEqual([1, false, 1])
  expect(UserModel.instance.getTeam(12)?.teamHeroIdList).toBe('1006,1001,1005')
  game.expectInSync()
})

test.each([
  ['replaces the third hero', FIRST_TEAM, [KUAFU, JINGWEI, CHANGE]],
  ['leaves no gap in a short team', [KUAFU], [KUAFU, CHANGE]],
  ['is not placed twice', [CHANGE, KUAFU, JINGWEI], [CHANGE, KUAFU, JINGWEI]],
])('a lent hero %s, leads and stays; nothing is stored', async (_, team, placed) => {
  await game.login({ team })
  const cb = vi.fn()
  await editor.open({ type: 1, sphero: [`${CHANGE}`, '10'], cb })
  // Tapping the card of a placed hero would normally take the hero off. A lent one stays, and a
  // notice says so.
  await editor.tapCard(CHANGE)
  // The recommended line-up lacks the lent hero, so it must not replace the team either.
  placeLineUp([KUAFU], KUAFU)
  await editor.fight()
  expect([client.seesLang(1951, '嫦娥'), cb.mock.calls.length, editor.isOpen]).toEqual([true, 1, false])
  // The team goes to the user model for the coming fight, with the ids as text, but no save
  // request is sent.
  expect([UserModel.instance.battleList, UserModel.instance.captainid]).toEqual([placed.map(String), CHANGE])
  expect(game.server.asked(10105)).toEqual([])
})

test('a lesson places its forced heroes, keeps them, and ignores a line-up of heroes that it lacks', async () => {
  await game.login()
  const robotHeroid = DBMgr.data.RobotRanksDB[1]!.ranks.slice(0, 2)
  const robots = robotHeroid.map(id => SceneModel.robotHeroData(id)!)
  const heroMap = Object.fromEntries(robots.map(robot => [robot.roleId, robot]))
  const enemies = {
    monsterinformation: [
      [2001, 1],
      [2001, 3],
    ],
    BattlePower: 900,
  }
  await editor.open({
    guide: { ...stages.guide(), ...enemies, heroMap, robotHeroid, ranksforce: robotHeroid.slice(1), rankstext: '听令' },
  })
  // Neither the tap on the slot nor a line-up of the player's own heroes may push the forced hero
  // out.
  await editor.tapSlot(1)
  placeLineUp(FIRST_TEAM, KUAFU)
  expect([editor.team.teamHeroIdList, client.seesLang(1524), editor.read('jobs')]).toEqual([
    [robots[1]?.roleId],
    true,
    '听令',
  ])
  // The monsters have levels 1 and 3, and the window shows the 3.
  expect([editor.read('enemyinfo/content'), SceneModel.enemyFight]).toEqual(['3级', 900])
})

test('the prologue hands over its one hero at once, without a leader’s mark', async () => {
  await game.login()
  const cb = vi.fn()
  await editor.open({ preface: { hero: [`${HOUYI}`, '30'], scene: 'nanshan' }, cb })
  expect([listed(), editor.slot(1).need('role/info/icon_captain').active]).toEqual([1, false])
  await editor.fight()
  expect([cb.mock.calls.length, UserModel.instance.battleList, game.server.asked(10105)]).toEqual([1, ['1001'], []])
})

test('the hidden box takes only a bare name as the backdrop of test fights', async () => {
  await game.login()
  await editor.open({ type: 1, isTest: true })
  editor.node('test/btn').active = true
  // The valid name is typed first, so that a second text that was taken over would show up as a
  // changed backdrop.
  for (const text of ['xishan', '../tips/Alert']) client.type(editor.node('test/btn/EditBox'), text)
  expect(SceneModel.testModelBg).toBe('xishan')
})

function raceFloor(count: number): EmbattleOptions {
  DBMgr.data.RaceChapterDB[9] = { ...stages.raceTower(), condition: [[BEASTS, count]] }
  // The made-up chapter is removed even when the test fails, so later tests see the table as it
  // was.
  onTestFinished(() => void delete DBMgr.data.RaceChapterDB[9])
  return { type: TeamEnums.RACETOWER1, raceTowerChapter: 9 }
}

function lockedDefence(): EmbattleOptions {
  // Read when the test runs and not when the table of cases is built, because the deadline has to
  // lie a minute ahead of the game's own clock.
  const battleTime = game.now + 60_000
  GuildDuelModel.activeInfo = { status: 3, gStatus: 0, activeNum: 9, showTime: 0, battleTime, endTime: battleTime }
  return { type: TeamEnums.GUILDDUELDEF, save: true }
}

// The options are functions because they need a running test: one registers a cleanup, others read
// the game's clock after the login.
test.each<[string, () => EmbattleOptions, number[]?]>([
  ['需要上阵2名妖', () => raceFloor(2), [KUAFU, JINGWEI, HOUYI]],
  ['今日该种族塔未开放', () => raceFloor(2)],
  ['该仙船已经抵达', () => ({ type: TeamEnums.TYPE21, fromData: { name: 'escort', endTime: game.now + 2000 } })],
  ['当前防守阵容已锁定', lockedDefence],
  ['请至少上阵一名英雄', () => ({ isTest: true })],
])('the fight button refuses: %s', async (toast, options, team = FIRST_TEAM) => {
  await game.login({ team })
  await editor.open(options())
  await editor.fight()
  // A fight state of 0 shows that the refusal left no lock behind, and nothing was saved.
  expect([client.sees(toast), EmbattleModel.instance.fightState, game.server.asked(10105)]).toEqual([true, 0, []])
})

test('a floor for one race filters the list to it, and counts the placed heroes', async () => {
  await game.login({ heroes: [HOUYI, 1012] })
  await editor.open(raceFloor(3))
  // Two of the three required are already placed, hence 2/3.
  expect([listed(), editor.read('jobs')]).toEqual([3, DBMgr.getLang(2117, '2/3', SceneModel.racialTypeName(BEASTS)!)])
  await editor.tap('role_list/shaixuan2/btn2')
  await editor.tapCard(HOUYI)
  // The other filter brings HOUYI's card into view, but tapping it does not place a hero who does
  // not count for the floor.
  expect([listed(), editor.team.teamHeroIdList]).toEqual([4, [JINGWEI, NVJIAO]])
})

test('a refused save can be tried again or left, and no lock outlives the window', async () => {
  await game.login()
  const cb = vi.fn()
  await editor.open({ type: 1, cb })
  game.server.refuse(10105, Ret.OUT_OF_REACH)
  // The second press below must reach the server again. Two requests in all show that the first
  // refusal freed the button.
  await editor.fight()
  game.server.refuse(10105)
  await editor.fight()
  await editor.tap('dk_common_menhei/btn_common_back')
  expect([game.server.asked(10105).length, editor.isOpen]).toEqual([2, false])

  await editor.open({ type: 1, cb })
  await editor.tap('right/btn_setcaptain')
  // The window is hidden in the middle of choosing a leader. If that choice outlived it, the
  // reopened editor could not go straight into the fight.
  MsgMgr.emit('NEWEMBATTLE_HIDE')
  await editor.open({ type: 1, cb })
  await editor.fight()
  await game.pass(2)
  // Once over both openings: the refused saves did not call it, only the last one did.
  expect(cb).toHaveBeenCalledOnce()
})

/**
 * Held for 0.6 seconds, long enough to ask about the hero instead of placing or removing the hero.
 */
const pressKuafu = () => client.hold(editor.card(KUAFU), 0.6)

test.each<[string, boolean, () => Promise<void>]>([
  ['the formation editor', true, () => editor.open({ type: 1 }).then(pressKuafu)],
  [
    'a lesson, which lends its own',
    false,
    async () => {
      // The lent hero must have the same role as the player's own KUAFU; otherwise the values
      // would differ for the wrong reason.
      const robot = Object.values(DBMgr.data.RobotHeroDB).find(({ roleId }) => roleId === KUAFU)!
      startLesson({ ...stages.guide(), heroMap: undefined, robotHeroid: [robot.id] }, false)
      await game.pass(1)
      pressKuafu()
    },
  ],
  [
    'the expedition',
    true,
    async () => {
      await game.open(UIEnums.PENGLAIXIANJING)
      await game.pass(3)
      await game.tap(`${UIEnums.PENGLAIXIANJING}:btns/btn_plxj_hero`)
      await game.tap(client.cells(`${UIEnums.PENGLAIXIANJING}:hero/scrollView`)[0]!)
    },
  ],
  [
    'the ascent',
    true,
    async () => {
      await game.open(UIEnums.KUNLUNASIMMORTAL, 'KUNLUNASIMMORTAL')
      await game.tap(client.node(`${UIEnums.KUNLUNASIMMORTAL}:left/slots`).children[0]!)
      client.hold(client.cells(`${UIEnums.KUNLUNASIMMORTAL}:role_list/ScrollView`)[0]!, 0.6)
    },
  ],
])('whoever asks about a hero in %s sees his own as he is: %s', async (_, own, ask) => {
  await game.login({ grown: true })
  await ask()
  await game.pass(1)
  const [name, health] = ['name', 'lb_life'].map(label => client.read(`${UIEnums.HEROINFOTIP}:info/${label}`))
  // The window shows only a name, so it is traced back to one of the player's heroes, whose own
  // health is then compared with the one on display.
  const hero = Object.keys(UserModel.instance.heroMap).find(id => DBMgr.data.RoleDB[id]?.alias === name)!
  expect(Number(health) === AttMgr.myHerePanelAtt(hero, 'hp')).toBe(own)
})

test('in the competition each tab faces its own rival, and a refused tab stays unmarked', async () => {
  await game.login()
  const multipvp = stages.multipvp()
  // Each rival gets a power of its own, 100, 101 and so on, so the number shown tells which one
  // the tab faces: the third tab shows 102.
  for (const [index, rival] of multipvp.data.multiStartChallengeResultList.entries()) rival.fightValue = 100 + index
  await editor.open({
    type: 5,
    isMulti: true,
    teamList: TeamEnumMulti.pvpMultiAtk,
    enemyInfo: { name: '', heroMap: {}, battlePower: [], multipvp },
  })
  await editor.tap('role_list/tabs/tab3')
  // Set by hand to imitate a fight that is already being started, during which changing tabs is
  // refused.
  EmbattleModel.instance.fightState = 1
  await editor.tap('role_list/tabs/tab2')
  EmbattleModel.instance.fightState = 0
  expect(editor.read('enemyinfo/lab2')).toBe('102')
  // If the refused tap had marked the second tab as chosen, this one would find nothing to change
  // and the window would still show 102.
  await editor.tap('role_list/tabs/tab2')
  expect(editor.read('enemyinfo/lab2')).toBe('101')
})
