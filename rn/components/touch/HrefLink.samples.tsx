/*
 * Shows a link as a line of its own, as a run inside a sentence, and without an address.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { HrefLink } from '@/components/touch/HrefLink'

const { Words, Link } = makeParts(tokens => ({
  Words: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Link: text({ color: tokens['common-link'] }),
}))
const href = 'vornkelto://rct?component=MainFeedListV7'

/**
 * The link inside the sentence has wrap false, so it stays a run of the text and gets no touchable
 * box. With an empty address and no handler, the words are drawn without any link around them.
 */
export default {
  name: 'HrefLink',
  alsoCalled: ['LinkTouchable'],
  states: {
    一行: (
      <HrefLink href={href}>
        <Words>打开首页动态</Words>
      </HrefLink>
    ),
    文字中间: (
      <Words>
        更多内容在
        <HrefLink href={href} wrap={false}>
          <Link>首页动态</Link>
        </HrefLink>
        里。
      </Words>
    ),
    没有地址: (
      <HrefLink href="">
        <Words>点了不会打开什么</Words>
      </HrefLink>
    ),
  },
} satisfies Samples
