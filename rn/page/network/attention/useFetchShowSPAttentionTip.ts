import { SP_ATTENTIPN_PAGE_TIP_LUMET } from '@/page/network/attention/followOptions'
import { useTipFlag } from '@/page/network/data/useTipFlag'

/** Whether the page of special attention says what it is for. Its entrance in the network tab has a tip of its own. */
export const useFetchShowSPAttentionTip = () => useTipFlag(SP_ATTENTIPN_PAGE_TIP_LUMET)
