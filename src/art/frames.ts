/*
 * Maps the names of atlas pictures to the way they are drawn: a shape word, a size and traits such
 * as colour or caption. A name is held against the patterns from top to bottom, so the place of a
 * row is part of its meaning: btn_common_yellow2 is a gold button only because the yellow row
 * stands above the one that greys btn names ending in 2. Where a row has a map in `by`, the group
 * `q` of its pattern is the key into it, so pattern and map must change together. The closing row
 * /./ takes whatever is left.
 */
import { cinnabar, gold, indigo, ink, jade, occupations, paper, plum, races } from './style.ts'

/**
 * Every trait is optional, and a row may have none, like the plain 90x16 bar. `by` is there for
 * names whose own numbering is not the quality: dk_lingshou_kapai5 captures 5 and gets quality 1,
 * while kapai1 gets 5 and kapai7 gets 6. Where the captured digit is the quality itself, as in
 * quality03, the row has `dye` and no map. In fsbj7 both groups work at once: `q` is fsbj and maps
 * to 3, `t` is the caption 7.
 */
export interface Traits {
  /**
   * Rows give either a hex literal or a tone from the style module, so changing a tone there
   * recolours each row that names it. Some rows set this beside `dye`: the general wz_ and txt_
   * row has gold.base as well, since its pattern accepts names without any colour word and `dye`
   * cannot count on finding one.
   */
  readonly color?: string
  /**
   * A second colour, set only by looks of the kinds row, tab and panel. It stays fixed when the
   * first colour follows the name: the dk_common_chenghao rows 1 to 9 take their colour through
   * `dye` but share gold.light here. A chosen row or tab differs from its plain partner in this as
   * well as in `color`, so adjust the two together.
   */
  readonly accent?: string
  /** "say" reads the caption from the name. */
  readonly text?: string
  /**
   * Not the measure in pixels, which stands in the look itself: 'veil 90x90' has 66 here. The
   * range goes with the look: veils use 45 to 74, plates 80 to 94, the window panel 50 and the
   * skill icons 1, so a number cannot be moved from one look to another. For dk_common_tishi this
   * is the only difference from the general plate row below it, which would also match, so that
   * row has to stay first.
   */
  readonly size?: number
  /**
   * Picks a form within one look, and the numbers are labels rather than a scale: veils use 1 and
   * 9, the portrait 77. The same number under another look promises nothing alike. Ribbons show
   * the pattern: the 54x54 ones have 1, the flat tags have 2, and the general 76x28 row leaves it
   * out. Among tabs, the rows for the chosen one of a pair carry 1 and the others carry none.
   */
  readonly variant?: number
  /** The colour comes from the last colour word of the name, or from its group `q`. */
  readonly dye?: 'frame' | 'deep'
  /** What the group `q` stands for: a quality or a colour. */
  readonly by?: Readonly<Record<string, number | string>>
  /** The text that belongs to the group `q`. */
  readonly says?: Readonly<Record<string, string>>
}

/**
 * Pictures with names of this form look so. The group `t` of a name is the text on it; a width of 0 asks for as much as
 * the text needs.
 */
export type Habit = readonly [names: RegExp, look: `${string} ${number}x${number}`, traits?: Traits]

/**
 * Shared by marks, badges, ribbons, tabs, knobs and buttons that show something switched off,
 * failed or not yet reached, such as weishoucang beside the red heart of yishoucang. Changing it
 * moves all of them together, so a single row that needs another shade should get its own literal.
 */
const grey = '#928a7e'
/**
 * Used by one row alone, the chosen tabs that end in cebian1, shouchong_fenlan2 or xuanxiang1. The
 * plain partners dk_common_cebian and shouchong_fenlan are blue, so this warm tone is what sets
 * the chosen one apart. It is a fixed colour and has no link to the quality that colour words in
 * names stand for.
 */
const orange = '#cf9546'

/**
 * Colours for the plates dk_common_zhongzu with a digit. The captured group is text, but object
 * keys are text too, so "4" finds the entry 4: races[4], captioned 妖 by `says` in the same row.
 * There is no entry 2, here or in `says`; the keys of the two have to stay the same, or a plate
 * would have a colour without its sign.
 */
