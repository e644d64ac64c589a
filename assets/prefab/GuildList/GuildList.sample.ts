/*
 * Feeds the guild list with eleven guilds, then with a list headed by the one with awkward texts,
 * then with none. The checks cover the rows and the detail sheet beside them, which shows the
 * first guild of the list.
 */
import { AWKWARD_GUILD, aGuild } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME } from '#src/dev/social.ts'

/**
 * Guild 1 needs no approval, guild 2 is full at 24 members, and guild 3 has the awkward name,
 * notice and leader together with a level limit. The filler guilds take ids 4 to 11 and make the
 * list long enough to scroll.
 */
const guildList = [
  aGuild(1, '蓬莱小筑', { joinCheck: false }),
  aGuild(2, '昆仑阁', { memberNum: 24 }),
  aGuild(3, AWKWARD_GUILD, { notice: AWKWARD_NAME, cdrName: AWKWARD_NAME, joinLowestLv: 40 }),
  ...Array.from({ length: 8 }, (_, index) => aGuild(4 + index, `第${index + 1}盟`)),
]

export default [
  {
    name: 'guilds',
    event: 'GUILDLIST',
    payload: { guildList, applyList: [3], exitTime: 0 },
    reads: {
      'gonghuixiangqing/pro': '12/24',
      'scrollView/view/content/0/pro': '12/24',
      'scrollView/view/content/0/lv': '3',
      'scrollView/view/content/1/pro': '24/24',
      'scrollView/view/content/2/limit': '40级',
    },
  },
  {
    name: 'long',
    event: 'GUILDLIST',
    payload: { guildList: guildList.slice(2), applyList: [3], exitTime: 0 },
    reads: { 'gonghuixiangqing/condition': '40级以上可申请' },
  },
  { name: 'none', event: 'GUILDLIST', payload: { guildList: [], applyList: [], exitTime: 0 } },
] satisfies Sample[]
