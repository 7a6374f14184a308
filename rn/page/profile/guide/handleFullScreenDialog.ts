/*
 * Decides whether to prompt a member for a real name. It compares the name with the placeholders,
 * asks the server for a name under review, and shows the dialog only if there is none. A failed
 * request is reported by ping and ends without a dialog.
 */
import { showDialog } from '@/core/message/showDialog'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { describeError } from '@/core/tracking/ping'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { Profile_open } from '@/page/profile/open/Profile_open'

/** What members are called until they say who they are. */
const placeholders = ['未命名', '未命名用户']

const suspects = record({ sus_realname: text })

/** Asks a member without a name for the real one, unless one is under review. */
export async function handleFullScreenDialog({ uinfo }: { uinfo?: { realname?: string } }) {
  // The match is exact, and a missing name counts as an empty string, which is no placeholder, so
  // it stops here without a request.
  if (!placeholders.includes(uinfo?.realname ?? '')) return
  try {
    const answer = await kel_get('user/v5/get_self_suspect_info').then(readAs(suspects))
    if (!answer?.sus_realname) askForName()
  } catch (error) {
    contact_detail_new_ping({
      event_name: 'catch_error',
      error_from: 'ContactDetailNew get_self_suspect_info',
      error: describeError(error),
    })
  }
}

function askForName() {
  contact_detail_new_ping({ event_name: 'profile_lead_user_complete_name_show' })
  // Runs on confirmation only; declining just closes the dialog.
  const go = () => {
    contact_detail_new_ping({ event_name: 'profile_lead_user_complete_name_go' })
    Profile_open.openNameGuidePage()
  }
  showDialog('提示', '栖栖是实名职场社交平台，你当前未添加真实姓名，请先添加', [
    { text: '暂不添加' },
    { text: '确认', onPress: go },
  ])
}
