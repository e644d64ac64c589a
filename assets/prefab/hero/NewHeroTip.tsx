/*
 * Lays out the screen that presents a new hero: light effects and the figure, a badge, and a card
 * with name, race, occupation and two tags. Several sprites and the hero's spine have no src, so
 * their pictures depend on the hero and are not fixed here.
 */
import { ink, sizes, text } from '#art/style.ts'
import { Small, Text } from '#kit'
import { NewHeroTip } from '#modules/hero/NewHeroTip.ts'

/**
 * Returns the plate and its words as siblings at the same place, so both must be hidden to remove
 * a tag. At x 2 and 110 the plates, 100 wide, stand 8 apart.
 */
const tag = (n: number, x: number) => [
  <sprite name={`dk_soushen_dingwei${n}`} mode="sliced" w={100} h={36} x={x} y={-116} />,
  <Text on="ink" name={`lb_heroSymbol${n}`} x={x} y={-116} />,
]

/**
 * The badge xin has scale 0 and cannot be seen until it is enlarged. The info card is placed at y
 * -620, far below the hint at -334.
 */
export default (
  <node use={NewHeroTip}>
    <sprite name="bg" w={1680} h={720} blocks />
    <spine name="ChouKa_light" src="effect/ChouKa_light" x={55} />
    <spine name="uiEft_hdmkrk_up" src="effect/uiEft_hdmkrk_up" animation="animation" loop x={55} y={60} />
    <spine name="hero" />
    <sprite name="xin" src="ui/summon#icon_soushen_xinyingxiong" x={360} y={210} angle={-12} scale={0} />
    <node name="info" x={-390} y={-620}>
      <sprite name="bg" mode="sliced" w={480} h={300} y={-20} />
      <sprite name="heroname" scale={1.6} x={-120} y={-20} />
      <sprite name="icon_soushen_chuanshuoda" x={56} y={70} />
      <label name="lb_name" size={sizes.title} bold color={text.onInk} outline={ink.black} x={56} y={0} />
      <sprite name="racial" x={32} y={-56} />
      <sprite name="occupation" w={36} h={36} x={80} y={-56} />
      {tag(1, 2)}
      {tag(2, 110)}
    </node>
    <Small on="ink" text="点击任意处继续" x={55} y={-334} />
  </node>
)
