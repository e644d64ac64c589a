/*
 * Builds six hidden pages as constants and stacks them under one root that fills the screen. The
 * sample data finds a page by its node name, so a rename must be made there as well. The markup is
 * evaluated when the module loads, so helpers and shared data have to stand above the page that
 * uses them: `note` and `box` before `pictures`, `framed` and `long` before `texts`, `rows` before
 * `controls`. Places are mostly fixed numbers counted from the centre, with y growing upwards, so
 * a piece that grows does not push its neighbours away.
 */
import {
  Btn,
  Check,
  Close,
  Cost,
  Currency,
  Edit,
  FILL,
  Heading,
  ItemCell,
  ItemSlot,
  Knob,
  List,
  Num,
  Panel,
  Paper,
  Plate,
  Progress,
  RedDot,
  Rich,
  Row,
  Scenery,
  Slate,
  Slide,
  Small,
  Stars,
  Tab,
  Text,
  Title,
  TitleBar,
} from '#kit'

/**
 * Gives the outline of a rectangle with no fill and a line of 2; x and y are a corner, not the
 * centre. `as const` keeps `kind` as the literal 'rect' instead of a plain string, so the result
 * can stand in a list beside ellipses and paths.
 */
const box = (x: number, y: number, width: number, height: number, stroke: string, radius = 0) =>
  ({ kind: 'rect', x, y, width, height, stroke, lineWidth: 2, radius }) as const

/** A name under what it describes. */
const note = (x: number, y: number, text: string) => <Small on="ink" x={x} y={y} text={text} />

/**
 * Drawn at 200 by 90 both plain and sliced, so the two ways of stretching can be compared on one
 * picture. The controls page uses it again for a progress bar that cuts a sprite.
 */
const button = 'ui/public#pulic_btn_green'
/**
 * The same icon goes through the tints and turns, so a difference between neighbours comes from
 * the setting alone.
 */
const sword = 'icon/sword_青锋剑'

/**
 * Three columns of drawing modes, each under its caption. `fill` is the visible share and
 * `fillStart` the side it grows from: 1 means the right or the top, and 0.25 is the top for a
 * radial fill. The masked pictures are larger than their masks, 300 by 170 against 140 by 110, so
 * the cropping can be seen. In the nested masks the inner box is turned by -20 inside one turned
 * by 20, so it stands upright on the screen while the outer one still clips it at an angle.
 */
