/*
 * Lays out the suites page in the common page frame as a list of wide rows. Each row, driven by
 * GubaoSuiteItem, has four member treasures on the left and the suite name with three bonus lines
 * on the right, plus an activate button.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { Btn, Cells, Line, RedDot } from '#kit'
import { TILE, TreasureCell } from '#modules/gubao/cellPieces.tsx'
import { GubaoSuite } from '#modules/gubao/GubaoSuite.ts'
import { GubaoSuiteItem } from '#modules/gubao/GubaoSuiteItem.ts'
import { PageFrame } from '#modules/gubao/pagePieces.tsx'
import { Page } from '#modules/gubao/TreasurePage.ts'

const WIDTH = 1060
/**
 * Shrinks the treasure cells so four fit beside the text; the step between them uses the same
 * factor, which keeps the gap at 8 whatever the scale.
 */
const MEMBER_SCALE = 0.88
/**
 * Left edge of the name and bonus lines; moving it shifts them and the rule together.
 */
const TEXT_X = 116

/**
 * Bonus lines fall at y 2, -36 and -74, from 40 - 38 * line, inside a row reaching down to -114.
 */
export default (
  <PageFrame use={GubaoSuite} page={Page.SUITES} scene="bg_gubao_taozhuang">
    <Cells w={WIDTH} h={640} x={92} y={-30} gap={10}>
      <sprite name="item" use={GubaoSuiteItem} src="ui/GuBao#dk_gubao_gui" mode="sliced" w={WIDTH} h={228}>
        <node name="suiteGroup" x={-444}>
          {[0, 1, 2, 3].map(slot => (
            <TreasureCell name={`item${slot + 1}`} x={slot * (TILE.w * MEMBER_SCALE + 8)} scale={MEMBER_SCALE} />
          ))}
        </node>
        <label name="nameLbl" font={fontFiles.brush} size={34} bold color={text.titleOnInk} ax={0} x={TEXT_X} y={70} />
        <Line w={400} ax={0} x={TEXT_X - 10} y={34} />
        <node name="attrGroup" x={TEXT_X}>
          {[1, 2, 3].map(line => [
            <sprite name={`imgDian${line}`} x={10} y={40 - 38 * line} scale={0.8} />,
            <label name={`attrLbl${line}`} size={sizes.body} ax={0} x={30} y={40 - 38 * line} />,
          ])}
        </node>
        <Btn name="btnActive" text="激活" w={130} h={52} x={440} y={72}>
          <RedDot of={[130, 52]} active />
        </Btn>
      </sprite>
    </Cells>
  </PageFrame>
)
