import { HpBuff } from '#common/HpBuff.ts'
import type { Node } from '#engine'
import type { Row } from '#model/db.ts'

const MAX_BUFF_ICONS = 10

/** Adds the icons of an effect to a health bar, or brings their count up to date; `show` false takes them away. */
export function addHpbuff(
  show: boolean,
  bar: Node | undefined,
  effect: Pick<Row<'SkillEffectDB'>, 'vfxBuffIcon' | 'vfxBigBuffIcon'>,
  prefix: string,
  count = 1,
  key: 'vfxBuffIcon' | 'vfxBigBuffIcon' = 'vfxBuffIcon',
  hangs = false,
): void {
  if (!bar) return
  if (!show) {
    for (let i = 0; i < MAX_BUFF_ICONS; i++) {
      const icon = bar.find(`${prefix}${i}`)
      if (!icon) return
      icon.destroy()
    }
    return
  }
  for (const [i, name] of (effect[key] ?? []).entries()) {
    const known = bar.find(`${prefix}${i}`)
    if (known instanceof HpBuff) known.num = count
    else bar.add(new HpBuff(name, count, key === 'vfxBigBuffIcon', hangs)).name = `${prefix}${i}`
  }
}
