/*
 * Lists the pictures of the login screen: buttons, check marks, state badges and an age seal, then
 * the backgrounds and one effect. Nothing is painted here; the shared looks and two imported sets
 * do that work.
 */
import { denglu } from '#art/denglu.ts'
import { type Art, badge, flag, knob, mark, row, scene, seal } from '#art/looks.ts'
import { splashPictures } from '#art/splash.ts'
import { cinnabar, grey, indigo, ink, leaf } from '#art/style.ts'

/**
 * Common width of the round buttons. Those that need their own colour spread it and add to the
 * copy.
 */
const SIZE = { w: 54 }

/**
 * In the group of backgrounds the splash pictures are spread first, so an equal name written after
 * them would replace theirs.
 */
export default {
  'ui/login': {
    btn_denglu_gonggao: knob('list', SIZE),
    btn_denglu_kefu: knob('talk', SIZE),
    btn_denglu_kehuzhongxin: knob('person', SIZE),
    btn_denglu_shengyin: knob('sound', SIZE),
    btn_denglu_shengyinguanbi: knob('mute', { ...SIZE, color: ink.base }),
    btn_denglu_tuichudenglu: knob('exit', { ...SIZE, color: ink.base }),
    btn_denglu_gouxuan: mark('tick', { w: 34, color: leaf }),
    btn_denglu_gouxuan2: row({ w: 34, h: 34, accent: ink.soft }),
    bq_denglu_tuijian: flag(cinnabar.base, { text: '推荐' }),
    icon_denglu_liuchang: badge({ w: 20, color: '#5fae48' }),
    icon_denglu_huobao: badge({ w: 20 }),
    icon_denglu_weihu: badge({ w: 20, color: grey }),
    icon_denglu_shilingtishi: seal('12+', { w: 62, color: indigo.base }),
  },
  others: {
    ...splashPictures,
    bg_loading_beijing: scene('heaven'),
    haibao_xianhui: scene('heaven', { seed: 7 }),
  },
  effect: { Denglu: denglu },
} satisfies Art
