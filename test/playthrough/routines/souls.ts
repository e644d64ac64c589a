/*
 * Wears, casts and enhances the souls of the first main hero. enhanceSoul puts souls on through
 * wearSouls before it opens one, as it needs a soul in the first slot. Casting and enhancing are
 * due only with enough material in the bag.
 */
import { Feature } from '#enums/Feature.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { held } from '../belongings.ts'
import { tap, tapIfShown } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { seen } from '../screen.ts'
import { mainHeroes, openHero, tapSheet } from '../team.ts'

const { HEROSOUL, HEROSOULTIP, SOULUPGRADE, SOULCAST } = UIEnums
const EPIC_SHARD = 166
const SHARDS_FOR_A_SOUL = 20

async function wearSouls(): Promise<void> {
  await openHero(mainHeroes()[0]!, GrowthTab.SOULS)
  // The badge marks a button worth pressing, and its parent is the button itself. Without a badge
  // the finder gives nothing, and the souls stay as they are.
  await tapIfShown(() => seen(`${HEROSOUL}:rightpanel/infos/btn_wear/red`)?.parent)
}

export async function enhanceSoul(): Promise<void> {
  await wearSouls()
  await tapSheet(HEROSOUL, 'pos1')
  await tap(`${HEROSOULTIP}:info1/btns/btn2`)
  await tapSheet(SOULUPGRADE, 'consume/btn2')
}

export default {
  'wearing souls': { needs: [Feature.SOULS], sends: [10501], play: wearSouls },
  'casting a soul': {
    needs: [Feature.SOULS],
    // Exactly 20 shards are enough for a cast, and 19 are not.
    isDue: () => held(EPIC_SHARD) >= SHARDS_FOR_A_SOUL,
    sends: [10518],
    async play() {
      await openHero(mainHeroes()[0]!, GrowthTab.SOULS)
      await tap(`${HEROSOUL}:rightpanel/infos/pos2`)
      // a soul in that slot shows itself, and the next tap only closes its popup
      if (seen(`${HEROSOULTIP}:info1`)) await tap(`${HEROSOUL}:soulList/btn_zhuhun`)
      // This is the tap that opens the casting screen, whether or not a popup had to be closed
      // first.
      await tap(`${HEROSOUL}:soulList/btn_zhuhun`, `${SOULCAST}:forge/soulType1`)
      await tapSheet(SOULCAST, 'btn_zhuhun')
    },
  },
  'enhancing a soul': {
    needs: [Feature.SOULS],
    isDue: () => held(ItemEnums.SOULSPAR) > 0,
    sends: [10516],
    play: enhanceSoul,
  },
} satisfies Routines
