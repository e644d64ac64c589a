/*
 * Writes the made-up rows of one fight straight into the shared tables of DBMgr. drawTables clears
 * the rows of the last fight, draws a stock of simple ones, builds the skills of heroes and
 * monsters on it and answers the ids of the waves. Heroes are replaced under their own ids, so
 * restoreHeroes has to run before the next drawTables; otherwise a drawn row would be remembered
 * as the shipped one. dropDrawnRows can then thin out what was drawn.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { EffectType as E, TargetGroup as G, SkillType } from '#scene/kinds.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import {
  condition,
  effect,
  ID_STEP,
  isMadeUp,
  type Line,
  lasting,
  newId,
  reuseIds,
  role,
  rule,
  skill,
} from '../rows.ts'
import { oneOf, sometimes, times, upTo } from './dice.ts'
import { anyEffect, type Stock } from './effects.ts'
import { anyLook, anyRule, noLook } from './looks.ts'
import { FIELD_TYPE, triggers } from './triggers.ts'

// The tables of one fight: heroes and monsters whose skills are drawn from all that skills can do.

const PASSIVES_OF_A_FIGHTER = 14
const KINDS = Object.values(PassiveKind).filter(kind => kind !== PassiveKind.Cast)
/** Their moments are rare, so they are drawn more often. */
const SELDOM = [
  PassiveKind.OwnDoubles,
  PassiveKind.FollowersOfOwnTriple,
  PassiveKind.SinglesAfterTriple,
  PassiveKind.DoublesAfterTriple,
  PassiveKind.TriplesAfterTriple,
  PassiveKind.EnemyTreasure,
  PassiveKind.TeammateHurtInField,
  PassiveKind.DeathAvoided,
]
const ROLLS = {
  hit: 10_000,
  dodge: 1500,
  crit: 2500,
  block: 2000,
  atkSpeed: 10_000,
  moveSpeed: 260,
  damageReliefCoefficient: 400,
}

/** The heroes' rows as they are shipped; each fight starts from them. */
const shipped = new Map<number, Row<'RoleDB'>>()

/** Gives most of these heroes new skills, and answers waves of monsters for a hero with so much health and attack. */
export function drawTables(heroes: readonly number[], hp: number, atk: number, bossOnly: boolean): number[] {
  // A share of 1 removes the roles of old waves too. This comes before the ids are used again, so
  // that no row of the last fight is left under an id that a new row may refer to.
  dropDrawnRows(1)
  reuseIds()
  const stock = drawStock(hp, atk)
  // In three fights of ten all heroes that are redrawn share race 1. Those that keep their shipped
  // row keep its race as well.
  const oneRace = sometimes(0.3)
  for (const id of heroes) {
    const row = DBMgr.data.RoleDB[id]!
    shipped.set(id, row)
    if (sometimes(0.2)) continue
    const { passives, ...skills } = drawSkills(stock)
    const racialType = oneRace ? 1 : oneOf([1, 3, 4])
    // A copy, because the object itself is what the map of shipped rows holds. The passives of
    // heroes go into professionbuff and their group list is emptied, while monsters carry theirs
    // in that list.
    DBMgr.data.RoleDB[id] = { ...row, ...skills, racialType, passiveSkillLvGroupId: [], professionbuff: passives }
  }
  // A fight with only a boss has one wave. Otherwise there are one to three, and each has a boss
  // in three cases of ten.
  return times(bossOnly ? 1 : upTo(3), () => drawWave(stock, hp, atk, bossOnly || sometimes(0.3)))
}

/** Undoes what earlier fights drew: a hero's race decides which totem counts for him. */
export function restoreHeroes(): void {
  for (const [id, row] of shipped) DBMgr.data.RoleDB[id] = row
}

