/*
 * Lays out the event's summon page: an altar with the hero in the middle, tool buttons in the
 * upper corners, an exchange card and the guarantee line on the right, and the two summon buttons
 * below. NewHeroActySummon drives it, filling named nodes that start without a picture or text.
 * Later nodes lie in front of earlier ones.
 */
import { sizes, text } from '#art/style.ts'
import { PageTitle, Plate, RedDot, Small } from '#kit'
import { NewHeroActySummon } from '#modules/NewHeroActy/NewHeroActySummon.ts'
import { EventPurses, PricedButton } from '#modules/NewHeroActy/pieces.tsx'
import { Guarantee, RoundButton, Stage, SummonMenuBar } from '#modules/summon/pieces.tsx'

/**
 * The idle effect, the hero and the particles share this x, so they move together.
 */
const ALTAR_X = -110
/**
 * Shared by the two name labels, which must match in size to look like one text.
 */
const NAME = { size: sizes.title, bold: true } as const

/**
 * nameLbl1 is a dark copy of nameLbl2, 2 to the right and 2 lower, and works as its shadow; both
 * need the same text. The marks row resizes around its icons, so it stays centred when one of them
 * is hidden.
 */
export default (
  <node use={NewHeroActySummon}>
    <Stage src="newhero_altar" />
    <spine src="effect/ChouKa_DaiJi" animation="idle" loop x={ALTAR_X} y={-20} scale={1.1} />
    <spine name="roleSkt" x={ALTAR_X} y={10} />
    <particles src="effect/ChouKa_lizi" x={ALTAR_X} y={-190} />

    <PageTitle text="搜神台" />
    <EventPurses count={2} />
    <RoundButton name="btnPool" icon="yulan" text="卡池" x={-584} y={244} />
    <RoundButton name="btnSet" icon="shezhi" text="设置" x={-584} y={144} />
    <RoundButton name="btnLiBao" icon="shangdian" text="礼包" x={584} y={244} />
    <RoundButton name="btnHaoLi" icon="tuijian" text="好礼" x={494} y={244} />

    <sprite
      name="changeItem"
      src="ui/newHeroActy#dk_duihuan"
      mode="sliced"
      w={380}
      h={210}
      x={430}
      y={42}
      button={{ zoom: 0.97 }}
    >
      <spine name="skt" x={-124} y={-50} />
      <sprite name="icon" x={-110} y={8} scale={1.3} />
      <label name="nameLbl1" color="#2a0d0a" x={72} y={54} w={190} h={40} fit="shrink" {...NAME} />
      <label name="nameLbl2" color={text.titleOnInk} x={70} y={56} w={190} h={40} fit="shrink" {...NAME} />
      <node name="marks" x={70} y={8} h={40} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }}>
        <sprite name="typeImg" />
        <sprite name="jobImg" />
        <sprite name="raceImg" />
      </node>
      <sprite name="changeImg" src="ui/newHeroActy#bq_keduihuan" x={70} y={-38} />
      <Plate name="desc" w={370} h={30} y={-82}>
        <Small name="descLbl" on="ink" w={350} h={26} fit="shrink" />
      </Plate>
    </sprite>

    <Guarantee name="guarantee" before="再搜神" after="必得" x={386} y={-206}>
      <label name="heroLbl" size={sizes.large} bold color={text.titleOnInk} />
    </Guarantee>
    <PricedButton name="btnOne" text="搜神一次" tone="blue" x={266} y={-302} />
    <PricedButton name="btnTen" text="搜神十次" x={506} y={-302}>
      <RedDot of={[226, 80]} />
    </PricedButton>
    <SummonMenuBar own={0} />
  </node>
)
