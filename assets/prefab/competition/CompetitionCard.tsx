/*
 * Lays out the window where a player picks one of three cards and may buy the others. Each card
 * stacks a back, a spine effect and a front with an item holder and a buy button, and the bound
 * CompetitionCard works on these nodes by name.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, ON_BUTTON, PriceNum, Small, Title } from '#kit'
import { CompetitionCard } from '#modules/competition/CompetitionCard.ts'

const art = (frame: string) => `ui/Competition#${frame}`
const CARD = { w: 220, h: 320 } as const

/**
 * The cards carry no name or x here, though the sample finds them as card0 to card2.
 */
export default (
  <node use={CompetitionCard}>
    <Backdrop />
    <Title on="ink" text="翻牌奖励" size={40} color={text.titleOnInk} y={250} />
    <Small on="ink" text="选择一张牌，翻开后还可购买另外两张" size={sizes.body} y={204} />
    <node name="cards">
      {[0, 1, 2].map(() => (
        <node {...CARD} button={{ zoom: 0.97 }}>
          <sprite name="back" src={art('img_sjdj_kapai')} />
          <spine name="effect" src="effect/uiEft_sjdj_fanpai" />
          <node name="front">
            <sprite src={art('img_sjdj_kapai2')} />
            <node name="item" y={32} scale={1.2} />
            <Btn name="buy" tone="red" y={-112} w={150} h={50} layout={ON_BUTTON}>
              <sprite name="icon" />
              <PriceNum name="num" />
            </Btn>
          </node>
        </node>
      ))}
    </node>
    <Btn name="btn" text="确定" y={-260} w={200} />
  </node>
)
