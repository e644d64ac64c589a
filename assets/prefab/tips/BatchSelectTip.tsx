/*
 * Lays out a row of check boxes for selecting heroes in bulk, one for each choice.
 */
import { quality, sizes } from '#art/style.ts'
import { Check, Question, Text } from '#kit'
import { BatchSelectTip } from '#modules/tips/BatchSelectTip.ts'

/**
 * The id becomes part of the node names, as in btnCheck5 and imgGou5, so it must match what the
 * script looks up. 3, 4 and 5 are qualities and colour their text; 0 and 7 are not, and spreading
 * false adds no colour.
 */
const choices = [
  [0, '全部'],
  [5, '橙色'],
  [4, '紫色'],
  [3, '蓝色'],
  [7, '已满星'],
] as const

export default (
  <Question use={BatchSelectTip} title="批量选择" ok="btnConfirm" okText="确定" cancel="btnCancel" h={280} closes>
    <node name="selectLayout" y={18} layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}>
      {choices.map(([id, text]) => (
        <node name={`node${id}`} w={122} h={60}>
          <Check name={`btnCheck${id}`} mark={`imgGou${id}`} x={-42} reach={90} />
          <Text
            text={text}
            size={sizes.large}
            ax={0}
            x={-16}
            {...([3, 4, 5].includes(id) && { color: quality(id).onPaper })}
          />
        </node>
      ))}
    </node>
  </Question>
)
