/*
 * Checks the world boss: the rules of days and damage tiers, the windows and fights of both
 * stages, the turn from one stage to the next, and the server behind them. Most window tests begin
 * with enter or the same steps written out; teams are then saved, a fight is decided with fixed
 * damage, and the report sent to the server is compared with the player's notes. Other tests move
 * the clock over midnight or 5 o'clock while windows are open. The server tests work on a bare
 * role with its own clock offset.
 */
import { describe, expect, test, vi } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { stage } from '#engine'
import { Goal } from '#enums/Goal.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, HOUR_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { bossOfDay, hasSecondTeam, tierProgress } from '#modules/activityworldboss/rules.ts'
import { stages } from '#src/dev/stages.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { newRole, type Role } from '#test/server/play.ts'
import { editor } from '../embattle/editor.ts'
import { closePopup, hurtBoss, leaveResult, quitFight } from './fights.ts'

const {
  ACTIVITYWORLDBOSS: SCREEN,
  ACTIVITYWORLDBOSSBAR: BAR,
  ACTIVITYWORLDBOSSBUFF: BUFF,
  ACTIVITYWORLDBOSSTASK: TASKS,
  ACTIVITYWORLDBOSSRANKS: RANKS,
  ACTIVITYWORLDBOSSREWARD: REWARD,
  ACTIVITYWORLDBOSSSERVERREWARD: SERVER_REWARD,
} = UIEnums
const [FIRST_STAGE, SECOND_STAGE] = [11001, 11002]
/**
 * Day 1 lies in the stage that is fought with a single team; tests of the second stage replace it
 * with day 4. Checking with satisfies keeps the exact members, so the object can be spread into
 * other setups.
 */
const NEWCOMER = { checkpoint: 503, level: 38, heroLevel: 40, heroes: [1001, 1002, 1005], day: 1 } satisfies PlayerSetup
const at = (path: string) => `${SCREEN}:${path}`
const FIGHT = at('UI_bottom/btnFight')
const tier = (index: number) => client.node(at('UI_bottom/content')).children[index]!

/**
 * What a test passes replaces the newcomer's values one by one, so a different day is enough to
 * reach another stage.
 */
async function enter(setup: PlayerSetup = {}): Promise<void> {
  await game.login({ ...NEWCOMER, ...setup }, { main: true })
  await game.open(SCREEN)
  await game.pass(4)
}

/** The editor proposes the main team; with two teams it asks for the next one until both are there. */
async function saveTeams(...teams: number[][]): Promise<void> {
  await game.tap(at('UI_right/team1'))
  await game.pass(1)
  // Without teams the loop still runs once, with no card to tap, and so confirms the proposed team
  // as it is.
  for (const team of teams.length ? teams : [[]]) {
    for (const hero of team) await editor.tapCard(hero)
    await editor.fight()
  }
  await game.pass(1)
}

/**
 * The boss is among the enemies before his entrance is over. Until he is both visible and
 * unlocked, a test that hurts him would be too early.
 */
const untilBossCame = () => fight.until(() => fight.enemies[0]?.active && !fight.enemies[0].locked, 60)

/** One team fights until its end, with so much damage of the test's own. */
async function fightWith(damage: number): Promise<void> {
  await untilBossCame()
  await hurtBoss(damage)
  await fight.decide('lose')
}

describe('the rules', () => {
  // The share is measured from the last tier reached to the next one: 200 lies halfway between 100
  // and 300. It isn't cut off at the last tier, so 900 gives (900 - 300) / (500 - 300) = 3.
  test.each([
    { damage: 0, next: 0, share: 0 },
    { damage: 100, next: 1, share: 0 },
    { damage: 200, next: 1, share: 0.5 },
    { damage: 900, next: 2, share: 3 },
  ])('$damage is $share of the way to tier $next', ({ damage, next, share }) => {
    expect(tierProgress(damage, [{ damage: 100 }, { damage: 300 }, { damage: 500 }])).toEqual({ next, share })
  })

  test('the boss changes at midnight, and a second team joins at the first tier of stage 2', () => {
    // The stage opens at 5 in the morning, so the first midnight comes after 19 hours and the
    // second after 43. Long after the last change, at 500 hours, the third boss is still named.
    const open = new Date(2027, 0, 13, 5).getTime()
    const dayAt = (hours: number) => bossOfDay(FIRST_STAGE, open, open + hours * HOUR_MS)?.day
    expect([0, 18.9, 19.1, 43.1, 500].map(dayAt)).toEqual([1, 1, 2, 3, 3])
    // In stage 1 no damage brings a second team, not even a billion. In stage 2 it takes exactly
    // 60,000.
    expect([hasSecondTeam(1, 1e9), hasSecondTeam(2, 59_999), hasSecondTeam(2, 60_000)]).toEqual([false, false, true])
  })
})