const pictures = (
  <node name="pictures" active={false}>
    <sprite src="imgs/ye" color="#8a8a8a" />
    {note(-520, 320, 'simple')}
    <sprite src={button} x={-520} y={270} />
    {note(-520, 220, 'simple, stretched')}
    <sprite src={button} x={-520} y={160} w={200} h={90} />
    {note(-520, 90, 'sliced')}
    <sprite src={button} mode="sliced" x={-520} y={30} w={200} h={90} />
    {note(-520, -40, 'tiled')}
    <sprite src="ui/public#img_common_starda" mode="tiled" x={-520} y={-100} w={180} h={85} />
    {note(-520, -170, 'natural size, scaled')}
    <sprite src={button} scale={1.25} x={-520} y={-230} />

    {note(-250, 320, 'horizontal 70%, 70% from the right')}
    <sprite src={button} mode="horizontal" fill={0.7} x={-340} y={270} />
    <sprite src={button} mode="horizontal" fill={0.7} fillStart={1} x={-150} y={270} />
    {note(-250, 220, 'vertical 70%, 70% from the top')}
    <sprite src={button} mode="vertical" fill={0.7} x={-340} y={170} />
    <sprite src={button} mode="vertical" fill={0.7} fillStart={1} x={-150} y={170} />
    {note(-250, 110, 'radial 30%, 60% and 85%, from the top')}
    {[0.3, 0.6, 0.85].map((fill, i) => (
      <sprite src="ui/public#quality05" mode="radial" fill={fill} fillStart={0.25} x={-350 + i * 100} y={50} />
    ))}
    {note(-250, -30, 'grey, tinted, half covered by white, half clear')}
    <sprite src={sword} x={-370} y={-90} grey />
    <sprite src={sword} x={-290} y={-90} color="#ff9090" />
    <sprite src={sword} x={-210} y={-90} flash={0.5} />
    <sprite src={sword} x={-130} y={-90} opacity={128} />
    {note(-250, -170, 'turned, mirrored, additive')}
    <sprite src={sword} x={-350} y={-240} angle={30} scale={1.3} />
    <sprite src={sword} x={-250} y={-240} scaleX={-1.3} scaleY={1.3} />
    <sprite src={sword} x={-150} y={-240} scale={1.3} additive />

    {note(60, 320, 'mask: box')}
    <node x={60} y={240} w={140} h={110} mask>
      <sprite src="imgs/shan" w={300} h={170} />
    </node>
    {note(230, 320, 'mask: round')}
    <node x={230} y={240} w={110} h={110} mask={{ shape: 'ellipse' }}>
      <sprite src="imgs/shan" w={300} h={170} />
    </node>
    {note(145, 150, 'box in a turned box')}
    <node x={145} y={50} w={200} h={130} angle={20} mask>
      <sprite src="imgs/hai" w={420} h={240} />
      <node w={100} h={150} mask angle={-20}>
        <sprite src="imgs/huo" w={420} h={240} />
      </node>
    </node>
    {note(145, -70, 'drawn shapes')}
    <draw
      x={145}
      y={-190}
      shapes={[
        { kind: 'rect', x: -100, y: -60, width: 90, height: 60, fill: '#3d8572', radius: 10 },
        box(-100, 20, 90, 50, '#f2d38a', 12),
        { kind: 'ellipse', x: 50, y: 35, rx: 45, ry: 28, fill: '#b9422f', stroke: '#fbf5e6', lineWidth: 3 },
        {
          kind: 'path',
          closed: false,
          stroke: '#fbf5e6',
          lineWidth: 4,
          points: [
            { x: 0, y: -60 },
            { x: 35, y: -10 },
            { x: 70, y: -60 },
            { x: 105, y: -10 },
          ],
        },
      ]}
    />
    {note(470, 320, 'figures')}
    <spine src="role/Hero_fuyou" animation="wait" loop x={390} y={110} />
    <spine src="role/Hero_hulei" animation="move" loop x={540} y={110} />
    <spine src="roleBig/Hero_fuyou" animation="animation" loop x={470} y={-150} scale={0.7} />
  </node>
)

/**
 * Marks the area that a text is meant to keep to. The corner is put at minus half the size, so x
 * and y are the centre: 180 by 60 starts at -90, -30. The text is a separate node with its own
 * numbers, so the two must be changed together.
 */
const framed = (x: number, y: number, w: number, h: number) => (
  <draw x={x} y={y} shapes={[box(-w / 2, -h / 2, w, h, '#a58a5a')]} />
)

/**
 * One sentence for the wrapped, the shrunk and the clipped box, so that what differs between them
 * is the `fit` and the room.
 */
const long = '山海之间有异兽，其状如牛，苍身而无角，一足，出入水则必风雨。'

/**
 * The left half is on paper, the right half on slate with `on="ink"`. The first three boxes pair
 * both alignments by index: left with top, centre with centre, right with bottom. The wrapped text
 * has a width but no height, so its 90 high frame is only a guide for the eye. One colour tag has
 * spaces around its equals sign and a short closing `</c>`, which the rich text has to accept for
 * that word to be coloured. The six sizes stand three to a line: 40, at index 5, is at x = 120 + 2
 * * 190 = 500 and y = 20 - 60 = -40.
 */
