import { monsters as figures } from '#assets/role/monsters.ts'
import type { AttritubeRow } from '#db/AttritubeDB.ts'
import type { RoleRow } from '#db/RoleDB.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import type { Rows } from '#model/db.ts'
import { SkillType } from '#scene/kinds.ts'
import { BAR_GAP, bodyOf } from '../body.ts'
import { fightsFromAfar, Occupation, Quality, Race } from '../heroes/hero.ts'
import { allMonsters } from '../monsters.ts'
import { Do } from '../skills/kit.ts'
import { plainAttack } from '../skills/plainAttack.ts'
import type { Skill } from '../skills/skill.ts'
import { table } from '../table.ts'
import { type Monster, type MonsterSkill, Tag } from './monster.ts'

// The rows that every monster has in the tables.

/** The rows that all monsters have in one table, by their ids. */
export function ofMonsters<R>(rowOf: (monster: Monster) => R): Rows<R> {
  return table('RoleDB', ...allMonsters.map(monster => ({ [monster.id]: rowOf(monster) })))
}

/** Health, attack and defence at level 1; energy is gained each second, and a skill takes 100. */
const strengths = {
  minion: { health: 860, attack: 43, defence: 25, energy: 12, speed: 200 },
  elite: { health: 2300, attack: 64, defence: 40, energy: 14, speed: 200 },
  boss: { health: 5600, attack: 92, defence: 55, energy: 16, speed: 160 },
}

/** How an occupation shifts health, attack, physical and magic defence. */
const builds = {
  warrior: [1, 1, 1, 1],
  guard: [1.35, 0.75, 1.8, 0.9],
  healer: [0.85, 0.75, 0.8, 1.2],
  hunter: [0.8, 1.1, 0.8, 0.8],
  mage: [0.8, 1.1, 0.7, 1.4],
} as const

/**
 * Hundredths of the first value that each level adds. Health and attack outgrow a hero's, who gains orders, stars and
 * skills besides; so a monster is a match for heroes of its own level.
 */
const GROWTH = { health: 21, attack: 18, defence: 9 }

const bodies = {
  minion: { type: CampEnums.MONSTER, quality: Quality.blue, reach: 80, width: 100, knockBack: 10000 },
  elite: { type: CampEnums.ELITEMONSTER, quality: Quality.purple, reach: 90, width: 150, knockBack: 5000 },
  boss: { type: CampEnums.BOSS, quality: Quality.orange, reach: 150, width: 260, knockBack: 0 },
}
/** Who strikes from afar backs away by a share of this; a boss must not be at the field's edge before he falls. */
const FAR_REACH = { minion: 480, elite: 420, boss: 240 }
/** A giant can't walk up to anybody, so he reaches every hero who can strike him. */
const GIANT_REACH = 700
/** The size of figures is counted in heroes. */
const HERO_HEIGHT = 160

// A monster's skills have its own id, then 001 for the plain attack, 011, 021... for the others and 091 for the passive.
const castSkills = ({ skills = [] }: Monster) => skills.filter(({ id }) => !id)
const castId = ({ id }: Monster, slot: number) => id * 1000 + 11 + 10 * slot
const passiveId = ({ id }: Monster) => id * 1000 + 91

export function monsterRoleRow(monster: Monster): RoleRow {
  const { id, key, name, rank } = monster
  const body = bodies[rank]
  const reach = fightsFromAfar(monster) ? FAR_REACH[rank] : body.reach
  return {
    id,
    name,
    alias: name,
    objectType: body.type,
    quality: body.quality,
    racialType: Race[monster.race],
    occupation: Occupation[monster.occupation],
    InitialStar: 1,
    maxStar: 1,
    battleSymbol: [1],
    heroSymbol: [],
    actorID: key,
    actorIDBig: key,
    icon: `Monster_${key}`,
    card: '',
    drawing: key,
    voice: '',
    attritubeID: id,
    baseSkillLvGroupId: [attackOf(monster).id],
    activeSkillLvGroupId: castSkills(monster).map((_, slot) => castId(monster, slot)),
    passiveSkillLvGroupId: monster.passive ? [passiveId(monster)] : [],
    professionbuff: [],
    spOccupation: [],
    weaponID: [],
    weaponLvUpID: 0,
    weaponOrderUpID: 0,
    roleOrderUpID: 0,
    debrisItemsID: 0,
    debrisReturnNum: 0,
    synthesisNum: 0,
    range: monster.giantWidth ? GIANT_REACH : reach,
    distance: 200,
    ...bodyOf(key, monster.giantWidth ?? body.width, Math.round(HERO_HEIGHT * (figures[key]?.size ?? 1)) + BAR_GAP),
    roleScale: [6000, 10000, 10000, 10000],
    AtkDormantDuration: 1400,
    AIWaiTime: [400, 1200],
    knockbackRevise: body.knockBack,
    Electricshock: rank === 'boss' ? 18000 : 10000,
    deviation: [0, 0],
    proportion: 10000,
    MonsterDeviation: [0, 0],
    MonsterProportion: rank === 'boss' ? 6000 : 9000,
    monsterCharacteristic: monster.lore.join('|'),
    monsterTag: (monster.tags ?? []).map(tag => Tag[tag]),
  }
}

export function monsterAttributeRow({ id, rank, occupation, giantWidth, might = [100, 100] }: Monster): AttritubeRow {
  const { health, attack, defence, energy, speed } = strengths[rank]
  const [sturdy, fierce, armoured, warded] = builds[occupation]
  const row: AttritubeRow = {
    id,
    atkSpeed: 10000,
    moveSpeed: giantWidth ? 0 : speed,
    hit: 9500,
    dodge: 300,
    crit: 300,
    resCrit: 200,
    critValuePer: 5000,
    block: 300,
    Recharge: energy,
  }
  for (const [key, first, growth] of [
    ['hp', (health * sturdy * might[0]) / 100, GROWTH.health],
    ['atk', (attack * fierce * might[1]) / 100, GROWTH.attack],
    ['physicsDef', defence * armoured, GROWTH.defence],
    ['magicDef', defence * warded, GROWTH.defence],
    ['damageReliefCoefficient', 400, GROWTH.defence],
  ] as const) {
    row[key] = Math.round(first)
    row[`${key}_grow`] = Math.round(first) * growth
  }
  return row
}

function attackOf(monster: Monster): Skill {
  const { id, key, element, occupation } = monster
  const casts = occupation === 'mage' || occupation === 'healer'
  return plainAttack(id, element, fightsFromAfar(monster), casts ? Do.magic : Do.physical, figures[key]?.ahead)
}

export function monsterSkills(monster: Monster): Skill[] {
  const { key, skills = [], passive } = monster
  const write = ({ name, look, lines }: MonsterSkill, id: number, type: Skill['type']): Skill => ({
    id,
    type,
    name,
    icon: `skill_${key}_${id % 1000}`,
    power: [0],
    look,
    does: () => lines,
  })
  return [
    attackOf(monster),
    ...skills.map(one => write(one, one.id ?? castId(monster, castSkills(monster).indexOf(one)), SkillType.Card)),
    ...(passive ? [write(passive, passiveId(monster), SkillType.Passive)] : []),
  ]
}
