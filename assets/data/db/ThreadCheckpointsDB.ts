import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A checkpoint of the main line. */
export interface ThreadCheckpointsRow {
  id: number
  chapterId: number
  /** Map point, counted over all chapters. */
  plotPoint: number
  /** Map point within the chapter; set when the bundle is read. */
  plotIndex?: number
  name: string
  pointName: string
  desc: string
  /** The map point and the way to the next one; empty: it shares the point of the one before. */
  coordinate: Num[][]
  /** Where its box lies. */
  coordinates: Num[]
  monsterWaveID: number[]
  /** Monsters and levels as the line-up window shows them. */
  MonsterinFormation: number[][]
  /** Seconds. */
  time: number
  BattlePower: number
  /** Row of `BattlePowerSuppressDB`; 0 for the usual one. */
  BattlePowerSuppress: number
  sceneImage: string
  /** Tunes, of which one is drawn. */
  sceneSoundID: number[]
  /** Player level that it needs. */
  leaderLv: number
  /** Level that the three main heroes need. */
  heroTotalLv: number
  preposition: number
  firstReward: Pair[]
  /** Idle income a minute. */
  timeReward: Pair[]
  /** Idle income a day; a first id of 0 is none. */
  dayReward: Pair[]
  boxReward: Pair[]
}

export const links: Links<ThreadCheckpointsRow> = {
  chapterId: 'ThreadChapterDB', monsterWaveID: 'MonsterWaveDB', sceneSoundID: 'SoundDB',
  firstReward: 'pairs', timeReward: 'pairs', dayReward: 'pairs', boxReward: 'pairs',
}

