import { sendAuthorityEmitter } from '@/page/content/gossip/actions/authorize'
import { openEditor } from '@/page/content/openEditor'

/**
 * For ways to publish: whoever has too little of a profile is led to it instead, and who may only look at a circle is told
 * so, whatever their profile. Taps in haste ask and open once.
 */
export const useIfAllowed =
  (hasAuthority = true) =>
  (open: () => void) =>
  () =>
    void (hasAuthority ? openEditor(open) : sendAuthorityEmitter())
