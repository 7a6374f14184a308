import { vwv } from '@/components/scale/design750'
import { getResourceUri } from '@/core/share/getResourceUri'
import coinPicture from '@/resource/member/centre/coin.png'
import coinsPicture from '@/resource/member/centre/coins.png'

const corner = { x: 0, y: 0 }
const oppositeCorner = { x: 1, y: 1 }
const coin = getResourceUri({ url: coinPicture })
const coins = getResourceUri({ url: coinsPicture })

/** How the pay sheets of iPhones look. The gradients go by whether a tile is chosen, the icons by its place. */
export const iosPayConfig = {
  vw: vwv,
  linear_gradient_start: { true: corner, false: oppositeCorner },
  linear_gradient_end: { true: oppositeCorner, false: oppositeCorner },
  linear_gradient_colors: {
    true: ['#FFE7C5', '#F2CF9E'],
    false: ['#FCF6ED', '#FCF6ED'],
    border_true: ['#F7D7AA', '#E3B273'],
    border_false: ['#FCF6ED', '#FCF6ED'],
  },
  go_pay_help_h5: 'bizmember/pay/ios_pay_help',
  icon: [coin, coins, coin],
} as const
