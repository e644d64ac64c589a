/*
 * Plays the arena and the nine-hero competition, looks at their ranking boards and spends their
 * currencies in the shop. The contests earn what the shop routines wait for, so those become due
 * only once enough is held. A competition needs three saved teams, which are lined up on the first
 * visit, and its series then runs on game time until the scene is left.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { game } from '#test/game.ts'
import { buy, enterShop, held } from '../belongings.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, persist, returnTo, tap, tapIn, tapPastPopups } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main, seen } from '../screen.ts'
import { mainHeroes } from '../team.ts'

const {
  ARENA,
  COMPETITION: SCREEN,
  COMPETITIONENTRANCE: ENTRANCE,
  COMPETITIONVS: VS,
  COMPETITIONCARD: CARDS,
  COMPETITIONREARD: REWARDS,
  NEWEMBATTLE,
  RANK,
  SHOP,
} = UIEnums
const { ARENAMONEY, YUZHU, EXPDAN, SOULSPAR } = ItemEnums
const TEAM_SIZE = 3
/**
 * Three teams of TEAM_SIZE heroes.
 */
const SERIES_HEROES = 9
const SERIES_SECONDS = 500
/**
 * The least that must be held of each currency before its shop routine is due, first for the arena
 * and then for the competition.
 */
const [ARENA_GOODS_PRICE, SERIES_GOODS_PRICE] = [30, 40]

const heroes = () => Object.values(UserModel.instance.heroMap).map(({ roleId }) => roleId)

/** Puts nine heroes into three teams, the main ones into the first. */
async function lineUpSeries(): Promise<void> {
  const first = mainHeroes().map(({ roleId }) => roleId)
  // The main heroes come first and are filtered out of the rest, so no hero is picked for two
  // teams.
  const all = [...first, ...heroes().filter(hero => !first.includes(hero))]
  await tapIn(VS, 'teams1/team0/edit')
  await returnTo(NEWEMBATTLE)
  // The position of a team is also the index of its tab and of its share of the heroes: team 1
  // opens the second tab and takes slice(3, 6), the fourth to sixth hero.
  for (const team of TeamEnumMulti.pvpMultiAtk.keys()) {
    await tap(() => seen(`${NEWEMBATTLE}:role_list/tabs`)?.children[team])
    const members = all.slice(TEAM_SIZE * team, TEAM_SIZE * (team + 1))
    await tap(...members.map(hero => `${NEWEMBATTLE}:role_list/ScrollView/view/content/hero${hero}`))
  }
  await tap(`${NEWEMBATTLE}:right/btn_battle`)
}

export default {
  arena: {
    needs: [Feature.ARENA],
    sends: [10907, 10911],
    player: { checkpoint: 203, level: 12, heroLevel: 15 },
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_wulian'), `${ENTRANCE}:img_sjdj_rukou1`, `${ARENA}:rivals/item5/body/btnChallenge`)
      await fightFromEditor(10907)
      // The fight leaves the arena screen, so it has to be open again before the same rival can be
      // beaten by the quick button.
      await returnTo(ARENA)
      await tapIn(ARENA, 'rivals/item5/body/btnSteamroll')
    },
  },
  'arena shop': {
    needs: [Feature.ARENA_SHOP],
    isDue: () => held(ARENAMONEY) >= ARENA_GOODS_PRICE,
    sends: [11302],
    async play() {
      await enterShop()
      await tapIn(SHOP, 'btns/view/content/btn2')
      await buy(EXPDAN)
    },
  },
  competition: {
    needs: [Feature.COMPETITION],
    // With fewer heroes than this, lineUpSeries would leave the last team short.
    isDue: () => heroes().length >= SERIES_HEROES,
    sends: [13675, 13677, 13686],
    async play() {
      // Both halves are needed: before the fight starts the scene is not in game either, so the
      // request shows that it has begun.
      const isOver = () => game.server.asked(13675).length > 0 && !SceneModel.inGame
      await goTo('city')
      await tap(main('bg/yuan/btn_wulian'), `${ENTRANCE}:img_sjdj_rukou2`)
      await tapIn(SCREEN, 'players/player3/body/pulic_btn_yellow')
      // A saved first attack team stands for all three, and the line-up is skipped.
      if (!UserModel.instance.getTeam(TeamEnumMulti.pvpMultiAtk[0])) await lineUpSeries()
      await tapIn(VS, 'btnFight')
      // Game time only moves when it is passed, so each failed look at isOver lets a little more
      // go by, up to the limit.
      await persist('get to the end of the series', isOver, () => game.pass(1), SERIES_SECONDS)
      await tapPastPopups(`${CARDS}:cards/card1`, [SCREEN, CARDS])
      await returnTo(SCREEN)
      await tapIn(SCREEN, 'btns/btn_jjc_jiangli')
      await tap(firstIn(`${REWARDS}:tasks/scrollVIew`, 'claim'))
    },
  },
  'contest boards': {
    needs: [Feature.ARENA_RANKING, Feature.COMPETITION_RANKING],
    sends: [10904, 13672],
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_rank'))
      // One tab for each of the two boards, and each has its own message in sends.
      await tapIn(RANK, 'tabs/tab3', 'tabs/tab5')
    },
  },
  'competition shop': {
    needs: [Feature.COMPETITION_SHOP],
    isDue: () => held(YUZHU) >= SERIES_GOODS_PRICE,
    sends: [11302],
    async play() {
      await enterShop()
      await tapIn(SHOP, 'btns/view/content/btn6')
      await buy(SOULSPAR)
    },
  },
} satisfies Routines
