/*
 * Draws a post's time and an icon for who can see it, with a dot between them when both are there.
 * A tap on the icon opens a sheet, whose state lives here and is changed by the icon and by the
 * sheet's own `onClose`.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { ScopeSheet } from '@/page/content/feed/cards/header/ScopeSheet'
import type { PostHeader } from '@/page/record/feed/PostBlock'
import all from '@/resource/feed/scope/all.png'
import inner from '@/resource/feed/scope/inner.png'

const { Row, Words, Dot, Scope, Sign } = makeParts(tokens => {
  // Shared by the time and the dot, so the two match in size and colour.
  const words = { fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }
  return {
    Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: px2dpBy393(2) }),
    Words: text(words),
    Dot: text({ ...words, marginHorizontal: px2dpBy393(1) }),
    Scope: touchable({}),
    Sign: image({ width: px2dpBy393(12), height: px2dpBy393(12), tintColor: tokens['common-tertiary'] }),
  }
})

/** When a post was written and who can see it, which a tap explains. */
export function ScopeLine({ header }: { header: PostHeader }) {
  const { time_subtitle, scope } = header
  // Most members never ask: the sheet is made when it first opens.
  const [isOpen, setOpen] = useState<boolean>()
  // `isOpen` has three values: undefined keeps the sheet out of the tree, true shows it, and false
  // hides it but leaves it mounted. The icon has two forms: `inner` gets its own, and every other
  // scope that is not empty gets `all`.
  return (
    <Row>
      {time_subtitle ? <Words>{time_subtitle}</Words> : null}
      {time_subtitle && scope ? <Dot>·</Dot> : null}
      {scope ? (
        <Scope activeOpacity={0.8} hitSlop={10} accessibilityLabel="谁能看到" onPress={() => setOpen(true)}>
          <Sign source={scope === 'inner' ? inner : all} />
        </Scope>
      ) : null}
      {isOpen === undefined ? null : <ScopeSheet header={header} visible={isOpen} onClose={() => setOpen(false)} />}
    </Row>
  )
}
