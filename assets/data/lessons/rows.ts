/*
 * Turns the written courses into rows for five tables, all computed once when the module loads.
 * `courses` is first flattened into one list whose order decides both the ids and the locks. Waves
 * and lent heroes get rows of their own, and the lesson rows point at them through the same id
 * helpers, so both sides of a link change together.
 */
import type { FightguideRow } from '#db/FightguideDB.ts'
import type { MonsterWaveRow } from '#db/MonsterWaveDB.ts'
import type { RobotHeroRow } from '#db/RobotHeroDB.ts'
import type { TeachEntranceRow } from '#db/TeachEntranceDB.ts'
import type { TeachTollgateRow } from '#db/TeachTollgateDB.ts'
import { LessonLock, LessonTrigger } from '#managers/lesson/kinds.ts'
import { byId } from '../byId.ts'
import { wave } from '../mainLine/chapter.ts'
import { monsters } from '../mainLine/index.ts'
import { pairs } from '../mainLine/rewards.ts'
import { powerAt, waveRow } from '../mainLine/rows.ts'
import { courses } from './courses.ts'

const FIGHT_SECONDS = 120
const MUSIC = 2002
const SHOWN_ENEMIES = 4
/** All heroes that the hall lends. */
const LENT = { level: 15, stars: 4, order: 1 }

const robotId = (hero: number) => 10_000 + hero
/**
 * Ten waves fit: lesson 1001 owns 910010 to 910019, and an index of 10 would take 910020, the
 * first wave of lesson 1002.
 */
const waveId = (lesson: number, index: number) => 900_000 + 10 * lesson + index
/**
 * Keeps order and repeats, but an id that no monster has drops out without an error and leaves the
 * wave shorter.
 */
const waveOf = (ids: readonly number[]) => wave(...ids.flatMap(id => monsters.filter(monster => monster.id === id)))

/**
 * Ids come from positions: the third lesson of the second course is 2003. Inserting or moving a
 * lesson renumbers those behind it.
 */
const lessons = courses.flatMap((course, slot) =>
  course.lessons.map((lesson, index) => ({ ...lesson, id: 1000 * (slot + 1) + index + 1, group: slot + 1, course })),
)

/** A lesson opens with the one before it, the first of a course also asks for a checkpoint. */
function lockOf(position: number): Pick<TeachTollgateRow, 'grouplock' | 'pointlockdesc'> {
  const { course } = lessons[position]!
  const before = lessons[position - 1]
  // Courses are compared by reference. At position 0 nothing comes before, so the code falls
  // through to the checkpoint lock.
  if (before?.course === course)
    return { grouplock: [[LessonLock.LESSON, before.id]], pointlockdesc: '完成上一课后开启' }
  // 103 reads as 1-3, 210 as 2-10.
  const passed = `通关${Math.floor(course.checkpoint / 100)}-${course.checkpoint % 100}后开启`
  return {
    grouplock: [[LessonLock.CHECKPOINT, course.checkpoint], ...(before ? [[LessonLock.LESSON, before.id]] : [])],
    pointlockdesc: before ? `完成${before.course.name}\n并${passed}` : passed,
  }
}

/**
 * The entrance takes the lock of its course's first lesson, so a course needs at least one:
 * otherwise `lockOf` gets -1 and throws.
 */
export const courseRows = byId<TeachEntranceRow>(
  courses.map((course, slot) => ({
    id: slot + 1,
    groupname: course.name,
    firstreward: pairs([course.reward]),
    grouplock: lockOf(lessons.findIndex(lesson => lesson.course === course)).grouplock,
  })),
)

/**
 * `goal` is spread after `wintype` and `time` so that it replaces them. The enemies shown are the
 * last four distinct ones by first appearance: waves [1, 2], [3, 1], [4, 5] give 2, 3, 4, 5.
 */
export const lessonRows = byId<TeachTollgateRow>(
  lessons.map(({ id, group, course, name, about, advice, team, bench = [], waves, level, goal, reward }, position) => ({
    id,
    group,
    pointname: name,
    pointdesc: about,
    ...lockOf(position),
    firstreward: pairs([reward]),
    robotHeroid: [...team, ...bench].map(robotId),
    ranksforce: team.map(robotId),
    rankstext: advice,
    epicExploitId: 0,
    monsterwaveid: waves.map((_, index) => waveId(id, index)),
    monsterinformation: [...new Set(waves.flat())].slice(-SHOWN_ENEMIES).map(monster => [monster, level]),
    BattlePower: powerAt(level),
    wintype: [0],
    time: FIGHT_SECONDS,
    ...goal,
    sceneImage: course.ground,
    scenesoundid: MUSIC,
  })),
)

/**
 * Later spreads win: the defaults, then `cards` on the first step alone, then the step's own
 * fields. On other steps the condition is `false`, which spreads to nothing.
 */
export const lessonStepRows = byId<FightguideRow>(
  lessons.flatMap(({ id, steps, cards }) =>
    steps.map((step, index) => ({
      id: 100 * id + index + 1,
      checkpoint: id,
      time: LessonTrigger.AT_ONCE,
      params: [],
      lb: '',
      pause: 0,
      delay: 0,
      type: 0,
      iconparams: [],
      number: [],
      ...(index === 0 && cards),
      ...step,
    })),
  ),
)

export const lessonWaveRows = byId<MonsterWaveRow>(
  lessons.flatMap(({ id, waves, level }) => waves.map((ids, index) => waveRow(waveId(id, index), waveOf(ids), level))),
)

/**
 * The set leaves one row per hero, however many lessons lend it.
 */
export const lessonHeroRows = byId<RobotHeroRow>(
  [...new Set(lessons.flatMap(({ team, bench = [] }) => [...team, ...bench]))].map(hero => ({
    id: robotId(hero),
    roleId: hero,
    roleGrade: LENT.level,
    roleGrade2: LENT.level,
    Stars: LENT.stars,
    roleOrder: LENT.order,
    skillId: 0,
    weaponGrade: 0,
    weaponStarID: 0,
    weaponOrder: 0,
    fightingCapacity: Math.round(powerAt(LENT.level) / 3),
  })),
)
