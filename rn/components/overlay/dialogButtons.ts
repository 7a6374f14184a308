import type { ButtonType } from '@/components/button/ButtonType'

interface Labels {
  confirmText?: string
  cancelText?: string
  confirmStyle?: ButtonType | ''
  cancelStyle?: ButtonType | ''
}

/** The looks of a dialog's buttons, and whether their row takes its whole width: one button alone, in the dialog's look. */
export function dialogButtons({ confirmText, cancelText, confirmStyle, cancelStyle }: Labels) {
  const isPair = Boolean(confirmText && cancelText)
  return {
    confirmType: confirmStyle || (isPair ? 'button_l_exact_gold_round' : 'button_xl_block_gold_round'),
    cancelType: cancelStyle || (isPair ? 'button_l_exact_gray_round' : 'button_xl_block_gray_round'),
    isFull: !isPair && !(confirmText ? confirmStyle : cancelStyle),
  } as const
}
