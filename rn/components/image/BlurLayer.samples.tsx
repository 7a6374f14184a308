/*
 * Lays the blur over a card of text: at its usual strength, weaker, and with a colour.
 */
import type { ReactNode } from 'react'
import { BlurLayer } from '@/components/image/BlurLayer'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'

/**
 * The layer's edges are set 8 outside the card, and `overflow` cuts it to the round corners.
 */
const { Card, Hidden } = makeParts(tokens => ({
  Card: view({ width: 260, padding: 16, overflow: 'hidden', borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Hidden: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
}))

/**
 * The layer comes after the text, so that it is drawn on top.
 */
const over = (layer: ReactNode) => (
  <Card>
    <Hidden>陆鸣，产品总监，昨天看过你的主页。这一行开通会员后才能看到。</Hidden>
    {layer}
  </Card>
)

export default {
  name: 'BlurLayer',
  states: {
    平常: over(<BlurLayer />),
    较弱: over(<BlurLayer blurAmount={5} />),
    带颜色: over(<BlurLayer overlayColor="rgba(237, 205, 159, 0.5)" />),
  },
} satisfies Samples
