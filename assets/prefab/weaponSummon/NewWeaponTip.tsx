/*
 * Lays out the full-screen announcement of a new weapon, with the picture on the right and a plate
 * with badge, name and description on the left. The picture shares its position with the looping
 * spine and comes after it, so it is drawn in front of the glow. Picture, name and description
 * carry no content here and have to be set at run time.
 */
import { ink, quality, sizes } from '#art/style.ts'
import { Plate, Small, Text } from '#kit'
import { RoundHead, Stage } from '#modules/summon/pieces.tsx'
import { NewWeaponTip } from '#modules/weaponSummon/NewWeaponTip.ts'

export default (
  <node use={NewWeaponTip}>
    <Stage src="bg_shenduanlu_jieguo" />
    <spine src="effect/ShenDuanLu_XinShenBing" animation="animation" loop x={150} y={20} />
    <particles src="effect/ShenDuanLu_yujin" y={-350} />
    <sprite name="picture" w={400} h={400} x={150} y={20} />
    <Plate w={560} h={300} x={-340} y={10} />
    <sprite name="badge" src="ui/weaponSummon#wz_chuanshuoshenbing" x={-340} y={100} />
    <label name="name" size={sizes.banner} bold color={quality(5).light} outline={ink.black} x={-340} y={14} />
    <RoundHead size={76} x={-450} y={-74} />
    <Text on="ink" name="desc" size={sizes.large} ax={0} x={-402} y={-74} />
    <sprite name="new" src="ui/weaponSummon#bq_xinshenbing" x={400} y={220} angle={-12} />
    <Small on="ink" text="点击任意处继续" y={-334} />
  </node>
)
