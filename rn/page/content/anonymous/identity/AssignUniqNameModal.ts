import { scriptEventOf } from '@/core/events/scriptEventOf'
import { useAskedInFront } from '@/core/events/useAskedInFront'
import { usePageContext } from '@/core/page/PageContext'
import { RandomNicknameNotice } from '@/page/content/gossip/open/RandomNicknameNotice'

interface Assigned {
  nickname?: string
}

const asked = scriptEventOf<Assigned>('assign_uniq_name_modal_show')

/** Tells over the page which nickname the member has been given. It stands once in a page, and opens by `show`. */
export function AssignUniqNameModal() {
  const { react_id } = usePageContext()
  useAskedInFront(asked, ({ nickname }) => RandomNicknameNotice.show({ react_id, newName: nickname }))
  return null
}

AssignUniqNameModal.show = asked.send
