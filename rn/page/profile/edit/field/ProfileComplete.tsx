/*
 * Says that the profile is complete and offers one button, which goes back. It borrows its layout
 * from the form that it replaces, and the done variant sets the button a little lower: 258 instead
 * of 252 on wider screens.
 */
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { useTheme } from '@/components/theme/useTheme'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { baseInfoParts } from '@/page/profile/edit/field/baseInfoParts'

const { Content, Title, SubTitle, Foot } = baseInfoParts

/** In the place of a guide that has nothing to ask for. */
export function ProfileComplete() {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  return (
    <Page wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <Content>
        <Title>资料已完善</Title>
        <SubTitle>你的资料已经完整，可以直接投递简历</SubTitle>
        <Foot done>
          <Button type="button_l_exact_black_round" onClick={() => goBack(react_id)}>
            我知道了
          </Button>
        </Foot>
      </Content>
    </Page>
  )
}
