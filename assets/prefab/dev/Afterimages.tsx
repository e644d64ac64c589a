import { Scenery } from '#kit'

/** A ground with a figure, for what is made in code around fighters: afterimages, drops, bars and banners. */
export default (
  <node>
    <Scenery name="ground" place="xishan" />
    <node name="field" y={-166}>
      <node name="shadows" />
      <spine name="runner" src="role/nezha" animation="move" loop x={-560} />
    </node>
  </node>
)
