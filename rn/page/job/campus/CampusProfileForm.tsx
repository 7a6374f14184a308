/*
 * Asks for graduation year, degree, school and major, and reports each answer through `onChange`
 * as just the fields it changes. Year and degree share one dialog, whose content is set right
 * before it opens; school and major are looked up in suggestion pickers. The shown values come
 * from `profile`, so the caller must merge the fields and pass them back.
 */
import { useRef, useState } from 'react'
import { InputRow } from '@/components/input/InputRow'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { showDepartmentSug, showSchoolSug } from '@/components/picker/suggestionPickers'
import { usePageContext } from '@/core/page/PageContext'
import type { CampusOption, CampusProfile } from '@/page/job/campus/campusRecords'
import { getGraduateYearOptions, graduateYearLabel } from '@/page/job/campus/graduateYears'

interface Props {
  profile: CampusProfile
  degrees?: readonly CampusOption[]
  onChange: (fields: Partial<CampusProfile>) => void
}

type PickedField = 'graduate_year' | 'degree'

const source = 'campus_recruit'

/** Who the student is. */
export function CampusProfileForm({ profile, degrees = [], onChange }: Props) {
  const { react_id, req } = usePageContext()
  const [picker, setPicker] = useState<{ field: PickedField; items: readonly CampusOption[] }>()
  const dialog = useRef<OverlayHandle>(null)

  // A degree of value 0 is not offered, so a profile with degree 0 finds no label and shows the
  // hint.
  const items = {
    graduate_year: getGraduateYearOptions(),
    degree: degrees.filter(({ value }) => Number(value) !== 0),
  }
  // Compared as numbers, so an option's '3' matches a 3 in the profile.
  const chosenOf = (field: PickedField) => items[field].find(({ value }) => Number(value) === profile[field])
  // The items are kept with the field, so the dialog's title, options and value belong together,
  // also after it has closed.
  const pick = (field: PickedField) => {
    setPicker({ field, items: items[field] })
    dialog.current?.show()
  }
  // Name and id change together; one that is missing becomes empty rather than leaving the old
  // one.
  const askSchool = () =>
    showSchoolSug(
      react_id,
      profile.school,
      source,
      (_error, { title = '', sid = '' }) => onChange({ school: title, school_id: sid }),
      undefined,
      { req },
    )
  // The search is given the school. Only the name is taken, and the id is emptied so that none of
  // an earlier major stays beside it.
  const askMajor = () =>
    showDepartmentSug(
      react_id,
      profile.major,
      profile.school_id,
      profile.school,
      source,
      (_error, { title }) => onChange({ major: title, major_id: '' }),
      { context: { req } },
    )
  // Before the first tap there is no picker, and the dialog is drawn as that for degrees, without
  // options.
  const { field = 'degree' } = picker ?? {}
  return (
    <>
      <InputRow
        title="毕业届别"
        value={profile.graduate_year && graduateYearLabel(profile.graduate_year)}
        valueHint="请选择"
        onPress={() => pick('graduate_year')}
      />
      <InputRow title="最高学历" value={chosenOf('degree')?.label} valueHint="请选择" onPress={() => pick('degree')} />
      <InputRow title="学校" value={profile.school} valueHint="请填写" onPress={askSchool} />
      <InputRow title="专业" value={profile.major} valueHint="请填写" onPress={askMajor} />
      <SelectionDialog
        ref={dialog}
        title={field === 'graduate_year' ? '毕业届别' : '最高学历'}
        options={picker?.items}
        value={(chosenOf(field) ?? picker?.items[0])?.value}
        onConfirm={({ value }) => onChange({ [field]: Number(value) })}
      />
    </>
  )
}
