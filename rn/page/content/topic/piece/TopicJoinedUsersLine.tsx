/*
 * Shows a text about who joined and, under it, a row of company logos. Addresses are made unique
 * first, since each serves as a React key; then the first six are drawn, and one more picture
 * stands for the rest.
 */
import { uniq } from 'es-toolkit'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, view } from '@/components/parts/Part'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'
import more from '@/resource/topic/more.png'

interface Props {
  data: Pick<GlobalTopic, 'joined_users' | 'company_logos'>
  style?: StyleProp<ViewStyle>
}

const { Words, Logos, Logo, More } = makeParts(tokens => {
  // Shared by Logo and More, so that the last picture has the size of the logos.
  const logo = { width: 28, height: 28, marginRight: 8, borderRadius: 6 }
  return {
    Words: text({ fontSize: 12, color: tokens['common-tertiary'] }),
    Logos: view({ flexDirection: 'row', marginTop: 8 }),
    Logo: netImage({ ...logo, backgroundColor: tokens['tag-gray-bg'] }),
    More: image(logo),
  }
})

/**
 * Counted after duplicates are gone: eight addresses of which three are equal leave six logos, and
 * no More picture.
 */
const most = 6

/** How many take part in a topic, and which companies they come from. */
export function TopicJoinedUsersLine({ data: { joined_users, company_logos = [] }, style }: Props) {
  // Companies without a logo of their own share one.
  const logos = uniq(company_logos)
  return (
    <View style={style}>
      <Words>{joined_users}</Words>
      <Logos>
        {logos.slice(0, most).map(uri => (
          <Logo key={uri} source={{ uri }} />
        ))}
        {logos.length > most && <More accessibilityLabel="更多公司" source={more} />}
      </Logos>
    </View>
  )
}