const texts = (
  <node name="texts" active={false}>
    <Paper w={590} h={660} x={-310} />
    {(['left', 'center', 'right'] as const).map((align, i) => (
      <node x={-510 + i * 200} y={275}>
        {framed(0, 0, 180, 60)}
        <Text
          text={align}
          align={align}
          valign={(['top', 'center', 'bottom'] as const)[i]!}
          fit="clip"
          w={180}
          h={60}
        />
      </node>
    ))}
    {framed(-410, 180, 250, 90)}
    <Text text={long} fit="wrap" align="left" w={250} x={-410} y={180} />
    {framed(-140, 180, 190, 60)}
    <Text text={long} fit="shrink" w={190} h={60} x={-140} y={180} />
    {framed(-410, 80, 250, 30)}
    <Text text={long} fit="clip" align="left" w={250} h={30} x={-410} y={80} />
    <Text text={'free\nin two lines'} x={-140} y={80} />
    <Title text="标题 Title" x={-410} y={0} />
    <Text text="正文 Text 123" x={-410} y={-45} />
    <Small text="小字 Small 123" x={-410} y={-85} />
    <Text text="粗体" bold x={-140} y={0} />
    <Text text="描边" size={34} color="#fff7dd" outline="#8a4f1c" outlineWidth={5} x={-140} y={-55} />
    <Heading text="分节" w={500} x={-310} y={-130} />
    <Rich
      w={520}
      x={-310}
      y={-220}
      text="普通<color=#c03a2b>朱砂</color><color = #3d8572>青玉</c>，<b>粗体</b>、<u>下划线</u>、<size=30>大字</size>，<outline color=#8a4f1c width=3><color=#fff7dd>描边</color></outline>，道具<img src='img_common_starxiao'/>与<link=open:1><color=#2f6f93><u>链接</u></color></link>，行末自动换行，标点不在行首。"
      atlas="ui/public"
    />

    <Slate w={590} h={660} x={310} />
    <Title on="ink" text="标题 Title" x={200} y={275} />
    <Text on="ink" text="正文 Text 123" x={200} y={230} />
    <Small on="ink" text="小字 Small 123" x={200} y={190} />
    <Num text="x 99万" x={420} y={230} />
    <Rich
      on="ink"
      w={520}
      align="center"
      x={310}
      y={110}
      text={'居中的<color=#8fe07a>富文本</color>\n第二行<color=#ff8a78>更长一些</color>'}
    />
    {[14, 17, 20, 24, 28, 40].map((size, i) => (
      <Text on="ink" text={`${size} 山海`} size={size} x={120 + (i % 3) * 190} y={20 - Math.floor(i / 3) * 60} />
    ))}
    <Text on="ink" text="斜放" size={30} angle={-15} x={120} y={-130} />
    <Text on="ink" text="放大 1.6" scale={1.6} x={310} y={-130} />
    <Text on="ink" text="半透明" size={30} opacity={110} x={500} y={-130} />
    <Plate w={420} h={40} x={310} y={-210}>
      <Text on="ink" text="恭喜玩家获得【青锋剑】" />
    </Plate>
    <Text
      on="ink"
      text="这一行很长很长的说明文字应当缩小到能够放下为止不可越界"
      fit="shrink"
      w={420}
      h={30}
      x={310}
      y={-270}
    />
  </node>
)

/**
 * Node names count from 1 while the index counts from 0, so the chosen row is `row2`.
 */
const rows = ['一', '二', '三', '四', '五', '六'].map((text, i) => (
  <Row name={`row${i + 1}`} w={220} h={54} chosen={i === 1} button={{ zoom: 0.97 }}>
    <Text text={`第${text}行`} />
  </Row>
))

/**
 * Buttons go two to a line: `green`, at index 3, is at x = -510 + 185 = -325 and y = 300 - 70 =
 * 230. Their texts are matched by index, so a new tone needs a new text in the same place. The
 * three checks in `group` share the group 'one', and the third starts checked. The bars include
 * the near ends, 0.04 and 1, and the column of stars has a gap of -8, so they overlap. In `tilted`
 * the button sits under a turn of 12 degrees, a mask and two scales, 0.9 * 1.2 = 1.08, so a touch
 * must be carried back through all of them.
 */
