/*
 * Shows two rows, industry and direction, whose values come from the record through selectors. A
 * tap logs itself, reads the editor's current record and opens a picker with it. Nothing is
 * awaited here: a row changes when the record does. The direction depends on the industry, so its
 * row may refuse to open.
 */
import { isProfessionValid, PROFESSION2_CHANGED } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { openEditMajor } from '@/core/navigation/openers/openEditMajor'
import { openEditProfession } from '@/core/navigation/openers/openEditProfession'
import { majorName, professionName } from '@/page/profile/register/complete/checkInfoFilled'
import { useNewcomer, useNewcomerEditor } from '@/page/profile/register/complete/NewcomerRoot'
import { Line, PageFrame } from '@/page/profile/register/complete/PageFrame'
import { GrayFormCell } from '@/page/profile/register/complete/registerCells'
import { newcomerSource as source } from '@/page/profile/register/complete/useNewcomerNews'
import { registerPing } from '@/page/profile/register/registerHost'

/** Page 3: the industry, and the direction within it. */
export function ProfessionMajor() {
  const { route } = useNewcomerEditor()
  // The link can replace both headings. The fallback uses ||, so an empty text in the link also
  // gives the default words.
  return (
    <PageFrame title={route.pf_title || '选择行业和方向'} subTitle={route.pf_sub_title || '为你推荐行业热点、优质人脉'}>
      <ProfessionRow />
      <Line />
      <MajorRow />
      <Line />
    </PageFrame>
  )
}

function ProfessionRow() {
  const editor = useNewcomerEditor()
  const { page, route } = editor
  const choose = () => {
    registerPing(page, 'profile_register_profession_click')
    // Read at the moment of the tap, so the picker starts from the latest choice without the row
    // having to redraw for fields it does not show.
    const { profession2, pf_predict, [PROFESSION2_CHANGED]: isChanged } = editor.info
    openEditProfession(profession2, {
      register_platform: 1,
      pf_predict,
      [PROFESSION2_CHANGED]: isChanged,
      regUid: route.uid,
      source,
    })
  }
  return <GrayFormCell placeholder="所在行业" value={useNewcomer(professionName)} onPress={choose} />
}

function MajorRow() {
  const editor = useNewcomerEditor()
  const { page, route, updateInfo } = editor
  const choose = () => {
    registerPing(page, 'profile_register_major_click')
    const { profession2, major2, [PROFESSION2_CHANGED]: isChanged, __user_change_major } = editor.info
    // Without a valid industry there is nothing to choose a direction from, so the tap ends in a
    // toast. The changed mark lets the picker open even when the path fails the check.
    if (!isChanged && !isProfessionValid(profession2)) return toast('请先选择行业')
    // Set before the picker opens, and just once: later taps find the mark and leave the record
    // untouched. A refused tap never gets this far.
    if (!__user_change_major) updateInfo({ __user_change_major: true })
    openEditMajor(profession2, major2, { register_platform: 1, regUid: route.uid, source })
  }
  const holder = route.identityStyle ? '职业方向' : '所在方向'
  return <GrayFormCell placeholder={holder} value={useNewcomer(majorName)} onPress={choose} />
}
