import { Button } from '@/components/button/Button'
import type { useCoinPurchase } from '@/page/growth/coin/useCoinPurchase'

/** It stands there once something is on sale. */
export const CoinBuyButton = ({ isReady, isPaying, pay }: ReturnType<typeof useCoinPurchase>) =>
  isReady ? (
    <Button type="button_xl_block_blue_round" sending={isPaying} onClick={pay}>
      {isPaying ? '充值中...' : '立即充值'}
    </Button>
  ) : null
