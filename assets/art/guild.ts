/*
 * Paints the guild's banners, its mountain and the cover of a locked skill, and takes icons,
 * buttons and buildings from the shared looks. `banner` turns the rows of `BANNERS` into numbered
 * icons. The mountain is a scene with terraces and stairs laid over it; the buildings are pictures
 * of their own, so they can be placed on it separately. All but the hall get their size from
 * `walls`.
 */
import {
  type Art,
  choice,
  each,
  flag,
  hoop,
  house,
  item,
  knob,
  light,
  mark,
  medallion,
  painting,
  room,
  row,
  scene,
  sigil,
  stamp,
  tab,
  veil,
} from '#art/looks.ts'
import { box, darker, disc, lighter, oval, type Painter, ring, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { stairs } from '#art/paint/halls.ts'
import { moods } from '#art/paint/moods.ts'
import { drawSign } from '#art/paint/signs.ts'
import { cinnabar, gold, grey, indigo, ink, jade, plum } from '#art/style.ts'

/** The banners: the silk and the sign on it, by their row of `GuildIconDB`. */
const BANNERS: readonly (readonly [silk: string, sign: Motif])[] = [
  [cinnabar.base, 'cloud'],
  [jade.base, 'mountain'],
  [indigo.base, 'pagoda'],
  [gold.base, 'taiji'],
  [plum.base, 'flower'],
  ['#2f6f8f', 'boat'],
  [ink.black, 'sword'],
  ['#8a5a2b', 'cauldron'],
  ['#b0463c', 'flame'],
  ['#3f7f54', 'jade'],
  ['#4b4a86', 'crown'],
  ['#a8323e', 'orb'],
]

/** A swallow-tailed flag that hangs from a rod. */
const banner = (silk: string, sign: Motif) =>
  painting(110, 120, (ctx, w, h) => {
    // Goes clockwise from the upper left. The tails end at 114 and the notch between them rises to
    // 94.
    ctx.beginPath()
    ctx.moveTo(14, 12)
    ctx.lineTo(w - 14, 12)
    ctx.lineTo(w - 14, h - 6)
    ctx.lineTo(w / 2, h - 26)
    ctx.lineTo(14, h - 6)
    ctx.closePath()
    ctx.fillStyle = wash(ctx, [lighter(silk, 0.15), silk, darker(silk, 0.4)], 12, h)
    ctx.fill()
    ctx.strokeStyle = gold.base
    ctx.lineWidth = 3
    ctx.stroke()
    // Centred at 54 with a size of 56, the sign spans 26 to 82, which keeps it below the rod and
    // above the notch.
    drawMotif(ctx, sign, w / 2, 54, 56, gold.pale)
    // The rod is painted after the silk to cover its upper hem at 12, and sticks out by 10 on
    // either side.
    box(ctx, 4, 6, w - 8, 10, 5, wash(ctx, [gold.light, gold.base, gold.deep], 6, 16))
  })

/**
 * One size for six buildings, so that a colour is the only thing to choose.
 */
const walls = (color: string) => ({ w: 250, h: 220, color })

/** The guild's mountain: terraces above the clouds, joined by stairs, on which its buildings stand. */
const grounds = scene(
  // without the far palaces, whose roofs would stick out behind the terraces
  { ...moods.heaven, has: ['sun', 'clouds', 'birds'] },
  {
    seed: 24,
    over(ctx, w, h) {
      // `half` is half the width. The height is 26 percent of it, which makes a round platform
      // look seen from a slant: 260 gives about 68 up and down. The dark oval goes first and lies
      // lower by half of `depth`, so 22 of it shows as the edge when `depth` is 44.
      const terrace = (x: number, y: number, half: number, depth: number) => {
        oval(ctx, x, y + depth * 0.5, half, half * 0.26, darker('#7c8a6f', 0.4))
        oval(ctx, x, y, half, half * 0.26, wash(ctx, ['#c9cfa8', '#9aa783'], y - half * 0.26, y + half * 0.26))
        oval(ctx, x, y, half * 0.86, half * 0.2, sheer('#efe6c8', 0.35))
      }
      terrace(w / 2, h * 0.9, w * 0.5, 60)
      // The side terraces end 70 to the left and 90 to the right of the middle. The upper one
      // comes after them and reaches 280 both ways, so it lies over their inner parts.
      terrace(w / 2 - 330, h * 0.6, 260, 44)
      terrace(w / 2 + 350, h * 0.6, 260, 44)
      terrace(w / 2, h * 0.52, 280, 44)
      // Stairs come after the terraces, because they run over their edges, from 58 to 74 percent
      // of the height.
      stairs(ctx, w / 2, h * 0.58, h * 0.74, 120, 190)
    },
  },
)

/** Covers a skill that can't be studied yet: its sign shows through, and a lock lies on it. */
const lockedSkill: Painter = (ctx, w) => {
  // Works from the width alone and so needs a square picture. At 88 the ring has a radius of 42
  // and a line of 4, which ends at the disc's edge of 44. The lock is drawn last to stay clear
  // above the shade.
  const middle = w / 2
  disc(ctx, middle, middle, middle, sheer('#3c3833', 0.78))
  ring(ctx, middle, middle, middle - 2, '#8b8378', 4)
  drawSign(ctx, 'lock', middle, middle, 40, '#d9d2c4')
}

/**
 * Banner icons count from 1 while `entries` counts from 0: the cinnabar silk with the cloud is
 * `guild_qi1`. Moving a row of `BANNERS` would therefore give guilds another flag.
 * `btn_gonghui_shousuo` and `btn_gonghui_shanchu` also stand under `ui/friend` with the same
 * looks; a change to one has to be repeated there if they are to stay alike.
 */
export default {
  imgs: {
    guild_grounds: grounds,
    guild_council: room({ color: cinnabar.base, accent: gold.light }),
    guild_library: room({ color: jade.base, accent: gold.light }),
  },
  effect: { uiEft_liandanlu: light('fire', { size: 0.6 }), uiEft_guildReward: light('rim') },
  icon: {
    ...each([...BANNERS.entries()], ([index, [silk, sign]]) => [`guild_qi${index + 1}`, banner(silk, sign)]),
    gongneng_xianmeng: medallion('banner', { w: 140, color: cinnabar.deep, accent: gold.light }),
    // unlike the common coins, beside which they are shown
    Item_31: item('token', { color: cinnabar.base, text: '仙' }),
    Item_55001: item('banner', { color: cinnabar.base }),
    guild_skill_shop: sigil('coins', { w: 84, h: 84, color: gold.deep }),
    guild_skill_banquet: sigil('cup', { w: 84, h: 84, color: cinnabar.deep }),
    guild_skill_places: sigil('people', { w: 84, h: 84, color: jade.deep }),
    guild_skill_boss: sigil('sword', { w: 84, h: 84, color: indigo.deep }),
  },
  'ui/Guild': {
    btn_gonghui_shousuo: knob('search'),
    btn_gonghui_shanchu: knob('close', { w: 32, color: grey }),
    btn_gonghui_gonghuichengyuan: knob('person', { w: 46, color: indigo.base }),
    btn_gonghui_shezhi1: knob('gear', { w: 40, color: indigo.base }),
    btn_gonghui_shezhi2: knob('list', { w: 40, color: indigo.base }),
    btn_gonghui_sjjl: medallion('chest', { w: 62, h: 62, color: jade.deep }),
    btn_gonghui_renwu: medallion('scroll', { color: jade.deep }),
    btn_shop: medallion('bag', { color: cinnabar.deep }),
    btn_gonghui_xuanxiang: knob('unfold', { w: 36, color: grey }),
    dk_gonghui_xuanxiang1: tab('light', { chosen: true }),
    dk_gonghui_xuanxiang2: tab('light'),
    dk_gonghui_xuanzhong2: row({ chosen: true }),
    dk_gonghui_weixuanzhong: row(),
    dk_gonghui_rukou: row({ w: 156, h: 44, color: gold.pale, accent: gold.base }),
    dk_gonghui_rukou2: row({ w: 156, h: 60, color: ink.soft, accent: ink.base }),
    hall: house('palace', { w: 330, h: 270, color: cinnabar.base }),
    pagoda: house('pagoda', walls(jade.base)),
    cave: house('dark', walls(indigo.deep)),
    arena: house('hall', walls(plum.base)),
    banquet: house('pavilion', walls(gold.base)),
    auction: house('shop', walls(cinnabar.base)),
    furnace: house('pavilion', walls(indigo.base)),
    skill_lock: painting(88, 88, lockedSkill),
    skill_arrow: mark('down', { w: 26, color: gold.base }),
    skill_frame: hoop(gold.base, { w: 96, h: 96 }),
    skill_left: veil({ w: 84, h: 84, opacity: 46, radius: 'round' }),
    dk_sjdj_gou: mark('tick', { w: 74, h: 74, color: '#629b19' }),
    skill_done: stamp('已研成'),
    btn_gonghui_gaiming: mark('pen', { w: 26 }),
    flag_locked: veil({ opacity: 66, radius: 10 }),
    flag_chosen: choice({ color: cinnabar.base }),
    skill_chosen: choice({ w: 104, h: 104, round: true }),
    dk_gonghui_shenqingzhong: flag(gold.base, { text: '申请中', w: 76, h: 28 }),
  },
} satisfies Art
