/*
 * Shows the majors of a position as a multiple choice in a popup and hands them back once the
 * member confirms. The ticks live in the inner form, so until then the caller's list stays as it
 * was.
 */
import { useState } from 'react'
import { RadioOptionGroup } from '@/components/choice/RadioOptionGroup'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import type { RelatedMajor } from '@/page/job/home/filter/collectActiveFilters'
import type { FilterDialogProps } from '@/page/job/home/filter/SelectMoreOptionDialog'
import { SheetButtons } from '@/page/job/home/filter/SheetButtons'

/**
 * There is no getOptions here because the chosen value already carries each major, ticked or not.
 */
type Props = Omit<FilterDialogProps<readonly RelatedMajor[]>, 'getOptions'>

const { Area } = makeParts(() => ({ Area: scrollView({ flexGrow: 0, maxHeight: 400 }) }))

/** Fields of work near a position, to narrow its jobs to. */
export default function SelectMutualMajorsDialog({ visible, onClose, ...form }: Props) {
  return (
    <PopupModal title="相关职类" visible={visible} footer={null} onClose={onClose}>
      <MajorForm {...form} />
    </PopupModal>
  )
}

function MajorForm({ chosen, onSubmit }: Pick<Props, 'chosen' | 'onSubmit'>) {
  // The prop is read at mount alone: a later change of it does not reach the ticks while the form
  // stays mounted.
  const [majors, setMajors] = useState(chosen)
  const options = majors.map(({ name, checked }) => ({ value: name, label: name, checked }))
  // Sets the ticks from a full list of names, so an empty one clears them all. Majors keep their
  // order and number, and two with the same name would be ticked together.
  const check = (names: readonly string[]) => setMajors(majors.map(m => ({ ...m, checked: names.includes(m.name) })))
  return (
    <>
      <Area contentContainerStyle={inset}>
        <RadioOptionGroup
          multi
          options={options}
          value={options.filter(({ checked }) => checked)}
          onChange={next => check(next.map(({ value }) => value))}
        />
      </Area>
      <SheetButtons onReset={() => check([])} onSubmit={() => onSubmit(majors)} />
    </>
  )
}

const inset = { padding: 16 }
