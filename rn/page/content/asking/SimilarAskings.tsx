/*
 * Shows questions similar to that of the page, each opening on a tap. It asks the caller to load
 * them on mount and then reads them from the page's store, so request and result meet only in
 * `similar`. AskingAnswerList mounts it once the answers have ended, which puts off the request
 * until then.
 */
import { useEffect } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useAskingState } from '@/page/content/asking/useAskingDetail'

interface Props {
  /** Loads them into the page's store. */
  fetchRecommendData: () => Promise<unknown>
}

const { Box, Title, Row, Words } = makeParts(tokens => ({
  Box: view({ marginTop: 8, paddingVertical: 8, backgroundColor: tokens['bg-card'] }),
  Title: text({
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: 15,
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 16 }),
  Words: text({ flex: 1, paddingVertical: 8, fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** Questions like that of the page, if there are any. */
export function SimilarAskings({ fetchRecommendData }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const askings = useAskingState('similar')
  // This has to stand above the early return: the list is still empty on the first render, and the
  // request must start although nothing is drawn.
  useEffect(() => void fetchRecommendData(), [fetchRecommendData])

  if (askings.length === 0) return null
  // A target in `config` goes before the route built from `id`, and the title before the text.
  // `||` lets an empty string fall through as well, and the default for `style49` keeps a record
  // without it from failing.
  return (
    <Box>
      <Title accessibilityRole="header">相似问题</Title>
      {askings.map(({ id, config, style49: { title, text: words } = {} }) => (
        <Row
          key={id}
          onPress={() => openSchemaThrottle(context, config?.target || screenRoute('AskingDetailPage', { id }))}
        >
          <Words numberOfLines={2}>{title || words}</Words>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </Row>
      ))}
    </Box>
  )
}
