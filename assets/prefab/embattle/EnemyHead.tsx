/*
 * Lays out an enemy's portrait, level, stars and a row of small icons; images and level text are
 * left for EnemyView to set.
 */
import { Num, Stars } from '#kit'

export default (
  <sprite w={90} h={90}>
    <sprite name="icon" w={80} h={80} />
    <sprite name="kuang" y={42} />
    <sprite name="job" x={-31} y={20} scale={0.7} />
    <Num name="lv" size={15} ax={1} x={41} y={-18} />
    <Stars y={-35} scale={0.62} />
    <node name="dk_buzhen_gwtx" y={-62} h={28} layout={{ kind: 'row', gap: 2, across: 'center', resize: true }}>
      <sprite w={28} h={28} />
    </node>
  </sprite>
)
