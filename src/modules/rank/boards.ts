/*
 * Describes each ranking tab by the same set of functions, so that one window can show them all.
 * `load` fetches a list and hands it to `show` together with the player's own figure; `player`
 * then turns an entry into what is displayed, and `value` gives its figure. Made-up players are
 * recognised by their id and filled in from the robot table.
 */
import type { RankedPlayer } from '#common/ranking/places.ts'
import { Feature } from '#enums/Feature.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import type { RankEntry, Ranking } from './messages.ts'

/** A ranking, and what the player's own row shows. */
export interface Content extends Ranking {
  /** Without it the one that shows stays. */
  own?: Num
}

interface Board {
  /** Opens its tab. */
  feature: number
  /** Beside the value. */
  icon?: string
  /**
   * `show` is called when the reply arrives, not before `load` returns.
   */
  load(show: (content: Content) => void): void
  /** Brings the open board up to date where `load` would change something on the server. */
  update?(show: (content: Content) => void): void
  player(entry: RankEntry): RankedPlayer
  value(entry: RankEntry): Num
}

/**
 * These are positions in `boards`; a tab that moves there has to move here too.
 */
export const BoardIndex = { POWER: 0, TREASURES: 1, GUIXU: 2, ARENA: 3, ESCORT: 4, COMPETITION: 5 } as const

const POWER_ICON = 'ui/public#icon_common_zhanli'
const STAR_ICON = 'ui/public#img_common_starda'
const SCORE_ICON = 'icon/icon_jifen_xiao'
const PLACES = { start: 0, end: 100 }
const TOP_HUNDRED = { minRank: 1, maxRank: 100 }
const ROBOT_FRAME = '1'

const asListed = (entry: RankEntry): RankedPlayer => entry
const short = (value: number | undefined) => (value ? DBMgr.formatNum(value) : '0')

/** The row of a made-up player; none for a real one. */
function robotOf({ uId = 0 }: RankEntry) {
  // Only a negative id means a made-up player. A missing id counts as 0 and so finds no robot.
  return Number(uId) < 0 ? DBMgr.data.RobotRanksDB[getRobotBaseID(uId)] : undefined
}

function arenaPlayer(entry: RankEntry): RankedPlayer {
  const robot = robotOf(entry)
  if (!robot) return entry
  const { name, image, userModel } = robot
  // The entry is spread first so that the robot's name, picture and frame replace its own.
  return { ...entry, userName: name, userPic: image, userHeadsFrame: ROBOT_FRAME, userModel }
}

function competitor(entry: RankEntry): RankedPlayer {
  // Unlike in `robotOf`, an id of 0 or none does not pass as real here: such an entry takes the
  // rival fields and gets no model.
  if (Number(entry.uId) > 0) return entry
  return { ...entry, userName: entry.rivalName, userPic: entry.rivalPic, userModel: robotOf(entry)?.userModel }
}

/** In the order of the tabs. */
export const boards: readonly Board[] = [
  {
    feature: Feature.POWER_RANKING,
    icon: POWER_ICON,
    // The reply holds only the list and the place, so the own figure comes from the client's
    // state.
    load: show => Http.send(12801, PLACES, reply => show({ ...reply, own: AttMgr.totalFight })),
    player: asListed,
    value: ({ fightValue = 0 }) => fightValue,
  },
  {
    feature: Feature.TREASURE_RANKING,
    icon: STAR_ICON,
    load: show => Http.send(12803, PLACES, reply => show({ ...reply, own: UserModel.instance.getSumGuBaoStar() })),
    player: asListed,
    value: ({ value1 = 0 }) => value1,
  },
  {
    feature: Feature.GUIXU_RANKING,
    // The merged replies are keyed by the last three digits of their message numbers: 10706
    // arrives as 706 and 10701 as 701.
    load: show =>
      Http.mergeSend([10706, 10701], [{}, {}], ({ 706: ranking, 701: { maxStorey } }) =>
        show({ ...ranking, own: SceneModel.guixuName(maxStorey) }),
      ),
    player: asListed,
    value: ({ maxStorey = 0 }) => SceneModel.guixuName(maxStorey),
  },
  {
    feature: Feature.ARENA_RANKING,
    icon: POWER_ICON,
    load: show =>
      Http.mergeSend([10901, 10904], [{}, TOP_HUNDRED], ({ 901: { defFightValue }, 904: ranking }) =>
        show({ ...ranking, own: defFightValue }),
      ),
    // the other half of `load` draws other rivals in the arena
    update: show => Http.send(10904, TOP_HUNDRED, show),
    player: arenaPlayer,
    // The robot table goes before the entry's own figure; an entry with neither shows 0.
    value: entry => robotOf(entry)?.fightingCapacity ?? entry.fightingValue ?? 0,
  },
  {
    feature: Feature.ESCORT_RANKING,
    // The own figure goes through `short` just as the rows do, so both read alike and nothing
    // becomes '0'.
    load: show =>
      Http.send(14012, { minRank: 0, maxRank: 100 }, reply => show({ ...reply, own: short(reply.userValue1) })),
    player: asListed,
    value: ({ value1 }) => short(value1),
  },
  {
    feature: Feature.COMPETITION_RANKING,
    icon: SCORE_ICON,
    load: show =>
      Http.send(13672, TOP_HUNDRED, reply => {
        // The result is dropped, so the entries themselves must carry the change, and this has to
        // run before `show` hands them on.
        for (const entry of reply.rankList ?? []) DBMgr.formatMultiRobot(entry)
        show({ ...reply, own: reply.userScore })
      }),
    player: competitor,
    value: ({ score = 0 }) => score,
  },
]
