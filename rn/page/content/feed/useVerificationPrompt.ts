import { useEffect } from 'react'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'

/** Some posts can only be looked at until the member has proved where they work: says so at a tap on one of them. */
export function useVerificationPrompt() {
  useEffect(() => {
    responseAuthorize()
    return removeEventEmitter
  }, [])
}
