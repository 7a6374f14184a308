import { Button } from '@/components/button/Button'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'

/** The way to positions that are offered elsewhere. Its card is still to be drawn. */
export function ImportPositionEntryCard() {
  const page = usePageContext()
  return (
    <Button onClick={() => openSchemaThrottle(page, screenRoute('ImportPosition', { fr: 'RecommendList' }))}>
      导入职位
    </Button>
  )
}
