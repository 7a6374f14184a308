import { useRef, useState } from 'react'
import { type UploadedImage, uploadImage } from '@/components/image/uploadImage'
import { TextRow } from '@/components/input/TextRow'
import { FormSheet } from '@/components/overlay/FormSheet'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { DealPictures } from '@/page/member/seeker/deal/DealPictures'

interface Props {
  visible: boolean
  /** What the reason is for, such as "退款". */
  name: string
  /** The server takes no longer one. */
  longest?: number
  /** Gets the reason, and the ids of the pictures. */
  onSubmit: (reason: string, pic_fids: string) => Promise<unknown>
  onClose: () => void
}

async function upload(picture: string) {
  const { pic_id, error_msg }: UploadedImage = await uploadImage(picture).catch(() => ({}))
  if (!pic_id) throw { msg: error_msg || '图片上传失败，请重试' }
  return pic_id
}

/** Why the member wants something else of an order, with pictures. */
export function DealReasonSheet({ visible, name, longest = Number.POSITIVE_INFINITY, onSubmit, onClose }: Props) {
  const [reason, setReason] = useState('')
  const [pictures, setPictures] = useState<readonly string[]>([])
  const isOpen = useRef(visible)
  isOpen.current = visible

  const { isSending, send } = useSending(async () => {
    if (reason.length > longest) {
      toast(`${name}原因不能超过${longest}个字`)
      return
    }
    const ids = await Promise.all(pictures.map(upload))
    // Who has closed the form meanwhile has thought better of it.
    if (isOpen.current) await onSubmit(reason, ids.join(','))
  })
  const over = reason.length - longest
  return (
    <FormSheet visible={visible} title={`${name}原因`} isSending={isSending} onSend={send} onClose={onClose}>
      <TextRow
        title="说说原因"
        placeholder={`请写下${name}的原因，方便我们尽快处理`}
        value={reason}
        error={over > 0 ? `超出了${over}个字` : undefined}
        onChangeText={setReason}
      />
      <DealPictures pictures={pictures} onChange={setPictures} />
    </FormSheet>
  )
}
