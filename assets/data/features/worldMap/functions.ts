/*
 * Defines the fight on the map that opens the escort feature. Its two waves and its row draw their
 * enemies from the first two chapters of the main line, and shared wave ids tie the waves to the
 * row.
 */
import type { WorldfunctionRow } from '#db/WorldfunctionDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { chapters, monstersOf } from '../../mainLine/index.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { powerFor, waveOf } from '../bosses/stages.ts'

// The features that are won by a fight on the map. `FunctionUnlockDB` asks for them with condition 9.

export const WorldFunction = { ESCORT: 1 } as const

const FIGHT_SECONDS = 120
/**
 * Read by the waves and by the row, so the row can't point to waves under other ids.
 */
const WAVES = [515_001, 515_002] as const
/**
 * Sets the waves, the formation shown and the battle power alike, so that they agree.
 */
const ESCORT_LEVEL = 20

const [bandits, raiders] = [monstersOf(chapters[1]!), monstersOf(chapters[0]!)]
/**
 * The second chapter must have at least two minions and an elite: the `!` further down only quiets
 * the type check.
 */
const [scout, archer] = bandits.filter(one => one.rank === 'minion')
const chief = bandits.find(one => one.rank === 'elite')
const guards = raiders.filter(one => one.rank === 'minion')

export const functionWaves = [
  waveOf(WAVES[0], ESCORT_LEVEL, scout!, archer!, guards[0]!),
  waveOf(WAVES[1], ESCORT_LEVEL, chief!, scout!, archer!),
]

export const functionRows: WorldfunctionRow[] = [
  {
    id: 1,
    function: WorldFunction.ESCORT,
    unlock: 1,
    name: '峡谷劫匪',
    description1: [
      '汤谷的云散了，一条古道从山缝里露了出来。道旁散落着翻倒的车辕，木头还是新的。',
      '一个赶车人从石头后面探出头来：“再往前就是一线峡。装着仙草和玉石的车，十辆有九辆回不来。”',
      '峡口传来一声呼哨，几双眼睛在暗处亮了起来。要想货物通行，先得让这条路太平。',
    ],
    illustration1: ['husong_gudao', 'husong_chefu', 'husong_jiefei'],
    description2: [
      '劫匪四散而逃，赶车人把车辕一根根扶正，峡谷里又响起了铃声。',
      '“往后我们的车队，就托付给诸位了。”从今日起，你可以在此护送货物，赚取酬劳。',
    ],
    illustration2: ['husong_gudao', 'husong_chedui'],
    monsterinFormation: [chief!, scout!, archer!].map(monster => [monster.id, ESCORT_LEVEL]),
    battlePower: powerFor(ESCORT_LEVEL),
    sceneImage: 'xishan',
    sceneSoundID: [2002, 2003],
    monsterWaveID: [...WAVES],
    time: FIGHT_SECONDS,
    powerVerity: 0,
    reward: pairs([[ItemEnums.GOLD, 100]]),
    icon: 'gongneng_husong',
    path: 'MainUI/pop/WorldMap/btn_dashijie_xiagu',
    getWayID: 51_001,
    coordinates: [970, -310],
    resources: 'uiEft_dashijie_husong',
  },
]
