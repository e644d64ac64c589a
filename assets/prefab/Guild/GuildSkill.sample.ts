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
  { name: 'founder', player, open: inGuild(showWindow(UIEnums.GUILDSKILL), true) },
] satisfies Sample[]
