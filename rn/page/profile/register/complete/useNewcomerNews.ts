import { omit, pick } from 'es-toolkit'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import {
  type Entry,
  getProfessionOrMajorIds,
  isProfessionValid,
  isStudent,
  PROFESSION2_CHANGED,
} from '@/core/member/professionPath'
import { tagsChanged } from '@/page/job/list/tagBroadcasts'
import { expChanged } from '@/page/person/editExperience'
import { useProfessionMajorEvents } from '@/page/profile/edit/profession/useProfessionMajorEvents'
import type { NewcomerEditor } from '@/page/profile/register/complete/NewcomerEditor'
import { changeSide, type NewcomerInfo, newcomerInfo } from '@/page/profile/register/complete/newcomerInfo'
import { guessDirection } from '@/page/profile/register/complete/predictions'

/** By which the pages that answer know this one. */
export const newcomerSource = 'register_profile_complete'

/** Web pages that ask for more of the profile hand back what was entered. */
const infoMerged = broadcastOf({ action: 'merge_user_info', data: newcomerInfo })

const photoFields = ['avatar', 'avatar_src', 'figure'] as const

function takeProfession(editor: NewcomerEditor, profession2: Entry[][]) {
  const { info } = editor
  if (getProfessionOrMajorIds(profession2) === getProfessionOrMajorIds(info.profession2)) return
  const toStudies = isStudent(profession2)
  const isOtherSide = isProfessionValid(info.profession2) && isStudent(info.profession2) !== toStudies
  const side = isOtherSide ? changeSide(info, toStudies) : {}
  editor.updateInfo({ ...side, profession2, major2: [], [PROFESSION2_CHANGED]: true })
  void guessDirection(editor)
}

/** What other pages and the host tell of the newcomer. */
export function useNewcomerNews(editor: NewcomerEditor) {
  const { isRemote, updateInfo } = editor

  useBroadcast(userInfoChanged, user => {
    const told = newcomerInfo(user) ?? {}
    // A record without a picture says nothing of it.
    const news: NewcomerInfo = told.avatar && told.avatar_src ? told : omit(told, photoFields)
    if (isRemote) editor.follow(news)
    else editor.change(pick(news, ['account', 'mobile', ...photoFields]))
  })
  useBroadcast(expChanged, change => {
    // Its own fields name the experience, not the newcomer.
    updateInfo(newcomerInfo(omit(change, ['id', 'isWork', 'isNew', 'isDelete', 'set_current'])) ?? {})
    if (isRemote) void editor.loadRemoteData(false)
  })
  useBroadcast(infoMerged, updateInfo)
  useBroadcast(tagsChanged, ({ tags }) => {
    if (tags) updateInfo({ job_tags: tags })
  })
  useProfessionMajorEvents(
    edit => {
      if (edit.type === 'profession') takeProfession(editor, edit.profession)
      else updateInfo({ major2: edit.major })
    },
    undefined,
    newcomerSource,
  )
}
