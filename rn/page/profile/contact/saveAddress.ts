/*
 * Turns the member's card and contact data into one entry and hands it to the host as JSON.
 * Without a number it only explains why in a dialog.
 */
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getCareer } from '@/core/member/getCareer'
import { showDialog } from '@/core/message/showDialog'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'

/** Saves the member to the phone's address book, once the number is known. */
export default function saveAddress({ uinfo = {}, card = {} }: Pick<ProfileBasicData, 'uinfo' | 'card'>) {
  // The default stands in for undefined only.
  const { mobile, email = '' } = uinfo
  if (!mobile) {
    showDialog('提示', '需提升好友级别，才能将其存入本地通讯录', [{ text: '确定' }])
    return
  }
  // Comes after the check, so a refused press is not recorded.
  contact_detail_new_ping({ event_name: 'profile_detail_contact_add_address_click' })
  const { name = '', company = '', position = '', avatar = '' } = card
  const entry = { name, title: position, company, career: getCareer(card), avartar: avatar, phone: mobile, email }
  KeltoNative.contact_add_address?.(toJson(entry))
}
