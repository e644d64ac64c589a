/*
 * Lays out the wish sheet for weapons: three chosen slots with a description and a save button in
 * one column, and the list to choose from beside them.
 */
import { sizes } from '#art/style.ts'
import { Btn, Rich, Small, Text } from '#kit'
import { RaceButtons, SLOTS_X, WishCell, WishList, WishRow, WishSheet } from '#modules/summon/wish/pieces.tsx'
import { WeaponSummonWish } from '#modules/weaponSummon/WeaponSummonWish.ts'
import { WeaponSummonWishItem } from '#modules/weaponSummon/WeaponSummonWishItem.ts'

/**
 * The rows are numbered from 1 and sit 112 apart: 298 - 112 puts group1 at y 186, followed by 74
 * and -38. The locked text at y 80 falls among them, so it fits only while those rows are out of
 * the way.
 */
export default (
  <WishSheet use={WeaponSummonWish} title="心愿神兵">
    <node name="groups" x={SLOTS_X}>
      {[1, 2, 3].map(slot => (
        <WishRow name={`group${slot}`} y={298 - slot * 112}>
          <Small name="hint" text="从右侧选择一件神兵" ax={0} x={-66} />
        </WishRow>
      ))}
    </node>
    <Text name="locked" text="继续锻造，即可解锁心愿位" size={sizes.large} x={SLOTS_X} y={80} />
    <Rich name="desc" w={360} align="left" x={SLOTS_X} y={-156} />
    <Btn name="btnConfirm" text="保存" x={SLOTS_X} y={-250} />
    <WishList grid tabs={false}>
      <WishCell use={WeaponSummonWishItem} />
    </WishList>
    {RaceButtons()}
  </WishSheet>
)
