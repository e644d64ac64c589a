/*
 * Joins a guild and claims a level reward in it, and later buys from the guild's shop. Both
 * routines walk in through the same button on the strip, but only the first meets the list of
 * guilds, since the second expects to be a member already.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { held } from '../belongings.ts'
import { goTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf, firstIn, main } from '../screen.ts'

const { GUILDLIST, GUILDMAINUI: HALL, GUILD, GUILDLVREWARD, SHOP, BUYITEM } = UIEnums

const player = { checkpoint: 303, level: 22, heroLevel: 22 }
const entrance = main('bottom/right/an_zhucheng_gonghui')
const CHEAPEST_GOODS = 60

export default {
  guild: {
    needs: [Feature.GUILD],
    sends: [12510, 14220],
    player,
    async play() {
      await goTo('strip')
      await tap(entrance)
      await tapIn(GUILDLIST, 'anniu/jiaru')
      await tapIn(HALL, 'btnNode/btn_yizhen')
      await tapIn(GUILD, 'gonghui/btn_gonghui_sjjl')
      // The first reward in the list, searched for at the tap, when the screen has its cells.
      await tap(() => cellsOf(`${GUILDLVREWARD}:scrollView`)[0]?.find('reward'))
    },
  },
  'guild shop': {
    needs: [Feature.GUILD, Feature.GUILD_SHOP],
    // Keeps the routine waiting until the guild currency covers the cheapest goods.
    isDue: () => held(ItemEnums.GONGHUIBI) >= CHEAPEST_GOODS,
    sends: [11302],
    async play() {
      await goTo('strip')
      await tap(entrance)
      await tapIn(HALL, 'btn_shop')
      await tap(firstIn(`${SHOP}:scrollView`), `${BUYITEM}:btnBuy`)
    },
  },
} satisfies Routines
