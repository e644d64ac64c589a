import type { ActivityRow } from '#db/activityDB.ts'
import type { HeadsTitleRow } from '#db/HeadsTitleDB.ts'
import type { SageInfoRow } from '#db/SageInfoDB.ts'
import type { SageRobotDifficultyRow } from '#db/SageRobotDifficultyDB.ts'
import type { SageRobotsRow } from '#db/SageRobotsDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { DAY, HOUR } from '#koru/utils/time.ts'
import { activeTreasures } from '../../activeTreasures.ts'
import { heroPower, lineUp, orderAt, talentOf } from './robots.ts'
import { type Seat, seats } from './seats.ts'

// The sages' seats: five offices of the elements and their master on each server, six ends of the world between servers.

/** Seat ids above this one belong to the contest between servers. */
const LAST_LOCAL_SEAT = 10
const LAYERS = 100
/** By how many layers each seat's guards are ahead of the next lower one's. */
const STEPS_BETWEEN_SEATS = 6
const CROSS_SERVER_LEAD = 30
const FIRST_TITLE = 54_500

const orderOf = ({ id }: Seat) => id % LAST_LOCAL_SEAT
export const sageTitleOf = (seat: number): number => FIRST_TITLE + seat

export const sageInfoRows: (SageInfoRow & { id: number })[] = seats.map(seat => ({
  id: seat.id,
  ...{ name: seat.name, icon: `sage${seat.id}`, titleMarkup: seat.bonus },
  ...{ parameter: seat.rank, order: orderOf(seat) },
}))

/** Only who holds a seat has its title. */
const NEVER_EARNED = 99_999
export const sageTitles: HeadsTitleRow[] = seats.map(({ id, name }) => ({
  id: sageTitleOf(id),
  icon: `sage${id}`,
  ...{ desc1: `占据${name}之位时获得`, desc2: '登阶而上，与天地同席。' },
  ...{ time: 0, show: 1, checkpoint: NEVER_EARNED },
}))

/** Guards all have the stars of their difficulty, so heroes who can't reach them are left out. */
const guards = Array.from({ length: 200 }, (_, seed) => lineUp(seed + 7)).filter(team =>
  team.every(({ quality }) => quality !== 'blue'),
)

const steps = (seat: Seat) =>
  (6 - orderOf(seat)) * STEPS_BETWEEN_SEATS + (seat.id > LAST_LOCAL_SEAT ? CROSS_SERVER_LEAD : 0)

const FIRST_LEVEL = 40
const MAX_LEVEL = 60
const LAYERS_PER_STAR = 15
const FIRST_STARS = 4
const MAX_STARS = 9
/** Gained beyond the usual, from layer to layer, in ten-thousandths. */
const BLESSING = 60

export const sageDifficulties: SageRobotDifficultyRow[] = Array.from(
  { length: LAYERS + Math.max(...seats.map(steps)) },
  (_, step) => {
    const level = Math.min(MAX_LEVEL, FIRST_LEVEL + Math.floor(step / 2))
    const gained = Math.min(MAX_STARS - FIRST_STARS, Math.floor(step / LAYERS_PER_STAR))
    const power = heroPower(level, orderAt(level), gained + 2)
    const blessing = BLESSING * step
    const fightingCapacity = Math.round(power * (1 + blessing / 10_000))
    return {
      id: step + 1,
      ...{ roleGrade: level, roleGrade2: level, Stars: FIRST_STARS + gained, roleOrder: orderAt(level) },
      ...{ weaponGrade: 0, weaponStarID: 0, weaponOrder: 0, gubaoStar: 1 + gained },
      ...{ fightingCapacity, battlePower: 3 * fightingCapacity },
      ...{ damagePer: blessing, redPer: Math.floor(blessing / 2) },
    }
  },
)

export const sageRobots: SageRobotsRow[] = seats.map((seat, index) => {
  const team = guards[(index * 5) % guards.length] ?? []
  const first = 1 + steps(seat)
  return {
    id: 10_000 * seat.id + 1,
    sageId: seat.id,
    hero: team.map(({ id }) => id),
    skillId: team.map(talentOf),
    gubaoId: activeTreasures[index % activeTreasures.length]?.id ?? 0,
    ...{ FirstDifficulty: first, LastDifficulty: first + LAYERS - 1 },
    ...{
      sceneImage: 'shengwei',
      battlePower: sageDifficulties[first - 1]?.battlePower ?? 0,
      powerVerity: 1,
      time: 120,
    },
  }
})

/** The contest between servers: it ends on Sunday at 21:00, and its seats are cleared with the game week. */
export const sageContest: ActivityRow = {
  id: 54_501,
  ...{ activityId: 39, activityType: 1, parameter1: 0, param: [], name: '跨服圣位', label: '' },
  ...{ continuedTime: 7 * DAY, settlingTime: 8 * HOUR, unlockId: Feature.SAGE_SEATS, parentAId: 0 },
  ...{ nextActivity: 0, circulate: Circulate.GAME_WEEK, redTipId: 0, sort: 1, stage: 1, pricingId: 0 },
}
