/*
 * Draws the privileges as a row of small buttons, or nothing for an empty list. It reports that
 * they are shown when they appear and again when their words change, and hands a tapped one back
 * to the owner.
 */
import { useEffect } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { Privilege } from '@/page/content/anonymous/detail/referendum/referendumPrivileges'

interface Props {
  privileges: readonly Privilege[]
  onShow: () => void
  onPress: (privilege: Privilege) => void
}

/**
 * The keys are the words on the buttons, letter for letter. A text that is not here gets the tick.
 */
const icons: Record<string, IconKind> = { 赞成翻倍: 'tick', 一票否决: 'lock', 反对翻倍: 'close' }

const { Row, Action, Word } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 16 }),
  Action: touchable({ flexDirection: 'row', alignItems: 'center' }),
  Word: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** What only the company can do to a referendum. */
export function PrivilegeRow({ privileges, onShow, onPress }: Props) {
  const { tokens } = useTheme()
  const show = useEffectEvent(onShow)
  // A string is compared by its value, so a new array with the same words does not report again.
  // An empty list gives '', which reports nothing.
  const words = privileges.map(({ text }) => text).join()
  useEffect(() => {
    if (words) show()
  }, [words])

  if (privileges.length === 0) return null
  return (
    <Row>
      {privileges.map(privilege => (
        <Action key={privilege.text} hitSlop={11} onPress={() => onPress(privilege)}>
          <IconPicture kind={icons[privilege.text] ?? 'tick'} size={16} color={tokens['common-secondary']} />
          <Word>{` ${privilege.text}`}</Word>
        </Action>
      ))}
    </Row>
  )
}
