/*
 * Sends one fixed headline to the server and, after an ok reply, writes it into the own record.
 */
import type { WebPages } from './WebButton'

const headline = '做过八年工具，仍然相信好用的东西不需要说明书。'

const pages: WebPages = {
  'contact/edit_self_introduce': [
    {
      text: '保存新的介绍',
      ask: () => `sdk/profile/save_self_introduce?headline=${encodeURIComponent(headline)}`,
      changes: () => ({ headline }),
    },
  ],
}

export default pages
