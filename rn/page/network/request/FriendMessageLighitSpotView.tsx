/*
 * Shows the short labels of a request as small tags in a row that wraps. Texts are trimmed and
 * blank ones dropped first, and if none is left nothing is rendered, so no empty row with its top
 * margin remains.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Lightspot } from '@/page/network/request/FriendRequestTask'

interface Props {
  lightspots?: readonly Lightspot[]
  isNewLightspots?: boolean
}

const { Spots, Spot } = makeParts(tokens => ({
  Spots: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 6 }),
  Spot: text(
    {
      maxWidth: '100%',
      paddingVertical: 2,
      paddingHorizontal: 6,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 11,
      lineHeight: 15,
      color: tokens['common-secondary'],
      backgroundColor: tokens['tag-gray-bg'],
    },
    { isNew: { color: tokens['common-blue'], backgroundColor: tokens['common-blue-bg'] } },
  ),
}))

/** What speaks for who asks. */
export default function FriendMessageLighitSpotView({ lightspots = [], isNewLightspots }: Props) {
  // A missing or blank text becomes an empty array, which `flatMap` flattens away: " a ", "  " and
  // undefined leave just "a".
  const texts = lightspots.flatMap(({ lightspot }) => lightspot?.trim() || [])
  if (texts.length === 0) return null
  return (
    <Spots>
      {texts.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may say the same twice
        <Spot key={index} numberOfLines={1} isNew={isNewLightspots}>
          {text}
        </Spot>
      ))}
    </Spots>
  )
}
