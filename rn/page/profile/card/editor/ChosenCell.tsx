/*
 * One row for whatever a ChosenField describes: read takes the shown text from the card, and
 * choose is handed the editor on a press.
 */
import { memo } from 'react'
import { useCard, useCardEditor } from '@/page/profile/card/CardRoot'
import { CardCell } from '@/page/profile/card/editor/CardCell'
import type { ChosenField } from '@/page/profile/card/editor/chosenFields'

interface Props {
  field: ChosenField
}

export const ChosenCell = memo(function ChosenCell({ field }: Props) {
  // An explained field gives the sign beside its title the same press as the row.
  const { title, valueHint, read, choose, isExplained } = field
  const editor = useCardEditor()
  const value = useCard(read)
  const press = () => choose(editor)
  return (
    <CardCell
      title={title}
      value={value}
      valueHint={valueHint}
      onPress={press}
      onTip={isExplained ? press : undefined}
    />
  )
})
