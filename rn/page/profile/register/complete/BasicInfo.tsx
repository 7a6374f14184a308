/*
 * Shows the page for name, gender, avatar and region, one row each. A row subscribes to its own
 * fields through useNewcomer and writes through the editor's updateInfo, so the rows share the
 * record and not props. Press handlers read editor.info, which gives the record as it is at that
 * moment.
 */
import { useState } from 'react'
import { showLocationSug } from '@/components/picker/choicePickers'
import { readJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { GrayGenderCell } from '@/page/profile/register/complete/GrayGenderCell'
import { GrayNameInputCell } from '@/page/profile/register/complete/GrayNameInputCell'
import { useNewcomer, useNewcomerEditor } from '@/page/profile/register/complete/NewcomerRoot'
import { Line, PageFrame } from '@/page/profile/register/complete/PageFrame'
import { AvatarFormCell, GrayFormCell } from '@/page/profile/register/complete/registerCells'
import { registerPing } from '@/page/profile/register/registerHost'

const place = record({ province: text, city: text }, 'province', 'city')

/** Page 1: who somebody is. */
export const BasicInfo = () => (
  <PageFrame title="填写基本信息" subTitle="让同事和同行更容易认出你">
    <NameRow />
    <Line />
    <GenderRow />
    <Line />
    <AvatarRow />
    <Line />
    <RegionRow />
    <Line />
  </PageFrame>
)

function NameRow() {
  const { page, updateInfo, info } = useNewcomerEditor()
  const realname = useNewcomer(info => info.realname)
  // Decided once, when the row appears: only a record without a name asks for the keyboard, and
  // filling one in later does not change that.
  const [isAutomatic, setAutomatic] = useState(() => !info.realname)
  return (
    <GrayNameInputCell
      placeholder="真实姓名"
      realname={realname}
      autoShowKeyboard={isAutomatic}
      onFocus={() => {
        // Once the field has had the focus it must not be taken again. Switching this off also
        // clears a focus timer that is still waiting in GrayNameInputCell.
        setAutomatic(false)
        registerPing(page, 'profile_register_basic_name_click')
      }}
      onChangeText={typed => {
        const name = typed.trim()
        // Compared after trimming, so a blank typed after "Anna" does not write to the record.
        if (name !== realname) updateInfo({ realname: name })
      }}
    />
  )
}

function GenderRow() {
  const { page, updateInfo } = useNewcomerEditor()
  const gender = useNewcomer(info => info.gender)
  const choose = (gender: number) => {
    registerPing(page, 'profile_register_basic_gender_click')
    updateInfo({ gender })
  }
  return <GrayGenderCell gender={gender} onPress={choose} />
}

function AvatarRow() {
  const editor = useNewcomerEditor()
  const avatar = useNewcomer(info => info.avatar)
  const figure = useNewcomer(info => info.figure)
  const change = () => {
    registerPing(editor.page, 'profile_register_basic_avatar_complete_click')
    const { avatar_src, avatar } = editor.info
    // Prefers avatar_src, then avatar, then an empty string. On a host without edit_avatar the
    // press does nothing more than the ping.
    KeltoNative.edit_avatar?.(avatar_src || avatar || '')
  }
  return <AvatarFormCell placeholder="头像" avatar={avatar} figure={figure} onPress={change} />
}

function RegionRow() {
  const editor = useNewcomerEditor()
  // The Set shows a province and city of the same name once, and the filter drops missing ones: 北京
  // and 北京 give "北京", 广东 and 深圳 give "广东 深圳", neither gives an empty string.
  const region = useNewcomer(({ province, city }) => [...new Set([province, city])].filter(Boolean).join(' '))
  const choose = () => {
    const { province, city, province_predict, location_choose } = editor.info
    registerPing(editor.page, 'profile_register_basic_location_click')
    // The predicted province is a starting point only until a region was chosen here; after that
    // an empty province stays empty.
    const start = province || (location_choose ? '' : province_predict)
    showLocationSug(editor.page.react_id, start, city, answer => {
      const chosen = place(readJson<unknown>(answer, undefined))
      // An answer that yields no place leaves the record as it was. location_choose goes in with
      // the place, so that the prediction is not used again.
      if (chosen) editor.updateInfo({ province: chosen.province, city: chosen.city, location_choose: true })
    })
  }
  return <GrayFormCell placeholder="地区" value={region} onPress={choose} />
}
