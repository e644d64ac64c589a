/*
 * Checks the auction house closed, and then its guild, world and dividend pages. The last three
 * are opened inside a duel that is settling, because the guild auction starts once the duel is
 * over.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import { GUILD_PLAYER, inGuild, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Page numbers for jumpPage. The guild page needs none, being the one shown when the window simply
 * opens.
 */
const [WORLD, DIVIDENDS] = [1, 2]
const showPage = (page: number) => inDuel('settling', () => UIMgr.jumpPage(UIEnums.AUCTION, page))

/**
 * Times are matched by hour and minute, as the seconds keep running. The guild's lots have just
 * under three hours left and the world's about ten minutes more.
 */
export default [
  { name: 'closed', player: GUILD_PLAYER, open: inGuild(showWindow(UIEnums.AUCTION)), reads: { 'coin/num': '5000' } },
  {
    name: 'guild',
    player: GUILD_PLAYER,
    open: inDuel('settling', showWindow(UIEnums.AUCTION)),
    reads: { 'panel/scrollView/view/content/0/oneLbl': '300', 'panel/scrollView/view/content/0/time': /^02:59:/ },
  },
  {
    name: 'world',
    player: GUILD_PLAYER,
    open: showPage(WORLD),
    reads: {
      'panel/scrollView/view/content/item/time': /^03:09:/,
      'panel/scrollView/view/content/item/buyLbl': '120',
      'panel/scrollView/view/content/item/oneLbl': '360',
    },
  },
  {
    name: 'dividends',
    player: GUILD_PLAYER,
    open: showPage(DIVIDENDS),
    reads: {
      'bonus/scrollView/view/content/0/state2/numLbl1': '50',
      'bonus/scrollView/view/content/0/state2/numLbl2': '300',
    },
  },
] satisfies Sample[]
