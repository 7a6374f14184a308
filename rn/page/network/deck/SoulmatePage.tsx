/*
 * Frames the deck with a title bar and a dark, scrolling page. The scene and the person to put
 * first are read from the route here, while `req` is passed on whole because the deck reads `fr`
 * from it.
 */
import { ScrollView } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { SoulmateCardDeck } from '@/page/network/deck/SoulmateCardDeck'
import { DarkCardPageStyles } from '@/styles/profile/DarkCardPageStyles'

const route = record({ from_scene: text, top_uid: text })

/**
 * Grows to fill the screen when the deck is short.
 */
const content = { flexGrow: 1, paddingBottom: 20 }

export default function SoulmatePage() {
  const { req } = usePageContext()
  const { from_scene, top_uid } = useRoute(route)
  return (
    <DarkCardPageStyles.Wrapper>
      <FadingTitleBar title="灵魂伙伴" bgColor="#000E29" transparentStatusBarBg />
      <ScrollView contentContainerStyle={content}>
        <SoulmateCardDeck from_scene={from_scene} top_uid={top_uid} req={req} />
      </ScrollView>
    </DarkCardPageStyles.Wrapper>
  )
}