const controls = (
  <node name="controls" active={false}>
    <Paper w={1240} h={690} />
    {(['yellow', 'blue', 'red', 'green', 'zi', 'grey'] as const).map((tone, i) => (
      <Btn
        name={tone}
        tone={tone}
        text={['确认', '挑战', '购买', '换一批', '取消', '未达成'][i]!}
        x={-510 + (i % 2) * 185}
        y={300 - Math.floor(i / 2) * 70}
      />
    ))}
    <Btn name="off" text="不可用" button={{ interactable: false, greys: true }} x={-510} y={90} />
    <Btn name="long" text="文字很长也放得下" x={-325} y={90}>
      <RedDot of={[168, 58]} active />
    </Btn>
    {[
      'btn_common_back',
      'btn_common_xq',
      'btn_common_jia',
      'btn_common_jian',
      'btn_common_yulan',
      'pulic_btn_close',
    ].map((src, i) => (
      <Knob src={src} x={-560 + i * 57} y={25} />
    ))}
    <node name="tabs" x={-415} y={-35} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
      {['全部', '装备', '道具'].map((text, i) => (
        <Tab name={`tab${i + 1}`} text={text} chosen={i === 0} w={116} />
      ))}
    </node>
    <Check name="tick" text="不再提示" ticked x={-560} y={-90} toggle={{ mark: 'img_common_gou', checked: true }} />
    <Check name="untick" text="全选" x={-380} y={-90} toggle={{ mark: 'img_common_gou' }} />
    <node name="group" x={-415} y={-140} w={340} h={40}>
      {['男', '女', '皆可'].map((text, i) => (
        <Check text={text} x={-145 + i * 110} toggle={{ group: 'one', mark: 'img_common_gou', checked: i === 2 }} />
      ))}
    </node>
    <Slide w={300} share={0.35} x={-415} y={-195} />
    <Edit w={300} placeholder="请输入名字" x={-415} y={-245} />
    <sprite src="ui/public#dk_input" mode="sliced" w={300} h={56} x={-415} y={-305}>
      <edit name="filled" w={276} h={48} size={18} multiline text={'多行的文字\n第二行'} color="#453c35" />
    </sprite>

    <Heading text="进度" w={330} x={-30} y={305} />
    <Progress w={300} share={0.7} text="70/100" x={-30} y={265} />
    <Progress w={300} share={0.04} tone="red" x={-30} y={235} />
    <Progress w={300} share={1} tone="gold" h={24} text="满" x={-30} y={202} />
    <sprite
      name="radial"
      src="ui/public#quality03"
      progress={{ progress: 0.6 }}
      mode="radial"
      fillStart={0.25}
      x={-130}
      y={135}
      scale={0.8}
    />
    <sprite name="cut" src={button} progress={{ progress: 0.6 }} x={20} y={135} />

    <Heading text="排列" w={330} x={-30} y={70} />
    <node x={-30} y={25} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }}>
      <sprite src={sword} scale={0.6} w={44} h={44} />
      <Text text="行" />
      <Cost icon="yuanbao" count="1200" />
    </node>
    <node x={-130} y={-80} w={140} layout={{ kind: 'grid', gap: 6, resize: true, align: 'center' }}>
      {[1, 2, 3, 4, 5].map(grade => (
        <sprite src={`ui/public#quality0${grade}`} w={42} h={42} />
      ))}
    </node>
    <node x={60} y={-80} w={60} layout={{ kind: 'column', gap: -8, across: 'center', resize: true }}>
      {[1, 2, 3, 4].map(() => (
        <sprite src="ui/public#img_common_starda" />
      ))}
    </node>
    <Paper name="pinned" w={320} h={130} x={-30} y={-245}>
      <Small text="左上" widget={{ left: 10, top: 8 }} />
      <Small text="右上" widget={{ right: 10, top: 8 }} />
      <Small text="左下" widget={{ left: 10, bottom: 8 }} />
      <Small text="右下" widget={{ right: 10, bottom: 8 }} />
      <sprite src="ui/public#dk_common_tiaomu" mode="sliced" h={30} widget={{ left: 60, right: 60, centerY: 0 }} />
    </Paper>

    <Heading text="列表" w={400} x={380} y={305} />
    <List name="upright" w={230} h={250} x={285} y={160}>
      {rows}
    </List>
    <List name="grid" w={170} h={250} x={505} y={160} flow={{ kind: 'grid', gap: 8, resize: true, align: 'center' }}>
      {Array.from({ length: 12 }, (_, i) => (
        <ItemCell grade={(i % 6) + 1} icon={`gem_${i}`} w={74} h={74} />
      ))}
    </List>
    <List name="sideways" sideways w={420} h={100} x={380} y={-40}>
      {Array.from({ length: 8 }, (_, i) => (
        <ItemCell grade={(i % 6) + 1} icon={`pill_${i}`} count={String(i * 7)} />
      ))}
    </List>
    <node name="tilted" x={380} y={-225} scale={0.9} angle={12}>
      <node w={330} h={130} mask>
        <sprite src="imgs/shan" w={330} h={190} />
        <Btn name="deep" text="斜放的按钮" x={90} scale={1.2} />
      </node>
    </node>
  </node>
)