/** Deletes a share of the drawn rows. The roles of a wave stay: without them its fight is not begun at all. */
export function dropDrawnRows(share: number): void {
  const { SkillDB, SkillEffectDB, SkillConditionsDB, TargetDB, SkillVFXDB, RoleDB } = DBMgr.data
  for (const table of [SkillDB, SkillEffectDB, SkillConditionsDB, TargetDB, SkillVFXDB, RoleDB]) {
    for (const id of Object.keys(table)) {
      // Wave monsters are recognised by their group list of passives, which drawWave fills.
      const ofWave = table === RoleDB && RoleDB[id]?.passiveSkillLvGroupId.length
      // Shipped rows are never touched. A share of 1 skips both the exception for waves and the
      // dice; with 0.1 about one in ten of the other rows goes. Each level of a skill is a key of
      // its own, so a skill can lose some levels and keep others.
      if (isMadeUp(id) && (share === 1 || (!ofWave && sometimes(share)))) delete table[id]
    }
  }
}

/**
 * Fills the stock step by step, and the order matters: looks may refer to the marks, the simple
 * skills need damage effects, and the minion and the form need those skills. Drawing from a list
 * that is still empty would put undefined into a row.
 */
function drawStock(hp: number, atk: number): Stock {
  const mark = (effectType1: number) => ({ ...lasting(4000), effectType1, StackingLayers: 5, Expel: 1 })
  const stock: Stock = {
    marks: [effect(E.Marker, [], mark(1)), effect(E.Attribute, [2, 'crit', 'crit', 0, 500], mark(2))],
    damage: [1, 2, 3].map(kind => effect(E.Damage, [1, kind, 'atk', 6000])),
    heal: effect(E.Heal, [1, 'atk', 3000]),
    cleanse: effect(E.RandomCleanse, [1, 1]),
    conditions: [condition(PassiveKind.HitsTaken, 2)],
    skills: [],
    casts: [],
    passives: [],
    looks: [],
    minion: 0,
    form: 0,
  }
  const hurt = (): Line => ({ effects: [oneOf(stock.damage)] })
  stock.looks = times(3, () => anyLook(stock))
  // One simple skill for each of three skill types. About a third of them have no look and so take
  // effect at once.
  stock.casts = [SkillType.Card, SkillType.Passive, SkillType.Instant].map(skillType =>
    withLevels(skill([hurt()], { skillType, action: sometimes(0.3) ? noLook() : anyLook(stock) })),
  )
  stock.passives = [
    skill([{ ...hurt(), when: stock.conditions[0], cooldown: 1000 }], { skillType: SkillType.Passive }).skillID,
  ]
  const plain = skill([hurt()], { skillType: SkillType.Normal, action: anyLook(stock) }).skillID
  const simple = { ...body(), baseSkillLvGroupId: [plain], activeSkillLvGroupId: stock.casts }
  // The minion gets a fifth of the health and attack passed in, so 10,000 health makes 2,000. The
  // form is given no attributes here.
  stock.minion = role({ ...simple, objectType: CampEnums.MONSTER }, { ...ROLLS, hp: hp / 5, atk: atk / 5 })
  stock.form = role({ ...simple, objectType: CampEnums.PLAYER })
  return stock
}

/** Figure, size and pace of one of the shipped monsters. */
function body(): Partial<Row<'RoleDB'>> {
  // Needs at least one monster with an icon in the table.
  const monsters = Object.values(DBMgr.data.RoleDB).filter(row => row.objectType === CampEnums.MONSTER && row.icon)
  const { actorID, high, range, distance, roleScale, AtkDormantDuration, AIWaiTime, Electricshock } = oneOf(monsters)
  return {
    actorID,
    high,
    range,
    distance,
    roleScale,
    AtkDormantDuration,
    AIWaiTime,
    Electricshock,
    racialType: oneOf([1, 3, 4]),
  }
}

