import { toJson } from '@/core/host/Json'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { positionsChanged } from '@/page/recruit/positionsChanged'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { closeJob, deleteJob } from '@/page/recruit/publish/data/publishApi'
import { readLicInfo } from '@/page/recruit/readLicInfo'

// One at a time with what the form sends: a position is not closed while it is saved.

/** Takes the position offline. It can be opened again. */
export const handleClose = (store: PublishStore) =>
  store.form.sending.run(async () => {
    const { route, page, dot } = store
    const { update_status, error_msg } = await closeJob({ ejid: route.ejid, ...page.auth_info })
    if (update_status !== 1) return toast(error_msg || '职位关闭失败，请重试')
    void readLicInfo().then(seat => dot('publish_job', { operation: 'publish_job_close', ...seat }))
    positionsChanged.send({})
    toast('职位关闭成功')
    store.update({ buttonStatus: 2 })
  })

export function handleDelete(store: PublishStore) {
  const { route, page, dot, form } = store
  const { ejid } = route
  const remove = async () => {
    const jid_type_infos = toJson([{ ejid, project_type: 0 }])
    const { delete_cnt } = await deleteJob({ jid_type_infos, ...page.auth_info })
    dot('general.delete_job.confirm.click', { ejid, isBatch: 0, fr: 'app_publish_job' })
    // Some answers are only a number.
    toast(delete_cnt && Number.isNaN(Number(delete_cnt)) ? delete_cnt : '职位删除成功')
    positionsChanged.send({})
    store.closePage()
  }
  dot('publish_job_form.delete_job.click', { ejid })
  showDialog('确认删除职位吗？', '职位下的人才将全部删除，无法恢复，请谨慎操作！', [
    { text: '取消' },
    { text: '确定', onPress: () => void form.sending.run(remove) },
  ])
}
