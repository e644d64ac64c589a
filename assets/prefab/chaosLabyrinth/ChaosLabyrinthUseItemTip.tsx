/*
 * Lays out a popup that describes an item and lets the player choose how many to use. The grey
 * button covers the same spot as the usable one and has its button behaviour removed, so the two
 * are alternatives for one place.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, ItemSlot, Popup, Small, Text } from '#kit'
import { ChaosLabyrinthUseItemTip } from '#modules/chaosLabyrinth/ChaosLabyrinthUseItemTip.ts'
import { runCounter, Stamina } from '#src/prefab/bosses/pieces.tsx'

export default (
  <Popup title="使用道具" w={560} h={400} use={ChaosLabyrinthUseItemTip}>
    <ItemSlot x={-176} y={84} />
    <Text name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-116} y={104} />
    <Small name="hasLbl" ax={0} x={-116} y={66} />
    <Text name="descLbl" w={440} y={8} fit="wrap" />
    {runCounter(-56)}
    <Btn name="btnUse" text="使用" y={-138} />
    <Btn name="btnGray" tone="grey" text="使用" y={-138} button={undefined} />
    <Stamina adds={false} />
  </Popup>
)
