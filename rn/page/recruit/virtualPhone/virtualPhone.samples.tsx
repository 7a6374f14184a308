/*
 * Two showcase states for the phone parts: a button that opens the coupon question, and the small
 * list button with an icon in it. The texts are fixed samples, so neither state asks the server or
 * spends anything.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import type { Samples } from '@/components/sample/Samples'
import { color } from '@/components/theme/palette'
import { ViltualPhoneBtnCon, VirPhoneBtn } from '@/page/recruit/virtualPhone/phoneButtonParts'
import { VirtualPhoneDialog } from '@/page/recruit/virtualPhone/VirtualPhoneDialog'

function Question() {
  // Whether the question is open lives here alone. The confirm button, the mask and the close icon
  // share one `close`, so confirming has no other effect in the sample.
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Button onClick={() => setOpen(true)}>打电话</Button>
      <VirtualPhoneDialog
        show={isOpen}
        title="本次将消耗1个电话沟通券"
        subTitle="该用户未进行实名认证，请仔细判断，谨防虚假信息。"
        btnText="确定"
        onBtnClick={close}
        onMaskClick={close}
        onCloseIcon={close}
      />
    </>
  )
}

const samples: Samples = {
  name: 'VirtualPhoneDialog',
  alsoCalled: ['ViltualPhoneBtnCon', 'VirPhoneBtn'],
  states: {
    确认: <Question />,
    列表里的按钮: (
      <ViltualPhoneBtnCon accessibilityLabel="打电话">
        <VirPhoneBtn>
          <IconPicture kind="comment" size={16} color={color.blue_500} />
        </VirPhoneBtn>
      </ViltualPhoneBtnCon>
    ),
  },
}

export default samples
