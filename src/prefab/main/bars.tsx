/*
 * Lays out the main screen's fixed controls in three groups: the player's head bar at the upper
 * left, two currency counters at the upper right, and the row of features along the bottom. Each
 * group hangs from a node near its corner or edge, and the parts inside are placed from there, so
 * moving that node moves the whole group. The functions only build pieces; texts, pictures and
 * hidden parts are reached later through the node names, which therefore must stay as they are.
 */
import { fontFiles, gold, sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { Btn, Knob, NameTag, Num, RedDot } from '#kit'
import { GMTriggerButton } from '#modules/gmtools/GMTriggerButton.ts'
import { AscentBadge } from './AscentBadge.tsx'
import { Callout, Entrance } from './Entrance.tsx'
import { fightButton, stripButtons } from './stripButtons.tsx'

/**
 * One small picture backs the head bar, the feature preview, the GM mark and the counters, from 52
 * by 32 up to 290 by 88. It needs `mode="sliced"` at each use, or its corners would stretch.
 */
const GROUND = 'ui/main#dk_zhucheng_di'
/**
 * `Entrance` adds 6 to the width, so four of these with gaps of 2 take 4 * 54 + 3 * 2 = 222. Sizes
 * below 60 also get the smaller caption; at 60 the captions would jump to the larger one.
 */
const SMALL_BUTTON = 48

/** The player's portrait, name and power, the small buttons beneath them, and the feature that opens next. */
export function TopLeft(): Piece {
  // Two nodes are called "head": the whole bar, and the round mask within "touXiang"; a search by
  // name has to start from the right parent. The icon is 88 wide under a mask of 82, so no gap
  // shows at the rim. The bar's fill is 175 wide in a groove of 181 and starts 3 further right,
  // which leaves 3 at either end; anchored at the left, it shortens from the right.
  return (
    <node name="topui" x={-624} y={295}>
      <node name="head">
        <sprite name="plate" src={GROUND} mode="sliced" ax={0} w={290} h={88} x={40} y={8} />
        <node name="touXiang" w={100} h={100} x={44} y={8} button>
          <sprite name="ground" src="ui/public#dk_common_pinzhitouxiang" w={100} h={100} />
          <node name="head" w={82} h={82} mask={{ shape: 'ellipse' }}>
            <sprite name="icon" w={88} h={88} />
          </node>
          <spine name="headFrame" scale={1.05}>
            <Num name="lab" font={fontFiles.serif} size={13} x={-8} y={-44} active={false} />
          </spine>
          <sprite name="lvbg" src="ui/public#dk_common_dengji" w={36} h={36} x={34} y={-34} />
          <Num name="lblLv" x={34} y={-33} />
        </node>
        <NameTag ax={0} x={98} y={32} />
        <sprite src="ui/main#wz_zhucheng_zhanli" ax={0} x={100} y={3} />
        <label name="fight" size={sizes.body} bold color={gold.light} ax={0} x={148} y={3} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} w={181} h={12} x={101} y={-21} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} w={175} h={7} x={104} y={-21} />
        <node name="left" ax={0} x={92} y={-68} layout={{ kind: 'row', gap: 2, resize: true }}>
          <Entrance name="btn_main_youxiang" icon="youxiang" caption="邮件" size={SMALL_BUTTON} />
          <Entrance name="btn_main_haoyou" icon="haoyou" caption="好友" size={SMALL_BUTTON} />
          <Entrance name="btnSignLn" icon="qiandao" caption="签到" size={SMALL_BUTTON} />
          <Entrance name="an_zhucheng_tap" icon="tap" caption="社区" size={SMALL_BUTTON} />
        </node>
        <RedDot x={80} y={44} />
      </node>
      <sprite name="btnFunPre" src={GROUND} mode="sliced" w={190} h={56} x={438} y={24} button>
        <sprite name="iconImg" w={60} h={60} x={-68} />
        <spine name="effect" x={-68} active={false} />
        <label name="nameLbl" size={sizes.small + 1} bold color={text.titleOnInk} ax={0} x={-32} y={10} />
        <label name="descLbl" size={sizes.tiny} color={text.onInk} ax={0} x={-32} y={-13} />
        <RedDot of={[196, 62]} />
      </sprite>
      <node name="gmBtn" w={52} h={40} x={568} y={34} use={GMTriggerButton}>
        <sprite name="mark" src={GROUND} mode="sliced" w={52} h={32} active={false}>
          <Num text="GM" />
        </sprite>
      </node>
    </node>
  )
}

