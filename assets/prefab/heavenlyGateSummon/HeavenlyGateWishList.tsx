/*
 * Wish editor with the three chosen wishes on one side and three lists to choose from on the
 * other: lineups, heroes and artifacts. `HeavenlyGateWishList` drives the sheet, and each list's
 * template has its own item script.
 */
import { sizes } from '#art/style.ts'
import { Btn, Knob, Rich, Small, Stars } from '#kit'
import { HeavenlyGateHeroItem } from '#modules/heavenlyGateSummon/HeavenlyGateHeroItem.ts'
import { HeavenlyGateTeamItem } from '#modules/heavenlyGateSummon/HeavenlyGateTeamItem.ts'
import { HeavenlyGateWeaponItem } from '#modules/heavenlyGateSummon/HeavenlyGateWeaponItem.ts'
import { HeavenlyGateWishList } from '#modules/heavenlyGateSummon/HeavenlyGateWishList.ts'
import { RoundHead } from '#modules/summon/pieces.tsx'
import {
  RaceButtons,
  SLOTS_X,
  SlotTag,
  TeamCell,
  WishCell,
  WishList,
  WishRow,
  WishSheet,
  WishTabBar,
} from '#modules/summon/wish/pieces.tsx'

/**
 * Also takes halves: slots 1 and 2 are at 186 and 74, and `yOf(1.5)` gives 130, exactly between
 * them. That is how each change button lands between the two rows it swaps.
 */
const yOf = (slot: number) => 298 - slot * 112

/**
 * The artifact cell supplies its own children for frame, picture, portrait and stars, while the
 * hero cell uses `WishCell` as it comes.
 */
export default (
  <WishSheet use={HeavenlyGateWishList} title="天门心愿">
    {[1, 2, 3].map(slot => (
      <WishRow name={`slot${slot}`} x={SLOTS_X} y={yOf(slot)}>
        <SlotTag isMain={slot === 1} x={-28} y={34} />
      </WishRow>
    ))}
    {[1, 2].map(slot => (
      <Knob
        name={`btnChange${slot}`}
        src="ui/heavenlyGateSummon#btn_tmqy_jiaohuan"
        x={SLOTS_X + 148}
        y={yOf(slot + 0.5)}
      />
    ))}
    <Rich name="desc" size={sizes.small} lineHeight={26} w={360} align="left" x={SLOTS_X} y={-132} />
    <Small name="tip" x={SLOTS_X} y={-190} />
    <Btn name="btnConfirm" text="保存" x={SLOTS_X} y={-250} />

    <WishTabBar count={3} />
    <WishList name="teamSv">
      <TeamCell use={HeavenlyGateTeamItem} />
    </WishList>
    <WishList name="heroSv" grid>
      <WishCell use={HeavenlyGateHeroItem} />
    </WishList>
    <WishList name="weaponSv" grid>
      <WishCell use={HeavenlyGateWeaponItem}>
        <sprite name="frame" />
        <sprite name="picture" />
        <RoundHead size={38} x={-30} y={30} />
        <Stars y={-34} scale={0.7} />
      </WishCell>
    </WishList>
    {RaceButtons()}
  </WishSheet>
)
