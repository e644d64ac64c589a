/*
 * Builds the tasks of the hero collection and the titles given at its end. Ids tie the parts
 * together: a milestone's task carries no reward but has its title's id, and `musterRows` lists
 * the ids of both groups. `collectionTitles` feeds milestones, pictures and title rows, so a title
 * added there reaches all three.
 */
import type { HeadsTitleRow } from '#db/HeadsTitleDB.ts'
import type { HeroMusterRow } from '#db/HeroMusterDB.ts'
import { Goal } from '#enums/Goal.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Loot } from '../../mainLine/chapter.ts'
import * as Get from '../../mainLine/loot.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { type Ask, task } from '../activities/tasks.ts'
import { collectionTitles, titlePicture } from './collectionTitles.ts'

// The hero collection: tasks, and titles for how many heroes a player has when the event ends.

const STAR_UP_WAY = 23
const TITLE_DAYS = 30
/** Only the event gives them. */
const NEVER_EARNED = 99_999

const tasks: [Ask, target: number, ...Loot[]][] = [
  ['summon', 5, Get.jade(30), Get.coins(5000)],
  ['summon', 20, Get.summons(1), Get.coins(8000)],
  ['summon', 50, Get.summons(3), Get.coins(12_000)],
  ['summon', 100, Get.summons(5), Get.jade(100)],
  ['starUp', 3, Get.essence(10), Get.coins(5000)],
  ['starUp', 10, Get.essence(20), Get.coins(10_000)],
  ['starUp', 25, Get.essence(40), Get.jade(80)],
  ['heroes', 6, Get.fragmentChests(2), Get.coins(5000)],
  ['heroes', 10, Get.fragmentChests(3), Get.jade(50)],
  ['heroes', 15, Get.fragmentChests(5), Get.summons(2)],
]

/**
 * Starts from the task for owned heroes, then overrides type, parameter and name so that stars
 * count too: the second call below passes [5, 3] for three heroes of five stars.
 */
const fiveStars = (id: number, heroes: number, ...reward: Loot[]) =>
  task(id, TaskKind.HERO_COLLECTION, 'heroes', heroes, pairs(reward), {
    type: Goal.HEROES_OF_STARS,
    parameter: [5, heroes],
    name: `五星英雄达${heroes}名`,
    getWayID: STAR_UP_WAY,
  })

/**
 * The ten entries of `tasks` take 57401 to 57410, and the five-star tasks follow directly; an
 * eleventh entry would run into 57411.
 */
export const collectionTasks = [
  ...tasks.map(([ask, target, ...reward], index) =>
    task(57_401 + index, TaskKind.HERO_COLLECTION, ask, target, pairs(reward)),
  ),
  fiveStars(57_411, 1, Get.jade(60), Get.coins(10_000)),
  fiveStars(57_412, 3, Get.invitations(1), Get.essence(40)),
]

/** A milestone's task has the id of its title. */
export const collectionMilestones = collectionTitles.map(({ id, heroes }) =>
  task(id, TaskKind.HERO_COLLECTION, 'heroes', heroes, []),
)

/**
 * In the first row `taskGroup1` and `pic_name` come from the same list in the same order, so the
 * picture at each position belongs to the task there.
 */
export const musterRows: HeroMusterRow[] = [
  {
    id: 1000,
    taskGroup1: collectionMilestones.map(({ id }) => id),
    pic_name: collectionTitles.map(({ id }) => titlePicture(id)),
  },
  { id: 1001, taskGroup1: collectionTasks.map(({ id }) => id), pic_name: [] },
]

export const titleRows: HeadsTitleRow[] = collectionTitles.map(({ id, heroes }) => ({
  id,
  icon: titlePicture(id),
  desc1: `“群英汇聚”结束时拥有${heroes}名英雄`,
  desc2: '四海之内，皆是故人。',
  time: TITLE_DAYS,
  show: 1,
  checkpoint: NEVER_EARNED,
}))
