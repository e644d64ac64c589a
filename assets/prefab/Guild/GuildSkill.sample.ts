/*
 * Opens the guild skills in three ways: as a member with the first skill under study, on a locked
 * skill, and as the founder. The first case ties the tree to the sheet: 12 of 80 studied gives the
 * 15% on the cell. In the locked case the guild has level 2 of the 4 needed, and the skill before
 * it is not active yet.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'member',
    player,
    open: inGuild(showWindow(UIEnums.GUILDSKILL)),
    reads: {
      'scrollView/view/content/0/skill0': '15%',
      'detail/sheet/describe': '仙盟商店的商品便宜3%',
      'detail/sheet/progress': '12/80',
      'detail/sheet/study/cost/num': '15',
      'huobi/lb': '600',
    },
  },
  {
    name: 'locked',
    player,
    open: inGuild(showWindow(UIEnums.GUILDSKILL)),
    // the first of the fourth level, which hangs on one of the third
    after: root => sendTouch(root.need('scrollView/view/content').children[3]!.need('skill0')),
    reads: {
      'detail/sheet/lock/condition1': '仙盟等级达到4级( 2/4 )',
      'detail/sheet/lock/condition2': '激活宾至如归( 0/1 )',
      'detail/sheet/progress': '0/200',
      'detail/sheet/study': '',
    },
  },
  { name: 'founder', player, open: inGuild(showWindow(UIEnums.GUILDSKILL), true) },
] satisfies Sample[]
