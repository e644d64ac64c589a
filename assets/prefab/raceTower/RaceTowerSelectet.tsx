/*
 * Lays out the page on which a tower is chosen, with the six towers generated from PLACES.
 * RaceTowerSelectet receives the outline as a list of points along with the tree.
 */
import { fontFiles, gold, ink, sizes } from '#art/style.ts'
import { give } from '#engine'
import { FILL, Num, Plate, RedDot, Rewards, Small, TitleBar } from '#kit'
import { RaceTowerSelectet } from '#modules/raceTower/RaceTowerSelectet.ts'

/** Where the towers stand: Guixu in front on the left, the races' behind it. */
const PLACES = [
  [-452, -60],
  [-214, 78],
  [-34, -96],
  [146, 78],
  [326, -96],
  [506, 78],
] as const
/** Around a tower's picture, from its middle. */
const OUTLINE = [
  [-84, -128],
  [84, -128],
  [84, -60],
  [40, 134],
  [-40, 134],
  [-84, -60],
] as const

/**
 * The index in PLACES gives both the node's name and its picture, so reordering the places moves
 * the towers with them. The layer and lock plates share y -172, and the lock starts hidden.
 * Rewards hang under index 0 alone. The mask comes after the towers and before the title bar, so
 * it lies over the former and under the latter.
 */
export default (
  <node widget={FILL} use={give(RaceTowerSelectet, { outline: OUTLINE.map(([x, y]) => ({ x, y })) })}>
    <sprite name="bg" src="imgs/bg_zhongzuta" />
    {PLACES.map(([x, y], index) => (
      <node name={`btn${index}`} x={x} y={y}>
        <sprite src={`ui/raceTower#img_zzt_xuanta${index}`} />
        <label
          name="name"
          font={fontFiles.brush}
          size={sizes.title}
          color={gold.light}
          outline={ink.black}
          outlineWidth={3}
          y={-142}
        />
        <Plate name="layer" w={120} h={28} y={-172}>
          <Num name="lb" />
        </Plate>
        <Plate name="lock" w={200} h={30} y={-172} active={false}>
          <Small name="lb" on="ink" w={190} h={26} fit="shrink" />
          <sprite src="ui/public#dk_common_suo1" y={120} />
        </Plate>
        {index === 0 && <Rewards y={-214} scale={0.56} />}
        <RedDot x={60} y={-128} />
      </node>
    ))}
    <node name="mask" widget={FILL} blocks />
    <TitleBar text="万族塔" />
  </node>
)
