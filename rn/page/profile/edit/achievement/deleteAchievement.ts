/*
 * Deletes a project or a certificate on the server once the member has confirmed. Both exports
 * hand a path and a broadcast to one shared routine. Control runs from the dialog through the
 * request to the broadcast and the closing of the editor, with tracking along the way.
 */
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { kel_get } from '@/core/request/kel_get'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { serverPaths } from '@/page/person/data/serverPaths'
import { certificateDeleted, projectDeleted } from '@/page/profile/edit/achievement/achievementEvents'

type Id = number | string

interface Deletion {
  context?: { react_id: string; req?: Partial<RouteRecord> }
  event_name?: string
}

/** Asks first. The editor closes once the entry is gone. */
function deleteAchievement(
  path: string,
  id: Id | undefined,
  { context, event_name }: Deletion,
  tell: (id: Id) => void,
) {
  // Without an event name nothing happens, not even a toast. A missing id, which includes 0, or a
  // missing context is told to the member.
  if (!event_name) return
  if (!id || !context) return toast('参数错误')
  const { react_id, req } = context
  const track = (ping_type: string) => contact_detail_new_ping({ event_name, ping_type, id, req })
  const confirm = async () => {
    track('delete_dialog_confirm')
    try {
      // Nothing can be saved meanwhile.
      await showProgressWithDefaultTips(kel_get(path, { idx: id }))
    } catch (error) {
      // Leaving here skips the broadcast and goBack, so the editor stays open and the lists keep
      // the entry.
      return toast_error_handler(error)
    }
    track('delete_success')
    // Sent only after the server has answered, because listeners may drop the entry from their
    // cached list without fetching again.
    tell(id)
    goBack(react_id, 0, '删除成功')
  }
  track('delete_click')
  showDialog('提示', '确定要删除吗？', [
    { text: '取消', onPress: () => track('delete_dialog_cancel') },
    { text: '确定', onPress: confirm },
  ])
}

export const deleteCertificate = ({ certificate_id, ...deletion }: Deletion & { certificate_id?: Id }) =>
  deleteAchievement('user/achievements/delete_user_certificate', certificate_id, deletion, certificate_id =>
    certificateDeleted.send({ certificate_id }),
  )

export const deleteProject = ({ project_id, ...deletion }: Deletion & { project_id?: Id }) =>
  deleteAchievement(serverPaths.deleteProject, project_id, deletion, project_id => projectDeleted.send({ project_id }))
