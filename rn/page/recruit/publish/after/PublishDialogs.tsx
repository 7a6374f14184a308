/*
 * Draws the dialogs around publishing from records in the form's store. Setting a record opens its
 * dialog, and hiding the dialog clears the record, so the same notice can come again. A
 * confirmation that leads to another page goes through a shared delay, which keeps the form's
 * sending busy meanwhile.
 */
import { delay } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { openWebPage } from '@/core/navigation/openSchema'
import { describePostLimit, getJobPostLimit, openJobPostLimitUpgrade } from '@/page/recruit/limit/jobPostLimit'
import { PublishResultDialog } from '@/page/recruit/publish/after/PublishResultDialog'
import { getPreCheckWay } from '@/page/recruit/publish/after/preCheckWays'
import { type PublishStore, usePublishStore } from '@/page/recruit/publish/data/PublishStore'

/** The dialogs before and after publishing. They read the form's store, and are open while their record is there. */
export const PublishDialogs = () => (
  <>
    <PreCheckNotice />
    <JobPostLimitNotice />
    <CompanyRecruitPaperNotice />
    <PublishResultDialog />
  </>
)

/** Opens what a notice leads to, a moment after it has gone. Until then nothing is published once more. */
const openNext = (store: PublishStore, open: () => void) =>
  store.form.sending.run(async () => {
    await delay(1000)
    // The form can be closed during that second, and then nothing opens over the page the user has
    // gone to.
    if (!store.isClosed) open()
  })

/**
 * The reply picks the button's text and action together, so the label matches what a tap does.
 */
const PreCheckNotice = observer(function PreCheckNotice() {
  const store = usePublishStore()
  const { preCheckNotice } = store
  if (!preCheckNotice) return null
  const { text, act } = getPreCheckWay(store, preCheckNotice)
  return (
    <OfferSheet
      title="暂时不能发布职位"
      words={preCheckNotice.error_msg}
      okText={text}
      onOk={act}
      cancelText="知道了"
      onHide={() => store.update({ preCheckNotice: undefined })}
    />
  )
})

const JobPostLimitNotice = observer(function JobPostLimitNotice() {
  const store = usePublishStore()
  const { jobPostLimitData, jobPostLimitOptions } = store
  // The whole reply is stored, and the limit is read from it at each drawing. A reply without a
  // limit draws nothing.
  const limit = getJobPostLimit(jobPostLimitData)
  if (!limit) return null
  const { title, words, cancelText, confirmText, note } = describePostLimit(limit, jobPostLimitOptions)
  const handleConfirmJobPostLimit = () => {
    note({ action: 1, area: 2 })
    void openNext(store, () => openJobPostLimitUpgrade(store.page, limit))
  }
  // Serves the cancel button and the closing of the sheet alike, so both leave the same record.
  const cancel = () => note({ action: 1, area: 1 })
  return (
    <OfferSheet
      title={title}
      words={words}
      okText={confirmText}
      onOk={handleConfirmJobPostLimit}
      cancelText={cancelText}
      onCancel={cancel}
      onClose={cancel}
      modalShow={() => note({ action: 0 })}
      onHide={() => store.update({ jobPostLimitData: undefined })}
    />
  )
})

const CompanyRecruitPaperNotice = observer(function CompanyRecruitPaperNotice() {
  const store = usePublishStore()
  const { companyRecruitPaperData } = store
  if (!companyRecruitPaperData) return null
  const { jump_url } = companyRecruitPaperData
  // The page is opened before the form closes. Only a confirmation with a `jump_url` gets here, so
  // the empty fallback is not what opens.
  const open = () => {
    openWebPage(jump_url ?? '', '企业招聘授权书')
    store.closePage()
  }
  // Without a `jump_url` a tap starts nothing: the button then reads 我知道了, and there is no 暂不
  // beside it.
  const handleConfirmCompanyRecruitPaper = () => void (jump_url && openNext(store, open))
  return (
    <OfferSheet
      title="职位还没有发布"
      words="发布前需要企业招聘授权书，填写的内容会为你保留。"
      okText={jump_url ? '去授权' : '我知道了'}
      onOk={handleConfirmCompanyRecruitPaper}
      cancelText={jump_url && '暂不'}
      onHide={() => store.update({ companyRecruitPaperData: undefined })}
    />
  )
})