/**
 * The order matters: the art page draws each name as a hero icon, and then the first five with the
 * prefix `Mons_` and the last three with `pet_`. Moving a name across that border asks for a
 * different picture.
 */
const heroes = ['fuyou', 'hulei', 'nvwa', 'jingwei', 'xingtian', 'houyi', 'change', 'kuafu']
/**
 * Each name is added to `item_` to make an icon name, so the spelling has to match the picture.
 * The forty entries fill four lines of ten; a further one would land at y = 295 - 4 * 92 = -73, on
 * top of the hero icons at -85.
 */
const goods = [
  '青锋剑',
  '破军刀',
  '落日弓',
  '玄铁甲',
  '紫金冠',
  '踏云靴',
  '碧玉佩',
  '悟道丹',
  '养气丸',
  '百草露',
  '山海图',
  '九歌诀',
  '寻宝券',
  '镇妖符',
  '铜币',
  '元宝',
  '灵晶',
  '伏羲碎片',
  '千年参',
  '并蒂莲',
  '凤羽',
  '灵兽蛋',
  '锦匣',
  '乾坤袋',
  '摄魂铃',
  '照妖镜',
  '神农鼎',
  '引魂灯',
  '天火',
  '弱水',
  '陨石',
  '金钥',
  '掌门令',
  '战鼓',
  '琼浆杯',
  '天蚕丝',
  '龙骨',
  '仙桃糕',
  '定海珠',
  '祥云',
]

/**
 * The item at index 12 stands at x = -555 + 2 * 92 = -371 and y = 295 - 92 = 203, has grade 12 % 6
 * + 1 = 1 and shows the count 14. Only each third item has a count: for the rest the condition is
 * false, and spreading false adds no property. Star counts start again after six, so the last two
 * heroes show 1 and 2. The faces take every fifth number, from 1 to 36.
 */
const art = (
  <node name="art" active={false}>
    <Slate w={1240} h={700} />
    {goods.map((name, i) => (
      <ItemCell
        grade={(i % 6) + 1}
        icon={`item_${name}`}
        x={-555 + (i % 10) * 92}
        y={295 - Math.floor(i / 10) * 92}
        {...(i % 3 === 0 && { count: String(i + 2) })}
      />
    ))}
    {heroes.map((name, i) => (
      <node x={-555 + i * 98} y={-85}>
        <sprite src={`ui/public#quality0${3 + (i % 4)}`} />
        <sprite src={`icon/Hero_${name}`} scale={0.85} />
        <Stars count={(i % 6) + 1} scale={0.7} y={-34} />
      </node>
    ))}
    {heroes.map((name, i) => (
      <node x={-555 + i * 98} y={-185}>
        <sprite src={`ui/public#dk_common_pinzhi${['lan', 'zhi', 'cheng', 'hong'][i % 4]!}`} />
        <sprite src={i < 5 ? `icon/Mons_${name}` : `icon/pet_${name}`} scale={0.7} />
      </node>
    ))}
    <sprite src="others/logo" scale={0.6} x={420} y={-180} />
    {Array.from({ length: 8 }, (_, i) => (
      <sprite src={`ui/faces#icon_bq${i * 5 + 1}`} x={255 + i * 46} y={-280} scale={0.85} />
    ))}
  </node>
)

