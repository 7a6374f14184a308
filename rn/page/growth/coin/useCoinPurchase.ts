import { useState } from 'react'

/** What a page with a `KelcoinCore` and a button beside it keeps. */
export function useCoinPurchase() {
  const [balance, onBalanceChange] = useState<number>()
  const [payTrigger, setTrigger] = useState(0)
  const [isPaying, setPaying] = useState(false)
  const [isReady, onReadyStatusChange] = useState(false)
  return {
    balance,
    isPaying,
    isReady,
    pay: () => {
      if (!isPaying) setTrigger(times => times + 1)
    },
    core: {
      payTrigger,
      onReadyStatusChange,
      onDisable: () => setPaying(true),
      onEnable: () => setPaying(false),
      onBalanceChange,
    },
  }
}
