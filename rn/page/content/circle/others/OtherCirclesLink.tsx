import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'

const { Link } = makeParts(tokens => ({ Link: text({ fontSize: 14, lineHeight: 32, color: tokens['common-link'] }) }))

/** At the end of a company's circle, the way to what is new in others. */
export function OtherCirclesLink({ webcid }: { webcid?: number | string }) {
  const page = usePageContext()
  const open = () => openSchemaThrottle(page, screenRoute('OtherHotCircles', { webcid }))
  return (
    <Link accessibilityRole="link" onPress={open}>
      看完了，去翻翻别人家的新鲜事
    </Link>
  )
}