export const rows: Rows<ThreadCheckpointsRow> = {
  101: {
    id: 101, chapterId: 1, plotPoint: 1, name: '1-1 焦土', pointName: '焦土', desc: '十日并出，田野龟裂。先赶开村口的妖兽。',
    coordinate: [['-520', '-60'], ['-390', '20']], coordinates: ['-460', '10'], monsterWaveID: [1011, 1012],
    MonsterinFormation: [[3001, 1], [2001, 1], [2002, 1]], time: 120, BattlePower: 3500, BattlePowerSuppress: 0, sceneImage: 'nanshan', sceneSoundID: [2002],
    leaderLv: 1, heroTotalLv: 1, preposition: 0, firstReward: [[4, '20'], [3, '1000'], [40001, '300']], timeReward: [[3, '60'], [40001, '30'], [1, '4']],
    dayReward: [['0', '0']], boxReward: [],
  },
  102: {
    id: 102, chapterId: 1, plotPoint: 1, name: '1-2 焦土', pointName: '焦土', desc: '十日并出，田野龟裂。先赶开村口的妖兽。', coordinate: [],
    coordinates: [], monsterWaveID: [1021, 1022], MonsterinFormation: [[2001, 2], [2004, 2], [2002, 2]], time: 120, BattlePower: 3850,
    BattlePowerSuppress: 0, sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 1, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '22'], [3, '1300'], [40001, '400']], timeReward: [[3, '68'], [40001, '34'], [1, '4']], dayReward: [['0', '0']], boxReward: [],
  },
  103: {
    id: 103, chapterId: 1, plotPoint: 2, name: '1-3 枯河', pointName: '枯河', desc: '河床见底，鸣蛇盘踞其上。',
    coordinate: [['-260', '40'], ['-130', '35']], coordinates: ['-200', '110'], monsterWaveID: [1031, 1032], MonsterinFormation: [[2004, 3], [2005, 3]],
    time: 120, BattlePower: 4240, BattlePowerSuppress: 0, sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 1, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '24'], [3, '1600'], [40001, '500']], timeReward: [[3, '76'], [40001, '38'], [1, '5']], dayReward: [['0', '0']], boxReward: [],
  },
  104: {
    id: 104, chapterId: 1, plotPoint: 2, name: '1-4 枯河', pointName: '枯河', desc: '河床见底，鸣蛇盘踞其上。', coordinate: [], coordinates: [],
    monsterWaveID: [1041, 1042], MonsterinFormation: [[2001, 4], [2005, 4], [2002, 4]], time: 120, BattlePower: 4660, BattlePowerSuppress: 0,
    sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 1, heroTotalLv: 1, preposition: 0, firstReward: [[4, '26'], [3, '1900'], [40001, '600']],
    timeReward: [[3, '84'], [40001, '42'], [1, '5']], dayReward: [['0', '0']], boxReward: [],
  },
  105: {
    id: 105, chapterId: 1, plotPoint: 3, name: '1-5 荒林', pointName: '荒林', desc: '林中有婴儿啼哭，走近才知是蛊雕。',
    coordinate: [['0', '-30'], ['135', '40']], coordinates: ['60', '40'], monsterWaveID: [1051, 1052],
    MonsterinFormation: [[3001, 5], [2003, 5], [2001, 5]], time: 120, BattlePower: 5120, BattlePowerSuppress: 0, sceneImage: 'nanshan', sceneSoundID: [2002],
    leaderLv: 2, heroTotalLv: 1, preposition: 0, firstReward: [[4, '28'], [3, '2200'], [40001, '700'], [5, '2']], timeReward: [[3, '92'], [40001, '46'], [1, '6']],
    dayReward: [[20500, '8']], boxReward: [[5, '3'], [4, '100'], [20500, '14']],
  },
  106: {
    id: 106, chapterId: 1, plotPoint: 3, name: '1-6 荒林', pointName: '荒林', desc: '林中有婴儿啼哭，走近才知是蛊雕。', coordinate: [], coordinates: [],
    monsterWaveID: [1061, 1062], MonsterinFormation: [[2005, 6], [2004, 6], [2002, 6]], time: 120, BattlePower: 5640, BattlePowerSuppress: 0,
    sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 2, heroTotalLv: 1, preposition: 0, firstReward: [[4, '30'], [3, '2500'], [40001, '800']],
    timeReward: [[3, '100'], [40001, '50'], [1, '6']], dayReward: [[20500, '9']], boxReward: [],
  },
  107: {
    id: 107, chapterId: 1, plotPoint: 4, name: '1-7 断崖', pointName: '断崖', desc: '猰貐的踪迹到此为止。', coordinate: [['270', '50'], ['395', '45']],
    coordinates: ['330', '120'], monsterWaveID: [1071, 1072], MonsterinFormation: [[2004, 7], [2007, 7]], time: 120, BattlePower: 6200,
    BattlePowerSuppress: 0, sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 3, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '32'], [3, '2800'], [40001, '900']], timeReward: [[3, '108'], [40001, '54'], [1, '7']], dayReward: [[20500, '10']], boxReward: [],
  },
  108: {
    id: 108, chapterId: 1, plotPoint: 4, name: '1-8 断崖', pointName: '断崖', desc: '猰貐的踪迹到此为止。', coordinate: [], coordinates: [],
    monsterWaveID: [1081, 1082], MonsterinFormation: [[2007, 8], [2008, 8], [2005, 8]], time: 120, BattlePower: 6820, BattlePowerSuppress: 0,
    sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 3, heroTotalLv: 1, preposition: 0, firstReward: [[4, '34'], [3, '3100'], [40001, '1000']],
    timeReward: [[3, '116'], [40001, '58'], [1, '7']], dayReward: [[20500, '11']], boxReward: [],
  },
  109: {
    id: 109, chapterId: 1, plotPoint: 5, name: '1-9 畴华之野', pointName: '畴华之野', desc: '凿齿持盾而立，等着与人一战。', coordinate: [['520', '-20']],
    coordinates: ['580', '50'], monsterWaveID: [1091, 1092], MonsterinFormation: [[2006, 9], [2007, 9]], time: 120, BattlePower: 7500,
    BattlePowerSuppress: 0, sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 4, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '36'], [3, '3400'], [40001, '1100']], timeReward: [[3, '124'], [40001, '62'], [1, '8']], dayReward: [[20500, '12']], boxReward: [],
  },
  110: {
    id: 110, chapterId: 1, plotPoint: 5, name: '1-10 畴华之野', pointName: '畴华之野', desc: '凿齿持盾而立，等着与人一战。', coordinate: [],
    coordinates: [], monsterWaveID: [1101, 1102], MonsterinFormation: [[3002, 10], [2008, 10], [2007, 10], [2006, 10]], time: 120, BattlePower: 8250,
    BattlePowerSuppress: 0, sceneImage: 'nanshan', sceneSoundID: [2002], leaderLv: 4, heroTotalLv: 5, preposition: 0,
    firstReward: [[4, '38'], [3, '3700'], [40001, '1200'], [5, '2']], timeReward: [[3, '132'], [40001, '66'], [1, '8']], dayReward: [[20500, '13']],
    boxReward: [[5, '3'], [4, '100'], [20500, '19']],
  },
  201: {
    id: 201, chapterId: 2, plotPoint: 6, name: '2-1 凶水之滨', pointName: '凶水之滨', desc: '水火交侵，九婴盘踞河口。',
    coordinate: [['-520', '-60'], ['-390', '20']], coordinates: ['-460', '10'], monsterWaveID: [2011, 2012], MonsterinFormation: [[2001, 11], [2002, 11]],
    time: 120, BattlePower: 9080, BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 5, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '40'], [3, '4000'], [40001, '1300']], timeReward: [[3, '140'], [40001, '70'], [1, '9']], dayReward: [[20500, '14']], boxReward: [],
  },
  202: {
    id: 202, chapterId: 2, plotPoint: 6, name: '2-2 凶水之滨', pointName: '凶水之滨', desc: '水火交侵，九婴盘踞河口。', coordinate: [], coordinates: [],
    monsterWaveID: [2021, 2022], MonsterinFormation: [[3003, 12], [2001, 12], [2004, 12], [2002, 12]], time: 120, BattlePower: 9990, BattlePowerSuppress: 0,
    sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 5, heroTotalLv: 1, preposition: 0, firstReward: [[4, '42'], [3, '4300'], [40001, '1400']],
    timeReward: [[3, '148'], [40001, '74'], [1, '9']], dayReward: [[20500, '15']], boxReward: [],
  },
  203: {
    id: 203, chapterId: 2, plotPoint: 7, name: '2-3 青丘之泽', pointName: '青丘之泽', desc: '大风过处，屋舍尽毁。',
    coordinate: [['-260', '40'], ['-130', '35']], coordinates: ['-200', '110'], monsterWaveID: [2031, 2032], MonsterinFormation: [[2004, 13], [2005, 13]],
    time: 120, BattlePower: 10980, BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 6, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '44'], [3, '4600'], [40001, '1500']], timeReward: [[3, '156'], [40001, '78'], [1, '10']], dayReward: [[20500, '16']], boxReward: [],
  },
  204: {
    id: 204, chapterId: 2, plotPoint: 7, name: '2-4 青丘之泽', pointName: '青丘之泽', desc: '大风过处，屋舍尽毁。', coordinate: [], coordinates: [],
    monsterWaveID: [2041, 2042], MonsterinFormation: [[3004, 14], [2001, 14], [2005, 14], [2002, 14]], time: 120, BattlePower: 12080,
    BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 6, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '46'], [3, '4900'], [40001, '1600']], timeReward: [[3, '164'], [40001, '82'], [1, '10']], dayReward: [[20500, '17']], boxReward: [],
  },
  205: {
    id: 205, chapterId: 2, plotPoint: 8, name: '2-5 桑林', pointName: '桑林', desc: '封豨冲出桑林，毁了整片庄稼。',
    coordinate: [['0', '-30'], ['135', '40']], coordinates: ['60', '40'], monsterWaveID: [2051, 2052], MonsterinFormation: [[2003, 15], [2001, 15]],
    time: 120, BattlePower: 13290, BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 7, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '48'], [3, '5200'], [40001, '1700'], [5, '2']], timeReward: [[3, '172'], [40001, '86'], [1, '11']], dayReward: [[20500, '18']],
    boxReward: [[5, '3'], [4, '100'], [20500, '24']],
  },
  206: {
    id: 206, chapterId: 2, plotPoint: 8, name: '2-6 桑林', pointName: '桑林', desc: '封豨冲出桑林，毁了整片庄稼。', coordinate: [], coordinates: [],
    monsterWaveID: [2061, 2062], MonsterinFormation: [[3005, 16], [2005, 16], [2004, 16], [2002, 16]], time: 120, BattlePower: 14620,
    BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 7, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '50'], [3, '5500'], [40001, '1800']], timeReward: [[3, '180'], [40001, '90'], [1, '11']], dayReward: [[20500, '19']], boxReward: [],
  },
  207: {
    id: 207, chapterId: 2, plotPoint: 9, name: '2-7 洞庭', pointName: '洞庭', desc: '修蛇潜于湖底，吞船噬人。', coordinate: [['270', '50'], ['395', '45']],
    coordinates: ['330', '120'], monsterWaveID: [2071, 2072], MonsterinFormation: [[2004, 17], [2007, 17]], time: 120, BattlePower: 16080,
    BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 8, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '52'], [3, '5800'], [40001, '1900']], timeReward: [[3, '188'], [40001, '94'], [1, '12']], dayReward: [[20500, '20']], boxReward: [],
  },
  208: {
    id: 208, chapterId: 2, plotPoint: 9, name: '2-8 洞庭', pointName: '洞庭', desc: '修蛇潜于湖底，吞船噬人。', coordinate: [], coordinates: [],
    monsterWaveID: [2081, 2082], MonsterinFormation: [[3006, 18], [2007, 18], [2008, 18], [2005, 18]], time: 120, BattlePower: 17690,
    BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 8, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '54'], [3, '6100'], [40001, '2000']], timeReward: [[3, '196'], [40001, '98'], [1, '12']], dayReward: [[20500, '21']], boxReward: [],
  },
  209: {
    id: 209, chapterId: 2, plotPoint: 10, name: '2-9 归途', pointName: '归途', desc: '六凶已除其五，最后一战就在眼前。', coordinate: [['520', '-20']],
    coordinates: ['580', '50'], monsterWaveID: [2091, 2092], MonsterinFormation: [[2006, 19], [2007, 19]], time: 120, BattlePower: 19460,
    BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 9, heroTotalLv: 1, preposition: 0,
    firstReward: [[4, '56'], [3, '6400'], [40001, '2100']], timeReward: [[3, '204'], [40001, '102'], [1, '13']], dayReward: [[20500, '22']], boxReward: [],
  },
  210: {
    id: 210, chapterId: 2, plotPoint: 10, name: '2-10 归途', pointName: '归途', desc: '六凶已除其五，最后一战就在眼前。', coordinate: [], coordinates: [],
    monsterWaveID: [2101, 2102], MonsterinFormation: [[3006, 20], [2008, 20], [2007, 20], [2006, 20]], time: 120, BattlePower: 21410,
    BattlePowerSuppress: 0, sceneImage: 'xishan', sceneSoundID: [2003], leaderLv: 9, heroTotalLv: 10, preposition: 0,
    firstReward: [[4, '58'], [3, '6700'], [40001, '2200'], [5, '2']], timeReward: [[3, '212'], [40001, '106'], [1, '13']], dayReward: [[20500, '23']],
    boxReward: [[5, '3'], [4, '100'], [20500, '29']],
  },
}
