import { ScrollView } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { SoulmateCardDeck } from '@/page/network/deck/SoulmateCardDeck'
import { DarkCardPageStyles } from '@/styles/profile/DarkCardPageStyles'

const content = { flexGrow: 1, paddingBottom: 20 }

export default function SoulmatePage() {
  const { req } = usePageContext()
  return (
    <DarkCardPageStyles.Wrapper>
      <FadingTitleBar title="灵魂伙伴" bgColor="#000E29" transparentStatusBarBg />
      <ScrollView contentContainerStyle={content}>
        <SoulmateCardDeck
          from_scene={getReqFieldCompatibility(req, 'from_scene')}
          top_uid={getReqFieldCompatibility(req, 'top_uid')}
          req={req}
        />
      </ScrollView>
    </DarkCardPageStyles.Wrapper>
  )
}