const byRace = { 1: races[1], 3: races[3], 4: races[4], 5: races[5], 6: races[6] }
/**
 * The same five colours as in byRace, reached by word: wz_common_yao gets races[4], just as
 * dk_common_zhongzu4 does. Keep the two maps in step, or a race would change colour between its
 * seal and its plate. The row that uses this stands above the general wz_ row, which would
 * otherwise turn these names into plain words 34 high.
 */
const raceWords = { shen: races[1], ren: races[3], yao: races[4], gui: races[5], mo: races[6] }
/**
 * Names the five occupation colours once, by their numbers in the style module, because the two
 * maps that follow key them differently. Beyond this line the numbers no longer matter, only the
 * names do, so a new order in the style module needs a change here and nowhere else in these maps.
 */
const { 1: strong, 2: armoured, 3: healer, 4: hunter, 5: mage } = occupations
/**
 * Keys are the words in icon_common_ and icon_soushen_ names. That pattern has no end mark, so
 * icon_common_lishi2 still gives lishi. The plus sign for icon_common_jia is listed earlier but
 * ends in $, which is what keeps it from taking icon_common_jiashi. The row must also stay above
 * the general icon_common_ row, or the emblems would lose their occupation colours and become soft
 * ink seals.
 */
const jobWords = { lishi: strong, jiashi: armoured, yaoshi: healer, lieshou: hunter, shushi: mage }
// the plates of healers and hunters are numbered the other way round
const jobPlates = { 1: strong, 2: armoured, 3: hunter, 4: healer, 5: mage }
/**
 * These values are colours, not qualities, which `by` allows side by side in its type. The row
 * with this map has to come early: icon_common_huo also fits the general icon_common_ row and,
 * further down, the ribbon row for names ending in _huo. Being first makes it a 34x34 seal in
 * cinnabar.
 */
const elements = { jin: gold.base, mu: '#5f9a55', sui: indigo.base, huo: cinnabar.base, tu: '#8a6a45' }
/**
 * Grade words as qualities 1 to 6, for two rows. dk_lingshou_xiyou gives 3, and so does
 * icon_soushen_xiyouda, where the closing "da" stands outside the group and never reaches the map.
 * The second pattern lists only three of the words; icon_soushen_putongda would therefore pass it
 * by and end at the general icon_ seal.
 */
const grades = { putong: 1, youliang: 2, xiyou: 3, shishi: 4, chuanshuo: 5, shenhua: 6 }
/**
 * Colour words as qualities, for the img_common_tips_ rows: img_common_tips_gold gives 5. The
 * pattern lists exactly these six words and is closed at both ends, so each name that fits finds
 * its number. A new word has to be added in both places; added here alone, it would never be
 * looked up.
 */
const gradeColors = { bai: 1, green: 2, blue: 3, purple: 4, gold: 5, red: 6 }
/**
 * Qualities for the dk_yxlb_yxkp cards. dk_yxlb_yxkpxian and dk_yxlb_yxkpxian2 both give 4, but
 * the one ending in 2 has a row of its own with variant 1. That row must stay first, because the
 * next one allows any closing digit and would take it. There the word may also be absent, as in
 * dk_yxlb_yxkp2, and then nothing is looked up. Here "shen" is a quality, while in raceWords it is
 * a colour.
 */
const cards = { fan: 3, xian: 4, shen: 5 }

