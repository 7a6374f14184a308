import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'

const { Box, Label } = makeParts(tokens => ({
  Box: touchable({
    alignSelf: 'center',
    justifyContent: 'center',
    height: 26,
    // Level with the control over the card's corner.
    marginBottom: 10,
    marginRight: 20,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Label: text({ fontSize: 12, fontWeight: '600', color: tokens['common-blue'] }),
}))

/** Stands on the cards of a theme: who reads a question may have one too. */
export function AskButton({ url }: { url: string }) {
  const context = usePageContext()
  return (
    <Box hitSlop={9} onPress={() => openSchemaThrottle(context, url)}>
      <Label>我要提问</Label>
    </Box>
  )
}
