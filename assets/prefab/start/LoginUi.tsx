/*
 * Lays out the controls of the login screen: round buttons at the top, the chosen server, the
 * start button and the line of agreements. The server plate and the agreements start hidden and
 * are shown by code when they are wanted. A round button uses one name both for its node and for
 * its picture in ui/login, so renaming the node changes the picture as well. The nodes with a
 * widget keep their distance to the screen edges, while the others are placed from the centre.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, FILL, Knob, Num, Plate } from '#kit'
import { settings } from '#src/settings.ts'

const GREEN = '#45c13c'
/**
 * Wraps the words in the title marks 《》, in green, as a link whose value is agreement: and the
 * number. So link(2, '隐私政策') carries agreement:2, and code that handles the press has to tell the
 * documents apart by that number.
 */
const link = (which: number, words: string) => `<color=${GREEN}><link=agreement:${which}>《${words}》</link></color>`
/**
 * The text starts at x -306, while the press area of the tick box runs from -358 to -154. Longer
 * words before the first link are fine, but shorter ones would bring that link under the press
 * area.
 */
const AGREEMENTS = `我已详细阅读并同意${link(1, '服务协议')}、${link(2, '隐私政策')}和${link(3, '儿童个人信息保护政策')}`

/**
 * The last two digits are the opacity: cc is 204 of 255, or 80 percent.
 */
const OUTLINE = '#10262ecc'

/** A round button with its name below. */
const knob = (name: string, caption: string) => (
  <Knob name={name} src={`ui/login#${name}`}>
    <Num text={caption} y={-38} outline={OUTLINE} />
  </Knob>
)

/** The controls of the login screen, "Canvas/loading/ui". */
export default (
  <node name="ui" w={1280} h={720} widget={FILL}>
    <node name="btns" h={54} ax={1} widget={{ right: 28, top: 22 }} layout={{ kind: 'row', gap: 24, resize: true }}>
      {knob('btn_denglu_kefu', '客服')}
      {knob('btn_denglu_gonggao', '公告')}
      {knob('btn_denglu_shengyin', '声音')}
      {knob('btn_denglu_kehuzhongxin', '用户中心')}
      {knob('btn_denglu_tuichudenglu', '退出登录')}
    </node>
    <Knob name="icon_denglu_shilingtishi" src="ui/login#icon_denglu_shilingtishi" widget={{ left: 34, bottom: 74 }}>
      <Num text="适龄提示" y={-44} outline={OUTLINE} />
    </Knob>
    <Num name="ver" ax={0} widget={{ left: 24, bottom: 12 }} size={sizes.tiny} outline={OUTLINE} />
    <Plate name="server" w={440} h={52} y={-124} active={false} button={{ zoom: 0.97 }}>
      <sprite name="tag" src="ui/login#icon_denglu_liuchang" x={-128} />
      <label
        name="server"
        size={sizes.large}
        bold
        color={text.onInk}
        ax={0}
        x={-104}
        w={150}
        h={40}
        fit="shrink"
        align="left"
      />
      <label text="点击选服" size={sizes.small} color={text.titleOnInk} x={104} />
      <sprite src="ui/public#btn_right" x={150} scale={0.36} />
    </Plate>
    <Btn name="btn_denglu_kaishiyouxi" text="开始游戏" size={sizes.title} w={270} h={76} y={-204} />
    <node name="xieyi" y={-268} active={false}>
      <Plate w={820} h={34} />
      <rich name="richtext" text={AGREEMENTS} size={sizes.small} color={text.onInk} outline={OUTLINE} ax={0} x={-306} />
      {/* reaches over the words before the links */}
      <node name="dk_common_gouxuan" ax={0} w={204} h={48} x={-358}>
        <sprite src="ui/public#dk_common_gouxuan" mode="sliced" w={28} h={28} x={28} />
      </node>
      <sprite name="gou" src="ui/public#img_common_gou" x={-328} y={3} />
    </node>
    <Num name="release" text={settings.releaseNotice} size={12} y={-351} outline={OUTLINE} />
  </node>
)
