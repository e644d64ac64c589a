/*
 * Builds the pops of the login screen from one helper, which puts a backdrop and a titled panel
 * under the given children. All start hidden and fill the screen, and code shows one by making its
 * node active. Names such as editbox1, lb and btn_common_yellow recur, so a node has to be looked
 * up within its own pop. In the alert, ok stands in the middle and the hidden cancel at x -120;
 * both are 199 wide and would overlap, so code that shows cancel must also move ok.
 */
import type { NodeProps } from '#engine'
import { Backdrop, Btn, Close, Edit, FILL, Panel, Small, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'

const CHECK =
  '实名认证说明：根据国家新闻出版署《关于防止未成年人沉迷网络游戏的通知》《关于进一步严格管理切实防止未成年人沉迷网络游戏的通知》，网络游戏用户需进行实名认证，未完成将无法进入游戏，请使用有效身份证件进行实名认证。'

/**
 * Each entry becomes a wrapped text of its own in a column that hangs from its top edge, so a
 * longer paragraph pushes down the ones after it.
 */
const AGES = [
  '1. 本游戏是一款取材于中国古代神话的卡牌游戏，适用于年满12周岁及以上的用户，建议未成年人在家长监护下使用游戏产品。',
  '2. 本游戏故事纯属虚构，基调积极向上，以回合策略的方式进行。游戏中有基于文字的陌生人社交系统，社交系统的管理遵循相关法律法规。',
  '3. 本游戏中有用户实名认证系统，认证为未成年人的用户将接受以下管理：部分玩法和道具需要付费。未满8周岁的用户不能付费；8周岁以上未满16周岁的用户，单次充值金额不得超过50元人民币，每月充值金额累计不得超过200元人民币；16周岁以上未满18周岁的用户，单次充值金额不得超过100元人民币，每月充值金额累计不得超过400元人民币。未成年人用户仅可在周五、周六、周日和法定节假日每日20时至21时登录游戏。',
  '4. 本游戏以策略搭配和团队协作为主，有助于锻炼玩家的分析判断、合作与沟通能力。',
]

type Size = readonly [width: number, height: number]

/** One panel over the dimmed screen, hidden until it is needed. */
function pop(name: string, title: string, [w, h]: Size, children: Child, props: NodeProps = {}) {
  // The given props are spread last and so win over the defaults before them, even over active and
  // blocks.
  return (
    <node name={name} w={1280} h={720} widget={FILL} blocks active={false} {...props}>
      <Backdrop />
      <Panel w={w} h={h} title={title} />
      {children}
    </node>
  )
}

/**
 * The bg node takes this height less 50 and sits 25 lower, so it covers the panel from 230 down to
 * -280 and leaves out the top 50.
 */
const AGE: Size = [860, 560]
/**
 * The long explanation is anchored at its top at y 18, under the second field at 58, and grows
 * down towards the buttons at -168.
 */
const REAL_NAME: Size = [640, 430]
/**
 * Sizes used by both the panel and its close button have a name, so that the two cannot drift
 * apart. The last two pops have no close button and give their size in place.
 */
const TIP: Size = [640, 360]

/** What opens over the login screen, and over the game where the connection is lost: "Canvas/pop". */
export default (
  <node name="pop" w={1280} h={720} z={90} widget={FILL}>
    {pop('agetip', '适龄提示', AGE, [
      <node name="bg" w={AGE[0]} h={AGE[1] - 50} y={-25} />,
      <node y={206} ay={1} layout={{ kind: 'column', gap: 10, resize: true }}>
        {AGES.map(text => (
          <Text w={780} lineHeight={29} size={18} align="left" fit="wrap" text={text} />
        ))}
      </node>,
      <Btn name="btn_common_yellow" text="确定" w={200} y={-228} />,
      <Close of={AGE} />,
    ])}
    {pop('realname', '实名认证', REAL_NAME, [
      <Edit name="editbox1" placeholder="请输入姓名" w={420} maxLength={30} y={118} />,
      <Edit name="editbox2" placeholder="请输入身份证号码" w={420} maxLength={18} y={58} />,
      <Small w={560} lineHeight={25} align="left" fit="wrap" ay={1} y={18} text={CHECK} />,
      <Btn name="btn_cancel" text="取消" tone="zi" x={-120} y={-168} />,
      <Btn name="btn_common_yellow" text="确定" x={120} y={-168} />,
      <Close of={REAL_NAME} />,
    ])}
    {pop('tip', '提示', TIP, [
      <Text name="lb" w={550} lineHeight={32} align="left" fit="wrap" y={26} />,
      <Btn name="btn_common_yellow" text="确定" w={200} y={-126} />,
      <Close of={TIP} />,
    ])}
    {pop(
      'fxlogin',
      '测试账号',
      [520, 280],
      [
        <Edit name="editbox1" placeholder="请输入角色编号" w={360} maxLength={20} y={20} />,
        <Btn name="btn" text="确定" y={-75} />,
      ],
    )}
    {pop(
      'alert',
      '提示',
      [560, 310],
      [
        <Text name="lb" w={480} lineHeight={32} fit="wrap" y={24} />,
        <Btn name="ok" text="确定" w={199} h={65} y={-98} />,
        <Btn name="cancel" text="取消" tone="zi" w={199} h={65} x={-120} y={-98} active={false} />,
        <Small name="hint" text="点击空白处关闭" y={-38} active={false} />,
      ],
    )}
  </node>
)
