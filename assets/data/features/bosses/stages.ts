import type { MonsterWaveRow } from '#db/MonsterWaveDB.ts'
import type { BossInfo } from '#modules/chaosLabyrinth/bossInfo.ts'
import { wave } from '../../mainLine/chapter.ts'
import type { Monster } from '../../mainLine/monster.ts'
import { monsterSkills } from '../../mainLine/monsterRows.ts'
import { powerAt, waveRow } from '../../mainLine/rows.ts'
import { describe } from '../../skills/describe.ts'

// What the stages of the boss modes are written with.

export const BOSS_MUSIC = 2101
const LAST_MAIN_LINE = { level: 50, chapter: 6 }
const POWER_GROWTH_PER_LEVEL = 0.04

/** The power of a team that is a match for monsters of a level, also beyond the main line's. */
export function powerFor(level: number): number {
  const within = Math.min(level, LAST_MAIN_LINE.level)
  const power = powerAt(within, LAST_MAIN_LINE.chapter) * (1 + POWER_GROWTH_PER_LEVEL * (level - within))
  return Math.floor(power / 50) * 50
}

export const waveOf = (id: number, level: number, ...monsters: Monster[]): MonsterWaveRow =>
  waveRow(id, wave(...monsters), level)

/** 1, 2, ... up to a count. */
export const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

const LINE_UPS = {
  稳扎稳打: [1002, 1001, 1003],
  法术爆发: [1018, 1005, 1015],
  强攻速胜: [1013, 1023, 1014],
}

/** What the tips say of a boss; it follows from his skills, so it is what the fight does. */
export function bossInfoOf(monster: Monster, remark = ''): BossInfo {
  const [attack, ...skills] = monsterSkills(monster).map(skill => ({
    name: skill.name,
    text: describe(skill).join(''),
  }))
  const lines = (some: typeof skills) => some.map(({ name, text }) => `<b>${name}</b>：${text}`).join('|')
  const cast = monster.skills?.length ?? 0
  return {
    bossTages: skills.map(({ name }) => name),
    bossTagesDec: skills.map(({ text }) => text),
    heroTages: Object.keys(LINE_UPS),
    heroId: Object.values(LINE_UPS),
    bossdec: `${monster.lore.join('')}${remark}`,
    attackDec: attack?.text ?? '',
    skillDec: lines(skills.slice(0, cast)),
    passiveDec: lines(skills.slice(cast)),
  }
}

/** Ranges of ranks from their last ranks on: 1, 3, 10 are 1-1, 2-3 and 4-10. */
export const rankRanges = (...lasts: number[]) => lasts.map((last, index) => [(lasts[index - 1] ?? 0) + 1, last])
