/*
 * Shows a tip card, a guide laid over placeholder cards and a sheet with a scrolling list. Each
 * has one state, so the elements are constants built as the module loads, and the exported list
 * just sets them on onLight or onStage.
 */
import { ScrollView, View } from 'react-native'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { Text } from '@/core/theme/Text'
import nobody from '@/resource/kit/state/nobody.png'
import { BottomModalStyles as modal } from '@/styles/profile/BottomModalStyles'
import { GhostGuideOverlayStyles as guide } from '@/styles/profile/GhostGuideOverlayStyles'
import { TipCardStyles as tip } from '@/styles/profile/TipCardStyles'

/**
 * Container is an ImageBackground, so it takes a source and draws the title, words and button over
 * it. The entry also names TipCardBaseStyles, because TipCardStyles takes its values from there.
 */
const tipCard = (
  <View style={{ paddingHorizontal: 12 }}>
    <tip.Container source={washPicture('#EAF1FF', '#D6E4FF')}>
      <tip.TitleContainer>
        <tip.TitleText>简历只有你能看到</tip.TitleText>
      </tip.TitleContainer>
      <tip.DescriptionText>投递之后，对方公司的招聘者才会看到完整的内容，同事和好友都看不到。</tip.DescriptionText>
      <tip.ButtonContainer>
        <tip.CloseButton>
          <tip.ButtonText>知道了</tip.ButtonText>
        </tip.CloseButton>
      </tip.ButtonContainer>
    </tip.Container>
  </View>
)

/**
 * Overlay follows the ghost cards, so it is painted above them where they overlap. The guide text
 * stands in braces because \n breaks the line in a JavaScript string, whereas in bare JSX text it
 * would be shown as two characters.
 */
const ghostGuide = (
  <guide.Container>
    <guide.PlaceholderBody>
      {['一', '二', '三', '四'].map(place => (
        <guide.CardGhost key={place} />
      ))}
    </guide.PlaceholderBody>
    <guide.Overlay>
      <guide.CenterCard>
        <guide.Illustration source={nobody} resizeMode="contain" />
        <guide.GuideText>{'填上工作经历\n就能看到和你共事过的人'}</guide.GuideText>
        <guide.ActionButton>
          <guide.ActionText>去填写</guide.ActionText>
        </guide.ActionButton>
      </guide.CenterCard>
    </guide.Overlay>
  </guide.Container>
)

/**
 * Long enough to make the sheet scroll: ten rows with a line height of 44 come to 440, well over
 * its maxHeight of 280. The names are React keys and must be unique.
 */
const cities = ['北京', '上海', '广州', '深圳', '杭州', '成都', '南京', '武汉', '西安', '苏州']

/**
 * The title stands outside ScrollMain and so stays put while the cities scroll. The sample asks
 * for a height of 420, which is 140 more than the sheet may take.
 */
const bottomSheet = (
  <modal.ModalMain>
    <modal.ModalBg accessibilityLabel="关闭" />
    <modal.Main style={{ maxHeight: 280 }}>
      <Text style={{ padding: 16, fontSize: 16, fontWeight: 'bold', color: '#15161F' }}>想去哪里工作</Text>
      <modal.ScrollMain>
        <ScrollView>
          {cities.map(city => (
            <Text key={city} style={{ paddingHorizontal: 16, fontSize: 15, lineHeight: 44, color: '#15161F' }}>
              {city}
            </Text>
          ))}
        </ScrollView>
      </modal.ScrollMain>
    </modal.Main>
  </modal.ModalMain>
)

const samples: Samples[] = [
  { name: 'TipCardStyles', alsoCalled: ['TipCardBaseStyles'], states: { 平常: onLight(tipCard) } },
  { name: 'GhostGuideOverlayStyles', states: { 还没有人: onStage(ghostGuide) } },
  { name: 'BottomModalStyles', states: { 选城市: onLight(bottomSheet, { height: 420 }) } },
]
export default samples
