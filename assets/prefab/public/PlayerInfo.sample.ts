/*
 * Opens a player's card with a defending team. The ids in teamHeroIdList, a comma-separated
 * string, must match the keys of heroMap, whose entries supply the levels read back.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'challenge',
    event: 'PLAYERINFO',
    payload: {
      uId: 1,
      userPic: 0,
      userLv: 32,
      tianDaoId: 2,
      userName: '青莲剑客',
      fightingValue: 48_210,
      team: { teamHeroIdList: '1001,1002,1005', gubaoId: 1 },
      heroMap: Object.fromEntries([1001, 1002, 1005].map(roleId => [roleId, { roleId, lv: 30, starLv: 4 }])),
      freeNum: 0,
      currRank: 80,
      rank: 41,
      location: 1,
    },
    reads: { 'PlayerAvatar/lvNode/lv': '32', power: '48210', 'heroes/0/lv': '30级' },
  },
] satisfies Sample[]
