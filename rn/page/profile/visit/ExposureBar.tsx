/*
 * Shows a bar with a text and a link label, which opens the target when pressed. Whether it
 * appears is settled after mounting: the stored day is read first, and only if it differs from
 * today is the bar turned on and the showing noted.
 */
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { today, useBoostCloseGuideShowed } from '@/page/profile/visit/useBoostCloseGuideShowed'

const { Bar, Words, Link } = makeParts((tokens, isDark) => ({
  Bar: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 4,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FFF6EA',
  }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['vip-text'] }),
  Link: text({ fontSize: 13, fontWeight: '600', lineHeight: 18, color: tokens['vip-text'] }),
}))

interface Props {
  text: string
  button_text?: string
  target?: string
}

/** A word on how to be seen by more people, once a day. */
export function ExposureBar({ text, button_text, target }: Props) {
  const page = usePageContext()
  const { showed, onChangeShowed, getShowedCache, setShowedCache } = useBoostCloseGuideShowed()
  // The stored value comes asynchronously, so nothing is turned on before it is here. If it equals
  // `today()`, the state is left as it is.
  const showOnceToday = useEffectEvent(async () => {
    if ((await getShowedCache()) === today()) return
    onChangeShowed(true)
    setShowedCache()
  })
  useEffect(() => {
    showOnceToday()
  }, [])
  // The effect above runs even while nothing is drawn; it is what can turn the bar on.
  if (!showed) return null
  return (
    <Bar onPress={() => openSchemaThrottle(page, target)}>
      <Words>{text}</Words>
      <Link>{button_text || '去看看'}</Link>
    </Bar>
  )
}