/**
 * This constant hides the browser's global `window` in the whole module; use `globalThis` if that
 * is needed here. The page fills its parent, so the currencies can be pinned 20 from the right
 * edge and 12 from the top. `Close` is a sibling of the panel and not its child, so it repeats the
 * panel's size, 640 by 420, and its y of -20; change them together.
 */
const window = (
  <node name="window" active={false} widget={FILL}>
    <sprite src="imgs/shan" />
    <TitleBar text="灵宝阁" rule />
    <node widget={{ right: 20, top: 12 }} w={360} h={40}>
      <Currency icon="yuanbao" count="12800" x={-90} />
      <Currency icon="tongbi" count="356.2万" x={95} />
    </node>
    <Panel title="道具详情" w={640} h={420} y={-20}>
      <ItemCell grade={5} icon="item_青锋剑" x={-235} y={95} />
      <Text text="青锋剑" bold color="#b87333" ax={0} x={-175} y={118} />
      <Small text="拥有：3" ax={0} x={-175} y={88} />
      <Stars x={-115} y={60} shown={4} />
      <Heading text="说明" w={580} y={20} />
      <Rich
        w={560}
        y={-45}
        text="剑身如秋水，出鞘则<color=#3d8572>青光</color>满室。佩之者攻击提高<color=#c03a2b>12%</color>，对妖族伤害再提高<color=#c03a2b>5%</color>。"
      />
      <node x={0} y={-115}>
        <ItemSlot x={-240} scale={0.7} />
        <ItemSlot x={-170} scale={0.7} />
      </node>
      <Check text="此次登录不再提示" x={-270} y={-172} />
      <Btn name="btn_common_zi" tone="zi" text="取消" x={60} y={-165} w={150} h={52} />
      <Btn name="pulic_btn_yellow" text="强化" x={225} y={-165} w={150} h={52} />
    </Panel>
    <Close of={[640, 420]} y={-20} />
  </node>
)

/**
 * The node is named `stage`, which is the name the sample data looks for. Numbers are built from
 * one sprite per character, with the colour chosen by the index of the text. The fourth text is a
 * single ready picture and must stay a case of its own, since the colour list has just three
 * entries. Characters are 26 apart: the five digits of '12345' stand at -65, -39, -13, 13 and 39.
 * '万' is swapped for `wan`, the form used in the sprite name.
 */
const fight = (
  <node name="stage" active={false}>
    <Scenery place="shan" />
    <spine src="role/Hero_fuyou" animation="move" loop x={-150} y={-190} />
    <spine src="role/Hero_hulei" animation="wait" loop x={-300} y={-215} />
    {['12345', '+678', '9万', '闪避'].map((text, i) => (
      <node x={-330 + i * 210} y={150}>
        {text === '闪避' ? (
          <sprite src="ui/game#wz_zhandou_shanbi" />
        ) : (
          [...text].map((glyph, at) => (
            <sprite
              src={`ui/game#wz_zhandou_${['hong', 'lv', 'lan'][i]}${glyph === '万' ? 'wan' : glyph}`}
              x={(at - text.length / 2) * 26}
            />
          ))
        )}
      </node>
    ))}
  </node>
)

/** Everything that can be drawn and touched, in every mode; each case of the sample data turns on one page. */
export default (
  <node widget={FILL}>
    {pictures}
    {texts}
    {controls}
    {art}
    {window}
    {fight}
  </node>
)
