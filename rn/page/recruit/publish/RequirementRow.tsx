/*
 * Draws the special options of the form as cells side by side in one row. Each cell reads its own
 * word from the store and hands a tap to `handleClickItem`, as a `FieldRow` does. Refusals are not
 * shown by cell: the row gathers them into one coloured line and one reason.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { useTapOnce } from '@/core/util/useTapOnce'
import { FORM_FIELDS, SPECIAL_OPTIONS } from '@/page/recruit/publish/data/formFields'
import { usePublishStore } from '@/page/recruit/publish/data/PublishStore'
import { getItemsWord } from '@/page/recruit/publish/getItemsWord'
import { handleClickItem } from '@/page/recruit/publish/handleClickItem'
import { RefusedReason, refusedColor } from '@/page/recruit/publish/RefusedReason'

/**
 * Taken from the list itself, so that the type follows when an option is added there or removed.
 */
type Requirement = (typeof SPECIAL_OPTIONS)[number]

const { Frame, Cells, Cell, Name, Value } = makeParts(tokens => ({
  Frame: view(
    { paddingTop: 16, paddingBottom: 14, borderBottomWidth: 1, borderBottomColor: tokens['common-border'] },
    { refused: { borderBottomColor: refusedColor } },
  ),
  Cells: view({ flexDirection: 'row' }),
  Cell: part(
    TapBox,
    { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
    { divided: { borderLeftWidth: 1, borderLeftColor: tokens['common-border'] } },
  ),
  Name: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Value: text(
    { marginTop: 4, fontSize: 16, lineHeight: 24, textAlign: 'center', color: tokens['common-tertiary'] },
    { filled: { fontWeight: '500', color: tokens['common-primary'] } },
  ),
}))

const RequirementCell = observer(function RequirementCell({ field }: { field: Requirement }) {
  const store = usePublishStore()
  const press = useTapOnce(() => handleClickItem(store, field))
  const { label, optType } = FORM_FIELDS[field]
  const word = getItemsWord(field, store.params, store)
  // Once pay is chosen, its cell is headed by the number of months: a `salary_share` of 14 gives
  // "薪资14月", and a missing one or 0 counts as 12. Without a word the usual label stays.
  const name = field === 'salary_share' && word ? `薪资${store.params.salary_share || 12}月` : label
  // The dividing line is on the left of a cell, so the first one goes without. A long word is
  // shrunk to no less than 0.86 of its size, about 13.8 of 16, before it is cut.
  return (
    <Cell divided={field !== SPECIAL_OPTIONS[0]} onPress={press}>
      <Name>{name}</Name>
      <Value numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.86} filled={word !== ''}>
        {word || optType}
      </Value>
    </Cell>
  )
})

/** What is asked of applicants, and what is paid: side by side. */
export const RequirementRow = observer(function RequirementRow() {
  const { refused } = usePublishStore()
  // `salary_min` is asked for beside `salary_share`, so a refusal of either marks the row. The
  // stored reasons only count as present or not, and the row shows the same "请选择" for each of
  // them.
  const isRefused = Boolean(refused.work_time || refused.degree || refused.salary_share || refused.salary_min)
  return (
    <Frame refused={isRefused}>
      <Cells>
        {SPECIAL_OPTIONS.map(field => (
          <RequirementCell key={field} field={field} />
        ))}
      </Cells>
      {isRefused ? <RefusedReason>请选择</RefusedReason> : null}
    </Frame>
  )
})