/** Frames of the atlases by the habits of their names; the first that fits counts. */
export const frames: readonly Habit[] = [
  // veils
  [/yuaniconmh$/, 'veil 90x90', { size: 66, variant: 1 }],
  [/(icon|pinzhi)mh$/, 'veil 86x86', { size: 62, variant: 9 }],
  [/^(blackBg|black|heidi|mask|bg)$|menhei|_mh$/, 'veil 40x40', { size: 74 }],
  [/touying$|taizi\d?$/, 'veil 150x44', { size: 45, variant: 1 }],

  // numbers and letters
  [/^wz_zhandou_(?<q>hong|lan|huang|lv)(?<t>\d|\+|dian|wan)$/, 'word 30x42', { dye: 'frame' }],
  [/^(?<q>wlbj|fsbj|zsbj|zlbj)(?<t>\d|\+|c|dian|wan)$/, 'word 34x48', { by: { wlbj: 6, fsbj: 3, zsbj: 5, zlbj: 2 } }],
  [/^icon_zhandou_bai(?<t>\d|c)$/, 'word 34x48', { color: '#fffaf0' }],
  [/^wz_zhandou_djshong(?<t>\d|m|f|:)$/, 'word 26x38', { color: cinnabar.base }],
  [/^wz_zhandou_djshuang(?<t>\d|m|f|:)$/, 'word 26x38', { color: '#efe2c2' }],
  [/^wz_zdsj_(?<q>red|yellow|green)(?<t>\d|w|y|dian)$/, 'word 14x20', { dye: 'frame' }],
  [/^wz_zhanli_(?<t>\d)$/, 'word 26x36', { color: gold.base }],
  [/^wz_zhanli_zengjia(?<t>\d+)$/, 'word 20x28', { color: '#5fae48' }],
  [/^wz_liansha_(?<q>zi|cheng|hong)(?<t>\d)$/, 'word 40x56', { dye: 'frame' }],
  [/^(dk_dymj_shsz_|img_yxzl_|wz_swzz_0)(?<t>\d|douhao)$/, 'word 28x38', { color: gold.base }],
  [/^wz_common_(?<q>shen|ren|yao|gui|mo)$/, 'seal 24x24', { text: 'say', by: raceWords }],
  [/^wz_zhandou_(renyixiao|sanxiao|zhuiji)$/, 'ribbon 64x22', { text: 'say', color: indigo.base, variant: 2 }],
  [/^(wz|txt)_.*_(hccg|hcsb|cg|sb|xin)$|^wz_xmdj/, 'word 0x48', { text: 'say', color: gold.base }],
  [/^dk_jbfs_(biaoti|shoushen|gubao|shebing)$/, 'word 0x48', { text: 'say', color: gold.base }],
  [/^(wz|txt)_/, 'word 0x34', { text: 'say', dye: 'frame', color: gold.base }],

  [
    /^buff_(?<q>stun|silence|shield|burn|poison|root)$/,
    'skill 56x56',
    { text: 'say', size: 1, by: { stun: 5, silence: 4, shield: 3, burn: 6, poison: 2, root: 1 } },
  ],

  // squares, rounds and cards by quality
  [/^quality0?(?<q>\d)$/, 'cell 90x90', { dye: 'frame' }],
  [/^dk_slot$/, 'cell 86x86', { variant: 1 }],
  [/^dk_soushen_suipian/, 'cell 86x86', { dye: 'frame' }],
  [/^dk_common_pinzhika/, 'card 132x178', { dye: 'frame' }],
  [/^dk_common_pinzhi(?<q>\d)$/, 'soul 132x132', { dye: 'frame', variant: 1 }],
  [/^dk_shenhun_k(?<q>\d)$/, 'soul 120x120', { by: { 1: 2, 2: 3, 3: 4, 4: 5, 5: 6 } }],
  [/^dk_common_(pinzhi|jstx)|touxiang$|shenbing(zi|cheng|hui)$|xiaojineng$|ewjn$/, 'hoop 90x90', { dye: 'frame' }],
  [/zhiyexianding2?$/, 'hoop 90x90', { color: indigo.base }],
  [/^dk_lingshou_kapai(?<q>\d)$/, 'card 150x200', { by: { 5: 1, 4: 2, 3: 3, 2: 4, 1: 5, 7: 6 } }],
  [/^dk_yxlb_yxkp(?<q>fan|xian|shen)2$/, 'card 150x200', { variant: 1, by: cards }],
  [/^dk_yxlb_yxkp(?<q>fan|xian|shen)?\d?$/, 'card 150x200', { by: cards }],
  [/^(bg_soushen_|dk_soushen_km|dk_shenduanlu_)/, 'card 180x260', { dye: 'frame' }],
  [/^img_common_tips_(?<q>bai|green|blue|purple|gold|red)$/, 'row 120x110', { dye: 'deep', by: gradeColors }],
  [/^dk_(yibao_ct|lingdan_tiaomu_|shenhun_chongzhu|liansha_)/, 'row 120x40', { dye: 'frame', accent: ink.soft }],
  [/^dk_(lingshou_jineng_|zhuangbei_jnpz_)/, 'row 76x76', { dye: 'frame', accent: ink.soft }],
  [/^dk_lingshou_(?<q>putong|youliang|xiyou|shishi|chuanshuo|shenhua)$/, 'ribbon 64x24', { variant: 2, by: grades }],
  [/^dk_common_chenghao0$/, 'row 130x34', { color: grey, accent: gold.light }],
  [/^dk_common_chenghao(?<q>\d)$/, 'row 130x34', { dye: 'frame', accent: gold.light }],
  [/^dk_common_heroname(?<q>\d)$/, 'row 130x34', { dye: 'deep', accent: gold.base }],
  [/^dk_tujian_name_/, 'row 130x34', { dye: 'deep', accent: gold.base }],

  // progress
  [/(jdtx[24]|jdtda\d|xulitiao|hujiatiao2|bossxt\d|_bar2|_jdt2)$/, 'bar 84x12', { color: jade.base, variant: 1 }],
  [/jsxt(hong|lv|huang)$/, 'bar 84x12', { dye: 'frame', variant: 1 }],
  [/^dk_.*(_jsxt|xulidi|hujiatiao|xuetiao|_boss)$|jdtx|^bar$|_bar$|_jdt/, 'bar 90x16'],

  // badges, stars, ticks and other marks
  [/^dk_common_hongdian(2|xin|man)$/, 'badge 30x30', { text: 'plus' }],
  [/^dk_common_hongdian$/, 'badge 22x22', { color: '#e5a92f' }],
  [/hongdian|^red$/, 'badge 22x22'],
  [/star(da|xiao)2$/, 'star 26x26', { variant: 2 }],
  [/starda$/, 'star 34x34'],
  [/star(xiao)?$/, 'star 24x24'],
  [/xinxinkong$/, 'star 26x26', { variant: 1 }],
  [/(unlock|unclock|xiaosuo2)$/, 'mark 30x30', { text: 'unlock' }],
  [/(suo|lock)\d?$/, 'mark 30x30', { text: 'lock' }],
  [/^btn_denglu_gouxuan$/, 'mark 34x34', { text: 'tick', color: '#7cc35a' }],
  [/gouxuan2?$/, 'row 34x34', { accent: ink.soft }],
  [/gou$|yiwancheng$/, 'mark 34x34', { text: 'tick', color: '#7cc35a' }],
  [/_jthong$/, 'mark 22x24', { text: 'down', color: '#e0604c' }],
  [/_jtlv$/, 'mark 22x24', { text: 'up', color: '#7cc35a' }],
  [/(xiala|xiaojiantou|_xjt)\d?$/, 'mark 26x26', { text: 'unfold' }],
  [/(jiantou|btn_right|arrow)\d?$/, 'mark 44x44', { text: 'right' }],
  [/btn_left$/, 'mark 44x44', { text: 'left' }],
  [/lingshou_xiong$/, 'mark 28x28', { text: 'male', color: '#7fb6dc' }],
  [/lingshou_ci$/, 'mark 28x28', { text: 'female', color: '#e99aa8' }],
  [/icontime$/, 'mark 30x30', { text: 'clock' }],
  [/wenhao$|weixuan$/, 'mark 64x64', { text: 'question' }],
  [/^icon_common_zhanli$/, 'mark 30x30', { text: 'swords' }],
  [/^icon_common_jia$/, 'mark 40x40', { text: 'plus' }],
  [/^icon_youjian_.*(dakai|lyl|tb2)/, 'mark 44x44', { text: 'mailopen', color: '#cdb78c' }],
  [/^icon_youjian|youxiang$/, 'mark 44x44', { text: 'mail' }],
  [/yishoucang$/, 'mark 30x30', { text: 'heart', color: '#e0604c' }],
  [/weishoucang$/, 'mark 30x30', { text: 'heart', color: grey }],
  [/yujing$/, 'choice 120x120', { color: cinnabar.base, variant: 1 }],
  [/_xuanzhong$|^selected$|xsyd_tishi$|xilianxuanze$|jiachengkuang1$/, 'choice 96x96'],
  [/(jiedian2|xuanzhongdian|dadian|dian2)$/, 'badge 20x20', { color: gold.base }],
  [/(jiedian1|cebiandian|xiaodian|dian1|_dian|chushidian|taozhuangdian)$/, 'badge 16x16', { color: indigo.base }],
  [/^icon_denglu_liuchang$/, 'badge 20x20', { color: '#5fae48' }],
  [/^icon_denglu_weihu$/, 'badge 20x20', { color: grey }],
  [/^icon_denglu_huobao$/, 'badge 20x20'],
  [/_yitongguan$/, 'badge 40x40', { color: jade.base }],
  [/_weitongguan$/, 'badge 40x40', { color: grey }],

  // emblems
  [
    /^icon_(?:common|soushen)_(?<q>lishi|jiashi|yaoshi|lieshou|shushi)/,
    'seal 30x30',
    { text: 'say', variant: 1, by: jobWords },
  ],
  [
    /^dk_common_zhiye(?<q>\d)$/,
    'seal 34x34',
    { variant: 1, by: jobPlates, says: { 1: '力', 2: '甲', 3: '猎', 4: '药', 5: '术' } },
  ],
  [/^dk_common_zhongzu(?<q>\d)$/, 'seal 40x40', { by: byRace, says: { 1: '神', 3: '人', 4: '妖', 5: '鬼', 6: '魔' } }],
  // race and occupation of a hero, one over the other
  [/^dk_common_zhongzu$/, 'row 28x54', { color: ink.deep, accent: gold.deep }],
  [/guaiwu(shouling|jingying)$/, 'ribbon 64x26', { variant: 2, text: 'say', color: plum.base }],
  [/^icon_common_(?<q>jin|mu|sui|huo|tu)$/, 'seal 34x34', { text: 'say', by: elements }],
  [/shilingtishi$/, 'seal 62x62', { text: '12+', color: indigo.base }],
  [/^icon_common_diyi$|^icon_rank$/, 'medal 46x54', { text: '一', color: '#e6b13f' }],
  [/^icon_common_dier$/, 'medal 46x54', { text: '二', color: '#b8c0c6' }],
  [/^icon_common_disan$/, 'medal 46x54', { text: '三', color: '#c08456' }],
  [/dengji\d?$|censhu$|xiaoboss$|wdpmxiao$|rwlx\d?$|guaji_boss1$/, 'seal 52x52', { color: jade.deep }],
  [/^icon_bq(?<t>\d+)$/, 'face 48x48'],
  [/^icon_zhandou_(boss|xiaoguai)$/, 'beast 36x36', { variant: 1 }],
  [/^icon_menu_(?<t>\w+)$/, 'medallion 72x72', { color: jade.deep }],
  [/^icon_yxlb_yxsp$/, 'item 30x30', { text: 'shard', color: gold.base }],
  [/(bxzh|baoxiang2)$/i, 'item 72x72', { text: 'chestopen', color: cinnabar.base }],
  [/(_bx|baoxiang\d?|_jiangli)$/i, 'item 72x72', { text: 'chest', color: cinnabar.base }],
  [/yuanbao/, 'item 36x36', { text: 'ingot', color: gold.base }],
  [/(tongbi|jinbi)$/, 'item 36x36', { text: 'coins', color: gold.base }],
  [/soushenquan$/, 'item 36x36', { text: 'ticket', color: jade.base }],
  [/huoyuedu$/, 'item 40x40', { text: 'flame', color: cinnabar.base }],
  [/^icon_(xiaoyouxi|tmqy)_\d+$/, 'item 76x76'],
  [/^icon_soushen_(?<q>xiyou|shishi|chuanshuo)da$/, 'ribbon 84x34', { text: 'say', variant: 2, by: grades }],
  [/^icon_common_/, 'seal 28x28', { text: 'say', color: ink.soft }],
  [/^icon_/, 'seal 40x40', { text: 'say', color: jade.base }],

  // tags and stamps
  [/yilingqu$|bqk$/, 'stamp 96x64', { text: '已领取' }],
  [/bqkh$/, 'stamp 96x64', { text: '已兑完' }],
  [/yiguoqi$/, 'stamp 96x64', { text: '已过期', color: ink.soft }],
  [/yizhenwang$/, 'stamp 96x64', { text: '已阵亡', color: ink.soft }],
  [/weishangzheng$/, 'stamp 96x64', { text: '未上阵', color: ink.soft }],
  [/^bq_common_|^bq_gubao_te$/, 'ribbon 54x54', { variant: 1 }],
  [/shoutong$/, 'ribbon 54x54', { variant: 1, text: 'say', color: gold.base }],
  [/^bq_.*shibai$/, 'ribbon 40x30', { variant: 2, text: 'say', color: grey }],
  [
    /^bq_(tdzl|zhucheng|buzhen|gubao|hdmk|sjdj|ghyh|plxj)/,
    'ribbon 62x24',
    { variant: 2, text: 'say', dye: 'frame', color: indigo.base },
  ],
  [
    /^(img_jineng_|dk_yanshige_)|kezhi$|chenmo$|shenqingzhong$|_(renyi|sanxiao|zhuiji)$/,
    'ribbon 68x24',
    { variant: 2, text: 'say', color: indigo.base },
  ],
  [/^dk_(shenqi_bq|paimaihang_|soushen_dingwei)/, 'ribbon 68x24', { variant: 2, dye: 'frame', color: indigo.base }],
  [/(jingyingguai|soulinguai|xiaoguai)2?$/, 'ribbon 56x22', { variant: 2, text: 'say', color: plum.base }],
  [/duizhang$/, 'ribbon 48x22', { variant: 2, text: 'say', color: gold.base }],
  [/jzbq$/, 'ribbon 124x36', { variant: 2, color: jade.deep }],
  [/jzbqteshu$/, 'ribbon 124x36', { variant: 2, color: '#a8641f' }],
  [/jzbq2$/, 'ribbon 124x36', { variant: 2, color: indigo.base }],
  [/jzbqhui$/, 'ribbon 124x36', { variant: 2, color: grey }],
  [/^(bq_|tag)|_c?bq(lv)?$|biaoqian$|_huo$/, 'ribbon 76x28', { text: 'say', dye: 'frame', color: cinnabar.base }],

  [/^dk_head$/, 'plate 200x56', { variant: 2, color: jade.deep, size: 88 }],
  [/^dk_purse$/, 'plate 120x36', { variant: 1 }],

  // tabs: which one of a pair is the chosen one differs
  [
    /^dk_common_cebian1$|shouchong_fenlan2$|xuanxiang1$/,
    'tab 150x54',
    { color: orange, accent: gold.deep, variant: 1 },
  ],
  [
    /fenlan2_1$|yxxq_cebian1$|yjqh2$|sjfenlan2$|xuanzhongyeqian$/,
    'tab 150x50',
    { color: gold.light, accent: gold.deep, variant: 1 },
  ],
  [
    /neiqiehuan2$|buzhen_cebian1$|sjfy$|_fenlan1$|tianshu1$|btn_down/,
    'tab 132x48',
    { color: jade.base, accent: jade.deep, variant: 1 },
  ],
  [
    /^dk_common_cebian$|fenlan2_2$|yxxq_cebian$|shouchong_fenlan$/,
    'tab 150x50',
    { color: '#57809a', accent: indigo.deep },
  ],
  [/fenlan2_3$/, 'tab 150x50', { color: grey, accent: ink.base }],
  [/cebian|fenlan|neiqiehuan|yeqian|sjfy|yjqh|tianshu|^tab|btn_up|xuanxiang/, 'tab 132x48'],

  // round buttons
  [/shengyinguanbi$/, 'knob 54x54', { text: 'mute', color: ink.base }],
  [/btn_close|guanbi$/, 'knob 46x46', { text: 'close', color: cinnabar.base }],
  [/btn_common_back$|houtui$/, 'knob 54x54', { text: 'back' }],
  [/zanting$/, 'knob 54x54', { text: 'pause' }],
  [/btn_common_xq$|btnRule$/, 'knob 38x38', { text: 'info', color: indigo.base }],
  [/(_jia|huobijia\d?|btn_yb_add|tianjia)$/, 'knob 38x38', { text: 'plus', color: jade.base }],
  [/tianjiazh$/, 'knob 38x38', { text: 'plus', color: grey }],
  [/_jian$/, 'knob 38x38', { text: 'minus', color: jade.base }],
  [/shengyin$/, 'knob 54x54', { text: 'sound' }],
  [/shezhi\d?$/, 'knob 54x54', { text: 'gear' }],
  [/^btn_handle$/, 'knob 36x36', { color: gold.base }],
  [/(shou|sou)suo$/, 'knob 44x44', { text: 'search' }],
  [/(shuaxin|qiehuan|genghuan)$/, 'knob 44x44', { text: 'refresh' }],
  [/(shanchu|qinchu)$/, 'knob 44x44', { text: 'trash', color: ink.base }],
  [/(rizhi|zhanbao|btn_tj|_renwu|denglu_gonggao)$/, 'knob 54x54', { text: 'list' }],
  [/(haoyou|chengyuan|kehuzhongxin)$/, 'knob 54x54', { text: 'person' }],
  [/(paihang(bang|jianli)?|btn_rank)$/, 'knob 54x54', { text: 'cup' }],
  [/(btn_liaotian|_tap|kefu)$/, 'knob 54x54', { text: 'talk' }],
  [/tuichudenglu$/, 'knob 54x54', { text: 'exit', color: ink.base }],
  [/gaiming$/, 'knob 40x40', { text: 'pen' }],
  [/fuzhi$/, 'knob 40x40', { text: 'copy' }],
  [/yincang$/, 'knob 44x44', { text: 'eyeshut', color: ink.base }],
  [/(xianshi|yulan|cakan|ckxq)$/, 'knob 44x44', { text: 'eye' }],
  [/shensuo$/, 'knob 44x44', { text: 'shrink' }],
  [/zhandou_(auto|shuangbei)$/, 'knob 56x56', { text: 'fast', color: gold.base }],
  [/zhandou_(auto1|cheng1)$/, 'knob 56x56', { text: 'play', color: ink.base }],
  [/xiaoanniu$/, 'knob 44x44', { color: jade.base }],
  [/xiaoanniu2$/, 'knob 44x44', { color: ink.soft }],

  // buttons
  [/^(pulic_btn|btn_common)_(yellow|open|path|conflate|weapon)/, 'button 168x58', { color: gold.base }],
  [/^(pulic_btn|btn_common)_blue/, 'button 168x58', { color: indigo.base }],
  [/^(pulic_btn|btn_common)_red/, 'button 168x58', { color: cinnabar.base }],
  [/^(pulic_btn|btn_common)_green/, 'button 168x58', { color: jade.base }],
  [/^(pulic_btn|btn_common)_zi/, 'button 168x58', { color: '#6d6f8e' }],
  [/^(pulic_)?btn.*(hui|2)$/, 'button 168x58', { color: grey, variant: 1 }],
  [/^btn_common_xiao$/, 'button 110x42', { color: jade.base }],
  [/^(btn|an)_/, 'button 150x52', { color: jade.base, text: 'say' }],

  // grounds
  [/^dk_input$/, 'row 100x46', { color: paper.aged, accent: paper.rim }],
  [/^jz_(?<t>\w+)$/, 'house 170x160'],
  [/rukou\d?$/, 'scene 420x480'],
  [/^line/, 'divider 300x12'],
  [/fgx|fg4|tipsxbt/, 'divider 300x12', { variant: 1 }],
  [/sanxiaodi$/, 'row 20x73', { color: cinnabar.deep, accent: gold.base }],
  // toasts come over notices that run by
  [/^dk_common_tishi$/, 'plate 200x36', { size: 94 }],
  [/(heidi\d?|tishi|tongzhi|shijian|shijiandi|boci|spjn|xiaodi|skilldbg|ziji|qitaren|csbq)$/, 'plate 200x36'],
  [/touxiangxinxin$|chushitiao2$/, 'plate 80x15', { variant: 1 }],
  [/^dk_zhanli/, 'plate 480x76', { size: 80 }],
  [/dibumz\d$/, 'plate 200x36'],
  [/qipao|dhk2|duihua/, 'bubble 120x70'],
  [/dhk1$/, 'portrait 104x104', { variant: 77 }],
  [
    /tiaomu(xuanzhong|teshu|yidacheng)|dangqian|xuanzhong2?$|xuanze(boss)?1$|chenggong/,
    'row 200x80',
    { color: gold.pale, accent: gold.base, variant: 1 },
  ],
  [/tiaomu(zhi)?hui|tiaomu2|shibai|xuanze(boss)?2$/, 'row 200x80', { color: '#cfc6b4', accent: ink.faint }],
  [/tiaomu|_di\d?$|dikuang|weixuanzhong|kuang\d*$/, 'row 200x80'],
  [/erjitc|window/, 'panel 160x160', { accent: jade.deep, size: 50 }],
  [/tips(di|nk1)?$/, 'panel 120x120', { color: '#3a332d', accent: gold.deep, variant: 1 }],
  [/^(dk|di|bg|paper)/, 'panel 120x120', { color: paper.base, variant: 1 }],
  [/./, 'row 100x100'],
]
