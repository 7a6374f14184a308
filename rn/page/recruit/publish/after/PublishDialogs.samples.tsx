/*
 * Shows the publish form's dialogs one at a time, without a form behind them. A button mounts a
 * store with one record already set, and the dialog that reads this record opens. The result
 * dialog also depends on the membership, so that is set per sample.
 */
import { useState } from 'react'
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'
import { usePageContext } from '@/core/page/PageContext'
import { PublishDialogs } from '@/page/recruit/publish/after/PublishDialogs'
import { PublishProvider, PublishStore } from '@/page/recruit/publish/data/PublishStore'

interface Props {
  mem_id: number
  shown: Partial<PublishStore>
}

function Opened({ mem_id, shown }: Props) {
  const page = usePageContext()
  // Made once per mounting, with the record in place before the dialogs first draw; later props do
  // not reach this store.
  const [store] = useState(() => {
    const auth_info = { ...page.auth_info, mem_info: { mem_id, mem_st: 1 } }
    const store = new PublishStore({ ...page, auth_info }, () => ({ save: () => ({}) }))
    store.update(shown)
    return store
  })
  return (
    <PublishProvider value={store}>
      <PublishDialogs />
    </PublishProvider>
  )
}

const sample = (shown: Partial<PublishStore>, mem_id = 0) => (
  <ByButton>{visible => (visible ? <Opened shown={shown} mem_id={mem_id} /> : null)}</ByButton>
)

const error_msg = '通过招聘者认证后才能发布职位'

/**
 * 招聘会员 and 其他会员 share the result `free_job: false` and differ only in `mem_id`, 5 against the
 * default 0.
 */
const samples: Samples[] = [
  {
    name: 'PublishDialogs',
    states: {
      未认证: sample({ preCheckNotice: { error_code: 4010, error_msg } }),
      猎头: sample({ preCheckNotice: { error_code: 4099, error_msg }, is_hunter: true }),
      发布受限: sample({ jobPostLimitData: { job_post_limit: { limited: 1 } } }),
      授权书: sample({ companyRecruitPaperData: { jump_url: 'https://web.example/paper' } }),
      招聘会员: sample({ result: { free_job: false } }, 5),
      其他会员: sample({ result: { free_job: false } }),
      限免: sample({ result: { free_job: true } }),
    },
  },
]

export default samples
