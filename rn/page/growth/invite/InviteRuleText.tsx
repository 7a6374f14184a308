import { makeParts } from '@/components/parts/makeParts'
import { text as words } from '@/components/parts/Part'

const { Rule, Count } = makeParts(tokens => ({
  Rule: words({ fontSize: 14, fontWeight: '400', lineHeight: 20, color: tokens['common-secondary'] }),
  Count: words({ fontSize: 18, fontWeight: '600', color: tokens['common-red'] }),
}))

/** A rule in whose text the numbers stand in braces: they stand out. */
export const InviteRuleText = ({ text = '' }: { text?: string }) => (
  <Rule>
    {text.split(/\{(\d+)\}/).map((piece, index) =>
      // What the pattern has taken out stands at every second place.
      index % 2 ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never move
        <Count key={index}>{` ${piece} `}</Count>
      ) : (
        piece
      ),
    )}
  </Rule>
)
