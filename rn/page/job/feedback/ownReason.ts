import type { InputSettings } from '@/components/overlay/OneLineInput'

/** Asks for a reason in the member's own words. */
export const ownReason: InputSettings = {
  title: '不合适原因',
  ensureButtonText: '提交',
  placeholder: '请填写职位不合适原因',
  maxLength: 100,
  emptySubmitEnable: false,
  inputBgHeight: 91,
  forbidBgClick: true,
}
