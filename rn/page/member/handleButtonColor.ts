import type { ButtonType } from '@/components/button/ButtonType'

/** The same button in grey for what is done already, or in blue. Nothing without one. */
export const handleButtonColor = (type: ButtonType | '' = '', isGray = false) =>
  ((isGray ? type.replaceAll('_blue_', '_gray_') : type.replaceAll('_gray_', '_blue_')) as ButtonType | '') || undefined
