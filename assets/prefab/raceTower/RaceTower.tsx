/*
 * Lays out the race tower page: a scrolling column of floors on the left, the top three and the
 * floor panel on the right, and the boss reward and record buttons at the far left. RaceTower
 * drives the page, and RaceTowerRow drives the row template of two floors.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, FILL, Num, PageTitle, Plate, RedDot, Text } from '#kit'
import { RaceTower } from '#modules/raceTower/RaceTower.ts'
import { RaceTowerRow } from '#modules/raceTower/RaceTowerRow.ts'
import { BossReward } from '#src/prefab/towers/BossReward.tsx'
import { FloorPanel } from '#src/prefab/towers/FloorPanel.tsx'

const ROW = { w: 560, h: 250 }

/**
 * Place 0 stands on the left at y -10 and place 1 on the right at y 34, so the floors climb in a
 * zigzag, and the cells' gap of 0 carries it on from row to row.
 */
const floor = (place: number) => (
  <node name={`floor${place}`} x={place ? 136 : -136} y={place ? 34 : -10}>
    <sprite name="tower" />
    <sprite name="marker" src="ui/raceTower#img_zzt_dangqian" y={98} />
    <sprite name="cleared" src="ui/guixu#bq_pata_tongguan" y={6} />
    <Plate name="layer" w={110} h={28} y={-96}>
      <Num name="lb" />
    </Plate>
    <node name="locked">
      <sprite src="ui/public#dk_common_suo1" y={30} scale={0.8} />
      <sprite name="prize" src="ui/public#dk_purse" mode="sliced" w={110} h={34} y={-34} button>
        <sprite name="icon" x={-32} scale={0.9} />
        <Num name="num" x={16} />
      </sprite>
    </node>
  </node>
)

/**
 * Places run from 0 to 2, at x -104, 0 and 104, and also pick the medal's frame; a fourth place
 * would need a fourth syllable in that array. Both hasBody and noBody start inactive, so a seat
 * shows just its medal until one of them is switched on.
 */
const seat = (place: number) => (
  <node name={`seat${place}`} x={104 * place - 104}>
    <node name="hasBody" active={false}>
      <node name="head" w={64} h={64} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" w={64} h={64} />
      </node>
      <spine name="frame" scale={0.75} />
      <Num name="name" y={-46} w={100} h={24} fit="shrink" />
    </node>
    <Num name="noBody" text="虚位以待" active={false} />
    <sprite src={`ui/public#icon_common_di${['yi', 'er', 'san'][place]}`} scale={0.6} x={-34} y={28} />
  </node>
)

/**
 * btnSweep and btnChallenge share one spot and size, so one of them has to be hidden.
 */
export default (
  <node widget={FILL} use={RaceTower}>
    <sprite name="bg" src="imgs/bg_zhongzuta" blocks />
    <Cells x={-206} w={ROW.w} h={720} gap={0}>
      <node name="row" {...ROW} use={RaceTowerRow}>
        {[floor(0), floor(1)]}
      </node>
    </Cells>
    <Plate name="top" x={436} y={284} w={380} h={126}>
      {[0, 1, 2].map(seat)}
      <Text name="btnMore" on="ink" text="查看更多" size={sizes.small} color={text.linkOnInk} x={140} y={50} button />
    </Plate>
    <FloorPanel x={436} y={-72}>
      <Text name="today" y={-84} />
      <Text name="lb_3" size={sizes.large} color={text.titleOnPaper} y={86} />
      <Btn name="btnSweep" text="碾压" w={220} h={68} y={-190} />
      <Btn name="btnChallenge" text="挑战" w={220} h={68} y={-190}>
        <RedDot of={[220, 68]} />
      </Btn>
    </FloorPanel>
    <BossReward x={-566} y={-250} />
    <node name="btnRecord" x={-566} y={-120} w={84} h={88} button>
      <sprite src="ui/guixu#btn_tongguanjilu_pata" y={8} />
      <Num text="通关记录" y={-32} />
    </node>
    <PageTitle text="种族塔" rule />
  </node>
)