function withLevels(row: Row<'SkillDB'>): number {
  // All levels share one row object, so any level asked for is found, and a change to one shows in
  // all. Skill ids must lie ID_STEP apart, or the levels of one skill would overwrite the next.
  for (let level = 1; level < ID_STEP; level++) DBMgr.data.SkillDB[row.skillID + level] = row
  return row.skillID
}

function drawSkills(common: Stock) {
  // The four ids are taken before their rows exist, so that an effect can name any of the
  // fighter's skills, even one that is written later. The copy keeps them out of the stock that
  // other fighters draw from.
  const stock = { ...common, skills: times(4, newId) }
  const rescue = effect(E.AvoidDeath, [3000], lasting(3000))
  const anyLine = (): Line => ({
    at: anyRule(stock),
    effects: times(upTo(2), () => anyEffect(stock)),
    cooldown: oneOf([1000, 4000]),
  })
  // The first id becomes the normal attack and the other three the cards.
  const [plain = 0, ...cards] = stock.skills.map((skillID, slot) => {
    // The first line of every skill holds a damage effect and is aimed at enemies in at least
    // seven cases of ten, whatever the other lines turn out to be.
    const lines: Line[] = [
      { at: sometimes(0.7) ? rule(G.Enemies) : anyRule(stock), effects: [oneOf(stock.damage), oneOf(stock.marks)] },
      {
        at: rule(G.Self),
        effects: [oneOf(stock.marks), oneOf([stock.heal, stock.cleanse, rescue]), anyEffect(stock)],
        cooldown: 2000,
      },
      anyLine(),
    ]
    const skillType = slot === 0 ? SkillType.Normal : SkillType.Card
    return withLevels(skill(lines, { skillID, skillType, action: anyLook(stock), fieldType: FIELD_TYPE }))
  })
  const action = noLook()
  const passives = times(PASSIVES_OF_A_FIGHTER, () => {
    // The rare kinds are in KINDS as well, so their chance is a little above three in ten.
    const kind = oneOf(sometimes(0.3) ? SELDOM : KINDS)
    const line = { ...anyLine(), when: condition(kind, ...triggers[kind](stock)) }
    // One passive in twenty has no cooldown. It gets plain damage instead of its drawn effects, so
    // summons, casts and the like always come with a cooldown of at least 1000.
    return skill([sometimes(0.05) ? { ...line, effects: [oneOf(stock.damage)], cooldown: 0 } : line], {
      skillType: SkillType.Passive,
      action,
    }).skillID
  })
  return { baseSkillLvGroupId: [plain], activeSkillLvGroupId: cards, passives }
}

function drawWave(stock: Stock, hp: number, atk: number, boss: boolean): number {
  // Up to three monsters, of which only the first can be the boss.
  const monsterID = times(upTo(3), place => {
    const { passives, ...skills } = drawSkills(stock)
    const objectType = boss && place === 0 ? CampEnums.BOSS : CampEnums.MONSTER
    // Health is the full amount or three tenths of it and attack a third, both rounded up: 1001
    // gives 301 and 334.
    const attributes = {
      ...ROLLS,
      hp: Math.ceil(hp * oneOf([0.3, 1])),
      atk: Math.ceil(atk / 3),
      physicsDef: 100,
      Recharge: 30,
    }
    return role({ ...body(), ...skills, objectType, passiveSkillLvGroupId: passives }, attributes)
  })
  const id = newId()
  // Levels and life bars are mapped from the monsters, so that the lists stay equally long. The
  // slice turns the readonly tuple that oneOf infers into a plain array.
  DBMgr.data.MonsterWaveDB[id] = {
    id,
    monsterID,
    monsterLevel: monsterID.map(() => 1),
    monsterLifebar: monsterID.map(() => upTo(3)),
    type: boss ? 3 : 1,
    debut: oneOf([0, 0, 1]),
    appearType: oneOf([[0], [1, 8000]]).slice(),
    camera: [boss ? 1 : 0, 0],
    appearChance: 10_000,
  }
  return id
}
