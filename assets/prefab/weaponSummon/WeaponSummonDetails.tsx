/*
 * Lays out the popup with the summon odds, handing a pool list the parts of its heading line and
 * an empty cell of 90 by 90 for the items.
 */
import { sizes, text } from '#art/style.ts'
import { Popup, Text } from '#kit'
import { PoolList } from '#modules/summon/pieces.tsx'
import { WeaponSummonDetails } from '#modules/weaponSummon/WeaponSummonDetails.ts'

/**
 * The sample finds the odds under line/chance, so these names are part of the path.
 */
const heading = [
  <sprite name="tier" />,
  <Text name="lb" text="奖励" bold />,
  <Text name="chance" size={sizes.large} bold color={text.warning} />,
]

export default (
  <Popup use={WeaponSummonDetails} title="锻造详情" w={1090} h={620}>
    <PoolList heading={heading}>
      <node name="cell" w={90} h={90} />
    </PoolList>
  </Popup>
)
