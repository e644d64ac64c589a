/*
 * Spends what a guild member has: coins on tea at the banquet, books on alchemy and a bid in the
 * auction. Each routine starts in the guild hall and goes through its own windows to a last
 * confirming tap. The banquet waits for money, while the other two are marked as taking days.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { untilDuel } from '#src/dev/duels.ts'
import { game } from '#test/game.ts'
import { held } from '../belongings.ts'
import { enterGuild } from '../hall.ts'
import { tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf } from '../screen.ts'

const { GUILDMAINUI: HALL, GUILDBANQUET, GUILDBANQUETTABLETIP } = UIEnums
const { ALCHEMYSELECT, ALCHEMYLIST, ALCHEMYROOM, RefineCountSelectTip, AUCTION, AUCTIONBUYTIP } = UIEnums
const TEA_PRICE = 10_000

export default {
  banquet: {
    needs: [Feature.GUILD],
    // With less than the price of the tea, the routine is not tried at all.
    isDue: () => held(ItemEnums.COIN) >= TEA_PRICE,
    sends: [12532],
    async play() {
      await enterGuild()
      await tapIn(HALL, 'btnNode/btn_banQuest')
      await tapIn(GUILDBANQUET, 'page/table1')
      await tapIn(GUILDBANQUETTABLETIP, 'can/item1/btn')
    },
  },
  alchemy: {
    needs: [Feature.GUILD, Feature.ALCHEMY],
    // the books cost the work of some days
    takesDays: true,
    sends: [13550, 13551],
    async play() {
      await enterGuild()
      await tapIn(HALL, 'btnNode/btn_alchemy')
      await tapIn(ALCHEMYSELECT, 'btnSelect')
      // Studying comes first, since a recipe has to be learnt before it can be refined.
      await tapIn(ALCHEMYLIST, 'infos/btnStudy', 'infos/btnAlchemy')
      await tapIn(ALCHEMYROOM, 'btnRefine')
      await tapIn(RefineCountSelectTip, 'btnConfirm')
    },
  },
  auction: {
    needs: [Feature.GUILD],
    takesDays: true,
    sends: [14602],
    async play() {
      // untilDuel gives the time that is left, while skipTo wants a moment, hence the sum. It has
      // to happen before the hall is entered, so that the auction is opened in the settling phase.
      await game.skipTo(game.now + untilDuel('settling', game.now))
      await enterGuild()
      await tapIn(HALL, 'btnNode/btn_Auction')
      await tap(() => cellsOf(`${AUCTION}:panel/scrollView`)[0]?.find('btnBuy1'))
      await tapIn(AUCTIONBUYTIP, 'btnConfirm')
    },
  },
} satisfies Routines