/**
 * Returns loose siblings without a node of their own, so the names must differ between counters.
 * `item` picks the picture, while `icon` is merely the name of its node.
 */
const purse = (name: string, item: number, icon: string, add: string, x: number) => [
  <sprite src={GROUND} mode="sliced" w={172} h={36} x={x} />,
  <sprite name={icon} src={`icon/Item_${item}_xiao`} x={x - 68} />,
  <label name={name} size={sizes.body} bold color={text.onInk} w={98} h={32} x={x} fit="shrink" />,
  <Knob name={add} src="btn_common_huobijia" w={34} h={34} x={x + 69} />,
]

/**
 * A counter is 172 wide, so the gold one ends at -86 + 86 = 0, the group's origin, and a gap of 14
 * parts it from the coins. The plus buttons are numbered the other way round: "add2" belongs to
 * coins, "add1" to gold.
 */
export function TopRight(): Piece {
  return (
    <node name="topright" x={626} y={330}>
      {purse('coin', ItemEnums.COIN, 'icon_tongbi', 'add2', -272)}
      {purse('gold', ItemEnums.GOLD, 'icon_yuanbao', 'add1', -86)}
    </node>
  )
}

/** From left to right in the order in which they open, so that no gap is left between them. */
const growthButtons = [
  ['btn5', 'yingxiong', '英雄'],
  ['btn2', 'beibao', '背包'],
  ['btn6', 'richang', '日常'],
  ['btn1', 'bianqiang', '变强'],
  ['btn7', 'lingbao', '神器'],
  ['btn4', 'gubao', '古宝'],
  ['btn3', 'lingshou', '灵兽'],
] as const

/**
 * The growth buttons take their place from their index, not from the number in their name: 56 + i
 * * 84 gives 56 for the first and 560 for the seventh, and as each is 78 wide, 6 stay free between
 * them. Reordering the list moves the buttons.
 */
export function BottomBar(): Piece {
  // "left" and "right" lie at the edges of a screen 1280 wide, while the shade is 2400 wide to
  // cover longer ones. The callouts on the right use `ax={1}`, so longer words grow to the left,
  // away from the screen's edge. In the gift button "reddi" and "numLab" share one place, and the
  // number comes second so that it lies on the disc.
  return (
    <node name="bottom" y={-308}>
      <sprite name="shade" src="ui/main#dk_zhucheng_dibu" w={2400} h={120} y={4} />
      <node name="left" x={-640}>
        {growthButtons.map(([name, icon, caption], i) => (
          <Entrance name={name} icon={icon} caption={caption} x={56 + i * 84} />
        ))}
      </node>
      <node name="right" x={640}>
        <Entrance name="an_zhucheng_gonghui" icon="gonghui" caption="仙盟" x={-168}>
          <sprite name="qipao" src="ui/main#dk_zhucheng_qipao" mode="sliced" w={96} h={32} y={60} active={false}>
            <label name="lab" size={sizes.small} color={text.warning} />
          </sprite>
        </Entrance>
        <Entrance name="btn_main_zandor" icon="shanhai" caption="山海图" x={-56} y={214}>
          <Callout name="shUnlockTip" text="据点已开启" ax={1} x={-42} y={20} />
        </Entrance>
        {stripButtons()}
        <node name="change" w={108} h={108} x={-66} y={12} button>
          <sprite name="img" src="ui/main#an_zhucheng_rushi" />
          <RedDot of={[96, 96]} />
          <Callout name="tips" text="可十连求仙" ax={1} x={-36} y={52} />
        </node>
        {/* on long screens it moves towards the main line's button, whose spirit flies up to there */}
        <AscentBadge x={-342} y={70} scale={0.75} />
      </node>
      {fightButton()}
      <Entrance name="limitGiftBtn" icon="xianshi" caption="限时礼包" size={60} y={158} active={false}>
        <Num name="timeLab" size={sizes.tiny} color={text.goodOnInk} y={-42} />
        <sprite name="reddi" src="ui/public#dk_common_dengji" w={24} h={24} x={-24} y={24} />
        <Num name="numLab" size={sizes.tiny} x={-24} y={24} />
      </Entrance>
      <Btn
        name="test"
        tone="zi"
        w={120}
        h={44}
        size={sizes.body}
        x={200}
        y={74}
        label="label"
        text="战斗测试"
        active={false}
      />
    </node>
  )
}
