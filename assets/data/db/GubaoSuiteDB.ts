/*
 * Lists the treasure suites and the attributes they give in three steps. Each row goes through one
 * helper that sets the same star thresholds for all suites, and `byId` then makes the table.
 */
import type { Attr, Links, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'

/** Treasures that strengthen one another. */
export interface GubaoSuiteRow {
  id: number
  suitename: string
  /** Its treasures. */
  number: number[]
  /** The stars that all of them need for each of the three steps. */
  suiteLevel: number[]
  /** What each step gives, from 1 on. */
  [step: `suiteAttribute${number}`]: Attr[]
}

export const links: Links<GubaoSuiteRow> = { number: 'GubaoDB' }

function suite(id: number, suitename: string, number: number[], first: Attr, second: Attr, third: Attr): GubaoSuiteRow {
  // Position n - 1 of `suiteLevel` belongs to `suiteAttribute` n: in suite 1, step 2 needs 3 stars
  // on 101, 102 and 103 and gives atkPer 300.
  return { id, suitename, number, suiteLevel: [1, 3, 6], suiteAttribute1: [first], suiteAttribute2: [second], suiteAttribute3: [third] }
}

/**
 * A treasure may count for several suites, as 101 does for 1 and 7, and suite 7 has four members,
 * not three.
 */
export const rows: Rows<GubaoSuiteRow> = byId([
  suite(1, '圣王遗泽', [101, 102, 103], ['hpPer', '200'], ['atkPer', '300'], ['damagePer', '400']),
  suite(2, '仙家日用', [116, 118, 120], ['hp', '100'], ['recoveryEffect', '200'], ['hpPer', '200']),
  suite(3, '山海拾遗', [104, 117, 119], ['atk', '12'], ['hit', '150'], ['atkPer', '200']),
  suite(4, '人间重宝', [111, 112, 115], ['defPer', '200'], ['resCrit', '250'], ['redPer', '300']),
  suite(5, '风火神通', [109, 113, 114], ['atk', '20'], ['damagePer_Magic', '250'], ['crit', '300']),
  suite(6, '金戈战鼓', [103, 108, 110], ['atkPer', '200'], ['damagePer_Physics', '300'], ['critValuePer', '1000']),
  suite(7, '造化玄机', [105, 106, 107, 101], ['hpPer', '300'], ['damagePer', '300'], ['redPer', '500']),
])
