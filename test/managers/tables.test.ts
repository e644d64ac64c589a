/*
 * Checks that the game's tables fit together. Most findings are gathered in one list of faults,
 * which is compared with an empty one at the end of the first test, so a single run names many
 * broken rows. Direct expectations in the same loops stop at the first failure. Two shorter tests
 * look at the placeholders in texts and the windows of activities.
 */
import { expect, it } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, TableName } from '#model/db.ts'
import { activityUIMap } from '#model/scene/routes.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { useTables } from '../tables.ts'

useTables()
const { data } = DBMgr
const faults: string[] = []

/** Each id must name a row; 0 and empty entries name none. */
function refer(table: TableName, from: string, ...ids: (Num | undefined)[]): void {
  for (const id of ids) if (num(id) !== 0 && !(id! in data[table])) faults.push(`${from}: ${table} has no ${id}`)
}

/** Costs and rewards name items, and count them. */
function pay(from: string, pairs: readonly Pair[]): void {
  for (const [item, count] of pairs) {
    refer('itemsDB', from, item)
    // A count that can't be read becomes -1 and is reported like a negative one; the negated
    // comparison catches NaN as well.
    if (!(num(count, -1) >= 0)) faults.push(`${from}: ${count} is no count`)
  }
}

it('rows repeat their key, and refer to rows that exist', () => {
  for (const [table, rows] of Object.entries(data)) {
    for (const [key, row] of Object.entries(rows)) {
      // A row without an id takes its key and passes, so just ids that contradict their key are
      // reported.
      const { id = key } = row as { id?: Num }
      if (String(id) !== key) faults.push(`${table} ${key} has the id ${id}`)
    }
  }

  const products = Object.values(data.RechargeDB).map(row => row.priceParameter)
  // Catches duplicates and empty ids alike: 'a', 'a' and '' are three rows with one distinct id,
  // which gives 2 instead of 0.
  expect(products.length - new Set(products.filter(Boolean)).size, 'products without an id of their own').toBe(0)

  for (const row of Object.values(data.RoleDB)) {
    const from = `role ${row.id}`
    refer('AttritubeDB', from, row.attritubeID)
    refer('SkillDB', from, ...row.baseSkillLvGroupId, ...row.activeSkillLvGroupId, ...row.passiveSkillLvGroupId)
    refer('itemsDB', from, row.debrisItemsID)
    refer('WeaponDB', from, ...row.weaponID)
    // The checks above hold for each role; those below concern orders and stars and apply to
    // objectType 1.
    if (row.objectType !== 1) continue
    refer('RoleOrderUpDB', from, row.roleOrderUpID)
    expect(DBMgr.idToItemId(row.id), from).toBeDefined()
    for (let star = row.InitialStar; star <= row.maxStar; star++) {
      // A missing star row becomes an empty list, which then fails the check for three levels.
      const levels = DBMgr.heroStarUp(row.id, star)?.skillLv ?? []
      expect(levels, `${from}, star ${star}`).toHaveLength(3)
      // The levels of a skill have consecutive ids, and the role names the first: with 5001 as the
      // first, level 3 is 5003.
      refer('SkillDB', from, ...row.activeSkillLvGroupId.map(first => first + int(levels[0]) - 1))
      // The first of the three levels belongs to the active skills, so the passive skill in slot 0
      // takes the second.
      refer('SkillDB', from, ...row.passiveSkillLvGroupId.map((first, slot) => first + int(levels[slot + 1]) - 1))
    }
  }
  for (const row of Object.values(data.SkillDB)) {
    const from = `skill ${row.skillID}`
    refer('SkillVFXDB', from, row.action)
    refer('SkillConditionsDB', from, ...row.triggerConID)
    refer('TargetDB', from, ...row.target)
    refer('SkillEffectDB', from, ...row.effectID.flat())
    const lines = [row.target, row.effectID, row.CoolingTime].map(column => column.length)
    // The columns are read side by side, one entry for each trigger, so a shorter one would leave
    // a trigger without its target, effect or cooling time.
    expect(lines, from).toEqual(lines.map(() => row.triggerConID.length))
  }
  for (const row of Object.values(data.SkillVFXDB)) refer('SoundDB', `look ${row.action}`, ...(row.actionSoundID ?? []))
  for (const row of Object.values(data.WeaponDB)) refer('SkillDB', `artifact ${row.id}`, ...row.SkillID)
  for (const row of Object.values(data.OccupationSkillsDB)) {
    refer('SkillDB', `talent ${row.id}`, ...row.skillID, ...row.levelupskillID)
    refer('OccupationSkillsUpDB', `talent ${row.id}`, ...row.skillID)
  }

  // Maps an item's type to the table that its first parameter points into. Types that aren't
  // listed go unchecked.
  const behind: Record<number, TableName> = {
    3: 'RoleDB',
    7: 'dropDB',
    8: 'EquipDB',
    9: 'RoleDB',
    10: 'GubaoDB',
    11: 'GubaoDB',
    14: 'RoleDB',
    24: 'dropDB',
    30: 'ActiveGubaoDB',
    31: 'ActiveGubaoDB',
  }
  for (const row of Object.values(data.itemsDB)) {
    const table = behind[row.type]
    if (table) refer(table, `item ${row.id}`, row.param[0])
    // For type 15, param2 holds pairs of item and count; for other types nothing is checked here.
    pay(`item ${row.id}`, row.type === 15 ? (row.param2 ?? []) : [])
  }
  for (const row of Object.values(data.dropDB)) refer('itemsDB', `drop ${row.id}`, ...row.itemid.map(([item]) => item))

  for (const row of Object.values(data.MonsterWaveDB)) {
    expect(row.monsterLevel, `wave ${row.id}`).toHaveLength(row.monsterID.length)
  }
  for (const row of Object.values(data.TaskDB)) {
    if (row.type === 302) refer('ThreadCheckpointsDB', `task ${row.id}`, ...row.parameter)
  }

  const universal = DBMgr.setting('GUOBAO_CURRENCY_FRAGMENT').split('|')
  refer('itemsDB', 'universal fragments', ...universal)
  for (const { name, debrisId } of Object.values(data.GubaoDB)) {
    // Such a fragment would count twice for its treasure, as its own and as a universal one.
    if (universal.includes(`${debrisId}`)) faults.push(`the fragments of ${name} are universal ones, too`)
  }

  expect(faults).toEqual([])
})

it('texts number their braces in the order in which they are filled', () => {
  for (const { content } of Object.values(data.langDB)) {
    const places = Array.from(content.matchAll(/{(\d+)}/g), ([, place]) => Number(place))
    // The numbers must equal their own positions: '{0} of {1}' passes, '{1} of {0}' and a repeated
    // '{0}' don't, and a text without braces gives two empty lists.
    expect(places, content).toEqual([...places.keys()])
  }
})

it('each activity with a tab in the hall has its window', () => {
  // Windows are looked up by activityId, not by the row's id, so several rows can share one.
  const lost = Object.values(data.activityDB).filter(row => row.parameter1 > 0 && !activityUIMap[row.activityId])
  expect(
    lost.map(({ id, name }) => `activity ${id}, ${name}, needs a line in activityUIMap of src/model/scene/routes.ts`),
  ).toEqual([])
})
