/*
 * Shows one of two sheets, chosen by the scene: attach_resume gets the upload sheet, any other
 * scene an offer worded by the route. Each way out of either sheet runs through leave, which
 * reports the closing, closes the guide step and only then opens what follows.
 */
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { linkFields } from '@/core/config/routeFields'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { closeDeliveryGuidePopup } from '@/page/job/record/deliveryApi'
import { AttachResumeUploadSheet } from '@/page/job/resume/AttachResumeUploadSheet'
import { goUploadAttachedResume } from '@/page/job/resume/attachedResume'

const route = record({ scene: text, title: text, desc: text, btn_text: text, url: text })

/** What may follow a resume. Its words, and where its button leads, come with the route. */
export default function DeliveryGuidePopup() {
  const page = usePageContext()
  const { scene = '', title, desc, btn_text, url } = useRoute(route)
  const close = useGuideStepClose({ parentName: 'DeliveryGuidePopup', scene })

  // The report isn't awaited, and a failed request ends as an empty object, so it can't hold up
  // the closing. The scene comes after the link fields and so wins over one among them. Only
  // 'button' closes the step as done.
  const leave = useTapOnce((close_type: string, open?: () => void) => {
    closeDeliveryGuidePopup({ ...linkFields(page.req), scene, close_type })
    close({ closeByDone: close_type === 'button' })
    open?.()
  })
  // The hooks stand above this early return because React needs them to run in the same order
  // whichever sheet is shown.
  if (scene === 'attach_resume') {
    const upload = () => leave('button', () => goUploadAttachedResume({ from: 'delivery_guide' }))
    return <AttachResumeUploadSheet onUpload={upload} onClose={() => leave('close')} />
  }
  // Empty words for title and button count as missing, because of ||. Without a url there is no
  // cancel text either.
  return (
    <OfferSheet
      title={title || '简历已投递'}
      words={desc}
      okText={btn_text || undefined}
      onOk={() => leave('button', () => openSchema(page, url))}
      cancelText={url ? '暂不需要' : undefined}
      onCancel={() => leave('close')}
      onClose={() => leave('close')}
    />
  )
}