describe('the first stage', () => {
  test('a team is asked for, then its damage counts, opens a reward and ranks the player', async () => {
    await enter()
    await game.tap(FIGHT)
    expect(client.sees('请先布置好出战的队伍')).toBe(true)
    await saveTeams()
    await game.tap(FIGHT)
    expect(UIMgr.isShow(SCREEN)).toBe(false)
    await fightWith(70_000)
    // The heroes' own blows come on top of the 70,000, so the last four digits are left open.
    expect(client.read(`${BAR}:panel/damage`)).toMatch(/^总伤害：7\d{4}$/)
    await leaveResult()
    const [sent] = game.server.asked(13653) as [{ harm: number }]
    // What was reported and what the server has noted must be the same number, whatever the heroes
    // added.
    expect([sent.harm >= 70_000, game.player.notes.worldBossRuns[FIRST_STAGE]?.harm]).toEqual([true, sent.harm])
    await game.pass(4)
    expect(client.read(at('UI_bottom/damage'))).toMatch(/^7(\.\d)?万$/)

    // The reply to the claim gets lost, yet the reward must end up in the list once and the tier
    // be marked as received.
    game.server.lose(13654)
    await game.tap(tier(1).need('content'))
    await game.pass(5)
    await closePopup()
    expect([game.player.info.bossReceivedList, tier(1).need('dian').active]).toEqual([[53622], true])
    await game.tap(at('UI_left/btnRank'))
    await game.pass(1)
    expect(client.read(`${RANKS}:rank/myRank/hasRank/damageLbl`)).toBe('7万')
    game.expectInSync()
  })

  test('of the server’s ranks the first ten are named, and behind them that of the group', async () => {
    await enter()
    const shown = []
    // Tenth place is the last one named for the whole server; with 11 the label turns to the
    // group, where the player is 40th. The emitted event makes the screen fetch the amended
    // standing.
    for (const sortNum of [10, 11]) {
      game.server.amend(13659, { sortNum, groupSortNum: 40 })
      MsgMgr.emit('AWAKE')
      await game.pass(1)
      shown.push([client.node(at('UI_left/btnRank/tip/server')).active, client.read(at('UI_left/btnRank/tip/lb'))])
    }
    expect(shown).toEqual([
      [true, '第10名'],
      [false, '第40名'],
    ])
  })

  test('what a reply leaves out is nothing, and not what it was before', async () => {
    await enter()
    await game.tap(at('scene/box'))
    const standing = { sortNum: 3, groupSortNum: 1, buffId: 53711, harm: 70_000, rewardList: [53621] }
    const full = { ...standing, maxDamage: 90_000, topHarmRewardList: [53681] }
    // The second round has the same members, each set to undefined, so the amended reply lacks all
    // of them. A window that merely merged replies would go on showing the values of the first
    // round.
    const bare = Object.fromEntries(Object.keys(full).map(name => [name, undefined]))
    const shown = []
    for (const members of [full, bare]) {
      // Amended twice, as the screen and the window above it each ask for the standing and each
      // needs such a reply.
      for (const _ of [SCREEN, SERVER_REWARD]) game.server.amend(13659, members)
      MsgMgr.emit('AWAKE')
      await game.pass(1)
      const claims = [tier(0), client.node(`${SERVER_REWARD}:track/content`).children[0]!]
      shown.push([
        client.read(at('UI_bottom/damage')),
        client.read(at('UI_left/btnRank/tip/lb')),
        client.node(at('UI_bottom/btnBuff/icon')).active,
        client.read(`${SERVER_REWARD}:best/damage`),
        ...claims.map(slot => ItemView.in(slot.need('content')).geted),
      ])
    }
    expect(shown).toEqual([
      ['7万', '第3名', true, '90000', true, true],
      ['0', '未上榜', false, '0', false, false],
    ])
  })

  test('leaving from the pause counts for nothing and leads back', async () => {
    await enter()
    await saveTeams()
    await game.tap(FIGHT)
    await untilBossCame()
    await quitFight()
    // No result has been sent, and the scene's data on this fight is gone, so the next fight
    // starts without it.
    expect([UIMgr.isShow(SCREEN), game.server.asked(13653), SceneModel.ActivityWorldBoss]).toEqual([
      true,
      [],
      undefined,
    ])
  })

  test('the bonus of the day lasts until midnight, and a refused choice changes nothing', async () => {
    await enter()
    const option = () => client.window(BUFF).need('options').children[1]!
    await game.tap(at('UI_bottom/btnBuff'))
    await game.pass(1)
    await game.tap(option())
    // The refusal meets the first confirmation: the window stays open and no bonus is noted. The
    // second tap succeeds without choosing again, so the choice has survived.
    game.server.refuse(13655)
    await game.tap(`${BUFF}:btnDefine`)
    expect([UIMgr.isShow(BUFF), game.player.notes.worldBossBuff.id]).toEqual([true, 0])
    await game.tap(`${BUFF}:btnDefine`)
    await game.pass(1)
    expect([UIMgr.isShow(BUFF), client.node(at('UI_bottom/btnBuff/icon')).active]).toEqual([false, true])
    // One second after the coming midnight. The icon must go out on the open screen, and the
    // server is asked too, so that both agree that the bonus is over.
    await game.skipTo(new Date(game.now).setHours(24, 0, 1, 0))
    await game.pass(1)
    expect(client.node(at('UI_bottom/btnBuff/icon')).active).toBe(false)
    expect((await game.ask(13659, {})).buffId).toBe(0)
  })

  test("tasks to claim come first, and the server's best damage pays everybody once", async () => {
    await enter()
    // Makes one task ready to claim and another one already claimed. The first then has to stand
    // at the top and the second at the bottom of the list.
    await game.edit(({ notes }) => {
      Object.assign(notes.worldBossTasks[53602]!, { progress: 3 })
      Object.assign(notes.worldBossTasks[53601]!, { progress: 1, state: true })
    })
    await game.tap(at('UI_left/btnTask'))
    await game.pass(1)
    const names = () => client.cells(client.window(TASKS).need('scrollView')).map(row => client.read(row.need('name')))
    expect(names().map(name => name.slice(-4))).toEqual(['首领3次', '达到5万', '到15万', '首领1次'])
    await game.tap(client.cells(client.window(TASKS).need('scrollView'))[0]!.need('btnGet'))
    await closePopup()
    // Once claimed, the task leaves the top and becomes the last row.
    expect([names().at(-1), game.player.notes.worldBossTasks[53602]?.state]).toEqual(['今日挑战世界首领3次', true])
    UIMgr.hide(TASKS)

    // the second time it is claimed already, also if the screen below was brought up to date meanwhile
    for (const _ of [1, 2]) {
      await game.tap(at('scene/box'))
      MsgMgr.emit('AWAKE')
      await game.pass(1)
      await game.tap(client.window(SERVER_REWARD).need('track/content').children[0]!.need('content'))
      await game.pass(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
      UIMgr.hide(SERVER_REWARD)
    }
    // Two taps, but a single request: the second visit knows that the reward has been received.
    expect(game.server.asked(13662)).toEqual([{ config: 53681 }])
    game.expectInSync()
  })
})

describe('the stage turns before the eyes of the player', () => {
  const boss = () => [
    client.node(at('scene/boss')).active,
    client.read(at('scene/plate/name')),
    client.node(FIGHT).active,
  ]
  /** Lets the hour pass, with frames that fall between full seconds. */
  async function passHour(hours: number): Promise<void> {
    // Stops 2.7 seconds before the hour, which then passes within the next ten seconds of play.
    // Hours of 24 and more run on into later days: 29 is 5 o'clock tomorrow.
    await game.skipTo(new Date(game.now).setHours(hours, 0, 0, 0) - 2700)
    await game.pass(10)
  }

  test('it ends at midnight, the true form comes at 5, is sealed, and the next week begins anew', async () => {
    // Day 3 is the last of the first stage. Its midnight ends the stage and also closes the bonus
    // window left open above the screen.
    await enter({ day: 3 })
    await game.tap(at('UI_bottom/btnBuff'))
    await passHour(24)
    expect([client.read(at('UI_top/time')), client.node(FIGHT).active, UIMgr.isShow(BUFF)]).toEqual([
      '已结束',
      false,
      false,
    ])
    // The server must refuse the fight as well; a hidden button alone wouldn't keep a request
    // away.
    await expect(game.ask(13652, { bossId: 53611 })).rejects.toThrow('本阶段已经结束')
    // Midnight has just passed, so this is 5 o'clock on the same calendar day.
    await passHour(5)
    expect(boss()).toEqual([true, '相柳真身', true])
    // Midnight at the end of the third day of the second stage. Boss and button both stay away
    // until 5 o'clock a day later, when the first stage begins again.
    await passHour(3 * 24)
    expect([client.node(at('scene/boss')).active, client.node(FIGHT).active]).toEqual([false, false])
    await passHour(24 + 5)
    expect(boss()).toEqual([true, '相柳', true])
  })

  test('who sleeps through several stages sees the one that is on', async () => {
    await enter({ day: 2 })
    // Moves the clock in one jump, as after a device has slept. Day 2 becomes day 10, the third
    // day of the following week's first stage, and the time left runs until midnight.
    vi.setSystemTime(game.now + 8 * DAY_MS)
    await game.pass(10)
    expect([...boss(), client.read(at('UI_top/time'))]).toEqual([true, '相柳', true, '11小时59分钟'])
  })

  test("his rankings, rewards and bonuses become the new stage's", async () => {
    await enter({ day: 3 })
    // Ten seconds are enough to open all the windows while the old stage is still current. The
    // fifteen seconds further down then carry them over the change.
    await game.skipTo(new Date(game.now).setHours(29, 0, 0, 0) - 10_000)
    await game.tap(at('scene/box'))
    await game.open(RANKS)
    await game.pass(1)
    await game.tap(`${RANKS}:btnReward`)
    // Opened directly with the data of the first stage, so that the window must replace what it
    // was given when the second stage begins.
    UIMgr.dispatch(BUFF, 'ACTIVITYWORLDBOSSBUFF', { buffId: 0, day: 3, stage: 1 })
    await game.pass(15)
    const [best] = client.cells(`${REWARD}:scrollView`)
    expect([
      client.read(`${SERVER_REWARD}:time`),
      client.read(best!.need('rewards')),
      client.read(`${BUFF}:options/option1/desc`),
      client.node(`${RANKS}:cebian/scrollView/view/content/tab1`).active,
    ]).toEqual(['02天18小时', '800406', DBMgr.worldBossBuffTypeMap[2]![1]![0]!.desc, true])
    for (const window of [BUFF, REWARD, RANKS]) UIMgr.hide(window)
    await game.tap(client.window(SERVER_REWARD).need('track/content').children[0]!.need('content'))
    // The claim has to name the new stage's reward, 53691, and not 53681, which stands at the same
    // place in the first stage.
    expect(game.server.asked(13662)).toEqual([{ config: 53691 }])
  })
})

// Day 1 belongs to the first stage and day 4 to the second, so both forms of the boss are seen.
test.each([1, 4])('on day %i the boss makes his entrance in sight, and then can be hurt', async day => {
  await enter({ day })
  if (day === 1) await saveTeams()
  else await saveTeams([1001, 1002, 1005])
  await game.tap(FIGHT)
  await fight.until(() => fight.enemies.length > 0)
  const boss = fight.enemies[0]!
  // He exists before he can be seen or hurt; a test that struck at the first sign of an enemy
  // would come too soon.
  expect([boss.active, boss.locked]).toEqual([false, true])
  await fight.until(() => boss.active && !boss.locked && SceneModel.ActivityWorldBoss?.hp, 30)
  expect(fight.game.hud.isShown).toBe(true)
  // The distance from the middle of the view stays below three quarters of the stage's width,
  // which catches a boss who enters far outside the picture.
  expect(Math.abs(boss.x - fight.game._scene.cameraX)).toBeLessThan(stage.width * 0.75)
  expect(client.read(fight.game.need('topui/rankUI/mainNode/name1'))).not.toMatch(/^(虚位以待)?$/)
})

test('he never walks, and yet strikes those who shoot from farthest away', async () => {
  // A single hero who shoots from afar, so no one stands closer to draw the boss's blows.
  const marksmen = [1001]
  await game.login({ ...NEWCOMER, day: 4 }, { main: true })
  // The table is read after the login, and the fight then starts directly with this boss, without
  // screen or editor. Any health a hero loses within 20 seconds shows that the boss can reach him.
  const base = DBMgr.data.WorldBOSSDB[53621]!
  await fight.start({
    heroes: marksmen,
    teams: { [TeamEnums.PVE_ACT_BOSS1]: marksmen },
    scene: { ActivityWorldBoss: { ...stages.ActivityWorldBoss(), base } },
  })
  await untilBossCame()
  await fight.until(() => fight.heroes.some(({ vo }) => vo.curHp < vo.hp), 20)
})

describe('the second stage', () => {
  // Writes a run with 60,000 damage, just enough for the second team. The beginning of the old run
  // is kept, so that the new one belongs to the same term.
  const earnSecondTeam = () =>
    game.edit(player => {
      const { since } = player.notes.worldBossRuns[SECOND_STAGE]!
      player.notes.worldBossRuns[SECOND_STAGE] = { since, harm: 60_000, teams: [], serverTiers: [], isSettled: false }
    })

  test('the first team takes whom it likes from last week’s second, which is missing once it is empty', async () => {
    const companions = { gubaoId: 1, creaturId: 0, assistHeroIdList: null }
    await game.login(
      { ...NEWCOMER, day: 4 },
      {
        main: true,
        // Both teams start with the same companion 1. Hero 1002 leads the second team, which makes
        // his move to the first team change its leader too.
        edit({ info }) {
          info.activeGubaoMap[1] = { id: 1, star: 1 }
          info.teamMap[11] = { ...companions, teamType: 11, teamHeroIdList: '1001', leaderHeroId: 1001 }
          info.teamMap[12] = { ...companions, teamType: 12, teamHeroIdList: '1002,1004,1005', leaderHeroId: 1002 }
        },
      },
    )
    await game.open(SCREEN)
    await game.pass(4)
    await saveTeams([1002, 1003])
    // The second team loses 1002, passes the lead to 1004 and gives up the companion that the
    // first team keeps.
    expect(game.player.info.teamMap[12]).toMatchObject({ teamHeroIdList: '1004,1005', leaderHeroId: 1004, gubaoId: 0 })
    // Taps the two cards from before once more and then the two heroes that the second team had
    // left, which empties it.
    await saveTeams([1002, 1003, 1004, 1005])
    // The damage is written while the screen is closed; opening it again lets it learn of the
    // second team. The fight is then refused with a message, and the screen stays.
    UIMgr.hide(SCREEN)
    await earnSecondTeam()
    await game.open(SCREEN)
    await game.pass(4)
    await game.tap(FIGHT)
    expect([client.seesLang(1935), UIMgr.isShow(SCREEN)]).toEqual([true, true])
  })

  test('two teams fight one after the other, and their damage adds up', async () => {
    await game.login({ ...NEWCOMER, day: 4 }, { main: true })
    await earnSecondTeam()
    await game.open(SCREEN)
    await game.pass(4)
    await saveTeams([1001, 1002, 1005], [1003, 1004, 1007])
    await game.tap(FIGHT)
    const names: string[][] = []
    // One round for each team. The names are taken as soon as heroes stand in the scene, before
    // the round is decided and the next team replaces them.
    for (const damage of [50_000, 40_000]) {
      await fight.until(() => fight.heroes.length > 0)
      names.push(fight.heroes.map(({ name }) => name))
      await fightWith(damage)
    }
    await leaveResult()
    const [sent] = game.server.asked(13653) as [{ harm: number }]
    // The sum of both rounds arrives in one report after one start, and six different names show
    // that the second round wasn't fought by the first team again.
    expect([sent.harm >= 90_000, game.server.asked(13652).length, new Set(names.flat()).size]).toEqual([true, 1, 6])
    // The ranking of term 2 holds a list for each player; the own one must have an entry for each
    // of the two teams.
    const own = (await game.ask(13651, { term: 2 })).recordFightValueList?.find(
      ([best]) => best?.uId === game.player.uId,
    )
    expect(own).toHaveLength(2)
  })
})

describe('the server', () => {
  const setClockAhead = (role: Role, ms: number) =>
    role.change(({ turn }) => Object.assign(turn.editShared(), { clockOffset: ms }))

  // Announces the fight before it reports the damage, and returns the reply to the report, in
  // which the rewards stand.
  function attempt(role: Role, harm: number, bossId = 53611) {
    role.ask(13652, { bossId })
    return role.ask(13653, { bossId, harm, extraHeroNum: 3 })
  }

  test('the best attempt counts, and the first three of a day pay', () => {
    const role = newRole(NEWCOMER)
    // The third attempt pays although it did no damage, and the fourth pays nothing although it
    // did some: what counts is the number of attempts. The standing keeps the best, 90,000, and
    // not the last.
    const paid = [90_000, 10_000, 0, 5].map(harm => Object.keys(attempt(role, harm).rewardMap ?? {}).length)
    expect([paid, role.ask(13659).harm]).toEqual([[2, 2, 2, 0], 90_000])
  })

  test.each([
    [13652, { bossId: 53621 }, '首领已经离去'],
    [13653, { bossId: 53611, harm: 1, extraHeroNum: 0 }, '战斗已结束'],
    [13654, { configId: 53621 }, '伤害尚未达到'],
    [13655, { buffId: 53721 }, '今日没有这项增益'],
    [13662, { config: 53684 }, '全服伤害尚未达到'],
  ] as const)('%i with %o is refused', (message, ask, reason) => {
    expect(() => newRole(NEWCOMER).ask(message, ask)).toThrow(reason)
  })

  test("a stage's end mails ranks and unclaimed rewards once, and its ranking stays to be seen", () => {
    const role = newRole(NEWCOMER)
    attempt(role, 90_000)
    // Claimed before the stage ends, so the mail about damage is left with the rewards that
    // weren't.
    role.ask(13654, { configId: 53621 })
    const titles = () => Object.values(role.record.notes.mails).map(({ mailTitle }) => mailTitle)
    // Asks three times at later and later moments. Had the settlement been repeated, the list
    // below would hold more than three mails.
    for (const days of [3, 4, 10]) {
      setClockAhead(role, days * DAY_MS)
      role.ask(13663)
    }
    expect(titles().filter(title => title.startsWith('世界首领'))).toEqual([
      '世界首领·单队迎战全服排行奖励',
      '世界首领·单队迎战小组排行奖励',
      '世界首领·单队迎战伤害奖励',
    ])
    // The offset is set and not added, so this goes back from day 10 to day 4. The ended term can
    // still be looked up then, with the player's damage.
    setClockAhead(role, 4 * DAY_MS)
    expect(role.ask(13651, { term: 1 }).harm).toBe(90_000)
  })

  test.each([
    { day: 6, rises: false },
    { day: 7, rises: true },
  ])('on day $day of the week a title does without its task against the boss: $rises', ({ day, rises }) => {
    const [bossTask = 0, ...others] = DBMgr.data.TiandaoTaskDB[1]!.task
    // Turns the title's first task into one against the boss, by changing the loaded table itself.
    // It stays unfulfilled in both cases.
    Object.assign(DBMgr.data.TaskDB[bossTask]!, { type: Goal.WORLD_BOSS_FIGHT, parameter: [5] })
    const role = newRole({ ...NEWCOMER, day })
    role.change(({ notes }) => {
      // All other tasks count as done and claimed, so that the rise depends on the task against
      // the boss alone. On day 6 it still blocks the title, on day 7 it no longer does.
      for (const taskId of others) notes.titleTasks[taskId] = { taskId, progress: 0, state: true }
    })
    const rise = () => role.ask(12205, { id: 1 })
    if (rises) expect(rise).not.toThrow()
    else expect(rise).toThrow('传承任务尚未完成')
  })
})
