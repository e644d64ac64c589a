/*
 * Checks the trade records after two real purchases, first the player's own page and then the
 * guild's. Both go through afterTrade, which returns the function that opens the window.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { inDuel } from '#src/dev/duels.ts'
import { GUILD_PLAYER } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

/** Buys what the guild sells, and looks at a page of the records. */
const afterTrade =
  (show: () => void): Sample['open'] =>
  async wait => {
    await inDuel('settling', () => {
      Http.send(14601, {}, ({ auctionGuildMap }) => {
        // Takes the first two lots with status 0. A reply without lots counts as an empty map, so
        // nothing is bought and the window still opens.
        const lots = Object.values(auctionGuildMap ?? {}).filter(({ status }) => status === 0)
        for (const { id } of lots.slice(0, 2)) Http.send(14603, { id })
      })
    })(wait)
    // The requests are answered through callbacks that nothing awaits, so this gives the purchases
    // time to go through before the records are shown.
    await wait(1)
    show()
  }

export default [
  {
    name: 'own',
    player: GUILD_PLAYER,
    open: afterTrade(() => UIMgr.show(UIEnums.AUCTIONRECORD)),
    reads: {
      'personSv/view/content/0/time': /^1月13日 22:00:/,
      'personSv/view/content/0/price': '120',
      'personSv/view/content/1/price': '180',
    },
  },
  {
    name: 'guild',
    player: GUILD_PLAYER,
    open: afterTrade(() => UIMgr.show(UIEnums.AUCTIONRECORD)),
    // The window opens on the player's own trades; btn1 switches to the guild's list, which needs
    // a moment to fill.
    async after(root, wait) {
      sendTouch(root.need('menue/btn1'))
      await wait(1)
    },
    reads: { 'guildSv/view/content/0/price': '120', 'guildSv/view/content/1/price': '180' },
  },
] satisfies Sample[]
