/*
 * Lays out four entrance cards over a full-screen background, with the title, rules and stamina on
 * top. Each card carries both an open and a locked face, and ChaosLabyrinthSelect works on them by
 * node name.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { FILL, Heading, Num, Plate, RedDot, RuleKnob, Small, Text, TitleBar } from '#kit'
import { ChaosLabyrinthSelect } from '#modules/chaosLabyrinth/ChaosLabyrinthSelect.ts'
import { DoubleDrops, Stamina } from '#src/prefab/bosses/pieces.tsx'

/**
 * Cards stand 304 apart, so a width of 280 leaves gaps of 24. Subtracting 456 centres the four at
 * -456, -152, 152 and 456. The red dot's place is also derived from this size.
 */
const CARD = { w: 280, h: 520 } as const

/** Whose part it is, its class fills in. */
const entry = (index: number) => (
  <node name={`item${index + 1}`} {...CARD} x={304 * index - 456} y={index % 2 ? 5 : -5} button={{ zoom: 0.98 }}>
    <node name="normal">
      <sprite name="rukou" src={`ui/ChaosLabyrinth#img_hdmk_rukou${index + 1}`} />
      <spine name="boss" animation="wait" loop y={-62} scale={0.58} />
      <Num name="nameLbl" font={fontFiles.brush} size={34} color={text.titleOnInk} y={228} />
      <Small name="label" on="ink" text="当前挑战" ax={1} x={4} y={-98} />
      <Text name="difficultyLbl" size={sizes.large} bold color={text.titleOnInk} ax={0} x={12} y={-97} />
      <DoubleDrops name="arrowImg" x={96} y={-56} />
      <Heading text="出产神魂" on="ink" w={250} y={-136} />
      <node name="suite" y={-186}>
        {[0, 1, 2, 3].flatMap(suite => [
          <sprite name={`icon${suite}`} w={56} h={56} x={63 * suite - 94} />,
          <Small name={`name${suite}`} on="ink" x={63 * suite - 94} y={-44} />,
        ])}
      </node>
      <node name="suiteArea" w={260} h={100} y={-200} />
      <RedDot of={[CARD.w - 10, CARD.h - 10]} />
    </node>
    <node name="locked" y={50}>
      <sprite src="ui/public#dk_common_suo1" w={56} h={56} />
      <Plate w={250} h={36} y={-62} />
      <Text name="lockLbl" on="ink" y={-62} />
    </node>
  </node>
)

/**
 * The indices 0 to 3 become the names item1 to item4 and also pick the art rukou1 to rukou4, so a
 * fifth entry would need its own picture and a new centring offset.
 */
export default (
  <node widget={FILL} use={ChaosLabyrinthSelect}>
    <sprite name="bg" src="imgs/bg_hdmk_rukou" blocks />
    <node name="content" y={-26}>
      {[0, 1, 2, 3].map(entry)}
    </node>
    <TitleBar text="混沌迷宫" />
    <RuleKnob title="混沌迷宫" />
    <Stamina />
  </node>
)
