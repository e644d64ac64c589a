import { type Art, each, knob, painted, painting, plate, tab } from '#art/looks.ts'
import { box, darker, fill, glow, lighter, oval, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { scroll } from '#art/paint/ornaments.ts'
import { cinnabar, gold, jade, paper } from '#art/style.ts'

const FACES = Array.from({ length: 42 }, (_, i) => `${i + 1}`)

const LACQUER = '#1d2b2b'
/** How far a bubble's tail stands out, and the corners that it keeps when it is stretched. */
const TAIL = 9
const BUBBLE = { w: 60, h: 50, corner: 16 }

/** A sheet of dark lacquer between gilded lines, with a curl of cloud in each corner. */
const lacquer: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 0, gold.deep)
  box(ctx, 0, 2, w - 2, h - 4, 0, wash(ctx, [lighter(LACQUER, 0.07), LACQUER], 0, h))
  rim(ctx, 7, 8, w - 16, h - 16, 4, sheer(gold.base, 0.4), 1.5)
  for (const [x, y, side, up] of [
    [16, 17, 1, 1],
    [w - 18, 17, -1, 1],
    [16, h - 17, 1, -1],
    [w - 18, h - 17, -1, -1],
  ] as const) {
    ctx.save()
    ctx.translate(x, y)
    ctx.scale(1, up)
    scroll(ctx, 0, 6, 40, side, sheer(gold.base, 0.55))
    ctx.restore()
  }
}

/** The darker strip of the channels, with a line of gold towards the lines. */
const channels: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 0, wash(ctx, ['#0d1515', '#152020'], 0, w, true))
  box(ctx, w - 2, 0, 2, h, 0, gold.deep)
}

/** Marks the chosen channel: a golden tongue that reaches into the panel. */
const tongue: Painter = (ctx, w, h) => {
  const path = `M0 6Q0 0 6 0H${w - 22}L${w - 1} ${h / 2}L${w - 22} ${h}H6Q0 ${h} 0 ${h - 6}Z`
  fill(ctx, path, '#6b4014')
  ctx.translate(2, 2)
  ctx.scale((w - 5) / w, (h - 4) / h)
  fill(ctx, path, wash(ctx, ['#ffd98a', '#dc9f3c', '#a86a1e'], 0, h))
  fill(ctx, `M6 5H${w - 26}L${w - 16} ${h * 0.28}H6Z`, sheer('#fffbe6', 0.35))
}

/** What somebody says; its tail points at the speaker's portrait. */
const speech =
  (color: string, side: -1 | 1): Painter =>
  (ctx, w, h) => {
    ctx.save()
    if (side > 0) {
      ctx.translate(w, 0)
      ctx.scale(-1, 1)
    }
    const outline = (inset: number) => {
      const [left, right, top, foot, round] = [TAIL + inset, w - inset, inset, h - inset, 10 - inset]
      return `M${left} ${top + 20}L${inset * 2} ${top + 8}L${left + 6} ${top}H${right - round}Q${right} ${top} ${right} ${top + round}V${foot - round}Q${right} ${foot} ${right - round} ${foot}H${left + round}Q${left} ${foot} ${left} ${foot - round}Z`
    }
    fill(ctx, outline(0), darker(color, 0.45))
    fill(ctx, outline(1.5), wash(ctx, [lighter(color, 0.5), color], 0, h))
    ctx.restore()
  }

const bubble = (color: string, side: -1 | 1) => {
  const { w, h, corner } = BUBBLE
  const [left, right] = side < 0 ? [corner + TAIL, corner] : [corner, corner + TAIL]
  return painting(w, h, speech(color, side), { borders: [left, 24, right, corner] })
}

/** Where the lines are written: a step up from the panel. */
const desk: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 0, wash(ctx, ['#31474a', '#22383a'], 0, h))
  box(ctx, 0, 0, w, 2, 0, gold.deep)
  box(ctx, 0, 2, w, 6, 0, wash(ctx, [sheer('#000000', 0.3), sheer('#000000', 0)], 2, 8))
}

/** A soft light behind what the server announces. */
const announcement: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 8, '#3a2c1a')
  oval(ctx, w / 2, h / 2, w / 2, h, glow(ctx, w / 2, h / 2, w / 2, [sheer(gold.base, 0.28), sheer(gold.base, 0)]))
  rim(ctx, 0, 0, w, h, 8, sheer(gold.base, 0.7), 1.5)
}

export default {
  'ui/chat': {
    dk_liaotian_di: painting(200, 200, lacquer, { borders: [64, 40, 64, 40] }),
    dk_liaotian_cebian: painting(108, 100, channels, { borders: [4, 4, 4, 4] }),
    dk_liaotian_xitong: painting(120, 40, announcement, { borders: [12, 12, 12, 12] }),
    dk_liaotian_qipao1: bubble(paper.light, -1),
    dk_liaotian_qipao2: bubble(jade.pale, 1),
    dk_liaotian_shuru: painting(100, 76, desk, { borders: [4, 12, 4, 4] }),
    btn_liaotian_pindao: tab('light', { w: 88, h: 60 }),
    img_liaotian_xuanzhong: painting(116, 64, tongue),
    btn_liaotian_guanbi: knob('left', { w: 52 }),
    btn_liaotian_jieshu: knob('close', { w: 32, color: cinnabar.base }),
    dk_liaotian_shuliang: plate({ w: 40, h: 24, ends: 'round', color: cinnabar.base, opacity: 100 }),
    dk_liaotian_xinxiaoxi: plate({ w: 220, h: 38, ends: 'round', color: jade.base, opacity: 100 }),
  },
  'ui/faces': {
    ...each(FACES, text => [`icon_bq${text}`, painted('face', { text })]),
    btn_bq_shangye: knob('left'),
    btn_bq_xiaye: knob('right'),
  },
} satisfies Art
