/*
 * Fills `field` with effects in a fixed order: three afterimages while the runner moves right,
 * three flying items, then a bar, a skill banner and three kill counts. The bar and the banner
 * copy the runner's x, so they must come after the loop that moves it.
 */
import { FlyItem } from '#common/FlyItem.ts'
import { HpBar, HpBarKind } from '#common/HpBar.ts'
import { KillNum } from '#common/KillNum.ts'
import { SkillShow } from '#common/SkillShow.ts'
import { DBShadowModel } from '#common/shadow/DBShadowModel.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const FOR_LONG = 60

export default [
  {
    name: 'all',
    async after(root, wait) {
      const [field, runner] = [root.need('field'), root.need('field/runner')]
      // The runner moves 90 after each shadow, so the shadows are requested with it at -560, -470
      // and -380, and it ends at -290.
      for (const opacity of [50, 90, 140]) {
        DBShadowModel.instance.makeShadow(runner, FOR_LONG, FOR_LONG, field.need('shadows'), opacity, 0, FOR_LONG)
        runner.x += 90
        await wait(0.2)
      }
      for (const [i, quality] of [3, 4, 5].entries()) {
        const item = field.add(new FlyItem())
        item.place(100 + 150 * i, 80)
        item.start({ icon: DBMgr.data.itemsDB[4]?.icon ?? '', quality })
      }
      await wait(1.5)
      const bar = field.add(new HpBar(HpBarKind.Hero))
      Object.assign(bar, { x: runner.x, y: 176, progress1: 0.7, progress2: 0.5 })
      field.add(SkillShow.create(DBMgr.data.SkillDB[1001011]!, '#ffe08a', 270, 'runner')).x = runner.x
      for (const [i, count] of [2, 4, 12].entries()) {
        const kills = field.add(new KillNum())
        kills.place(200 * i, 380)
        kills.show(count)
      }
    },
  },
] satisfies Sample[]
