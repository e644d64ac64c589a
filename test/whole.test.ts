import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { features } from '#server/features.ts'
import { allPrefabs } from '../scripts/prefabs.mjs'
import { sourcesIn } from './patchIds.ts'

/** Ids that the game servers' tables may name, of windows that the game doesn't have. Nothing opens them. */
const WITHOUT_WINDOW: readonly (keyof typeof UIEnums)[] = [
  'ACTIVITYONEKEYRETRIEVE',
  'CHAOSLABYRINTHRULE',
  'CHECKPOINT',
  'CHECKPOINTDETAILS',
  'CREATURMAINSKILLTIP',
  'CREATURRELEASE',
  'CREATURSKILL',
  'CREATURSKILLLEARN',
  'CREATURSKILLLEARNSUCESS',
  'DAOYUNSINGLEREWARD',
  'DAOYUNSUTONG',
  'HEAVENLYGATEWISH',
  'HEROEQUIPTIP',
  'HEROGETTIP',
  'NEWALERT',
  'PAYWEEKGIFTPACK',
  'RANKFIGHTREWARD',
  'RESULT',
  'SEQUENCEBUYTIP',
  'SIGINREWARD',
  'SOULFORGE',
  'STOREACTIVITYSHOPBUYTIP',
  'SUMMONEFF',
  'TREASUREPOTACTY',
  // these two only stand for a feature, whose badges ask whether it is open
  'WELFARE',
  'WORKSHOPSKILL',
]

test('every window id has its prefab', () => {
  const prefabs = new Set<string>(allPrefabs())
  const missing = Object.entries(UIEnums).filter(([, id]) => !prefabs.has(id))
  expect(missing.map(([name]) => name).sort()).toEqual(WITHOUT_WINDOW.toSorted())
})

/** The login and the clock, which every session begins with. */
const ANSWERED_BY_PROTOCOL = ['10001', '10003']

test('the local server answers every message that the client can send', () => {
  const declared = sourcesIn('src').flatMap(source =>
    [...source.matchAll(/interface Messages \{\n(.*?)\n {2}\}/gs)].flatMap(
      ([, body = '']) => body.match(/^ {4}\d+(?=:)/gm) ?? [],
    ),
  )
  const answered = new Set([...ANSWERED_BY_PROTOCOL, ...features.flatMap(({ messages = {} }) => Object.keys(messages))])
  expect(declared.map(id => id.trim()).filter(id => !answered.has(id))).toEqual([])
})
