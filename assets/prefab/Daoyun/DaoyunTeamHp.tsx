/*
 * Builds two columns of three fighter bars, named `hp1` to `hp6` for the controller to find. Both
 * columns start at the same point, with no x of their own.
 */
import { DaoyunTeamHp } from '#modules/Daoyun/DaoyunTeamHp.ts'
import { Art, Buffs, Groove, Name } from '#src/prefab/hud/pieces.tsx'

const ROW = 62

/**
 * `slot` numbers a bar across both teams, while `place` counts within one: the second team's last
 * bar is slot 6 at place 2, which puts it at y -124.
 */
const bar = (slot: number, place: number) => (
  <node name={`hp${slot}`} y={-ROW * place} w={92} h={56}>
    <Groove ax={0} x={-43.5} w={86} h={14} />
    <Art name="progress1" frame="dk_zhandou_xuetiaolv" ax={0} x={-41} w={81} h={9} />
    <Groove ax={0} x={-43.5} y={-11} w={87} h={9} />
    <Art name="progress2" frame="dk_zhandou_nengliang" ax={0} x={-41} y={-11} w={82} h={4} />
    <Name y={18} />
    <Buffs side={1} x={-41} y={-18} />
  </node>
)

export default (
  <node use={DaoyunTeamHp}>
    {[0, 1].map(team => (
      <node name={`team${team + 1}`} y={600}>
        {[0, 1, 2].map(place => bar(3 * team + place + 1, place))}
      </node>
    ))}
  </node>
)
