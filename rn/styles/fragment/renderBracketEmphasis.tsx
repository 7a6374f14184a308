import { boldStyle } from '@/components/scale/boldStyle'
import { Text } from '@/core/theme/Text'

const bracketed = /(【[^】]*】)/

/** The pieces of a text, for another text around them: what stands in 【】 is strong. */
export const renderBracketEmphasis = (text?: string | number | null) =>
  String(text ?? '')
    .split(bracketed)
    .filter(Boolean)
    .map((run, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same words may stand there twice
      <Text key={place} style={bracketed.test(run) && { fontWeight: boldStyle('600') }}>
        {run}
      </Text>
    ))
